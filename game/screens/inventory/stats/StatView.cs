/// <summary>One stat of the hero as it is now, with all that changes it.</summary>
public sealed class StatView : StatLine
{
    public void DisplayStatValue()
    {
        var value = HeroManager.localHero.OrNone()?.heroStats?.GetHeroStat(modifierStatType) ?? 0;
        // Whole amounts count in play without what stands behind the point.
        if (!statData.formatString.Contains('.')) value = MathF.Truncate(value);
        Write(value.ToString(statData.formatString) + statData.suffix);
    }
}
