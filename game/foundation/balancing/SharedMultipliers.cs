/// <summary>
/// The exponents and multipliers of all formulas. A value grows with the level by exponent^level x multiplier;
/// <see cref="HealthMultiplier"/> and <see cref="DamageMultiplier"/> serve heroes, gear, enemies and props alike.
/// </summary>
public sealed class SharedMultipliers : SingletonScriptableObject<SharedMultipliers>
{
    /// <summary>Of health, shield, the hero's own damage and most other stats.</summary>
    public float exponential = 1.1f;

    public float enemyExponential = 1.1075f;

    /// <summary>Of what enemies gain on top above level 60.</summary>
    public float enemyParagonExponential = 1.03f;

    /// <summary>Of attack speed, shield regeneration and critical chance.</summary>
    public float percentStatsExponential = 1.05f;

    public float armorStatExponential = 1.07f;
    public float fireRateStatExponential = 1.01f;
    public float rangeStatExponential = 1.01f;
    public float reloadTimeStatExponential = 1.01f;
    public float clipSizeStatExponential = 1.01f;
    public float shotgunDamageStatExponential = 1.01f;
    public float rifleDamageStatExponential = 1.01f;
    public float sniperDamageStatExponential = 1.01f;
    public float pistolDamageStatExponential = 1.01f;

    /// <summary>Experience: level^exponent x multiplier leaves a level, and likewise pays for a fused item. "Paragon" is the season's.</summary>
    public float xpExponential = 2, xpRewardExponential = 1.05f;

    public float ParagonXpExponential = 2, ParagonXpRewardExponential = 1.1f;
    public float XpMultiplier = 1000, ParagonXpMultiplier = 1000;

    /// <summary>Every hit is drawn between these shares of the damage.</summary>
    public float unitAttackRngMin = 0.9f, unitAttackRngMax = 1.1f;

    public float ArmorMultiplier = 1;
    public float HealthMultiplier = 1;
    public float DamageMultiplier = 1;
    public float ShieldMultiplier = 1;
    public float CritChanceMultiplier = 1;
    public float ShieldRegenMultiplier = 1;
    public float AttackSpeedMultiplier = 1;
    public float FireRateMultiplier = 1;
    public float RangeMultiplier = 1;
    public float ReloadTimeMultiplier = 1;
    public float ClipSizeMultiplier = 1;
    public float EnemyParagonMultiplier = 30;

    /// <summary>What a hero class has of a stat by itself, as a share of what gear of its level gives.</summary>
    public float PlayerBaseStatToRegularStatRatio = 0.05f;
}
