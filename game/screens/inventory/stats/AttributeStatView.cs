using Corvane.UI;

/// <summary>Says what an item does beyond its stats, and if wanted how well that can be rolled.</summary>
public sealed class AttributeStatView : Component
{
    public readonly Label _attributeInfo = new() { TypeSize = Style.Small, Color = Style.Text, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly Label _attributeMinMaxInfo = new() { TypeSize = Style.Tiny, Color = Style.Quiet, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly ImageBox _icon = new() { Size = new(34) };

    public SceneObject Build() =>
        new SceneObject("attribute",
            new Panel { FitsHeight = true, Corner = Style.Corner, Color = Style.Line.WithAlpha(0.45f), Flow = new Row { Gap = 14, Padding = new(16, 12) } },
            this).With(
            new SceneObject("icon", _icon),
            new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 4 } }).With(
                new SceneObject("text", _attributeInfo), new SceneObject("range", _attributeMinMaxInfo)));

    public void Setup(EquippableItem data, bool withMinMax)
    {
        var rarity = data.ItemData.rarityData;
        (_icon.Image, _icon.Color) = (rarity.attributeIcon, rarity.color);
        Setup(data.ItemData.itemAttributes[0], data.ItemAttributeModifier!.AttributeMultiplier, withMinMax);
    }

    public void Setup(ItemAttribute att, float modifier, bool withMinMax)
    {
        _attributeInfo.Text = att.GetDescription(modifier);
        _attributeMinMaxInfo.Text = withMinMax ? att.GetMinMaxDescription() : "";
        _attributeMinMaxInfo.Object.IsActive = _attributeMinMaxInfo.Text.Length > 0;
    }

    /// <summary>
    /// Shows the attribute of an item at the end of a list, in the place of the one before. What is saved may still have a roll for an attribute that the item
    /// has no more.
    /// </summary>
    internal static void ShowIn(SceneObject list, List<AttributeStatView> shown, EquippableItem? item, bool withMinMax)
    {
        foreach (var old in shown) old.Object.Destroy();
        shown.Clear();
        if (item is not { ItemAttributeModifier: not null, ItemData.itemAttributes.Count: > 0 } || item.CustomItemData.State == ItemState.unidentified) return;
        var row = new AttributeStatView();
        list.With(row.Build());
        row.Setup(item, withMinMax);
        shown.Add(row);
    }
}
