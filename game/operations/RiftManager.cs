/// <summary>Runs the operations.</summary>
public sealed class RiftManager : OdinSerializedSingleton<RiftManager>
{
    /// <summary>The floor of the running operation; none outside.</summary>
    public FloorData? CurrentFloorData { get; set; }
}
