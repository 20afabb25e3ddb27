/*
 * Builds a wandering talker that holds a floating suitcase, as one template without a class of its
 * own. Unlike the vendors it has no Stand to lean on, so the factory puts together figure,
 * animator, collider, obstacle and dialogue itself. The suitcase is made first, because the
 * robot's hand and gaze both aim at its place. The speech bubble comes last, because it needs the
 * finished object.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Somebody who came to the base on business, has forgotten which, and likes it here. The answer may be in the case.</summary>
static class IdleRobot
{
    const float Height = 5.4f;

    static readonly Model model = new Model("Idle Robot")
    {
        Both(Box(0.5f, 0.3f, 0.9f, 0.3f).At(0.44f, 0.16f, 0.14f).In(Paint.Frame), Cylinder(0.16f, 0.8f, sides: 8).At(0.44f, 0.6f, 0).In(Paint.Steel)),
        new Model("Body", 0, 0.9f, 0)
        {
            Box(1.7f, 1.7f, 1.2f, 0.25f).At(0, 0.9f, 0).In(Paint.Teal), Box(1, 0.7f, 0.2f, 0.2f).At(0, 0.8f, 0.6f).In(Paint.Shell),
            Cylinder(0.18f, 0.1f).At(0.2f, 0.86f, 0.74f).Turned(90, 0, 0).In(Paint.Red),
            Arm(HeroSide.Left), Arm(HeroSide.Right),
            new Model("Head", 0, 2.3f, 0)
            {
                Cylinder(0.7f, 0.9f, 0.8f).In(Paint.Shell), Box(1, 0.4f, 0.4f, 0.3f).At(0, 0.04f, 0.5f).In(Paint.Dark),
                Both(Box(0.26f, 0.1f, 0.1f, 0).At(0.24f, 0.02f, 0.72f).In(Paint.GreenLight)),
                Cylinder(0.05f, 0.9f, sides: 6).At(0.3f, 0.8f, 0).Turned(0, 0, -16).In(Paint.Steel), Cone(0.9f, 0.5f, 12).At(0, 0.66f, 0).In(Paint.Yellow),
            },
        },
    }.Merge();

    /// <summary>It hangs below its handle.</summary>
    static readonly Model suitcase = new("Suitcase")
    {
        Ring(0.3f, 0.1f, 0.7f, 10).Turned(90, 0, 0).In(Paint.Frame), Box(1.3f, 0.9f, 0.44f, 0.2f).At(0, -0.68f, 0).In(Paint.Orange),
        Box(1.34f, 0.1f, 0.48f, 0).At(0, -0.5f, 0).In(Paint.Frame),
    };

    /// <summary>
    /// The sines run 1, 2 and 3 whole times in the seven seconds, so the last pose equals the
    /// first. The head looks 34 degrees to either side.
    /// </summary>
    static readonly Clip idle = new(7, pose =>
    {
        var round = MathF.Tau * pose.Part;
        pose.Turn("Body", 0, 0, 4 * MathF.Sin(round * 2));
        pose.Turn("Head", 8 * MathF.Sin(round), 34 * MathF.Sin(round), 6 * MathF.Sin(round * 3));
    });

    static readonly ClipGraph moves = new(new ClipLayer("Body").State("Idle", idle));

    public static readonly Template Template = new("Idle Robot", () =>
    {
        // Makes the terms idle_bot_1 to idle_bot_8; a change in the number of lines must be
        // matched by the translations.
        var robot = new NPCBot { dialogueList = [.. Enumerable.Range(1, 8).Select(line => $"idle_bot_{line}")] };
        // The model's handle lies at its origin, so the hand that reaches for this place meets the
        // handle and not the middle of the case. The hover moves the case, and the hand has a
        // moving target to follow.
        var business = new SceneObject("Suitcase", new Figure(suitcase), new Hover { way = new(0, 0.3f, 0), seconds = 1.7f }).At(new(0, 1.7f, 1.05f));
        // The case is added below the robot, so its position is counted from the robot and the two
        // stay together wherever the robot is put.
        var built = new SceneObject("Idle Robot", new Figure(model), new Animator(moves),
            new IKControl { ikActive = true, rightHandObj = business.Place, lookObj = business.Place },
            new CapsuleCollider { Radius = 1.1f, Height = 8, Centre = new(0, 3, 0) }, Obstacle.Round(1.1f), robot).With(business);
        robot.npcText = NPCText.Bubble(built, Height);
        return built;
    });

    /// <summary>
    /// Forearm and hand are nested, each 0.86 below the joint before it, so a turn of the upper arm
    /// carries both along. The names come from the side and are the same for either arm except for
    /// that.
    /// </summary>
    static Model Arm(HeroSide side) => new($"{side.Arm}", side.X, 1.5f, 0.1f)
    {
        Capsule(0.16f, 1).At(0, -0.42f, 0).In(Paint.Steel),
        new Model($"{side.Forearm}", 0, -0.86f, 0)
            { Capsule(0.17f, 0.9f).At(0, -0.4f, 0).In(Paint.Teal), new Model($"{side.Hand}", 0, -0.86f, 0) { Sphere(0.22f, 8).In(Paint.Frame) } },
    };
}
