/// <summary>Raises a stat by a part of it for as long as it is active.</summary>
public sealed class StatIncreaseItemAttribute : ItemAttribute
{
    public StatData stat = null!;
    public float damageIncreasePercent;
    public ModifierType modifierType = ModifierType.Additive;

    public override string GetDescription(float modifier) =>
        Describe("StatItemAttribute", ("STAT", stat.GetDisplayName()), ("VALUE", AbilityData.GetPercentageValue(damageIncreasePercent * 100, modifierType)));

    public override void ApplyAttribute(HeroUnit hero, float modifier) => hero.Change(stat.statType, damageIncreasePercent, modifierType);
    public override void ClearAttribute(HeroUnit hero, float modifier) => hero.ChangeBack(stat.statType, damageIncreasePercent, modifierType);
}
