/// <summary>Leads from the percentage of a roll to its value between two bounds, and back.</summary>
public static class RollValueCalculator
{
    public static float GetRollPercentage(float roll, float min, float max) => (roll - min) * 100 / (max - min);

    public static float GetRollModifierValueForGivenPercentageAsUnroundedFloat(float percent, float rollMin, float rollMax) =>
        (rollMax - rollMin) * percent / 100 + rollMin;

    public static int GetRollModifierValueForGivenPercentageAsRoundedInt(float percent, float rollMin, float rollMax) =>
        (int)MathF.Round(GetRollModifierValueForGivenPercentageAsUnroundedFloat(percent, rollMin, rollMax));
}
