/// <summary>Something worn in the slot Helmet.</summary>
public sealed class HelmetItemData : EquippableItemData
{
    public HelmetItemData() => pivotOffset = new Vector3(0, -3.8f, 0);

    public override EquippableSlotType type => EquippableSlotType.Helmet;
}
