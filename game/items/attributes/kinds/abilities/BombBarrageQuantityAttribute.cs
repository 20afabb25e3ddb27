/// <summary>More bombs of the pet.</summary>
public sealed class BombBarrageQuantityAttribute : QuantityAttribute;
