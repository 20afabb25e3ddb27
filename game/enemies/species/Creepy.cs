/// <summary>Comes near with its mouth open, and shuts it at once.</summary>
public sealed class Creepy : EnemyUnit
{
    static readonly Handle biteAttack = "Bite Attack";

    public static readonly Template Template =
        EnemyBody.Make("Creepy", CreepyLook.Template, height: 4, girth: 1.7f, () => new Creepy { hasDeathAnimation = true });

    public Template slicePS = EnemyEffects.Slice;

    protected override Vector3 DeathPoint => Place.Position;

    public void BiteAttack()
    {
        Anim!.Fire(biteAttack);
        Strike("Bite");
        slicePS.Create(Place.Position, Place.Rotation);
    }

    /// <summary>It leaves nothing on the ground.</summary>
    public override void CleanupAfterDeath()
    {
        deathFXPrefab?.Create(DeathPoint);
        Clean();
    }

    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this, new EnemyAttack("Bite", BiteAttack));
}
