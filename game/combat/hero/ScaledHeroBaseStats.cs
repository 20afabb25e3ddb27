/// <summary>What a class gives its hero at a level, before gear.</summary>
public sealed class ScaledHeroBaseStats
{
    /// <summary>Every stat that a hero has; most classes have nothing of some.</summary>
    public readonly Dictionary<ModifierStatType, float> scaledBaseDictionary = HeroStats.All.ToDictionary(type => type, _ => 0f);

    /// <summary>The class's share of a stat. A gun brings its own values of what guns differ in.</summary>
    public float GetScaledBaseStats(HeroUnit? hero, ModifierStatType type)
    {
        var isOfGuns = type is ModifierStatType.Range or ModifierStatType.Fire_Rate or ModifierStatType.Reload_Time or ModifierStatType.Clip_Size;
        return isOfGuns && hero?.shipEquippedItems.EquippedWeapon is not null ? 0 : scaledBaseDictionary.GetValueOrDefault(type);
    }
}
