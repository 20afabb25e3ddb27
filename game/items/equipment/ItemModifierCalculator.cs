/// <summary>A rolled stat in numbers: how it was rolled, what that makes, and what the worst and the best roll would have made.</summary>
public sealed class ItemModifierCalculator(MinMaxFloat range, float rngRollPercentage)
{
    /// <summary>The factors between which it was rolled.</summary>
    public readonly float MinimumPossibleRngModifier = range.min, MaximumPossibleRngModifier = range.max;

    /// <summary>From 0 to 100. This alone is saved.</summary>
    public readonly float RngRollPercentage = rngRollPercentage;

    public float MinimumPossibleTotalValue, MaximumPossibleTotalValue, TotalCalculatedModifierValue;

    public float RngRollCalculatedValue => MinimumPossibleRngModifier + RngRollPercentage * (MaximumPossibleRngModifier - MinimumPossibleRngModifier) / 100;
}
