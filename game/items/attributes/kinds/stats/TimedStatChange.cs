/// <summary>A stat that changes for some seconds when the moment of an attribute comes. Changes that overlap add up.</summary>
public sealed class TimedStatChange
{
    public StatData stat = null!;
    public float percentageChange;
    public float duration = 1;
    public ModifierType modifierType = ModifierType.Additive;

    public void Begin(HeroUnit hero) => hero.ChangeFor(duration, stat.statType, percentageChange, modifierType);

    internal (string, object)[] Words =>
        [("STAT", stat.GetDisplayName()), ("VALUE", AbilityData.GetPercentageValue(percentageChange * 100, modifierType)),
            ("DURATION", AbilityData.GetValue(duration))];
}
