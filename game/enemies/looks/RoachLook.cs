/*
 * Builds the big roach, its wreck and its young from one Make method and one set of legs. The
 * adult's model is made once and shared by its objects and the wreck; a baby gets its own model in
 * unripe colours and is scaled down as a whole. There are two graphs of moves: the adult's, with
 * its entrance and attacks, and the baby's, which adds rolling and bursting. Clips find "Body",
 * the wings and the claws by name, so both ages can be moved by the same kind of clip.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A long low shell on six legs, with feelers in front. Its young look the same, only smaller and unripe. They come out of "Mouth".</summary>
static class RoachLook
{
    const float BabySize = 0.34f;

    static readonly Surface shell = Paint.Lined("#1F5A94");
    static readonly Surface wing = Paint.Lined("#7FD2F5");
    static readonly Surface belly = Paint.Lined("#FFC98A");
    static readonly Surface unripe = Paint.Lined("#A6D843");
    static readonly Surface unripeWing = Paint.Lined("#D6F58A");
    static readonly Mesh cover = Meshes.Slab(0.08f, (1.9f, 0), (1.7f, 1.2f), (0.4f, 1.9f), (-2, 1.7f), (-3.6f, 0.7f), (-3.8f, 0));
    static readonly Mesh feeler = Meshes.Tube(0.1f, 5, new(0, 0, 0), new(0, 0.9f, 0.9f), new(0, 1.4f, 2.1f), new(0, 1.1f, 3.4f));

    /// <summary>
    /// These bring their own two paints, so the colours passed to Make do not reach them. The same
    /// object builds the leg models and moves them in Crawl, Curl and Overturn, for adult and baby
    /// alike, and so it must stand above the model and the graphs.
    /// </summary>
    static readonly Legs legs = new(3, shell, wing)
    {
        Hip = new(1.7f, -0.4f, 1.2f), Gap = 1.4f, Stand = new(3.9f, 0, 2.2f), StandGap = 2.3f, Length = new(1.9f, 2.9f), Girth = 0.32f, Step = 1.2f,
    };

    static readonly Model model = Make(shell, wing);

    /// <summary>
    /// Starts 6 below the ground with its head up, breaks out to 1.4 above it at 0.8 seconds, and
    /// drops back at 1. The tilt fades more slowly than the fall, so it lands on its tail end
    /// first.
    /// </summary>
    static readonly Clip arrive = new Clip(1.7f)
        .Shift("Body", (0, 0, -6, 0), (0.8f, 0, 1.4f, 0), (1, 0, 0, 0), (1.7f, 0, 0, 0))
        .Turn("Body", (0, -60, 0, 0), (0.8f, -30, 0, 0), (1.1f, -16, 0, 0), (1.7f, 0, 0, 0));

    static readonly Clip roar = new Clip(1.2f)
        .Turn("Body", (0, 0, 0, 0), (0.35f, -30, 0, 0), (0.9f, -28, 0, 0), (1.2f, 0, 0, 0))
        .Turn("Wing_Left", (0, 0, 0, 0), (0.3f, 0, -34, -30), (0.5f, 0, -24, -16), (0.7f, 0, -34, -30), (0.9f, 0, -30, -24), (1.2f, 0, 0, 0))
        .Turn("Wing_Right", (0, 0, 0, 0), (0.3f, 0, 34, 30), (0.5f, 0, 24, 16), (0.7f, 0, 34, 30), (0.9f, 0, 30, 24), (1.2f, 0, 0, 0));

    /// <summary>
    /// The body swells and draws back for 0.2 seconds, and throws itself forward at 0.32. "Mouth"
    /// hangs in the head, and the head in the body, so that point swings along.
    /// </summary>
    static readonly Clip spit = new Clip(1)
        .Turn("Body", (0, 0, 0, 0), (0.2f, -18, 0, 0), (0.32f, 16, 0, 0), (1, 0, 0, 0))
        .Stretch("Body", (0, 1, 1, 1), (0.2f, 1.14f, 1.2f, 0.9f), (0.32f, 0.9f, 0.86f, 1.14f), (1, 1, 1, 1));

    /// <summary>Rears up, and comes down with both claws after 0.8 seconds.</summary>
    static readonly Clip claw = new Clip(1.4f)
        .Turn("Body", (0, 0, 0, 0), (0.5f, -34, 0, 0), (0.7f, -36, 0, 0), (0.8f, 14, 0, 0), (1, 12, 0, 0), (1.4f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.6f, 0, 0.8f, -1), (0.8f, 0, -0.3f, 2), (1.4f, 0, 0, 0))
        .Turn("Claw_Left", (0, 0, 0, 0), (0.6f, -90, -30, 0), (0.8f, 30, 10, 0), (1.4f, 0, 0, 0))
        .Turn("Claw_Right", (0, 0, 0, 0), (0.6f, -90, 30, 0), (0.8f, 30, -10, 0), (1.4f, 0, 0, 0));

    /// <summary>Something moves below her wings, and wants out.</summary>
    static readonly Clip windUp = new(3, pose =>
    {
        // Reaches 1 after five sixths of the clip, at 2.5 of its 3 seconds. For the last half
        // second the pose is fully open and only the trembling goes on.
        var part = MathF.Min(1, pose.Part * 1.2f);
        var tremble = part * MathF.Sin(46 * pose.Time);
        pose.Turn("Body", -16 * part, 0, 2 * tremble);
        // The opening has opposite signs for the two wings, but the tremble has the same sign. At
        // full strength the left swings between -16 and -28 while the right swings between 28 and
        // 16, so one closes as the other opens.
        pose.Turn("Wing_Left", 0, -20 * part, -22 * part - 6 * tremble);
        pose.Turn("Wing_Right", 0, 20 * part, 22 * part - 6 * tremble);
    });

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.3f, legs.Crawl) { IsLoop = true }, windUp, EnemyMoves.Overturn(legs, 1.2f),
        ("Arrive", arrive), ("Roar", roar), ("Spawn bug from mouth", spit), ("Claw Attack", claw));

    /// <summary>Its legs drawn in, it is a wheel.</summary>
    static readonly Clip roll = new(0.35f, pose =>
    {
        legs.Curl(pose);
        // A whole round per run of the clip, so the end meets the start as it loops. At 0.35
        // seconds, that is nearly three rounds a second.
        pose.Turn("Body", 360 * pose.Part, 0, 0);
        pose.Shift("Body", 0, -0.4f, 0);
        // Shortens the long body and makes it a little higher, so that it looks rounder as it
        // turns.
        pose.Stretch("Body", 1, 1.1f, 0.7f);
    }) { IsLoop = true };

    /// <summary>Swells until it must burst.</summary>
    static readonly Clip swell = new(0.9f, pose =>
    {
        // Begins at 1, since both added terms are zero then, and grows by 0.6 over the clip with a
        // quick shiver of 0.1 on top. Halfway it lies between 1.2 and 1.4.
        var size = 1 + 0.6f * pose.Part + 0.1f * MathF.Sin(70 * pose.Time);
        pose.Stretch("Body", size, size, size);
    });

    /// <summary>
    /// Swelling stands where the adult has its wind-up. The looping moves go in the first list; the
    /// empty one says that a baby has no moves that run once.
    /// </summary>
    static readonly ClipGraph babyMoves = EnemyMoves.Graph(new Clip(1, legs.Crawl) { IsLoop = true }, swell, EnemyMoves.Overturn(legs, 1.2f),
        [("Rolled Up Spin Fast", roll), ("Walk Forward Slow", new Clip(1, legs.Crawl) { IsLoop = true })], []);

    public static readonly Template Template = new("Roach Look", () => new SceneObject("Roach", new Figure(model), new Animator(moves)));
    public static readonly Template Wreck = BossEffects.Wreck("Roach Wreck", model, Color.Hex("#B6E83A"));

    public static readonly Template Baby = new("Roach Baby Look", () =>
    {
        var baby = new SceneObject("Roach Baby", new Figure(Make(unripe, unripeWing)), new Animator(babyMoves));
        // Scales the whole object, so the clips need no numbers of their own for the young. The
        // body, 3.1 above the ground in the adult, comes to about 1.05.
        baby.Place.LocalScale = new(BabySize);
        return baby;
    });

    /// <summary>
    /// The parameters hide the fields of the same name: shell, wing and claws take the colours of
    /// the caller, while belly, feeler shape and eyes stay the same for both ages.
    /// </summary>
    static Model Make(Surface shell, Surface wing) => new("Roach")
    {
        new Model("Body", 0, 3.1f, 0)
        {
            Capsule(1.7f, 6.2f, 10).At(0, -0.3f, -0.6f).Turned(90, 0, 0).In(belly),
            Dome(2, 1.7f, 10).At(0, 0.2f, 1.7f).In(shell),
            new Model("Wing_Left", -0.1f, 0.1f, 0.4f) { Of(cover, 1.9f, 0.95f, 1).At(-0.95f, 0, 0).In(wing) },
            new Model("Wing_Right", 0.1f, 0.1f, 0.4f) { Of(cover, 1.9f, 0.95f, 1).At(0.95f, 0, 0).In(wing) },
            new Model("Head", 0, 0.1f, 3.4f)
            {
                Sphere(1.15f, 10).In(shell),
                Both(Sphere(0.42f, 8).At(0.66f, 0.5f, 0.6f).In(Paint.GreenLight), Of(feeler).At(0.5f, 0.7f, 0.3f).Turned(0, 26, 0).In(wing),
                    Cone(0.24f, 1.1f, 5).At(0.5f, -0.6f, 1).Turned(100, -24, 0).In(Paint.Shell)),
                new Model("Mouth", 0, -0.4f, 1.4f),
            },
            Claws.Claw("Left", new(-1.5f, -0.4f, 2.7f), shell, wing, Paint.Shell, 1.7f),
            Claws.Claw("Right", new(1.5f, -0.4f, 2.7f), shell, wing, Paint.Shell, 1.7f),
            legs.Models,
        },
    };
}
