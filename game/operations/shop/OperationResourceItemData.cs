/// <summary>Gives a material for crafting.</summary>
public sealed class OperationResourceItemData : OperationInventoryItemData
{
    public CraftingObject craftingObject = null!;
}
