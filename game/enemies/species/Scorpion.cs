/// <summary>Its tail reaches far, but only straight ahead. Whoever stands beside it meets the claws.</summary>
public sealed class Scorpion : EnemyUnit
{
    public static readonly Template Template =
        EnemyBody.Make("Scorpion", ScorpionLook.Template, height: 4.4f, girth: 2, () => new Scorpion { hasDeathAnimation = true });

    public void StabAttack() => Strike("Stab");
    public void StompAttack() => Strike("Stomp");

    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this,
        new EnemyAttack("Stomp", StompAttack) { Move = "Stomp Attack" },
        new EnemyAttack("Stab", StabAttack) { Move = "Stab Attack" });
}
