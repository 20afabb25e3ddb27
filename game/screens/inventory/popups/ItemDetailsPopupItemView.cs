/*
 * Draws the head of an item popup in the colours of the item's rarity: name, a row of tags and the
 * model. Build makes the fixed layout once, and Setup can then be called for one item after
 * another, overwriting all texts and colours. RemovePreviousItem empties the model in between.
 */
using Corvane.UI;

/// <summary>The head of a popup: what the item is called, what it is and where it is, over its model, which takes all the room that the rest leaves.</summary>
public sealed class ItemDetailsPopupItemView : Component
{
    /// <summary>
    /// Shared by the row, the panel of the level and the tags, so that they stay equally high.
    /// </summary>
    const float TagHeight = 32;

    public readonly Label itemNameText = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Across = Align.Start, Size = new(0, 42) };
    public readonly Label itemRarityLabel = Tag(), itemTypeText = Tag(), itemLevelText = Tag(), itemStateText = Tag();
    /// <summary>
    /// The padding has no bottom, so the stage of the model reaches down to the edge of the panel.
    /// </summary>
    public readonly Panel rarityGlow = new() { Share = 1, Corner = Style.Corner, ClipsChildren = true, BorderWidth = 3,
        Flow = new Column { Padding = new(16, 12, 16, 0), Gap = 6 } };
    public readonly Panel rarityLabel = new() { Size = new(0, TagHeight), FitsWidth = true, Corner = 10, TakesTouch = false,
        Flow = new Row { Padding = new(11, 0) } };
    public readonly ShipInventoryItemDetail model = new() { modelScaleMultipler = new(1.2f) };

    public EquippableItem? item;

    /// <summary>
    /// The empty "space" element takes all the width left in the row and so pushes the state to the
    /// right end, away from the other tags.
    /// </summary>
    public SceneObject Build() =>
        new SceneObject("item", rarityGlow, this).With(
            new SceneObject("name", itemNameText),
            new SceneObject("tags", new Element { Size = new(0, TagHeight), Flow = new Row { Gap = 12 } }).With(
                new SceneObject("level", rarityLabel).With(new SceneObject("text", itemLevelText)),
                new SceneObject("rarity", itemRarityLabel), new SceneObject("type", itemTypeText),
                new SceneObject("space", new Element { Share = 1 }), new SceneObject("state", itemStateText)),
            new SceneObject("stage", new Element { Share = 1 }).With(model.Build()));

    public void Setup(EquippableItem item, string itemState)
    {
        this.item = item;
        var (data, rarity) = (item.ItemData, item.ItemData.rarityData);
        // Only the name is withheld from an unidentified item. Its level, type, rarity colours and
        // model are set as for any other.
        itemNameText.Text = item.CustomItemData.State == ItemState.unidentified ? StatLine.Unknown : CVLocalization.GetTranslation(data.displayName);
        (itemLevelText.Text, itemTypeText.Text, itemStateText.Text) = ($"{item.LevelData.level}", CVLocalization.GetTranslation($"{item.Type}"), itemState);
        (itemRarityLabel.Text, itemRarityLabel.Color) = (Rarity.GetTranslatedRarityText(rarity.rarity), rarity.color);
        (rarityGlow.Color, rarityGlow.LowerColor, rarityGlow.Border) =
            (Color.Lerp(rarity.inventoryModuleColor, Style.Ground, 0.45f), Color.Lerp(rarity.inventoryModuleColor, rarity.color, 0.3f),
                rarity.color.WithAlpha(0.7f));
        // The level has a backing of its own colour, while the rarity tag is only coloured text.
        rarityLabel.Color = rarity.levelBackingColor;
        itemStateText.Color = Style.Quiet;
        model.Setup(item);
    }

    /// <summary>
    /// The texts and colours stay as they were until the next Setup replaces them, so this alone
    /// doesn't blank the popup.
    /// </summary>
    public void RemovePreviousItem()
    {
        item = null;
        model.RemoveItem();
    }

    /// <summary>
    /// The width of 0 is only a start, as FitsWidth lets the tag grow with its text.
    /// </summary>
    static Label Tag() => new() { TypeSize = Style.Tiny, Weight = TypeWeight.SemiBold, FitsWidth = true, Size = new(0, TagHeight) };
}
