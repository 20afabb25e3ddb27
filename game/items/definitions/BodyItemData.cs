public sealed class BodyItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Body;
}
