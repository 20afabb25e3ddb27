/*
 * Shows the first action of the current pad on a single button and repeats it while the button is
 * held. ActionManager's static events drive it: a new item leads to SetDisplay, the loss of the
 * item to ClearDisplay. Pads that do not use the single button clear it, and ActionPanel, which
 * hears the same events, shows those. The button's own events only set buttonIsHeldDown; OnFrame
 * reads that flag and does the repeating.
 */
using Corvane.UI;

/// <summary>The one button for whatever the pad offers that the hero stands on. Held, it does it again and again.</summary>
public sealed class ActionButton : Component
{
    const float Size = 150, AppearTime = 0.1f;

    static readonly ViewPart Part = new(() => Screens.Display(new UIPanel(), Spot.Bottom, new(0, -176), new(640, Size), null, new ActionButton().Build()),
        ViewPart.OverPlay) { GivesWayToDialogs = true };

    /// <summary>It comes and goes by its size, which a press must leave alone.</summary>
    public readonly CVButton button = new() { disableAfterClick = false, showDisabledAlpha = false, enableOnShow = false, IsInteractive = false,
        animationMode = CVButton.AnimationMode.None };
    public SoundData? sfx = App.Definitions.Find<SoundData>("button_slide");

    /// <summary>Beckons while the button is up.</summary>
    public SceneObject pulseObject = null!;

    public InteractiveAction? action;

    /// <summary>Seconds between two times while it is held.</summary>
    public float holdActionInterval = 0.15f;

    public bool buttonIsHeldDown;
    /// <summary>
    /// Time since OnFrame last invoked the action, counted whether or not the button is held.
    /// </summary>
    public float holdActionTimer;

    readonly Label title = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Ground, FitsWidth = true, Size = new(0, 40) };
    readonly ImageBox icon = new() { Size = new(44), Color = Style.Ground };

    SceneObject Build()
    {
        var ground = new Panel
        {
            Spot = Spot.Middle, Size = new(0, Style.Tap), FitsWidth = true, Corner = Style.Tap / 2, Flow = new Row { Gap = 16, Padding = new(40, 0) },
            Color = Color.Lerp(Style.Accent, Color.White, 0.3f), LowerColor = Color.Lerp(Style.Accent, Style.Rare, 0.35f),
            Shadow = Style.Accent.WithAlpha(0.45f), ShadowSize = 36,
        };
        var made = new SceneObject("action", ground, new KeyTouch { Key = Key.E }, button, this)
            .With(new SceneObject("icon", icon), new SceneObject("title", title), Parts.KeyCap(Key.E));
        // Relies on Parts.KeyCap naming its object "key"; under another name this lookup would
        // fail.
        made.Find("key")!.Get<Element>()!.IsFree = true;
        var glow = new Panel { Spot = Spot.All, IsFree = true, Color = Color.Clear, Corner = Style.Tap / 2, Border = Style.Accent, BorderWidth = 4,
            TakesTouch = false };
        made.With(pulseObject = new SceneObject("pulse", glow, new GlowPulse { glowImage = glow, scaleAmount = 1.16f }) { IsActive = false });
        // Starts at nothing, so that the first SetDisplay has a size to grow from.
        made.Place.LocalScale = Vector3.Zero;
        return made;
    }

    public void SetDisplay(InteractiveItem item)
    {
        // The count is checked as well because the first action is read by index below.
        if (!item.UsesInteractiveButton || item.Actions.Count == 0)
        {
            ClearDisplay();
            return;
        }
        action = item.Actions[0];
        (title.Text, icon.Image) = (action.Title, action.Icon);
        IsEnabled = button.IsInteractive = true;
        // A shrinking tween may still be running when the hero steps from one pad to the next;
        // left alone, it would work against the growing one.
        Place.StopTweens();
        Place.ScaleTo(1, AppearTime).Ease(Ease.OutBack);
        sfx?.PlaySound();
        pulseObject.IsActive = true;
    }

    public void ClearDisplay()
    {
        Place.StopTweens();
        Place.ScaleTo(0, AppearTime);
        // Ends a hold together with the offer, so that it does not run on into the action of the
        // next pad.
        buttonIsHeldDown = false;
        IsEnabled = button.IsInteractive = pulseObject.IsActive = false;
    }

    public void OnButtonPress() => action?.InvokeAction();

    protected override void OnCreated()
    {
        // Subscribed for the whole life of the component rather than while enabled, because
        // ClearDisplay disables it and SetDisplay must still be heard to enable it again.
        ActionManager.OnNewItemSet += SetDisplay;
        ActionManager.NoItemsSet += ClearDisplay;
        button.OnButtonDownEvent.Add(() => buttonIsHeldDown = true);
        button.OnButtonUpEvent.Add(() => buttonIsHeldDown = false);
        // A finger that slides off the button ends the hold just as lifting it does.
        button.OnButtonPointerExitEvent.Add(() => buttonIsHeldDown = false);
    }

    protected override void OnStart() => ClearDisplay();

    /// <summary>
    /// The events are static and would otherwise keep calling a destroyed button.
    /// </summary>
    protected override void OnDestroyed()
    {
        ActionManager.OnNewItemSet -= SetDisplay;
        ActionManager.NoItemsSet -= ClearDisplay;
    }

    protected override void OnFrame()
    {
        // The timer also runs between presses, so a press after a pause longer than the interval
        // acts on the next frame. Held on, it repeats once the interval is exceeded: with frames
        // of 0.02 seconds and an interval of 0.15, that is every eighth frame, at 0.16.
        holdActionTimer += App.Time.Delta;
        if (!buttonIsHeldDown || holdActionTimer <= holdActionInterval) return;
        holdActionTimer = 0;
        action?.InvokeAction();
    }
}
