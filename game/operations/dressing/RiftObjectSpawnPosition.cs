/// <summary>A point of a room that may hold something.</summary>
public sealed class RiftObjectSpawnPosition : Component
{
    public RiftObjectSpawnData data = null!;

    protected override void OnStart() => data.TrySpawnItem(Place);
}
