/*
 * Turns a hero class's stats and a level into a table keyed by stat. Damage, health and shield
 * come from the level through Grow and this definition's own numbers, while the other entries are
 * copied from the ShipBaseStats as they are. Each call fills a new ScaledHeroBaseStats, so neither
 * definition is changed.
 */
using Stat = ModifierStatType;

/// <summary>The damage, health and shield of a hero class: a fixed part, and one that grows with its level.</summary>
public sealed class ShipBaseStatScaler : Definition
{
    public int BaseDamage = 20;
    public int BaseHealth = 500;
    public int BaseShield = 500;
    public float overallBaseStatDamageMultiplier = 1;
    public float overallBaseStatHealthMultiplier = 1;
    public float overallBaseStatShieldMultiplier = 1;

    public ScaledHeroBaseStats ScaleShipBaseStats(ShipBaseStats stats, int level)
    {
        var scaled = new ScaledHeroBaseStats();
        var table = scaled.scaledBaseDictionary;
        table[Stat.Armor] = stats.baseArmor;
        // The multiplier acts on the grown part alone and the base is added afterwards: growth of
        // 100 with multiplier 1.5 and base 20 gives 170, not 180.
        table[Stat.Damage] = Grow(Stat.Damage, level) * overallBaseStatDamageMultiplier + BaseDamage;
        table[Stat.Health] = Grow(Stat.Health, level) * overallBaseStatHealthMultiplier + BaseHealth;
        table[Stat.Shield] = Grow(Stat.Shield, level) * overallBaseStatShieldMultiplier + BaseShield;
        table[Stat.Shield_Regen] = stats.baseShieldRegen;
        table[Stat.Attack_Speed] = stats.baseAttackSpeed;
        table[Stat.Crit_Chance] = stats.baseCritChance;
        table[Stat.Range] = stats.baseRange;
        table[Stat.Movement_Speed] = stats.baseMovementSpeed;
        table[Stat.Crit_Damage] = stats.baseCritDamage;
        table[Stat.Fire_Rate] = stats.baseFireRate;
        table[Stat.Reload_Time] = stats.baseReloadTime;
        table[Stat.Clip_Size] = stats.baseClipSize;
        table[Stat.Dodge_Chance] = stats.baseDodgeChance;
        table[Stat.Lucky_Hit_Chance] = stats.baseLuckyHitChance;
        return scaled;
    }

    static float Grow(Stat type, int level) => GameBalancer.Instance.ScalePlayerStatToFloat(level, type, isPlayerBaseStat: true);
}
