using Corvane;

/// <summary>The base of every enemy. Enemies live on this device alone.</summary>
public class EnemyUnit : Unit
{
    const float MaxSpeed = 100;

    public EnemyRarity rarity = EnemyRarity.Basic;
    public bool isAirborne;

    /// <summary>Knows of the hero, by sight or because it was hit.</summary>
    public bool isAggro;

    public float currentBaseSpeed = 10;

    /// <summary>The sum of all speed changes; the animation follows it too.</summary>
    public float speedMultiplier = 1;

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
        HealthUtility.DidHitBreakpoint(HealthBreakpoints, start, CurrentHp, OnHitBreakPoint);
        CurrentHp = MathF.Max(0, CurrentHp);
        isAggro = true;
        E_TakeDamage.Raise(damage);
        RaiseTakeDamage();
        if (CurrentHp <= 0) KillUnit();
    }

    public virtual void KillUnit()
    {
        CurrentHp = 0;
        E_UnitDied.Raise(this);
        RaiseUnitDied(this);
        StateMachine?.Stop();
    }

    /// <summary>Adds a change of speed, below 0 for a slow. With a duration it is taken back by itself.</summary>
    public override void ChangeSpeedMultiplier(float multiplier, float duration)
    {
        SetSpeedMultiplier(speedMultiplier + multiplier);
        if (duration > 0) this.PerformActionAfterDelay(() => RemoveSpeedMultiplier(multiplier), duration);
    }

    public override void RemoveSpeedMultiplier(float multiplier) => SetSpeedMultiplier(speedMultiplier - multiplier);

    void SetSpeedMultiplier(float multiplier)
    {
        speedMultiplier = multiplier;
        if (Anim is not null) Anim.Speed = MathF.Max(0, multiplier);
        if (Agent is not null) Agent.Speed = Math.Clamp(currentBaseSpeed * multiplier, 0, MaxSpeed);
    }
}
