/*
 * Builds the goblin's body as a tree of named joints and the graph of clips that moves it, and
 * joins the two in Template. Run and the clips find joints by name, so a name changed in the model
 * must change there and in Legs and EnemyMoves too. Static fields are initialised from top to
 * bottom: surfaces come before the legs, the legs before the model, and the clips before the
 * graph.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Ears, a grin, and a sack that is larger than all the rest. Something always falls out of it.</summary>
static class GoblinBotLook
{
    static readonly Surface paint = Paint.Lined("#74B816");
    static readonly Surface sack = Paint.Lined("#C98A4B");
    static readonly Surface gold = Paint.Lined("#FFD43B") with { Glow = Color.Hex("#7A5200") };
    static readonly Mesh ear = Meshes.Slab(0.06f, (0, -0.4f), (0.4f, 0), (0.1f, 0.5f), (-1.7f, 0.7f));

    /// <summary>
    /// One pair. The hips are at 1.7 - 0.6 = 1.1 and the ankles at 0.2, so 0.9 of height is spanned
    /// by legs 1.2 long, and the knees stay bent when it stands.
    /// </summary>
    static readonly Legs legs = new(1, Paint.Frame, Paint.Steel)
    {
        Hip = new(0.5f, -0.6f, 0), Stand = new(0.6f, 0.2f, 0), Length = new(0.6f, 0.6f), Knee = new(0.1f, 0, 1), Girth = 0.18f, Step = 0.8f,
        Foot = [Box(0.66f, 0.36f, 1.1f, 0.3f).At(0, -0.04f, 0.2f).In(paint)],
    };

    /// <summary>
    /// The six gold discs in the sack stand 60 degrees apart on a circle of 0.4. Their heights
    /// repeat every three: 2.5, 2.64, 2.78.
    /// </summary>
    static readonly Model model = new("Goblin Bot")
    {
        new Model("Body", 0, 1.7f, 0)
        {
            Box(1.5f, 1.3f, 1.2f, 0.3f).In(paint),
            Box(0.9f, 0.7f, 0.2f, 0.2f).At(0, 0, 0.6f).In(gold),
            new Model("Head", 0, 1.2f, 0.3f)
            {
                Box(1.5f, 1.1f, 1.2f, 0.34f).In(paint),
                Box(1.1f, 0.3f, 0.2f, 0.2f).At(0, -0.3f, 0.6f).In(Paint.Shell),
                Both(Sphere(0.24f, 8).At(0.38f, 0.16f, 0.6f).In(gold), Sphere(0.12f, 8).At(0.38f, 0.16f, 0.8f).In(Paint.Dark),
                    Of(ear, 0.2f, 1, 1.1f).At(0.8f, 0.1f, 0).Turned(0, -60, 0).In(paint)),
                Cylinder(0.05f, 0.8f).At(0, 0.9f, 0).In(Paint.Steel), Sphere(0.17f, 8).At(0, 1.3f, 0).In(Paint.RedLight),
            },
            new Model("Sack", 0, 0.8f, -0.9f)
            {
                Sphere(1.7f, 12).At(0, 0.4f, -0.8f).In(sack),
                Cylinder(0.9f, 0.8f, 0.6f).At(0, 2, -0.6f).In(sack),
                Ring(0.8f, 0.24f, 0.7f, 10).At(0, 1.8f, -0.6f).In(gold),
                Enumerable.Range(0, 6).Select(i => Cylinder(0.34f, 0.12f, sides: 8).At(Turn.Direction(i * 60).X * 0.4f, 2.5f + i % 3 * 0.14f,
                    -0.6f + Turn.Direction(i * 60).Z * 0.4f).Turned(i * 30, 0, i * 47).In(gold)),
            },
            Arm("Left", -1),
            Arm("Right", 1),
            legs.Models,
        },
    };

    static readonly Clip windUp = new Clip(0.3f).Turn("Body", (0, 0, 0, 0), (0.3f, 10, 0, 0));
    /// <summary>
    /// No attacks are passed, so the attack layer has nothing but its rest state and the wind-up.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(0.7f, Run) { IsLoop = true }, windUp, EnemyMoves.Topple(0.6f));

    /// <summary>
    /// Each call makes a new Figure and Animator, but all of them are given the same model and
    /// graph.
    /// </summary>
    public static readonly Template Template = new("Goblin Bot Look", () => new SceneObject("Goblin Bot", new Figure(model), new Animator(moves)));

    /// <summary>
    /// The sign of x picks the side. The hand lies at z -0.9, level with the joint of the sack
    /// behind the body.
    /// </summary>
    static Model Arm(string side, float x) =>
        new("Arm_" + side, x * 0.9f, 0.4f, 0) { Capsule(0.15f, 1.2f).At(x * 0.1f, 0.2f, -0.4f).Turned(-60, 0, 0).In(Paint.Steel),
        Sphere(0.3f, 8).At(x * 0.1f, 0.5f, -0.9f).In(paint) };

    static void Run(Pose pose)
    {
        legs.Crawl(pose);
        var (going, _) = EnemyMoves.Going(pose);
        var beat = MathF.Tau * pose.Part;
        // Crawl has just swung both arms by up to 26 degrees. These zero turns belong after it, to
        // keep the hands at the sack.
        pose.Turn("Arm_Left", 0, 0, 0);
        pose.Turn("Arm_Right", 0, 0, 0);
        // Rocks back and forth twice a loop and sideways once, like the weight of two steps. At a
        // quarter of the loop and full speed that is 0 and 10 degrees; at rest, going is 0 and the
        // sack hangs still.
        pose.Turn("Sack", 8 * going * MathF.Sin(2 * beat), 0, 10 * going * MathF.Sin(beat));
        pose.Stretch("Sack", 1, 1 + 0.08f * going * MathF.Sin(2 * beat + 1), 1);
    }
}
