/*
 * Shows one ability as a pressable row and keeps its marks in step with what the player has
 * unlocked and equipped. Build makes the scene tree and must come before Setup, because the marks
 * are switched through the scene objects it creates. Setup stores the ability and calls
 * UpdateDisplay, which runs again whenever ClassDisplayPanel reports an assignment. A press goes
 * out through OnModulePressed with the stored ability, and the listener decides what follows. The
 * highlight is set from outside, through SetHighlighted.
 */
using Corvane.UI;

/// <summary>An ability in the list of a class, with marks for what is locked, in use or new.</summary>
public sealed class HeroAbilityModule : Component
{
    const float FadeSeconds = 0.2f;

    public readonly Label titleLabel = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Wraps = true, FitsHeight = true, LineHeight = 0.9f,
        Across = Align.Start };
    public readonly Label unlockLevel = Parts.Text("", Style.Small, Style.Quiet);
    public readonly ImageBox icon = new() { Size = new(72) };
    public readonly Panel highlightBorder = new() { IsFree = true, Spot = Spot.All, Corner = Style.Corner, Color = Color.Clear, Border = Style.Accent,
        BorderWidth = 4, TakesTouch = false, IsHidden = true };
    public readonly Panel innerGlow = new() { IsFree = true, Spot = Spot.All, Corner = Style.Corner, Color = Style.Accent.WithAlpha(0.05f),
        LowerColor = Style.Accent.WithAlpha(0.28f), TakesTouch = false, Opacity = 0 };
    public readonly ImageBox equippedIcon = Mark(Icons.Check, Style.Good), lockObject = Mark(Icons.Lock, Style.Quiet);
    public readonly Panel newAbilityNotification = new() { Size = new(22), Corner = 11, Color = Style.Accent, Border = Color.White, BorderWidth = 3,
        TakesTouch = false };

    readonly Panel picture = new() { Size = new(88), Corner = Style.Corner, TakesTouch = false };

    /// <summary>
    /// Null until Setup, which must therefore come before any press.
    /// </summary>
    public AbilityData? data;

    public event Action<AbilityData>? OnModulePressed;

    public SceneObject Build()
    {
        var ground = new Panel { Size = new(0, 112), Corner = Style.Corner, Color = Style.Line.WithAlpha(0.5f),
            Flow = new Row { Gap = 14, Padding = new(12, 0, 18, 0) } };
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(OnPressed);
        return new SceneObject("ability", ground, button, new UIInteractionSoundPlayer(), this).With(
            new SceneObject("glow", innerGlow),
            new SceneObject("picture", picture).With(new SceneObject("icon", icon)),
            new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 2 } })
                .With(new SceneObject("title", titleLabel), new SceneObject("level", unlockLevel)),
            new SceneObject("new", newAbilityNotification), new SceneObject("equipped", equippedIcon), new SceneObject("lock", lockObject),
            new SceneObject("border", highlightBorder));
    }

    /// <summary>
    /// The picture runs from 30% to 70% of the ability's colour, mixed into the ground colour.
    /// </summary>
    public void Setup(AbilityData data)
    {
        this.data = data;
        icon.Image = data.icon;
        (picture.Color, picture.LowerColor) = (Color.Lerp(Style.Ground, data.Color, 0.3f), Color.Lerp(Style.Ground, data.Color, 0.7f));
        UpdateDisplay();
    }

    /// <summary>An ability is new when it is first seen unlocked.</summary>
    public void UpdateDisplay()
    {
        // An assignment can be reported before Setup has given the row an ability.
        if (data is null) return;
        (titleLabel.Text, unlockLevel.Text) = (data.GetTitle(), $"{CVLocalization.GetTranslation("Level")} {data.unlockLevel}");
        var isUnlocked = data.IsUnlocked();
        lockObject.Object.IsActive = !isUnlocked;
        icon.Color = Color.White.WithAlpha(isUnlocked ? 1 : 0.4f);
        // Without a local hero the chain yields null, and null == true is false, so the mark stays
        // hidden.
        equippedIcon.Object.IsActive = isUnlocked && HeroManager.localHero.OrNone()?.heroAbilities.IsAbilityEquipped(data.id) == true;
        var isNew = isUnlocked && !HeroAbilities.WasViewed(data);
        newAbilityNotification.Object.IsActive = isNew;
        // The key is stored only when the badge is shown, so a locked ability is not used up by
        // being displayed and can still appear as new after it is unlocked.
        if (isNew) App.Preferences.Set(HeroAbilities.ViewedKey(data), "true");
    }

    public void SetHighlighted(bool isHighlighted)
    {
        // The border switches at once, while the glow fades. A fade left from the previous change
        // is stopped first, or both would drive the same opacity.
        highlightBorder.IsHidden = !isHighlighted;
        innerGlow.StopTweens();
        innerGlow.FadeTo(isHighlighted ? 1 : 0, FadeSeconds).RealTime();
    }

    public void OnPressed() => OnModulePressed.Raise(data!);

    /// <summary>
    /// The event belongs to the class and can outlive this row, so OnDestroyed has to take the
    /// handler off again.
    /// </summary>
    protected override void OnStart() => ClassDisplayPanel.OnAssignAbility += UpdateDisplay;
    protected override void OnDestroyed() => ClassDisplayPanel.OnAssignAbility -= UpdateDisplay;

    static ImageBox Mark(Icon icon, Color color) => new() { Image = icon, Size = new(34), Color = color };
}
