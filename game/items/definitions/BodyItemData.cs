/// <summary>Something worn in the slot Body.</summary>
public sealed class BodyItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Body;
}
