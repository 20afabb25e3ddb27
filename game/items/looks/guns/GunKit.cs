using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// What guns are put together from. The right hand holds them at the origin and they point along +z; the left hand takes hold near 0.56.
/// Shots leave at "Muzzle", and "Magazine" comes out when reloading.
/// </summary>
static class GunKit
{
    /// <summary>Bodies, seen from the side.</summary>
    public static readonly Mesh LongBody = Meshes.Slab(0.06f, (-0.7f, 0.04f), (-0.7f, 0.36f), (-0.4f, 0.46f), (0.8f, 0.46f), (1.1f, 0.34f), (1.1f, 0.1f),
        (0.3f, 0.04f),
        (0.1f, -0.08f), (-0.24f, -0.08f), (-0.4f, 0.08f));
    public static readonly Mesh SleekBody = Meshes.Slab(0.07f, (-0.9f, 0.1f), (-0.6f, 0.4f), (0.2f, 0.5f), (1.3f, 0.32f), (1.3f, 0.18f), (0.4f, 0),
        (-0.3f, -0.06f));
    public static readonly Mesh ShortBody = Meshes.Slab(0.06f, (-0.34f, 0.08f), (-0.3f, 0.42f), (0.1f, 0.5f), (0.74f, 0.46f), (0.8f, 0.12f), (0.3f, 0.04f));

    public static readonly Mesh GripShape = Meshes.Slab(0.03f, (-0.14f, 0.08f), (0.14f, 0.08f), (0.06f, -0.4f), (-0.2f, -0.4f));
    public static readonly Mesh Stock = Meshes.Slab(0.05f, (-1.2f, -0.28f), (-1.2f, 0.28f), (-0.6f, 0.34f), (-0.6f, 0.08f), (-0.94f, -0.24f));
    public static readonly Mesh CurvedStock = Meshes.Slab(0.05f, (-1.34f, -0.38f), (-1.24f, 0.2f), (-0.9f, 0.3f), (-0.56f, 0.34f), (-0.56f, 0.06f),
        (-0.86f, -0.02f), (-1.1f, -0.2f));

    public static readonly Mesh Fin = Meshes.Slab(0.04f, (-0.3f, 0), (0.1f, 0.26f), (0.5f, 0.26f), (0.7f, 0));
    public static readonly Mesh Fang = Meshes.Slab(0.05f, (-0.2f, 0), (0.2f, 0), (0.14f, -0.4f), (-0.1f, -0.9f), (-0.06f, -0.4f));
    public static readonly Mesh Wing = Meshes.Slab(0.05f, (0.4f, 0), (0.3f, 0.2f), (-0.3f, 0.5f), (-1.1f, 0.72f), (-0.7f, 0.4f), (-0.9f, 0.3f), (-0.5f, 0.16f),
        (-0.6f, 0.02f));

    public static Model Gun(Vector3 muzzle, Model magazine, Part[] parts) => new("Gun") { parts, magazine, new Model("Muzzle", muzzle) };

    public static Model Magazine(float y, float z, Part[] parts) => new("Magazine", 0, y, z) { parts };

    public static Part Grip(Surface surface, float width = 0.24f) => Of(GripShape, width, 1.05f, 1.05f).In(surface);

    /// <summary>Lies along the gun, its middle at z.</summary>
    public static Part Pipe(float radius, float length, float z, float y = 0.24f, float x = 0, int sides = 8, float front = 1) =>
        Cylinder(radius, length, front, sides: sides).At(x, y, z).Turned(90, 0, 0);

    /// <summary>Stands around the barrel.</summary>
    public static Part Hoop(float radius, float length, float z, float y = 0.24f, float hole = 0.7f, int sides = 12) =>
        Ring(radius, length, hole, sides).At(0, y, z).Turned(90, 0, 0);

    public static IEnumerable<Part> Hoops(int count, float radius, float length, float z, float step, float y = 0.24f) =>
        Enumerable.Range(0, count).Select(i => Hoop(radius, length, z + i * step, y));
}
