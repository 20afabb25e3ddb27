/// <summary>Sees far, rises slowly, and strikes straight and fast.</summary>
public sealed class Cobra : EnemyUnit
{
    public static readonly Template Template = EnemyBody.Make("Cobra", SerpentLook.Cobra, height: 4.2f, girth: 1.3f,
        () => new Cobra { hasDeathAnimation = true, defaultAggroDistance = 50, defaultPatrolDistance = 60 });

    /// <summary>
    /// Only strikes. The animation is named by Move in Behave, so firing it here as well would ask
    /// for it twice, where Creepy fires its own.
    /// </summary>
    public void BiteAttack() => Strike("Bite");

    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this, new EnemyAttack("Bite", BiteAttack) { Move = "Bite Attack" });
}
