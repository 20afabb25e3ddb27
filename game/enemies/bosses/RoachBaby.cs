/// <summary>Runs to the hero, rolls up, and bursts. Shot down it bursts as well, so better far away.</summary>
public sealed class RoachBaby : EnemyUnit
{
    const float BlastRadius = 10;

    static readonly Handle walkForward = "Walk Forward Slow", rolledUp = "Rolled Up Spin Fast";

    public static readonly Template Template = EnemyBody.Make("Roach Baby", RoachLook.Baby, height: 2.4f, girth: 1.1f, () => new RoachBaby());

    public Template explosionPS = BossEffects.BabyBlast;

    /// <summary>Coming near is all that it wants.</summary>
    public override bool TakesTurns => false;

    public void WalkAnimation(bool on) => Anim!.Set(walkForward, on);
    public void RollAnimation(bool on) => Anim!.Set(rolledUp, on);

    public override void KillUnit()
    {
        explosionPS.Create(Place.Position);
        Explosion.ExplosionDamage(DamageTarget.PLAYER, BlastRadius, Roll("Burst"), Place.Position);
        base.KillUnit();
    }

    protected override void Behave(BehaviourGraph graph)
    {
        var hunt = new Hunt(graph, this, new EnemyAttack("Burst", KillUnit));
        hunt.Wander.OnEnter(() => WalkAnimation(true)).OnExit(() => WalkAnimation(false));
        hunt.Chase.OnEnter(() => RollAnimation(true)).OnExit(() => RollAnimation(false));
    }
}
