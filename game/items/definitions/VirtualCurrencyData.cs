/// <summary>A currency.</summary>
public sealed class VirtualCurrencyData : ItemData;
