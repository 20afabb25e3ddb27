/// <summary>Flies closed over everybody's heads. It drops to the ground, opens, and cuts all around itself; then one has it before it flies up again.</summary>
public sealed class Bud : EnemyUnit
{
    static readonly Handle spawnToGround = "SpawnToGround", projectileAttack = "Projectile Attack", slashAttack = "SlashAttack", flyUp = "FlyUp",
        flyForward = "Fly Forward";

    public static readonly Template Template = EnemyBody.Make("Bud", BudLook.Template, height: 4, girth: 1.7f, () => new Bud { hasDeathAnimation = true });

    public void SpawnToGround()
    {
        Anim!.Fire(spawnToGround);
        ShowUnitUI(true);
    }

    public void FlyUp() => Anim!.Fire(flyUp);
    public void ProjectileAnimation() => Anim!.Fire(projectileAttack);
    public void FlyAnimation(bool on) => Anim!.Set(flyForward, on);

    public void SlashAttack()
    {
        Anim!.Fire(slashAttack);
        Strike("Slash");
    }

    /// <summary>
    /// Sets the airborne state anew at each spawn, since an enemy that is used again may have ended
    /// its last life on the ground with its UI showing.
    /// </summary>
    public override void OnSpawn()
    {
        ShowUnitUI(false);
        FlyAnimation(true);
    }

    protected override void Behave(BehaviourGraph graph)
    {
        // Landing is tied to the attack and taking off to the end of the rest, so the bud stays
        // down, with its UI showing, from just before the slash until the rest is over.
        var hunt = new Hunt(graph, this, new EnemyAttack("Slash", SlashAttack, 0.3f) { Before = Land });
        hunt.Rest.OnExit(TakeOff);
    }

    void Land()
    {
        FlyAnimation(false);
        SpawnToGround();
    }

    void TakeOff()
    {
        // The rest can also end with no health left, and a dead bud must not rise again.
        if (CurrentHp <= 0) return;
        FlyUp();
        FlyAnimation(true);
        ShowUnitUI(false);
    }
}
