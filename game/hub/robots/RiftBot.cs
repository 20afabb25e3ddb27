/*
 * Builds the robot that opens the rift entry view: an eye floating inside two rings that turn on
 * their own. Model and clip make up the look, and Build passes it to Stand with the view and a
 * Talk offer. The fields have to keep their order, since static initializers run from top to
 * bottom and look reads the two above it.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>An eye within rings. It sends others into operations, and has never been in one.</summary>
public sealed class RiftBot : GreetingBot
{
    /// <summary>
    /// There is no "Arm_Right", so the greeting is only the hop of "Body". The four blocks of
    /// "Outer" sit on a circle of 2.1, each turned to follow it: i = 1 lands at (2.1, 0), turned by
    /// -90 degrees.
    /// </summary>
    static readonly Model model = new("Rift Bot")
    {
        Cylinder(1, 0.3f, 0.8f, sides: 14).At(0, 0.2f, 0).In(Paint.Frame), Cone(0.5f, 0.8f, 10).At(0, 0.7f, 0).In(Paint.CyanLight),
        new Model("Body", 0, 3.4f, 0)
        {
            new Model("Outer") { Ring(2.2f, 0.44f, 0.88f, 28).Turned(90, 0, 0).In(Paint.Shell),
                Enumerable.Range(0, 4).Select(i => Box(0.7f, 0.5f, 0.6f, 0.2f).At(MathF.Sin(i * MathF.PI / 2) * 2.1f, MathF.Cos(i * MathF.PI / 2) * 2.1f, 0)
                .Turned(0, 0, -i * 90).In(Paint.Blue)) },
            new Model("Inner") { Ring(1.72f, 0.34f, 0.88f, 24).In(Paint.Blue), Both(Box(0.4f, 0.44f, 0.5f, 0.2f).At(1.62f, 0, 0).In(Paint.CyanLight)) },
            new Model("Head")
            {
                Sphere(1.1f, 16).In(Paint.Shell), Cylinder(0.8f, 0.3f, sides: 16).At(0, 0, 0.86f).Turned(90, 0, 0).In(Paint.Dark),
                Cylinder(0.5f, 0.2f, sides: 16).At(0, 0, 1).Turned(90, 0, 0).In(Paint.CyanLight),
                Cylinder(0.2f, 0.2f, sides: 10).At(0, 0, 1.08f).Turned(90, 0, 0).In(Paint.Dark),
                Box(1.5f, 0.3f, 0.6f, 0.3f).At(0, 0.76f, 0.66f).Turned(24, 0, 0).In(Paint.Blue),
            },
        },
    };

    static readonly Clip idle = new Clip(8, pose =>
    {
        var round = MathF.Tau * pose.Part;
        pose.Shift("Body", 0, 0.24f * MathF.Sin(round * 3), 0);
        // One full turn per loop ends where it began; the tilts are sines and return to 0 as well.
        // "Head" is left out, as its turning belongs to the gaze.
        pose.Turn("Outer", 14 * MathF.Sin(round), 0, 360 * pose.Part);
        pose.Turn("Inner", 0, -360 * pose.Part, 30 * MathF.Sin(round * 2));
    }) { IsLoop = true };

    static readonly RobotLook look = new(model, idle) { Voice = "rift_bot" };

    public static readonly Template Template = new("Rift Robot", () => new RiftBot { Name = "Overlook" }.Build());

    protected override string Hello => "operations_hello";

    public void Talk() => StartRoutine(Say("operations_l_1"));

    SceneObject Build() => Stand(look, viewName.riftEntryView, Icons.Map, Offer("Talk", Icons.Talk, Talk));
}
