/*
 * Builds a boxing animal with a swinging tail, and the clips for its three attacks. The model is
 * one static tree; Arm makes the two gloves and the tail chain makes its own links. Hop runs while
 * it moves, and adds the sway of the tail to the common hop. Before an attack, crouch draws the
 * arms back, and punch begins from that pose. The origin of the body lies on the ground, so a
 * stretch presses it down towards its feet and not into its middle.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Stands on long feet, leans on its tail, and boxes.</summary>
static class RooLook
{
    static readonly Surface fur = Paint.Lined("#F2913A");
    static readonly Surface belly = Paint.Lined("#FFE6C2");
    /// <summary>
    /// Four links, each 0.9 behind the last and slightly higher. Build turns them into models and
    /// Wave moves them, so both must use this one chain.
    /// </summary>
    static readonly Chain tail = new("Tail", 4, new(0, 0.06f, -0.9f));

    static readonly Model model = new("Roo")
    {
        new Model("Body")
        {
            Capsule(1.05f, 3.2f, 10).At(0, 2.3f, -0.1f).Turned(14, 0, 0).In(fur),
            Sphere(0.86f, 10).At(0, 2, 0.45f).In(belly),
            Both(Capsule(0.62f, 2).At(0.85f, 1.3f, -0.1f).Turned(-40, 0, 0).In(fur)),
            new Model("Feet", 0, 0.26f, -0.3f)
                { Both(Box(0.7f, 0.46f, 2.4f, 0.3f).At(0.85f, 0, 0.7f).In(Paint.Frame), Box(0.74f, 0.24f, 0.6f).At(0.85f, 0.06f, 1.6f).In(belly)) },
            new Model("Head", 0, 4.1f, 0.4f)
            {
                Sphere(0.76f, 10).In(fur),
                Box(0.72f, 0.56f, 0.95f, 0.36f).At(0, -0.14f, 0.7f).In(belly),
                Sphere(0.2f, 8).At(0, 0.08f, 1.16f).In(Paint.Dark),
                Both(Capsule(0.25f, 1.9f).At(0.38f, 1.2f, -0.2f).Turned(-16, 0, -12).In(fur), Sphere(0.17f, 8).At(0.36f, 0.22f, 0.6f).In(Paint.RedLight)),
            },
            Arm("Left", -1),
            Arm("Right", 1),
            tail.Build(new(0, 1.2f, -0.8f), i => [Capsule(0.52f - i * 0.09f, 1.4f).At(0, 0, -0.4f).Turned(90, 0, 0).In(fur)]),
        },
    };

    /// <summary>
    /// At 0.74 of its height, the head comes down from 4.1 to about 3.03. Each arm moves 0.3 inward
    /// and 0.6 back, and the signs of x differ because the arms stand on opposite sides.
    /// </summary>
    static readonly Clip crouch = new Clip(0.45f)
        .Stretch("Body", (0, 1, 1, 1), (0.4f, 1.16f, 0.74f, 1.16f), (0.45f, 1.14f, 0.76f, 1.14f))
        .Shift("Arm_Left", (0, 0, 0, 0), (0.4f, 0.3f, 0.5f, -0.6f))
        .Shift("Arm_Right", (0, 0, 0, 0), (0.4f, -0.3f, 0.5f, -0.6f));

    /// <summary>The right, and at once the left.</summary>
    static readonly Clip punch = new Clip(0.6f)
        .Shift("Arm_Right", (0, -0.3f, 0.5f, -0.6f), (0.06f, -0.5f, 0.2f, 2), (0.2f, 0, 0, 0.2f), (0.6f, 0, 0, 0))
        .Shift("Arm_Left", (0, 0.3f, 0.5f, -0.6f), (0.14f, 0.3f, 0.3f, -0.6f), (0.22f, 0.5f, 0.2f, 2.2f), (0.4f, 0, 0, 0.2f), (0.6f, 0, 0, 0))
        .Turn("Body", (0, 0, 0, 0), (0.06f, 14, -24, 0), (0.22f, 16, 28, 0), (0.6f, 0, 0, 0));

    /// <summary>Comes down on whatever is below it.</summary>
    static readonly Clip stamp = new Clip(0.6f)
        .Shift("Body", (0, 0, 1.4f, 0), (0.06f, 0, 0, 0), (0.6f, 0, 0, 0))
        .Stretch("Body", (0, 0.86f, 1.3f, 0.86f), (0.06f, 1.3f, 0.66f, 1.3f), (0.25f, 0.94f, 1.1f, 0.94f), (0.6f, 1, 1, 1));

    /// <summary>
    /// The clip only lifts the body by 1.6 and tips it forward to 50 degrees; it holds no shift
    /// along z. The feet are down again at 0.25 seconds, and the rest straightens it.
    /// </summary>
    static readonly Clip leap = new Clip(0.4f)
        .Turn("Body", (0, 20, 0, 0), (0.1f, 50, 0, 0), (0.25f, 30, 0, 0), (0.4f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.1f, 0, 1.6f, 0), (0.25f, 0, 0, 0), (0.4f, 0, 0, 0));

    /// <summary>
    /// The strings are the names by which the moves are asked for, and they do not describe the
    /// clips: "Bite Attack" is the punch.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, Hop) { IsLoop = true }, crouch, EnemyMoves.Topple(-0.6f), ("Bite Attack", punch),
        ("Crush Attack", stamp), ("Charge Attack", leap));

    public static readonly Template Template = new("Roo Look", () => new SceneObject("Roo", new Figure(model), new Animator(moves)));

    /// <summary>
    /// The side is given twice, as the end of the name that the clips look for and as -1 or 1 for
    /// x. The thumb lies at -0.46 times x, which puts it on the inner side of either glove.
    /// </summary>
    static Model Arm(string side, float x) => new("Arm_" + side, x * 0.95f, 3, 0.4f)
    {
        Capsule(0.22f, 1.2f).At(x * 0.1f, 0, 0.4f).Turned(84, x * -8, 0).In(fur),
        Cylinder(0.42f, 0.34f).At(0, 0, 0.8f).Turned(90, 0, 0).In(Paint.Shell),
        Sphere(0.64f, 10).At(0, 0.04f, 1.3f).In(Paint.Red),
        Capsule(0.22f, 0.7f).At(x * -0.46f, 0.16f, 1.2f).Turned(70, 0, 0).In(Paint.Red),
    };

    static void Hop(Pose pose)
    {
        EnemyMoves.Hop(pose);
        // Adds the tail on top of the common hop. The beat makes one full circle per loop, so the
        // tail is back where it began when the clip starts over.
        tail.Wave(pose, default, new(8, 3, 0), MathF.Tau * pose.Part, 0.5f);
    }
}
