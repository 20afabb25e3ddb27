/// <summary>Something worn in the slot Arms.</summary>
public sealed class ArmsItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Arms;
}
