/*
 * Builds three props, rocks, a plant and a lamp, out of simple shapes coloured by Paint. Each
 * model is put together once, when the class is first used, and Thing wraps it in a template.
 * Creating from a template makes a new object and figure around that same model.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>Things that stand about: stones, plants and lamps.</summary>
static class Scenery
{
    /// <summary>A leaf, from its foot upwards.</summary>
    public static readonly Mesh Blade = Meshes.Lathe(6, (0, 0), (0.7f, 0.3f), (1, 0.55f), (0.6f, 0.85f), (0, 1));

    public static readonly Template Rocks = Thing("Rocks", new("Rocks")
    {
        Rock(1, 1.7f, 1.6f, 1.5f).At(0, 0.8f, 0).In(Paint.Stone),
        Rock(2, 1, 0.9f, 1.1f).At(1.8f, 0.4f, 0.5f).In(Paint.PaleStone),
        Rock(3, 0.6f, 0.5f, 0.6f).At(-1.5f, 0.24f, 1).In(Paint.Stone),
        Rock(4, 0.34f, 0.3f, 0.3f).At(0.9f, 0.14f, 1.7f).In(Paint.PaleStone),
    });

    /// <summary>
    /// Leaf reads Blade while this field is being set, so Blade has to be declared above it.
    /// </summary>
    public static readonly Template Plant = Thing("Plant", new("Plant")
    {
        Rock(5, 0.6f, 0.34f, 0.6f).At(0, 0.1f, 0).In(Paint.Stone),
        Leaf(0, 1), Leaf(62, 0.8f), Leaf(118, 1.1f), Leaf(184, 0.9f), Leaf(240, 1.05f), Leaf(300, 0.76f),
        Cylinder(0.07f, 1.8f, 0.6f, 0, 6).At(0, 1, 0).In(Paint.YoungLeaf),
        Sphere(0.26f, 8).At(0, 2, 0).In(Paint.GreenLight),
    });

    /// <summary>
    /// The lit disc sits 0.22 lower than the orange head at the same z of 1.7, so it shows
    /// underneath.
    /// </summary>
    public static readonly Template Lamp = Thing("Lamp", new("Lamp")
    {
        Cylinder(0.8f, 0.4f, 0.76f, sides: 8).At(0, 0.2f, 0).In(Paint.Frame),
        Cylinder(0.2f, 5.4f, 0.7f, 0, 8).At(0, 3, 0).In(Paint.Shell),
        Ring(0.28f, 0.3f, 0.5f, 8).At(0, 1.6f, 0).In(Paint.Orange),
        Box(0.36f, 0.3f, 1.9f, 0.25f).At(0, 5.7f, 0.66f).In(Paint.Shell),
        Cylinder(0.95f, 0.4f, 0.6f, sides: 10).At(0, 5.76f, 1.7f).In(Paint.Orange),
        Cylinder(0.76f, 0.16f, sides: 10).At(0, 5.54f, 1.7f).In(Paint.CyanLight),
    });

    static Template Thing(string name, Model model) => new(name, () => new SceneObject(name, new Figure(model)));

    static Part Leaf(float yaw, float size)
    {
        // Larger leaves are tilted less: size 1.1 gives 33.8, size 0.8 gives 40.4. Only sizes
        // above 1 get the darker green; 1 itself does not.
        var tilt = 58 - 22 * size;
        return Of(Blade, 0.34f * size, 2.3f * size, 0.1f).At(0, 0.2f, 0).Turned(tilt, yaw, 0).In(size > 1 ? Paint.Leaf : Paint.YoungLeaf);
    }
}
