namespace Corvane;

/// <summary>For development: takes the hero straight into an operation.</summary>
sealed class RiftStart : Component
{
    /// <summary>The id of the operation.</summary>
    public static int Operation { get; set; } = 10;

    /// <summary>Rooms of this kind alone, in place of the operation's floor.</summary>
    public static RoomKeys Room { get; set; }

    protected override void OnStart()
    {
        var known = RiftManager.Instance.floorPrefab.operationData.Keys;
        if (!known.Contains(Operation)) throw new ArgumentException($"--operation wants one of {string.Join(", ", known)}, not {Operation}");
        PhotonManager.USE_PHOTON = false;
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, Place.Position);
        if (Room != RoomKeys.NONE)
            RiftManager.Instance.floorPrefab.debugFloor = new FloorData { Id = "trial", rows = [[Room, Room, Room], [Room, Room, Room]] };
        RiftManager.Instance.InitialiseRift(Operation);
        StartRoutine(Begin());
    }

    static IEnumerator<Wait> Begin()
    {
        yield return Wait.Until(() => LoadingScreen.Instance.IsReady);
        LoadingScreen.Instance.OnFinishedLoading();
    }
}
