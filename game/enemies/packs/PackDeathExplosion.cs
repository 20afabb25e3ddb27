using Corvane.Units;

namespace Corvane;

/// <summary>Whoever dies leaves a charge behind. There are three seconds to get away from it.</summary>
public sealed class PackDeathExplosion : DeathPackAbility
{
    const float Fuse = 3, Radius = 17;

    /// <summary>For which the ability outlives its pack.</summary>
    const float TimeLeft = 10;

    public Template deathExplosionPS = PackHazards.Charge;

    public override void OnWiped(EnemyPack pack, Unit lastUnit)
    {
        pack.PackWiped -= OnWiped;
        this.PerformActionAfterDelay(End, TimeLeft);
    }

    protected override void OnMemberDied(EnemyUnit member)
    {
        var point = member.Place.Position;
        var hit = member.RollDamage().Mulitply(damageMultiplier);
        deathExplosionPS.Create(point);
        this.PerformActionAfterDelay(() =>
        {
            Explosion.ExplosionDamage(DamageTarget.PLAYER, Radius, hit, point);
            explodeSFX?.PlaySound(point);
        }, Fuse);
    }
}
