/*
 * Builds the figure and the movements of a flower enemy that both flies and stands on the ground.
 * One static model names its joints, the clips turn, shift and stretch those joints, and a graph
 * joins the clips for the animator. Body, head and rotor are found by name, the petals by shared
 * handles, and their angles go through Spread. Static fields are set from top to bottom, so meshes
 * and handles must stay above the model, and the clips above the graph.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A flower that flies, closed, on its leaves. On the ground it opens, and its petals are knives.</summary>
static class BudLook
{
    const int Petals = 6;

    /// <summary>Above the ground while it flies.</summary>
    const float Height = 4.5f;

    static readonly Surface petal = Paint.Lined("#FFB82E");
    static readonly Surface inside = Paint.Lined("#FFF0C2");
    static readonly Surface leaf = Paint.Lined("#2FBF71");
    static readonly Mesh blade = Meshes.Slab(0.08f, (0, 0), (0.66f, 0.7f), (0.6f, 1.6f), (0, 2.9f), (-0.6f, 1.6f), (-0.66f, 0.7f));
    static readonly Mesh frond = Meshes.Slab(0.05f, (0, 0), (0.5f, 0.8f), (0.4f, 1.8f), (0, 2.7f), (-0.4f, 1.8f), (-0.5f, 0.8f));
    /// <summary>
    /// The model and Spread both use these handles, so they mean the same joints. The model places
    /// the petals 60 degrees apart, which is 360 / 6 written by hand, so another count needs
    /// another step there.
    /// </summary>
    static readonly Handle[] petals = [.. Enumerable.Range(0, Petals).Select(i => new Handle("Petal_" + i))];

    static readonly Model model = new("Bud")
    {
        new Model("Body", 0, 0.9f, 0)
        {
            Sphere(0.7f, 10).In(leaf),
            Cone(0.42f, 1, 6).At(0, -0.6f, 0).Turned(180, 0, 0).In(leaf),
            new Model("Rotor", 0, -0.1f, 0)
                { Enumerable.Range(0, 4).Select(i => (Of(frond, 0.14f, 1, 1) with { Rotation = Turn.Yaw(i * 90) * Turn.Euler(84, 0, 90) }).In(leaf)) },
            new Model("Head", 0, 0.8f, 0) { Sphere(0.86f, 10).At(0, 0.1f, 0).In(Paint.Yellow),
                Both(Capsule(0.12f, 0.5f).At(0.28f, 0.26f, 0.78f).Turned(0, 0, 20).In(Paint.Dark)), Capsule(0.1f, 0.6f).At(0, -0.14f, 0.84f).Turned(0, 0, 90)
                    .In(Paint.Dark) },
            Enumerable.Range(0, Petals).Select(i => new Model(petals[i], Turn.Direction(i * 60) * 0.66f + new Vector3(0, 0.3f, 0),
                new Vector3(0, i * 60, 0)) { Of(blade, 0.3f, 1, 1).Turned(0, 90, 0).In(petal), Of(blade, 0.2f, 0.7f, 0.7f).At(0, 0.3f, -0.1f).Turned(0, 90, 0)
                    .In(inside) }),
        },
    };

    /// <summary>
    /// The keys drop the body from the flying height to 0.2 below its rest and let it hop to 0.3
    /// before it settles. Open moves only the petals, so the two don't compete for a joint.
    /// </summary>
    static readonly Clip drop = new Clip(0.5f, Open)
        .Shift("Body", (0, 0, Height, 0), (0.22f, 0, -0.2f, 0), (0.34f, 0, 0.3f, 0), (0.5f, 0, 0, 0))
        .Stretch("Body", (0, 0.8f, 1.3f, 0.8f), (0.22f, 1.3f, 0.7f, 1.3f), (0.5f, 1, 1, 1));

    /// <summary>
    /// Ends at Height, which is where Fly begins, because its sine is 0 at the start of the loop.
    /// </summary>
    static readonly Clip rise = new Clip(0.6f).Shift("Body", (0, 0, 0, 0), (0.15f, 0, -0.3f, 0), (0.6f, 0, Height, 0))
        .Stretch("Body", (0, 1, 1, 1), (0.15f, 1.2f, 0.7f, 1.2f), (0.35f, 0.8f, 1.3f, 0.8f), (0.6f, 1, 1, 1));

    /// <summary>Open and leaning back, all knives up.</summary>
    static readonly Clip windUp = new(0.6f, pose =>
    {
        Spread(pose, 30 + 10 * MathF.Sin(40 * pose.Time));
        pose.Turn("Body", 0, -80 * pose.Part, 0);
    });

    /// <summary>Twice around with everything that it has.</summary>
    static readonly Clip slash = new(0.5f, pose =>
    {
        Spread(pose, 88);
        // Takes over at -80, where the wind-up ends. The factor 1.6 completes the turn at part
        // 0.625, after about 0.31 seconds, and -80 + 800 = 720 is two whole turns, so the body
        // faces front for the rest.
        pose.Turn("Body", 0, -80 + 800 * MathF.Min(1, pose.Part * 1.6f), 0);
        pose.Stretch("Body", 1.2f, 0.9f, 1.2f);
    });

    static readonly Clip spit = new Clip(0.4f).Stretch("Head", (0, 1, 1, 1), (0.1f, 1.3f, 1.3f, 1.3f), (0.4f, 1, 1, 1));

    static readonly Clip wilt = new Clip(1, pose => Spread(pose, 60 + 60 * pose.Part))
        .Turn("Body", (0, 0, 0, 0), (0.3f, 10, 0, 20), (0.7f, 0, 40, 70), (1, 0, 44, 74))
        .Shift("Body", (0, 0, 0, 0), (0.7f, 0, -0.2f, 0));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, Sway) { IsLoop = true }, windUp, wilt, [("Fly Forward", new Clip(1, Fly) { IsLoop = true })],
        [("SpawnToGround", drop), ("FlyUp", rise), ("SlashAttack", slash), ("Projectile Attack", spit)]);

    public static readonly Template Template = new("Bud Look", () => new SceneObject("Bud", new Figure(model), new Animator(moves)));

    /// <summary>Closed at 0, flat like a plate at 90.</summary>
    static void Spread(Pose pose, float angle)
    {
        // The 20 degrees taken off let closed petals lean inwards: 0 becomes -20, and 90 becomes
        // 70.
        foreach (var joint in petals) pose.Turn(joint, angle - 20, 0, 0);
    }

    static void Open(Pose pose) => Spread(pose, 70 * pose.Part);

    static void Sway(Pose pose)
    {
        var beat = MathF.Tau * pose.Part;
        Spread(pose, 48 + 5 * MathF.Sin(beat));
        pose.Turn("Body", 4 * MathF.Sin(beat), 0, 5 * MathF.Cos(beat));
    }

    static void Fly(Pose pose)
    {
        EnemyMoves.Hover(pose);
        Spread(pose, 4);
        pose.Shift("Body", 0, Height + 0.4f * MathF.Sin(MathF.Tau * pose.Part), 0);
        // Four whole turns in each loop, so the leaves are back in place when it starts again.
        pose.Turn("Rotor", 0, 1440 * pose.Part, 0);
    }
}
