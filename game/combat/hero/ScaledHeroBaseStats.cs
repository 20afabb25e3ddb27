/// <summary>What a class gives its hero at a level, before gear.</summary>
public sealed class ScaledHeroBaseStats
{
    public readonly Dictionary<ModifierStatType, float> scaledBaseDictionary = [];
}
