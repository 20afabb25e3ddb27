/// <summary>More shots of the pet.</summary>
public sealed class ClusterCannonQuantityAttribute : QuantityAttribute;
