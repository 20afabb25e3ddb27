/// <summary>The base of what changes an ability by a value between two bounds. The ability asks for the sum of these values.</summary>
public abstract class RolledAbilityAttribute(float min, float max) : AbilityItemAttribute
{
    public float min = min, max = max;

    public override string GetMinMaxDescription() => $"{min} - {max}";
    public override float GetValue(float modifier) => RollValueCalculator.GetRollModifierValueForGivenPercentageAsUnroundedFloat(modifier, min, max);

    protected int GetWholeValue(float modifier) => RollValueCalculator.GetRollModifierValueForGivenPercentageAsRoundedInt(modifier, min, max);
}
