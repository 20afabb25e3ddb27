/// <summary>Keeps its object turned as it is in the world, whatever its parent does.</summary>
public sealed class SetRotation : Component
{
    /// <summary>In degrees.</summary>
    public Vector3 desiredRotation;

    protected override void OnLateFrame() => Place.Rotation = Turn.Euler(desiredRotation);
}
