/*
 * Sets an ice bomb on each point the base class hands over and starts the freeze and the burst
 * sound on timers as long as the bomb's own fuse. The damage is 0; the blast only freezes.
 */
namespace Corvane;

/// <summary>Ice grows out of the ground. Whoever stands near when it bursts is frozen.</summary>
public sealed class PackIceExplosion : SpawnerPackAbility
{
    /// <summary>
    /// Fuse and Radius repeat the values inside PackHazards.IceBomb; change both sides, or the
    /// freeze no longer fits the mark.
    /// </summary>
    const float Fuse = 1.5f, Radius = 14, FrozenTime = 4;

    public Template iceObject = PackHazards.IceBomb;
    public SoundData? startSFX, explodeSFX;

    protected override void Spawn(List<Vector3> points)
    {
        foreach (var point in points)
        {
            iceObject.Create(point);
            startSFX?.PlaySound(point);
            Explosion.DelayedExplosionDamageAndStatus(this, DamageTarget.PLAYER, Radius, new Damage(0, DamageTarget.PLAYER), point, Fuse, UnitStatus.FROZEN,
                FrozenTime,
                statusChance: 1, statusDamagePerSecond: 0);
            this.PerformActionAfterDelay(() => explodeSFX?.PlaySound(point), Fuse);
        }
    }
}
