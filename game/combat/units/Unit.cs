namespace Corvane;

/// <summary>The base of every living fighter: the hero, enemies, pets and escorts.</summary>
public abstract class Unit : Component, IDamageable
{
    public DamageTarget damageTarget;
    public DamagePriority damagePriority;
    public bool isInvunerable;
    public bool isTeleporting;

    public static event Action<Unit>? SE_UnitDied;

    public DamageTarget DamageTarget => damageTarget;
    public Place transform => Place;
    public virtual Place centralBodyTransform => Place;
    public DamagePriority DamagePriority => damagePriority;
    public float CurrentHp { get; protected set; }
    public float InitialHp { get; protected set; }
    public float[] HealthBreakpoints { get; set; } = [];
    public bool ShowsInCurrentTargetUI => true;
    public Action<float>? E_AddHP { get; set; }
    public Action<Damage>? E_TakeDamage { get; set; }
    public Action<bool>? E_Targetted { get; set; }
    public Action<int>? E_HitBreakPoint { get; set; }
    public Action<Unit>? E_UnitDied;
    public Action<UnitStatus>? E_AddStatus, E_RemoveStatus;

    public virtual void InitializeHealth(float initialHealth, int breakPoints) => throw new NotImplementedException();
    public virtual void SetTargetStatus(bool status) { }
    public virtual void TakeDamage(Damage damage) { }
    public virtual void SetStatus(StatusDamage statusDamage) => throw new NotImplementedException();
    public virtual bool HasStatus(UnitStatus status) => throw new NotImplementedException();
    public virtual void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time) { }
    public virtual void ChangeSpeedMultiplier(float multiplier, float duration) { }
    public virtual void RemoveSpeedMultiplier(float multiplier) { }

    protected static void RaiseUnitDied(Unit unit) => SE_UnitDied.Raise(unit);
}
