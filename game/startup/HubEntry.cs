namespace Corvane;

/// <summary>Takes the player into the hub as soon as the account is loaded.</summary>
public sealed class HubEntry : Component
{
    protected override void OnStart() => PlayfabManager.Instance.E_GetPlayerProfileSuccess += Enter;

    protected override void OnDestroyed()
    {
        if (PlayfabManager.Instance.Exists())
            PlayfabManager.Instance.E_GetPlayerProfileSuccess -= Enter;
    }

    static void Enter()
    {
        if (PhotonManager.USE_PHOTON)
            PhotonManager.Instance.AttemptToJoinToRoom();
        else
            PhotonManager.Instance.EnterWithoutConnectingToPhoton();
    }
}
