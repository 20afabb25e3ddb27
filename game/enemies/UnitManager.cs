using Corvane.Units;

/// <summary>
/// The manager of all enemies: it keeps their pools, brings them into play, and pays for their deaths.
/// What must outlive a unit or a prop, such as its blast, runs on it.
/// </summary>
public sealed partial class UnitManager : OdinSerializedSingleton<UnitManager>
{
    /// <summary>The layers on which guns and followers look for targets.</summary>
    public const int EnemyMask = 1 << WorldLayers.Enemy;

    /// <summary>Seconds until a spawn point of the open world may be used again.</summary>
    public static int SPAWN_REFRESH_TIME = 120;

    /// <summary>Where idle enemies wait.</summary>
    static readonly Vector3 below = new(0, -10, 0);

    /// <summary>The most that are in play at once.</summary>
    public int maxUnits = 40;

    public EnemyScaler enemyScaler = EnemyScaler.Instance;
    public EnemyRarityScaler enemyRarityScaler = EnemyRarityScaler.Instance;

    /// <summary>Everybody in play, in the order of their coming.</summary>
    public readonly List<EnemyUnit> activeUnits = [];

    public readonly Dictionary<Enemies, EnemyData> enemyUnits = App.Definitions.All<EnemyData>().ToDictionary(data => data.id);

    /// <summary>The templates of what can befall a unit.</summary>
    public Dictionary<UnitStatus, Template> unitStatusDictionary = new()
    {
        [UnitStatus.FROZEN] = Frozen.Template,
        [UnitStatus.BURNED] = Burned.Template,
        [UnitStatus.STUNNED] = Stunned.Template,
        [UnitStatus.POISONED] = Poisoned.Template,
        [UnitStatus.CURSED] = Cursed.Template,
    };

    /// <summary>The templates of what packs can do.</summary>
    public Dictionary<EnemyPackAbility, Template> packAbilityDictionary = new(PackHazards.Abilities);

    /// <summary>How many of a species one may meet in a record of them. Those that are not listed know no limit.</summary>
    public Dictionary<Enemies, int> spawnLimits = [];

    public readonly Dictionary<Enemies, List<EnemyUnit>> enemyPools = [];
    public readonly List<EnemyPack> activePacks = [];

    public Color basicEnemyOutlineColor = Color.Hex("#10152E"), packEnemyOutlineColor = Color.Hex("#1450B8");
    public Color specialEnemyOutlineColor = Color.Hex("#B8143C"), eliteEnemyOutlineColor = Color.Hex("#8A4B00");
    public Color packEnemyFresnelColor = Color.Hex("#3FA9FF"), specialEnemyFresnelColor = Color.Hex("#FF3355"), eliteEnemyFresnelColor = Color.Hex("#FFB020");

    /// <summary>An enemy has died and is no longer in play.</summary>
    public static event Action<Unit>? SE_UnitDied;

    /// <summary>A pack was beaten and paid for.</summary>
    public static event Action? PackWiped;

    /// <summary>Basic enemies drop coins in operations.</summary>
    public static bool gr => AttributeManager.IsActive<GoldRushItemAttribute>();

    public bool IsFull => activeUnits.Count >= maxUnits;

    /// <summary>The outline by which one tells how strong an enemy is.</summary>
    public Color GetOutlineColor(EnemyRarity rarity) => rarity switch
    {
        EnemyRarity.Pack => packEnemyOutlineColor,
        EnemyRarity.ElitePack => eliteEnemyOutlineColor,
        EnemyRarity.UltraPack or EnemyRarity.Special => specialEnemyOutlineColor,
        _ => basicEnemyOutlineColor,
    };

    /// <summary>The light on the edges of whoever is more than basic.</summary>
    public Color? GetFresnelColor(EnemyRarity rarity) => rarity switch
    {
        EnemyRarity.Pack => packEnemyFresnelColor,
        EnemyRarity.ElitePack => eliteEnemyFresnelColor,
        EnemyRarity.UltraPack or EnemyRarity.Special => specialEnemyFresnelColor,
        _ => null,
    };

    public int GetUnitLevel(SpawnCaller caller) => caller switch
    {
        SpawnCaller.riftWorldSpawner or SpawnCaller.riftWaveSpawner => RiftManager.Instance.currentRiftLevel,
        SpawnCaller.arenaWaveSpawner => ArenaManager.Instance.ArenaLevel + ArenaManager.Instance.CurrentEnemyLevelIncrease,
        _ => HeroManager.Instance.GetClassLevel(),
    };

    /// <summary>A copy of a status on the unit that it has befallen.</summary>
    public UnitStatusBase CreateStatus(UnitStatus status, SceneObject unit) =>
        unitStatusDictionary[status].Create(unit).Get<UnitStatusBase>()!;

    public void CreatePool(Enemies id, int amount)
    {
        for (; amount > 0; amount--) AddUnitToPool(id);
    }

    public void AddUnitToPool(Enemies id) => ReturnToPool(Make(id, below, pooled: true));

    public EnemyUnit GetUnitFromPool(Enemies id)
    {
        if (!enemyPools.TryGetValue(id, out var pool) || pool.Count == 0)
        {
            AddUnitToPool(id);
            pool = enemyPools[id];
        }
        var unit = pool[^1];
        pool.RemoveAt(pool.Count - 1);
        return unit;
    }

    public void ReturnToPool(EnemyUnit unit)
    {
        var id = unit.data!.id;
        if (!enemyPools.TryGetValue(id, out var pool)) enemyPools[id] = pool = [];
        pool.Add(unit);
    }

    /// <summary>An enemy has ended its life, and waits for the next one.</summary>
    internal void Remove(EnemyUnit unit, bool isPooled)
    {
        activeUnits.Remove(unit);
        if (isPooled) ReturnToPool(unit);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        Unit.SE_UnitDied += UnitDied;
        App.Scenes.Loaded += OnSceneLoaded;
        ComboManager.Initialise();
    }

    protected override void OnDestroyed()
    {
        Unit.SE_UnitDied -= UnitDied;
        App.Scenes.Loaded -= OnSceneLoaded;
        base.OnDestroyed();
    }

    /// <summary>Enemies live below the manager, and would go along into the next scene.</summary>
    void OnSceneLoaded(Scene scene, bool isBeside)
    {
        if (!isBeside) CleanAllActiveUnits();
    }

    /// <summary>Makes an enemy that waits to be activated.</summary>
    EnemyUnit Make(Enemies id, Vector3 position, bool pooled)
    {
        var data = enemyUnits.GetValueOrDefault(id) ?? throw new InvalidOperationException($"No definition file describes the enemy {id}");
        var unit = data.prefab.Create<EnemyUnit>(position, Quaternion.Identity, Object);
        unit.Initialise(data, pooled);
        return unit;
    }
}
