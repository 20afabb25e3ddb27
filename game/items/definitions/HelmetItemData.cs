public sealed class HelmetItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Helmet;
}
