/// <summary>The base of those that know one blow: they draw back, and strike what stands before them.</summary>
public abstract class Mauler : EnemyUnit
{
    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this, new EnemyAttack("Bite", () => Strike("Bite")) { Move = "Bite Attack" });
}
