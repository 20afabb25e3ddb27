public sealed class LegsItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Legs;
}
