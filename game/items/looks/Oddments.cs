/*
 * Builds the artifact models, each a static field of its own that shares little more than the ice
 * surface and the colours in Paint. They are laid out around the origin, with parts above and
 * below it. Repeated parts come from Enumerable.Range, where the number of a part decides its
 * size, place and turn. Ice and blade stand first because static fields are filled from top to
 * bottom and the models below read them.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>More artifacts that bring an ability along.</summary>
static class Oddments
{
    /// <summary>
    /// Separate from the ice in Legends, which has another colour and a slightly transparent rim.
    /// </summary>
    static readonly Surface ice = Paint.Lined("#7FE3FF") with { Rim = Color.White };

    /// <summary>
    /// Unlike the spikes in Legends this outline reaches below zero, from -0.6 to 1.1, so a part
    /// made from it extends to both sides of its position.
    /// </summary>
    static readonly Mesh blade = Meshes.Slab(0.06f, (-0.14f, -0.6f), (0.14f, -0.6f), (0.2f, 0.5f), (0, 1.1f), (-0.14f, 0.5f));

    /// <summary>
    /// The storm widens as it climbs: ring sizes go from 0.2 to 0.68 while y goes from 0.2 to 1.04.
    /// The remainder shifts every second ring by 0.1, which makes the column wobble.
    /// </summary>
    public static readonly Model StormInATeacup = new("Teacup")
    {
        Cylinder(0.5f, 0.9f, 1.5f, 0.2f, 14).At(0, -0.5f, 0).In(Paint.Shell), Ring(0.8f, 0.14f, 0.9f, 16).At(0, -0.08f, 0).In(Paint.Gold),
        Ring(0.36f, 0.16f, 0.6f, 10).At(0.86f, -0.4f, 0).Turned(90, 0, 0).In(Paint.Shell),
        Cylinder(0.9f, 0.1f, 0.9f).At(0, -1, 0).In(Paint.Shell),
        Enumerable.Range(0, 4).Select(i => Ring(0.2f + i * 0.16f, 0.16f, 0.7f, 12).At(i % 2 * 0.1f, 0.2f + i * 0.28f, 0).Turned(8, 0, 6).In(Paint.OrangeLight)),
    };

    /// <summary>
    /// Range(-1, 3) gives -1, 0 and 1, so the bolts grow from 1 over 1.3 to 1.6 and stand at x
    /// -0.6, 0 and 0.6. The quarter turn shows their flat side to the front.
    /// </summary>
    public static readonly Model ThreeSharpThings = new("Bolts")
    {
        Box(1.9f, 0.4f, 0.7f, 0.3f).At(0, -0.9f, 0).In(Paint.Wood),
        Enumerable.Range(-1, 3).Select(i => Of(ItemShapes.Bolt, 0.24f, 1.3f + i * 0.3f, 1.3f).At(i * 0.6f, i * 0.14f, 0).Turned(0, 90, 0).In(Paint.SunLight)),
    };

    /// <summary>
    /// The blade ends where the guard begins: 0.3 - 0.6 * 1.4 is -0.54, and so is the guard's upper
    /// edge, -0.64 + 0.1. A longer blade needs a higher position.
    /// </summary>
    public static readonly Model LetterOpener = new("Letter Opener")
    {
        Of(blade, 0.12f, 1.4f, 1.6f).At(0, 0.3f, 0).Turned(0, 90, 0).In(Paint.Steel), Box(0.9f, 0.2f, 0.3f, 0.3f).At(0, -0.64f, 0).In(Paint.Gold),
        Cylinder(0.14f, 0.6f, sides: 8).At(0, -0.96f, 0).In(Paint.Teal),
        Box(1.3f, 0.06f, 0.9f, 0).At(0.3f, -1.1f, 0.3f).Turned(0, 20, 0).In(Paint.Paper),
    };

    /// <summary>
    /// Turning the cone by 180 degrees puts its tip at the bottom, where the top spins.
    /// </summary>
    public static readonly Model GyrosFirstThought = new("Top")
    {
        Cone(0.8f, 0.9f, 14).At(0, -0.5f, 0).Turned(180, 0, 0).In(Paint.SunLight), Cylinder(0.9f, 0.4f, 0.9f, sides: 14).At(0, 0.1f, 0).In(Paint.Blue),
        Ring(0.94f, 0.14f, 0.9f, 16).At(0, 0.1f, 0).In(Paint.Gold), Cylinder(0.1f, 0.9f, sides: 6).At(0, 0.7f, 0).In(Paint.Wood),
        Sphere(0.18f, 8).At(0, 1.16f, 0).In(Paint.Red),
    };

    /// <summary>
    /// The paper bands are 0.06 larger than the box in the directions they wrap, so they lie 0.03
    /// above its faces and don't flicker through the wood.
    /// </summary>
    public static readonly Model ReturnedParcel = new("Parcel")
    {
        Box(1.6f, 1.2f, 1.3f, 0.06f).At(0, -0.3f, 0).In(Paint.Wood), Box(1.66f, 0.2f, 1.36f, 0.1f).At(0, -0.3f, 0).In(Paint.Paper),
        Box(0.2f, 1.26f, 1.36f, 0.1f).At(0, -0.3f, 0).In(Paint.Paper),
        Cylinder(0.08f, 0.5f, sides: 6).At(0, 0.5f, 0).Turned(0, 0, 16).In(Paint.Paper), Sphere(0.16f, 8).At(-0.08f, 0.8f, 0).In(Paint.OrangeLight),
    };

    /// <summary>
    /// The quills are scattered without a visible row: each is 2.4 radians further round than the
    /// last. That is about 137.5 degrees, so the turn of i * 137 faces each quill roughly the way
    /// it is placed; change both together. The tilt cycles through -34, -14 and 6.
    /// </summary>
    public static readonly Model FrozenHedgehog = new("Hedgehog")
    {
        Sphere(0.8f).At(0, -0.3f, 0).In(ice), Cone(0.3f, 0.6f, 8).At(0, -0.4f, 0.9f).Turned(90, 0, 0).In(Paint.Paper),
        Sphere(0.1f, 6).At(0, -0.4f, 1.2f).In(Paint.Dark),
        Both(Sphere(0.09f, 6).At(0.26f, -0.14f, 0.74f).In(Paint.Dark)),
        Enumerable.Range(0, 12).Select(i => Cone(0.16f, 0.8f, 4).At(MathF.Sin(i * 2.4f) * 0.6f, 0.3f + MathF.Cos(i * 1.7f) * 0.16f,
            -0.3f + MathF.Cos(i * 2.4f) * 0.5f).Turned(-34 + i % 3 * 20, i * 137, 0).In(Paint.Shell)),
    };

    /// <summary>
    /// The three flames get thinner and shorter with each step, 1.5, 1.2 and 0.9 long, and share
    /// one slant so that they read as a single tail.
    /// </summary>
    public static readonly Model PocketComet = new("Comet")
    {
        Rock(7, 1.1f, 1.1f, 1.1f).At(-0.3f, -0.5f, 0).In(Paint.Frame), Rock(2, 0.6f, 0.5f, 0.6f).At(-0.5f, -0.4f, 0.4f).In(Paint.OrangeLight),
        Enumerable.Range(0, 3).Select(i => Cone(0.3f - i * 0.06f, 1.5f - i * 0.3f, 6).At(0.3f + i * 0.1f, 0.2f + i * 0.16f, i * 0.2f - 0.2f).Turned(0, 0, -46)
            .In(i == 1 ? Paint.OrangeLight : Paint.SunLight)),
    };

    /// <summary>
    /// All three pieces share the tilt of -54 degrees. Tilt one alone and it cuts through the
    /// others.
    /// </summary>
    public static readonly Model ThinIceSample = new("Slide")
    {
        Box(1.7f, 0.1f, 1.1f, 0.1f).At(0, 0, 0).Turned(-54, 0, 0).In(Paint.Glass), Box(0.7f, 0.12f, 0.7f, 0.3f).At(0, 0.02f, 0.04f).Turned(-54, 20, 0).In(ice),
        Box(0.4f, 0.12f, 0.9f, 0.1f).At(-0.7f, 0.02f, 0.03f).Turned(-54, 0, 0).In(Paint.Paper),
    };

    /// <summary>
    /// The cones are turned over so that their tips hang down from the snowy beam.
    /// </summary>
    public static readonly Model EverlastingIcicle = new("Icicle")
    {
        Cone(0.46f, 2.1f, 7).At(0, -0.2f, 0).Turned(180, 0, 0).In(ice), Cone(0.22f, 1.1f, 6).At(0.46f, 0.3f, 0.1f).Turned(180, 0, 0).In(ice),
        Cone(0.2f, 0.9f, 6).At(-0.44f, 0.36f, 0).Turned(180, 0, 0).In(ice), Box(1.7f, 0.3f, 0.7f, 0.3f).At(0, 0.94f, 0).In(Paint.Shell),
        Box(1.8f, 0.2f, 0.6f, 0.2f).At(0, 1.12f, 0).In(Paint.Wood),
    };

    /// <summary>
    /// Horn, rim and mouthpiece share the roll of 112 degrees and lie on one slanted line. From the
    /// horn's centre the rim is 0.8 away, half the length of 1.6, which gives (0.84, 0.5). The
    /// mouthpiece lies about 0.9 the other way. A new angle means working out both positions again.
    /// </summary>
    public static readonly Model Megaphone = new("Megaphone")
    {
        Cylinder(0.8f, 1.6f, 0.3f, 0.05f, 14).At(0.1f, 0.2f, 0).Turned(0, 0, 112).In(Paint.Teal),
        Ring(0.86f, 0.2f, 0.84f, 16).At(0.84f, 0.5f, 0).Turned(0, 0, 112).In(Paint.Gold), Cylinder(0.3f, 0.4f, sides: 10).At(-0.74f, -0.14f, 0)
            .Turned(0, 0, 112).In(Paint.Shell),
        Cylinder(0.13f, 0.9f, sides: 8).At(-0.3f, -0.6f, 0).Turned(0, 0, 20).In(Paint.Dark),
    };

    /// <summary>
    /// The handle stands outside Both, so there is only one, at the right.
    /// </summary>
    public static readonly Model OperaGlasses = new("Opera Glasses")
    {
        Both(Cylinder(0.42f, 0.9f, 0.8f).At(0.48f, 0.2f, 0).Turned(-90, 0, 0).In(Paint.Violet),
            Ring(0.46f, 0.16f, 0.8f).At(0.48f, 0.2f, 0.44f).Turned(90, 0, 0).In(Paint.Gold), Sphere(0.3f, 10).At(0.48f, 0.2f, 0.34f).In(Paint.Glass)),
        Box(0.4f, 0.2f, 0.3f).At(0, 0.2f, 0).In(Paint.Gold), Cylinder(0.07f, 1.5f, sides: 6).At(0.94f, -0.5f, 0).Turned(0, 0, 10).In(Paint.Gold),
    };

    /// <summary>
    /// Parts without At stay at the origin, which keeps the plate and its ring on one centre.
    /// </summary>
    public static readonly Model DoorbellOfThePowerPlant = new("Doorbell")
    {
        Cylinder(1, 0.3f, 0.94f, sides: 16).Turned(90, 0, 0).In(Paint.Brass), Ring(0.74f, 0.4f, 0.88f, 16).Turned(90, 0, 0).In(Paint.Blue),
        Sphere(0.36f, 10).At(0, 0, 0.16f).In(Paint.CyanLight), Of(ItemShapes.Bolt, 0.2f, 0.7f, 0.7f).At(0, -1.2f, 0.1f).Turned(0, 90, 0).In(Paint.SunLight),
    };

    public static readonly Model WishingNet = new("Net")
    {
        Cylinder(0.1f, 2.2f, sides: 6).At(0.4f, -0.5f, 0).Turned(0, 0, 34).In(Paint.Wood),
        Ring(0.7f, 0.14f, 0.86f, 16).At(-0.4f, 0.6f, 0).Turned(70, 0, 20).In(Paint.Gold), Cone(0.6f, 0.9f, 8).At(-0.4f, 0.2f, -0.2f).Turned(190, 0, 0)
            .In(Paint.Paper),
        Sphere(0.2f, 6).At(-0.5f, 0.7f, 0.1f).In(Paint.SunLight), Sphere(0.15f, 6).At(-0.1f, 0.8f, 0).In(Paint.OrangeLight),
        Sphere(0.13f, 6).At(-0.7f, 0.9f, 0).In(Paint.SunLight),
    };

    public static readonly Model HeldBreath = new("Balloon")
    {
        Sphere(0.84f, 14).At(0, 0.4f, 0).In(Paint.Violet), Cone(0.16f, 0.24f, 8).At(0, -0.5f, 0).In(Paint.Violet),
        Cylinder(0.04f, 0.9f, sides: 5).At(0.06f, -1, 0).Turned(0, 0, 8).In(Paint.Paper), Ring(0.3f, 0.1f, 0.5f).At(0.1f, -0.62f, 0).Turned(60, 0, 0)
            .In(Paint.Gold),
    };

    /// <summary>
    /// The rings are wider than the glass, 0.94 and 1.02 against 0.86, so the storm blows around
    /// the globe and not in it. Their tilt falls from 14 to -16 on the way up.
    /// </summary>
    public static readonly Model ShakenSnowGlobe = new("Snow Globe")
    {
        Cylinder(0.8f, 0.5f, 0.86f).At(0, -0.9f, 0).In(Paint.Wood), Sphere(0.86f, 14).At(0, 0, 0).In(Paint.Glass),
        Enumerable.Range(0, 4).Select(i => Ring(0.94f + i % 2 * 0.08f, 0.12f, 0.9f, 16).At(0, -0.3f + i * 0.24f, 0).Turned(14 - i * 10, 0, 10).In(ice)),
    };

    public static readonly Model DragonHandWarmer = new("Hand Warmers")
    {
        Both(Box(0.7f, 0.9f, 0.4f, 0.36f).At(0.5f, -0.2f, 0).In(Paint.Red), Capsule(0.15f, 0.6f).At(0.9f, 0, 0.1f).Turned(0, 0, -40).In(Paint.Red),
            Box(0.74f, 0.2f, 0.46f, 0.2f).At(0.5f, -0.66f, 0).In(Paint.Gold), Cone(0.2f, 0.6f, 6).At(0.5f, 0.54f, 0).In(Paint.OrangeLight)),
    };

    /// <summary>
    /// Nine marks, numbered -4 to 4, follow the ruler's slant: a step of (0.125, 0.216) is 0.25
    /// long and leans 30 degrees, like the wood. The -0.08 moves them towards one edge. Odd
    /// negative numbers leave a remainder of -1, so the test for long marks compares with 0.
    /// </summary>
    public static readonly Model FrostbittenRuler = new("Ruler")
    {
        Box(0.5f, 2.4f, 0.12f, 0.1f).Turned(0, 0, -30).In(Paint.Wood), Enumerable.Range(-4, 9)
            .Select(i => Box(i % 2 == 0 ? 0.3f : 0.18f, 0.04f, 0.14f, 0).At(i * 0.125f - 0.08f, i * 0.216f, 0.02f).Turned(0, 0, -30).In(Paint.Dark)),
        Cone(0.22f, 0.7f, 5).At(0.7f, 0.6f, 0.1f).Turned(20, 0, -60).In(ice), Cone(0.18f, 0.6f, 5).At(0.1f, -0.5f, 0.1f).Turned(30, 0, -70).In(ice),
        Cone(0.16f, 0.5f, 5).At(-0.2f, -0.2f, 0.1f).Turned(10, 0, 60).In(ice),
    };

    public static readonly Model ColdSocks = new("Socks")
    {
        Both(Capsule(0.3f, 1.5f).At(0.44f, 0.1f, -0.1f).In(ice), Capsule(0.3f, 1).At(0.44f, -0.6f, 0.2f).Turned(80, 0, 0).In(ice),
            Ring(0.36f, 0.3f, 0.5f).At(0.44f, 0.7f, -0.1f).In(Paint.Shell), Ring(0.34f, 0.14f, 0.6f).At(0.44f, 0.2f, -0.1f).In(Paint.Blue)),
    };

    /// <summary>
    /// Ten teeth, 0.628 radians or 36 degrees apart. A roll of i * 36 - 90 would point them
    /// straight outward; -60 leans each by 30 degrees, which gives the blade a cutting direction.
    /// </summary>
    public static readonly Model BakersSaw = new("Saw")
    {
        Cylinder(0.86f, 0.14f, sides: 18).Turned(90, 0, 0).In(Paint.Steel), Cylinder(0.4f, 0.2f).Turned(90, 0, 0).In(Paint.OrangeLight),
        Enumerable.Range(0, 10).Select(i => Cone(0.2f, 0.44f, 4).At(MathF.Cos(i * 0.628f) * 0.98f, MathF.Sin(i * 0.628f) * 0.98f, 0).Turned(0, 0, i * 36 - 60)
            .In(Paint.OrangeLight)),
    };

    /// <summary>
    /// The violet panel is deeper than the wooden door, 0.24 against 0.2, so it shows on both
    /// faces.
    /// </summary>
    public static readonly Model SpareDoor = new("Door")
    {
        Box(1.3f, 2.1f, 0.2f, 0.1f).In(Paint.Wood), Box(1, 1.7f, 0.24f, 0.1f).In(Paint.Violet), Sphere(0.12f, 8).At(0.34f, -0.1f, 0.2f).In(Paint.Gold),
        Box(1.6f, 0.2f, 0.5f, 0.2f).At(0, -1.12f, 0).In(Paint.Stone), Box(0.1f, 1.6f, 0.26f, 0).At(-0.44f, 0, 0.01f).In(Paint.CyanLight),
    };
}
