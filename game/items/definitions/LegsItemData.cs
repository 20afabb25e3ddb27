/// <summary>Something worn in the slot Legs.</summary>
public sealed class LegsItemData : EquippableItemData
{
    public LegsItemData() => pivotOffset = new Vector3(0, -0.9f, 0);

    public override EquippableSlotType type => EquippableSlotType.Legs;
}
