/*
 * Draws one reward as a tile: an icon or a spawned model, an amount, a name and rarity colours.
 * The constructor creates and scales the parts, Build hangs them in a scene tree, and a Setup
 * fills them; Still shows that filling may come before building. Both Setup overloads go through
 * Show, which clears the tile, places the visual and colours the rarity, and write their texts
 * afterwards, since clearing empties the labels. The public switches are read while filling or on
 * creation, so set them beforehand.
 */
using Corvane.UI;

/// <summary>
/// The tile of a reward: what it looks like, how much of it there is, and how rare it is. Build it into a layout, and fill it with one of the setups.
/// </summary>
public sealed class RewardModule : Component
{
    public const float Size = 200;

    public readonly Panel innerRarityHighlight = new() { Spot = Spot.All, Corner = Style.WideCorner, BorderWidth = 3, TakesTouch = false, IsHidden = true };
    public readonly Panel darkBackground = new() { Spot = Spot.All, Corner = Style.WideCorner, Color = Style.Ground.WithAlpha(0.65f), TakesTouch = false,
        IsHidden = true };
    public readonly ImageBox iconImage = new() { Size = new(Size * 0.84f) };
    public readonly Panel rarityBacking = new() { Spot = Spot.All, Corner = 13, TakesTouch = false };
    public readonly Label amountLabel = new() { Spot = Spot.BottomEdge, Position = new(0, -10), Size = new(-28, 34), TypeSize = Style.Body,
        Weight = TypeWeight.Bold, Across = Align.End, Outline = Style.Ground.WithAlpha(0.7f) };
    public readonly Label displayNameLabel = new() { Spot = Spot.BottomEdge, Position = new(0, 34), Size = new(40, 32), TypeSize = Style.Small,
        Weight = TypeWeight.SemiBold };
    public readonly Label rarityLabel = new() { Spot = Spot.All, Size = new(-24, 0), TypeSize = Style.Tiny, Weight = TypeWeight.Bold, Color = Style.Ground };

    /// <summary>Holds what is shown.</summary>
    public readonly SceneObject parentRect;

    public readonly SceneObject rarityTag, particles;

    public bool showDetailedDescription, ShowAmountLabel = true, ShowIcon = true, CanShowParticles = true;
    /// <summary>
    /// Read in Show, so a change takes effect at the next Setup.
    /// </summary>
    public float visualScaleMultiplier = 1;

    /// <summary>Shows a picture where others show a live model: for screens with many tiles.</summary>
    public bool IsStill;

    readonly float scale;

    /// <summary>
    /// Stays null on a still tile, where Show sets the picture of iconImage instead of spawning a
    /// model.
    /// </summary>
    SceneObject? currentObject;

    /// <param name="scale">How much larger than usual it is. Drawn at that size, it stays sharp.</param>
    public RewardModule(float scale = 1)
    {
        this.scale = scale;
        // Multiplies positions and sizes themselves instead of scaling the finished tile. At scale
        // 0.5 the icon goes from 168 to 84 and the rarityBacking corner from 13 to 6.5. The tag
        // and the outer box are created with the scale already applied, so they must not be listed
        // here.
        foreach (var part in (Element[])[iconImage, amountLabel, displayNameLabel, rarityLabel])
            (part.Position, part.Size) = (part.Position * scale, part.Size * scale);
        foreach (var text in (Label[])[amountLabel, displayNameLabel, rarityLabel]) text.TypeSize = Style.TypeNear(text.TypeSize * scale);
        foreach (var ground in (Panel[])[innerRarityHighlight, darkBackground, rarityBacking]) ground.Corner *= scale;
        parentRect = new SceneObject("reward", iconImage);
        rarityTag = new SceneObject("rarity", new Element { Spot = Spot.Top with { Pivot = new(0.5f) }, Size = new Vector2(140, 28) * scale })
            { IsActive = false }.With(new SceneObject("backing", rarityBacking), new SceneObject("text", rarityLabel));
        var glow = new Panel { Spot = Spot.All, Corner = Style.WideCorner, Color = Color.Clear, Border = Style.Accent, BorderWidth = 5, TakesTouch = false };
        particles = new SceneObject("particles", glow, new GlowPulse { glowImage = glow, scaleAmount = 1.15f }) { IsActive = false };
    }

    /// <summary>What was last shown by its definition.</summary>
    public VisualizableObject? vo { get; private set; }

    public SceneObject Build() => new SceneObject("prize", new Element { Size = new(Size * scale) }, this).With(
        particles, new SceneObject("highlight", innerRarityHighlight), parentRect, new SceneObject("claimed", darkBackground),
        new SceneObject("amount", amountLabel), new SceneObject("name", displayNameLabel), rarityTag);

    /// <summary>A tile that only says what there is.</summary>
    public static SceneObject Still(Prize prize, float size)
    {
        // Turns the wanted size into a scale: 100 / 200 gives 0.5, and Build multiplies 200 by it
        // to get 100 again. IsStill has to be set before Setup, because Show chooses between
        // picture and model by it.
        var tile = new RewardModule(size / Size) { IsStill = true };
        tile.Setup(prize, showDisplayName: false, showRarityHighlight: true);
        // Asking for the rarity highlight also raises the tag, so the tag is switched off after
        // Setup and the coloured ground remains.
        tile.rarityTag.IsActive = false;
        return tile.Build();
    }

    public void Setup(VisualizableObject vo, float amount, float customScale = 1, bool showRarityHighlight = true)
    {
        this.vo = vo;
        Show(vo, customScale, showRarityHighlight);
        // Groups thousands and keeps up to two decimals: with English separators 1234.5 becomes
        // "1,234.5" and 0 stays "0". The "x " prefix needs the detailed description, an amount
        // above 1 and a ServerObject. The name stays empty, as Show left it.
        var number = amount.ToString("#,0.##");
        amountLabel.Text = !ShowAmountLabel ? "" : showDetailedDescription && amount > 1 && vo is ServerObject ? "x " + number : number;
    }

    /// <summary>
    /// Needs a prize with a serverObject. A quantity of 1 or less is left blank, while 1500 reads
    /// "1,500" with English separators. The property vo keeps its former value here.
    /// </summary>
    public void Setup(Prize p, bool showDisplayName, bool showRarityHighlight)
    {
        Show(p.serverObject!, 1, showRarityHighlight);
        amountLabel.Text = ShowAmountLabel && p.quantity > 1 ? p.quantity.ToString("N0") : "";
        displayNameLabel.Text = showDisplayName ? CVLocalization.GetTranslation(p.serverObject!.displayName) : "";
    }

    public void ShowInnerRarityHighlight(Rarity r)
    {
        // Mixes the rarity colour into the ground colour, 14% for one end of the fill and 50% for
        // the lower one, so the tile stays dark enough to set off what stands on it.
        var color = r.innerRewardRarityColor;
        (innerRarityHighlight.Color, innerRarityHighlight.LowerColor, innerRarityHighlight.Border) =
            (Color.Lerp(Style.Ground, color, 0.14f), Color.Lerp(Style.Ground, color, 0.5f), color.WithAlpha(0.85f));
        innerRarityHighlight.IsHidden = false;
    }

    /// <summary>Without a text of its own it bears the name of the rarity.</summary>
    public void ShowRarityTag(Rarity r, string labelKey)
    {
        rarityBacking.Color = r.color;
        rarityLabel.Text = labelKey.Length > 0 ? CVLocalization.GetTranslation(labelKey) : Rarity.GetTranslatedRarityText(r.rarity);
        // An empty text hides the whole tag, so no bare coloured plate is left behind.
        rarityTag.IsActive = rarityLabel.Text.Length > 0;
    }

    public void ToggleParticles(bool isShown)
    {
        // With CanShowParticles off, the call changes nothing in either direction, and the
        // particles keep the state they had.
        if (CanShowParticles) particles.IsActive = isShown;
    }

    /// <summary>Darkens what has been claimed.</summary>
    public void ToggleBackground(bool isShown) => darkBackground.IsHidden = !isShown;

    /// <summary>
    /// Acts on the parent of both the picture and the model, so it hides whichever of them is in
    /// use.
    /// </summary>
    public void ToggleIcon(bool isShown) => parentRect.IsActive = isShown;

    /// <summary>
    /// Resets what Show and the setups fill in, but leaves vo, the claimed shade and the particles
    /// alone. The children are copied to an array first, so that destroying them cannot disturb the
    /// loop.
    /// </summary>
    public void Clear()
    {
        // A model stands in a box of its own.
        foreach (var shown in parentRect.Children.ToArray()) shown.Destroy();
        (currentObject, iconImage.Image) = (null, null);
        innerRarityHighlight.IsHidden = true;
        rarityTag.IsActive = false;
        amountLabel.Text = displayNameLabel.Text = "";
    }

    /// <summary>The model; nothing while an icon is shown.</summary>
    public SceneObject? TryGetCurrentObject() => currentObject.OrNone();

    protected override void OnCreated() => parentRect.IsActive = ShowIcon;

    void Show(VisualizableObject shown, float customScale, bool showRarityHighlight)
    {
        Clear();
        if (IsStill) iconImage.Image = shown.icon;
        else currentObject = shown.SpawnVisuals(parentRect);
        // The three factors multiply: 1 * 1.2 * 0.5 gives 0.6. The scale is assigned afresh each
        // time, so repeated setups do not add up.
        parentRect.Place.LocalScale = new(visualScaleMultiplier * customScale * shown.rewardModuleScaleMultiplier);
        // Leaving here keeps the highlight and the tag hidden, because Clear has just hidden them.
        if (!showRarityHighlight || shown.rarityData is not { } rarity) return;
        ShowInnerRarityHighlight(rarity);
        ShowRarityTag(rarity, shown.customRarityLabelKey);
    }
}
