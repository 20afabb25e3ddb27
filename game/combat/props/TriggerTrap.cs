/// <summary>A plate that bursts into flames under whoever steps on it, friend or foe, and then has to cool down.</summary>
public sealed class TriggerTrap : Component
{
    const float Radius = 5;

    /// <summary>Of the whole health of whoever stepped on it.</summary>
    const float Share = 0.05f;

    const float BurnTime = 5;

    /// <summary>Seen while the trap cools down.</summary>
    public SceneObject? ps;

    public float cooldownTime = 5;
    public bool isReady = true;

    protected override void OnContactEnter(Collider other)
    {
        if (!isReady || other.Get<IDamageable>() is not { } target) return;
        isReady = false;
        ps?.IsActive = true;
        var hit = new Damage(target is HeroUnit or EnemyUnit ? target.InitialHp * Share : 0, DamageTarget.PLAYER);
        Explosion.ExplosionDamageAndStatus(DamageTarget.PLAYER | DamageTarget.ENEMY, Radius, hit, Place.Position, UnitStatus.BURNED, BurnTime, statusChance: 1,
            statusDamagePerSecond: 0);
        this.PerformActionAfterDelay(Recharge, cooldownTime);
    }

    void Recharge()
    {
        ps?.IsActive = false;
        isReady = true;
    }
}
