using System.Globalization;

/// <summary>One stat of the hero as it is now, with all that changes it.</summary>
public sealed class StatView : StatLine
{
    public void DisplayStatValue() =>
        Write((HeroManager.localHero.OrNone()?.heroStats?.GetHeroStat(modifierStatType) ?? 0).ToString(statData.formatString, CultureInfo.InvariantCulture) + statData.suffix);
}
