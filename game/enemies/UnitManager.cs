using Corvane;

/// <summary>The manager of all enemies. What must outlive a unit or a prop, such as its blast, runs on it.</summary>
public sealed class UnitManager : OdinSerializedSingleton<UnitManager>
{
    /// <summary>The layers on which guns and followers look for targets.</summary>
    public const int EnemyMask = 1 << WorldLayers.Enemy;

    public EnemyScaler enemyScaler = EnemyScaler.Instance;
    public EnemyRarityScaler enemyRarityScaler = EnemyRarityScaler.Instance;

    /// <summary>The templates of what can befall a unit.</summary>
    public Dictionary<UnitStatus, Template> unitStatusDictionary = new()
    {
        [UnitStatus.FROZEN] = Frozen.Template,
        [UnitStatus.BURNED] = Burned.Template,
        [UnitStatus.STUNNED] = Stunned.Template,
        [UnitStatus.POISONED] = Poisoned.Template,
        [UnitStatus.CURSED] = Cursed.Template,
    };

    /// <summary>An enemy has died and is no longer in play.</summary>
    public static event Action<Unit>? SE_UnitDied;

    /// <summary>Basic enemies drop coins in operations.</summary>
    public static bool gr => AttributeManager.IsActive<GoldRushItemAttribute>();

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        Unit.SE_UnitDied += UnitDied;
        ComboManager.Initialise();
    }

    protected override void OnDestroyed()
    {
        Unit.SE_UnitDied -= UnitDied;
        base.OnDestroyed();
    }

    /// <summary>A copy of a status on the unit that it has befallen.</summary>
    public UnitStatusBase CreateStatus(UnitStatus status, SceneObject unit) =>
        unitStatusDictionary[status].Create(unit).Get<UnitStatusBase>()!;

    static void UnitDied(Unit unit) => SE_UnitDied.Raise(unit);
}
