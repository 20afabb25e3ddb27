/// <summary>Something worn in the slot Backpack.</summary>
public sealed class BackpackItemData : EquippableItemData
{
    public BackpackItemData() => pivotOffset = new Vector3(0, -2.6f, 0.8f);

    public override EquippableSlotType type => EquippableSlotType.Backpack;

    /// <summary>From behind, where others see it.</summary>
    protected override Image MakeIcon() => ModelImage.Of(modelPrefab!, yaw: 25);
}
