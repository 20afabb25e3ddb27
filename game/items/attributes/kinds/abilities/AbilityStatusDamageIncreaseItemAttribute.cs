/*
 * Offers a rolled bonus to the damage of an ability's status; the number that callers get from
 * GetValue is also the one that both texts show, times 100.
 */
using static AbilityData;

/// <summary>Makes the status of an ability hurt more.</summary>
public sealed class AbilityStatusDamageIncreaseItemAttribute() : RolledAbilityAttribute(0.01f, 10)
{
    public override string GetDescription(float modifier) => Describe("AbilityStatusDamageIncreaseItemAttribute", ("TITLE", ability!.GetTitle()),
        ("STATUS", GetEffect(ability.StatusEffect)), ("DAMAGE", Percent(modifier)));
    /// <summary>
    /// Leaves out the title but still needs the ability for its status.
    /// </summary>
    public override string GetShortDescription(float modifier) =>
        Describe("AbilityStatusDamageIncreaseItemAttributeShort", ("STATUS", GetEffect(ability!.StatusEffect)),
        ("DAMAGE", Percent(modifier)));

    /// <summary>
    /// A value of 2 is formatted as 200.
    /// </summary>
    string Percent(float modifier) => GetPercentageValue(GetValue(modifier) * 100, ModifierType.Additive);
}
