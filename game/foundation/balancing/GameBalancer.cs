/*
 * Gathers the balance settings behind one singleton and turns levels into amounts. Most getters
 * read straight through to the shared settings, while the scaling methods choose an exponent and a
 * multiplier and hand them to the stat scaler, which does the sum. OnStart subscribes to the
 * server's answers, which later replace the experience factors, the fuse costs, the coin base and
 * the energy maximum. Until then these hold their starting values, so callers should read them
 * when needed and not keep copies.
 */
using Stat = ModifierStatType;

/// <summary>
/// The one way to every number of the balance. The numbers stand in <c>content/Balancing</c>; the server overrides a few of them,
/// so the balancer must be there before the check-in.
/// </summary>
public sealed class GameBalancer : Singleton<GameBalancer>
{
    /// <summary>
    /// These are the shared instances, not copies: what is written through them, as OnStart does
    /// with the fuse costs, is seen by everyone else who uses the same scaler.
    /// </summary>
    public StatModifierScaler statModifierScaler = StatModifierScaler.Instance;
    public StatModifierRarityScaler statModifierRarityScaler = StatModifierRarityScaler.Instance;
    public FuseRewardScaler fuseRewardScaler = FuseRewardScaler.Instance;
    public SharedMultipliers sharedMultipliers = SharedMultipliers.Instance;
    public GameplaySettings gameplaySettings = GameplaySettings.Instance;

    /// <summary>
    /// Replaced as a whole when the server answers. The two experience getters read through this
    /// field, so they follow the change at once.
    /// </summary>
    XpMultipliers _xpMultiplers = new();

    /// <summary>The coins that one coin pickup stands for; 0 until the server has said it.</summary>
    public int CoinDropBase { get; private set; }

    /// <summary>How far energy recharges by itself; 0 until the server has said it.</summary>
    public float GetMaxEnergyRechargeAmount { get; private set; }

    /// <summary>A factor on every gain of experience.</summary>
    public float GetItemFusedXpMutliplier => _xpMultiplers.itemFusedXPMultipler;

    public float GetOverallXpMutlipler => _xpMultiplers.overallXPMultipler;

    public float GetGameExponential => sharedMultipliers.exponential;
    public float GetEnemyExponential => sharedMultipliers.enemyExponential;
    public float GetEnemyParagonExponential => sharedMultipliers.enemyParagonExponential;
    /// <summary>
    /// A factor on what EnemyScaler adds above level 60. With the defaults, level 62 gains 1.03^2 x
    /// 30, about 31.8 times the stat's multiplier, before rarity and rank.
    /// </summary>
    public float GetEnemyParagonMultiplier => sharedMultipliers.EnemyParagonMultiplier;
    /// <summary>
    /// Side stats are those that GrowthOf raises by percentStatsExponential: attack speed, shield
    /// regeneration and critical chance.
    /// </summary>
    public float GetSideStatsExponential => sharedMultipliers.percentStatsExponential;
    public float GetArmorStatExponential => sharedMultipliers.armorStatExponential;
    public float GetFireRateStatExponential => sharedMultipliers.fireRateStatExponential;
    public float GetRangeStatExponential => sharedMultipliers.rangeStatExponential;
    public float GetReloadTimeStatExponential => sharedMultipliers.reloadTimeStatExponential;
    public float GetClipSizeStatExponential => sharedMultipliers.clipSizeStatExponential;
    /// <summary>
    /// The four gun exponents play no part in GrowthOf; ScalePlayerStatToFloatWeapon picks among
    /// them.
    /// </summary>
    public float GetRifleDamageStatExponential => sharedMultipliers.rifleDamageStatExponential;
    public float GetSniperDamageStatExponential => sharedMultipliers.sniperDamageStatExponential;
    public float GetShotgunDamageStatExponential => sharedMultipliers.shotgunDamageStatExponential;
    public float GetPistolDamageStatExponential => sharedMultipliers.pistolDamageStatExponential;

    public float GetXpExponential => sharedMultipliers.xpExponential;
    public float GetXpMultiplier => sharedMultipliers.XpMultiplier;
    public float GetXpRewardExponential => sharedMultipliers.xpRewardExponential;
    public float GetParagonXpExponential => sharedMultipliers.ParagonXpExponential;
    public float GetParagonXpMultiplier => sharedMultipliers.ParagonXpMultiplier;
    public float GetParagonXpRewardExponential => sharedMultipliers.ParagonXpRewardExponential;

    public float GetArmorMultiplier => sharedMultipliers.ArmorMultiplier;
    public float GetHealthMultiplier => sharedMultipliers.HealthMultiplier;
    public float GetDamageMultiplier => sharedMultipliers.DamageMultiplier;
    public float GetShieldMultiplier => sharedMultipliers.ShieldMultiplier;
    public float GetShieldRegenMultiplier => sharedMultipliers.ShieldRegenMultiplier;
    public float GetCritChanceMultiplier => sharedMultipliers.CritChanceMultiplier;
    public float GetAttackSpeedMultiplier => sharedMultipliers.AttackSpeedMultiplier;
    public float GetFireRateMultiplier => sharedMultipliers.FireRateMultiplier;
    public float GetRangeMultiplier => sharedMultipliers.RangeMultiplier;
    public float GetReloadTimeMultiplier => sharedMultipliers.ReloadTimeMultiplier;
    public float GetClipSizeMultiplier => sharedMultipliers.ClipSizeMultiplier;
    public float GetPlayerBaseStatToRegularStatRatio => sharedMultipliers.PlayerBaseStatToRegularStatRatio;

    /// <summary>
    /// With the defaults of 0.9 and 1.1, a damage of 100 gives hits between 90 and 110.
    /// </summary>
    public float GetAttackRngMin => sharedMultipliers.unitAttackRngMin;
    public float GetAttackRngMax => sharedMultipliers.unitAttackRngMax;

    public float GetDespawnDistance => gameplaySettings.despawnDistance;
    /// <summary>
    /// EnemyScaler compares with "less than", so a cap of 10 reduces levels 1 to 9 and leaves level
    /// 10 whole. At the default of 0 no level from 1 upwards is reduced.
    /// </summary>
    public float ReducedEnemyStatsLevelCap => gameplaySettings.enemyStatReductionLevelCap;
    public int GetCoinsPerLegendaryItemUpgradeLevel => gameplaySettings.coinsPerLegendaryItemUpgradeLevel;

    protected override void OnStart()
    {
        // Without a server object nothing is subscribed, and the starting values stay for good.
        if (PlayfabManager.Instance.OrNone() is not { } server) return;
        // An event does not repeat itself for late subscribers: an answer that came before this
        // point would be missed, and its number would keep the starting value.
        server.E_GetTitleDataGlobalXPMultiplierSuccess += multipliers => _xpMultiplers = multipliers;
        // Goes into the shared scaler and not into a field here, so GetFuseEnergyCost finds the
        // new costs there.
        server.E_GetTitleDataFuseCostsSuccess += costs => fuseRewardScaler.FuseEnergyCosts = costs;
        server.E_GetTitleDataEnemyCoinDropBaseSuccess += coins => CoinDropBase = coins;
        server.E_GetUserEnergyMaxSuccess += maximum => GetMaxEnergyRechargeAmount = maximum;
    }

    /// <summary>An amount that stands for level 1, at another level.</summary>
    public int ScaleFloat(int playerLevel, float baseAmount)
    {
        // Runs playerLevel - 1 times, so level 1 and anything below leave the amount as it is.
        // With the default exponent, 100 at level 3 becomes 100 x 1.1 x 1.1 = 121.
        for (var level = 1; level < playerLevel; level++) baseAmount *= sharedMultipliers.exponential;
        // Rounded once, at the end, so that no error builds up from level to level. A half goes to
        // the even neighbour: 2.5 gives 2 and 3.5 gives 4.
        return (int)MathF.Round(baseAmount);
    }

    /// <summary>What one piece of gear of a level is worth in a stat, or what the hero class has of it by itself.</summary>
    public float ScalePlayerStatToFloat(int level, Stat modifierStatType, bool isPlayerBaseStat)
    {
        var (exponent, multiplier) = GrowthOf(modifierStatType);
        // Shrinks the multiplier and leaves the exponent alone, so the hero's own share grows with
        // the level just as gear does. With the defaults, health goes in with 1 x 0.05 = 0.05.
        if (isPlayerBaseStat) multiplier *= sharedMultipliers.PlayerBaseStatToRegularStatRatio;
        return statModifierScaler.ScaleToFloat(exponent, multiplier, level, modifierStatType);
    }

    /// <summary>The same for the damage of a gun, which grows by its type.</summary>
    public float ScalePlayerStatToFloatWeapon(int level, WeaponType weaponType)
    {
        // A type without its own line grows by the general exponent, which is far steeper by
        // default: over ten levels 1.1 gives about 2.59 times the damage, 1.01 about 1.10 times.
        var exponent = weaponType switch
        {
            WeaponType.RIFLE => sharedMultipliers.rifleDamageStatExponential,
            WeaponType.SNIPER => sharedMultipliers.sniperDamageStatExponential,
            WeaponType.SHOTGUN => sharedMultipliers.shotgunDamageStatExponential,
            WeaponType.PISTOL => sharedMultipliers.pistolDamageStatExponential,
            _ => sharedMultipliers.exponential,
        };
        // Guns differ in their exponent alone; the multiplier and the stat passed on are those of
        // damage for each type.
        return statModifierScaler.ScaleToFloat(exponent, sharedMultipliers.DamageMultiplier, level, Stat.Damage);
    }

    /// <summary>
    /// From here to GetFuseEnergyCost the calls are handed on unchanged, the stat questions to the
    /// two modifier scalers and the rewards and costs to the fuse scaler. Rules for them belong
    /// there.
    /// </summary>
    public float GetRarityMultiplier(Stat statType, Rarity.RarityKey rarity) => statModifierRarityScaler.GetRarityMulitplier(statType, rarity);
    public ItemModifierCalculator GenerateRollResult(EquippableItem item, Stat statType) => statModifierScaler.GenerateRollResult(item, statType);
    public MinMaxFloat GetMinMax(EquippableItem item, Stat statType) => statModifierScaler.GetMinMax(item, statType);
    public List<ModifierStatType> GetPossibleItemStatModifiers(EquippableItem item) => statModifierScaler.GetPossibleItemStatModifiers(item);
    public int ScaleRewardPlayerLevel(Rarity.RarityKey rarity, int itemLevel) => fuseRewardScaler.ScaleRewardPlayerLevel(rarity, itemLevel);
    public int ScaleRewardSeasonLevel(Rarity.RarityKey rarity) => fuseRewardScaler.ScaleRewardSeasonLevel(rarity);
    public int GetFuseEnergyCost(Rarity.RarityKey rarity) => fuseRewardScaler.GetEnergyCost(rarity);

    (float Exponent, float Multiplier) GrowthOf(Stat type)
    {
        var shared = sharedMultipliers;
        // Pairs each stat with its growth. None and ENERGY_CAPACITY get 1 and 1, and since 1 to
        // any power stays 1, that pair adds no growth with the level. A stat that is not listed
        // falls to the general exponent with a multiplier of 1, so a new one that should grow more
        // slowly needs its own line. Damage here takes the general exponent; that of guns goes
        // through ScalePlayerStatToFloatWeapon.
        return type switch
        {
            Stat.None or Stat.ENERGY_CAPACITY => (1, 1),
            Stat.Attack_Speed => (shared.percentStatsExponential, shared.AttackSpeedMultiplier),
            Stat.Health => (shared.exponential, shared.HealthMultiplier),
            Stat.Shield => (shared.exponential, shared.ShieldMultiplier),
            Stat.Shield_Regen => (shared.percentStatsExponential, shared.ShieldRegenMultiplier),
            Stat.Crit_Chance => (shared.percentStatsExponential, shared.CritChanceMultiplier),
            Stat.Armor => (shared.armorStatExponential, shared.ArmorMultiplier),
            Stat.Damage => (shared.exponential, shared.DamageMultiplier),
            Stat.Range => (shared.rangeStatExponential, shared.RangeMultiplier),
            Stat.Fire_Rate => (shared.fireRateStatExponential, shared.FireRateMultiplier),
            Stat.Reload_Time => (shared.reloadTimeStatExponential, shared.ReloadTimeMultiplier),
            Stat.Clip_Size => (shared.clipSizeStatExponential, shared.ClipSizeMultiplier),
            _ => (shared.exponential, 1),
        };
    }
}
