/// <summary>A currency. Its id is its code.</summary>
public sealed class VirtualCurrencyData : ItemData
{
    public PlayFabVirtualCurrency virtualCurrencyType => Enum.Parse<PlayFabVirtualCurrency>(Id);

    public override ServerObjectType serverObjectType => ServerObjectType.VIRTUAL_CURRENCY;
}
