/// <summary>Gives a material for crafting.</summary>
public sealed class OperationResourceItemData : OperationInventoryItemData
{
    public CraftingObject craftingObject = null!;

    public override void UseItem(float value)
    {
        // Gives the fixed quantity rather than the value. A card gets its value from GetQuantity,
        // which returns this same quantity, so what it shows and what is given agree.
        PlayfabManager.Instance.OrNone()?.GrantResource(craftingObject.localItemID, quantity);
        CraftingResource.E_OnResourceMined.Raise(craftingObject, quantity);
    }

    public override string GetDescription(float value) => Describe("SupplyAdds", $"{value}", CVLocalization.GetTranslation(craftingObject.displayName));
}
