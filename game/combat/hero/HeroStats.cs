using Stat = ModifierStatType;

/// <summary>
/// The hero's stats. Each is made of what the class gives at its level and what the gear adds, times two factors that buffs and attributes change for a while:
/// (class + gear) x multiplier x additive. Whatever changes one of these computes all anew, and the hero keeps its share of health.
/// </summary>
public sealed class HeroStats
{
    internal static readonly Stat[] All =
    [
        Stat.Attack_Speed, Stat.Health, Stat.Shield, Stat.Shield_Regen, Stat.Crit_Chance, Stat.Damage, Stat.Armor, Stat.Crit_Damage, Stat.Movement_Speed,
        Stat.Dodge_Chance, Stat.Lucky_Hit_Chance,
        Stat.Fire_Rate, Stat.Reload_Time, Stat.Range, Stat.Clip_Size, Stat.Damage_To_Burned, Stat.Damage_To_Frozen, Stat.Damage_To_Stunned,
        Stat.Damage_To_Elites,
        Stat.Damage_To_Poisoned, Stat.Damage_To_Cursed,
        Stat.Damage_With_Pistols, Stat.Damage_With_Rifles, Stat.Damage_With_Shotguns, Stat.Damage_With_Snipers,
    ];

    public HeroUnit? hero;
    public ScaledHeroBaseStats scaledHeroBaseStats;

    /// <summary>Set once the table follows its hero's gear. Until then the hero has no health to keep a share of.</summary>
    public bool initialised;

    readonly Dictionary<Stat, float> multiplierDictionary = All.ToDictionary(type => type, _ => 1f);
    readonly Dictionary<Stat, float> additiveDictionary = All.ToDictionary(type => type, _ => 1f);

    public HeroStats(ScaledHeroBaseStats scaledshipBaseStats, HeroUnit? hero, bool setStats)
    {
        (scaledHeroBaseStats, this.hero) = (scaledshipBaseStats, hero);
        if (setStats) SetHeroStats();
    }

    /// <summary>A factor was changed by this much. The new value is there already.</summary>
    public event Action<Stat, float>? E_OnHeroStatChanged;

    public IReadOnlyDictionary<Stat, float> MultiplierDictionary => multiplierDictionary;
    public IReadOnlyDictionary<Stat, float> AdditiveDictionary => additiveDictionary;

    /// <summary>The values. A table that was never computed has bonuses of 1 and nothing else.</summary>
    public Dictionary<Stat, float> CurrentStats { get; } = All.ToDictionary(type => type, type => IsBonus(type) ? 1f : 0f);

    public int Health => (int)GetHeroStat(Stat.Health);
    public int Damage => (int)GetHeroStat(Stat.Damage);
    public int Armor => (int)GetHeroStat(Stat.Armor);
    public int Shield => (int)GetHeroStat(Stat.Shield);
    public int ClipSize => (int)GetHeroStat(Stat.Clip_Size);
    public float ShieldRegen => GetHeroStat(Stat.Shield_Regen);

    /// <summary>Percent of the normal speed.</summary>
    public float AttackSpeed => GetHeroStat(Stat.Attack_Speed);

    public float FireRate => GetHeroStat(Stat.Fire_Rate);
    public float ReloadTime => GetHeroStat(Stat.Reload_Time);
    public float Range => GetHeroStat(Stat.Range);
    public float MovementSpeed => GetHeroStat(Stat.Movement_Speed);
    public float CritChance => GetHeroStat(Stat.Crit_Chance);
    public float CritDamage => GetHeroStat(Stat.Crit_Damage);
    public float LuckyHit => GetHeroStat(Stat.Lucky_Hit_Chance);
    public float DodgeChance => GetHeroStat(Stat.Dodge_Chance);

    public float DamageToBurned => GetHeroStat(Stat.Damage_To_Burned) + 1;
    public float DamageToFrozen => GetHeroStat(Stat.Damage_To_Frozen) + 1;
    public float DamageToStunned => GetHeroStat(Stat.Damage_To_Stunned) + 1;
    public float DamageToPoisoned => GetHeroStat(Stat.Damage_To_Poisoned) + 1;
    public float DamageToCursed => GetHeroStat(Stat.Damage_To_Cursed) + 1;
    public float DamageToElites => GetHeroStat(Stat.Damage_To_Elites) + 1;
    public float DamageWithPistols => GetHeroStat(Stat.Damage_With_Pistols) + 1;
    public float DamageWithRifles => GetHeroStat(Stat.Damage_With_Rifles) + 1;
    public float DamageWithShotguns => GetHeroStat(Stat.Damage_With_Shotguns) + 1;
    public float DamageWithSnipers => GetHeroStat(Stat.Damage_With_Snipers) + 1;

    public float GetHeroStat(Stat type) => CurrentStats.GetValueOrDefault(type);

    /// <summary>Computes the table, and does so again whenever the hero's gear or paragon points change.</summary>
    public void SetListener(HeroUnit hero)
    {
        hero.shipEquippedItems.OnShipEquippedItemsChanged += SetHeroStats;
        hero.currentParagonPoints.OnParagonPointsChanged += SetHeroStats;
        SetHeroStats();
        initialised = true;
    }

    /// <summary>Takes the values of another level. Factors and listeners stay, so that buffs and gear go on counting.</summary>
    public void SetBaseStats(ScaledHeroBaseStats scaledshipBaseStats)
    {
        scaledHeroBaseStats = scaledshipBaseStats;
        SetHeroStats();
    }

    public void SetHeroStats()
    {
        hero?.PreStatUpdate();
        foreach (var type in All) SetHeroStatFromEverything(type);
        hero?.UpdatedStat();
    }

    public void SetHeroStatFromEverything(Stat type)
    {
        if (!CurrentStats.ContainsKey(type)) return;
        var additive = additiveDictionary[type] + (hero?.currentParagonPoints.GetGain(type) ?? 0);
        if (DataStore.StatDataLookup.TryGetValue(type, out var data)) additive = data.Clamp(additive);
        var (own, factor) = (scaledHeroBaseStats.GetScaledBaseStats(hero, type) + GetModifiedShipStat(type, hero?.shipEquippedItems),
            multiplierDictionary[type] * additive);
        // Nobody has a bonus to begin with, so a factor alone would never make one.
        SetHeroStat(type, IsBonus(type) ? own + factor - 1 : own * factor);
    }

    public void SetHeroStat(Stat type, float value)
    {
        if (CurrentStats.ContainsKey(type)) CurrentStats[type] = value;
    }

    /// <summary>
    /// Changes a factor: 0.25 makes the stat a quarter higher. An additive change is taken back by its negative,
    /// a multiplicative one by <see cref="RemoveMultiplicativeMultiplier"/>; it must stay above -1.
    /// </summary>
    public void ChangeStatMultiplier(float value, Stat type, ModifierType modifierType)
    {
        if (modifierType == ModifierType.Additive) Change(additiveDictionary, type, additiveDictionary.GetValueOrDefault(type) + value, value);
        else Multiply(type, 1 + value);
    }

    public void RemoveMultiplicativeMultiplier(float value, Stat type) => Multiply(type, 1 / (1 + value));

    /// <summary>What the class and some items make of a stat, without any factor, for comparing items.</summary>
    public float GetBaseModifiedStat(Stat type, HeroEquippedItems items, EquippableSlotType[]? exceptions) =>
        scaledHeroBaseStats.scaledBaseDictionary.TryGetValue(type, out var value) ? items.GetTotalModiferValues(type, exceptions) + value : 0;

    public float GetModifiedShipStat(Stat type, HeroEquippedItems? items) => items?.GetTotalModiferValues(type) ?? 0;

    public float GetBaseStat(Stat type) => scaledHeroBaseStats.scaledBaseDictionary.GetValueOrDefault(type);

    static bool IsBonus(Stat type) => type is >= Stat.Damage_To_Burned and <= Stat.Damage_With_Rifles or Stat.Damage_To_Poisoned or Stat.Damage_To_Cursed;

    void Multiply(Stat type, float factor) => Change(multiplierDictionary, type, multiplierDictionary.GetValueOrDefault(type) * factor, factor);

    /// <summary>Listeners come last, so that they read what has become of the stat.</summary>
    void Change(Dictionary<Stat, float> factors, Stat type, float value, float change)
    {
        var isKnown = factors.ContainsKey(type);
        if (isKnown) factors[type] = value;
        SetHeroStats();
        if (isKnown) E_OnHeroStatChanged.Raise(type, change);
    }
}
