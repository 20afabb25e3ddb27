using Corvane.UI;

/// <summary>
/// The base of cards of which the player takes one. Each lies there as a spot of light until it is its turn, and then opens into a card in the colour of its
/// rarity. What was taken shines, and the others go. It moves by real time, since the game may stand still.
/// </summary>
public abstract class OfferCard : Component
{
    public const float Width = 430, Height = 700;

    /// <summary>The chosen card grows, and leaves the headline free.</summary>
    const float BelowHeadline = 76;

    protected const float PopTime = 0.2f;
    const float IconSize = 190, FadeTime = 0.3f, SecondsToOpen = 0.2f, ButtonTime = 0.1f, ChosenSize = 1.1f;

    public readonly Label description = Text(Style.Small, TypeWeight.Medium);
    public readonly ImageBox buffIcon = new() { Spot = Spot.Middle, Size = new(IconSize * 0.76f) };
    public readonly Panel buffBacking = new() { Spot = Spot.Top, Position = new(0, 64), Size = new(IconSize), Corner = IconSize / 2, BorderWidth = 5 };
    public readonly Panel rarityGradient = new() { Spot = Spot.TopEdge, Size = new(0, 250), Corner = Style.WideCorner };
    public readonly Panel background = Parts.Panel();

    public SceneObject portalFX = null!, titleObject = null!, selectedPS = null!;
    public SoundData? selectSFX = Sound("buff_taken"), defaultBuffReveal = Sound("buff_revealed"), epicBuffReveal = Sound("buff_revealed_epic"),
        legendaryBuffReveal = Sound("buff_revealed_legendary");
    public CVButton button = null!;

    /// <summary>What cards are laid out on: the world lies behind a veil, with a light of this colour from below.</summary>
    public static SceneObject BuildTable(string name, UIPanel panel, Color light, params ReadOnlySpan<SceneObject> content)
    {
        var veil = new Panel { Spot = Spot.All, Size = new(1200), Color = Style.Ground.WithAlpha(0.5f),
            LowerColor = Color.Lerp(Style.Ground, light, 0.17f).WithAlpha(0.92f) };
        var middle = new Element { Spot = Spot.Middle, FitsWidth = true, FitsHeight = true,
            Flow = new Column { Gap = BelowHeadline, Across = Align.Middle } };
        return new SceneObject(name, new Element { Spot = Spot.All, Order = 2, TakesTouch = true },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, panel)
            .With(new SceneObject("veil", veil), new SceneObject("body", middle, new ClearOfToasts()).With(content));
    }

    /// <summary>Takes the card: with its button, or its key.</summary>
    public abstract void OnApplyButtonPress();

    /// <summary>
    /// Its key takes it as well, from now on, and Enter where it is the only one. Whoever deals the cards waits with that until all lie open: in a fight the
    /// same keys are the abilities', and one pressed a moment too late would take what nobody has read.
    /// </summary>
    public void ListenTo(Key key)
    {
        button.Get<KeyTouch>()!.IsEnabled = true;
        button.Object.Add(new KeyTouch { Key = key });
        button.Object.With(Parts.KeyCap(key));
        button.Object.Find("key")!.Get<Element>()!.IsFree = true;
    }

    /// <summary>A light that waits.</summary>
    public void Clean()
    {
        Object.StopTweens();
        background.Place.LocalScale = buffBacking.Place.LocalScale = portalFX.Place.LocalScale = Vector3.Zero;
        portalFX.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        description.Text = "";
    }

    public void OnSelected()
    {
        selectSFX?.PlaySound();
        (background.Border, background.Shadow, background.ShadowSize) = (Style.Accent, Style.Accent.WithAlpha(0.7f), 70);
        selectedPS.IsActive = true;
        HideButton();
    }

    public void OnRejected()
    {
        HideButton();
        Place.StopTweens();
        Place.ScaleTo(0, PopTime).Ease(Ease.InBack).RealTime();
    }

    /// <summary>The higher the rank, the fuller it sounds.</summary>
    public void PlayRevealSound(int rank) => (rank switch { < 2 => defaultBuffReveal, 2 => epicBuffReveal, _ => legendaryBuffReveal })?.PlaySound();

    /// <summary>Puts the card together around its words.</summary>
    protected SceneObject Build(params ReadOnlySpan<SceneObject> words)
    {
        (background.Spot, background.Shadow, background.ShadowSize) = (Spot.All, Color.Black.WithAlpha(0.5f), 40);
        var take = Parts.Button("Take", OnApplyButtonPress, isMain: true);
        var place = take.Get<Element>()!;
        (place.Spot, place.Position, place.Size) = (Spot.BottomEdge, new(0, -28), new(-56, 84));
        button = take.Get<CVButton>()!;
        button.Get<KeyTouch>()!.IsEnabled = false;
        portalFX = new SceneObject("light",
            new Panel { Spot = Spot.Middle, Size = new(150), Corner = 75, Color = Color.Lerp(Style.Accent, Color.White, 0.5f),
            Shadow = Style.Accent.WithAlpha(0.8f), ShadowSize = 90 });
        selectedPS = new SceneObject("chosen",
            new Panel { Spot = Spot.All, Size = new(16), Corner = Style.WideCorner + 8, Color = Color.Clear, Border = Style.Accent, BorderWidth = 7,
            TakesTouch = false }) { IsActive = false };
        titleObject = new SceneObject("words",
            new Element { Spot = Spot.TopEdge, Position = new(0, 278), Size = new(-48, 0), FitsHeight = true,
            Flow = new Column { Gap = 14, Across = Align.Middle } }).With(words);
        return new SceneObject("card", new Element { Size = new(Width, Height) }, this).With(
            portalFX, new SceneObject("background", background).With(new SceneObject("rarity", rarityGradient), titleObject, take, selectedPS),
            new SceneObject("backing", buffBacking).With(new SceneObject("icon", buffIcon)));
    }

    /// <summary>The light goes out, and the card is there. What it says is filled in between.</summary>
    protected IEnumerator<Wait> Open(Color rarity, Action fill)
    {
        portalFX.Place.StopTweens();
        portalFX.Place.ScaleTo(0, FadeTime).Ease(Ease.InBack).RealTime();
        yield return Wait.RealSeconds(SecondsToOpen);
        background.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        buffBacking.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        (rarityGradient.Color, rarityGradient.LowerColor) = (rarity.WithAlpha(0.5f), rarity.WithAlpha(0));
        (buffBacking.Color, buffBacking.LowerColor, buffBacking.Border) = (Color.Lerp(Style.Ground, rarity, 0.2f), Color.Lerp(Style.Ground, rarity, 0.6f),
            rarity);
        (buffBacking.Shadow, buffBacking.ShadowSize, background.Border) = (rarity.WithAlpha(0.5f), 36, rarity.WithAlpha(0.7f));
        fill();
    }

    protected void Grow() => Place.ScaleTo(ChosenSize, PopTime).Ease(Ease.OutBack).RealTime();

    protected static Label Text(float size, TypeWeight weight) =>
        new() { TypeSize = size, Weight = weight, Color = Style.Text, Wraps = true, FitsHeight = true, Size = new(Width - 56, 0) };

    void HideButton()
    {
        button.DisableButton();
        button.Place.ScaleTo(0, ButtonTime).RealTime();
    }

    static SoundData? Sound(string id) => App.Definitions.Find<SoundData>(id);
}
