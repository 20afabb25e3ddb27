/// <summary>How much of a hit a hero class is spared by its armour.</summary>
public sealed class StatModifierMultiplierScaler : Definition
{
    /// <summary>The class level at which armour takes half of a hit.</summary>
    public float armorReductionDenominator = 50;

    /// <summary>Percent of a hit. Whoever has armour at all is spared the same: how much depends on the class level alone.</summary>
    public float GetArmorDamageReductionPercentage(float armour) => GetArmorDamageReductionPercentage(armour, HeroManager.Instance.GetClassLevel());

    internal float GetArmorDamageReductionPercentage(float armour, int classLevel)
    {
        if (armour <= 0) return 0;
        var quotient = classLevel / armorReductionDenominator;
        return armour / (armour / quotient + armour) * 100;
    }
}
