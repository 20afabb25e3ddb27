/*
 * Builds the large templates of the base: portal, arena gate, ships, crane, radar, hologram and
 * the gates to the other areas. A model may hold named models within it, and the clips move these
 * by name, so a name in a clip and in its model must change together. Clips, meshes and the shared
 * ship stand above the templates that read them, as static fields are set in the order written.
 * Pylon, Tower, Cloth, Post and Engine give the parts that appear in pairs, once for each side.
 * Particles and sound come from factories and are made apart from the models.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What one sees from afar and finds one's way by.</summary>
static class Landmarks
{
    /// <summary>
    /// Thin enough in colour, at an alpha of 0.3, to see through; this one fills the ring of the
    /// portal, and the red one below the opening of the arena gate.
    /// </summary>
    static readonly Surface veil = new(Color.Hex("#5BD6FF").WithAlpha(0.3f)) { Glow = Color.Hex("#3A7BFF").Times(0.35f), Rim = Color.Clear };
    static readonly Surface redVeil = new(Color.Hex("#FF5A6E").WithAlpha(0.28f)) { Glow = Color.Hex("#FF2B50").Times(0.35f), Rim = Color.Clear };

    /// <summary>
    /// The outline stands upright, and the ship lays it down by 82 degrees to each side, 8 short of
    /// level. Its far end, 4.6 to 5.4 along, so comes to lie about 5.8 to 6.5 from the middle and
    /// at a height near 3.3, which is where the small lamps of the ship are set. A longer wing
    /// needs them moved.
    /// </summary>
    static readonly Mesh wing = Meshes.Slab(0.06f, (-2.6f, 0), (1.6f, 0), (0.2f, 4.6f), (-2.2f, 5.4f));
    /// <summary>
    /// Stays almost upright: the ship tips one fin by 20 degrees to each side, so that their tops
    /// spread apart.
    /// </summary>
    static readonly Mesh fin = Meshes.Slab(0.06f, (-1.6f, 0), (1.2f, 0), (-0.8f, 2.6f), (-1.8f, 2.6f));

    /// <summary>
    /// Moves the parts of the portal. At the end of a round each stands as it did at the start, so
    /// the clip repeats without a jump.
    /// </summary>
    static readonly Clip swirl = new(8, pose =>
    {
        // One full turn of fifteen bars, which the portal lays out in three circles of five: i / 5
        // is a whole number and picks the circle. Bar 7 is in circle 1, so its radius is 1.6 + 1.5
        // = 3.1 and its angle 7 * 72 + 32 = 536, which is 176 degrees.
        pose.Turn("Swirl", 0, -360 * pose.Part, 0);
        // Back and forth by 60 degrees, the distance from one clamp to the next, so at either end
        // each stands where its neighbour began.
        pose.Turn("Clamps", 0, 60 * MathF.Sin(MathF.Tau * pose.Part), 0);
    });

    /// <summary>
    /// Shared by the arena gate, which has all three names, and by the way gates, which have only a
    /// Crest.
    /// </summary>
    static readonly Clip sway = new(5, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // Runs from -2 to 12 degrees: the cloth hangs mostly to one side, as in a steady wind.
        pose.Turn("Left Cloth", 5 + 7 * MathF.Sin(round), 0, 0);
        // The 0.8 puts this cloth ahead of the left one by about an eighth of the round, so they
        // don't swing as one. It still closes, as the sine repeats after a full round.
        pose.Turn("Right Cloth", 5 + 7 * MathF.Sin(round + 0.8f), 0, 0);
        // An offset from where the crest rests, not a height: it rests at 11.6 on one gate and at
        // 12 on the others.
        pose.Shift("Crest", 0, 0.25f * MathF.Sin(round), 0);
    });

    /// <summary>
    /// The hook is a model within the arm, so it is carried along by the turn and only has to add
    /// its own way up and down.
    /// </summary>
    static readonly Clip swing = new(14, pose =>
    {
        var round = MathF.Tau * pose.Part;
        pose.Turn("Arm", 0, 38 * MathF.Sin(round), 0);
        // Twice the pace of the arm, so the hook goes up and down once on each half of the swing
        // and is at its middle height whenever the arm points ahead or is at either end.
        pose.Shift("Hook", 0, 1.2f * MathF.Sin(round * 2), 0);
    });

    /// <summary>
    /// Exactly one full turn, so the dish goes on round without a jump.
    /// </summary>
    static readonly Clip search = new(10, pose => pose.Turn("Dish", 0, 360 * pose.Part, 0));

    /// <summary>
    /// Whole turns and whole waves only, so that the hologram closes at the end of the clip.
    /// </summary>
    static readonly Clip turn = new(16, pose =>
    {
        pose.Turn("Globe", 0, 360 * pose.Part, 0);
        // Two turns against the globe's one and the other way round, on a tilt of 24 degrees.
        // Orbit is a model beside Globe and not within it, so it takes no part in its turning or
        // its rise and fall.
        pose.Turn("Orbit", 24, -720 * pose.Part, 0);
        pose.Shift("Globe", 0, 0.3f * MathF.Sin(MathF.Tau * 2 * pose.Part), 0);
    });

    /// <summary>The way into the operations: a ring with a whirl of light, leaning back.</summary>
    public static readonly Template Portal = Piece.Square("Operations Portal", 17, 5, new Model("Portal")
    {
        Box(14, 0.16f, 12, 0.3f).At(0, 0.1f, 2.2f).In(Paint.Steel),
        Cylinder(3.6f, 0.16f, sides: 6).At(0, 0.16f, 5.4f).In(Paint.Shade),
        Ring(3.3f, 0.2f, 0.9f, 6).At(0, 0.2f, 5.4f).In(Paint.CyanLight),
        Box(15, 1.4f, 4.4f, 0.2f, 0.94f).At(0, 0.7f, 0).In(Paint.Shade),
        Box(11, 0.8f, 5, 0.2f).At(0, 1.4f, 0).In(Paint.Shell),
        Pylon(-7.6f), Pylon(7.6f),
        new Model("Ring", new(0, 8.2f, -0.4f), new(72, 0, 0))
        {
            new Model("Frame")
            {
                // The frame is built lying flat; the model around it raises it by 72 degrees, 18
                // short of upright. Its lowest point is then near 8.2 - 7.6 * sin 72 = 1, sunk
                // into the step, whose top is at 1.8. All four parts have 28 sides so that their
                // corners meet, and the veil ends at 5.9, within the bright ring of 6.1.
                Ring(7.4f, 2, 0.8f, 28).In(Paint.Shell),
                Ring(6.1f, 2.3f, 0.95f, 28).In(Paint.CyanLight),
                Ring(7.6f, 0.6f, 0.95f, 28).In(Paint.Violet),
                Cylinder(5.9f, 0.1f, soft: 0, sides: 28).In(veil),
            },
            new Model("Clamps") { Enumerable.Range(0, 6)
                .Select(i => Around(Box(2.2f, 2.6f, 1.7f, 0.2f), i * 60, 6.8f).In(i % 2 == 0 ? Paint.Violet : Paint.Frame)) },
            new Model("Swirl")
            {
                Enumerable.Range(0, 15).Select(i => Around(Box(0.24f, 0.14f, 1.7f - i % 3 * 0.4f, 0.2f), i * 72 + i / 5 * 32, 1.6f + i / 5 * 1.5f, 62)
                    .In(i % 2 == 0 ? Paint.CyanLight : Paint.VioletLight))
            },
        },
    }, swirl, () => new SoundSource { Cue = App.Sound.Find("portal hum"), IsLooping = true, PlaysAtOnce = true, SpatialBlend = 1, MinDistance = 8,
        MaxDistance = 42, Volume = 0.5f });

    /// <summary>The way into the arena.</summary>
    public static readonly Template ArenaGate = Piece.Square("Arena Gate", 17, 5, new Model("Gate")
    {
        Box(14, 0.16f, 12, 0.3f).At(0, 0.1f, 2.2f).In(Paint.Steel),
        Cylinder(3.6f, 0.16f, sides: 4).At(0, 0.16f, 5.4f).In(Paint.Red),
        Ring(3.2f, 0.2f, 0.88f, 4).At(0, 0.2f, 5.4f).In(Paint.RedLight),
        Tower(-6.4f), Tower(6.4f),
        Box(10, 2, 3, 0.2f).At(0, 10, -0.3f).In(Paint.Frame),
        Box(8.6f, 0.9f, 3.4f, 0.2f).At(0, 10.9f, -0.3f).In(Paint.Red),
        Box(8, 0.2f, 0.2f).At(0, 9.6f, 1.3f).In(Paint.RedLight),
        Enumerable.Range(-3, 7).Select(i => Cone(0.42f, 1.7f, 6).At(i * 1.3f, 12, -0.3f).In(Paint.Shell)),
        Box(8.6f, 9, 0.1f, 0).At(0, 4.5f, -0.4f).In(redVeil),
        new Model("Crest", new(0, 11.6f, 1.8f), new(46, 0, 0))
        {
            Cylinder(2.2f, 0.4f, sides: 6).In(Paint.Dark), Ring(2.4f, 0.5f, 0.88f, 6).In(Paint.Yellow),
            Signs.Blades.Select(part => part with { Position = part.Position + new Vector3(0, 0.3f, 0), Surface = Paint.RedLight }),
        },
        Cloth("Left Cloth", -6.4f), Cloth("Right Cloth", 6.4f),
    }, sway);

    /// <summary>A small ship on its stand, nose ahead.</summary>
    static readonly Model ship = new("Ship")
    {
        Box(4, 1, 2, 0.2f, 0.8f).At(0, 0.5f, 3.4f).In(Paint.Frame),
        Box(5, 1, 2, 0.2f, 0.8f).At(0, 0.5f, -3.4f).In(Paint.Frame),
        Capsule(1.9f, 13, 12).At(0, 2.9f, 0).Turned(90, 0, 0).In(Paint.Shell),
        Box(3, 1.2f, 8, 0.25f, 0.8f).At(0, 1.8f, -0.6f).In(Paint.Shade),
        Box(1.4f, 0.5f, 6.4f, 0.25f, 0.7f).At(0, 4.75f, -2.2f).In(Paint.Orange),
        Dome(1.35f, 1.5f, 12).At(0, 3.9f, 2.6f)
            .In(new Surface(Color.Hex("#1F8FE0")) { Rim = Color.White.WithAlpha(0.8f), Glow = Color.Hex("#1F6FB0").Times(0.3f) }),
        Ring(1.5f, 0.3f, 0.86f, 12).At(0, 3.95f, 2.6f).In(Paint.Frame),
        Of(wing, 0.45f).At(1.2f, 2.6f, -1.6f).Turned(0, 0, -82).In(Paint.Orange),
        Of(wing, 0.45f).At(-1.2f, 2.6f, -1.6f).Turned(0, 0, 82).In(Paint.Orange),
        Of(fin, 0.35f).At(0.5f, 4.4f, -4.2f).Turned(0, 0, -20).In(Paint.Frame),
        Of(fin, 0.35f).At(-0.5f, 4.4f, -4.2f).Turned(0, 0, 20).In(Paint.Frame),
        Engine(-2.6f), Engine(2.6f),
        Box(0.3f, 0.3f, 1.4f).At(-5.6f, 3.3f, -3).In(Paint.CyanLight), Box(0.3f, 0.3f, 1.4f).At(5.6f, 3.3f, -3).In(Paint.CyanLight),
    };

    /// <summary>
    /// Uses the same model as the shuttle below, so a change to the ship shows in both. The 9 and
    /// 15 are given by hand and do not follow the model.
    /// </summary>
    public static readonly Template Ship = Piece.Square("Ship", 9, 15, ship);

    /// <summary>The same in flight, with its engines burning.</summary>
    public static readonly Template Shuttle = Piece.Free("Shuttle", ship, extra: () => new Particles(new Emitter
    {
        Rate = 26, Life = (0.25f, 0.5f), Middle = new(0, 2.7f, -7), From = EmitFrom.Disc, Radius = 2.6f, Size = (1, 1.9f), Sizes = [1, 0.2f], IsLight = true,
        Colors = [Color.Hex("#BFF6FF").Times(1.2f), Color.Hex("#2F9BFF").WithAlpha(0.3f)],
    }));

    /// <summary>The next ship, as far as it has got. They are welding.</summary>
    public static readonly Template Hull = Piece.Square("Hull", 6, 12, new Model("Hull")
    {
        Box(5.6f, 0.7f, 1.4f, 0.2f).At(0, 0.35f, 3.6f).In(Paint.Yellow), Box(5.6f, 0.7f, 1.4f, 0.2f).At(0, 0.35f, -3.6f).In(Paint.Yellow),
        Box(0.8f, 0.7f, 11.4f, 0.2f).At(0, 1, 0).In(Paint.Frame),
        Enumerable.Range(-2, 5).Select(i => Ring(2.3f - MathF.Abs(i) * 0.2f, 0.5f, 0.85f, 12).At(0, 3.1f, i * 2.3f).Turned(90, 0, 0).In(Paint.Steel)),
        Box(0.5f, 0.5f, 10.4f, 0.2f).At(0, 5.2f, 0).In(Paint.Steel), Box(0.5f, 2.6f, 4.4f, 0.1f).At(-2.2f, 3, -2.4f).In(Paint.Shell),
        Box(0.5f, 2.6f, 2, 0.1f).At(2.2f, 3, 2.6f).In(Paint.Orange), Box(2.6f, 0.5f, 4.4f, 0.1f).At(0, 5.1f, -2.4f).In(Paint.Shell),
        Box(0.9f, 5.4f, 0.9f, 0.1f).At(3.4f, 2.7f, 0).In(Paint.Yellow), Box(2, 0.5f, 0.5f, 0.1f).At(2.7f, 5.4f, 0).In(Paint.Yellow),
        Box(0.3f, 0.5f, 0.3f).At(1.9f, 5, 0).In(Paint.CyanLight),
    }, extra: () => new Particles(
        new Emitter
        {
            Rate = 16, Life = (0.25f, 0.6f), Middle = new(1.8f, 4.6f, 0), Speed = (5, 10), Angle = 70, Gravity = 18, Size = (0.12f, 0.22f), Streak = 0.05f,
            IsLight = true,
            Colors = [Color.Hex("#EAFBFF").Times(1.6f), Color.Hex("#FFB45A").Times(1.4f), Color.Hex("#FF6A2A").WithAlpha(0)]
        },
        new Emitter { Rate = 9, Life = (0.05f, 0.12f), Middle = new(1.8f, 4.6f, 0), Size = (1.4f, 3), IsLight = true,
            Colors = [Color.Hex("#9FE8FF").WithAlpha(0.7f)] }));

    /// <summary>
    /// The 1.9 is half the width of the foot and takes no account of the arm, whose hook hangs 9.6
    /// out. With the 1.2 from the clip it comes down to about 10 - 3.7 - 1.2 = 5.1, so anything
    /// higher than that under its arc would be struck through.
    /// </summary>
    public static readonly Template Crane = Piece.Round("Crane", 1.9f, new Model("Crane")
    {
        Box(3.8f, 0.8f, 3.8f, 0.2f).At(0, 0.4f, 0).In(Paint.Frame),
        Box(1.7f, 9, 1.7f, 0.1f, 0.8f).At(0, 5, 0).In(Paint.Yellow),
        Enumerable.Range(0, 4).Select(i => Box(1.9f, 0.4f, 1.9f, 0.1f).At(0, 2 + i * 2, 0).In(Paint.Dark)),
        new Model("Arm", 0, 10, 0)
        {
            Box(2.4f, 1.8f, 2.6f, 0.2f).In(Paint.Shell), Box(1.8f, 0.9f, 0.3f).At(0, 0.1f, 1.3f).In(Paint.CyanLight),
            Box(0.9f, 0.9f, 11, 0.1f).At(0, 1, 5).In(Paint.Yellow), Box(1.8f, 1.5f, 2, 0.2f).At(0, 0.8f, -2.4f).In(Paint.Steel),
            new Model("Hook", 0, 0, 9.6f)
            {
                Cylinder(0.07f, 3, 1, 0, 6).At(0, -0.9f, 0).In(Paint.Dark), Box(1.2f, 0.7f, 1.2f, 0.2f).At(0, -2.5f, 0).In(Paint.Orange),
                Ring(0.5f, 0.24f, 0.6f, 10).At(0, -3.2f, 0).Turned(90, 0, 0).In(Paint.Steel)
            },
        },
    }, swing);

    /// <summary>
    /// The parts of the dish are lined up along one slant of 52 degrees; the bowl has -128, the
    /// same line the other way round. The rod ends near (2.9, 2.7) in height and depth, where the
    /// red ball sits. Change the slant, and all of these have to move.
    /// </summary>
    public static readonly Template Radar = Piece.Round("Radar", 2.4f, new Model("Radar")
    {
        Cylinder(2.5f, 1.2f, 0.86f, sides: 8).At(0, 0.6f, 0).In(Paint.Frame),
        Cylinder(1.3f, 7, 0.7f, 0.05f, 8).At(0, 4, 0).In(Paint.Shell),
        Ring(1.5f, 0.5f, 0.7f, 8).At(0, 3, 0).In(Paint.Teal),
        Ring(1.26f, 0.24f, 0.7f, 8).At(0, 5.4f, 0).In(Paint.CyanLight),
        new Model("Dish", 0, 7.9f, 0)
        {
            Box(1.3f, 1, 1.3f, 0.2f).In(Paint.Frame),
            Cylinder(3.1f, 0.9f, 0.4f, 0.1f, 16).At(0, 1.4f, 1).Turned(-128, 0, 0).In(Paint.Shell),
            Cylinder(2.5f, 0.2f, sides: 16).At(0, 1.78f, 1.32f).Turned(52, 0, 0).In(Paint.Shade),
            Cylinder(0.1f, 2, 1, 0, 6).At(0, 2.3f, 1.9f).Turned(52, 0, 0).In(Paint.Steel), Sphere(0.3f, 8).At(0, 2.9f, 2.7f).In(Paint.RedLight),
        },
    }, search);

    /// <summary>
    /// The first surface goes to the collars of the posts and the board on top, the second to the
    /// lamps and the crest.
    /// </summary>
    public static readonly Template StarfallGate = WayGate("Starfall Gate", Paint.Violet, Paint.VioletLight);
    public static readonly Template FrostreachGate = WayGate("Frostreach Gate", Paint.Lined("#8FDCFF"), Paint.CyanLight);
    public static readonly Template CinderGate = WayGate("Cinder Gate", Paint.Lined("#D8482A"), Paint.OrangeLight);

    /// <summary>The world as light, over a well.</summary>
    public static readonly Template Globe = Piece.Round("Hologram", 3.1f, new Model("Hologram")
    {
        Cylinder(3.4f, 0.8f, 0.9f, sides: 12).At(0, 0.4f, 0).In(Paint.Shell),
        Ring(3.3f, 0.5f, 0.8f, 12).At(0, 0.9f, 0).In(Paint.Teal),
        Cylinder(2.4f, 0.2f, sides: 12).At(0, 0.8f, 0).In(Paint.CyanLight),
        new Model("Globe", 0, 5, 0)
        {
            Sphere(2.1f, 16).In(new Surface(Color.Hex("#39C6FF").WithAlpha(0.3f)) { Glow = Color.Hex("#2A9BE0").Times(0.4f), Rim = Color.White }),
            Rock(3, 1.2f, 1.2f, 1.2f).In(Paint.CyanLight),
            Ring(2.2f, 0.08f, 0.95f, 24).In(Paint.CyanLight), Ring(2.2f, 0.08f, 0.95f, 24).Turned(90, 0, 0).In(Paint.CyanLight),
            Ring(2.2f, 0.08f, 0.95f, 24).Turned(90, 90, 0).In(Paint.CyanLight),
        },
        new Model("Orbit", 0, 5, 0) { Ring(3.3f, 0.1f, 0.95f, 28).In(Paint.VioletLight), Sphere(0.34f, 8).At(3.2f, 0, 0).In(Paint.OrangeLight) },
    }, turn);

    /// <summary>Stands where a way leaves the base, in the colours of where it leads.</summary>
    static Template WayGate(string name, Surface color, Surface light) => Piece.Gate(name, 10, 2.4f, new Model(name)
    {
        Post(-6.2f, color, light), Post(6.2f, color, light),
        Box(12, 1.2f, 1.6f, 0.25f).At(0, 9.2f, 0).In(Paint.Shell), Box(7, 0.9f, 2, 0.25f).At(0, 9.9f, 0).In(color),
        Box(9.6f, 0.24f, 0.3f).At(0, 8.6f, 0.8f).In(light),
        Box(9.6f, 0.24f, 0.3f).At(0, 8.6f, -0.8f).In(light),
        new Model("Crest", 0, 12, 0) { Cylinder(1.3f, 0.4f, sides: 4).Turned(90, 0, 0).In(light), Ring(1.7f, 0.5f, 0.84f, 4).Turned(90, 0, 0).In(Paint.Frame) },
    }, sway);

    /// <summary>Puts a part on a ring, with its front outward.</summary>
    static Part Around(Part part, float yaw, float radius, float turned = 0) =>
        (part with { Position = Turn.Direction(yaw) * radius }).Turned(0, yaw + turned, 0);

    /// <summary>
    /// Even on both sides, so the same parts serve for x and -x. The lamp sits half sunk in the
    /// front, at 1.5, half the depth of the pillar.
    /// </summary>
    static Part[] Pylon(float x) =>
    [
        Box(2.2f, 6.4f, 3, 0.2f, 0.8f).At(x, 3.2f, 0).In(Paint.Violet), Box(0.4f, 4, 0.3f).At(x, 3.2f, 1.5f).In(Paint.CyanLight),
        Box(2.6f, 0.9f, 3.4f, 0.25f).At(x, 6.2f, 0).In(Paint.Frame), Sphere(0.8f, 10).At(x, 7.2f, 0).In(Paint.CyanLight),
    ];

    /// <summary>
    /// The lamp is the only part that is not in line with the tower: x * 0.8 moves it towards the
    /// middle on either side, from 6.4 to 5.12 and from -6.4 to -5.12. The rest overlaps upwards,
    /// the cone starting at 11.5 within the collar that ends at 11.7.
    /// </summary>
    static Part[] Tower(float x) =>
    [
        Box(4, 1.4f, 4.8f, 0.2f, 0.94f).At(x, 0.7f, -0.3f).In(Paint.Frame), Box(3.2f, 11, 3.8f, 0.14f, 0.84f).At(x, 5.6f, -0.3f).In(Paint.Shell),
        Box(3.6f, 1, 4.2f, 0.2f).At(x, 8.4f, -0.3f).In(Paint.Red),
        Box(3.2f, 1, 3.8f, 0.2f).At(x, 11.2f, -0.3f).In(Paint.Frame), Cone(1.3f, 3, 4).At(x, 13, -0.3f).In(Paint.Red),
        Box(0.3f, 1.2f, 0.3f).At(x * 0.8f, 10, 1.7f).In(Paint.RedLight),
    ];

    /// <summary>
    /// Its origin is the upper edge and everything hangs below it, so the clip swings it from the
    /// top and not about its middle. The tip ends 6.6 below, 1.4 above the ground. The yellow
    /// square is thicker than the cloth, 0.24 to 0.16, and so shows on both faces.
    /// </summary>
    static Model Cloth(string name, float x) => new(name, x, 8, 2)
    {
        Box(2.2f, 5.2f, 0.16f, 0.1f).At(0, -2.7f, 0).In(Paint.Red), Box(1, 1, 0.24f, 0.1f).At(0, -2.4f, 0).Turned(0, 0, 45).In(Paint.Yellow),
        Cone(1.1f, 1.4f, 4).At(0, -5.9f, 0).Turned(180, 0, 0).In(Paint.Red)
    };

    /// <summary>
    /// The lamp is 1.9 deep in a shaft of 1.8, so it stands out in front and behind and the gate is
    /// lit for those who come from either side. The shaft ends at 9, inside the beam that lies from
    /// 8.6 to 9.8.
    /// </summary>
    static Part[] Post(float x, Surface color, Surface light) =>
    [
        Box(2.8f, 1.2f, 2.8f, 0.2f, 0.9f).At(x, 0.6f, 0).In(Paint.Frame), Box(1.8f, 8, 1.8f, 0.16f, 0.84f).At(x, 5, 0).In(Paint.Shell),
        Box(2.2f, 1.4f, 2.2f, 0.2f).At(x, 3, 0).In(color), Box(0.4f, 3, 1.9f, 0.2f).At(x, 6, 0).In(light),
    ];

    /// <summary>
    /// The bright disc closes the rear end at -6.8. The shuttle's flames start just behind it, at
    /// -7 and the same height of 2.7, from one disc whose radius of 2.6 is the distance of the
    /// engines from the middle. Move the engines, and that emitter must follow.
    /// </summary>
    static Part[] Engine(float x) =>
    [
        Cylinder(0.95f, 4.6f, 0.8f, sides: 12).At(x, 2.7f, -4.4f).Turned(90, 0, 0).In(Paint.Frame),
        Ring(1.06f, 0.6f, 0.8f, 12).At(x, 2.7f, -3).Turned(90, 0, 0).In(Paint.Orange), Cylinder(0.7f, 0.2f, sides: 12).At(x, 2.7f, -6.8f).Turned(90, 0, 0)
            .In(Paint.CyanLight),
    ];
}
