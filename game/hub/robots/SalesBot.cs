/*
 * Builds the bouncing screen that opens the timeline view, with a badge over it while there is a
 * timeline notification. Model and clip form the look, which Template's Build hands to Stand. The
 * look is also read for its Height, so that the badge follows when the sign is moved.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>A screen on springs that sells the season, whatever the season.</summary>
public sealed class SalesBot : GreetingBot
{
    static readonly Surface sky = Paint.Lined("#2BB3FF");

    /// <summary>
    /// "Spring" and "Body" are neighbours, not parent and child: stretching the spring does not
    /// distort the body, but the clip has to lift the body itself.
    /// </summary>
    static readonly Model model = new("Sales Bot")
    {
        Cylinder(1.1f, 0.4f, 0.8f).At(0, 0.24f, 0).In(sky),
        new Model("Spring", 0, 0.4f, 0) { Enumerable.Range(0, 5).Select(i => Ring(0.5f, 0.16f, 0.7f, 12).At(0, 0.16f + i * 0.3f, 0).In(Paint.Steel)),
            Cylinder(0.2f, 1.5f, sides: 8).At(0, 0.74f, 0).In(Paint.Frame) },
        new Model("Body", 0, 1.9f, 0)
        {
            Box(1.6f, 1, 1.1f, 0.25f).At(0, 0.4f, 0).In(sky), Both(Box(0.5f, 0.3f, 0.2f, 0.3f).At(0.3f, 0.64f, 0.6f).Turned(0, 0, -14).In(Paint.VioletLight)),
            new Model("Head", 0, 2.1f, 0)
            {
                Box(3, 2, 1.1f, 0.16f).In(Paint.Shell), Box(2.6f, 1.6f, 0.2f, 0.2f).At(0, 0, 0.5f).In(Paint.Dark),
                Both(Box(0.56f, 0.14f, 0.1f, 0).At(0.6f, 0.4f, 0.62f).Turned(0, 0, -24).In(Paint.CyanLight), Box(0.56f, 0.14f, 0.1f, 0).At(0.98f, 0.4f, 0.62f)
                    .Turned(0, 0, 24).In(Paint.CyanLight)),
                Box(1.3f, 0.34f, 0.1f, 0.2f).At(0, -0.36f, 0.62f).In(Paint.CyanLight),
                Both(Box(0.3f, 0.14f, 0.1f, 0).At(0.7f, -0.2f, 0.62f).Turned(0, 0, 40).In(Paint.CyanLight)),
                Both(Capsule(0.06f, 1.1f, 6).At(0.5f, 1.4f, 0).Turned(0, 0, -30).In(Paint.Steel), Sphere(0.18f, 8).At(0.78f, 1.9f, 0).In(Paint.VioletLight)),
            },
            new Model("Arm_Right", 0.9f, 0.6f, 0) { Capsule(0.18f, 1.3f).At(0.2f, -0.4f, 0).Turned(0, 0, 24).In(Paint.Frame),
                Sphere(0.36f, 8).At(0.44f, -0.96f, 0).In(Paint.Shell) },
            new Model("Arm_Left", -0.9f, 0.6f, 0)
            {
                Capsule(0.18f, 1.1f).At(-0.4f, 0, 0.1f).Turned(0, 0, 70).In(Paint.Frame), Cylinder(0.1f, 1.6f, sides: 6).At(-0.96f, 0.9f, 0.1f).In(Paint.Steel),
                Box(1.3f, 0.9f, 0.14f, 0.2f).At(-0.96f, 1.9f, 0.1f).In(Paint.Yellow), Box(0.9f, 0.14f, 0.2f, 0).At(-0.96f, 2.04f, 0.1f).In(Paint.Red),
                Box(0.6f, 0.14f, 0.2f, 0).At(-0.96f, 1.74f, 0.1f).In(Paint.Red),
            },
        },
    };

    static readonly Clip idle = new Clip(1.8f, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // Two bounces per loop, so one takes 0.9 of the 1.8. Spring and body share this value and
        // have to stay in step.
        var press = MathF.Sin(round * 2);
        pose.Stretch("Spring", 1, 1 + 0.16f * press, 1);
        // The spring's core reaches about 1.49 above its joint, and 16 percent of that is 0.24,
        // just the lift given here. Change one of the two numbers alone and the body parts from
        // the spring or sinks into it.
        pose.Shift("Body", 0, 0.24f * press, 0);
        pose.Turn("Body", 0, 0, 5 * MathF.Sin(round));
        // The added 1 shifts the swing of the placard against the bounce. It starts and ends at
        // about 13.5 degrees, so the loop still closes.
        pose.Turn("Arm_Left", 0, 0, 16 * MathF.Sin(round * 2 + 1));
    }) { IsLoop = true };

    /// <summary>
    /// The balls on the aerials are 1.9 + 2.1 + 1.9 = 5.9 up, about 7.4 at the default Size of
    /// 1.25, so the sign hangs above the usual 8.4.
    /// </summary>
    internal static readonly RobotLook look = new(model, idle) { Voice = "sales_bot", Light = Paint.VioletLight, Height = 9.2f };

    public static readonly Template Template = new("Sales Robot", () => new SalesBot { Name = "Bargle" }.Build());

    protected override string Hello => "sales_hello";

    /// <summary>
    /// It makes no further offer beside its view, unlike the robots that can also talk.
    /// </summary>
    SceneObject Build() => Stand(look, viewName.timelineView, Icons.Gift)
        .With(new CustomUINotification(badges => badges.HasTimelineNotification).BuildOver(look.Height));
}
