/// <summary>Something worn in the slot Helmet.</summary>
public sealed class HelmetItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Helmet;
}
