/// <summary>One stat of the hero as it is now, with all that changes it.</summary>
public sealed class StatView : StatLine
{
    public void DisplayStatValue() => Write(GetStatText());

    /// <summary>Of an item, or of whatever else would change the stat.</summary>
    public void DisplayStatWithComparsion(float difference)
    {
        Write(GetStatText(), GetDifferenceValueString(difference));
        ShowColorOnShipValue(ItemStatView.GetStatComparisonColor(difference));
    }

    string GetStatText() => statData.Write(HeroManager.localHero.OrNone()?.heroStats?.GetHeroStat(modifierStatType) ?? 0) + statData.suffix;
}
