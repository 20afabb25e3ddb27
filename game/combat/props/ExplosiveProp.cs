/// <summary>
/// A thing that blows up when it is destroyed. Its blast comes a moment later and spares nobody, so that those that stand close set each other off one after
/// the other. It runs on the enemy manager, which is still there when the thing is not.
/// </summary>
public abstract class ExplosiveProp : DamageableRewardObject
{
    const float Delay = 0.1f;

    /// <summary>
    /// Of what it does to others, and at most of a hero's whole health. Nothing tells a player how far such a blast reaches, and two of them would be the end
    /// of a beginner, who may well have found a sniper rifle.
    /// </summary>
    const float ShareOfHeroes = 0.1f;

    public float radius = 20;

    protected override void OnZeroHealth()
    {
        Explode(Place.Position);
        base.OnZeroHealth();
    }

    protected abstract void Explode(Vector3 position);

    /// <summary>Hurts enemies and things as much as a hit of the hero would, times something, and heroes less.</summary>
    protected void Burst(Vector3 position, float damageMultiplier)
    {
        var hero = HeroManager.localHero.OrNone();
        var full = damageMultiplier * (hero?.RollDamage(1, DamageTarget.ENEMY).value ?? 0);
        BurstFor(DamageTarget.ENEMY | DamageTarget.ENVIRONMENT, full);
        BurstFor(DamageTarget.PLAYER, ShareOfHeroes * MathF.Min(full, hero?.MaxHealth ?? 0));

        void BurstFor(DamageTarget target, float damage) =>
            Explosion.DelayedExplosionDamage(UnitManager.Instance, target, radius, new Damage(damage, DamageTarget.ALL), position, Delay);
    }

    /// <summary>Hurts nobody by itself, but what befalls them does.</summary>
    protected void Spread(Vector3 position, UnitStatus status, float seconds) =>
        Explosion.DelayedExplosionDamageAndStatus(UnitManager.Instance, DamageTarget.ALL, radius, new Damage(0, DamageTarget.ALL), position, Delay, status,
            seconds,
            statusChance: 1, statusDamagePerSecond: 0);
}
