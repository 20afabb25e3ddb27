using static AreaManager;

/// <summary>The volume around the home base: it tells where the local hero is when it comes home and when it leaves.</summary>
public sealed class BaseEnterExit : TriggerEnterExit
{
    /// <summary>What lies outside the base: the place of the current game mode.</summary>
    public static PlayerLocation ResolveBaseExitEvent() => Game.CurrentGameMode switch
    {
        GameMode.Operation => PlayerLocation.Operation,
        GameMode.Pvp => PlayerLocation.PVP,
        GameMode.Arena => PlayerLocation.Arena,
        _ => PlayerLocation.Outskirts,
    };

    protected override void OnContactEnter(Collider other)
    {
        if (other.Object != PhotonManager.localPlayer) return;
        base.OnContactEnter(other);
        SetLocation(PlayerLocation.Base);
    }

    protected override void OnContactExit(Collider other)
    {
        if (other.Object != PhotonManager.localPlayer) return;
        base.OnContactExit(other);
        SetLocation(ResolveBaseExitEvent());
    }
}
