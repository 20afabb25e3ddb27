public sealed class BackpackItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Backpack;
}
