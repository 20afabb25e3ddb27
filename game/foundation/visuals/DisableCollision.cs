/// <summary>Lets everybody through after a while: for wreckage that only bars the way at first.</summary>
public sealed class DisableCollision : Component
{
    /// <summary>Seconds of real time.</summary>
    public float disable_in = 4;

    public required Collider c;

    protected override void OnStart() => this.PerformActionAfterRealtimeDelay(() => c.IsEnabled = false, disable_in);
}
