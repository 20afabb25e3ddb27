/// <summary>Runs the duels.</summary>
public sealed class PvPManager : OdinSerializedSingleton<PvPManager>
{
    const float SecondsOfTeleport = 0.2f;

    /// <summary>How an invitation to a duel of friends goes on.</summary>
    public static Action? OnPVPHostReady, OnPVPInviteAccepted, OnPVPDeclied;

    /// <summary>Where the duellists begin: who hosts the room, and who came.</summary>
    public Vector3 player1SpawnPosition, player2SpawnPosition;

    /// <summary>Sends the local hero, alive again, back to where it began.</summary>
    public void RespawnPlayer()
    {
        App.Ground.TryNearest(PhotonManager.Client.IsMaster ? player1SpawnPosition : player2SpawnPosition, out var start);
        HeroManager.localHero!.Teleport(start, SecondsOfTeleport, reviveOnFinish: true);
    }
}
