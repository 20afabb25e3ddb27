/// <summary>Makes the damage and health of an enemy out of its species, level, rarity and rank.</summary>
public sealed class EnemyScaler : SingletonScriptableObject<EnemyScaler>
{
    /// <summary>Up to this level enemies grow by one exponent. Above it they gain something on top by another.</summary>
    const int LastNormalLevel = 60;

    /// <summary>What is left of the stats at levels 1 to 9, where the reduction holds.</summary>
    static readonly float[] damageParts = [0.05f, 0.1f, 0.15f, 0.2f, 0.25f, 0.3f, 0.35f, 0.4f, 0.45f];

    static readonly float[] healthParts = [0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.85f, 0.95f];

    public float overallDamageMultiplier = 1;
    public float overallHealthMultiplier = 1;

    public ScaledEnemyBaseStats ScaleEnemyData(EnemyRarity rarity, EnemyRank rank, EnemyBaseStats stats, int level)
    {
        var balance = GameBalancer.Instance;
        var rarities = UnitManager.Instance.enemyRarityScaler;
        var (rarityMultiplier, rankMultiplier) = (rarities.GetStatRarityMultiplier(rarity), rarities.GetStatRankMultiplier(rank));
        var damage = Scale(balance.GetDamageMultiplier, level, rarityMultiplier, rankMultiplier) * stats.damageMultiplier * overallDamageMultiplier;
        var health = Scale(balance.GetHealthMultiplier, level, rarityMultiplier, rankMultiplier) * stats.healthMultiplier * overallHealthMultiplier;
        if (level < balance.ReducedEnemyStatsLevelCap)
        {
            damage = MathF.Ceiling(damage * DamageReductionMultiplier(level));
            health = MathF.Ceiling(health * HealthReductionMultiplier(level));
        }
        return new ScaledEnemyBaseStats(ToWhole(damage), ToWhole(health), stats.coinMultiplier);
    }

    public static float Scale(float multiplier, int level, float rarityMultiplier, float rankMultiplier)
    {
        var balance = GameBalancer.Instance;
        var scaled = Scale(multiplier, Math.Clamp(level, 1, LastNormalLevel));
        if (level > LastNormalLevel)
            scaled += MathF.Pow(balance.GetEnemyParagonExponential, level - LastNormalLevel) * multiplier * balance.GetEnemyParagonMultiplier;
        return scaled * rarityMultiplier * rankMultiplier;
    }

    /// <summary>For what has neither rarity nor rank, such as props.</summary>
    public static float Scale(float multiplier, int level) => MathF.Pow(GameBalancer.Instance.GetEnemyExponential, level) * multiplier;

    public static float DamageReductionMultiplier(int level) => PartAt(damageParts, level, 0.5f);
    public static float HealthReductionMultiplier(int level) => PartAt(healthParts, level, 1);

    static float PartAt(float[] parts, int level, float anyOther) => level >= 1 && level <= parts.Length ? parts[level - 1] : anyOther;

    /// <summary>Drops the fraction. What is too large to count stays the largest number, for an enemy without health could not be killed.</summary>
    static int ToWhole(float value) => value >= int.MaxValue ? int.MaxValue : (int)value;
}
