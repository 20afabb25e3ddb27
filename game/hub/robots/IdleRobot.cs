using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Somebody who came to the base on business, has forgotten which, and likes it here.</summary>
static class IdleRobot
{
    const float Height = 5.4f;

    static readonly Model model = new Model("Idle Robot")
    {
        Both(Box(0.5f, 0.3f, 0.9f, 0.3f).At(0.44f, 0.16f, 0.14f).In(Paint.Frame), Cylinder(0.16f, 0.8f, sides: 8).At(0.44f, 0.6f, 0).In(Paint.Steel)),
        new Model("Body", 0, 0.9f, 0)
        {
            Box(1.7f, 1.7f, 1.2f, 0.25f).At(0, 0.9f, 0).In(Paint.Teal), Box(1, 0.7f, 0.2f, 0.2f).At(0, 0.8f, 0.6f).In(Paint.Shell), Cylinder(0.18f, 0.1f).At(0.2f, 0.86f, 0.74f).Turned(90, 0, 0).In(Paint.Red),
            Both(Capsule(0.16f, 1.1f).At(1, 0.8f, 0.1f).Turned(0, 0, 12).In(Paint.Steel)), Box(0.9f, 0.8f, 0.4f, 0.2f).At(1.26f, -0.2f, 0.1f).In(Paint.Orange), Ring(0.26f, 0.1f, 0.6f, 8).At(1.26f, 0.26f, 0.1f).Turned(90, 0, 0).In(Paint.Frame),
            new Model("Head", 0, 2.3f, 0)
            {
                Cylinder(0.7f, 0.9f, 0.8f).In(Paint.Shell), Box(1, 0.4f, 0.4f, 0.3f).At(0, 0.04f, 0.5f).In(Paint.Dark), Both(Box(0.26f, 0.1f, 0.1f, 0).At(0.24f, 0.02f, 0.72f).In(Paint.GreenLight)),
                Cylinder(0.05f, 0.9f, sides: 6).At(0.3f, 0.8f, 0).Turned(0, 0, -16).In(Paint.Steel), Cone(0.9f, 0.5f, 12).At(0, 0.66f, 0).In(Paint.Yellow),
            },
        },
    }.Merge();

    static readonly Clip idle = new(7, pose =>
    {
        var round = MathF.Tau * pose.Part;
        pose.Turn("Body", 0, 0, 4 * MathF.Sin(round * 2));
        pose.Turn("Head", 8 * MathF.Sin(round), 34 * MathF.Sin(round), 6 * MathF.Sin(round * 3));
    });

    public static readonly Template Template = new("Idle Robot", () =>
    {
        var robot = new NPCBot { dialogueList = [.. Enumerable.Range(1, 8).Select(line => $"idle_bot_{line}")] };
        var built = new SceneObject("Idle Robot", new Figure(model), new SceneryMotion(idle), new CapsuleCollider { Radius = 1.1f, Height = 8, Centre = new(0, 3, 0) }, Obstacle.Round(1.1f), robot);
        robot.npcText = NPCText.Bubble(built, Height);
        return built;
    });
}
