public sealed class ArmsItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Arms;
}
