/*
 * Puts together the pink robot that opens the pet view, with a small pet circling it. The static
 * fields build on one another: the surfaces colour the model, and model and clip go into the look.
 * Template calls Build when a robot is wanted, which hands the look, the view and a Talk offer to
 * Stand.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>Round, soft and followed everywhere by something that is smaller and rounder.</summary>
public sealed class PetsBot : VendorBot
{
    static readonly Surface pink = Paint.Lined("#FF7FB4"), blush = Paint.Light("#FF7FC8");

    static readonly Model model = new("Pets Bot")
    {
        new Model("Body", 0, 1.6f, 0)
        {
            // RobotLook finds joints by name: its greeting hops "Body" and waves "Arm_Right", and
            // "Head" is the face that turns, so these names have to stay.
            Sphere(1.56f, 16).In(pink), Sphere(1.2f, 14).At(0, -0.1f, 0.5f).In(Paint.Shell),
            Both(Capsule(0.4f, 1.1f).At(0.7f, -1.2f, 0.5f).Turned(90, 12, 0).In(pink), Cylinder(0.26f, 0.08f).At(0.78f, -1.2f, 1.1f).Turned(90, 0, 0)
                .In(blush)),
            new Model("Head", 0, 2, 0.1f)
            {
                Sphere(1.1f, 14).In(pink), Box(1.5f, 0.8f, 0.5f, 0.4f).At(0, 0, 0.84f).In(Paint.Dark),
                Both(Capsule(0.16f, 0.5f).At(0.34f, 0.04f, 1.08f).In(blush)),
                Both(Cone(0.44f, 0.9f, 5).At(0.66f, 1.04f, 0).Turned(0, 0, -20).In(pink), Cone(0.24f, 0.5f, 5).At(0.66f, 1, 0.2f).Turned(0, 0, -20)
                    .In(Paint.Shell)),
            },
            new Model("Arm_Right", 1.5f, 0.5f, 0.2f) { Capsule(0.32f, 1.3f).At(0.1f, -0.4f, 0.1f).Turned(0, 0, 20).In(pink) },
            new Model("Arm_Left", -1.5f, 0.5f, 0.2f) { Capsule(0.32f, 1.3f).At(-0.1f, -0.4f, 0.1f).Turned(0, 0, -20).In(pink) },
        },
        new Model("Orbit", 0, 3.4f, 0)
        {
            new Model("Pet", 2, 0, 0)
            {
                Sphere(0.5f, 10).In(Paint.Yellow), Box(0.62f, 0.3f, 0.2f, 0.3f).At(0, 0.06f, 0.4f).In(Paint.Dark),
                Both(Cylinder(0.08f, 0.1f, sides: 8).At(0.14f, 0.06f, 0.52f).Turned(90, 0, 0).In(Paint.CyanLight)),
                Both(Cone(0.16f, 0.36f, 4).At(0.26f, 0.48f, 0).Turned(0, 0, -20).In(Paint.Yellow)), Cone(0.24f, 0.5f, 6).At(0, -0.6f, 0).Turned(180, 0, 0)
                    .In(Paint.CyanLight),
            },
        },
    };

    /// <summary>
    /// Each wave runs a whole number of times per loop, so the last pose meets the first without a
    /// jerk. Breathing runs three times in a length of 6, once every 2.
    /// </summary>
    static readonly Clip idle = new Clip(6, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // Width and depth swell while the height shrinks, 1.03 against 0.97 at the peak, so the
        // body looks squeezed and not merely scaled.
        pose.Stretch("Body", 1 + 0.03f * MathF.Sin(round * 3), 1 - 0.03f * MathF.Sin(round * 3), 1 + 0.03f * MathF.Sin(round * 3));
        pose.Turn("Body", 0, 0, 5 * MathF.Sin(round));
        // "Pet" sits 2 units from the middle of "Orbit", so turning the parent carries it round;
        // "Orbit" is no child of "Body" and does not tilt with it.
        pose.Turn("Orbit", 0, -360 * pose.Part, 0);
        pose.Shift("Pet", 0, 0.7f * MathF.Sin(round * 3), 0);
    }) { IsLoop = true };

    internal static readonly RobotLook look = new(model, idle) { Voice = "pets_bot", Light = blush };

    public static readonly Template Template = new("Pets Robot", () => new PetsBot { Name = "Nuzzle" }.Build());

    public void Talk() => StartRoutine(Say("pets_bot_1", "pets_bot_2", "pets_bot_3"));

    SceneObject Build() => Stand(look, viewName.petView, Icons.Paw, Offer("Talk", Icons.Talk, Talk));
}
