/*
 * Builds the plants, rocks, ruins and ground of one region as templates, made once when the class
 * is first used. Piece decides how each one blocks the way: Round and Square add a collider and an
 * obstacle, Free adds neither. Patch, Wet, Step, Shard and Tuft come with the imported kits. The
 * meshes, clips and surfaces stand above the templates because static fields are set in that
 * order, and the clips move nested models by name.
 */
using static Corvane.Engine.Shapes;
using static Corvane.WildKit;

namespace Corvane;

/// <summary>What grows and lies under the violet sky.</summary>
static class StarfallPieces
{
    /// <summary>
    /// Starts 0.2 below the ground and ends at (0, 6.4, 0.4), 0.2 inside the crown, which sits at
    /// 6.2. Move one end and the crown has to follow.
    /// </summary>
    static readonly Mesh stalk = Meshes.Tube(0.3f, 7, new(0, -0.2f, 0), new(0.2f, 1.8f, 0), new(0.8f, 3.6f, 0.1f), new(0.7f, 5.2f, 0.3f), new(0, 6.4f, 0.4f));

    static readonly Clip drift = new(11, pose =>
    {
        // One slow turn per loop, with a rise and fall of 0.7 about the resting height of 4.4, so
        // between 3.7 and 5.1. Sine and cosine on the two tilts make the rock reel in a circle
        // instead of rocking on one line.
        var round = MathF.Tau * pose.Part;
        pose.Shift("Adrift", 0, 0.7f * MathF.Sin(round), 0);
        pose.Turn("Adrift", 6 * MathF.Sin(round), 360 * pose.Part, 5 * MathF.Cos(round));
    });

    static readonly Clip breathe = new(5, pose =>
    {
        // The second tilt runs one radian ahead of the first, so the crown sways round rather than
        // to and fro.
        var round = MathF.Tau * pose.Part;
        pose.Turn("Crown", 3 * MathF.Sin(round), 0, 4 * MathF.Sin(round + 1));
    });

    /// <summary>
    /// These surfaces are shared by the templates below and have to be set before them.
    /// </summary>
    static readonly Surface indigo = new(Color.Hex("#5A50B4")), dusk = new(Color.Hex("#7B6FD6")), night = new(Color.Hex("#2E2868")),
        ruin = new(Color.Hex("#8E86C8"));
    static readonly Surface amethyst = new(Color.Hex("#9A5CFF")) { Glow = Color.Hex("#7A35E0").Times(0.15f), Rim = Color.Hex("#E8C8FF") };
    static readonly Surface violetLight = Paint.Faint(Paint.VioletLight), cyanLight = Paint.Faint(Paint.CyanLight);

    public static readonly Template Moss =
        Patch("Star Moss", 1, new(Color.Hex("#5B52C0")) { Pattern = SurfacePattern.Stone, Accent = Color.Hex("#4A42A0"), PatternSize = 3 });
    public static readonly Template Mire =
        Wet(Patch("Violet Mire", 2, new(Color.Hex("#7A48E0")) { Glow = Color.Hex("#6A30D8").Times(0.08f), Rim = Color.Clear }, night), Color.Hex("#A070FF"));
    public static readonly Template StarStep = Step("Star Step", ruin);

    public static readonly Template Crystals = Piece.Round("Crystals", 2.3f, new Model("Crystals")
    {
        Rock(21, 2.6f, 0.9f, 2.4f).At(0, 0.2f, 0).In(indigo),
        Shard(0, 0, 6.4f, 1.1f, 4, 0, amethyst), Shard(1.4f, 0.5f, 4, 0.8f, 24, 80, amethyst), Shard(-1.2f, 0.7f, 4.6f, 0.8f, 20, 300, amethyst),
        Shard(0.3f, -1.3f, 3.4f, 0.7f, 26, 180, violetLight), Shard(-0.6f, 1.6f, 2.4f, 0.5f, 30, 350, violetLight),
    });

    /// <summary>
    /// Only the foot blocks the way, with a radius of 1, while the crown spreads to 2.9 overhead.
    /// The hanging bulbs are parts of Crown, so they sway along with it.
    /// </summary>
    public static readonly Template BulbTree = Piece.Round("Bulb Tree", 1, new Model("Bulb Tree")
    {
        Rock(22, 1.3f, 0.6f, 1.3f).At(0, 0.1f, 0).In(night), Of(stalk).In(dusk),
        new Model("Crown", 0, 6.2f, 0.4f)
        {
            Dome(2.9f, 1.5f, 14).In(amethyst), Cylinder(2.8f, 0.3f, 0.9f, sides: 14).In(night), Ring(2.4f, 0.3f, 0.9f, 14).At(0, -0.1f, 0).In(violetLight),
            Sphere(0.36f, 8).At(1.4f, 1.2f, 0.9f).In(cyanLight), Sphere(0.28f, 8).At(-1, 1.4f, 0.6f).In(cyanLight),
            Sphere(0.32f, 8).At(0, 1.3f, -1.3f).In(cyanLight),
            Box(0.08f, 1.8f, 0.08f, 0).At(1.8f, -0.9f, 0.6f).In(dusk), Sphere(0.3f, 8).At(1.8f, -1.9f, 0.6f).In(violetLight),
            Box(0.08f, 1.2f, 0.08f, 0).At(-1.7f, -0.6f, 1).In(dusk), Sphere(0.3f, 8).At(-1.7f, -1.3f, 1).In(violetLight),
        },
    }, breathe);

    public static readonly Template MoonRocks = Piece.Round("Moon Rocks", 2.5f, new Model("Moon Rocks")
    {
        Rock(1, 2.4f, 2.3f, 2.1f).At(0, 1.1f, 0).In(indigo), Rock(2, 1.3f, 1.1f, 1.4f).At(2.1f, 0.5f, 0.6f).In(dusk),
        Rock(3, 0.8f, 0.7f, 0.8f).At(-1.9f, 0.3f, 1.2f).In(dusk),
        Shard(-0.9f, -1.6f, 1.8f, 0.4f, 24, 200, amethyst),
    });

    /// <summary>
    /// The clip moves the nested model Adrift; the ring and the foot stay where they are. The
    /// collider's height is taken from the resting model, floating rock included, so it also fills
    /// the gap beneath the rock and does not follow the motion.
    /// </summary>
    public static readonly Template Adrift = Piece.Round("Floating Rock", 1.2f, new Model("Floating Rock")
    {
        Ring(1.8f, 0.14f, 0.8f, 16).At(0, 0.08f, 0).In(violetLight), Rock(23, 1, 0.4f, 1).At(0, 0.1f, 0).In(night),
        new Model("Adrift", 0, 4.4f, 0)
        {
            Rock(24, 1.8f, 2, 1.7f).In(indigo), Rock(25, 1.5f, 0.5f, 1.4f).At(0, 1.5f, 0).In(dusk), Shard(0.2f, 0.1f, 1.4f, 0.34f, 10, 0, violetLight, 1.8f)
        },
    }, drift);

    /// <summary>What somebody built long before.</summary>
    public static readonly Template Pillars = Piece.Square("Old Pillars", 8.6f, 3.2f, new Model("Old Pillars")
    {
        Box(9, 0.8f, 3.6f, 0.16f).At(0, 0.3f, 0).In(ruin), Pillar(-2.9f, 6.4f), Pillar(2.9f, 8), Box(8.4f, 1.2f, 2, 0.14f).At(0.6f, 8, 0).Turned(0, 0, 11)
            .In(ruin),
        Box(1.1f, 0.7f, 2.1f, 0.1f).At(0.6f, 8, 0).Turned(0, 0, 11).In(violetLight), Box(1.6f, 1.3f, 1.4f, 0.12f).At(-0.4f, 0.9f, 0.8f).Turned(14, 30, 10)
            .In(ruin),
    });

    /// <summary>
    /// Passed as a function, so that each tuft gets a GivesWay of its own; one component cannot
    /// serve several objects' states.
    /// </summary>
    public static readonly Template StarGrass = Piece.Free("Star Grass", Tuft("Star Grass", dusk, violetLight), extra: () => new GivesWay());

    /// <summary>
    /// Without collider or obstacle: nobody is stopped by it, big as it looks. The rocks reach
    /// below zero, so they seem to grow out of the ground.
    /// </summary>
    public static readonly Template MoonCliff = Piece.Free("Moon Cliff", new Model("Moon Cliff")
    {
        Rock(61, 3, 3.4f, 2.6f).At(0, 0.6f, 0).In(indigo), Rock(62, 1.8f, 1.6f, 1.8f).At(2.6f, 0.2f, 0.6f).In(night),
        Shard(-0.8f, 0.8f, 2.6f, 0.5f, 18, 0, violetLight, 2.4f)
    });

    public static readonly Template MoonStone = Piece.Free("Moon Stone",
        new Model("Moon Stone") { Rock(63, 2.2f, 1.6f, 1.9f).At(0, 0.2f, 0).In(night), Rock(64, 1, 0.9f, 1).At(2, 0, 0.7f).In(indigo) });

    /// <summary>
    /// The shaft is centred on its middle, so half its height lifts its foot to the ground. The
    /// ring follows the height, at 3.84 for 6.4 and at 4.8 for 8. The beam across the pillars does
    /// not follow, and has to be moved by hand.
    /// </summary>
    static Part[] Pillar(float x, float height) =>
    [
        Cylinder(1.1f, height, 0.86f, 0.04f, 8).At(x, height / 2, 0).In(ruin), Box(2.6f, 0.8f, 2.6f, 0.16f).At(x, 0.9f, 0).In(ruin),
        Ring(1.2f, 0.24f, 0.8f, 8).At(x, height * 0.6f, 0).In(violetLight)
    ];
}
