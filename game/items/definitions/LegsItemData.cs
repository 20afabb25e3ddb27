/// <summary>Something worn in the slot Legs.</summary>
public sealed class LegsItemData : EquippableItemData
{
    public override EquippableSlotType type => EquippableSlotType.Legs;
}
