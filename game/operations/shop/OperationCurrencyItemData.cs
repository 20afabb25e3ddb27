/// <summary>Gives a currency.</summary>
public sealed class OperationCurrencyItemData : OperationInventoryItemData
{
    public VirtualCurrencyData currencyData = null!;
}
