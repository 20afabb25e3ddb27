/// <summary>The base of offers that give a fixed quantity of something to keep.</summary>
public abstract class OperationInventoryItemData : RiftItemData
{
    public int quantity;

    public override int GetQuantity() => quantity;
}
