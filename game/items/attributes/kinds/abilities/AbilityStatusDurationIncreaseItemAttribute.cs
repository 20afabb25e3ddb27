/*
 * Turns a roll into extra time for an ability's status, given whole to those who call GetValue,
 * while both texts format the inherited value.
 */
using static AbilityData;

/// <summary>Makes the status of an ability last longer, by whole seconds.</summary>
public sealed class AbilityStatusDurationIncreaseItemAttribute() : RolledAbilityAttribute(0.01f, 1)
{
    public override float GetValue(float modifier) => GetWholeValue(modifier);
    /// <summary>
    /// AbilityData.GetValue needs its class name here, because this class's own GetValue hides the
    /// one from the static using.
    /// </summary>
    public override string GetDescription(float modifier) => Describe("AbilityStatusDurationIncreaseItemAttribute", ("TITLE", ability!.GetTitle()),
        ("STATUS", GetEffect(ability.StatusEffect)), ("DURATION", AbilityData.GetValue(base.GetValue(modifier))));
    public override string GetShortDescription(float modifier) => Describe("AbilityStatusDurationIncreaseItemAttributeShort",
        ("STATUS", GetEffect(ability!.StatusEffect)), ("DURATION", AbilityData.GetValue(base.GetValue(modifier))));
}
