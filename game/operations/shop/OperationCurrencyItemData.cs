/// <summary>Gives a currency. Coins are worth as much as everywhere in the operation.</summary>
public sealed class OperationCurrencyItemData : OperationInventoryItemData
{
    public VirtualCurrencyData currencyData = null!;

    public override void UseItem(float value)
    {
        // The quantity counts here, not the value. One converted amount goes to both the account
        // and the event, so listeners hear what was booked.
        var amount = Convert(quantity);
        CurrencyManager.Instance.AddCurrency(currencyData.localItemID, amount, "", instantPush: false, logAnalytics: true);
        CollectableSpawn.SE_ItemPickedUp.Raise(currencyData, amount);
    }

    public override string GetDescription(float value) =>
        Describe("SupplyAdds", $"{Convert((int)value):N0}", CVLocalization.GetTranslation(currencyData.displayName));

    /// <summary>
    /// Coins alone are scaled; 50 of another currency stay 50.
    /// </summary>
    int Convert(int amount) => currencyData.localItemID == CurrencyManager.COIN_ID ? Game.GetCoinValue(amount) : amount;
}
