/// <summary>Something worn in the slot Body.</summary>
public sealed class BodyItemData : EquippableItemData
{
    public BodyItemData() => pivotOffset = new Vector3(0, -2.4f, 0);

    public override EquippableSlotType type => EquippableSlotType.Body;
}
