/// <summary>What a class gives its hero at a level, before gear.</summary>
public sealed class ScaledHeroBaseStats
{
    public readonly Dictionary<ModifierStatType, float> scaledBaseDictionary = [];

    /// <summary>The class's share of a stat. A gun brings its own values of what guns differ in.</summary>
    public float GetScaledBaseStats(HeroUnit? hero, ModifierStatType type)
    {
        var isOfGuns = type is ModifierStatType.Range or ModifierStatType.Fire_Rate or ModifierStatType.Reload_Time or ModifierStatType.Clip_Size;
        return isOfGuns && hero?.shipEquippedItems.EquippedWeapon is not null ? 0 : scaledBaseDictionary.GetValueOrDefault(type);
    }
}
