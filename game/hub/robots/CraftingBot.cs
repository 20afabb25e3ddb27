/*
 * Builds the robot that opens the crafting view, with an idle in which three pieces fly in a
 * circle between its hands. The clip is computed from the part of the loop that has passed, so no
 * piece keeps a state of its own. Template's factory makes the component and calls Build, which
 * gives the look, the view and a talk offer to the inherited Stand.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>A gear with a face in the middle, which keeps three unfinished things in the air and finishes none.</summary>
public sealed class CraftingBot : VendorBot
{
    static readonly Model model = new("Crafting Bot")
    {
        Cylinder(1.3f, 0.4f, 0.8f).At(0, 0.24f, 0).In(Paint.Frame),
        Cylinder(0.3f, 1.6f).At(0, 1, 0).In(Paint.Steel),
        new Model("Body", 0, 2.9f, 0)
        {
            new Model("Gear", 0, 0, -0.2f)
            {
                // The teeth stand 45 degrees apart and each is turned by its own angle to point
                // outward: tooth 2 sits at x 1.74, y 0, turned by -90.
                Ring(1.6f, 0.8f, 0.66f, 16).Turned(90, 0, 0).In(Paint.Teal),
                Enumerable.Range(0, 8).Select(i => Box(0.7f, 0.6f, 0.7f, 0.15f, 0.7f)
                    .At(MathF.Sin(i * MathF.PI / 4) * 1.74f, MathF.Cos(i * MathF.PI / 4) * 1.74f, 0).Turned(0, 0, -i * 45).In(Paint.Teal)),
            },
            new Model("Head", 0, 0, 0.1f)
            {
                Sphere(1.04f, 14).In(Paint.Shell), Cylinder(0.7f, 0.3f, sides: 14).At(0, 0, 0.84f).Turned(90, 0, 0).In(Paint.Dark),
                Both(Capsule(0.13f, 0.44f).At(0.26f, 0.06f, 1).In(Paint.GreenLight)), Box(0.4f, 0.08f, 0.1f, 0).At(0, -0.34f, 1).In(Paint.GreenLight),
            },
            new Model("Arm_Right", 1.9f, -0.9f, 0.3f) { Capsule(0.2f, 1.1f).At(0, 0.1f, 0.4f).Turned(60, 0, 0).In(Paint.Steel),
                Cylinder(0.5f, 0.16f, 1.2f).At(0, 0.4f, 0.9f).In(Paint.Frame) },
            new Model("Arm_Left", -1.9f, -0.9f, 0.3f) { Capsule(0.2f, 1.1f).At(0, 0.1f, 0.4f).Turned(60, 0, 0).In(Paint.Steel),
                Cylinder(0.5f, 0.16f, 1.2f).At(0, 0.4f, 0.9f).In(Paint.Frame) },
            new Model("Piece 1", 0, 0, 1.2f) { Box(0.6f, 0.6f, 0.6f).In(Paint.Orange) },
            new Model("Piece 2", 0, 0, 1.2f) { Ring(0.42f, 0.3f, 0.5f, 8).Turned(90, 0, 0).In(Paint.Yellow) },
            new Model("Piece 3", 0, 0, 1.2f) { Cone(0.4f, 0.7f, 5).In(Paint.VioletLight) },
        },
    };

    /// <summary>
    /// These must match the part names in the model. The index sets how far ahead a piece is, in
    /// thirds of the loop, so a fourth piece would fly on top of the first unless the 3 changes
    /// too.
    /// </summary>
    static readonly Handle[] pieces = ["Piece 1", "Piece 2", "Piece 3"];

    static readonly Clip idle = new Clip(3, pose =>
    {
        // This comes to 90 degrees a loop, which is two of the eight teeth, so the gear looks the
        // same at the end as at the start and the loop shows no jump.
        pose.Turn("Gear", 0, 0, 360 * pose.Part / 8 * 2);
        for (var i = 0; i < pieces.Length; i++)
        {
            // Across high up in an arc, and back low from hand to hand.
            var part = (pose.Part + i / 3f) % 1;
            // The flight across takes 70% of the loop and the way back 30%. Halfway over, at part
            // 0.35, across is 0.5 and the piece is at height 2.94; halfway back, at 0.85, it is at
            // -0.03. The height term is zero at both hands, so the change from 3.6 to 0.3 causes
            // no jump.
            var (across, high) = part < 0.7f ? (part / 0.7f, 3.6f) : ((1 - part) / 0.3f, 0.3f);
            pose.Shift(pieces[i], -1.9f + 3.8f * across, -0.3f + high * 4 * across * (1 - across) * 0.9f, 0);
            pose.Turn(pieces[i], 0, 360 * part, 360 * part);
        }
    }) { IsLoop = true };

    internal static readonly RobotLook look = new(model, idle) { Voice = "crafting_bot", Light = Paint.GreenLight };

    public static readonly Template Template = new("Crafting Robot", () => new CraftingBot { Name = "Fidget" }.Build());

    public void Talk() => StartRoutine(Say("crafting_bot_1", "crafting_bot_2"));

    SceneObject Build() => Stand(look, viewName.craftingView, Icons.Hammer, Offer("Talk", Icons.Talk, Talk));
}
