/// <summary>A target that is there to be hit: it loses no health, and whatever else befalls others leaves it cold.</summary>
public interface IDummy : IDamageable
{
    static readonly Vector3 noticeOffset = new(0, 12, 0);

    float IDamageable.CurrentHp => 1;
    float IDamageable.InitialHp => 1;
    float[] IDamageable.HealthBreakpoints { get => []; set { } }
    bool IDamageable.ShowsInCurrentTargetUI => false;
    Action<float>? IDamageable.E_AddHP { get => null; set { } }
    Action<Damage>? IDamageable.E_TakeDamage { get => null; set { } }
    Action<bool>? IDamageable.E_Targetted { get => null; set { } }
    Action<int>? IDamageable.E_HitBreakPoint { get => null; set { } }

    void IDamageable.InitializeHealth(float initialHealth, int breakPoints) { }
    void IDamageable.SetTargetStatus(bool status) { }
    void IDamageable.SetStatus(StatusDamage statusDamage) { }
    bool IDamageable.HasStatus(UnitStatus status) => false;
    void IDamageable.JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time) { }
    void IDamageable.ChangeSpeedMultiplier(float multiplier, float duration) { }
    void IDamageable.RemoveSpeedMultiplier(float multiplier) { }

    /// <summary>What a hit was worth, over the dummy's head.</summary>
    void ShowHit(Damage damage) => NotifLayer.Instance.OrNone()?.GetNotif(NotifLayer.NotifType.TEXT)?.Setup(damage, 1, transform, noticeOffset);
}
