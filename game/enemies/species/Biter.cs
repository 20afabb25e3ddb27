/// <summary>The base of those that bite, with whatever they have for it: they draw back for all to see, and snap.</summary>
public abstract class Biter(Handle trigger) : EnemyUnit
{
    /// <summary>Seconds until the jaws meet. The model's bite takes as long.</summary>
    public float timeBeforeBite = 0.8f;

    public Template slicePS = EnemyEffects.Slice;

    protected override Vector3 DeathPoint => Place.Position;

    public void BiteAttack() => Attack(Bite());

    protected override void Behave(BehaviourGraph graph) => Fight(graph);

    protected Hunt Fight(BehaviourGraph graph) => new(graph, this, new EnemyAttack("Bite", BiteAttack, timeBeforeBite) { Move = trigger });

    IEnumerator<Wait> Bite()
    {
        yield return Wait.Seconds(timeBeforeBite);
        Strike("Bite");
        slicePS.Create(Place.Position, Place.Rotation);
    }
}
