/*
 * Composes the scenery of three outskirts, one under a violet sky, one of ice and one of lava, as
 * static templates that are put together when the class is initialised. Static fields get their
 * values in the order they are written, so the meshes, clips and surfaces at the top have to stay
 * above the templates that draw on them. The private helpers at the end turn a few numbers into
 * parts or a whole template, and Piece wraps the finished model. WildKit has helpers of the same
 * names, but the calls in here go to the private ones, so a change there does not reach these
 * pieces.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What grows and lies in the outskirts.</summary>
static class Wilds
{
    /// <summary>
    /// A profile of radius and height, both up to 1, so that Shard can scale it to any size. With
    /// radius 1.1 and height 6.4 the foot is 0.66 wide from the middle, the widest place lies at
    /// 4.2 and the tip at 6.4.
    /// </summary>
    static readonly Mesh crystal = Meshes.Lathe(6, (0.6f, 0), (1, 0.66f), (0, 1));
    /// <summary>
    /// Straight up to 0.96 of the height, then bevelled to a flat top; the bevel therefore grows
    /// with the column's height.
    /// </summary>
    static readonly Mesh column = Meshes.Lathe(6, (1, 0), (1, 0.96f), (0.86f, 1), (0, 1));
    static readonly Mesh blade = Meshes.Lathe(5, (0, 0), (1, 0.3f), (0.5f, 0.8f), (0, 1));
    /// <summary>
    /// Begins 0.2 under the ground and ends at (0, 6.4, 0.4), just inside the crown of the Bulb
    /// Tree, which sits at (0, 6.2, 0.4). Move one and the other has to follow.
    /// </summary>
    static readonly Mesh stalk = Meshes.Tube(0.3f, 7, new(0, -0.2f, 0), new(0.2f, 1.8f, 0), new(0.8f, 3.6f, 0.1f), new(0.7f, 5.2f, 0.3f), new(0, 6.4f, 0.4f));

    /// <summary>
    /// Moves the child model named "Adrift"; the name has to match the one in Floating Rock.
    /// </summary>
    static readonly Clip drift = new(11, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // A quarter of the way through, the sine is 1 and the rock is 0.7 up; at three quarters it
        // is as far down.
        pose.Shift("Adrift", 0, 0.7f * MathF.Sin(round), 0);
        // The yaw makes one full turn while both tilts run through one wave, so the end of the
        // clip meets its beginning without a jump.
        pose.Turn("Adrift", 6 * MathF.Sin(round), 360 * pose.Part, 5 * MathF.Cos(round));
    });

    /// <summary>
    /// Sways the child model named "Crown", so the stalk and foot of the Bulb Tree keep still.
    /// </summary>
    static readonly Clip breathe = new(5, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // The second wave runs one radian ahead of the first. In step, the crown would only rock
        // to and fro along one line; like this it circles a little.
        pose.Turn("Crown", 3 * MathF.Sin(round), 0, 4 * MathF.Sin(round + 1));
    });

    /// <summary>
    /// These surfaces are shared between pieces, so a new colour here shows on each piece that uses
    /// it: first those of the violet sky, then the ice, then the lava.
    /// </summary>
    static readonly Surface indigo = new(Color.Hex("#5A50B4")), dusk = new(Color.Hex("#7B6FD6")), night = new(Color.Hex("#2E2868")), ruin = new(Color.Hex("#8E86C8"));
    static readonly Surface amethyst = new(Color.Hex("#9A5CFF")) { Glow = Color.Hex("#7A35E0").Times(0.3f), Rim = Color.Hex("#E8C8FF") };
    static readonly Surface snow = new(Color.Hex("#F4FAFF")), glacier = new(Color.Hex("#A9D3EC")), deepIce = new(Color.Hex("#6FB4DE")), fir = new(Color.Hex("#4C8FA8"));
    static readonly Surface iceGlow = new(Color.Hex("#8FE6FF")) { Glow = Color.Hex("#3FB8F0").Times(0.35f), Rim = Color.White };
    static readonly Surface basalt = new(Color.Hex("#57484C")), ash = new(Color.Hex("#463B44")), soot = new(Color.Hex("#2B232B")), rust = new(Color.Hex("#8A5040"));
    /// <summary>
    /// Its glow is scaled by 0.9, against 0.3 for amethyst and 0.35 for iceGlow, so thin seams and
    /// small balls of it stand out from the dark rock.
    /// </summary>
    static readonly Surface ember = new(Color.Hex("#8A2A10")) { Glow = Color.Hex("#FF6A1E").Times(0.9f) };

    // Under the violet sky.

    public static readonly Template Moss = Patch("Star Moss", 1, new(Color.Hex("#5B52C0")) { Pattern = SurfacePattern.Stone, Accent = Color.Hex("#4A42A0"), PatternSize = 3 });
    /// <summary>
    /// The last argument is the brim, which Patch lays around the mire in the colour of night.
    /// </summary>
    public static readonly Template Mire = Patch("Violet Mire", 2, new(Color.Hex("#7A48E0")) { Glow = Color.Hex("#6A30D8").Times(0.15f), Rim = Color.Clear }, night);
    public static readonly Template StarStep = Step("Star Step", ruin);

    /// <summary>
    /// Each outer shard has a yaw that points from the middle to where it stands, such as 80 for
    /// the one at x 1.4, so the cluster spreads outwards. The flat rock covers their feet.
    /// </summary>
    public static readonly Template Crystals = Piece.Round("Crystals", 2.3f, new Model("Crystals")
    {
        Rock(21, 2.6f, 0.9f, 2.4f).At(0, 0.2f, 0).In(indigo),
        Shard(0, 0, 6.4f, 1.1f, 4, 0, amethyst), Shard(1.4f, 0.5f, 4, 0.8f, 24, 80, amethyst), Shard(-1.2f, 0.7f, 4.6f, 0.8f, 20, 300, amethyst), Shard(0.3f, -1.3f, 3.4f, 0.7f, 26, 180, Paint.VioletLight), Shard(-0.6f, 1.6f, 2.4f, 0.5f, 30, 350, Paint.VioletLight),
    });

    /// <summary>
    /// Parts of the crown are placed from the crown's own origin. A hanging thread sits at half its
    /// length, and its ball 0.1 below its end: 1.8 long at -0.9, with the ball at -1.9.
    /// </summary>
    public static readonly Template BulbTree = Piece.Round("Bulb Tree", 1, new Model("Bulb Tree")
    {
        Rock(22, 1.3f, 0.6f, 1.3f).At(0, 0.1f, 0).In(night), Of(stalk).In(dusk),
        new Model("Crown", 0, 6.2f, 0.4f)
        {
            Dome(2.9f, 1.5f, 14).In(amethyst), Cylinder(2.8f, 0.3f, 0.9f, sides: 14).In(night), Ring(2.4f, 0.3f, 0.9f, 14).At(0, -0.1f, 0).In(Paint.VioletLight),
            Sphere(0.36f, 8).At(1.4f, 1.2f, 0.9f).In(Paint.CyanLight), Sphere(0.28f, 8).At(-1, 1.4f, 0.6f).In(Paint.CyanLight), Sphere(0.32f, 8).At(0, 1.3f, -1.3f).In(Paint.CyanLight),
            Box(0.08f, 1.8f, 0.08f, 0).At(1.8f, -0.9f, 0.6f).In(dusk), Sphere(0.3f, 8).At(1.8f, -1.9f, 0.6f).In(Paint.VioletLight), Box(0.08f, 1.2f, 0.08f, 0).At(-1.7f, -0.6f, 1).In(dusk), Sphere(0.3f, 8).At(-1.7f, -1.3f, 1).In(Paint.VioletLight),
        },
    }, breathe);

    public static readonly Template MoonRocks = Piece.Round("Moon Rocks", 2.5f, new Model("Moon Rocks")
    {
        Rock(1, 2.4f, 2.3f, 2.1f).At(0, 1.1f, 0).In(indigo), Rock(2, 1.3f, 1.1f, 1.4f).At(2.1f, 0.5f, 0.6f).In(dusk), Rock(3, 0.8f, 0.7f, 0.8f).At(-1.9f, 0.3f, 1.2f).In(dusk), Shard(-0.9f, -1.6f, 1.8f, 0.4f, 24, 200, amethyst),
    });

    /// <summary>
    /// Only what is inside the inner model floats. The ring and the dark rock stay outside it, and
    /// so remain on the ground to mark the place beneath.
    /// </summary>
    public static readonly Template Adrift = Piece.Round("Floating Rock", 1.2f, new Model("Floating Rock")
    {
        Ring(1.8f, 0.14f, 0.8f, 16).At(0, 0.08f, 0).In(Paint.VioletLight), Rock(23, 1, 0.4f, 1).At(0, 0.1f, 0).In(night),
        new Model("Adrift", 0, 4.4f, 0) { Rock(24, 1.8f, 2, 1.7f).In(indigo), Rock(25, 1.5f, 0.5f, 1.4f).At(0, 1.5f, 0).In(dusk), Shard(0.2f, 0.1f, 1.4f, 0.34f, 10, 0, Paint.VioletLight, 1.8f) },
    }, drift);

    /// <summary>What somebody built long before.</summary>
    public static readonly Template Pillars = Piece.Square("Old Pillars", 8.6f, 3.2f, new Model("Old Pillars")
    {
        Box(9, 0.8f, 3.6f, 0.16f).At(0, 0.3f, 0).In(ruin), Pillar(-2.9f, 6.4f), Pillar(2.9f, 8), Box(8.4f, 1.2f, 2, 0.14f).At(0.6f, 8, 0).Turned(0, 0, 11).In(ruin), Box(1.1f, 0.7f, 2.1f, 0.1f).At(0.6f, 8, 0).Turned(0, 0, 11).In(Paint.VioletLight), Box(1.6f, 1.3f, 1.4f, 0.12f).At(-0.4f, 0.9f, 0.8f).Turned(14, 30, 10).In(ruin),
    });

    public static readonly Template StarGrass = Piece.Free("Star Grass", Tuft("Star Grass", dusk, Paint.VioletLight));

    /// <summary>
    /// The shard's last argument lifts its foot to 2.4, onto the rock; left out, it would start at
    /// ground level.
    /// </summary>
    public static readonly Template MoonCliff = Piece.Free("Moon Cliff", new Model("Moon Cliff") { Rock(61, 3, 3.4f, 2.6f).At(0, 0.6f, 0).In(indigo), Rock(62, 1.8f, 1.6f, 1.8f).At(2.6f, 0.2f, 0.6f).In(night), Shard(-0.8f, 0.8f, 2.6f, 0.5f, 18, 0, Paint.VioletLight, 2.4f) });
    public static readonly Template MoonStone = Piece.Free("Moon Stone", new Model("Moon Stone") { Rock(63, 2.2f, 1.6f, 1.9f).At(0, 0.2f, 0).In(night), Rock(64, 1, 0.9f, 1).At(2, 0, 0.7f).In(indigo) });

    // In the ice.

    public static readonly Template Snow = Patch("Snow", 3, new(Color.Hex("#D6E6F4")));
    /// <summary>
    /// The brim has the same colour as the Snow patch, so the two blend where they meet; change
    /// them together.
    /// </summary>
    public static readonly Template Pond = Patch("Frozen Pond", 4, new(Color.Hex("#7FBFE4")) { Pattern = SurfacePattern.Ice, Accent = Color.Hex("#C8F2FF"), PatternSize = 5 }, new(Color.Hex("#D6E6F4")));
    public static readonly Template SnowStep = Step("Snow Step", new(Color.Hex("#86B9DA")));

    public static readonly Template IceSpikes = Piece.Round("Ice Spikes", 2.4f, new Model("Ice Spikes")
    {
        Rock(31, 2.7f, 0.8f, 2.5f).At(0, 0.2f, 0).In(snow), Shard(0, 0, 7, 1.2f, 6, 30, iceGlow), Shard(1.5f, 0.4f, 4.6f, 0.9f, 22, 80, deepIce), Shard(-1.4f, 0.5f, 5, 0.9f, 18, 290, iceGlow), Shard(0, -1.5f, 3.4f, 0.8f, 26, 180, deepIce), Shard(0.6f, 1.7f, 2.4f, 0.5f, 30, 10, iceGlow),
    });

    /// <summary>
    /// Cones are placed by their middles, so the tiers reach from 1 to 4.2, 3.1 to 5.9 and 5.1 to
    /// 7.5. Each begins below the tip of the one beneath, which leaves no gap between them.
    /// </summary>
    public static readonly Template SnowFir = Piece.Round("Snow Fir", 1.2f, new Model("Snow Fir")
    {
        Rock(32, 1.7f, 0.5f, 1.7f).At(0, 0.1f, 0).In(snow), Cylinder(0.4f, 1.6f, 0.8f, 0, 6).At(0, 0.9f, 0).In(new Surface(Color.Hex("#6A5A6E"))),
        Tier(2.5f, 3.2f, 2.6f), Tier(1.9f, 2.8f, 4.5f), Tier(1.2f, 2.4f, 6.3f),
    });

    /// <summary>
    /// The snow on the two larger rocks repeats their numbers, 33 and 34, with smaller sizes and a
    /// higher place, so that each cap goes with the rock it lies on.
    /// </summary>
    public static readonly Template Drift = Piece.Round("Snow Drift", 2.5f, new Model("Snow Drift")
    {
        Rock(33, 2.4f, 1.9f, 2.2f).At(0, 0.8f, 0).In(glacier), Rock(33, 2.1f, 0.9f, 1.9f).At(0.1f, 2, 0).In(snow), Rock(34, 1.3f, 0.9f, 1.3f).At(2, 0.4f, 0.8f).In(glacier), Rock(34, 1.1f, 0.4f, 1.1f).At(2, 1, 0.8f).In(snow), Rock(35, 1, 0.6f, 1).At(-1.9f, 0.2f, 1.2f).In(snow),
    });

    /// <summary>
    /// A lean of 180 turns the two shards upside down, and they hang as icicles. Their feet are at
    /// 5.8 and 5.9, so the tips come down to 4 and 3.3, which limits the height left under the
    /// arch.
    /// </summary>
    public static readonly Template IceArch = Piece.Square("Ice Arch", 9.4f, 3, new Model("Ice Arch")
    {
        Rock(36, 2, 3.4f, 1.7f).At(-3.4f, 2.4f, 0).In(glacier), Rock(37, 1.9f, 3.8f, 1.7f).At(3.4f, 2.6f, 0).In(glacier), Rock(38, 4.6f, 1.3f, 1.6f).At(0, 6.4f, 0).In(deepIce), Rock(38, 4.3f, 0.7f, 1.5f).At(0, 7.3f, 0).In(snow), Shard(-1.4f, 0, 1.8f, 0.34f, 180, 0, iceGlow, 5.8f), Shard(0.8f, 0.2f, 2.6f, 0.4f, 180, 0, iceGlow, 5.9f), Rock(39, 2.4f, 0.6f, 1.6f).At(0, 0.1f, 0.4f).In(snow),
    });

    /// <summary>A probe that came down long ago, and still calls.</summary>
    public static readonly Template Probe = Piece.Round("Lost Probe", 2.6f, new Model("Lost Probe")
    {
        Rock(40, 3, 0.8f, 2.8f).At(0, 0.1f, 0).In(snow), Capsule(1.5f, 6, 12).At(0, 2.2f, 0).Turned(38, 20, 0).In(Paint.Shell), Ring(1.64f, 0.7f, 0.8f, 12).At(0.15f, 2.6f, 0.4f).Turned(38, 20, 0).In(Paint.Orange),
        Box(4.6f, 0.2f, 1.7f, 0.1f).At(1.6f, 2.4f, -0.5f).Turned(16, 20, 34).In(Paint.Blue), Cylinder(0.1f, 2.6f, sides: 6).At(0.9f, 5, 2.2f).Turned(38, 20, 0).In(Paint.Steel), Sphere(0.34f, 8).At(1.2f, 5.9f, 3).In(Paint.RedLight), Rock(41, 1.5f, 0.7f, 1.3f).At(-1, 0.9f, -1).In(snow),
    });

    public static readonly Template FrostGrass = Piece.Free("Frost Grass", Tuft("Frost Grass", glacier, iceGlow));

    public static readonly Template IceCliff = Piece.Free("Ice Cliff", new Model("Ice Cliff") { Rock(65, 3, 3.6f, 2.6f).At(0, 0.6f, 0).In(deepIce), Rock(65, 2.7f, 1.4f, 2.3f).At(0, 3, 0).In(snow), Rock(66, 1.6f, 1.6f, 1.6f).At(2.6f, 0.2f, 0.6f).In(glacier) });
    /// <summary>
    /// The lower disc has a radius of 3 against 2.8 for the snow and its top lies at 0.1 against
    /// 0.45, so it shows as a rim of darker ice.
    /// </summary>
    public static readonly Template IceFloe = Piece.Free("Ice Floe", new Model("Ice Floe") { Cylinder(2.8f, 0.7f, 0.94f, sides: 7).At(0, 0.1f, 0).In(snow), Cylinder(1.3f, 0.6f, 0.94f, sides: 5).At(3.9f, 0.1f, 1).In(snow), Cylinder(3, 0.4f, sides: 7).At(0, -0.1f, 0).In(deepIce) });

    // On the lava.

    public static readonly Template Ash = Patch("Ash", 5, new(Color.Hex("#4B424B")) { Pattern = SurfacePattern.Stone, Accent = Color.Hex("#3A333C"), PatternSize = 4 });
    public static readonly Template Crust = Patch("Crust", 6, new(Color.Hex("#3A3138")) { Pattern = SurfacePattern.Stone, Accent = Color.Hex("#6A4038"), PatternSize = 6 });
    public static readonly Template AshStep = Step("Ash Step", new(Color.Hex("#7A666A")));

    /// <summary>
    /// Neighbours stand about 1.6 apart and a column is 1.92 across its corners, which packs them
    /// closely. No two heights are equal, so the tops make steps.
    /// </summary>
    public static readonly Template Basalt = Piece.Round("Basalt", 2.7f, new Model("Basalt")
    {
        Column(0, 0, 6.6f, basalt), Column(1.6f, 0.1f, 4.8f, ash), Column(-1.6f, 0, 5.2f, ash), Column(0.8f, 1.4f, 3.2f, basalt), Column(-0.8f, 1.4f, 3.9f, soot), Column(0.8f, -1.4f, 5.6f, soot), Column(-0.8f, -1.4f, 4.4f, basalt), Column(2.3f, 1.5f, 1.6f, ash), Column(-2.3f, 1.5f, 1.2f, basalt),
    });

    /// <summary>
    /// The ember rock is flat and 0.06 wider than the basalt around which it lies, so just its edge
    /// comes through, as a glowing seam. LavaCliff does the same with 3.1 against 3.
    /// </summary>
    public static readonly Template LavaRocks = Piece.Round("Lava Rocks", 2.5f, new Model("Lava Rocks")
    {
        Rock(51, 2.3f, 2.2f, 2.1f).At(0, 1, 0).In(basalt), Rock(52, 2.36f, 0.5f, 2.16f).At(0, 0.9f, 0).In(ember), Rock(53, 1.3f, 1, 1.2f).At(2, 0.4f, 0.6f).In(ash), Rock(54, 0.9f, 0.8f, 0.9f).At(-1.9f, 0.3f, 1.1f).In(soot), Sphere(0.4f, 6).At(0.7f, 2.7f, 0.9f).In(ember),
    });

    /// <summary>
    /// The glowing strip on the trunk has the trunk's own tilt of 5 degrees; with another it would
    /// sink into the bark or stand off it. The ember balls sit near the branch ends.
    /// </summary>
    public static readonly Template CharredTree = Piece.Round("Charred Tree", 0.9f, new Model("Charred Tree")
    {
        Cylinder(0.8f, 5, 0.5f, 0, 7).At(0, 2.4f, 0).Turned(0, 0, 5).In(soot), Cylinder(0.4f, 3.4f, 0.3f, 0, 6).At(-1, 5.6f, 0).Turned(10, 0, 34).In(soot), Cylinder(0.36f, 3.2f, 0.3f, 0, 6).At(0.8f, 5.7f, 0.2f).Turned(-14, 0, -36).In(soot), Cylinder(0.24f, 2.2f, 0.3f, 0, 6).At(0.7f, 3.8f, 0.8f).Turned(48, 30, 0).In(soot),
        Sphere(0.26f, 6).At(-1.9f, 7, 0.3f).In(ember), Sphere(0.26f, 6).At(1.7f, 7, -0.1f).In(ember), Sphere(0.22f, 6).At(1.2f, 4.6f, 1.6f).In(ember), Box(0.2f, 2.6f, 0.2f).At(0.1f, 2.4f, 0.62f).Turned(0, 0, 5).In(ember),
    });

    /// <summary>
    /// The particles come from a function, so each call makes a new set. Both emitters start at
    /// height 2, just above the glowing disc, whose top is at 1.99. At a rate of 2 and a life of 2
    /// to 3.2, about five puffs of smoke are there at a time.
    /// </summary>
    public static readonly Template Fumarole = Piece.Round("Fumarole", 2, new Model("Fumarole")
    {
        Cylinder(2.6f, 2, 0.5f, 0.1f, 9).At(0, 0.9f, 0).In(basalt), Cylinder(1.1f, 0.3f, sides: 9).At(0, 1.84f, 0).In(ember), Rock(55, 0.9f, 0.6f, 0.9f).At(1.9f, 0.2f, 1).In(ash), Rock(56, 0.7f, 0.5f, 0.7f).At(-2, 0.2f, 0.6f).In(ash),
    }, extra: () => new Particles(
        new Emitter { Rate = 2, Life = (2, 3.2f), Middle = new(0, 2, 0), Speed = (2, 3), Angle = 8, Size = (1.6f, 2.6f), Sizes = [0.4f, 1, 1.7f], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-20, 20), Colors = [Color.Hex("#FF8A3A").WithAlpha(0.5f), Color.Hex("#5A4650").WithAlpha(0.45f), Color.Hex("#3A3038").WithAlpha(0)] },
        new Emitter { Rate = 4, Life = (0.7f, 1.5f), Middle = new(0, 2, 0), Speed = (4, 8), Angle = 24, Gravity = 5, Size = (0.16f, 0.34f), Shape = SpriteShape.Square, Colors = [Color.Hex("#FFC060").Times(1.5f), Color.Hex("#FF5A1E").Times(1.3f)] }));

    /// <summary>What is left of a mining machine.</summary>
    public static readonly Template Wreck = Piece.Square("Wreck", 8, 4.6f, new Model("Wreck")
    {
        Box(5.4f, 2.6f, 3.6f, 0.12f, 0.86f).At(-0.4f, 1.5f, 0).Turned(0, 8, 6).In(rust), Box(2, 1.7f, 2.6f, 0.16f, 0.8f).At(-1.3f, 3.4f, 0).Turned(0, 8, 6).In(Paint.Steel), Box(1.4f, 0.7f, 2.64f, 0.1f).At(-1.2f, 3.6f, 0).Turned(0, 8, 6).In(Paint.Dark),
        Cylinder(1.2f, 0.9f, sides: 10).At(-2.2f, 1, 2.1f).Turned(90, 8, 0).In(soot), Cylinder(1.2f, 0.9f, sides: 10).At(1.6f, 1, 2.1f).Turned(90, 12, 0).In(soot), Cone(1.5f, 3.4f, 8).At(4, 1.3f, 0).Turned(0, 0, -100).In(Paint.Steel), Ring(1.2f, 0.5f, 0.7f, 8).At(3.2f, 1.5f, 0).Turned(0, 0, -100).In(rust), Box(0.5f, 0.2f, 1.6f).At(1.2f, 2.9f, 0.4f).In(ember),
    });

    public static readonly Template EmberGrass = Piece.Free("Ember Grass", Tuft("Ember Grass", soot, ember));

    public static readonly Template LavaCliff = Piece.Free("Lava Cliff", new Model("Lava Cliff") { Rock(67, 3, 3.4f, 2.6f).At(0, 0.6f, 0).In(basalt), Rock(68, 3.1f, 0.5f, 2.7f).At(0, 1, 0).In(ember), Column(2.5f, 0.6f, 2.4f, ash), Column(3.4f, -0.9f, 1.6f, soot) });
    public static readonly Template LavaStone = Piece.Free("Lava Stone", new Model("Lava Stone") { Rock(69, 2.2f, 1.6f, 1.9f).At(0, 0.2f, 0).In(soot), Rock(70, 1, 0.9f, 1).At(2, 0, 0.7f).In(ash) });

    /// <summary>Another ground, lying flat on the first, with a brim if it has one.</summary>
    static Template Patch(string name, int seed, Surface surface, Surface? brim = null)
    {
        // A fixed seed gives a patch the same outline each time. The patches here use 1 to 6; a
        // number used twice would give two patches one shape.
        var dice = new Random(seed);
        // Thirteen corners, about 27.7 degrees apart, each between 4.4 and just under 7.4 from the
        // middle. The angle only grows, so the outline never crosses itself however the dice fall.
        var blob = Meshes.Slab(0, [.. Enumerable.Range(0, 13).Select(i => (MathF.Tau * i / 13, 4.4f + 3 * dice.NextSingle())).Select(spoke => (spoke.Item2 * MathF.Sin(spoke.Item1), spoke.Item2 * MathF.Cos(spoke.Item1)))]);
        // The slab's thickness lies along x, which is why the first scale, 0.14, sets it and why a
        // quarter turn about z is needed to lay the patch flat.
        var look = new Model(name) { Of(blob, 0.14f).Turned(0, 0, 90).In(surface) };
        // The same outline, 1.14 times as wide but 0.1 thick instead of 0.14, so the ground hides
        // its middle. A corner at 7 gets a brim out to 7.98.
        if (brim is { } edge) look.Add(Of(blob, 0.1f, 1.14f, 1.14f).Turned(0, 0, 90).In(edge));
        return Piece.Free(name, look);
    }

    /// <summary>A flat stone of a trail.</summary>
    static Template Step(string name, Surface surface) => Piece.Free(name, new Model(name) { Cylinder(1.9f, 0.34f, 0.94f, 0.1f, 7).At(0, 0.06f, 0).In(surface), Cylinder(0.9f, 0.3f, 0.94f, 0.1f, 6).At(2.1f, 0.04f, 1.3f).In(surface) });

    /// <summary>A crystal or spike, leaning so many degrees towards a yaw.</summary>
    static Part Shard(float x, float z, float height, float radius, float lean, float yaw, Surface surface, float y = 0) => Of(crystal, radius, height, radius).At(x, y, z).Turned(lean, yaw, 0).In(surface);

    /// <summary>
    /// The profile starts at height 0, so a column stands on the ground without being lifted by
    /// half its height, as a cylinder must be.
    /// </summary>
    static Part Column(float x, float z, float height, Surface surface) => Of(column, 0.96f, height, 0.96f).At(x, 0, z).In(surface);

    /// <summary>
    /// The shaft is centred on its middle, hence half the height. The foot stays at 0.9 for any
    /// pillar, while the ring moves with the height: 3.84 on one of 6.4, 4.8 on one of 8.
    /// </summary>
    static Part[] Pillar(float x, float height) =>
        [Cylinder(1.1f, height, 0.86f, 0.04f, 8).At(x, height / 2, 0).In(ruin), Box(2.6f, 0.8f, 2.6f, 0.16f).At(x, 0.9f, 0).In(ruin), Ring(1.2f, 0.24f, 0.8f, 8).At(x, height * 0.6f, 0).In(Paint.VioletLight)];

    /// <summary>
    /// The snow is a smaller cone set higher, which leaves a green hem below. For radius 2.5,
    /// height 3.2 and y 2.6 the green runs from 1 to 4.2 and the snow from about 2.1 to 4.4. The
    /// turn of 22 degrees, nearly half of one of eight sides, sets its corners over the green
    /// cone's flats.
    /// </summary>
    static Part[] Tier(float radius, float height, float y) => [Cone(radius, height, 8).At(0, y, 0).In(fir), Cone(radius * 0.8f, height * 0.72f, 8).At(0, y + height * 0.2f, 0).Turned(0, 22, 0).In(snow)];

    /// <summary>
    /// The place on the circle is in radians and the yaw in degrees, but 2.4 radians are about 137
    /// degrees, so each blade leans away from the middle; change both together. Heights go 1, 1.5,
    /// 2 in turn, and the lean grows from 16 to 46. Blades 0, 3 and 6 take the light surface, and
    /// these are the short ones.
    /// </summary>
    static Model Tuft(string name, Surface leaf, Surface light) => new(name)
    {
        Enumerable.Range(0, 7).Select(i => Of(blade, 0.16f, 1 + i % 3 * 0.5f, 0.16f).At(0.3f * MathF.Sin(i * 2.4f), 0, 0.3f * MathF.Cos(i * 2.4f)).Turned(16 + i * 5, i * 137, 0).In(i % 3 == 0 ? light : leaf)),
    };
}
