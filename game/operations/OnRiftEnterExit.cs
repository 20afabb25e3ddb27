/// <summary>Lets a scene react to the beginning and the end of runs.</summary>
public sealed class OnRiftEnterExit : Component
{
    /// <summary>Seconds from the beginning until the screen is covered and the hero in its room.</summary>
    public float delay = 2;

    public Signal enterEvent { get; init; } = new();
    public Signal enterFirstRoomEvent { get; init; } = new();
    public Signal exitEvent { get; init; } = new();

    protected override void OnCreated()
    {
        RiftManager.E_RiftStarted += OnRiftStarted;
        RiftManager.E_StartedFirstRoom += OnStartedFirstRoom;
        RiftManager.E_RiftEnded += OnRiftEnded;
    }

    protected override void OnDestroyed()
    {
        RiftManager.E_RiftStarted -= OnRiftStarted;
        RiftManager.E_StartedFirstRoom -= OnStartedFirstRoom;
        RiftManager.E_RiftEnded -= OnRiftEnded;
    }

    /// <summary>The hero stands still until it is taken to its room, which lets it go again.</summary>
    void OnRiftStarted()
    {
        PhotonManager.localPlayer.OrNone()?.Get<CharacterMover>()?.IsEnabled = false;
        this.PerformActionAfterDelay(enterEvent.Raise, delay);
    }

    void OnStartedFirstRoom() => this.PerformActionAfterDelay(enterFirstRoomEvent.Raise, delay);

    void OnRiftEnded()
    {
        StopRoutines();
        exitEvent.Raise();
    }
}
