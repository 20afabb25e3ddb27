/*
 * Draws one loadout place, either with its artifact or as an empty frame with a plus sign, and
 * opens the collection when tapped. The index and loadout type are fixed at construction. Setup
 * looks the artifact up by ID and UpdateDisplay draws the result. A tap writes the place into
 * ArtifactSelectionPanel's static fields, which the collection reads on opening.
 */
using Corvane.UI;

/// <summary>A place of a loadout. A tap leads to the collection, to choose what goes there.</summary>
public sealed class ArtifactSlot : Component
{
    static readonly Color emptySpriteColor = Style.Line;

    public readonly Label displayNameLabel = new() { Spot = Spot.BottomEdge, Position = new(0, -18), Size = new(-24, 60), TypeSize = Style.Body,
        LineHeight = 0.9f, Weight = TypeWeight.Bold, Outline = Style.Ground.WithAlpha(0.7f), Wraps = true, Down = Align.End };
    public readonly ImageBox icon = new() { Position = new(0, -24) };
    public readonly Panel rarityGradient = new() { Share = 1, Corner = Style.WideCorner, BorderWidth = 3 };
    public readonly StarDisplay starDisplay;

    readonly int slotIndex;
    readonly ArtifactManager.ArtifactSlotType artifactSlotType;
    readonly SceneObject stars;

    public ArtifactSlot(int slotIndex, ArtifactManager.ArtifactSlotType artifactSlotType)
    {
        (this.slotIndex, this.artifactSlotType) = (slotIndex, artifactSlotType);
        stars = StarDisplay.Build(3, 32, out starDisplay);
        var row = stars.Get<Element>()!;
        (row.Spot, row.Position) = (Spot.TopLeft, new(16, 16));
    }

    public ArtifactData? data { get; private set; }
    /// <summary>
    /// Can be set only at creation. A size below 200 also makes the name smaller in Build.
    /// </summary>
    public float IconSize { get; init; } = 200;
    public int SlotIndex => slotIndex;

    public SceneObject Build()
    {
        if (IconSize < 200) displayNameLabel.TypeSize = Style.Small;
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(OnAssignPressed);
        return new SceneObject($"slot {slotIndex}", rarityGradient, button, new UIInteractionSoundPlayer(), this)
            .With(new SceneObject("icon", icon), new SceneObject("name", displayNameLabel), stars);
    }

    /// <summary>
    /// The lookup may give null, which UpdateDisplay draws as an empty place.
    /// </summary>
    public void Setup(string id)
    {
        data = DataStore.Artifacts[id];
        UpdateDisplay();
    }

    public void UpdateDisplay()
    {
        // Each property the filled state sets is set here too, or traces of the former artifact
        // would remain; the null lower colour removes its gradient. The plus sign takes 40% of the
        // icon size: 80 for 200.
        if (data is null)
        {
            starDisplay.Setup(0, 0, 3);
            (icon.Image, icon.Color, icon.Size, displayNameLabel.Text) = (Icons.Plus, Style.Quiet, new(IconSize * 0.4f), "");
            (rarityGradient.Color, rarityGradient.LowerColor, rarityGradient.Border) = (emptySpriteColor.WithAlpha(0.25f), null, emptySpriteColor);
            return;
        }
        var (rank, rarity) = (data.GetRank() ?? 0, data.rarityData);
        starDisplay.Setup(rank, rank, data.attributeDictionary.Count);
        (icon.Image, icon.Color, icon.Size, displayNameLabel.Text) = (data.icon, Color.White, new(IconSize), CVLocalization.GetTranslation(data.displayName));
        (rarityGradient.Color, rarityGradient.LowerColor, rarityGradient.Border) =
            (Color.Lerp(rarity.artifactSlotColor, Style.Ground, 0.55f), rarity.artifactSlotColor, rarity.color.WithAlpha(0.7f));
    }

    /// <summary>
    /// The fields must be written before the view changes, because ArtifactPanel picks its tabs
    /// from them as it opens. The current view is not hidden: closing ArtifactSelectionPanel would
    /// set the slot back to -1.
    /// </summary>
    public void OnAssignPressed()
    {
        (ArtifactSelectionPanel.chooseForSlotIndex, ArtifactSelectionPanel.chooseForSlotType) = (slotIndex, artifactSlotType);
        ViewManager.instance.ChangeView(viewName.ArtifactView, hideCurrent: false);
    }
}
