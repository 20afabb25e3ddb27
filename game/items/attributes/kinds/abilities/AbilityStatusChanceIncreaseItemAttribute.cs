/*
 * Offers a rolled chance for the status of one ability as a value to be asked for, and both texts
 * show that same value by way of Percent.
 */
using static AbilityData;

/// <summary>Makes the status of an ability more likely.</summary>
public sealed class AbilityStatusChanceIncreaseItemAttribute() : RolledAbilityAttribute(0.01f, 1)
{
    /// <summary>
    /// The ability must be set, since its title and status are read without a null check.
    /// </summary>
    public override string GetDescription(float modifier) => Describe("AbilityStatusChanceIncreaseItemAttribute", ("TITLE", ability!.GetTitle()),
        ("STATUS", GetEffect(ability.StatusEffect)), ("CHANCE", Percent(modifier)));
    public override string GetShortDescription(float modifier) =>
        Describe("AbilityStatusChanceIncreaseItemAttributeShort", ("STATUS", GetEffect(ability!.StatusEffect)),
        ("CHANCE", Percent(modifier)));

    /// <summary>
    /// The value is a fraction, so 0.25 is formatted as 25.
    /// </summary>
    string Percent(float modifier) => GetPercentageValue(GetValue(modifier) * 100, ModifierType.Additive);
}
