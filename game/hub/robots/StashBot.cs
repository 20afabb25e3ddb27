/*
 * Builds the walking safe that opens the stash view and can be talked to. The model's named joints
 * are moved by the idle clip, and both go into the look that Build hands to Stand together with
 * the Talk offer. Joint names tie the parts together: a name changed in the model has to change in
 * the clip too.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>A safe on short legs. Its face looks out at the top, as far as the lid allows.</summary>
public sealed class StashBot : GreetingBot
{
    /// <summary>
    /// "Lid" belongs to "Head" and ducks with it. The wheel's three bars run through its middle at
    /// 0, 60 and 120 degrees, which makes six spokes.
    /// </summary>
    static readonly Model model = new("Stash Bot")
    {
        Both(Cylinder(0.4f, 0.9f).At(0.8f, 0.45f, 0).In(Paint.Frame), Box(0.9f, 0.3f, 1.3f, 0.3f).At(0.8f, 0.2f, 0.16f).In(Paint.Steel)),
        new Model("Body", 0, 0.8f, 0)
        {
            Box(3.1f, 2.7f, 2.3f, 0.1f).At(0, 1.4f, 0).In(Paint.Blue),
            Box(3.3f, 0.34f, 2.5f, 0.2f).At(0, 0.2f, 0).In(Paint.Frame),
            Box(2.5f, 2, 0.2f, 0.2f).At(0, 1.44f, 1.14f).In(Paint.Shell),
            Both(Cylinder(0.16f, 0.5f, sides: 8).At(1.26f, 2, 1.2f).In(Paint.Steel), Cylinder(0.16f, 0.5f, sides: 8).At(1.26f, 0.9f, 1.2f).In(Paint.Steel)),
            new Model("Wheel", 0, 1.44f, 1.34f)
            {
                Ring(0.72f, 0.2f, 0.76f, 16).Turned(90, 0, 0).In(Paint.Yellow),
                Enumerable.Range(0, 3).Select(i => Box(1.3f, 0.16f, 0.16f, 0.2f).Turned(0, 0, i * 60).In(Paint.Yellow)),
                Cylinder(0.22f, 0.3f, sides: 8).Turned(90, 0, 0).In(Paint.CyanLight),
            },
            new Model("Head", 0, 3, 0)
            {
                Box(2, 0.9f, 1.5f, 0.25f).In(Paint.Frame),
                Box(1.7f, 0.56f, 0.2f, 0.3f).At(0, 0, 0.72f).In(Paint.Dark),
                Both(Box(0.34f, 0.26f, 0.1f, 0.2f).At(0.42f, 0, 0.82f).In(Paint.CyanLight)),
                new Model("Lid", 0, 0.42f, -0.7f) { Box(3.2f, 0.3f, 2.4f, 0.25f).At(0, 0.16f, 0.76f).In(Paint.Blue),
                    Box(0.9f, 0.2f, 0.3f, 0.3f).At(0, 0.4f, 0.76f).In(Paint.Steel) },
            },
            new Model("Arm_Right", 1.7f, 1.9f, 0) { Sphere(0.34f, 8).In(Paint.Frame), Capsule(0.2f, 1.3f).At(0.1f, -0.6f, 0.1f).In(Paint.Steel),
                Sphere(0.36f, 8).At(0.14f, -1.2f, 0.14f).In(Paint.Blue) },
            new Model("Arm_Left", -1.7f, 1.9f, 0) { Sphere(0.34f, 8).In(Paint.Frame), Capsule(0.2f, 1.3f).At(-0.1f, -0.6f, 0.1f).In(Paint.Steel),
                Sphere(0.36f, 8).At(-0.14f, -1.2f, 0.14f).In(Paint.Blue) },
        },
    };

    /// <summary>It tries the lock, and ducks to see whether anybody has noticed.</summary>
    static readonly Clip idle = new Clip(5, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // Sine times its own size eases the wheel through the middle and keeps the direction,
        // which a plain square would lose: a sine of 0.5 gives 32.5 degrees, not 65.
        pose.Turn("Wheel", 0, 0, 130 * MathF.Sin(round) * MathF.Abs(MathF.Sin(round)));
        // The head only sinks, never rises above its place. At the lowest its middle goes from 3
        // to 2.58, below the top of the safe at 2.75, so the eyes dip behind the edge.
        pose.Shift("Head", 0, -0.42f * MathF.Max(0, MathF.Sin(round * 2 + 2)), 0);
        // The lid swings between -1 and -13 degrees and so never lies quite flat.
        pose.Turn("Lid", -7 - 6 * MathF.Sin(round * 2), 0, 0);
    }) { IsLoop = true };

    static readonly RobotLook look = new(model, idle) { Voice = "stash_bot" };

    public static readonly Template Template = new("Stash Robot", () => new StashBot { Name = "Beep" }.Build());

    protected override string Hello => "stash_hello";

    /// <summary>
    /// The speaker's name is given here apart from the Name set in Template; renaming the robot
    /// means changing both.
    /// </summary>
    public void Talk() => StartRoutine(SayAs("Beep", "stash_l_1", "stash_l_2"));

    SceneObject Build() => Stand(look, viewName.stashView, Icons.Chest, Offer("Talk", Icons.Talk, Talk));
}
