/*
 * Makes two figures: the great tentacle with its eye and five side arms, and a single small arm
 * with a life of its own. Both are built from chains, which give the links of a model their names
 * and later bend or wave those same links in the clips. The great one gets its graph from
 * EnemyMoves, the single arm a layer of states written out here. Chains and surfaces are shared by
 * models and clips, and static fields are set from top to bottom, so they have to come first.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>A thick arm with an eye at its end, in a nest of thinner ones. Single arms come up all over the room.</summary>
static class TentacleLook
{
    static readonly Color pink = Color.Hex("#FF4FB0");
    static readonly Surface skin = Paint.Lined("#C22F8C");
    static readonly Surface dark = Paint.Lined("#6A1E78");
    static readonly Surface sucker = Paint.Lined("#FFC4DE");
    static readonly Surface rock = Paint.Lined("#4B5680");

    /// <summary>
    /// The distance between links, 1.45, is also the segment length that the model passes to
    /// Segment. The side arms do the same with 1.15 and the single arm with 0.46; if the two
    /// differ, the links drift apart or crowd together.
    /// </summary>
    static readonly Chain trunk = new("Trunk", 6, new(0, 1.45f, 0));
    /// <summary>
    /// Every arm needs its own name, Side0 to Side4, so that waving one leaves the others alone.
    /// </summary>
    static readonly Chain[] arms = [.. Enumerable.Range(0, 5).Select(i => new Chain("Side" + i, 5, new Vector3(0, 1.15f, 0)))];
    static readonly Chain single = new("Arm", 5, new(0, 0.46f, 0));

    /// <summary>
    /// The links grow thinner towards the tip: the trunk goes from radius 1.5 to 0.8, a side arm
    /// from 0.8 to 0.36. Longer chains need a smaller step, or the radius falls below zero. The
    /// roots stand 72 degrees apart, which fits five arms, and lean outward by 38. "Muzzle" has no
    /// shape; it marks a point in front of the eye that moves with the head.
    /// </summary>
    static readonly Model model = new("Tentacle")
    {
        Ring(3.9f, 1, 0.62f, 11).At(0, 0.3f, 0).In(rock),
        Enumerable.Range(0, 7).Select(i => Rock(i, 0.9f, 0.9f, 0.9f).At(Turn.Direction(i * 51).X * 3.6f, 0.5f, Turn.Direction(i * 51).Z * 3.6f).In(rock)),
        new Model("Body")
        {
            Dome(2.6f, 1.5f, 12).In(dark),
            trunk.Build(new(0, 0.8f, 0), i => Segment(1.5f - i * 0.14f, 1.45f),
                new Model("Head", 0, 1.3f, 0.2f)
                {
                    Sphere(1.5f, 12).In(skin),
                    Sphere(1.05f, 12).At(0, 0.1f, 0.75f).In(Paint.Lined("#FFFFFF")),
                    Sphere(0.6f, 10).At(0, 0.1f, 1.4f).In(Paint.VioletLight),
                    Sphere(0.3f, 8).At(0, 0.1f, 1.8f).In(Paint.Dark),
                    Dome(1.62f, 1.6f, 12).At(0, 0.2f, -0.2f).Turned(-62, 0, 0).In(dark),
                    new Model("Muzzle", 0, 0.1f, 2),
                }),
            Enumerable.Range(0, arms.Length).Select(i => new Model("Root" + i, Turn.Direction(36 + i * 72) * 2.3f + new Vector3(0, 0.3f, 0),
                new Vector3(38, 36 + i * 72, 0)) { arms[i].Build(default, j => Segment(0.8f - j * 0.11f, 1.15f)) }),
        },
    };

    /// <summary>
    /// Body comes up almost flat, at 0.02 of its height, shoots past full height to 1.2 at 0.9
    /// seconds and has its true size from 1.2 on, while the trunk goes on straightening until 1.8.
    /// </summary>
    static readonly Clip arrive = trunk.Bend(new Clip(1.8f), (0, 40, 0, 0), (0.6f, 30, 0, 0), (1.1f, -14, 0, 0), (1.8f, 0, 0, 0))
        .Stretch("Body", (0, 0.3f, 0.02f, 0.3f), (0.3f, 0.8f, 0.1f, 0.8f), (0.9f, 0.9f, 1.2f, 0.9f), (1.2f, 1, 1, 1), (1.8f, 1, 1, 1));

    static readonly Clip roar = trunk.Bend(new Clip(1.2f), (0, 0, 0, 0), (0.3f, 12, 0, 0), (0.5f, -14, 0, 0), (0.7f, -12, 0, 5), (0.9f, -14, 0, -5),
        (1.2f, 0, 0, 0));

    /// <summary>
    /// The head swells to 1.3 just as the trunk is furthest back, at 0.16 seconds, and is squeezed
    /// as it whips forward at 0.26. Keep the two rows of keys in step.
    /// </summary>
    static readonly Clip spit = trunk.Bend(new Clip(0.9f), (0, 0, 0, 0), (0.16f, -12, 0, 0), (0.26f, 10, 0, 0), (0.9f, 0, 0, 0))
        .Stretch("Head", (0, 1, 1, 1), (0.16f, 1.3f, 1.3f, 1.1f), (0.26f, 0.86f, 0.86f, 1.2f), (0.9f, 1, 1, 1));

    static readonly Clip windUp = trunk.Bend(new Clip(0.5f), (0, 0, 0, 0), (0.5f, -8, 0, 0));

    static readonly Clip die = trunk.Bend(new Clip(1.9f), (0, 0, 0, 0), (0.3f, -16, 0, 10), (0.7f, 10, 0, -14), (1.1f, -10, 0, 12), (1.9f, 22, 0, 6))
        .Stretch("Body", (0, 1, 1, 1), (0.3f, 0.9f, 1.15f, 0.9f), (1.3f, 1, 0.9f, 1), (1.9f, 1.15f, 0.6f, 1.15f));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(2.4f, Sway) { IsLoop = true }, windUp, die, ("Arrive", arrive), ("Roar", roar),
        ("Projectile Attack", spit));

    static readonly Model singleModel =
        new("Arm") { Ring(0.85f, 0.3f, 0.5f, 9).At(0, 0.08f, 0).In(rock), single.Build(default, i => Segment(0.4f - i * 0.06f, 0.46f)) };

    /// <summary>
    /// Rise runs once and leads to Sway, which loops until the arm hides. A lean of 6 degrees ends
    /// Rise, is the rest position in Sway and begins Hide, so the states meet at about the same
    /// pose. "Arm_0" is the first link of single and takes its name from that chain.
    /// </summary>
    static readonly ClipGraph singleMoves = new(new ClipLayer("Arm")
        .State("Rise", single.Bend(new Clip(0.5f), (0, 34, 0, 0), (0.2f, -10, 0, 0), (0.5f, 6, 0, 0))
            .Stretch("Arm_0", (0, 0.5f, 0, 0.5f), (0.12f, 0.8f, 1.5f, 0.8f), (0.3f, 1, 1, 1), (0.5f, 1, 1, 1)))
        .State("Sway", new Clip(1.6f, pose => single.Wave(pose, new(6, 0, 0), new(10, 0, 8), MathF.Tau * pose.Part)) { IsLoop = true })
        .Go("Rise", "Sway", atEnd: true)
        .Until("Revive", "Hide", single.Bend(new Clip(0.8f), (0, 6, 0, 0), (0.8f, 30, 0, 0))
            .Stretch("Arm_0", (0, 1, 1, 1), (0.2f, 0.9f, 1.2f, 0.9f), (0.8f, 0.4f, 0, 0.4f))));

    public static readonly Template Template = new("Tentacle Look", () => new SceneObject("Tentacle", new Figure(model), new Animator(moves)));
    public static readonly Template Arm = new("Tentacle Arm Look", () => new SceneObject("Arm", new Figure(singleModel), new Animator(singleMoves)));
    /// <summary>
    /// Reads model and pink at once, unlike the two templates above, whose lambdas read their
    /// fields only when they run. It must stay below both.
    /// </summary>
    public static readonly Template Wreck = BossEffects.Wreck("Tentacle Wreck", model, pink);

    /// <summary>
    /// The capsule is longer than the link by one radius, so that neighbours overlap and no gap
    /// opens when the chain bends. The sucker sits at 0.95 of the radius, half sunk into the front.
    /// </summary>
    static Part[] Segment(float radius, float length) =>
    [
        Capsule(radius, length + radius).At(0, length / 2, 0).In(skin),
        Cylinder(radius * 0.42f, 0.2f, sides: 8).At(0, length / 2, radius * 0.95f).Turned(90, 0, 0).In(sucker),
    ];

    static void Sway(Pose pose)
    {
        var beat = MathF.Tau * pose.Part;
        trunk.Wave(pose, new(2, 0, 0), new(3, 0, 5), beat);
        // Each arm is 1.3 radians off the one before. Five such steps make 6.5, a little more than
        // a full turn of 6.28, so the arms are spread over the whole beat and do not move as one.
        for (var i = 0; i < arms.Length; i++) arms[i].Wave(pose, new(-6, 0, 0), new(18, 0, 9), beat + i * 1.3f);
    }
}
