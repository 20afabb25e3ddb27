namespace Corvane.Engine;

/// <summary>
/// The kit that models are made of. Measures are whole sizes in world units, and every shape lies about its own middle:
/// <c>Box(2, 1, 1).At(0, 0.5f, 0).In(Paint.Steel)</c>. <c>soft</c> is the cut along the edges, as a part of the smallest side.
/// </summary>
public static class Shapes
{
    public static Part Box(float x, float y, float z, float soft = 0.17f, float top = 1)
    {
        var cut = MathF.Min(x, MathF.Min(y, z)) * soft;
        return new Part(Meshes.Box(new Vector3(cut / x, cut / y, cut / z), top), new Vector3(x, y, z));
    }

    /// <summary>Stands along y; <paramref name="top"/> is the upper radius as a part of the lower.</summary>
    public static Part Cylinder(float radius, float height, float top = 1, float soft = 0.17f, int sides = 12)
    {
        var cut = MathF.Min(radius, height) * soft;
        return new Part(Meshes.Cylinder(sides, cut / radius, cut / height, top), new Vector3(radius, height, radius));
    }

    public static Part Cone(float radius, float height, int sides = 10) => Cylinder(radius, height, 0, 0, sides);

    public static Part Sphere(float radius, int sides = 12) => new(Meshes.Sphere(sides), new Vector3(radius));

    /// <summary>Half a ball that stands on y = 0.</summary>
    public static Part Dome(float radius, float height, int sides = 12) => new(Meshes.Dome(sides), new Vector3(radius, height, radius));

    /// <summary>Stands along y; the height counts its round ends.</summary>
    public static Part Capsule(float radius, float height, int sides = 8) =>
        new(Meshes.Capsule(sides, MathF.Max(0, height / radius - 2)), new Vector3(radius));

    /// <summary>Lies in the x-z plane.</summary>
    public static Part Ring(float radius, float height, float hole = 0.7f, int sides = 14) =>
        new(Meshes.Ring(sides, hole), new Vector3(radius, height, radius));

    /// <summary>A ramp that rises from the front to the back.</summary>
    public static Part Wedge(float x, float y, float z) => new(Meshes.Wedge(), new Vector3(x, y, z));

    public static Part Rock(int seed, float x, float y, float z) => new(Meshes.Rock(seed), new Vector3(x, y, z));

    /// <summary>A shape of one's own, such as a <see cref="Meshes.Slab"/> or <see cref="Meshes.Lathe"/> in a static field.</summary>
    public static Part Of(Mesh mesh, float x = 1, float y = 1, float z = 1) => new(mesh, new Vector3(x, y, z));
}
