/// <summary>How well the attribute of an item was rolled, in percent of the way from its least to its best value.</summary>
public sealed record ItemAttributeModifier(float AttributeMultiplier);
