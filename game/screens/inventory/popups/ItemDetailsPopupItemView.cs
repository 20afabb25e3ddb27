using Corvane;
using Corvane.UI;

/// <summary>The head of a popup: the item's model on the colours of its rarity, its name, what it is, and where it is.</summary>
public sealed class ItemDetailsPopupItemView : Component
{
    public const float Height = 188;

    public readonly Label itemNameText = new() { TypeSize = 32, Weight = TypeWeight.Bold, Wraps = true, FitsHeight = true, Across = Align.Start, LineHeight = 0.9f };
    public readonly Label itemRarityLabel = Parts.Text("", 23, weight: TypeWeight.Bold);
    public readonly Label itemTypeText = new() { TypeSize = 23, Color = Style.Text, FitsWidth = true, Size = new(0, 32) };
    public readonly Label itemLevelText = new() { TypeSize = 23, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 32) };
    public readonly Label itemStateText = new() { TypeSize = 20, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 32) };
    public readonly Panel rarityGlow = new() { Size = new(0, Height), Corner = Style.Corner, ClipsChildren = true, BorderWidth = 3, Flow = new Row { Padding = new(4, 0, 18, 0), Gap = 10 } };
    public readonly Panel rarityLabel = new() { Size = new(0, 32), FitsWidth = true, Corner = 10, TakesTouch = false, Flow = new Row { Padding = new(12, 0) } };
    public readonly ShipInventoryItemDetail model = new();

    public EquippableItem? item;

    public SceneObject Build() =>
        new SceneObject("item", rarityGlow, this).With(
            new SceneObject("stage", new Element { Size = new(158, Height) }).With(model.Build()),
            new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 5 } }).With(
                new SceneObject("name", itemNameText),
                new SceneObject("rarity", itemRarityLabel),
                new SceneObject("kind", new Element { Size = new(0, 32), Flow = new Row { Gap = 12 } }).With(
                    new SceneObject("level", rarityLabel).With(new SceneObject("text", itemLevelText)), new SceneObject("type", itemTypeText))),
            new SceneObject("state", new Panel { IsFree = true, Spot = Spot.TopLeft, Position = new(8, 8), Size = new(0, 32), FitsWidth = true, Corner = 10, Color = Style.Ground.WithAlpha(0.75f), TakesTouch = false, Flow = new Row { Padding = new(10, 0) } })
                .With(new SceneObject("text", itemStateText)));

    public void Setup(EquippableItem item, string itemState)
    {
        this.item = item;
        var (data, rarity) = (item.ItemData, item.ItemData.rarityData);
        itemNameText.Text = item.CustomItemData.State == ItemState.unidentified ? StatLine.Unknown : CVLocalization.GetTranslation(data.displayName);
        (itemLevelText.Text, itemTypeText.Text, itemStateText.Text) = ($"{item.LevelData.level}", $"{item.Type}", itemState);
        (itemRarityLabel.Text, itemRarityLabel.Color) = (Rarity.GetTranslatedRarityText(rarity.rarity), rarity.color);
        (rarityGlow.Color, rarityGlow.LowerColor, rarityGlow.Border) = (rarity.inventoryModuleColor, Color.Lerp(rarity.inventoryModuleColor, Style.Ground, 0.7f), rarity.color.WithAlpha(0.7f));
        rarityLabel.Color = rarity.levelBackingColor;
        if (model.item != item || itemNameText.Text == StatLine.Unknown) model.Setup(item);
    }

    public void RemovePreviousItem()
    {
        item = null;
        model.RemoveItem();
    }
}
