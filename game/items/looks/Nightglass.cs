/*
 * Builds the epic set of dark glass armour as static models, from plain bodies with leaning
 * splinters set into them. Shard places and colours a splinter, and each caller turns it
 * afterwards. The models call Shard while the static fields are still being filled, so the
 * surfaces and the shard mesh have to stay above them.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Epic armour of black glass that reflects another sky.</summary>
static class Nightglass
{
    static readonly Surface glass = Paint.Lined("#3D2F8F") with { Rim = Color.Hex("#D9A6FF").WithAlpha(0.9f) };
    static readonly Surface night = Paint.Lined("#1B1645") with { Rim = Color.Hex("#B46BFF").WithAlpha(0.8f) };
    static readonly Surface silver = Paint.Lined("#C9CEF2");
    static readonly Surface glow = Paint.Light("#B46BFF");
    static readonly Surface star = Paint.Light("#F0E4FF");

    /// <summary>
    /// The lopsided outline peaks at x 0.1 and not in the middle, so it looks broken off. Its foot
    /// is near y 0, where the part is placed and turns.
    /// </summary>
    static readonly Mesh shard = Meshes.Slab(0.08f, (-0.2f, 0), (0.24f, 0.06f), (0.1f, 1), (-0.12f, 0.7f));

    /// <summary>
    /// The last star stands outside Both and so appears only once, a little off centre.
    /// </summary>
    public static readonly Model Mask = Helmet(night,
    [
        Sphere(0.8f, 12).At(0, 0.66f, -0.04f).In(night),
        Dome(0.74f, 0.36f).At(0, 0.64f, 0.3f).Turned(90, 0, 0).In(glass),
        Cylinder(0.24f, 0.1f).At(0, 0.66f, 0.68f).Turned(90, 0, 0).In(glow),
        Ring(0.34f, 0.08f, 0.85f).At(0, 0.66f, 0.68f).Turned(90, 0, 0).In(silver),
        .. Both(Shard(0.56f, 0.9f, -0.1f, 1.1f, glass).Turned(-30, 0, -34), Shard(0.74f, 0.6f, -0.16f, 0.8f, glass).Turned(-34, 0, -64)),
        .. Both(Sphere(0.05f, 8).At(0.4f, 1, 0.5f).In(star), Sphere(0.04f, 8).At(0.5f, 0.44f, 0.52f).In(star)),
        Sphere(0.06f, 8).At(0.1f, 1.3f, 0.42f).In(star),
    ]);

    /// <summary>
    /// The shards in the second list are turned by 172 degrees, nearly upside down, so they hang.
    /// </summary>
    public static readonly Model Cuirass = Body(night,
    [
        Box(1, 1.04f, 0.8f, 0.3f, 1.34f).At(0, 0.6f, 0).In(night),
        .. Both(Shard(0.42f, 0.2f, 0.42f, 0.96f, glass).Turned(10, 0, -18)),
        Cylinder(0.2f, 0.12f, sides: 4).At(0, 0.78f, 0.58f).Turned(90, 0, 0).In(glow),
        Sphere(0.05f, 8).At(0.2f, 1.04f, 0.56f).In(star),
        Sphere(0.05f, 8).At(-0.28f, 0.5f, 0.48f).In(star),
        Ring(0.5f, 0.16f, 0.74f).At(0, 1.14f, 0).In(silver),
    ],
    [.. Both(Shard(0.3f, 0.1f, 0.3f, 0.66f, glass).Turned(172, 20, 10))]);

    /// <summary>
    /// The last list is empty: the set adds no parts of its own there.
    /// </summary>
    public static readonly Model Grips = Arms(night,
    [
        Shard(1, 0.84f, 0, 1.1f, glass).Turned(0, 90, -22),
        Shard(1.18f, 0.78f, 0, 0.86f, glass).Turned(0, 90, -44),
        Sphere(0.3f, 10).At(0.92f, 0.98f, 0).In(night),
        Sphere(0.07f, 8).At(1.06f, 1.1f, 0.26f).In(star),
    ],
    [Box(0.46f, 0.64f, 0.48f, 0.36f, 0.8f).At(0, -0.36f, 0).In(night), Shard(0.24f, -0.62f, 0, 0.8f, glass).Turned(0, 90, -14),
        Ring(0.29f, 0.08f, 0.7f, 8).At(0, -0.62f, 0).In(glow)],
    []);

    /// <summary>
    /// The glowing sole is slightly wider and longer than the boot and reaches down to -0.285, past
    /// the boot's -0.26, so it shows as a thin line of light.
    /// </summary>
    public static readonly Model Legplates = Legs(night,
    [Box(0.5f, 0.56f, 0.56f, 0.36f, 1.14f).At(0, -0.26f, 0).In(night), Shard(0.24f, -0.56f, 0.06f, 0.62f, glass).Turned(0, 90, -12)],
    [
        Box(0.5f, 0.66f, 0.54f, 0.3f, 0.84f).At(0, -0.38f, 0).In(night),
        Shard(0, -0.62f, 0.28f, 0.94f, glass).Turned(6, 0, 0),
        Sphere(0.05f, 8).At(0.16f, -0.24f, 0.3f).In(star),
    ],
    [Box(0.6f, 0.26f, 1.1f, 0.4f, 0.86f).At(0, -0.13f, 0.16f).In(night), Box(0.64f, 0.07f, 1.12f, 0.4f).At(0, -0.25f, 0.16f).In(glow)]);

    /// <summary>
    /// The dark sphere and both rings share the centre (0, 0.1, -0.56) and have to move together.
    /// The two shards are mirrored by hand: x and the last angle change sign, the other angles
    /// stay.
    /// </summary>
    public static readonly Model Reactor = Backpack(
    [
        Box(0.8f, 0.8f, 0.36f, 0.36f).At(0, 0, -0.1f).In(night),
        Sphere(0.36f, 12).At(0, 0.1f, -0.56f).In(Paint.Dark),
        Ring(0.56f, 0.08f, 0.84f, 20).At(0, 0.1f, -0.56f).Turned(64, 20, 0).In(glow),
        Ring(0.72f, 0.07f, 0.88f, 20).At(0, 0.1f, -0.56f).Turned(100, -28, 0).In(silver),
        Sphere(0.1f, 8).At(0.62f, 0.36f, -0.7f).In(star),
        Sphere(0.07f, 8).At(-0.5f, -0.22f, -0.88f).In(star),
        Shard(0.34f, 0.3f, -0.1f, 0.94f, glass).Turned(-20, 90, -24),
        Shard(-0.34f, 0.3f, -0.1f, 0.94f, glass).Turned(-20, 90, 24),
    ]);

    /// <summary>
    /// Length is passed twice, so a splinter grows in height and width alike while its thickness
    /// stays at 0.16.
    /// </summary>
    static Part Shard(float x, float y, float z, float length, Surface surface) => Of(shard, 0.16f, length, length).At(x, y, z).In(surface);
}
