/// <summary>A piece of equipment for one of the six slots.</summary>
public abstract class EquippableItemData : ItemData
{
    public abstract EquippableSlotType type { get; }
    public override ServerObjectType serverObjectType => ServerObjectType.LOOT_ITEM;
}
