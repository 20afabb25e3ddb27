/// <summary>A key to an operation.</summary>
public sealed class RiftKeyData : ServerObject
{
    public RiftType riftKeyType;
}
