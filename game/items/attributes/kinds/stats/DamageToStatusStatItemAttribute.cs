using static RollValueCalculator;

/// <summary>Raises the damage to whoever has a status, by as much as the item was rolled to.</summary>
public sealed class DamageToStatusStatItemAttribute : ItemAttribute
{
    public float damageIncreasePercentMin = 0.01f, damageIncreasePercentMax = 1;
    public ModifierStatType statType;
    public ModifierType modifierType = ModifierType.Additive;

    /// <summary>Only named in the description.</summary>
    public UnitStatus status;

    public override string GetDescription(float modifier) =>
        Describe("DamageToStatusStatItemAttribute", ("STATUS", AbilityData.GetEffect(status)),
            ("DAMAGE", AbilityData.GetPercentageValue(At(modifier) * 100, modifierType)));

    /// <summary>In percent, as the text above it.</summary>
    public override string GetMinMaxDescription() => $"{damageIncreasePercentMin * 100:0.#}% - {damageIncreasePercentMax * 100:0.#}%";

    public override void ApplyAttribute(HeroUnit hero, float modifier) => hero.Change(statType, At(modifier), modifierType);
    public override void ClearAttribute(HeroUnit hero, float modifier) => hero.ChangeBack(statType, At(modifier), modifierType);

    float At(float modifier) => GetRollModifierValueForGivenPercentageAsUnroundedFloat(modifier, damageIncreasePercentMin, damageIncreasePercentMax);
}
