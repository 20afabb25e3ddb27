/// <summary>Takes its object away after a while.</summary>
public sealed class SelfDestruct : Component
{
    public float selfdestruct_in = 4;

    protected override void OnStart() => this.PerformActionAfterDelay(Object.Destroy, selfdestruct_in);
}
