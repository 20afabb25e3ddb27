/// <summary>More sparks of the pet.</summary>
public sealed class PlasmaRainQuantityAttribute : QuantityAttribute;
