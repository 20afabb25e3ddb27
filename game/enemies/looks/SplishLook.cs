/*
 * Makes a water drop with fins and a swimming ring, and the clips for its hop, throw and death.
 * The drop, the ring and the face are all parts of "Body", so a stretch of Body squeezes them
 * together, while the fins are named models that clips can also turn alone. The graph takes the
 * shared hop as its loop, then duck, melt and the named throw. Meshes and surfaces are static
 * fields that the model reads, so they must stay above it.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A drop of water that wears a swimming ring. It ducks before it throws.</summary>
static class SplishLook
{
    static readonly Surface water = Paint.Lined("#1566C8");
    static readonly Surface foam = Paint.Lined("#E8FAFF");
    /// <summary>
    /// The outline is given as radius and height, from bottom to top. It begins and ends at radius
    /// 0, which closes the drop at both ends.
    /// </summary>
    static readonly Mesh drop = Meshes.Lathe(12, (0, 0), (1.1f, 0.1f), (1.4f, 0.7f), (1.3f, 1.5f), (0.9f, 2.3f), (0.42f, 3), (0, 3.8f));
    static readonly Mesh fin = Meshes.Slab(0.05f, (0.3f, 0), (0.2f, 0.9f), (-0.3f, 1.3f), (-0.3f, 0));

    static readonly Model model = new("Splish")
    {
        new Model("Body")
        {
            Of(drop).In(water),
            Enumerable.Range(0, 8).Select(i => Band(i)),
            Both(
                Sphere(0.36f, 10).At(0.46f, 2.04f, 0.86f).In(foam), Sphere(0.2f, 8).At(0.5f, 2.06f, 1.12f).In(Paint.Dark),
                Sphere(0.2f, 8).At(0.7f, 1.5f, 1.02f).In(Paint.Light("#7FE3FF"))),
            Capsule(0.12f, 0.7f).At(0, 1.56f, 1.24f).Turned(0, 0, 90).In(Paint.Dark),
            new Model("Wing_Left", -1.2f, 1.5f, 0) { Of(fin, 0.2f, 1, 1).Turned(0, 0, 70).In(water) },
            new Model("Wing_Right", 1.2f, 1.5f, 0) { Of(fin, 0.2f, 1, 1).Turned(0, 0, -70).In(water) },
        },
    };

    /// <summary>
    /// Computed from the pose instead of keyed, because the fins tremble by 10 degrees on top of
    /// their slow lift. At the end depth is 0.4, so Body is 1.24 wide and 0.6 high.
    /// </summary>
    static readonly Clip duck = new Clip(1, pose =>
    {
        var depth = 0.4f * pose.Part;
        pose.Stretch("Body", 1 + depth * 0.6f, 1 - depth, 1 + depth * 0.6f);
        pose.Turn("Wing_Left", 0, 0, 60 * pose.Part + 10 * MathF.Sin(50 * pose.Time));
        pose.Turn("Wing_Right", 0, 0, -60 * pose.Part - 10 * MathF.Sin(50 * pose.Time));
    });

    /// <summary>
    /// Its first keys repeat the end of duck: Body at 1.24, 0.6, 1.24 and the fins at 60 and -60.
    /// Whoever changes the depth there must change them here.
    /// </summary>
    static readonly Clip toss = new Clip(0.6f)
        .Stretch("Body", (0, 1.24f, 0.6f, 1.24f), (0.1f, 0.78f, 1.4f, 0.78f), (0.28f, 1.12f, 0.86f, 1.12f), (0.6f, 1, 1, 1))
        .Shift("Body", (0, 0, 0, 0), (0.12f, 0, 1, 0), (0.28f, 0, 0, 0), (0.6f, 0, 0, 0))
        .Turn("Wing_Left", (0, 0, 0, 60), (0.1f, 0, 0, -70), (0.6f, 0, 0, 0))
        .Turn("Wing_Right", (0, 0, 0, -60), (0.1f, 0, 0, 70), (0.6f, 0, 0, 0));

    /// <summary>Only a puddle is left, and the ring.</summary>
    static readonly Clip melt = new Clip(0.9f)
        .Stretch("Body", (0, 1, 1, 1), (0.15f, 0.8f, 1.3f, 0.8f), (0.4f, 1.5f, 0.2f, 1.5f), (0.55f, 1.4f, 0.26f, 1.4f), (0.9f, 1.6f, 0.1f, 1.6f));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, EnemyMoves.Hop) { IsLoop = true }, duck, melt, ("Cast Spell", toss));

    public static readonly Template Template = new("Splish Look", () => new SceneObject("Splish", new Figure(model), new Animator(moves)));

    /// <summary>One stripe of the swimming ring.</summary>
    static Part Band(int index)
    {
        var way = Turn.Direction(index * 45);
        // Rolled by 90 degrees the capsule lies flat, and the yaw lays it along the ring.
        // Neighbours are about 1.07 apart and the capsules 1.5 long, so they overlap. Eight is
        // even, so the two colours still alternate where the ring closes.
        return Capsule(0.34f, 1.5f).At(way.X * 1.4f, 0.8f, way.Z * 1.4f).Turned(0, index * 45, 90).In(index % 2 == 0 ? Paint.Orange : foam);
    }
}
