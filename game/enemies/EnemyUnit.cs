using Corvane;

/// <summary>The base of every enemy. Enemies live on this device alone.</summary>
public class EnemyUnit : Unit
{
    const float MaxSpeed = 100;
    const float HitTime = 0.2f;

    public EnemyRarity rarity = EnemyRarity.Basic;
    public bool isAirborne;

    /// <summary>Knows of the hero, by sight or because it was hit.</summary>
    public bool isAggro;

    public float currentBaseSpeed = 10;

    /// <summary>Shots knock it about.</summary>
    public bool useHitEffects = true;

    /// <summary>The sum of all speed changes; the animation follows it too.</summary>
    public float speedMultiplier = 1;

    Tween knock, squeeze;

    public EnemyUnit() => damageTarget = DamageTarget.ENEMY;

    /// <summary>What the enemy does by itself.</summary>
    public BehaviourGraph? StateMachine { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Anim = GetBelow<Animator>();
        unitRenderer ??= GetBelow<Figure>();
        StateMachine = Get<BehaviourGraph>();
    }

    public override void TakeDamage(Damage damage)
    {
        if (CurrentHp <= 0 || isInvunerable) return;
        damage.ProcessReceive(this);
        var start = CurrentHp;
        CurrentHp -= damage.value;
        if (HealthUtility.DidHitBreakpoint(HealthBreakpoints, start, CurrentHp, OnHitBreakPoint))
            AttributeManager.ExecuteAttributes<OnEnemyHealthBreakpointItemAttribute>(this);
        CurrentHp = MathF.Max(0, CurrentHp);
        isAggro = true;
        Flash();
        E_TakeDamage.Raise(damage);
        RaiseTakeDamage();
        if (CurrentHp <= 0) KillUnit();
    }

    public virtual void KillUnit()
    {
        CurrentHp = 0;
        E_UnitDied.Raise(this);
        RaiseUnitDied(this);
        AttributeManager.ExecuteAttributes<OnEnemyDeathItemAttribute>(this);
        StateMachine?.Stop();
    }

    public override void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time)
    {
        isAirborne = true;
        SetAgentState(false);
        Place.JumpTo(targetPosition, jumpPower, numberOfJumps, time).Then(() =>
        {
            isAirborne = false;
            SetAgentState(true);
        });
    }

    /// <summary>Adds a change of speed, below 0 for a slow. With a duration it is taken back by itself.</summary>
    public override void ChangeSpeedMultiplier(float multiplier, float duration)
    {
        SetSpeedMultiplier(speedMultiplier + multiplier);
        if (duration > 0) this.PerformActionAfterDelay(() => RemoveSpeedMultiplier(multiplier), duration);
    }

    public override void RemoveSpeedMultiplier(float multiplier) => SetSpeedMultiplier(speedMultiplier - multiplier);

    protected override void OnContactEnter(Collider other)
    {
        if (useHitEffects && !isAirborne && other.Get<Projectile>() is { } shot) Flinch(shot);
    }

    /// <summary>The model alone is knocked: the unit stays where it stands.</summary>
    void Flinch(Projectile shot)
    {
        if (unitRenderer is null) return;
        var way = HeroManager.localHero.OrNone() is { } hero ? shot.Place.Position - hero.Place.Position : shot.direction;
        if (way.LengthSquared() < 1e-10f) return;
        var model = unitRenderer.Place;
        knock.Stop();
        squeeze.Stop();
        knock = model.PunchPosition(Vector3.Transform(Vector3.Normalize(way) * 0.8f, Quaternion.Inverse(Place.Rotation)), HitTime, vibrato: 0, elasticity: 0);
        squeeze = model.PunchScale(new(0.2f, -0.4f, 0.2f), HitTime, vibrato: 0);
    }

    void Flash()
    {
        if (unitRenderer is null) return;
        unitRenderer.Flash = Color.White.WithAlpha(0.4f);
        unitRenderer.Glide(Color.White.WithAlpha(0), HitTime, f => f.Flash, (f, v) => f.Flash = v);
    }

    void SetSpeedMultiplier(float multiplier)
    {
        speedMultiplier = multiplier;
        if (Anim is not null) Anim.Speed = MathF.Max(0, multiplier);
        if (Agent is not null) Agent.Speed = Math.Clamp(currentBaseSpeed * multiplier, 0, MaxSpeed);
    }
}
