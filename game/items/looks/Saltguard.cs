/*
 * Shapes one full set of armour, a model for each slot, from faceted cylinders and one shared
 * crystal mesh. The builders in Suit add the frame beneath and mirror the limbs, but leave head,
 * chest, hips and back as given, so paired shapes there are doubled by hand or with Both. Colours
 * and the mesh are declared first because the models read them while the class initialises.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Rare armour that was grown from salt, facet by facet.</summary>
static class Saltguard
{
    static readonly Surface salt = Paint.Lined("#F2FAFF");
    static readonly Surface brine = Paint.Lined("#7CC4F5");
    static readonly Surface slate = Paint.Lined("#3A4F86");
    static readonly Surface glow = Paint.Light("#4FC8FF");

    /// <summary>
    /// A five-sided outline of radius and height, widest at 0.5 and closing to a point at 1. Its
    /// base dips to -0.1, which sinks it into whatever it grows from.
    /// </summary>
    static readonly Mesh crystal = Meshes.Lathe(5, (0, -0.1f), (0.2f, 0), (0.24f, 0.5f), (0, 1));

    public static readonly Model Visor = Helmet(slate,
    [
        Cylinder(0.86f, 1.12f, 0.78f, 0.16f, 6).At(0, 0.62f, -0.06f).Turned(0, 30, 0).In(salt),
        Box(1.26f, 0.34f, 0.34f, 0.4f).At(0, 0.62f, 0.64f).In(Paint.Dark),
        Box(0.96f, 0.12f, 0.12f, 0.3f).At(0, 0.64f, 0.8f).In(glow),
        Crystal(0, 1.08f, -0.1f, 0.72f, brine).Turned(-16, 0, 0),
        .. Both(Crystal(0.34f, 1.02f, -0.12f, 0.56f, salt).Turned(-12, 0, -24), Crystal(0.62f, 0.84f, -0.16f, 0.46f, brine).Turned(-10, 0, -52)),
    ]);

    public static readonly Model Plate = Body(slate,
    [
        Cylinder(0.62f, 1, 1.28f, 0.14f, 6).At(0, 0.6f, 0).Turned(0, 30, 0).In(salt),
        .. Both(Box(0.5f, 0.56f, 0.24f, 0.4f).At(0.3f, 0.8f, 0.54f).Turned(0, 16, 12).In(brine)),
        Crystal(0, 0.62f, 0.62f, 0.36f, glow).Turned(30, 0, 0),
        Cylinder(0.5f, 0.2f, 0.9f, 0.2f, 6).At(0, 1.14f, 0).Turned(0, 30, 0).In(slate),
    ],
    [.. Both(Box(0.4f, 0.46f, 0.2f, 0.4f).At(0.28f, -0.1f, 0.34f).Turned(-8, 14, 6).In(salt))]);

    /// <summary>
    /// Arms mirrors all three lists, so these shapes are for the right arm only; Both here would
    /// double them.
    /// </summary>
    public static readonly Model Gauntlets = Arms(slate,
    [
        Cylinder(0.5f, 0.4f, 0.66f, 0.2f, 6).At(0.96f, 1.02f, 0).Turned(0, 30, -14).In(salt),
        Crystal(0.98f, 1.16f, -0.08f, 0.62f, brine).Turned(-8, 0, -26),
        Crystal(1.16f, 1.06f, 0.12f, 0.42f, salt).Turned(14, 0, -52),
    ],
    [Cylinder(0.34f, 0.62f, 0.76f, 0.16f, 6).At(0, -0.36f, 0).In(salt), Crystal(0.24f, -0.4f, -0.06f, 0.4f, glow).Turned(-20, 0, -40)],
    [Box(0.46f, 0.24f, 0.5f, 0.4f).At(0, -0.02f, 0.04f).In(brine)]);

    public static readonly Model Greaves = Legs(slate,
    [Cylinder(0.36f, 0.54f, 1.1f, 0.16f, 6).At(0, -0.26f, 0).In(salt)],
    [
        Cylinder(0.42f, 0.68f, 0.84f, 0.14f, 6).At(0, -0.38f, 0).In(salt),
        Crystal(0, -0.1f, 0.3f, 0.36f, brine).Turned(24, 0, 0),
        Crystal(0.3f, -0.34f, -0.12f, 0.42f, brine).Turned(-20, 0, -34),
    ],
    [Box(0.72f, 0.28f, 1.08f, 0.36f).At(0, -0.13f, 0.14f).In(brine), Box(0.76f, 0.08f, 1.12f, 0.3f).At(0, -0.25f, 0.14f).In(glow)]);

    /// <summary>
    /// Backpack doesn't mirror, so the two crystals are written out: X and the roll change sign,
    /// the backward tilt of -14 doesn't.
    /// </summary>
    public static readonly Model Reservoir = Backpack(
    [
        Box(0.86f, 0.9f, 0.3f, 0.3f).At(0, 0, -0.1f).In(slate),
        Cylinder(0.4f, 0.9f, 1, 0.2f, 8).At(0, 0.04f, -0.42f).In(glow),
        Cylinder(0.46f, 0.2f, 0.8f, 0.25f, 8).At(0, 0.5f, -0.42f).In(salt),
        Cylinder(0.4f, 0.2f, 1.15f, 0.25f, 8).At(0, -0.42f, -0.42f).In(salt),
        Crystal(0.42f, 0.4f, -0.24f, 0.7f, brine).Turned(-14, 0, -24),
        Crystal(-0.42f, 0.4f, -0.24f, 0.7f, brine).Turned(-14, 0, 24),
    ]);

    /// <summary>
    /// Placed by its base, not its middle. Length 0.7 puts the tip 0.7 above that point and makes
    /// the crystal about 0.15 in radius at its widest. Callers add the turn.
    /// </summary>
    static Part Crystal(float x, float y, float z, float length, Surface surface) => Of(crystal, length * 0.9f, length, length * 0.9f).At(x, y, z).In(surface);
}
