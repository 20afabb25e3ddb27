/// <summary>Lowers a stat by a part of it for as long as it is active.</summary>
public sealed class StatDecreaseItemAttribute : ItemAttribute
{
    public StatData stat = null!;
    public float decreasePercent;
    public ModifierType modifierType = ModifierType.Additive;

    public override string GetDescription(float modifier) =>
        Describe("StatDecreaseItemAttribute", ("STAT", stat.GetDisplayName()), ("VALUE", AbilityData.GetPercentageValue(decreasePercent * 100, modifierType)));

    public override void ApplyAttribute(HeroUnit hero, float modifier) => hero.Change(stat.statType, -decreasePercent, modifierType);
    public override void ClearAttribute(HeroUnit hero, float modifier) => hero.ChangeBack(stat.statType, -decreasePercent, modifierType);
}
