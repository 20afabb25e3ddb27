/*
 * Builds booth signs as sets of bare parts, centred on the origin, with the small gaps and
 * thicknesses given in place. Stalls takes such a set, raises it by 0.24 onto a round plate and
 * gives the parts the booth's light, so a surface set here would be overwritten. The properties
 * build new parts whenever they are read; just the two slab meshes are made once and shared.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>The glowing signs over the booths. They lie flat, with their upper edge to -z, and are put up by whoever carries them.</summary>
static class Signs
{
    static readonly Mesh bolt = Meshes.Slab(0, (-1.1f, -0.3f), (0.05f, -0.62f), (0, -0.1f), (1.1f, 0.3f), (-0.05f, 0.62f), (0, 0.1f));
    static readonly Mesh gem = Meshes.Slab(0.1f, (-0.75f, -0.6f), (-0.75f, 0.6f), (-0.25f, 1), (1, 0), (-0.25f, -1));

    public static Part[] Chest =>
    [
        Box(2, 0.3f, 0.26f).At(0, 0, 0.85f), Box(2, 0.3f, 0.26f).At(0, 0, -0.85f), Box(0.26f, 0.3f, 1.9f).At(0.95f, 0, 0),
        Box(0.26f, 0.3f, 1.9f).At(-0.95f, 0, 0),
        Box(2, 0.3f, 0.2f).At(0, 0, -0.2f), Box(0.5f, 0.4f, 0.6f).At(0, 0, 0),
    ];

    public static Part[] Arrows => [.. Chevron(-0.7f), .. Chevron(0), .. Chevron(0.7f)];

    /// <summary>
    /// The teeth step by 45 degrees, in radians for the place and in degrees for the turn, and both
    /// must agree. Tooth 2 lands at x = 1.08, z = 0 and is turned by 90, so its longer side points
    /// outward.
    /// </summary>
    public static Part[] Gear =>
    [
        Ring(0.95f, 0.3f, 0.5f, 16),
        .. Enumerable.Range(0, 8)
            .Select(i => Box(0.36f, 0.3f, 0.44f).At(MathF.Sin(i * MathF.PI / 4) * 1.08f, 0, MathF.Cos(i * MathF.PI / 4) * 1.08f).Turned(0, i * 45, 0)),
    ];

    public static Part[] Target => [Ring(1.2f, 0.3f, 0.8f, 20), Ring(0.72f, 0.3f, 0.65f, 16), Cylinder(0.25f, 0.3f)];

    public static Part[] Bolt => [Of(bolt, 0.3f).Turned(0, 0, 90)];

    public static Part[] Robot =>
    [
        Box(1.7f, 0.26f, 0.24f).At(0, 0, 0.66f), Box(1.7f, 0.26f, 0.24f).At(0, 0, -0.4f), Box(0.24f, 0.26f, 1.2f).At(-0.82f, 0, 0.13f),
        Box(0.24f, 0.26f, 1.2f).At(0.82f, 0, 0.13f),
        Cylinder(0.22f, 0.3f).At(-0.36f, 0, 0.1f), Cylinder(0.22f, 0.3f).At(0.36f, 0, 0.1f), Box(0.14f, 0.26f, 0.5f).At(0, 0, -0.7f),
        Cylinder(0.18f, 0.3f).At(0, 0, -1.05f),
    ];

    public static Part[] Coin => [Ring(1.15f, 0.3f, 0.8f, 20), Box(0.3f, 0.3f, 1).At(0, 0, 0)];

    public static Part[] Paw =>
    [
        Cylinder(0.6f, 0.3f).At(0, 0, 0.45f),
        Cylinder(0.27f, 0.3f).At(-0.85f, 0, -0.1f), Cylinder(0.3f, 0.3f).At(-0.34f, 0, -0.62f), Cylinder(0.3f, 0.3f).At(0.34f, 0, -0.62f),
        Cylinder(0.27f, 0.3f).At(0.85f, 0, -0.1f),
    ];

    public static Part[] Gem => [Of(gem, 0.3f).Turned(0, 0, 90)];

    public static Part[] Mark => [Box(0.5f, 0.3f, 1.4f, top: 1).At(0, 0, -0.35f), Cylinder(0.32f, 0.3f).At(0, 0, 0.85f)];

    public static Part[] Blades =>
    [
        Box(0.34f, 0.3f, 2.6f).Turned(0, 40, 0), Box(0.34f, 0.3f, 2.6f).Turned(0, -40, 0), Box(0.8f, 0.3f, 0.2f).At(-0.62f, 0.05f, 0.72f).Turned(0, 40, 0),
        Box(0.8f, 0.3f, 0.2f).At(0.62f, 0.05f, 0.72f).Turned(0, -40, 0),
    ];

    /// <summary>
    /// Half a bar is 0.55 long and at 38 degrees covers about 0.43 of x, a little more than the 0.4
    /// it is set aside, so both bars meet in a tip, which points to -z.
    /// </summary>
    static Part[] Chevron(float z) => [Box(1.1f, 0.3f, 0.3f).At(-0.4f, 0, z).Turned(0, 38, 0), Box(1.1f, 0.3f, 0.3f).At(0.4f, 0, z).Turned(0, -38, 0)];
}
