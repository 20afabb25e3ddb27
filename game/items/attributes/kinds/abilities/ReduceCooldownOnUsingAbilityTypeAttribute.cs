using static AbilityData;

/// <summary>Using an ability takes some seconds off the cooldowns of one element.</summary>
public sealed class ReduceCooldownOnUsingAbilityTypeAttribute : OnUsingAbilityItemAttribute
{
    /// <summary>The element that the words name, and the one whose cooldowns are cut.</summary>
    public AbilityType abiltyType, effectedAbilityType;

    public float cooldownReduction;

    public override string GetDescription(float modifier) =>
        Describe("ReduceCooldownOnUsingAbilityTypeAttribute", ("ABILITY_TYPE", GetAbiltyType(abiltyType)),
            ("ABILITY_TYPE_2", GetAbiltyType(effectedAbilityType)),
            ("VALUE", AbilityData.GetValue(cooldownReduction)));

    public override void ExecuteAttribute(object argument) => HeroManager.localHero!.heroAbilities.ReduceCooldownOfType(effectedAbilityType, cooldownReduction);
}
