/*
 * Builds a vendor robot whose pad offers two actions: opening the vehicle panel and talking.
 * Template makes a new bot, and Build passes the shared look and both actions to the base class,
 * which fills in the pad that its OnStart subscribes to. Model and clip are shared by all bots,
 * while lineNumber belongs to one.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>Half engine, half opinion. It tells its story once.</summary>
public sealed class VehiclesBot : VendorBot
{
    /// <summary>
    /// The idle clip finds Body, Steering and Pipes by these names; rename a part in both places.
    /// </summary>
    static readonly Model model = new("Vehicles Bot")
    {
        Both(Box(0.9f, 1.1f, 3, 0.35f).At(1.2f, 0.6f, 0).In(Paint.Frame), Cylinder(0.4f, 1, sides: 10).At(1.2f, 0.56f, 0.9f).Turned(0, 0, 90).In(Paint.Orange),
            Cylinder(0.4f, 1, sides: 10).At(1.2f, 0.56f, -0.9f).Turned(0, 0, 90).In(Paint.Orange)),
        new Model("Body", 0, 1.2f, 0)
        {
            Box(2.2f, 1.3f, 2.2f, 0.2f, 0.9f).At(0, 0.7f, 0).In(Paint.Red), Box(1.5f, 0.7f, 0.3f, 0.2f).At(0, 0.66f, 1.1f).In(Paint.Frame),
            Enumerable.Range(-2, 5).Select(i => Box(0.12f, 0.56f, 0.1f, 0).At(i * 0.27f, 0.66f, 1.28f).In(Paint.OrangeLight)),
            Both(Cylinder(0.26f, 0.2f, sides: 10).At(0.9f, 1.06f, 1.06f).Turned(90, 0, 0).In(Paint.OrangeLight)),
            new Model("Pipes", 0, 1.4f, -0.9f)
                { Both(Cylinder(0.22f, 1.7f, 1.2f, sides: 8).At(0.7f, 0.6f, 0).Turned(-14, 0, 0).In(Paint.Steel),
                Cylinder(0.16f, 0.1f, sides: 8).At(0.7f, 1.44f, -0.2f).Turned(-14, 0, 0).In(Paint.OrangeLight)) },
            new Model("Head", 0, 2.1f, 0.1f)
            {
                Sphere(0.96f, 14).In(Paint.Red), Box(0.3f, 0.2f, 1.9f, 0.3f).At(0, 0.88f, 0).In(Paint.Shell),
                Box(1.5f, 0.6f, 0.6f, 0.36f).At(0, 0.1f, 0.66f).In(Paint.Dark),
                Both(Box(0.44f, 0.16f, 0.1f, 0).At(0.32f, 0.14f, 0.98f).Turned(0, 0, 10).In(Paint.OrangeLight)),
                Box(1.1f, 0.24f, 0.3f, 0.3f).At(0, -0.46f, 0.76f).In(Paint.Shell),
            },
            new Model("Arm_Right", 1.3f, 1.1f, 0.2f) { Sphere(0.36f, 8).In(Paint.Frame), Capsule(0.24f, 1.3f).At(0.16f, -0.4f, 0.2f).In(Paint.Steel),
                Sphere(0.36f, 8).At(0.2f, -1, 0.3f).In(Paint.Red) },
            new Model("Arm_Left", -1.3f, 1.1f, 0.2f)
            {
                Sphere(0.36f, 8).In(Paint.Frame), Capsule(0.24f, 1.3f).At(-0.1f, 0, 0.6f).Turned(80, 0, 0).In(Paint.Steel),
                new Model("Steering", -0.1f, 0.2f, 1.3f) { Ring(0.6f, 0.18f, 0.76f, 14).Turned(70, 0, 0).In(Paint.Frame),
                    Box(1, 0.14f, 0.14f).Turned(70, 0, 0).In(Paint.Steel) },
            },
        },
    };

    /// <summary>The engine runs, and now and then it takes a bend that only it can see.</summary>
    static readonly Clip idle = new Clip(4, pose =>
    {
        var round = MathF.Tau * pose.Part;
        // Squares the sine but keeps its sign, so the bend eases through zero. An eighth into the
        // clip the sine is 0.707 and the bend 0.5: the body leans by -3 degrees, the wheel turns
        // by 35.
        var bend = MathF.Sin(round) * MathF.Abs(MathF.Sin(round));
        // Only a whole number of shakes, here 36 in 4 seconds, lets the loop close without a jump.
        pose.Shift("Body", 0, 0.04f * MathF.Sin(round * 36), 0);
        pose.Turn("Body", 0, 0, -6 * bend);
        pose.Turn("Steering", 0, 0, 70 * bend);
        pose.Stretch("Pipes", 1, 1 + 0.05f * MathF.Sin(round * 36), 1);
    }) { IsLoop = true };

    /// <summary>
    /// Static fields are set from top to bottom, so model and idle must stay above this one.
    /// </summary>
    internal static readonly RobotLook look = new(model, idle) { Voice = "vehicles_bot", Light = Paint.OrangeLight };

    public static readonly Template Template = new("Vehicles Robot", () => new VehiclesBot { Name = "Torque" }.Build());

    /// <summary>Which talk comes next. It forgets with the scene.</summary>
    public int lineNumber;

    public void Talk()
    {
        StartRoutine(lineNumber == 0 ? Say("vehicle_bot_1", "vehicle_bot_2") : Say("vehicle_bot_3"));
        // Moves on as soon as the talk starts, not when it has been read; every later press gets
        // the third line.
        lineNumber = 1;
    }

    /// <summary>It knows who rides what.</summary>
    static void OpenHangar() => VehiclePanel.OpenWithFocus(VehicleManager.serverData.vehicleID);

    /// <summary>
    /// The view lends only its name as a title. OpenHangar does the opening and reads the vehicle
    /// ID at the press.
    /// </summary>
    SceneObject Build() => Stand(look, Offer(nameof(viewName.vehicleView), Icons.Vehicle, OpenHangar), Offer("Talk", Icons.Talk, Talk));
}
