public sealed class RiftKeyData : ServerObject
{
    public RiftType riftKeyType;
}
