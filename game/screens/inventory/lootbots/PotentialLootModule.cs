using Corvane.UI;

/// <summary>A tile with something that a loot bot can give. Equipment can be tapped for its stats.</summary>
public sealed class PotentialLootModule : InventoryItemSlot
{
    public readonly Label rarityLabel = new() { Spot = Spot.TopRight, Position = new(-10, 10), Size = new(80, 22), TypeSize = 15, Weight = TypeWeight.Bold, Across = Align.End, Outline = Style.Ground.WithAlpha(0.7f), OutlineWidth = 3 };

    public ItemData? itemData;

    public event Action<PotentialLootModule>? onClickAction;

    public override SceneObject Build()
    {
        SlotSelected += _ => OnClickButton();
        return base.Build().With(new SceneObject("rarity", rarityLabel));
    }

    /// <summary>A pet or an artifact, which has no stats.</summary>
    public void Setup(ItemData itemData)
    {
        RemoveItem();
        (_model.Image, _model.Color) = (itemData.icon, Color.White);
        _itemDisplayName.Text = CVLocalization.GetTranslation(itemData.displayName);
        Paint(itemData.rarityData);
        ShowRarity(itemData);
        SetHighlighted(false);
    }

    public override void Setup(EquippableItem? i, ParentType parentType)
    {
        base.Setup(i, parentType);
        if (i is not null) ShowRarity(i.ItemData);
    }

    public void SetHighlighted(bool isHighlighted) => IsSelected = isHighlighted;

    public void OnClickButton()
    {
        if (item is not null) onClickAction.Raise(this);
    }

    void ShowRarity(ItemData shown)
    {
        itemData = shown;
        (rarityLabel.Text, rarityLabel.Color) = (shown.rarityData.Words, shown.rarityData.color);
    }
}
