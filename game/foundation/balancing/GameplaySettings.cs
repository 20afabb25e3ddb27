/// <summary>Single numbers of the game's rules.</summary>
public sealed class GameplaySettings : SingletonScriptableObject<GameplaySettings>
{
    public float despawnDistance = 120;

    /// <summary>Enemies below this level have only a part of their stats, by the tables of <see cref="EnemyScaler"/>.</summary>
    public float enemyStatReductionLevelCap;

    public int trophiesGainedPerSeasonLevel = 5;

    /// <summary>The step in which the price of a legendary upgrade rises.</summary>
    public int coinsPerLegendaryItemUpgradeLevel = 500;
}
