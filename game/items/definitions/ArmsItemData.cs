/// <summary>Something worn in the slot Arms.</summary>
public sealed class ArmsItemData : EquippableItemData
{
    public ArmsItemData() => pivotOffset = new Vector3(0, -2.3f, 0);

    public override EquippableSlotType type => EquippableSlotType.Arms;
}
