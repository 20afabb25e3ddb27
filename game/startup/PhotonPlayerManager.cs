/// <summary>A player's object: every game in the room has a copy of it, and on the owner's it is the local player.</summary>
public sealed class PhotonPlayerManager : Component
{
    public static readonly Template Template = new("Player", () => new SceneObject("Player", new RoomObject(), new PhotonPlayerManager()));

    /// <summary>Whose object it is; nobody's in a game without rooms.</summary>
    public RealtimePlayer? photonPlayer;

    public RoomObject photonView = null!;

    public bool IsLocalPlayer() => PhotonManager.localPlayerManager == this;

    protected override void OnCreated()
    {
        photonView = Get<RoomObject>()!;
        photonView.Entered += OnEnteredRoom;
        if (!PhotonManager.USE_PHOTON)
            Initialise();
    }

    protected override void OnDestroyed() => PhotonManager.Instance.OrNone()?.photonPlayerList.Remove(this);

    /// <summary>Begins as the local player of a game without rooms.</summary>
    public void Initialise()
    {
        (PhotonManager.localPlayer, PhotonManager.localPlayerManager) = (Object, this);
        PhotonManager.E_OnSpawnLocalPlayer.Raise();
    }

    void OnEnteredRoom()
    {
        photonPlayer = photonView.Owner!;
        PhotonManager.Instance.photonPlayerList.Add(this);
        Object.Name = $"PLAYER - ({photonPlayer.Nickname})";
        if (!photonView.IsMine)
            return;
        Initialise();
        PhotonManager.Client.SetPlayerProperty("pfid", photonPlayer.UserId);
    }
}
