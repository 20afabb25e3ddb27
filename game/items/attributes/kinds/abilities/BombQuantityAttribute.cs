/// <summary>More bombs thrown.</summary>
public sealed class BombQuantityAttribute : QuantityAttribute;
