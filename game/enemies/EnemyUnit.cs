/// <summary>
/// The base of every enemy. Enemies live on this device alone, and are used again: a life begins with <see cref="Activate"/> and ends with <see cref="Clean"/>.
/// Whoever remembers one for longer keeps it as <see cref="Held{T}"/>.
/// </summary>
public partial class EnemyUnit : Unit
{
    const float LeaderScale = 1.4f;

    public EnemyRarity rarity = EnemyRarity.Basic;
    public EnemyRank rank = EnemyRank.Minion;

    /// <summary>The species. Dummies have none.</summary>
    public EnemyData? data;

    /// <summary>The stats of this life.</summary>
    public ScaledEnemyBaseStats scaledEnemyData;

    /// <summary>Its death is played before the body is taken away.</summary>
    public bool hasDeathAnimation;

    /// <summary>The next death is not played.</summary>
    public bool ignoreDeathAnimation;

    /// <summary>Seconds that the body stays.</summary>
    public float deathCleanUpTime = 2;

    public Vector3 originalScale = Vector3.One, currentScale = Vector3.One;

    /// <summary>What the pack does that it belongs to.</summary>
    public PackAbility? packAbility;

    /// <summary>Where this life began; it strolls around there.</summary>
    public Vector3 SpawnPosition;

    public SpawnCaller spawnCaller;
    public LocomotionSimpleAgent? locomotion;

    /// <summary>Shown over whoever belongs to a pack, in the colour of its rarity.</summary>
    public Figure? packIcon;

    public string ProjectileAnimationString = "";

    bool _pooled;

    /// <summary>It left play without dying.</summary>
    public Action<EnemyUnit>? OnEnemyUnitDespawned;

    public EnemyUnit() => damageTarget = DamageTarget.ENEMY;

    /// <summary>What the enemy does by itself.</summary>
    public BehaviourGraph? StateMachine { get; private set; }

    public Collider? UnitCollider { get; private set; }

    /// <summary>The state of the animator that is played with shots.</summary>
    public Handle ProjectileAnimationHash { get; private set; }

    /// <summary>Where it falls apart.</summary>
    protected virtual Vector3 DeathPoint => centralBodyTransform.Position;

    /// <summary>Tells what kind of enemy it is. It waits inactive from then on.</summary>
    public void Initialise(EnemyData data, bool pooled)
    {
        (this.data, _pooled, breakpointPickups) = (data, pooled, data.breakpointPickups);
        if (StateMachine is not null) Behave(StateMachine);
        Object.IsActive = false;
    }

    /// <summary>Begins a life, with nothing left of the one before.</summary>
    public void Activate(int enemyLevel, EnemyRarity rarity, EnemyRank rank, SpawnCaller spawnCaller)
    {
        (this.spawnCaller, this.rarity, this.rank) = (spawnCaller, rarity, rank);
        isActive = true;
        isTargetted = isInvunerable = isTeleporting = ignoreDeathAnimation = isWaiting = false;
        currentBaseSpeed = NormalSpeed;
        SetVisuals();
        RemoveAllCurrentStatus();
        SetLocomotion(true);
        levelData = enemyLevel;
        SetSpeedMultiplier(1);
        SetStats();
        SetSize();
        currentScale = Place.LocalScale;
        unitUI?.Initialise();
        SpawnPosition = Place.Position;
        Object.IsActive = true;
        StateMachine?.Restart();
        OnSpawn();
    }

    /// <summary>A life has begun.</summary>
    public virtual void OnSpawn() { }

    /// <summary>Shows the rarity: by the outline, the light on the edges, and a sign over the head.</summary>
    public virtual void SetVisuals()
    {
        if (unitRenderer is null) return;
        var light = UnitManager.Instance.GetFresnelColor(rarity);
        unitRenderer.Outline = UnitManager.Instance.GetOutlineColor(rarity);
        unitRenderer.Rim = light ?? EnemyBody.Rim;
        if (packIcon is null) return;
        packIcon.Object.IsActive = light is not null;
        packIcon.Tint = light ?? Color.White;
    }

    public void SetStats()
    {
        scaledEnemyData = UnitManager.Instance.enemyScaler.ScaleEnemyData(rarity, rank, data!.stats, levelData);
        InitializeHealth(scaledEnemyData.scaledHitPoints, data.HealthBreakpointDivision);
    }

    public void SetSize() => Place.LocalScale = rank == EnemyRank.Leader ? Place.LocalScale * LeaderScale : originalScale;

    public void RevertSize() => Place.LocalScale = originalScale;

    public void SetScale(float? multiplier)
    {
        if (multiplier is { } m) Place.LocalScale *= m;
    }

    /// <summary>The hero's gun has taken it, or let it go.</summary>
    public override void SetTargetStatus(bool setTarget)
    {
        if (unitRenderer is null) return;
        isTargetted = setTarget;
        if (!setTarget) unitRenderer.Outline = UnitManager.Instance.GetOutlineColor(rarity);
        E_Targetted.Raise(setTarget);
    }

    /// <summary>Takes it out of play as if it had never been there.</summary>
    public void SetUnitDespawned()
    {
        if (!isActive) return;
        Clean();
        OnEnemyUnitDespawned.Raise(this);
    }

    /// <summary>Shows where it fell apart, and ends its life.</summary>
    public override void CleanupAfterDeath()
    {
        deathFXPrefab?.Create(DeathPoint);
        groundDeathFXPrefab?.Create(centralBodyTransform.Position with { Y = GroundEffectHeight });
        Clean();
    }

    /// <summary>Ends a life, however it went, and gives a pooled enemy back.</summary>
    public override void Clean()
    {
        // It may have been taken out of play by those who heard of its death.
        if (!isActive) return;
        DeathAnimationClean();
        RevertSize();
        Object.StopTweens();
        Object.IsActive = false;
        if (UnitCollider is not null) UnitCollider.IsEnabled = true;
        packAbility = null;
        UnitManager.Instance.OrNone()?.Remove(this, _pooled);
        isActive = false;
        E_UnitCleaned.Raise(this);
    }

    public void CleanUpUnitUI() => unitUI?.CleanUp();

    /// <summary>Writes down what the species does by itself; called once.</summary>
    protected virtual void Behave(BehaviourGraph graph) { }

    protected override void OnCreated()
    {
        base.OnCreated();
        originalScale = Place.LocalScale;
        Anim = GetBelow<Animator>();
        unitRenderer ??= GetBelow<Figure>();
        UnitCollider = Get<Collider>();
        locomotion = GetBelow<LocomotionSimpleAgent>();
        StateMachine = Get<BehaviourGraph>();
    }

    protected override void OnStart()
    {
        HeroUnit.SE_PlayerDied += SetTemporaryPatrol;
        HeroUnit.PlayerRevived += SetPreviousAggro;
        HeroUnit.PlayerRevivedAtBase += SetPreviousAggro;
        if (ProjectileAnimationString.Length > 0) ProjectileAnimationHash = ProjectileAnimationString;
    }

    protected override void OnDestroyed()
    {
        HeroUnit.SE_PlayerDied -= SetTemporaryPatrol;
        HeroUnit.PlayerRevived -= SetPreviousAggro;
        HeroUnit.PlayerRevivedAtBase -= SetPreviousAggro;
    }

    /// <summary>Whatever it was about to do is over, and so is all that has befallen it.</summary>
    void DeathAnimationClean()
    {
        CleanUpUnitUI();
        RemoveAllCurrentStatus();
        SetDefaultAggro();
        StateMachine?.Board.Set(IsAttacking, false);
        if (unitRenderer is not null) unitRenderer.Flash = Color.Clear;
        isAirborne = isAggro = false;
        SetSpeedMultiplier(1);
    }
}
