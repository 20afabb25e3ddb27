/*
 * Shows the loadout with a count for each restricted kind of artifact, and holds the static fields
 * that tell the collection which slot is being filled. ArtifactSlot writes those fields,
 * ArtifactPanel and ArtifactModule read them, and closing either panel resets them. Opening this
 * panel reads slots and counts afresh, and an equip event updates the counts while it exists.
 * Closing it also saves.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>What the player takes along of its artifacts, and how many of each kind that may be.</summary>
public sealed class ArtifactSelectionPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new ArtifactSelectionPanel().Build(), viewName.ArtifactSelectionPanel);

    /// <summary>The slot that is being filled; -1 while the player only looks at the collection.</summary>
    public static int chooseForSlotIndex = -1;

    /// <summary>The loadout of that slot.</summary>
    public static ArtifactManager.ArtifactSlotType chooseForSlotType;

    static readonly Color underMaxColor = Style.Text, maxedColor = Style.Warm;

    public readonly ArtifactLoadoutModule loadout = new();

    /// <summary>
    /// One label for each kind that has a limit, in descending order of the tag; Build places them
    /// and UpdateTags fills them.
    /// </summary>
    public readonly Dictionary<ArtifactTags, Label> tagDictionary = ArtifactManager.loadOutRestrictions.Keys.OrderByDescending(tag => tag)
        .ToDictionary(tag => tag, _ => new Label { TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 52) });

    /// <summary>Brings the loadouts to the server, if there is one and they have changed.</summary>
    public static void Save()
    {
        if (PlayfabManager.Instance.Exists()) ArtifactManager.PushArtifactState(false);
    }

    public void UpdateTags()
    {
        foreach (var (tag, label) in tagDictionary)
        {
            // The key came from loadOutRestrictions itself, so the limit is found. With a limit of
            // 3, a count of 2 keeps the normal colour and a count of 3 turns to the warm one.
            var (count, max) = (ArtifactManager.GetArtifactTagCount(tag), ArtifactManager.loadOutRestrictions[tag]);
            (label.Text, label.Color) = ($"{CVLocalization.GetTranslation($"{tag}")} ({count}/{max})", count < max ? underMaxColor : maxedColor);
        }
    }

    protected override void OnCreated() => ArtifactManager.OnArtifactEquipped += OnArtifactChanged;
    protected override void OnDestroyed() => ArtifactManager.OnArtifactEquipped -= OnArtifactChanged;

    /// <summary>
    /// The loadout may have changed while the panel was closed, so nothing shown earlier is relied
    /// on.
    /// </summary>
    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        loadout.SetSlots();
        UpdateTags();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        Save();
        (chooseForSlotIndex, chooseForSlotType) = (-1, ArtifactManager.ArtifactSlotType.NONE);
    }

    SceneObject Build()
    {
        var tags = Parts.Row();
        foreach (var label in tagDictionary.Values)
            tags.With(new SceneObject("kind",
                new Panel { Size = new(0, 52), FitsWidth = true, Corner = 16, Color = Style.Line.WithAlpha(0.5f), TakesTouch = false,
                Flow = new Row { Padding = new(18, 0) } }).With(new SceneObject("text", label)));
        // The empty element takes the spare width and so pushes the link to the far end of the
        // row.
        tags.With(new SceneObject("room", new Element { Share = 1 }), Parts.Link("Collection", viewName.ArtifactView, icon: Icons.Look)
            .With(new CustomUINotification(badges => badges.HasNewArtifactNotification).Build()));
        return Screens.Full(viewName.ArtifactSelectionPanel, this, tags, loadout.Build());
    }

    void OnArtifactChanged(ArtifactManager.ArtifactSlotType type, string id, int slot) => UpdateTags();
}
