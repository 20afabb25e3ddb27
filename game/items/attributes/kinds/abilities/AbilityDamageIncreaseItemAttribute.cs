/*
 * Turns a roll into extra damage for one ability, which callers read as a whole number through
 * GetValue, while both texts are made from the inherited value.
 */
using static AbilityData;

/// <summary>Makes an ability hit harder, by whole multiples of its damage.</summary>
public sealed class AbilityDamageIncreaseItemAttribute() : RolledAbilityAttribute(0.01f, 10)
{
    public override float GetValue(float modifier) => GetWholeValue(modifier);
    public override string GetDescription(float modifier) =>
        Describe("AbilityDamageIncreaseItemAttribute", ("TITLE", ability!.GetTitle()), ("DAMAGE", Percent(modifier)));
    public override string GetShortDescription(float modifier) => Describe("AbilityDamageIncreaseItemAttributeShort", ("DAMAGE", Percent(modifier)));

    /// <summary>
    /// Uses base to get past the override above; an inherited value of 1.5 is formatted as 150.
    /// </summary>
    string Percent(float modifier) => GetPercentageValue(base.GetValue(modifier) * 100, ModifierType.Additive);
}
