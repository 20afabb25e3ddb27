/*
 * Builds a suit of armour in five models, whose base shapes come from the helpers of Suit and
 * whose plates and leaves are added here. Every leaf goes through Leaf, which sizes, places and
 * colours the one shared blade. Static fields are set from top to bottom, so the surfaces and the
 * blade must stay above the models that use them. Where a helper takes several lists, each has an
 * origin of its own.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Rare armour of copper that has put out leaves.</summary>
static class Copperleaf
{
    static readonly Surface copper = Paint.Lined("#E08A4A");
    static readonly Surface bronze = Paint.Lined("#9C5430");
    static readonly Surface leaf = Paint.Lined("#3FC078");
    static readonly Surface sprout = Paint.Lined("#9BE36A");
    static readonly Surface glow = Paint.Light("#C8FF5E");

    /// <summary>
    /// The outline runs from just below 0 to 1 in height, so a leaf grows from the point where it
    /// is placed, and its short foot sinks into the armour.
    /// </summary>
    static readonly Mesh blade = Meshes.Slab(0.1f, (0, -0.1f), (0.26f, 0.2f), (0.22f, 0.62f), (0, 1), (-0.22f, 0.62f), (-0.26f, 0.2f));

    /// <summary>
    /// The leaves go round the rim from the forehead, z 0.74, to the back, z -0.74; their y angle
    /// follows from 90 to 245, and each leans more than the one before.
    /// </summary>
    public static readonly Model Crown = Helmet(bronze,
    [
        Box(1.42f, 1.06f, 1.3f, 0.32f, 0.84f).At(0, 0.62f, 0).In(copper),
        .. Face(glow, 0.3f, 12),
        Ring(0.86f, 0.24f, 0.82f).At(0, 0.98f, 0).In(bronze),
        .. Both(
            Leaf(0.3f, 1.02f, 0.74f, 0.62f, leaf).Turned(-24, 90, 0),
            Leaf(0.72f, 1.02f, 0.34f, 0.78f, sprout).Turned(-30, 150, 0),
            Leaf(0.8f, 1.02f, -0.26f, 0.9f, leaf).Turned(-34, 195, 0),
            Leaf(0.4f, 1.04f, -0.74f, 0.76f, sprout).Turned(-38, 245, 0)),
    ]);

    /// <summary>
    /// In the second list the leaves are turned by 160 degrees and more, so that they hang down
    /// like a skirt instead of growing up.
    /// </summary>
    public static readonly Model Mail = Body(bronze,
    [
        Box(1.04f, 1.02f, 0.84f, 0.22f, 1.28f).At(0, 0.6f, 0).In(copper),
        .. Both(Leaf(0.24f, 0.34f, 0.5f, 0.7f, leaf).Turned(10, 90, 24), Leaf(0.5f, 0.5f, 0.4f, 0.6f, sprout).Turned(10, 70, 40)),
        Cylinder(0.15f, 0.16f, sides: 6).At(0, 0.62f, 0.56f).Turned(90, 0, 0).In(glow),
        Ring(0.48f, 0.2f, 0.72f).At(0, 1.12f, 0).In(bronze),
    ],
    [
        .. Both(Leaf(0.26f, 0.08f, 0.36f, 0.66f, leaf).Turned(168, 90, 0), Leaf(0.46f, 0.08f, 0.1f, 0.6f, sprout).Turned(160, 30, 0)),
        Box(0.3f, 0.24f, 0.14f, 0.3f).At(0, 0.08f, 0.38f).In(copper),
    ]);

    /// <summary>
    /// The shoulder pieces lie near x 0.9, those of the forearm near x 0, so numbers cannot be
    /// carried from one list to another. The empty list adds nothing to the hands.
    /// </summary>
    public static readonly Model Bracers = Arms(bronze,
    [
        Sphere(0.42f, 10).At(0.94f, 1.02f, 0).In(copper),
        Leaf(0.86f, 1.24f, 0, 0.84f, leaf).Turned(0, 90, -64),
        Leaf(0.9f, 1.08f, 0.16f, 0.72f, sprout).Turned(30, 90, -84),
    ],
    [
        Box(0.48f, 0.58f, 0.52f, 0.25f, 0.76f).At(0, -0.34f, 0).In(copper),
        Leaf(0.24f, -0.5f, 0, 0.66f, leaf).Turned(0, 90, -14),
        Ring(0.3f, 0.1f, 0.7f, 8).At(0, -0.6f, 0).In(glow),
    ],
    []);

    public static readonly Model Striders = Legs(bronze,
    [Box(0.54f, 0.52f, 0.6f, 0.22f, 1.1f).At(0, -0.26f, 0).In(copper), Leaf(0.28f, -0.02f, 0.1f, 0.6f, leaf).Turned(180, 90, 14)],
    [
        Box(0.56f, 0.62f, 0.6f, 0.2f, 0.84f).At(0, -0.38f, 0).In(copper),
        Leaf(0, -0.24f, 0.3f, 0.56f, sprout).Turned(14, 90, 0),
        Leaf(0.26f, -0.5f, -0.1f, 0.7f, leaf).Turned(-20, 60, -20),
    ],
    [Box(0.66f, 0.26f, 1.06f, 0.3f).At(0, -0.13f, 0.14f).In(bronze), Box(0.5f, 0.2f, 0.5f, 0.3f).At(0, 0.04f, 0.34f).In(leaf)]);

    /// <summary>
    /// The tiers are 0.32 apart and 0.34 high, so they overlap by 0.02 and leave no gap. The two
    /// leaves mirror each other by the signs of both x and the z angle.
    /// </summary>
    public static readonly Model Hive = Backpack(
    [
        Cylinder(0.5f, 0.34f, 0.8f, 0.3f, 8).At(0, 0.42f, -0.34f).In(copper),
        Cylinder(0.6f, 0.36f, 1, 0.3f, 8).At(0, 0.1f, -0.34f).In(bronze),
        Cylinder(0.5f, 0.34f, 1, 0.3f, 8).At(0, -0.22f, -0.34f).In(copper),
        Cylinder(0.18f, 0.14f, sides: 6).At(0, 0.1f, -0.92f).Turned(90, 0, 0).In(glow),
        Leaf(0.36f, 0.5f, -0.3f, 0.9f, leaf).Turned(0, 90, -40),
        Leaf(-0.36f, 0.5f, -0.3f, 0.9f, leaf).Turned(0, 90, 40),
        Sphere(0.09f, 8).At(0.7f, 0.5f, -0.7f).In(glow),
        Sphere(0.07f, 8).At(-0.62f, 0.86f, -0.6f).In(glow),
        Sphere(0.08f, 8).At(0.2f, 1.1f, -0.5f).In(glow),
    ]);

    /// <summary>
    /// Thickness stays 0.12 whatever the length; height and width grow together. The blade's
    /// outline stands in the plane of y and z, which is why most leaves are turned about y.
    /// </summary>
    static Part Leaf(float x, float y, float z, float length, Surface surface) => Of(blade, 0.12f, length, length).At(x, y, z).In(surface);
}
