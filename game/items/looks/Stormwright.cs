/*
 * Shapes one set of armour around lightning bolts and brass coils, a model for each slot. Suit
 * supplies the frame and mirrors the limbs, while Coil and Rings turn a position and a count into
 * stacks of parts that are spread into the lists. Those helpers read the surfaces while the models
 * are being built, so the surfaces must stay declared above the models.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Epic armour that carries its own weather.</summary>
static class Stormwright
{
    static readonly Surface coat = Paint.Lined("#2B55C9");
    static readonly Surface deep = Paint.Lined("#1F2F73");
    static readonly Surface brass = Paint.Lined("#FFC547");
    static readonly Surface steel = Paint.Lined("#B9C8EE");
    static readonly Surface spark = Paint.Light("#FFF04A");
    static readonly Surface arc = Paint.Light("#5CE1FF");

    /// <summary>
    /// The tilt of -16 is for the right eye and is mirrored for the left, so their tops lean apart.
    /// The orb reaches down to 1.74 and so meets the coil's core, which ends at 1.8; one more turn
    /// would need the orb 0.2 higher.
    /// </summary>
    public static readonly Model Cowl = Helmet(deep,
    [
        Box(1.4f, 1.1f, 1.3f, 0.34f, 0.84f).At(0, 0.64f, 0).In(coat),
        .. Face(spark, 0.3f, -16),
        Cylinder(0.6f, 0.2f, 0.8f).At(0, 1.2f, -0.04f).In(brass),
        .. Coil(0, 1.3f, -0.04f, 0.3f, 3),
        Sphere(0.24f, 10).At(0, 1.98f, -0.04f).In(arc),
        .. Both(Of(ItemShapes.StandingBolt, 0.14f, 0.9f, 0.9f).At(0.78f, 0.56f, -0.08f).Turned(-22, 0, -12).In(spark)),
    ]);

    /// <summary>
    /// The bolt is thin along X, so a quarter turn about Y lays it flat against the chest. The
    /// coat's tails are on the hips and follow them.
    /// </summary>
    public static readonly Model Coat = Body(deep,
    [
        Box(1.04f, 1.04f, 0.86f, 0.24f, 1.3f).At(0, 0.6f, 0).In(coat),
        Of(ItemShapes.StandingBolt, 0.16f, 0.86f, 0.86f).At(0, 0.24f, 0.5f).Turned(0, 90, 0).In(spark),
        .. Both(Box(0.34f, 0.34f, 0.5f, 0.3f).At(0.42f, 1.12f, 0.1f).Turned(0, 0, -18).In(brass)),
        Ring(0.58f, 0.4f, 0.74f).At(0, 1.16f, -0.06f).Turned(12, 0, 0).In(deep),
    ],
    [
        .. Both(Box(0.5f, 1.06f, 0.18f, 0.3f, 0.66f).At(0.32f, -0.34f, -0.32f).Turned(14, 8, 6).In(coat),
            Box(0.3f, 0.76f, 0.2f, 0.3f, 0.7f).At(0.46f, -0.22f, 0.14f).Turned(-4, 70, 4).In(coat)),
        Box(0.98f, 0.16f, 0.76f, 0.3f).At(0, 0.12f, 0).In(brass),
    ]);

    public static readonly Model Coils = Arms(deep,
    [
        Sphere(0.42f, 10).At(0.94f, 1.02f, 0).In(coat),
        .. Coil(1.02f, 1.3f, 0, 0.24f, 2),
        Sphere(0.18f, 10).At(1.02f, 1.74f, 0).In(arc),
    ],
    [Box(0.44f, 0.64f, 0.48f, 0.25f, 0.8f).At(0, -0.36f, 0).In(coat), .. Rings(0, -0.56f, 0, 0.34f, 3)],
    [Box(0.46f, 0.2f, 0.5f, 0.3f).At(0, -0.04f, 0.02f).In(brass), Sphere(0.1f, 8).At(0, -0.16f, 0.26f).In(spark)]);

    /// <summary>
    /// Both inside a foot's list gives that one foot a stud on its inner and outer side; Suit then
    /// mirrors the whole foot.
    /// </summary>
    public static readonly Model Treads = Legs(deep,
    [Box(0.58f, 0.54f, 0.64f, 0.2f, 1.12f).At(0, -0.26f, 0).In(coat)],
    [
        Box(0.6f, 0.64f, 0.62f, 0.2f, 0.86f).At(0, -0.38f, 0).In(deep),
        Of(ItemShapes.StandingBolt, 0.14f, 0.64f, 0.64f).At(0, -0.66f, 0.32f).Turned(0, 90, 0).In(spark),
        Box(0.66f, 0.14f, 0.68f, 0.3f).At(0, -0.06f, 0).In(brass),
    ],
    [Box(0.76f, 0.24f, 1.1f, 0.3f).At(0, -0.08f, 0.14f).In(coat), Box(0.84f, 0.14f, 1.18f, 0.2f).At(0, -0.24f, 0.14f).In(steel),
        .. Both(Cylinder(0.14f, 0.1f).At(0.4f, -0.08f, -0.2f).Turned(0, 0, 90).In(arc))]);

    /// <summary>
    /// A square of 1.5 stood on its corner reaches 1.06 from its centre, and the spars reach 1.15,
    /// so their ends stick out to carry the lights.
    /// </summary>
    public static readonly Model Kite = Backpack(
    [
        Box(0.7f, 0.8f, 0.36f, 0.3f).At(0, 0, -0.1f).In(deep),
        Box(1.5f, 1.5f, 0.1f, 0.3f).At(0, 0.9f, -0.5f).Turned(0, 0, 45).In(coat),
        Box(1.1f, 1.1f, 0.14f, 0.3f).At(0, 0.9f, -0.5f).Turned(0, 0, 45).In(deep),
        Cylinder(0.06f, 2.3f, sides: 6).At(0, 0.9f, -0.58f).In(brass),
        Cylinder(0.06f, 2.3f, sides: 6).At(0, 0.9f, -0.58f).Turned(0, 0, 90).In(brass),
        Of(ItemShapes.StandingBolt, 0.14f, 1, 1).At(0, 0.42f, -0.6f).Turned(0, 90, 0).In(spark),
        Sphere(0.16f, 8).At(0, 2.1f, -0.5f).In(arc),
        .. Both(Sphere(0.13f, 8).At(1.16f, 0.9f, -0.58f).In(arc)),
    ]);

    /// <summary>
    /// The core runs from 0.1 below y to turns * 0.2 - 0.1 above it. With y 1.3 and 3 turns that is
    /// 1.2 to 1.8, around which the rings lie at 1.3, 1.48 and 1.66.
    /// </summary>
    static Part[] Coil(float x, float y, float z, float radius, int turns) =>
        [Cylinder(radius * 0.5f, turns * 0.2f).At(x, y + turns * 0.1f - 0.1f, z).In(deep), .. Rings(x, y, z, radius, turns)];

    /// <summary>
    /// Stacks rings upwards from y, 0.18 apart. A count of 0 gives none, and a negative one makes
    /// Range throw.
    /// </summary>
    static IEnumerable<Part> Rings(float x, float y, float z, float radius, int count) =>
        Enumerable.Range(0, count).Select(i => Ring(radius, 0.11f, 0.7f, 10).At(x, y + i * 0.18f, z).In(brass));
}
