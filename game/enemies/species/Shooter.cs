/// <summary>The base of those that shoot from the "Muzzle" of their model. The shot stands with the attack of this name in the definition file.</summary>
public abstract class Shooter(string attack) : EnemyUnit
{
    static readonly Handle muzzle = "Muzzle";

    public ProjectileData projectileData => data!.attacks[attack].projectile!;

    protected Vector3 Muzzle => unitRenderer!.PositionOf(muzzle);

    public virtual void RangeAttack()
    {
        if (HeroManager.localHero.Exists()) FireProjectile(WayToHero, Roll(attack));
    }

    /// <summary>At the height of its own middle, which is that of the hero's.</summary>
    public void FireProjectile(Vector3 direction, Damage damage) =>
        projectileData.Fire(damage, Muzzle with { Y = centralBodyTransform.Position.Y }, Quaternion.Identity, direction);
}
