namespace Corvane.Engine;

/// <summary>A ball. It follows the largest side of its object's scale.</summary>
public sealed class SphereCollider : Collider
{
    float radius = 0.5f;

    public float Radius
    {
        get => radius;
        set { radius = value; Change(); }
    }

    internal override Form MakeForm()
    {
        var scale = Vector3.Abs(Place.Scale);
        return Form.Sphere(Place.ToWorld(Centre), radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }
}
