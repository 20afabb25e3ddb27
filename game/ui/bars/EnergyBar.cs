namespace Corvane;

/// <summary>Shows the energy that is left.</summary>
public sealed class EnergyBar : DisplayBar;
