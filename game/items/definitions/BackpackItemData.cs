/// <summary>Something worn in the slot Backpack.</summary>
public sealed class BackpackItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Backpack;
}
