/// <summary>Spits from behind its mane. When one comes near it crouches, and a second later the air around it is full of leaves.</summary>
public sealed class Venusaur() : Thrower("Projectile Attack")
{
    const float MarkSize = 22, MarkTime = 0.95f, LeafTime = 1;

    static readonly Handle defend = "Defend", jump = "Jump";

    public static readonly Template Template =
        EnemyBody.Make("Leaf Beast", LeafBeastLook.Template, height: 5, girth: 2.1f, () => new Venusaur { hasDeathAnimation = true });

    /// <summary>Of an <see cref="AreaDamage"/> that waits until it is told to hurt.</summary>
    public Template leafFX = EnemyZones.Leaves;

    public void LeafAttack() => Attack(Whirl(data!.attacks["Leaves"]));

    protected override void Behave(BehaviourGraph graph) =>
        Fight(graph, new EnemyAttack("Leaves", LeafAttack, MarkTime + LeafTime + 0.1f) { After = () => Anim!.Set(defend, false) });

    IEnumerator<Wait> Whirl(AttackData attack)
    {
        Anim!.Set(defend, true);
        EnemyMark.Show(warningFX, Place.Position, MarkSize, growTime: 0.6f, MarkTime + LeafTime);
        attack.throwSFX?.PlaySound(Place.Position);
        yield return Wait.Seconds(MarkTime);
        var leaves = leafFX.Create<AreaDamage>(Place.Position, Quaternion.Identity);
        yield return Wait.Seconds(LeafTime);
        leaves.Initialise(Roll("Leaves").value, 0, 0, UnitStatus.NONE);
        attack.strikeSFX?.PlaySound(Place.Position);
        Anim.Set(defend, false);
        Anim.Fire(jump);
    }
}
