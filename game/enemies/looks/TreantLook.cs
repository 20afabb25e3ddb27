/*
 * Puts together a walking tree and its sweeping blow. Trunk, crown, arms and legs all hang under
 * "Body"; the legs come from a Legs object, which also supplies the walking loop, so model and
 * walk share the same measurements. The arms are built by one helper for both sides. The clips
 * join in a graph, and the template pairs that graph with the model for every new treant.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A tree that has had enough. It sweeps with its longest branch.</summary>
static class TreantLook
{
    static readonly Surface bark = Paint.Lined("#7A5238");
    static readonly Surface wood = Paint.Lined("#B98B5E");
    static readonly Surface crown = Paint.Lined("#40C057");
    static readonly Surface young = Paint.Lined("#A9E34B");

    /// <summary>
    /// One pair of legs. Body stands at 3.3 and the hips 1.6 below it, at 1.7, so a change to
    /// Body's height also moves the hips away from the feet. In the foot, i - 1 gives -1, 0 and 1:
    /// three toes, fanned out by 30 degrees.
    /// </summary>
    static readonly Legs legs = new(1, bark, bark)
    {
        Hip = new(0.7f, -1.6f, 0), Stand = new(1, 0.3f, 0), Length = new(0.9f, 0.9f), Knee = new(0.2f, 0, 1), Girth = 0.42f, Step = 0.8f,
        Foot = [Cone(0.8f, 0.8f, 6).At(0, 0, 0).In(bark),
            .. Enumerable.Range(0, 3).Select(i => Capsule(0.2f, 1.1f).At((i - 1) * 0.4f, -0.16f, 0.6f).Turned(84, (i - 1) * 30, 0).In(wood))],
    };

    static readonly Model model = new("Treant")
    {
        new Model("Body", 0, 3.3f, 0)
        {
            Cylinder(1.15f, 3.6f, 0.8f, 0.2f, 8).At(0, -0.2f, 0).In(bark),
            Box(0.8f, 0.5f, 0.5f, 0.3f).At(0, -0.5f, 0.9f).In(Paint.Dark),
            Both(Sphere(0.24f, 8).At(0.42f, 0.5f, 0.86f).In(Paint.OrangeLight), Capsule(0.14f, 0.9f).At(0.46f, 0.9f, 0.9f).Turned(0, 0, 64).In(wood)),
            new Model("Head", 0, 1.9f, 0)
            {
                Rock(2, 2.2f, 1.6f, 2.2f).At(0, 0.6f, 0).In(crown), Rock(5, 1.4f, 1.2f, 1.4f).At(1.2f, 1.4f, -0.3f).In(young),
                Rock(8, 1.3f, 1.1f, 1.3f).At(-1.1f, 1.6f, 0.2f).In(crown), Rock(9, 1, 0.9f, 1).At(0.1f, 2.2f, 0).In(young),
            },
            Arm("Left", -1),
            Arm("Right", 1),
            legs.Models,
        },
    };

    static readonly Clip windUp = new Clip(0.8f).Turn("Body", (0, 0, 0, 0), (0.7f, -8, 50, 0)).Turn("Arm_Right", (0, 0, 0, 0), (0.7f, -60, 60, 30));

    /// <summary>
    /// Takes over where windUp stops, with Body at -8, 50, 0 and the arm at -60, 60, 30. Body then
    /// swings through 120 degrees, from 50 to -70, in 0.12 seconds, and takes until 0.8 to come
    /// back to rest.
    /// </summary>
    static readonly Clip sweep = new Clip(0.8f)
        .Turn("Body", (0, -8, 50, 0), (0.12f, 12, -70, 0), (0.35f, 10, -74, 0), (0.8f, 0, 0, 0))
            .Turn("Arm_Right", (0, -60, 60, 30), (0.12f, -84, -20, 0), (0.35f, -80, -24, 0), (0.8f, 0, 0, 0));

    /// <summary>
    /// The sweep is entered under the name "Bite Attack", and that is the name to ask for.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.4f, legs.Crawl) { IsLoop = true }, windUp, EnemyMoves.Topple(1.6f), ("Bite Attack", sweep));

    public static readonly Template Template = new("Treant Look", () => new SceneObject("Treant", new Figure(model), new Animator(moves)));

    /// <summary>
    /// x is -1 or 1 and mirrors places and tilts. Both arms have names of their own because the
    /// clips turn "Arm_Right" alone, about the shoulder at height 0.8.
    /// </summary>
    static Model Arm(string side, float x) => new("Arm_" + side, x * 1.1f, 0.8f, 0)
    {
        Capsule(0.34f, 1.7f).At(x * 0.3f, -0.6f, 0).Turned(0, 0, x * 20).In(bark),
        Capsule(0.28f, 1.7f).At(x * 0.6f, -1.8f, 0.3f).Turned(-20, 0, x * 6).In(wood),
        Enumerable.Range(0, 3).Select(i => Cone(0.14f, 0.9f, 4).At(x * 0.6f + (i - 1) * 0.24f, -2.8f, 0.6f).Turned(170, 0, (i - 1) * 16).In(wood)),
        Rock(3, 0.6f, 0.5f, 0.6f).At(x * 0.8f, -0.9f, -0.2f).In(young),
    };
}
