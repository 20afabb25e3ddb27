using Corvane;

/// <summary>The base of those that shoot from the "Muzzle" of their model. The shot stands with the attack of this name in the definition file.</summary>
public abstract class Shooter(string attack) : EnemyUnit
{
    static readonly Handle muzzle = "Muzzle";

    public ProjectileData projectileData => data!.attacks[attack].projectile!;

    /// <summary>Shoots at the hero, level over the ground however high it flies itself.</summary>
    public virtual void RangeAttack()
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        var way = (hero.Place.Position - Place.Position) with { Y = 0 };
        FireProjectile(way.LengthSquared() > 1e-6f ? Vector3.Normalize(way) : Place.Forward, Roll(attack));
    }

    /// <summary>At the height of its own middle, which is that of the hero's.</summary>
    public void FireProjectile(Vector3 direction, Damage damage) =>
        projectileData.Fire(damage, unitRenderer!.PositionOf(muzzle) with { Y = centralBodyTransform.Position.Y }, Quaternion.Identity, direction);
}
