namespace Corvane;

/// <summary>Tells the room when this player's game is out of sight, and hands the role of its master to somebody who is there.</summary>
public sealed class MasterClientHandler : Component
{
    /// <summary>What the room knows of a player whose game is out of sight.</summary>
    public const string PausedKey = "isPaused";

    public void DisconnectPlayer() => PhotonManager.Client.Disconnect();

    protected override void OnCreated() => App.Paused += OnPaused;
    protected override void OnDestroyed() => App.Paused -= OnPaused;

    static void OnPaused(bool isPaused)
    {
        var client = PhotonManager.Client;
        client.SetPlayerProperty(PausedKey, isPaused ? true : null);
        PhotonManager.InterruptSearch(isPaused);
        // Nothing runs any more after this frame, so it has to be on its way.
        if (isPaused && client.IsMaster)
            HandOver(client);
        client.Flush();
    }

    /// <summary>Of several the last one keeps the role.</summary>
    static void HandOver(RealtimeClient client)
    {
        foreach (var player in client.Room!.Players)
        {
            if (!player.Properties.ContainsKey(PausedKey))
                client.GiveMaster(player);
        }
    }
}
