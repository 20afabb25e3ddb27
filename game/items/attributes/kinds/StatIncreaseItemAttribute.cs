/// <summary>Makes a stat of the hero higher for as long as it is applied.</summary>
public class StatIncreaseItemAttribute : ItemAttribute
{
    public StatData stat = null!;

    /// <summary>The change as a fraction, whatever the stat.</summary>
    public float damageIncreasePercent;

    public ModifierType modifierType = ModifierType.Additive;

    public override string GetDescription(float modifier) => Describe("StatItemAttribute", ("STAT", stat.GetDisplayName()), ("VALUE", damageIncreasePercent * 100));

    public override void ApplyAttribute(HeroUnit hero, float modifier) => hero.heroStats?.ChangeStatMultiplier(damageIncreasePercent, stat.statType, modifierType);

    public override void ClearAttribute(HeroUnit hero, float modifier)
    {
        if (modifierType == ModifierType.Additive) hero.heroStats?.ChangeStatMultiplier(-damageIncreasePercent, stat.statType, modifierType);
        else hero.heroStats?.RemoveMultiplicativeMultiplier(damageIncreasePercent, stat.statType);
    }
}
