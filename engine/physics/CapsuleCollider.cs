namespace Corvane.Engine;

/// <summary>A round post along its object's up, as tall as its height from tip to tip.</summary>
public sealed class CapsuleCollider : Collider
{
    float radius = 0.5f;
    float height = 2;

    public float Radius
    {
        get => radius;
        set { radius = value; Change(); }
    }

    public float Height
    {
        get => height;
        set { height = value; Change(); }
    }

    internal override Form MakeForm()
    {
        var scale = Vector3.Abs(Place.Scale);
        var thickness = radius * MathF.Max(scale.X, scale.Z);
        var arm = MathF.Max(0, height * scale.Y / 2 - thickness);
        return new Form(Place.ToWorld(Centre), Place.Rotation, new Vector3(0, arm, 0), thickness);
    }
}
