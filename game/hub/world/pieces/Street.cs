/*
 * Builds the furniture, machines and small craft of the base as templates, made once when the
 * class is first used. Each joins a model to a Piece kind, which decides whether it blocks the
 * way, and where needed to a clip or to particles. Clips find nested models by name or handle, so
 * a model renamed in one place stands still or fails in the other. Meshes, handles and clips stand
 * above the templates, since static fields are set from top to bottom. The private helpers at the
 * end build what occurs more than once.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What fills the base between the booths: light, seats, green, machines and their cables.</summary>
static class Street
{
    /// <summary>
    /// A closed bud one high, with its foot at the origin, so that scaling gives the length
    /// directly: 6.4 for a wing of the turbine, 1.8 times its size for a leaf of the planter. The
    /// small third scale flattens it.
    /// </summary>
    static readonly Mesh leaf = Meshes.Lathe(6, (0, 0), (0.7f, 0.3f), (1, 0.55f), (0.6f, 0.85f), (0, 1));
    /// <summary>
    /// At 0.16 with a radius of 0.2 the cable dips 0.04 into the ground and shows no gap. Both ends
    /// lie at z = 0, and the second cable is set 0.5 aside, so the boxes at x = -8 and 8 cover the
    /// ends of both.
    /// </summary>
    static readonly Mesh cableLine = Meshes.Tube(0.2f, 6, new(-8, 0.16f, 0), new(-6, 0.16f, 0.9f), new(-3.4f, 0.16f, 0.9f), new(-1, 0.16f, -0.3f),
        new(1.4f, 0.16f, -1), new(4, 0.16f, -0.6f), new(6, 0.16f, 0.3f), new(8, 0.16f, 0));
    /// <summary>
    /// Rises from the ground at x = -6 and 6 and runs level at 2. The points at 5.5 and 1.5 cut the
    /// corners, so the bend does not pinch the tube.
    /// </summary>
    static readonly Mesh pipeLine = Meshes.Tube(0.55f, 10, new(-6, 0, 0), new(-6, 1.5f, 0), new(-5.5f, 2, 0), new(5.5f, 2, 0), new(6, 1.5f, 0), new(6, 0, 0));

    /// <summary>
    /// One handle per column, used both by the model of Screen and by its clip. Screen indexes the
    /// array while the class is being set up, so it must come first. The count of six is repeated
    /// in both places.
    /// </summary>
    static readonly Handle[] columns = [.. Enumerable.Range(0, 6).Select(i => new Handle($"Column {i}"))];

    static readonly Clip bob = new(5, pose =>
    {
        // The tilts and the rise are out of step, so the buoy rolls round instead of nodding in
        // time with its bobbing.
        var round = MathF.Tau * pose.Part;
        pose.Shift("Float", 0, 0.25f * MathF.Sin(round), 0);
        pose.Turn("Float", 7 * MathF.Sin(round + 1), 0, 8 * MathF.Cos(round));
    });

    /// <summary>
    /// One whole turn about z per loop, so the end meets the beginning.
    /// </summary>
    static readonly Clip blow = new(5, pose => pose.Turn("Wings", 0, 0, 360 * pose.Part));

    /// <summary>
    /// The fans turn against each other. Their names have to be those given to Fan in Vent, whose
    /// steam rises at x = 1.6, over the second one.
    /// </summary>
    static readonly Clip spin = new(1.2f, pose =>
    {
        pose.Turn("Fan 1", 0, 360 * pose.Part, 0);
        pose.Turn("Fan 2", 0, -360 * pose.Part, 0);
    });

    static readonly Clip flutter = new(4.4f, pose =>
    {
        // Cloth End hangs in Cloth, so its turn comes on top: together they reach about 25
        // degrees, not 28, because the end lags by one radian. That lag is what makes the wave run
        // outward from the pole.
        var round = MathF.Tau * pose.Part;
        pose.Turn("Cloth", 0, 12 * MathF.Sin(round), 3 * MathF.Sin(round * 2));
        pose.Turn("Cloth End", 0, 16 * MathF.Sin(round - 1), 4 * MathF.Sin(round * 2 - 1));
    });

    static readonly Clip show = new(9, pose =>
    {
        // The columns run 2, 3, 4, 2, 3 and 4 waves per loop, whole numbers so that the loop
        // closes. Those of equal pace, such as 0 and 3, are kept apart by the shift of 1.7 per
        // column. The stretch stays between 0.1 and 0.9, so a column of 3.4 is never higher than
        // 3.06 and stays on the board.
        for (var i = 0; i < 6; i++) pose.Stretch(columns[i], 1, 0.5f + 0.4f * MathF.Sin(MathF.Tau * pose.Part * (2 + i % 3) + i * 1.7f), 1);
        pose.Shift("Scan", 0, 1.6f * MathF.Sin(MathF.Tau * 3 * pose.Part), 0);
    });

    static readonly Clip pulse = new(3, pose =>
    {
        // Between 0.88 and 1.12, and only sideways: the height must stay, as the core fills the
        // room between base and cap.
        var beat = 1 + 0.12f * MathF.Sin(MathF.Tau * pose.Part);
        pose.Stretch("Core", beat, 1, beat);
        // A third of a turn is enough, because the coil's rings have three sides and look the same
        // after 120 degrees. With another number of sides the loop would jump.
        pose.Turn("Coil", 0, 120 * pose.Part, 0);
    });

    /// <summary>
    /// Only the pole blocks the way. The two heads reach 2.65 to either side, but hang at about
    /// 6.5.
    /// </summary>
    public static readonly Template Lamp = Piece.Round("Street Lamp", 0.7f, new Model("Lamp")
    {
        Cylinder(0.85f, 0.5f, 0.76f, sides: 8).At(0, 0.25f, 0).In(Paint.Frame),
        Cylinder(0.24f, 6.4f, 0.7f, 0, 8).At(0, 3.5f, 0).In(Paint.Shell),
        Ring(0.34f, 0.4f, 0.5f, 8).At(0, 1.8f, 0).In(Paint.Teal),
        Box(0.4f, 0.34f, 3.6f, 0.25f).At(0, 6.7f, 0).In(Paint.Shell),
        Box(1.3f, 0.4f, 1.5f, 0.2f).At(0, 6.76f, 1.9f).In(Paint.Teal), Box(1, 0.16f, 1.2f).At(0, 6.52f, 1.9f).In(Paint.CyanLight),
        Box(1.3f, 0.4f, 1.5f, 0.2f).At(0, 6.76f, -1.9f).In(Paint.Teal), Box(1, 0.16f, 1.2f).At(0, 6.52f, -1.9f).In(Paint.CyanLight),
        Box(0.3f, 0.14f, 3).At(0, 6.9f, 0).In(Paint.CyanLight),
    });

    /// <summary>A knee-high light along the ways.</summary>
    public static readonly Template Bollard = Piece.Round("Bollard", 0.5f, new Model("Bollard")
    {
        Cylinder(0.5f, 1.3f, 0.8f, 0.1f, 8).At(0, 0.65f, 0).In(Paint.Frame), Cylinder(0.4f, 0.4f, sides: 8).At(0, 1.45f, 0).In(Paint.CyanLight),
        Cylinder(0.54f, 0.24f, 0.7f, sides: 8).At(0, 1.75f, 0).In(Paint.Shell),
    });

    /// <summary>
    /// The flames come from a function, so each brazier burns with particles of its own. They start
    /// at 3.2, on the glowing disc, and within 0.6 of its middle, so none starts over the rim.
    /// </summary>
    public static readonly Template Brazier = Piece.Round("Brazier", 1.1f, new Model("Brazier")
    {
        Cylinder(1.1f, 0.6f, 0.8f, sides: 6).At(0, 0.3f, 0).In(Paint.Frame), Cylinder(0.5f, 2.2f, 0.8f, sides: 6).At(0, 1.5f, 0).In(Paint.Shell),
        Cylinder(0.8f, 0.9f, 1.5f, sides: 6).At(0, 2.8f, 0).In(Paint.Red), Cylinder(1, 0.2f, sides: 6).At(0, 3.2f, 0).In(Paint.OrangeLight),
    }, extra: () => new Particles(
        new Emitter
        {
            Rate = 9, Life = (0.4f, 0.8f), Middle = new(0, 3.2f, 0), From = EmitFrom.Disc, Radius = 0.6f, Speed = (2, 4), Gravity = -6, Size = (0.8f, 1.5f),
            Sizes = [0.5f, 1, 0.3f], Shape = SpriteShape.Disc,
            Colors = [Color.Hex("#FFD24A").Times(1.2f), Color.Hex("#FF7A33").Times(1.1f), Color.Hex("#E0401F")]
        }));

    /// <summary>A lid in the deck with something warm below.</summary>
    public static readonly Template Grate = Piece.Free("Grate", new Model("Grate")
    {
        Box(3.4f, 0.1f, 2.2f, 0.2f).At(0, 0.07f, 0).In(Paint.Frame with { OutlineWidth = 0 }),
        Enumerable.Range(-2, 5).Select(i => Box(0.34f, 0.1f, 1.6f, 0).At(i * 0.6f, 0.1f, 0).In(i == 0 ? Soil.Line : Paint.Steel with { OutlineWidth = 0 })),
    });

    /// <summary>Lies where the deck ends and other ground begins.</summary>
    public static readonly Template Sill = Piece.Free("Sill", new Model("Sill")
    {
        Box(9, 0.3f, 1.6f, 0.2f).At(0, 0, 0).In(Paint.Frame), Box(8, 0.1f, 0.24f, 0).At(0, 0.14f, 0.4f).In(Soil.Line),
        Box(8, 0.1f, 0.24f, 0).At(0, 0.14f, -0.4f).In(Soil.Line),
    });

    /// <summary>Swims beside the base and blinks.</summary>
    public static readonly Template Buoy = Piece.Free("Buoy", new Model("Buoy")
    {
        new Model("Float")
        {
            // All parts sit in Float, since bob moves that model alone; a part placed straight
            // into Buoy would stay still while the rest rocks.
            Cylinder(1.5f, 0.8f, 0.8f, sides: 10).At(0, 0.2f, 0).In(Paint.Orange), Ring(1.56f, 0.3f, 0.8f, 10).At(0, 0.1f, 0).In(Paint.Shell),
            Cylinder(0.5f, 2.2f, 0.5f, sides: 8).At(0, 1.6f, 0).In(Paint.Shell), Sphere(0.36f, 8).At(0, 2.9f, 0).In(Paint.RedLight)
        },
    }, bob);

    /// <summary>
    /// The wings turn about the hub at 11.6, which lies 1.6 forward to clear the mast. The blades
    /// are 6.4 long, so their tips pass 5.2 above the ground.
    /// </summary>
    public static readonly Template Turbine = Piece.Free("Turbine", new Model("Turbine")
    {
        Cylinder(2, 1.6f, 0.8f, sides: 10).At(0, 0.5f, 0).In(Paint.Frame), Cylinder(0.8f, 11, 0.5f, 0.02f, 10).At(0, 6, 0).In(Paint.Shell),
        Ring(0.84f, 0.6f, 0.7f, 10).At(0, 3, 0).In(Paint.Orange), Capsule(0.8f, 3, 10).At(0, 11.6f, 0).Turned(90, 0, 0).In(Paint.Shell),
        new Model("Wings", 0, 11.6f, 1.6f)
        {
            Cone(0.7f, 1, 10).At(0, 0, 0.3f).Turned(90, 0, 0).In(Paint.Orange),
            Enumerable.Range(0, 3).Select(i => Of(leaf, 0.6f, 6.4f, 0.14f).Turned(0, 0, i * 120).In(Paint.Shell))
        },
    }, blow);

    /// <summary>Ten wide; pieces stand side by side along an edge.</summary>
    public static readonly Template Railing = Piece.Square("Railing", 10, 0.6f, new Model("Railing")
    {
        Box(0.7f, 2, 0.7f, 0.2f).At(-4.8f, 1, 0).In(Paint.Shell), Box(0.7f, 2, 0.7f, 0.2f).At(0, 1, 0).In(Paint.Shell),
        Box(0.7f, 2, 0.7f, 0.2f).At(4.8f, 1, 0).In(Paint.Shell),
        Box(9.4f, 0.3f, 0.34f, 0.2f).At(0, 1.7f, 0).In(Paint.Steel), Box(9.4f, 0.14f, 0.2f).At(0, 1, 0).In(Paint.CyanLight),
        Box(9.4f, 0.4f, 0.5f, 0.2f).At(0, 0.25f, 0).In(Paint.Frame),
    });

    /// <summary>
    /// The back is at -z, so one sits facing +z. The collider takes the height of the back, 2.25,
    /// over the whole depth.
    /// </summary>
    public static readonly Template Bench = Piece.Square("Bench", 5, 1.6f, new Model("Bench")
    {
        Box(5, 0.34f, 1.5f, 0.25f).At(0, 1, 0).In(Paint.Shell), Box(0.7f, 0.9f, 1.3f, 0.2f).At(-1.7f, 0.45f, 0).In(Paint.Frame),
        Box(0.7f, 0.9f, 1.3f, 0.2f).At(1.7f, 0.45f, 0).In(Paint.Frame),
        Box(5, 0.9f, 0.3f, 0.25f).At(0, 1.8f, -0.7f).In(Paint.Teal), Box(2.6f, 0.1f, 0.2f).At(0, 0.72f, 0.6f).In(Paint.CyanLight),
    });

    /// <summary>
    /// Both the obstacle and the collider take the tub's width, and the collider keeps it up to the
    /// top of the foliage. The four leaves stand 90 degrees apart, in uneven sizes.
    /// </summary>
    public static readonly Template Planter = Piece.Round("Planter", 1.9f, new Model("Planter")
    {
        Cylinder(2, 1.2f, 1, 0.16f, 8).At(0, 0.6f, 0).In(Paint.Shell), Ring(2.08f, 0.3f, 0.86f, 8).At(0, 0.66f, 0).In(Paint.Teal),
        Cylinder(1.6f, 0.3f, sides: 8).At(0, 1.1f, 0).In(new Surface(Color.Hex("#5B4A63"))),
        Cylinder(0.3f, 3.4f, 0.6f, 0, 6).At(0, 2.7f, 0).Turned(0, 0, 4).In(new Surface(Color.Hex("#8A6A55"))),
        Rock(11, 2, 1.5f, 2).At(0.1f, 5, 0).In(Paint.Leaf), Rock(12, 1.4f, 1.1f, 1.4f).At(0.9f, 6, 0.5f).In(Paint.YoungLeaf),
        Rock(13, 1.2f, 1, 1.2f).At(-1.2f, 5.4f, 0.8f).In(Paint.YoungLeaf),
        Leaf(20, 1.5f), Leaf(110, 1.2f), Leaf(200, 1.5f), Leaf(290, 1.3f),
    });

    /// <summary>
    /// The teal band is 0.1 longer and broader than the trough and so stands out by 0.05 on each
    /// side; at equal size their faces would coincide and flicker.
    /// </summary>
    public static readonly Template Hedge = Piece.Square("Hedge", 7, 2, new Model("Hedge")
    {
        Box(7, 1, 2, 0.16f).At(0, 0.5f, 0).In(Paint.Shell), Box(7.1f, 0.24f, 2.1f).At(0, 0.5f, 0).In(Paint.Teal),
        Rock(14, 1.5f, 1, 1).At(-2.2f, 1.5f, 0).In(Paint.Leaf), Rock(15, 1.4f, 1.2f, 1).At(-0.4f, 1.5f, 0).In(Paint.YoungLeaf),
        Rock(16, 1.3f, 0.9f, 1).At(1.2f, 1.5f, 0.1f).In(Paint.Leaf), Rock(17, 1.2f, 1.1f, 0.9f).At(2.5f, 1.5f, 0).In(Paint.YoungLeaf),
        Sphere(0.2f, 8).At(-1.4f, 2.4f, 0.5f).In(Paint.OrangeLight), Sphere(0.2f, 8).At(0.6f, 2.4f, 0.6f).In(Paint.VioletLight),
        Sphere(0.2f, 8).At(2.1f, 2.4f, 0.5f).In(Paint.OrangeLight),
    });

    public static readonly Template Banner = Banners("Teal Banner", Paint.Teal, Paint.Shell);
    public static readonly Template RedBanner = Banners("Red Banner", Paint.Red, Paint.Yellow);
    public static readonly Template OrangeBanner = Banners("Orange Banner", Paint.Orange, Paint.Shell);

    /// <summary>A table of news, readable by nobody who walks. It is low, so that it hides nobody who passes behind it.</summary>
    public static readonly Template Screen = Piece.Square("Screen", 8, 5.4f, new Model("Screen")
    {
        Box(8, 0.9f, 4.4f, 0.25f).At(0, 0.45f, 0).In(Paint.Shade),
        new Model("Board", new(0, 1.3f, 0), new(-80, 0, 0))
        {
            Box(9, 5.4f, 0.8f, 0.14f).In(Paint.Shell), Box(8.2f, 4.6f, 0.3f, 0.05f).At(0, 0, 0.36f).In(Paint.Dark),
            Box(9.2f, 0.4f, 0.9f, 0.2f).At(0, 2.8f, 0).In(Paint.Orange),
            Sphere(0.9f, 12).At(2.6f, 0.7f, 0.2f).In(Paint.VioletLight), Box(2.4f, 0.2f, 0.1f).At(2.6f, -0.9f, 0.56f).In(Paint.CyanLight),
            Box(1.6f, 0.2f, 0.1f).At(2.2f, -1.4f, 0.56f).In(Paint.CyanLight),
            Enumerable.Range(0, 6).Select(i => new Model(columns[i], -3.6f + i * 0.8f, -1.9f, 0.56f)
                { Box(0.54f, 3.4f, 0.1f, 0).At(0, 1.7f, 0).In(i % 2 == 0 ? Paint.CyanLight : Paint.OrangeLight) }),
            new Model("Scan", 0, 0, 0.6f) { Box(8, 0.06f, 0.06f, 0).In(Paint.GreenLight) },
        },
    }, show);

    /// <summary>Cools whatever lies below, and steams.</summary>
    public static readonly Template Vent = Piece.Square("Vent", 6, 3.4f, new Model("Vent")
    {
        Box(6, 1.8f, 3.4f, 0.12f).At(0, 0.9f, 0).In(Paint.Shade), Box(6.2f, 0.4f, 3.6f, 0.2f).At(0, 0.3f, 0).In(Paint.Frame),
        Box(0.8f, 0.16f, 3.5f).At(0, 1.84f, 0).In(Paint.Orange),
        Ring(1.3f, 0.5f, 0.84f, 14).At(-1.6f, 1.9f, 0).In(Paint.Frame), Ring(1.3f, 0.5f, 0.84f, 14).At(1.6f, 1.9f, 0).In(Paint.Frame),
        Cylinder(1.1f, 0.1f, sides: 14).At(-1.6f, 1.8f, 0).In(Paint.Dark), Cylinder(1.1f, 0.1f, sides: 14).At(1.6f, 1.8f, 0).In(Paint.Dark),
        Fan("Fan 1", -1.6f), Fan("Fan 2", 1.6f),
    }, spin, () => Steam(new(1.6f, 2.2f, 0), Color.White.WithAlpha(0.3f), 1.8f));

    /// <summary>
    /// The five posts step by a fifth of a turn, in radians for the place and as 72 degrees for the
    /// turn, so that each faces outward. They span 1 to 4.8 and so join the base to the underside
    /// of the cap, with the core and coil free to move between them.
    /// </summary>
    public static readonly Template Generator = Piece.Round("Generator", 2.7f, new Model("Generator")
    {
        Cylinder(2.8f, 1, 0.92f, sides: 10).At(0, 0.5f, 0).In(Paint.Frame), Cylinder(2.5f, 0.8f, 0.9f, sides: 10).At(0, 5.1f, 0).In(Paint.Shell),
        Cylinder(1.3f, 0.8f, 0.7f, sides: 10).At(0, 5.8f, 0).In(Paint.Frame),
        Enumerable.Range(0, 5).Select(i => Box(0.6f, 3.8f, 0.7f, 0.2f).At(MathF.Sin(i * MathF.Tau / 5) * 2.1f, 2.9f, MathF.Cos(i * MathF.Tau / 5) * 2.1f)
            .Turned(0, i * 72, 0).In(Paint.Shell)),
        new Model("Core", 0, 2.9f, 0) { Cylinder(1.1f, 3.6f, sides: 12).In(Paint.CyanLight) },
        new Model("Coil", 0, 2.9f, 0) { Ring(1.7f, 0.3f, 0.8f, 3).At(0, 0.9f, 0).In(Paint.Violet), Ring(1.7f, 0.3f, 0.8f, 3).At(0, -0.9f, 0).Turned(0, 60, 0)
            .In(Paint.Violet) },
    }, pulse);

    /// <summary>
    /// The pipe is turned to lie along x, and its 3.8 reach exactly from the middle of one tank to
    /// that of the other, so its ends are hidden inside them.
    /// </summary>
    public static readonly Template Tanks = Piece.Square("Tanks", 7.4f, 3.8f, new Model("Tanks")
    {
        Box(7.4f, 0.6f, 3.8f, 0.2f).At(0, 0.3f, 0).In(Paint.Frame), Tank(-1.9f, Paint.Shell, Paint.Orange), Tank(1.9f, Paint.Shell, Paint.Teal),
        Cylinder(0.3f, 3.8f, sides: 8).At(0, 4.4f, 0).Turned(0, 0, 90).In(Paint.Steel),
    });

    /// <summary>
    /// The frames are 2.5 high, so the lower ones end at 1.4 + 1.25 = 2.65, just where the upper
    /// one begins at 3.9 - 1.25. The small shift and turn make the upper one look set down by hand.
    /// </summary>
    public static readonly Template Containers = Piece.Square("Containers", 8, 5, new Model("Containers")
    {
        Container(0, 1.4f, 1.2f, 0, Paint.Teal), Container(0, 1.4f, -1.3f, 0, Paint.Orange), Container(0.5f, 3.9f, 0, 5, Paint.Blue),
    });

    public static readonly Template Cable = Piece.Free("Ground Cable", new Model("Cable")
    {
        Of(cableLine).In(Paint.Frame), Of(cableLine).At(0, 0, 0.5f).In(Paint.Orange), Box(1.2f, 0.6f, 1.6f, 0.25f).At(-8, 0.3f, 0.2f).In(Paint.Steel),
        Box(1.2f, 0.6f, 1.6f, 0.25f).At(8, 0.3f, 0.2f).In(Paint.Steel),
        Box(0.4f, 0.1f, 1).At(-8, 0.64f, 0.2f).In(Paint.CyanLight), Box(0.4f, 0.1f, 1).At(8, 0.64f, 0.2f).In(Paint.CyanLight),
    });

    public static readonly Template Pipe = Piece.Square("Pipe", 13.4f, 1.6f, new Model("Pipe")
    {
        Of(pipeLine).In(Paint.Shade), Of(pipeLine, 1, 0.62f, 1).At(0, 0, 0.9f).In(Paint.Orange), Ring(0.8f, 0.5f, 0.5f, 10).At(-3, 2, 0).Turned(0, 0, 90)
            .In(Paint.Frame),
        Ring(0.8f, 0.5f, 0.5f, 10).At(3, 2, 0).Turned(0, 0, 90).In(Paint.Frame),
        Ring(0.7f, 0.2f, 0.8f, 10).At(0, 3, 0).In(Paint.Red), Cylinder(0.12f, 1, sides: 6).At(0, 2.6f, 0).In(Paint.Steel),
    });

    /// <summary>
    /// Built around its hull, not from the ground up: the load hangs down to -1.4, so whoever
    /// places it has to lift it at least that far. It blocks nobody.
    /// </summary>
    public static readonly Template Courier = Piece.Free("Courier", new Model("Courier")
    {
        Box(1.5f, 0.8f, 2.2f, 0.25f).In(Paint.Shell), Dome(0.5f, 0.5f, 10).At(0, 0.36f, 0.5f).In(Paint.CyanLight),
        Box(1.2f, 1, 1.2f, 0.1f).At(0, -0.9f, 0).In(Paint.Orange),
        Box(1.3f, 0.2f, 1.3f).At(0, -0.8f, 0).In(Paint.Frame),
        Rotor(-1.3f, 1), Rotor(1.3f, 1), Rotor(-1.3f, -1), Rotor(1.3f, -1),
    });

    /// <summary>Keeps the deck clean, and stops for nobody.</summary>
    public static readonly Template Sweeper = Piece.Free("Sweeper", new Model("Sweeper")
    {
        Cylinder(1.1f, 0.7f, 0.84f, 0.1f, 12).At(0, 0.55f, 0).In(Paint.Shell), Ring(1.2f, 0.3f, 0.85f, 12).At(0, 0.34f, 0).In(Paint.Teal),
        Dome(0.5f, 0.4f, 10).At(0, 0.9f, 0.1f).In(Paint.CyanLight), Box(1.9f, 0.3f, 0.4f, 0.2f).At(0, 0.2f, 1.1f).In(Paint.Orange),
        Cylinder(0.05f, 1.3f, sides: 6).At(-0.5f, 1.4f, -0.5f).In(Paint.Steel), Sphere(0.16f, 8).At(-0.5f, 2.1f, -0.5f).In(Paint.OrangeLight),
    });

    /// <summary>Steam that rises from a point of its object.</summary>
    public static Particles Steam(Vector3 from, Color color, float size) => new(new Emitter
    {
        Rate = 2.2f, Life = (1.8f, 2.8f), Middle = from, From = EmitFrom.Disc, Radius = size * 0.3f, Speed = (1.6f, 2.6f), Angle = 10, Drag = 0.3f,
        Size = (size * 0.7f, size * 1.2f), Sizes = [0.4f, 1, 1.6f],
        Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-20, 20), Colors = [color.WithAlpha(0), color, color.WithAlpha(0)],
    });

    /// <summary>
    /// Only the pole blocks the way; the cloth hangs above 6. The pole ends beyond 8, so its
    /// collider is capped there. Cloth End starts at 2.5, just where the first piece of cloth ends,
    /// so the seam stays closed when it turns.
    /// </summary>
    static Template Banners(string name, Surface cloth, Surface sign) => Piece.Round(name, 0.5f, new Model(name)
    {
        Cylinder(0.8f, 0.5f, 0.8f, sides: 8).At(0, 0.25f, 0).In(Paint.Frame), Cylinder(0.16f, 9, 0.8f, 0, 6).At(0, 4.6f, 0).In(Paint.Shell),
        Sphere(0.3f, 8).At(0, 9.2f, 0).In(sign),
        new Model("Cloth", 0, 7.4f, 0)
        {
            Box(2.4f, 2.8f, 0.12f, 0.1f).At(1.3f, 0, 0).In(cloth), Cylinder(0.7f, 0.2f, sides: 6).At(1.4f, 0, 0).Turned(90, 0, 0).In(sign),
            new Model("Cloth End", 2.5f, 0, 0) { Box(1.5f, 2.8f, 0.12f, 0.1f).At(0.72f, 0, 0).In(cloth), Box(0.3f, 2.8f, 0.16f, 0.1f).At(0.9f, 0, 0).In(sign) },
        },
    }, flutter);

    /// <summary>
    /// The name has to be one that spin turns. The model's origin is the hub, so the crossed blades
    /// turn in place.
    /// </summary>
    static Model Fan(string name, float x) => new(name, x, 2, 0)
    {
        Box(2.1f, 0.1f, 0.4f, 0.2f).In(Paint.Shell), Box(0.4f, 0.1f, 2.1f, 0.2f).In(Paint.Shell), Cylinder(0.32f, 0.3f, sides: 8).In(Paint.Orange)
    };

    /// <summary>
    /// The leaf first leans by 52 degrees and is then turned by its yaw, so each leans to a side of
    /// its own. At size 1.5 it is 2.7 long and reaches about 2.1 outward, past the tub's edge at 2,
    /// and up to about 2.8.
    /// </summary>
    static Part Leaf(float yaw, float size) => Of(leaf, 0.3f, 1.8f * size, 0.1f).At(0, 1.1f, 0).Turned(52, yaw, 0).In(Paint.YoungLeaf);

    /// <summary>
    /// Heights are fixed to stand on the base of Tanks. The green light at z = 1.66 sits half sunk
    /// in the shell, whose radius is 1.7, so a thinner tank would leave it hanging.
    /// </summary>
    static Part[] Tank(float x, Surface shell, Surface band) =>
    [
        Cylinder(1.7f, 5, 1, 0.2f, 12).At(x, 3, 0).In(shell), Ring(1.8f, 0.6f, 0.84f, 12).At(x, 2, 0).In(band),
        Ring(1.8f, 0.6f, 0.84f, 12).At(x, 4.2f, 0).In(band),
        Cylinder(0.6f, 0.4f, sides: 8).At(x, 5.6f, 0).In(Paint.Frame), Box(0.3f, 1.2f, 0.2f).At(x, 3.1f, 1.66f).In(Paint.GreenLight),
    ];

    /// <summary>
    /// The place is the container's middle, so y is half its height when it stands on the ground.
    /// The frames and the plate are a little deeper than the body, 2.44 against 2.3, so they show
    /// on both sides.
    /// </summary>
    static Part[] Container(float x, float y, float z, float yaw, Surface color) =>
    [
        Box(7.6f, 2.4f, 2.3f, 0.06f).At(x, y, z).Turned(0, yaw, 0).In(color), Box(0.5f, 2.5f, 2.44f, 0.06f).At(x - 2.5f, y, z).Turned(0, yaw, 0)
            .In(Paint.Frame),
        Box(0.5f, 2.5f, 2.44f, 0.06f).At(x + 2.5f, y, z).Turned(0, yaw, 0).In(Paint.Frame),
        Box(2.4f, 0.9f, 2.44f, 0.06f).At(x, y, z).Turned(0, yaw, 0).In(Paint.Shell),
    ];

    /// <summary>
    /// With x = 1.3 the arm is centred at 0.91 and goes from 0.46, inside the hull, to 1.36, just
    /// past the rotor's middle; the factor also mirrors it for a negative x. The see-through disc
    /// passes for whirling blades without a clip.
    /// </summary>
    static Part[] Rotor(float x, float z) =>
    [
        Box(0.9f, 0.16f, 0.16f, 0.2f).At(x * 0.7f, 0.1f, z).In(Paint.Frame), Ring(0.62f, 0.2f, 0.84f, 12).At(x, 0.2f, z).In(Paint.Frame),
        Cylinder(0.5f, 0.06f, sides: 12).At(x, 0.2f, z).In(new Surface(Color.Hex("#DDEBFF").WithAlpha(0.4f)))
    ];
}
