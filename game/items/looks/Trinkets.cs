/*
 * Holds the shapes of artifacts as ready-made models, each assembled from simple solids with a
 * place, a turn and a surface. There are no methods: the fields are filled once from top to
 * bottom, so the surfaces and the two meshes have to stay above the models that use them. Parts do
 * not follow each other. Each has its place and turn in the space of its model, so numbers that
 * belong together, such as a tilt shared by several parts, must be changed together.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Artifacts: small things with a long story.</summary>
static class Trinkets
{
    static readonly Surface iron = Paint.Lined("#6C7AA6");
    static readonly Surface dark = Paint.Lined("#2B2350");
    static readonly Surface red = Paint.Lined("#E8434F");
    static readonly Surface teal = Paint.Lined("#13B8B0");
    static readonly Surface cyan = Paint.Light("#35D6FF");
    static readonly Surface violet = Paint.Light("#B46BFF");
    static readonly Surface pink = Paint.Light("#FF4D9D");

    /// <summary>
    /// The outline starts at 0 and reaches out to 1, so the origin is at the root of the wing. A
    /// turn swings it there, and a pair placed near the middle meets at the body.
    /// </summary>
    static readonly Mesh wing = Meshes.Slab(0.05f, (0, -0.3f), (0.2f, 0.3f), (0.9f, 0.7f), (1, 0.1f), (0.6f, -0.5f));
    static readonly Mesh tooth = Meshes.Slab(0.08f, (-0.4f, 0.8f), (0.4f, 0.8f), (0.36f, 0.1f), (-0.1f, -1), (-0.3f, 0.1f));

    /// <summary>
    /// The upper glass is the lower one turned by 180 degrees, so that the narrow ends meet at y =
    /// 0. The sand fills -0.86 to -0.46 and so stays inside the lower glass, which begins at -0.91.
    /// </summary>
    public static readonly Model Hourglass = new("Hourglass")
    {
        Cylinder(0.7f, 0.18f).At(0, 1, 0).In(Paint.Brass),
        Cylinder(0.7f, 0.18f).At(0, -1, 0).In(Paint.Brass),
        Cylinder(0.5f, 0.9f, 0.16f, 0.05f).At(0, -0.46f, 0).In(Paint.Glass),
        Cylinder(0.5f, 0.9f, 0.16f, 0.05f).At(0, 0.46f, 0).Turned(180, 0, 0).In(Paint.Glass),
        Cylinder(0.4f, 0.4f, 0.4f).At(0, -0.66f, 0).In(Paint.SunLight),
        Both(Cylinder(0.07f, 2, sides: 6).At(0.58f, 0, 0).In(Paint.Wood)),
        Sphere(0.1f, 8).At(0.3f, -1.24f, 0.5f).In(Paint.SunLight),
    };

    /// <summary>
    /// The wings are turned by 60 degrees and not by the 90 that would lay them flat, so they stand
    /// off from the lantern.
    /// </summary>
    public static readonly Model MothLantern = new("Lantern")
    {
        Cylinder(0.56f, 0.2f).At(0, -0.8f, 0).In(iron),
        Cylinder(0.44f, 0.9f).At(0, -0.26f, 0).In(Paint.SunLight),
        Both(Cylinder(0.06f, 1, sides: 6).At(0.48f, -0.26f, 0).In(iron)),
        Cone(0.66f, 0.5f, 8).At(0, 0.44f, 0).In(iron),
        Ring(0.26f, 0.1f, 0.66f, 10).At(0, 0.84f, 0).Turned(90, 0, 0).In(iron),
        Both(Of(wing, 0.08f, 0.6f, 0.6f).At(0.1f, 0.1f, 0.66f).Turned(0, 60, 0).In(Paint.Paper)),
        Capsule(0.08f, 0.5f).At(0, 0.1f, 0.68f).In(Paint.Wood),
    };

    /// <summary>
    /// The case is turned by 72 and not 90 degrees, which leans its face back by 18; the needles
    /// and the crack carry the same 18. The angle 146 is -34 + 180, so the two needles point in
    /// opposite directions.
    /// </summary>
    public static readonly Model BrokenCompass = new("Compass")
    {
        Cylinder(0.9f, 0.3f, sides: 16).Turned(72, 0, 0).In(Paint.Brass),
        Cylinder(0.72f, 0.34f, sides: 16).Turned(72, 0, 0).In(Paint.Paper),
        Cone(0.16f, 0.7f, 4).At(0.2f, 0.3f, 0.16f).Turned(-18, 0, -34).In(red),
        Cone(0.16f, 0.5f, 4).At(-0.18f, -0.22f, 0.28f).Turned(-18, 0, 146).In(iron),
        Box(0.06f, 0.9f, 0.04f).At(0.36f, -0.1f, 0.26f).Turned(-18, 0, 24).In(dark),
        Ring(0.24f, 0.14f, 0.6f, 10).At(0, 1, 0).In(Paint.Brass),
    };

    /// <summary>
    /// Three bars through one centre, at 0, 60 and 120 degrees, give a flake of six arms, since
    /// each bar counts for two.
    /// </summary>
    public static readonly Model JarOfWinter = new("Jar")
    {
        Cylinder(0.7f, 1.2f, 0.9f, 0.2f).At(0, -0.2f, 0).In(Paint.Glass),
        Enumerable.Range(0, 3).Select(i => Box(0.16f, 0.96f, 0.12f).At(0, -0.26f, 0.7f).Turned(0, 0, i * 60).In(Paint.Paper)),
        Both(Sphere(0.28f, 8).At(0.24f, 0.36f, 0.44f).In(dark)),
        Sphere(0.34f, 8).At(0, 0.42f, 0.4f).In(dark),
        Cylinder(0.6f, 0.3f).At(0, 0.66f, 0).In(Paint.Brass),
        Sphere(0.14f, 8).At(0, 0.88f, 0).In(cyan),
    };

    /// <summary>
    /// Every part is turned by -20 about y, but around its own middle, so its place has to follow
    /// the slant by hand: the spine, 0.6 to the side, also goes back 0.2. Another angle means new
    /// places too.
    /// </summary>
    public static readonly Model LedgerOfSmallDebts = new("Ledger")
    {
        Box(1.3f, 1.7f, 0.36f, 0.12f).Turned(0, -20, 0).In(red),
        Box(1.24f, 1.56f, 0.26f, 0.05f).At(0.08f, 0, 0.02f).Turned(0, -20, 0).In(Paint.Paper),
        Box(0.24f, 1.76f, 0.42f, 0.2f).At(-0.6f, 0, -0.2f).Turned(0, -20, 0).In(Paint.Brass),
        Cylinder(0.34f, 0.1f).At(0.06f, 0.2f, 0.22f).Turned(90, -20, 0).In(Paint.Gold),
        Box(0.7f, 0.1f, 0.1f).At(0.06f, -0.4f, 0.2f).Turned(0, -20, 0).In(Paint.Gold),
    };

    /// <summary>
    /// The balls sit 0.36 from the middle with a radius of 0.52, so they overlap there, and the
    /// cone is turned over to point down. All of them share one colour, which makes them read as
    /// one body.
    /// </summary>
    public static readonly Model GlassHeart = new("Heart")
    {
        Both(Sphere(0.52f, 12).At(0.36f, 0.36f, 0).In(Paint.Light("#FF6F9C"))),
        Cone(0.84f, 1.3f, 8).At(0, -0.5f, 0).Turned(180, 0, 0).In(Paint.Light("#FF6F9C")),
        Box(0.06f, 0.9f, 0.1f).At(0.1f, 0, 0.74f).Turned(10, 0, 20).In(Paint.Paper),
        Box(0.06f, 0.4f, 0.1f).At(-0.08f, 0.2f, 0.76f).Turned(0, 0, -40).In(Paint.Paper),
    };

    /// <summary>
    /// The glowing core is 0.04 longer than the gold barrel around it, so it shows as a round mark
    /// at both ends.
    /// </summary>
    public static readonly Model FallingStarWhistle = new("Whistle")
    {
        Cylinder(0.5f, 0.6f).Turned(0, 0, 90).In(Paint.Gold),
        Box(0.6f, 0.34f, 1.1f).At(0, 0.34f, 0.5f).In(Paint.Gold),
        Box(0.3f, 0.16f, 0.2f).At(0, 0.5f, 0.2f).In(dark),
        Cylinder(0.2f, 0.64f).Turned(0, 0, 90).In(Paint.OrangeLight),
        Ring(0.24f, 0.1f, 0.6f, 10).At(0, -0.1f, -0.64f).Turned(0, 0, 90).In(iron),
        Cone(0.2f, 0.9f, 5).At(0.1f, 0.7f, -0.6f).Turned(-50, 0, 0).In(Paint.OrangeLight),
    };

    /// <summary>
    /// Eight teeth at steps of 0.785, an eighth of a full turn in radians, stand on a circle of
    /// radius 0.84. Count and step belong together: ten teeth would need 0.628.
    /// </summary>
    public static readonly Model KindledSnare = new("Snare")
    {
        Ring(0.94f, 0.2f, 0.8f).At(0, -0.3f, 0).In(iron),
        Enumerable.Range(0, 8).Select(i => Cone(0.13f, 0.5f, 4).At(MathF.Sin(i * 0.785f) * 0.84f, -0.04f, MathF.Cos(i * 0.785f) * 0.84f).In(Paint.Paper)),
        Cone(0.4f, 1.1f, 6).At(0, 0.2f, 0).In(Paint.OrangeLight),
        Cone(0.22f, 0.7f, 6).At(0.1f, 0.06f, 0.16f).In(Paint.SunLight),
    };

    public static readonly Model LuckyWasher = new("Washer")
    {
        Ring(0.9f, 0.24f, 0.5f, 14).Turned(76, 0, 16).In(iron),
        Ring(0.5f, 0.3f, 0.84f, 14).Turned(76, 0, 16).In(Paint.SunLight),
        Both(Sphere(0.1f, 8).At(0.6f, 0.5f, 0.3f).In(cyan)),
    };

    /// <summary>
    /// The match leans by 16 degrees, and its head is placed where the stick ends: half of its
    /// length of 0.5 leads about 0.07 to the side and 0.24 up. The dimples alternate between y =
    /// 0.1 and -0.1.
    /// </summary>
    public static readonly Model SappersThimble = new("Thimble")
    {
        Cylinder(0.66f, 1.2f, 0.7f, 0.1f).In(iron),
        Dome(0.46f, 0.36f).At(0, 0.58f, 0).In(iron),
        Ring(0.72f, 0.2f, 0.8f).At(0, -0.5f, 0).In(Paint.Gold),
        Cylinder(0.05f, 0.5f, sides: 6).At(0.1f, 1.1f, 0).Turned(0, 0, -16).In(Paint.Wood),
        Sphere(0.16f, 8).At(0.18f, 1.36f, 0).In(Paint.OrangeLight),
        Enumerable.Range(0, 5).Select(i => Sphere(0.08f, 6).At(-0.4f + i * 0.2f, 0.1f - (i % 2) * 0.2f, 0.52f).In(dark)),
    };

    /// <summary>
    /// The glowing plate is centred at z = 0.36 and 0.1 deep, so it stands out 0.04 from the head's
    /// front at 0.37. The gold bands stand out 0.06.
    /// </summary>
    public static readonly Model HammerOfTheLastShift = new("Hammer")
    {
        Cylinder(0.14f, 2, sides: 8).At(0, -0.4f, 0).Turned(0, 0, 0).In(Paint.Wood),
        Box(1.6f, 0.74f, 0.74f, 0.14f).At(0, 0.74f, 0).In(iron),
        Both(Box(0.3f, 0.86f, 0.86f).At(0.66f, 0.74f, 0).In(Paint.Gold)),
        Box(0.44f, 0.44f, 0.1f).At(0, 0.74f, 0.36f).In(Paint.OrangeLight),
        Sphere(0.22f, 8).At(0, -1.4f, 0).In(Paint.Gold),
    };

    /// <summary>
    /// The index runs from -2 to 2, and the remainder of -1 is -1 in C#, so the arms have their z
    /// at 0.1, 0, 0.1, 0.2 and 0.1. They lean outwards from -24 to 24 degrees.
    /// </summary>
    public static readonly Model MusicBoxOfTheDeep = new("Music Box")
    {
        Box(1.6f, 0.9f, 1.2f, 0.1f).At(0, -0.4f, 0).In(teal),
        Box(1.7f, 0.16f, 1.3f).At(0, 0.06f, 0).In(Paint.Gold),
        Box(1.6f, 0.14f, 1.2f).At(0, 0.6f, -0.6f).Turned(-70, 0, 0).In(teal),
        Sphere(0.34f, 12).At(0, 0.46f, 0.1f).In(cyan),
        Enumerable.Range(-2, 5).Select(i => Capsule(0.05f, 0.5f).At(i * 0.12f, 0.2f, 0.1f + (i % 2) * 0.1f).Turned(0, 0, i * 12).In(pink)),
        Ring(0.24f, 0.1f, 0.6f, 10).At(0.96f, -0.4f, 0).Turned(0, 0, 90).In(Paint.Gold),
    };

    /// <summary>
    /// Spikes stand 1.047 radians, or 60 degrees, apart. The start of 0.5 radians is the 29 degrees
    /// in the turn, so each points away from the middle. It also leaves the front free for the tag:
    /// the nearest spikes are at 29 and -31 degrees.
    /// </summary>
    public static readonly Model CindersCollar = new("Collar")
    {
        Ring(0.9f, 0.36f, 0.8f).Turned(14, 0, 0).In(red),
        Enumerable.Range(0, 6).Select(i => Cone(0.12f, 0.34f, 5).At(MathF.Sin(i * 1.047f + 0.5f) * 0.98f, 0.1f, MathF.Cos(i * 1.047f + 0.5f) * 0.98f)
            .Turned(90, i * 60 + 29, 0).In(iron)),
        Cylinder(0.3f, 0.14f).At(0, -0.5f, 0.84f).Turned(90, 0, 0).In(Paint.Gold),
        Sphere(0.14f, 8).At(0, -0.5f, 0.94f).In(Paint.OrangeLight),
    };

    public static readonly Model VoltsBell = new("Bell")
    {
        Sphere(0.76f, 12).In(Paint.Gold),
        Ring(0.8f, 0.14f, 0.9f).In(Paint.Brass),
        Box(0.14f, 0.5f, 0.2f).At(0, -0.44f, 0.6f).In(dark),
        Sphere(0.16f, 8).At(0, -0.24f, 0.72f).In(cyan),
        Ring(0.24f, 0.12f, 0.6f, 10).At(0, 0.84f, 0).Turned(90, 0, 0).In(Paint.Brass),
        Both(Of(ItemShapes.Bolt, 0.12f, 0.6f, 0.6f).At(0.94f, 0.4f, 0).Turned(20, 90, 0).In(cyan)),
    };

    /// <summary>
    /// The feathers' 24 about x and the quill's -24 about z are the same lean, because the feathers
    /// are also turned by 90 about y. Change both together.
    /// </summary>
    public static readonly Model BrisksFeather = new("Feather")
    {
        Of(ItemShapes.Feather, 0.2f, 1.2f, 1.2f).Turned(24, 90, 0).In(Paint.Lined("#4FD9C0")),
        Of(ItemShapes.Feather, 0.26f, 0.8f, 0.8f).At(0.1f, 0.3f, 0).Turned(24, 90, 0).In(Paint.Paper),
        Cylinder(0.05f, 2.6f, sides: 6).At(-0.04f, -0.1f, 0.16f).Turned(0, 0, -24).In(Paint.Gold),
    };

    /// <summary>
    /// As with the feather, the tooth's -10 about x and the cap's 10 about z are one lean.
    /// </summary>
    public static readonly Model NovasTooth = new("Tooth")
    {
        Of(tooth, 0.66f, 1, 1).Turned(-10, 90, 0).In(Paint.Paper),
        Cylinder(0.5f, 0.3f).At(-0.1f, 0.8f, 0).Turned(0, 0, 10).In(Paint.Gold),
        Ring(0.24f, 0.1f, 0.6f, 10).At(-0.14f, 1.14f, 0).Turned(90, 0, 0).In(Paint.Gold),
        Both(Sphere(0.09f, 8).At(0.5f, 0.2f, 0.4f).In(pink)),
        Sphere(0.12f, 8).At(0.1f, 0.4f, 0.4f).In(Paint.SunLight),
    };

    /// <summary>
    /// The ring's radius of 1.16 keeps it clear of the ball's 0.8. The leaves meet at the top of
    /// the stalk, as the wing mesh begins at its root.
    /// </summary>
    public static readonly Model SeedOfTheFirstWorld = new("Seed")
    {
        Sphere(0.8f, 12).In(Paint.Lined("#2E7FD9")),
        Rock(3, 0.5f, 0.4f, 0.3f).At(0.3f, 0.3f, 0.56f).In(Paint.Green),
        Rock(6, 0.36f, 0.3f, 0.3f).At(-0.4f, -0.2f, 0.56f).In(Paint.Green),
        Ring(1.16f, 0.1f, 0.86f, 24).Turned(24, 0, 20).In(pink),
        Cylinder(0.07f, 0.5f, sides: 6).At(0, 0.96f, 0).In(Paint.Green),
        Both(Of(wing, 0.1f, 0.5f, 0.5f).At(0.04f, 1.2f, 0).Turned(0, 90, 0).In(Paint.YoungLeaf)),
    };

    /// <summary>
    /// The violet crescent is smaller but 0.1 thicker than the pale one and turned alike, so it
    /// shows as an inlay on both faces.
    /// </summary>
    public static readonly Model TheUnfinishedMoon = new("Moon")
    {
        Of(ItemShapes.Crescent, 0.7f, 1.2f, 1.2f).Turned(-16, 90, 0).In(Paint.Lined("#D9DEFF")),
        Of(ItemShapes.Crescent, 0.8f, 0.9f, 0.9f).Turned(-16, 90, 0).In(violet),
        Sphere(0.16f, 8).At(0.4f, 0.2f, 0).In(pink),
        Sphere(0.1f, 8).At(0.7f, -0.2f, 0.1f).In(pink),
        Sphere(0.07f, 8).At(0.5f, 0.6f, 0).In(Paint.SunLight),
    };

    /// <summary>What stands for an artifact that is still to be drawn.</summary>
    public static readonly Model Surprise = new("Surprise")
    {
        Box(1.5f, 1.5f, 1.5f, 0.12f).Turned(0, 24, 0).In(dark),
        Ring(0.44f, 0.26f, 0.56f, 14).At(-0.1f, 0.24f, 0.8f).Turned(90, 24, 0).In(Paint.SunLight),
        Sphere(0.15f, 8).At(-0.1f, -0.46f, 0.9f).In(Paint.SunLight),
    };
}
