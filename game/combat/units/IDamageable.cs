/// <summary>Everything that can be hit.</summary>
public interface IDamageable : ILive
{
    DamageTarget DamageTarget { get; }
    Place transform { get; }

    /// <summary>The point that one aims at.</summary>
    Place centralBodyTransform { get; }

    DamagePriority DamagePriority { get; }
    float CurrentHp { get; }
    float InitialHp { get; }

    /// <summary>Thresholds of health, rising. Falling below one is an event.</summary>
    float[] HealthBreakpoints { get; set; }

    bool ShowsInCurrentTargetUI { get; }

    Action<float>? E_AddHP { get; set; }
    Action<Damage>? E_TakeDamage { get; set; }
    Action<bool>? E_Targetted { get; set; }
    Action<int>? E_HitBreakPoint { get; set; }

    void TakeDamage(Damage damage);

    /// <summary>The hero's gun has taken this target, or let it go.</summary>
    void SetTargetStatus(bool status);

    void SetStatus(StatusDamage statusDamage);
    bool HasStatus(UnitStatus status);

    /// <summary>Throws the target to a point.</summary>
    void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time);

    void ChangeSpeedMultiplier(float multiplier, float duration);
    void RemoveSpeedMultiplier(float multiplier);
    void InitializeHealth(float initialHealth, int breakPoints);
}
