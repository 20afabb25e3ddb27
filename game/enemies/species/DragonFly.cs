/// <summary>Hangs in the air and shoots twice. What it shoots turns after the hero, but not for long.</summary>
public sealed class DragonFly() : Shooter("Shots")
{
    const float TimeBetweenShots = 1, HomingTime = 1;

    static readonly Handle castSpell = "Fly Cast Spell", spinAttack = "Fly Spin Attack";
    static readonly Vector3 aim = new(0, 0.5f, 0);

    public static readonly Template Template = EnemyBody.Make("Dragonfly", DragonFlyLook.Template, height: 4.6f, girth: 1.4f,
        () => new DragonFly { hasDeathAnimation = true });

    /// <summary>
    /// One shot leaves at once and the other a second later, each through Shoot, so each aims and
    /// rolls its damage anew.
    /// </summary>
    public override void RangeAttack()
    {
        Shoot();
        this.PerformActionAfterDelay(Shoot, TimeBetweenShots);
    }

    /// <summary>
    /// The shot follows the target for HomingTime, one second, towards a point 0.5 above the given
    /// place.
    /// </summary>
    public void FireProjectile(Place target, Damage damage) =>
        projectileData.FireHoming(damage, target, Muzzle, Quaternion.Identity, 1, HomingTime, aim);

    public void TailWhip()
    {
        Anim!.Fire(spinAttack);
        Strike("Spin");
    }

    public void ProjectileAnimation() => Anim!.Fire(castSpell);

    /// <summary>
    /// The shooting attack is given 1 + 0.1 = 1.1 seconds, just enough to include the second shot.
    /// </summary>
    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this,
        new EnemyAttack("Spin", TailWhip),
        new EnemyAttack("Shots", RangeAttack, TimeBetweenShots + 0.1f) { WantsFreeLine = true });

    void Shoot()
    {
        // Looked up for each shot, because the hero may be gone by the time of the second; then
        // neither animation nor projectile comes.
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        ProjectileAnimation();
        FireProjectile(hero.centralBodyTransform, Roll("Shots"));
    }
}
