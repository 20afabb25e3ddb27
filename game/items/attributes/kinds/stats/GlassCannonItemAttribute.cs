/// <summary>Raises one stat at the expense of another.</summary>
public sealed class GlassCannonItemAttribute : ItemAttribute
{
    public StatData increaseStat = null!;
    public float increasePercent;
    public StatData decreaseStat = null!;
    /// <summary>
    /// Written as a positive part, 0.25 for a quarter less; the minus sign is added where it is
    /// applied.
    /// </summary>
    public float decreasePercent;
    public ModifierType modifierType = ModifierType.Additive;

    public override string GetDescription(float modifier) => Describe("GlassCannonItemAttribute",
        ("INCREASE_STAT", increaseStat.GetDisplayName()), ("INCREASE_VALUE", AbilityData.GetPercentageValue(increasePercent * 100, modifierType)),
        ("DECREASE_STAT", decreaseStat.GetDisplayName()), ("DECREASE_VALUE", AbilityData.GetPercentageValue(decreasePercent * 100, modifierType)));

    public override void ApplyAttribute(HeroUnit hero, float modifier)
    {
        hero.Change(increaseStat.statType, increasePercent, modifierType);
        hero.Change(decreaseStat.statType, -decreasePercent, modifierType);
    }

    public override void ClearAttribute(HeroUnit hero, float modifier)
    {
        hero.ChangeBack(increaseStat.statType, increasePercent, modifierType);
        // Passes the same negative part as on applying. For an additive change ChangeBack negates
        // it again, so -0.25 is undone by +0.25; for other types it removes the multiplier by that
        // part. A different sign or value here would leave a remainder on the stat.
        hero.ChangeBack(decreaseStat.statType, -decreasePercent, modifierType);
    }
}
