/// <summary>A place on the ring, and the orb there, if any.</summary>
public sealed class OrbiterSlot(Vector3 localPosition)
{
    public readonly Vector3 LocalPosition = localPosition;
    public OrbiterObject? OrbiterObject;
}
