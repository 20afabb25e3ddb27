/// <summary>A tile with something that a loot bot can give. Equipment can be tapped for its stats.</summary>
public sealed class PotentialLootModule : InventoryItemSlot
{
    public ItemData? itemData;

    public event Action<PotentialLootModule>? onClickAction;

    public override SceneObject Build()
    {
        SlotSelected += _ => OnClickButton();
        return base.Build();
    }

    /// <summary>A pet or an artifact, which has no stats.</summary>
    public void Setup(ItemData itemData)
    {
        RemoveItem();
        (_model.Image, _model.Color) = (itemData.icon, Color.White);
        _itemDisplayName.Text = CVLocalization.GetTranslation(itemData.displayName);
        Paint(itemData.rarityData);
        this.itemData = itemData;
        // It cannot be tapped, but it has a name for the mouse.
        _outer_backing.TakesTouch = true;
        SetHighlighted(false);
    }

    public override void Setup(EquippableItem? i, ParentType parentType)
    {
        base.Setup(i, parentType);
        itemData = i?.ItemData ?? itemData;
    }

    public void SetHighlighted(bool isHighlighted) => IsSelected = isHighlighted;

    public void OnClickButton()
    {
        if (item is not null) onClickAction.Raise(this);
    }
}
