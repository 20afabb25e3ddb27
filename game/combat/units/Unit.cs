namespace Corvane;

/// <summary>The base of every living fighter: the hero, enemies, pets and escorts.</summary>
public abstract class Unit : Component, IDamageable
{
    /// <summary>The hero's gun has taken this unit as its target.</summary>
    public bool isTargetted;

    /// <summary>How large it looks; what lies on it is scaled by this.</summary>
    public float size = 1;

    public int levelData;

    /// <summary>Spawned and in play.</summary>
    public bool isActive;

    public bool isInvunerable;
    public bool isTeleporting;
    public Figure? unitRenderer;

    /// <summary>The bars over its head.</summary>
    public UnitUI? unitUI;

    public Place? chaseTarget;
    public DamageTarget damageTarget;
    public DamagePriority damagePriority;
    public Template? deathFXPrefab, groundDeathFXPrefab;

    /// <summary>What has befallen the unit, at most one of each.</summary>
    public readonly Dictionary<UnitStatus, UnitStatusBase> currentStatusDictionary = [];

    /// <summary>Raised before the static event.</summary>
    public Action<Unit>? E_UnitDied;

    /// <summary>The unit was cleaned up after its death.</summary>
    public Action<Unit>? E_UnitCleaned;

    public Action<UnitStatus>? E_AddStatus, E_RemoveStatus;
    public Action<bool>? E_BecameVisible;

    /// <summary>An enemy took a hit.</summary>
    public static event Action? SE_TakeDamage;

    public static event Action<Unit>? SE_UnitDied;

    /// <summary>Some unit got a status.</summary>
    public static event Action<UnitStatus>? SE_AddStatus;

    public DamageTarget DamageTarget => damageTarget;
    public DamagePriority DamagePriority => damagePriority;
    public Place transform => Place;

    /// <summary>Where one aims, and where shots stick. Without a point of its own it is the unit's place.</summary>
    public Place centralBodyTransform { get => field ?? Place; set; }

    public Walker? Agent { get; private set; }
    public Animator? Anim { get; protected set; }
    public float Size => size;
    public virtual float CurrentHp { get; protected set; }
    public virtual float InitialHp { get; protected set; }

    /// <summary>From 0 to 1, whatever its name says.</summary>
    public float currentHPPercentage => CurrentHp / InitialHp;

    public float[] HealthBreakpoints { get; set; } = [];
    public virtual bool ShowsInCurrentTargetUI => true;
    public Action<float>? E_AddHP { get; set; }
    public Action<Damage>? E_TakeDamage { get; set; }
    public Action<bool>? E_Targetted { get; set; }
    public Action<int>? E_HitBreakPoint { get; set; }

    protected override void OnCreated()
    {
        Agent = Get<Walker>();
        unitUI = GetBelow<UnitUI>(withInactive: true);
        E_UnitDied += ImmediateDeath;
    }

    /// <summary>Fills the health and cuts it into so many equal parts.</summary>
    public virtual void InitializeHealth(float initialHealth, int divisions)
    {
        InitialHp = CurrentHp = initialHealth;
        HealthBreakpoints = HealthUtility.Divide(initialHealth, divisions);
    }

    public virtual void SetTargetStatus(bool status) => isTargetted = status;
    public virtual void TakeDamage(Damage damage) { }

    public virtual void SetStatus(StatusDamage statusDamage)
    {
        if (damageTarget.IsWithin(statusDamage.targetType)) Befall(statusDamage);
    }

    /// <summary>
    /// Lets a status befall the unit, and tells whether it has. One that runs already keeps its remaining time, and nothing befalls the dead or the
    /// invulnerable.
    /// </summary>
    protected bool Befall(StatusDamage statusDamage)
    {
        var status = statusDamage.status;
        if (status == UnitStatus.NONE || CurrentHp <= 0 || isInvunerable || HasStatus(status)) return false;
        var effect = UnitManager.Instance.CreateStatus(status, Object);
        effect.SetState(this, statusDamage.time, statusDamage.damagePerSecond);
        // The first tick has come already, and may have been the last.
        if (CurrentHp <= 0)
        {
            effect.Object.Destroy();
            return false;
        }
        currentStatusDictionary[status] = effect;
        E_AddStatus.Raise(status);
        SE_AddStatus.Raise(status);
        return true;
    }

    public virtual bool HasStatus(UnitStatus status) => currentStatusDictionary.ContainsKey(status);

    /// <summary>Called by the status itself, which also ends its own object.</summary>
    public virtual void RemoveStatus(UnitStatus status)
    {
        if (currentStatusDictionary.Remove(status)) E_RemoveStatus.Raise(status);
    }

    public void RemoveAllCurrentStatus()
    {
        foreach (var (status, effect) in currentStatusDictionary.ToArray())
        {
            effect.Object.Destroy();
            E_RemoveStatus.Raise(status);
        }
        currentStatusDictionary.Clear();
    }

    public virtual void CleanupAfterDeath() { }
    public virtual void Clean() { }
    public virtual void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time) { }
    public virtual void ChangeSpeedMultiplier(float multiplier, float duration) { }
    public virtual void RemoveSpeedMultiplier(float multiplier) { }
    public virtual void TeleportToPosition(Vector3 position, float randomRange) { }
    public virtual void OnFinishTeleport() { }
    public virtual void OnHitBreakPoint(int breakpoint) => E_HitBreakPoint.Raise(breakpoint);

    /// <summary>Nothing hits the dead.</summary>
    public void ImmediateDeath(Unit unit)
    {
        if (Get<Collider>() is { } body) body.IsEnabled = false;
    }

    public void SetAgentState(bool state)
    {
        if (Agent is not null) Agent.IsEnabled = state;
    }

    protected static void RaiseTakeDamage() => SE_TakeDamage.Raise();
    protected static void RaiseUnitDied(Unit unit) => SE_UnitDied.Raise(unit);
}
