/*
 * Plays a short full-screen scene while an upgrade is announced, then returns to the view before
 * it. ShowEffect stores a message key and a callback and asks for the view change; OnPanelOpen
 * then starts Work, which types the translated message, plays a sound, waits and hands the
 * callback to GoToPreviousView. OnPanelClose stops the routine and puts the default key and an
 * empty callback back, so a caller has to go through ShowEffect for each showing that needs its
 * own text or action.
 */
using Corvane.UI;

/// <summary>The smith at work. It types what it does, and then goes back to where the upgrade was ordered.</summary>
public sealed class UpgradeEffectScreen : UIPanel
{
    const string LegendaryItem = "upgradinglegendary";
    const float SecondsToType = 3, SecondsToLook = 1;

    static readonly ViewPart Part = new(() => new UpgradeEffectScreen().Build(), viewName.upgradeLegendaryEffectView);

    public readonly Label label = new() { Spot = Spot.Bottom, Position = new(0, -90), Size = new(1500, 150), TypeSize = Style.Title, Weight = TypeWeight.Bold,
        Wraps = true };

    /// <summary>
    /// Looked up when the screen is built; without a matching definition it is null and Work goes
    /// on silently.
    /// </summary>
    readonly SoundData? sfx = App.Definitions.Find<SoundData>("upgrade_done");
    string messageKey = LegendaryItem;
    Action? actionOnFinishedLoading;

    public static UpgradeEffectScreen Instance { get; private set; } = null!;

    /// <summary>Shows another message for this once. The action comes when the view before is back.</summary>
    public void ShowEffect(string messageKey, Action? onFinishAction)
    {
        (this.messageKey, actionOnFinishedLoading) = (messageKey, onFinishAction);
        // Both fields have to be set before this call, because opening the panel starts the
        // routine that reads them.
        ViewManager.instance.ChangeViewWhenFree(viewName.upgradeLegendaryEffectView);
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // Removes the text of the last showing, which would otherwise stand there until the typing
        // begins.
        label.Text = "";
        StartRoutine(Work());
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // A routine still running after an early close would later call GoToPreviousView and move
        // the player out of another view.
        StopRoutines();
        (messageKey, actionOnFinishedLoading) = (LegendaryItem, null);
    }

    IEnumerator<Wait> Work()
    {
        yield return Wait.For(StartRoutine(label.Spell(CVLocalization.GetTranslation(messageKey), SecondsToType)));
        sfx?.PlaySound();
        yield return Wait.RealSeconds(SecondsToLook);
        // Going back closes this view, which forgets the action.
        var finish = actionOnFinishedLoading;
        ViewManager.instance.GoToPreviousView(finish);
    }

    SceneObject Build()
    {
        var smith = ItemUpgradeBot.look.BuildForScreen(new SceneObject("ahead").At(new(0, 3, 9)).Place);
        var stage = new ModelBox { Spot = Spot.All, View = new View { FieldOfView = 24 }.Towards(new(0, 1.7f, 0), 19, 180, 6) };
        // The coloured panel is 1200 larger than its area and the "screen" element takes the same
        // 1200 off again, so change both numbers together.
        return new SceneObject(nameof(UpgradeEffectScreen),
            new Panel { Spot = Spot.All, Size = new(1200), Order = 2, Color = Color.Hex("#2B1420"), LowerColor = Color.Hex("#7A3416"), TakesTouch = true },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, this).With(
            new SceneObject("screen", new Element { Spot = Spot.All, Size = new(-1200) })
                .With(new SceneObject("forge", stage).With(smith, new SceneObject("embers", Embers())), new SceneObject("message", label)));
    }

    static Particles Embers() => new(new Emitter
    {
        Rate = 26, Life = (1.4f, 2.6f), From = EmitFrom.Disc, Radius = 9, Middle = new(0, -3, -1), Direction = new(0, 1, 0), Angle = 24, Speed = (2, 5),
        Size = (0.05f, 0.14f), IsLight = true,
        Colors = [Color.Hex("#FFC98A").Times(1.5f), Color.Hex("#FF7A26").Times(1.2f), Color.Hex("#FF3A1A").WithAlpha(0)],
    }) { IsRealTime = true };
}
