/*
 * Builds the robot that sells supplies, with a restless idle worked out from sines. Template's
 * factory makes the component and calls Build, which gives Stand the look and two offers: one
 * opens the supplies through ShopDisplay, the other starts a spoken line. The greeting itself runs
 * in GreetingBot, which needs just the term from here.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>A battery that has never once been empty, and cannot stand still for it.</summary>
public sealed class EnergyBot : GreetingBot
{
    static readonly Surface gold = Paint.Light("#FFC64A");
    /// <summary>
    /// The second three points are the first three with both signs turned, so the bolt is balanced
    /// round its middle and spins in place.
    /// </summary>
    static readonly Mesh bolt = Meshes.Slab(0, (-1.1f, -0.3f), (0.05f, -0.62f), (0, -0.1f), (1.1f, 0.3f), (-0.05f, 0.62f), (0, 0.1f));

    /// <summary>
    /// The six bars stand 1.047 radians, or 60 degrees, apart, and start half a step round.
    /// "Charge" has its origin at the foot of its cylinder, so stretching it moves the top and
    /// leaves the foot in place. The pins of the right hand are mirrored first and moved
    /// afterwards: x 0.1 and -0.1 become 0.5 and 0.3, both below the same hand.
    /// </summary>
    static readonly Model model = new("Energy Bot")
    {
        Both(Cylinder(0.2f, 0.8f, sides: 8).At(0.5f, 0.5f, 0).In(Paint.Steel), Box(0.6f, 0.26f, 1, 0.3f).At(0.54f, 0.16f, 0.14f).In(Paint.Frame)),
        new Model("Body", 0, 0.8f, 0)
        {
            Cylinder(1.16f, 0.6f, sides: 16).At(0, 0.3f, 0).In(Paint.Frame), Cylinder(1.16f, 0.5f, sides: 16).At(0, 3.1f, 0).In(Paint.Yellow),
            Cylinder(0.9f, 2.4f, sides: 14).At(0, 1.7f, 0).In(Paint.Dark),
            Enumerable.Range(0, 6).Select(i => Capsule(0.13f, 2.7f, 6).At(MathF.Sin(i * 1.047f + 0.52f) * 1.06f, 1.7f, MathF.Cos(i * 1.047f + 0.52f) * 1.06f)
                .In(Paint.Steel)),
            new Model("Charge", 0, 0.6f, 0) { Cylinder(1, 2.1f, soft: 0.05f, sides: 14).At(0, 1.05f, 0).In(gold) },
            new Model("Head", 0, 3.7f, 0)
            {
                Cylinder(0.74f, 0.8f, 0.94f, sides: 14).In(Paint.Yellow), Box(1, 0.5f, 0.3f, 0.3f).At(0, 0.02f, 0.6f).In(Paint.Dark),
                Both(Cylinder(0.17f, 0.1f, sides: 10).At(0.25f, 0.03f, 0.77f).Turned(90, 0, 0).In(gold)), Cylinder(0.34f, 0.3f).At(0, 0.5f, 0).In(Paint.Steel),
                new Model("Spark", 0, 1.4f, 0) { Of(bolt, 0.24f, 0.8f, 0.8f).Turned(90, 90, 0).In(gold) },
            },
            new Model("Arm_Right", 1.2f, 2.6f, 0) { Capsule(0.14f, 1.5f, 6).At(0.2f, -0.6f, 0).Turned(0, 0, 14).In(Paint.Frame),
                Box(0.4f, 0.44f, 0.4f).At(0.4f, -1.4f, 0).In(Paint.Yellow),
                Both(Box(0.08f, 0.3f, 0.1f, 0).At(0.1f, 0, 0))
                .Select(pin => (pin with { Position = pin.Position + new Vector3(0.4f, -1.74f, 0) }).In(Paint.Steel)) },
            new Model("Arm_Left", -1.2f, 2.6f, 0) { Capsule(0.14f, 1.5f, 6).At(-0.2f, -0.6f, 0).Turned(0, 0, -14).In(Paint.Frame),
                Box(0.4f, 0.44f, 0.4f).At(-0.4f, -1.4f, 0).In(Paint.Yellow) },
        },
    };

    /// <summary>It shivers with what it has in it, and tips from foot to foot.</summary>
    static readonly Clip idle = new Clip(2, pose =>
    {
        // One full turn a loop. The factors 18, 4 and 8 below are whole numbers, so each wave ends
        // where it began; a broken factor would make the loop jerk.
        var round = MathF.Tau * pose.Part;
        // The absolute value turns four waves into eight hops a loop and keeps the body from
        // sinking below its rest height.
        pose.Shift("Body", 0.03f * MathF.Sin(round * 18), 0.08f * MathF.Abs(MathF.Sin(round * 4)), 0);
        // The same wave as the hops but with its sign kept, so it leans to the other side with
        // each hop.
        pose.Turn("Body", 0, 0, 4 * MathF.Sin(round * 4));
        // The height of the charge runs between 0.44 and 1 of its full size, so it never looks
        // empty.
        pose.Stretch("Charge", 1, 0.72f + 0.28f * MathF.Sin(round), 1);
        pose.Turn("Spark", 0, 360 * pose.Part, 0);
        pose.Turn("Arm_Left", 0, 0, -20 - 14 * MathF.Sin(round * 8));
    }) { IsLoop = true };

    static readonly RobotLook look = new(model, idle) { Voice = "energy_bot", Light = gold, Height = 9.8f };

    public static readonly Template Template = new("Energy Robot", () => new EnergyBot { Name = "Jitter" }.Build());

    protected override string Hello => "energybot_hello";

    public void Talk() => StartRoutine(Say("energybot_l_1"));

    /// <summary>
    /// The offer is keyed by the shop view's name, but what it does is left to OpenSupplies and not
    /// to a plain change of view.
    /// </summary>
    SceneObject Build() => Stand(look, Offer(nameof(viewName.shopView), StatIcons.Energy, ShopDisplay.OpenSupplies), Offer("Talk", Icons.Talk, Talk));
}
