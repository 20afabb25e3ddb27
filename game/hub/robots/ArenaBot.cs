/*
 * Builds the robot that leads to the arena and to duels. Template's factory makes the component
 * and calls Build, which hands the shared look and three offers to the inherited Stand. Two of the
 * offers change the view through ViewManager, and the third starts a spoken line as a routine. The
 * greeting runs in GreetingBot, which asks this class for its term and holds back a second
 * greeting while one is running.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>Champion of the arena, by its own count. Mostly shoulders.</summary>
public sealed class ArenaBot : GreetingBot
{
    /// <summary>
    /// Static fields are set from top to bottom, so this must stay above the model that paints with
    /// it, and the model and the clip above look.
    /// </summary>
    static readonly Surface gold = Paint.Lined("#FFC23A");

    /// <summary>
    /// The idle clip finds "Body" and "Arm_Left" by these names, so a part and its keys must be
    /// renamed together. "Shield" sits inside the left arm and moves with it when the arm bumps the
    /// chest. The five belt plates run from x -0.72 to 0.72, with the outer ones 0.2 further back
    /// and turned 24 degrees, which bends the row round the waist.
    /// </summary>
    static readonly Model model = new("Arena Bot")
    {
        Both(Cylinder(0.36f, 1.5f, 0.8f).At(0.6f, 0.9f, 0).In(Paint.Frame), Box(0.8f, 0.9f, 0.9f, 0.2f, 0.8f).At(0.62f, 0.9f, 0.1f).In(gold),
            Box(0.8f, 0.4f, 1.3f, 0.3f).At(0.62f, 0.22f, 0.16f).In(Paint.Red)),
        new Model("Body", 0, 1.7f, 0)
        {
            Cylinder(0.8f, 0.7f).At(0, 0.3f, 0).In(Paint.Frame),
            Enumerable.Range(-2, 5).Select(i => Box(0.36f, 0.9f, 0.2f, 0.2f).At(i * 0.36f, -0.1f, 0.8f - MathF.Abs(i) * 0.1f).Turned(-10, i * 12, 0)
                .In(Paint.Red)),
            Box(2.4f, 1.7f, 1.5f, 0.2f, 1.2f).At(0, 1.36f, 0).In(gold),
            Both(Box(0.9f, 0.7f, 0.3f, 0.3f).At(0.52f, 1.7f, 0.84f).In(Paint.Shell), Dome(0.86f, 0.8f, 10).At(1.66f, 1.84f, 0).Turned(0, 0, -16).In(Paint.Red),
                Ring(0.9f, 0.2f, 0.8f, 10).At(1.66f, 1.84f, 0).Turned(0, 0, -16).In(gold)),
            Cylinder(0.2f, 0.2f, sides: 8).At(0, 1.2f, 0.9f).Turned(90, 0, 0).In(Paint.RedLight),
            new Model("Head", 0, 2.7f, 0.1f)
            {
                Cylinder(0.66f, 0.9f, 0.9f).In(gold), Dome(0.62f, 0.5f).At(0, 0.4f, 0).In(gold),
                Box(0.9f, 0.26f, 0.3f).At(0, 0.06f, 0.5f).In(Paint.Dark),
                Both(Box(0.24f, 0.12f, 0.1f, 0).At(0.22f, 0.06f, 0.66f).Turned(0, 0, 14).In(Paint.RedLight)),
                Box(0.16f, 0.8f, 0.2f).At(0, -0.1f, 0.66f).In(gold),
                Enumerable.Range(0, 7).Select(i => Box(0.22f, 0.9f, 0.42f, 0.2f).At(0, 0.9f + 0.16f * MathF.Sin(i * 0.5f), 0.5f - i * 0.25f)
                    .Turned(24 - i * 14, 0, 0).In(Paint.Red)),
            },
            new Model("Arm_Right", 1.8f, 1.6f, 0) { Capsule(0.3f, 1.5f).At(0.16f, -0.6f, 0.1f).In(Paint.Frame),
                Cylinder(0.4f, 0.7f, 0.8f).At(0.2f, -0.9f, 0.12f).In(gold), Sphere(0.4f, 8).At(0.24f, -1.4f, 0.16f).In(Paint.Frame) },
            new Model("Arm_Left", -1.8f, 1.6f, 0)
            {
                Capsule(0.3f, 1.5f).At(-0.16f, -0.6f, 0.1f).In(Paint.Frame),
                new Model("Shield", -0.5f, -0.9f, 0.6f)
                {
                    Cylinder(1.2f, 0.24f, 0.9f, sides: 16).Turned(90, -24, 0).In(Paint.Red), Ring(1.24f, 0.3f, 0.84f, 16).Turned(90, -24, 0).In(gold),
                    Sphere(0.34f, 8).At(-0.06f, 0, 0.14f).In(gold),
                },
            },
        },
    };

    /// <summary>It turns so that everybody sees both sides, and bumps its chest with the shield.</summary>
    static readonly Clip idle = new Clip(6) { IsLoop = true }
        .Turn("Body", (0, 0, 0, 0), (1.2f, -4, 26, 0), (2.2f, -4, 26, 0), (3.4f, -4, -26, 0), (4.4f, -4, -26, 0), (5.2f, 0, 0, 0), (6, 0, 0, 0))
        .Turn("Arm_Left", (0, 0, 0, 0), (5, 0, 0, 0), (5.2f, -40, 30, 0), (5.36f, -26, 14, 0), (5.52f, -40, 30, 0), (6, 0, 0, 0));

    internal static readonly RobotLook look = new(model, idle) { Voice = "arena_bot", Light = Paint.RedLight, Height = 9.2f };

    /// <summary>
    /// Each run of the factory makes a new component, so robots share the model and the clip but
    /// have their own greeting lock.
    /// </summary>
    public static readonly Template Template = new("Arena Robot", () => new ArenaBot { Name = "Maximo" }.Build());

    /// <summary>
    /// A translation term and not the text itself: GreetingBot looks it up before it shows the
    /// line.
    /// </summary>
    protected override string Hello => "arena_hello";

    public void Talk() => StartRoutine(Say("arena_l_1"));

    public void StartArena() => ViewManager.instance.ChangeView(viewName.arenaEntryView);

    public void FindDuel() => ViewManager.instance.ChangeView(viewName.PvPMenuView);

    /// <summary>
    /// An instance method, because the offers call back into this very robot. nameof turns the enum
    /// member into the string "arenaEntryView", so renaming the member also changes the key that
    /// the offer gets.
    /// </summary>
    SceneObject Build() => Stand(look, Offer(nameof(viewName.arenaEntryView), Icons.Arena, StartArena),
        Offer(nameof(viewName.PvPMenuView), Icons.Duel, FindDuel), Offer("Talk", Icons.Talk, Talk));
}
