/*
 * Plays the crafting effect over the view that asked for it, then runs the action handed to Setup.
 * Setup loads the coloured picture and its blueprint into two boxes of equal size and asks
 * ViewManager for the view, whereupon OnPanelOpen resets the picture and starts Make. Closing the
 * panel stops the routine and drops the action, so an effect cut short before its last beat does
 * not carry it out.
 */
using Corvane.UI;

/// <summary>The making of a thing: its blueprint fills with colour from below, beat by beat. What was asked for happens at the last one.</summary>
public sealed class CraftingEffectScreen : UIPanel
{
    /// <summary>
    /// Eight beats of 0.15 seconds bring the action after about 1.2 seconds. FillTime is shorter
    /// than a beat, so each rise can end before the next begins.
    /// </summary>
    const int increments = 8;
    const float timeBetween = 0.15f, punchScaleDuration = 0.12f, FillTime = 0.1f, Drawing = 640;

    static readonly ViewPart Part = new(() => new CraftingEffectScreen().Build(), viewName.craftingEffectView);
    static readonly Vector3 punchScale = new(0.07f, 0.07f, 0);

    public readonly ImageBox craftingImage = new() { Spot = Spot.Middle, Size = new(Drawing), FillKind = FillKind.Up, Fill = 0 },
        craftingBackingImage = new() { Spot = Spot.Middle, Size = new(Drawing) };
    public readonly Panel finalFade = new() { Spot = Spot.All, Size = new(1200), Color = Style.Ground, Opacity = 0, TakesTouch = false };

    /// <summary>Sparks fly while it is made.</summary>
    public readonly SceneObject ps = new SceneObject("sparks",
        new ModelBox { Spot = Spot.All, View = new View { FieldOfView = 30 }.Towards(default, 24, 180) }) { IsActive = false }
        .With(new SceneObject("sparks", Sparks()));

    /// <summary>
    /// Without this definition the beats are silent.
    /// </summary>
    readonly SoundData? sfx = App.Definitions.Find<SoundData>("craft_beat");
    SceneObject sheet = null!;
    Action? actionOnFinishedLoading;

    public static CraftingEffectScreen Instance { get; private set; } = null!;

    public void Setup(CraftingRecipe recipe, Action actionOnFinishedLoading)
    {
        Clean();
        // Stored before the view changes, because opening the panel starts the routine that will
        // call it.
        this.actionOnFinishedLoading = actionOnFinishedLoading;
        var result = recipe.result.Keys.Single();
        (craftingImage.Image, craftingBackingImage.Image) = (Blueprint.PictureOf(result), Blueprint.Of(result));
        ViewManager.instance.ChangeView(viewName.craftingEffectView, hideCurrent: false);
    }

    /// <summary>
    /// Tweens are stopped before the values are reset, or a running one would write over them. The
    /// stored action is left alone, since OnPanelOpen calls this after Setup has set it.
    /// </summary>
    public void Clean()
    {
        ps.IsActive = false;
        craftingImage.StopTweens();
        craftingImage.Fill = 0;
        finalFade.StopTweens();
        finalFade.Opacity = 0;
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        Clean();
        StartRoutine(Make());
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        StopRoutines();
        actionOnFinishedLoading = null;
    }

    IEnumerator<Wait> Make()
    {
        ps.IsActive = true;
        for (var i = 0; i < increments; i++)
        {
            yield return Wait.RealSeconds(timeBetween);
            // The float keeps the division from being a whole-number one: the first beat fills to
            // 0.125, the eighth to 1.
            craftingImage.FillTo((i + 1f) / increments, FillTime).RealTime();
            // The sheet holds both pictures, so they jump together and stay aligned.
            sheet.Place.PunchScale(punchScale, punchScaleDuration, vibrato: 10, elasticity: 1).RealTime();
            sfx?.PlaySound();
        }
        ps.IsActive = false;
        // The fade only begins a second later, and the action below does not wait for it.
        finalFade.FadeTo(1, 0.2f).Delay(1).RealTime();
        actionOnFinishedLoading?.Invoke();
    }

    SceneObject Build()
    {
        // The blueprint goes in before the coloured picture, which has to cover it as it fills.
        sheet = Blueprint.Sheet(new Element { Spot = Spot.Middle, Size = new(1100, 820) }, new SceneObject("drawing", craftingBackingImage),
            new SceneObject("thing", craftingImage));
        return new SceneObject(nameof(CraftingEffectScreen), new Element { Spot = Spot.All, Order = 2, TakesTouch = true },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.15f } }, this).With(
            new SceneObject("veil", new Panel { Spot = Spot.All, Size = new(1200), Color = Style.Ground.WithAlpha(0.75f) }), sheet, ps,
            new SceneObject("fade", finalFade));
    }

    static Particles Sparks() => new(new Emitter
    {
        Rate = 90, Life = (0.3f, 0.8f), From = EmitFrom.Disc, Radius = 3, Direction = new(0, 1, 0), Angle = 80, Speed = (6, 14), Gravity = 20,
        Size = (0.08f, 0.2f), Streak = 0.05f, IsLight = true,
        Colors = [Color.Hex("#EAFBFF").Times(1.6f), Color.Hex("#FFB45A").Times(1.4f), Color.Hex("#FF6A2A").WithAlpha(0)],
    }) { IsRealTime = true };
}
