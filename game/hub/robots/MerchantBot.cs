/*
 * Builds the shopkeeper, whose pad opens the shop view and whose farewell closes it. Template's
 * factory makes the component and calls Build, which passes look, view and icon to Stand and adds
 * a badge for shop news. GreetingBot starts the greeting with the term from here, and its
 * ShowFarewell starts the HideSequence overridden below. That sequence returns the hero to the
 * main view, but just in free roam.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>Thin, polite and well informed about the price of everything. Whoever walks away from it has finished shopping.</summary>
public sealed class MerchantBot : GreetingBot
{
    /// <summary>
    /// Set before the model, which uses both: static fields are filled in the order in which they
    /// stand.
    /// </summary>
    static readonly Surface gold = Paint.Lined("#FFC23A"), shine = Paint.Light("#FFC64A");

    /// <summary>
    /// The clips move "Hat" and "Coin" on their own, so each is a part with its own origin. Hat
    /// lies in the head and the coin in the left arm, and both also follow whatever carries them.
    /// In the idle the coin turns 720 degrees and holds there to the end; two full turns look like
    /// none, so the jump back to 0 does not show.
    /// </summary>
    static readonly Model model = new("Merchant Bot")
    {
        Cylinder(1.2f, 1.9f, 0.5f, 0.1f, 12).At(0, 1, 0).In(Paint.Violet), Ring(1.24f, 0.2f, 0.86f, 14).At(0, 0.24f, 0).In(gold),
        new Model("Body", 0, 1.8f, 0)
        {
            Cylinder(0.6f, 2, 1.3f, 0.15f, 12).At(0, 1, 0).In(Paint.Violet), Box(0.7f, 1.7f, 0.3f, 0.2f, 1.3f).At(0, 1, 0.56f).In(Paint.Shell),
            Enumerable.Range(0, 3).Select(i => Cylinder(0.15f, 0.1f, sides: 10).At(0, 0.5f + i * 0.5f, 0.76f).Turned(90, 0, 0).In(shine)),
            Both(Box(0.34f, 0.26f, 0.2f, 0.3f).At(0.2f, 1.86f, 0.8f).Turned(0, 0, 20).In(Paint.Red)),
            new Model("Head", 0, 2.7f, 0)
            {
                Box(1.1f, 1.2f, 1, 0.3f).In(Paint.Shell), Box(0.86f, 0.5f, 0.2f, 0.3f).At(0, 0.16f, 0.46f).In(Paint.Dark),
                Box(0.2f, 0.22f, 0.1f, 0.2f).At(-0.22f, 0.16f, 0.57f).In(shine),
                Ring(0.3f, 0.12f, 0.72f, 12).At(0.24f, 0.16f, 0.6f).Turned(90, 0, 0).In(gold), Cylinder(0.19f, 0.08f, sides: 12).At(0.24f, 0.16f, 0.6f)
                    .Turned(90, 0, 0).In(shine),
                Both(Box(0.5f, 0.14f, 0.16f, 0.3f).At(0.24f, -0.28f, 0.54f).Turned(0, 0, 18).In(Paint.Frame)),
                new Model("Hat", 0, 0.6f, 0)
                    { Cylinder(0.96f, 0.14f, sides: 16).In(Paint.Frame), Cylinder(0.58f, 1.1f, 1.1f, 0.1f, 14).At(0, 0.6f, 0).In(Paint.Frame),
                    Ring(0.66f, 0.24f, 0.86f, 14).At(0, 0.24f, 0).In(gold) },
            },
            new Model("Arm_Right", 0.9f, 1.7f, 0) { Capsule(0.16f, 1.7f).At(0.16f, -0.7f, 0).Turned(0, 0, 10).In(Paint.Violet),
                Sphere(0.26f, 8).At(0.3f, -1.5f, 0).In(Paint.Shell) },
            new Model("Arm_Left", -0.9f, 1.7f, 0)
            {
                Capsule(0.16f, 1.3f).At(-0.16f, -0.5f, 0).In(Paint.Violet), Capsule(0.15f, 0.9f).At(-0.16f, -1, 0.4f).Turned(80, 0, 0).In(Paint.Violet),
                Sphere(0.26f, 8).At(-0.16f, -0.96f, 0.9f).In(Paint.Shell),
                new Model("Coin", -0.16f, -0.3f, 0.9f) { Cylinder(0.4f, 0.12f, sides: 14).Turned(90, 0, 0).In(gold), Box(0.12f, 0.4f, 0.16f, 0).In(shine) },
            },
        },
    };

    /// <summary>It throws a coin, looks after it, and lifts its hat to nobody in particular.</summary>
    static readonly Clip idle = new Clip(4) { IsLoop = true }
        .Shift("Coin", (0, 0, 0, 0), (0.5f, 0, 1.9f, 0), (1, 0, 0, 0), (4, 0, 0, 0)).Turn("Coin", (0, 0, 0, 0), (1, 720, 0, 0), (4, 720, 0, 0))
        .Turn("Body", (0, 0, 0, 0), (2, 0, 0, 0), (2.6f, 12, 0, 0), (3.2f, 0, 0, 0), (4, 0, 0, 0))
        .Shift("Hat", (0, 0, 0, 0), (2.2f, 0, 0, 0), (2.6f, 0, 0.5f, 0.1f), (3.1f, 0, 0, 0), (4, 0, 0, 0));

    /// <summary>A hat for the customer, and a shrug for whoever only looked.</summary>
    static readonly Clip tip = new Clip(1.2f)
        .Turn("Body", (0, 0, 0, 0), (0.35f, 16, 0, 0), (0.8f, 16, 0, 0), (1.2f, 0, 0, 0))
            .Shift("Hat", (0, 0, 0, 0), (0.35f, 0, 1.1f, 0.3f), (0.8f, 0, 1.1f, 0.3f), (1.2f, 0, 0, 0))
            .Turn("Hat", (0, 0, 0, 0), (0.35f, -24, 0, 0), (0.8f, -24, 0, 0), (1.2f, 0, 0, 0)),
        shrug = new Clip(1).Shift("Body", (0, 0, 0, 0), (0.25f, 0, 0.22f, 0), (0.6f, 0, 0.22f, 0), (1, 0, 0, 0))
            .Turn("Arm_Right", (0, 0, 0, 0), (0.25f, -30, 0, 44), (0.6f, -30, 0, 44), (1, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.25f, 0, 0, 12), (0.6f, 0, 0, 12), (1, 0, 0, 0));

    /// <summary>
    /// The idle loops, while tip and shrug run once. Both start and end with zeros in all their
    /// tracks, so the robot leaves and returns to its rest pose without a jump; a new key at either
    /// end should keep to that. The clips must stand above this field, or it would take them while
    /// they are still null.
    /// </summary>
    internal static readonly RobotLook look = new(model, idle) { Voice = "merchant_bot", Light = Paint.VioletLight, Height = 9.8f, Thanks = tip,
        Farewell = shrug };

    public static readonly Template Template = new("Merchant Robot", () => new MerchantBot { Name = "Ledger" }.Build());

    /// <summary>
    /// Translated by GreetingBot each time it greets, so a change of language shows at the next
    /// greeting.
    /// </summary>
    protected override string Hello => "merchant_hello";

    /// <summary>A hero that was taken to a run or a duel has not walked away, and keeps the display that it has there.</summary>
    public override IEnumerator<Wait> HideSequence()
    {
        // The mode is read when the routine runs. In free roam, walking off the pad closes the
        // shop; in any other mode the view is left alone, since switching to mainView would
        // replace the display of the run or duel.
        if (Game.CurrentGameMode == GameMode.FreeRoam) ViewManager.instance.ChangeView(viewName.mainView);
        // The method is an iterator and needs a yield. Calling it does nothing yet: the change of
        // view happens once the routine is started and advanced.
        yield return Wait.NextFrame;
    }

    /// <summary>
    /// The shop is given as a view and not as a callback, so there is no method for it here. The
    /// badge hangs at the look's height of 9.8, which leaves room for the hat.
    /// </summary>
    SceneObject Build() => Stand(look, viewName.shopView, Icons.Shop)
        .With(new CustomUINotification(badges => badges.HasShopNotification).BuildOver(look.Height));
}
