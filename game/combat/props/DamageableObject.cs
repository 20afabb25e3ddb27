/// <summary>
/// The base of everything that can be shot to pieces and is no fighter. Every shot that touches it counts, whoever fired it. Its <see cref="damageTarget"/>
/// says what else may hurt it;
/// one that lies within the mask of a shot would be hit by it twice.
/// </summary>
public class DamageableObject : Component, IDamageable
{
    /// <summary>Its health is that of an enemy of the hero's level, times <see cref="healthMultiplier"/>.</summary>
    public bool scaleHealthForPlayerLevel = true;

    public float healthMultiplier = 1;

    /// <summary>Its health when it does not follow the level.</summary>
    public float unscaledRawHealthValue = 1;

    /// <summary>Each hit takes <see cref="customDamagePerHit"/>, however strong it is.</summary>
    public bool useCustomDamagePerHit;

    public float customDamagePerHit = 1;
    public bool showsInCurrentTargetUI;

    /// <summary>Into how many parts the health is cut.</summary>
    public int healthBreakpointDivision = 1;

    public Particles? damageTakenFX;
    public SoundData? damageTakenSFX, destroyedSFX;

    /// <summary>What is knocked about by hits.</summary>
    public SceneObject? modelObjectRef;

    /// <summary>What is left when it breaks.</summary>
    public Template? destroyedFX;

    public Vector3 destroyFXRotation, destroyFXPositionOffset;
    public bool disableColliderOnZeroHealth, destroyOnZeroHealth;
    public DamageTarget damageTarget = DamageTarget.ENVIRONMENT;
    public DamagePriority damagePriority;

    public Action<bool>? E_BecameVisible;
    public Action? E_OnZeroHealth;

    protected Vector3 originalScale = Vector3.One;

    /// <summary>The health has been set, which happens once.</summary>
    protected bool initialised;

    Collider? body;

    public DamageTarget DamageTarget => damageTarget;
    public DamagePriority DamagePriority => damagePriority;
    public Place transform => Place;

    /// <summary>Where one aims, and where its coins come from.</summary>
    public Place centralBodyTransform { get => field ?? Place; set; } = null!;

    public float CurrentHp { get; protected set; }
    public float InitialHp { get; protected set; }
    public float[] HealthBreakpoints { get; set; } = [];
    public bool ShowsInCurrentTargetUI => showsInCurrentTargetUI;
    public Action<float>? E_AddHP { get; set; }
    public Action<Damage>? E_TakeDamage { get; set; }
    public Action<bool>? E_Targetted { get; set; }
    public Action<int>? E_HitBreakPoint { get; set; }

    /// <summary>Sets the health. A thing that was there before the hero waits for it, since nobody knows the level until then.</summary>
    public virtual void Initialise()
    {
        if (initialised) return;
        if (scaleHealthForPlayerLevel && !HeroManager.localHero.Exists())
        {
            HeroManager.SE_HeroInitialised -= OnHeroCame;
            HeroManager.SE_HeroInitialised += OnHeroCame;
            return;
        }
        initialised = true;
        InitializeHealth(scaleHealthForPlayerLevel ? GetScaledHealth() : unscaledRawHealthValue, healthBreakpointDivision);
    }

    public virtual void InitializeHealth(float initialHealth, int divisions)
    {
        InitialHp = CurrentHp = initialHealth;
        HealthBreakpoints = HealthUtility.Divide(initialHealth, divisions);
    }

    public virtual void SetTargetStatus(bool status) => E_Targetted.Raise(status);
    public virtual void SetStatus(StatusDamage statusDamage) { }
    public virtual void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time) { }
    public bool HasStatus(UnitStatus status) => false;
    public void ChangeSpeedMultiplier(float multiplier, float duration) { }
    public void RemoveSpeedMultiplier(float multiplier) { }

    public virtual void TakeDamage(Damage damage)
    {
        if (CurrentHp <= 0) return;
        var start = CurrentHp;
        CurrentHp -= useCustomDamagePerHit ? customDamagePerHit : damage.value;
        HealthUtility.DidHitBreakpoint(HealthBreakpoints, start, CurrentHp, OnHitBreakPoint);
        E_TakeDamage.Raise(damage);
        if (CurrentHp <= 0) OnZeroHealth();
    }

    protected override void OnCreated()
    {
        originalScale = modelObjectRef?.Place.LocalScale ?? Vector3.One;
        body = Get<Collider>();
        Initialise();
    }

    protected override void OnDestroyed() => HeroManager.SE_HeroInitialised -= OnHeroCame;

    protected override void OnVisible() => E_BecameVisible.Raise(true);
    protected override void OnInvisible() => E_BecameVisible.Raise(false);

    protected override void OnContactEnter(Collider other)
    {
        if (other.Get<Projectile>() is not { } shot) return;
        OnHitEffects(shot);
        TakeDamage(shot.Damage);
    }

    protected virtual void OnZeroHealth()
    {
        DestroyDamageableObject();
        E_OnZeroHealth.Raise();
    }

    /// <summary>The model gives way from the hero, and is squeezed.</summary>
    protected virtual void OnHitEffects(Projectile? projectile)
    {
        if (modelObjectRef?.Place is { } model)
        {
            model.StopTweens();
            model.PunchPosition(Vector3.Transform(GetPushDirection(projectile) * 0.2f, Quaternion.Inverse(Place.Rotation)), 0.1f, vibrato: 0, elasticity: 0);
            model.LocalScale = originalScale;
            model.PunchScale(new Vector3(0.05f, -0.1f, 0.05f), 0.2f, vibrato: 0);
        }
        damageTakenSFX?.PlaySound(Place.Position);
        damageTakenFX?.Play();
    }

    protected virtual void OnHitBreakPoint(int breakpoint) => E_HitBreakPoint.Raise(breakpoint);

    protected void DestroyDamageableObject()
    {
        destroyedSFX?.PlaySound(Place.Position);
        destroyedFX?.Create(centralBodyTransform.Position + destroyFXPositionOffset, Place.Rotation * Turn.Euler(destroyFXRotation));
        if (disableColliderOnZeroHealth) body?.IsEnabled = false;
        if (destroyOnZeroHealth) Object.Destroy();
    }

    /// <summary>The way from the hero to the shot, 1 long; nothing when one of them is missing.</summary>
    protected static Vector3 GetPushDirection(Projectile? projectile)
    {
        var way = GetWay(projectile);
        return way.Length() < 1e-5f ? default : Vector3.Normalize(way);
    }

    protected static Vector3 GetWay(Projectile? projectile) =>
        projectile is not null && HeroManager.localHero.OrNone() is { } hero ? projectile.Place.Position - hero.Place.Position : default;

    float GetScaledHealth() => EnemyScaler.Scale(GameBalancer.Instance.GetHealthMultiplier, HeroManager.Instance.GetClassLevel()) * healthMultiplier;

    void OnHeroCame(HeroUnit hero)
    {
        HeroManager.SE_HeroInitialised -= OnHeroCame;
        Initialise();
    }
}
