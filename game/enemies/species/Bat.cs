/// <summary>Flies around at some distance and spits. Whoever comes too near is whipped away.</summary>
public sealed class Bat() : Shooter("Spit")
{
    static readonly Handle projectileAttack = "Projectile Attack", tailAttack = "Tail Attack", flyForward = "Fly Forward";

    public static readonly Template Template = EnemyBody.Make("Bat", BatLook.Template, height: 4.8f, girth: 1.5f, () => new Bat { hasDeathAnimation = true });

    /// <summary>
    /// The blow falls in the same call that starts the animation, so there is no delay in which to
    /// step away.
    /// </summary>
    public void TailWhip()
    {
        Anim!.Fire(tailAttack);
        Strike("Whip");
    }

    public void ProjectileAnimation() => Anim!.Fire(projectileAttack);
    public void FlyAnimation(bool on) => Anim!.Set(flyForward, on);

    protected override void Behave(BehaviourGraph graph)
    {
        var hunt = new Hunt(graph, this, new EnemyAttack("Whip", TailWhip), new EnemyAttack("Spit", () =>
        {
            ProjectileAnimation();
            RangeAttack();
        }) { WantsFreeLine = true });
        // Flying forward is a switch that stays on until it is cleared, unlike the fired attacks.
        // Without the exit step the bat would keep that pose after the chase ends.
        hunt.Chase.OnEnter(() => FlyAnimation(true)).OnExit(() => FlyAnimation(false));
    }
}
