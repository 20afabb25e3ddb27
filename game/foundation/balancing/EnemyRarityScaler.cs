/// <summary>What the rarity and the rank of an enemy make of its stats and its coins.</summary>
public sealed class EnemyRarityScaler : SingletonScriptableObject<EnemyRarityScaler>
{
    /// <summary>
    /// Stats and coins have separate factors, so a rarity can be much harder to kill without paying
    /// as much more: an ElitePack has 5 times the stats but 2 times the coins.
    /// </summary>
    public float BasicStatMultiplier = 1, BasicCoinMultiplier = 1;
    public float PackStatMultiplier = 2, PackCoinMultiplier = 2;
    public float ElitePackStatMultiplier = 5, ElitePackCoinMultiplier = 2;
    public float UltraPackStatMultiplier = 6, UltraPackCoinMultiplier = 3;
    public float SpecialStatMultiplier = 8, SpecialCoinMultiplier = 4;
    public float leaderRankStatMultiplier = 1.1f;

    /// <summary>
    /// A rarity without a line of its own counts as basic and raises no error, so a new one needs
    /// its line here and in the coin switch.
    /// </summary>
    public float GetStatRarityMultiplier(EnemyRarity rarity) => rarity switch
    {
        EnemyRarity.Pack => PackStatMultiplier,
        EnemyRarity.ElitePack => ElitePackStatMultiplier,
        EnemyRarity.UltraPack => UltraPackStatMultiplier,
        EnemyRarity.Special => SpecialStatMultiplier,
        _ => BasicStatMultiplier,
    };

    public float GetCoinRarityMultiplier(EnemyRarity rarity) => rarity switch
    {
        EnemyRarity.Pack => PackCoinMultiplier,
        EnemyRarity.ElitePack => ElitePackCoinMultiplier,
        EnemyRarity.UltraPack => UltraPackCoinMultiplier,
        EnemyRarity.Special => SpecialCoinMultiplier,
        _ => BasicCoinMultiplier,
    };

    /// <summary>
    /// Multiplied with the rarity's factor by EnemyScaler: an ElitePack leader gets 5 x 1.1 = 5.5.
    /// Unlike an unknown rarity, an unknown rank throws.
    /// </summary>
    public float GetStatRankMultiplier(EnemyRank rank) => rank switch
    {
        EnemyRank.Minion => 1,
        EnemyRank.Leader => leaderRankStatMultiplier,
        _ => throw new ArgumentOutOfRangeException(nameof(rank), "invalid enemy rank given"),
    };
}
