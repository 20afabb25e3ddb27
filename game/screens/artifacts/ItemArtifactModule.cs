/*
 * Draws one artifact as a tile and keeps its frame, check mark and dot in step with the artifact's
 * state. Setup stores the data, lets the inherited Setup fill the tile and then has UpdateDisplay
 * paint over it by rank. OnSelected raises ArtifactModule.SE_OnArtifactSelected, which every
 * subscribed tile hears in OnArtifactSelected, so the frame moves without the tiles knowing each
 * other.
 */
using Corvane.UI;

/// <summary>An artifact in the collection: its rank, whether it is in use, and whether it is new.</summary>
public sealed class ItemArtifactModule : ItemModule
{
    /// <summary>What the player does not have is a shape in the dark.</summary>
    public static readonly Color fadedColor = Color.Hex("#262E55"), noColor = Color.Hex("#1A2140");

    public readonly StarDisplay starDisplay;
    public readonly Panel selectionImage = new() { Spot = Spot.All, Size = new(8), Corner = Style.Corner + 4, Color = Color.Clear, Border = Style.Accent,
        BorderWidth = 5, TakesTouch = false, IsHidden = true };
    public readonly ImageBox equipObject = new() { Spot = Spot.TopRight, Position = new(-10, 10), Image = Icons.Check, Size = new(30), Color = Style.Good };
    public readonly Panel notif = new() { Spot = Spot.TopRight, Position = new(5, -5), Size = new(22), Corner = 11, Color = Style.Accent, Border = Color.White,
        BorderWidth = 3, TakesTouch = false };

    readonly SceneObject stars;

    /// <summary>
    /// Null until Setup has run. UpdateDisplay then does nothing, but OnSelected needs it.
    /// </summary>
    public ArtifactData? data;

    public ItemArtifactModule()
    {
        stars = StarDisplay.Build(3, 26, out starDisplay);
        // The stars take the bottom edge, so the icon and the name are placed higher to leave them
        // room.
        var row = stars.Get<Element>()!;
        (row.Spot, row.Position, iconImage.Position, displayNameLabel.Position) = (Spot.Bottom, new(0, -8), new(0, -10), new(0, -38));
    }

    public override SceneObject Build() =>
        base.Build().With(stars, new SceneObject("equipped", equipObject), new SceneObject("new", notif), new SceneObject("selected", selectionImage));

    public void Setup(VisualizableObject vo, ArtifactData data, int? amount = null)
    {
        this.data = data;
        Setup(vo, amount);
        // Comes last, so that the dark icon and the unknown name of an artifact without a rank win
        // over what the inherited Setup wrote.
        UpdateDisplay();
    }

    public void UpdateDisplay()
    {
        if (data is null) return;
        // No rank counts as rank 0, and both are drawn as not owned.
        var (rank, rarity) = (data.GetRank() ?? 0, data.rarityData);
        iconImage.Color = rank > 0 ? Color.White : fadedColor;
        if (rank <= 0) displayNameLabel.Text = StatLine.Unknown;
        starDisplay.Setup(rank, rank, data.attributeDictionary.Count);
        equipObject.IsHidden = !ArtifactManager.IsArtifactAlreadyAssigned(data.localItemID);
        (parentRect.Color, parentRect.LowerColor, parentRect.Border) = rank > 0
            ? (Color.Lerp(rarity.artifactSlotColor, Style.Ground, 0.55f), rarity.artifactSlotColor, rarity.color.WithAlpha(0.7f))
                : (noColor, noColor, Style.Line);
        notif.IsHidden = !data.ShowNotification();
    }

    /// <summary>It has been looked at.</summary>
    public override void OnSelected()
    {
        base.OnSelected();
        if (data!.ShowNotification())
        {
            // Seen is set before the redraw, because UpdateDisplay asks ShowNotification again to
            // decide on the dot.
            data.SetSeen();
            UpdateDisplay();
        }
        ArtifactModule.SE_OnArtifactSelected.Raise(data);
    }

    /// <summary>
    /// The chosen tile hears its own announcement too: it shows its frame because the data match,
    /// while the others hide theirs.
    /// </summary>
    public void OnArtifactSelected(ArtifactData selected) => selectionImage.IsHidden = selected != data;

    protected override void OnCreated() => ArtifactModule.SE_OnArtifactSelected += OnArtifactSelected;
    protected override void OnDestroyed() => ArtifactModule.SE_OnArtifactSelected -= OnArtifactSelected;
}
