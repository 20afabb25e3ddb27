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

    string GetStatText()
    {
        var value = HeroManager.localHero.OrNone()?.heroStats?.GetHeroStat(modifierStatType) ?? 0;
        // Whole amounts count in play without what stands behind the point.
        if (!statData.formatString.Contains('.')) value = MathF.Truncate(value);
        return value.ToString(statData.formatString) + statData.suffix;
    }
}
