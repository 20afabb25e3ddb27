namespace Corvane.Engine;

/// <summary>A box that turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    Vector3 size = Vector3.One;

    public Vector3 Size
    {
        get => size;
        set { size = value; Change(); }
    }

    internal override Form MakeForm() => new(Place.ToWorld(Centre), Place.Rotation, Vector3.Abs(size * Place.Scale) / 2, 0);
}
