using Corvane;

/// <summary>Flies around at some distance and spits. Whoever comes too near is whipped away.</summary>
public sealed class Bat : EnemyUnit
{
    static readonly Handle projectileAttack = "Projectile Attack", tailAttack = "Tail Attack", flyForward = "Fly Forward", muzzle = "Muzzle";

    public static readonly Template Template = EnemyBody.Make("Bat", BatLook.Template, height: 4.8f, girth: 1.5f, () => new Bat { hasDeathAnimation = true });

    public ProjectileData projectileData => data!.attacks["Spit"].projectile!;

    /// <summary>Spits at the hero, level over the ground however high it flies.</summary>
    public void RangeAttack()
    {
        if (HeroManager.localHero.Exists()) FireProjectile(WayToHero, Roll("Spit"));
    }

    public void FireProjectile(Vector3 direction, Damage damage) =>
        projectileData.Fire(damage, unitRenderer!.PositionOf(muzzle) with { Y = centralBodyTransform.Position.Y }, Quaternion.Identity, direction);

    public void TailWhip()
    {
        Anim!.Fire(tailAttack);
        Strike("Whip");
    }

    public void ProjectileAnimation() => Anim!.Fire(projectileAttack);
    public void FlyAnimation(bool on) => Anim!.Set(flyForward, on);

    protected override void Behave(BehaviourGraph graph)
    {
        var hunt = new Hunt(graph, this, new EnemyAttack("Whip", TailWhip), new EnemyAttack("Spit", Spit));
        hunt.Chase.OnEnter(() => FlyAnimation(true)).OnExit(() => FlyAnimation(false));
    }

    void Spit()
    {
        ProjectileAnimation();
        RangeAttack();
    }
}
