/// <summary>An item as it was rolled: a definition, a level, and what share of each stat it got.</summary>
public sealed class EquippableItem
{
    public EquippableItemData ItemData { get; set; } = null!;
    public EquippableSlotType Type => ItemData.type;
}
