/*
 * Builds the robot that leads to the loot bots, balancing on one wheel. Its idle derives body,
 * wheel and arm from one sine, so they stay in step without keys. Template's factory makes the
 * component and calls Build, which gives Stand the look and two offers and then hangs a
 * notification badge above the robot. It extends VendorBot directly and so supplies no greeting
 * term.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>Opens loot bots for a living. It rolls on one wheel and keeps its goggles on.</summary>
public sealed class MechanicBot : VendorBot
{
    static readonly Model model = new("Mechanic Bot")
    {
        new Model("Body", 0, 1, 0)
        {
            // The cylinder is laid on its side, so its axle runs along x and a turn round x rolls
            // it. The six-sided hubs make that roll visible.
            new Model("Wheel") { Cylinder(0.96f, 0.7f, soft: 0.25f, sides: 16).Turned(0, 0, 90).In(Paint.Frame),
                Both(Cylinder(0.5f, 0.1f, sides: 6).At(0.36f, 0, 0).Turned(0, 0, 90).In(Paint.GreenLight)) },
            Both(Box(0.24f, 1.6f, 0.5f, 0.3f).At(0.56f, 0.5f, 0).In(Paint.Steel)),
            Box(2, 1.6f, 1.6f, 0.25f, 0.86f).At(0, 1.9f, 0).In(Paint.Green), Ring(1.14f, 0.34f, 0.8f, 12).At(0, 1.34f, 0).In(Paint.Orange),
            Both(Box(0.5f, 0.6f, 0.4f, 0.2f).At(0.6f, 1.24f, 0.86f).In(Paint.Orange)), Cylinder(0.07f, 0.8f, sides: 6).At(0.6f, 1.7f, 0.9f).In(Paint.Steel),
            Cylinder(0.14f, 0.4f, sides: 6).At(-0.6f, 1.66f, 0.9f).In(Paint.Red),
            new Model("Head", 0, 3.1f, 0)
            {
                Sphere(0.84f, 12).In(Paint.Shell), Ring(0.88f, 0.3f, 0.9f, 14).At(0, 0.14f, 0).Turned(-6, 0, 0).In(Paint.Frame),
                Both(Cylinder(0.42f, 0.34f, sides: 12).At(0.42f, 0.14f, 0.74f).Turned(90, 0, 0).In(Paint.Orange),
                    Cylinder(0.3f, 0.1f, sides: 12).At(0.42f, 0.14f, 0.92f).Turned(90, 0, 0).In(Paint.GreenLight)),
                Dome(0.86f, 0.5f).At(0, 0.36f, 0).In(Paint.Green), Box(1.2f, 0.12f, 0.7f, 0.3f).At(0, 0.42f, 0.8f).In(Paint.Green),
            },
            new Model("Arm_Right", 1.2f, 2.2f, 0)
            {
                Sphere(0.3f, 8).In(Paint.Frame), Capsule(0.18f, 1.2f).At(0.1f, -0.5f, 0.1f).In(Paint.Steel),
                Sphere(0.3f, 8).At(0.2f, -1.16f, 0.16f).In(Paint.Orange),
                Box(0.16f, 0.26f, 1.6f).At(0.2f, -1.16f, 0.9f).In(Paint.Steel), Ring(0.44f, 0.22f, 0.5f, 6).At(0.2f, -1.16f, 1.9f).In(Paint.Steel),
            },
            new Model("Arm_Left", -1.2f, 2.2f, 0) { Sphere(0.3f, 8).In(Paint.Frame), Capsule(0.18f, 1.2f).At(-0.1f, -0.5f, 0.1f).In(Paint.Steel),
                Sphere(0.3f, 8).At(-0.14f, -1.1f, 0.16f).In(Paint.Orange) },
        },
    };

    /// <summary>There and back, since one wheel does not stand.</summary>
    static readonly Clip idle = new Clip(2.6f, pose =>
    {
        // Goes from 0 to 1, to -1 and back to 0 in one loop, so the robot ends where it began.
        var swing = MathF.Sin(MathF.Tau * pose.Part);
        pose.Shift("Body", 0, 0, 0.5f * swing);
        // The lean follows the cosine, which is the speed of the sine: 9 degrees forward while it
        // passes the middle, upright at either end where it turns round, and 9 degrees back on the
        // return.
        pose.Turn("Body", 9 * MathF.Cos(MathF.Tau * pose.Part), 0, 2 * swing);
        // Matched to the travel: 32 degrees on a radius of 0.96 is an arc of about 0.54, close to
        // the 0.5 that the body moves, so the wheel seems to roll and not to slide. Change one and
        // the other must follow.
        pose.Turn("Wheel", 32 * swing, 0, 0);
        // The free arm swings against the movement, as if to keep the balance.
        pose.Turn("Arm_Left", -24 * swing, 0, -20);
    }) { IsLoop = true };

    static readonly RobotLook look = new(model, idle) { Voice = "mechanic_bot", Light = Paint.GreenLight };

    public static readonly Template Template = new("Mechanic Robot", () => new MechanicBot { Name = "Rattle" }.Build());

    public void Talk() => StartRoutine(Say("lootbots_l_1", "lootbots_l_2"));

    public void OpenInterface() => ViewManager.instance.ChangeView(viewName.lootBotView);

    /// <summary>
    /// The badge is given a test and not a result, so that it can ask again later. It is placed by
    /// look.Height, which this look leaves at its default.
    /// </summary>
    SceneObject Build() => Stand(look, Offer(nameof(viewName.lootBotView), Icons.LootBot, OpenInterface), Offer("Talk", Icons.Talk, Talk))
        .With(new CustomUINotification(badges => badges.HasBotNotification).BuildOver(look.Height));
}
