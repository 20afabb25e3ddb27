/// <summary>More chickens.</summary>
public sealed class ChickenHexQuantityAttribute : QuantityAttribute;
