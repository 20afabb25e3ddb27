/// <summary>Gives a rolled item of the same slot and rarity as its example.</summary>
public sealed class OperationRandomEquippableItemData : OperationInventoryItemData
{
    public EquippableItemData itemData = null!;
}
