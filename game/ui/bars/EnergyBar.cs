namespace Corvane;

public sealed class EnergyBar : DisplayBar;
