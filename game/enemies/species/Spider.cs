/// <summary>Jumps to where the hero stood, and bites quickly whoever is still there.</summary>
public sealed class Spider : EnemyUnit
{
    /// <summary>
    /// MarkSize is a width: Leap halves it to get the reach of the blow.
    /// </summary>
    const float MarkSize = 10, CrouchTime = 0.35f, FlightTime = 0.65f, JumpHeight = 7;

    static readonly Handle crushAttack = "Crush Attack";

    public static readonly Template Template =
        EnemyBody.Make("Spider", SpiderLook.Template, height: 3.4f, girth: 1.8f, () => new Spider { hasDeathAnimation = true });

    public void StompAttack() => Strike("Stomp");
    public void CrushAttack() => Strike("Crush");

    /// <summary>
    /// The attack lasts 0.35 + 0.65 + 0.05 = 1.05 seconds, a little longer than Leap, so that the
    /// blow at its end still falls within it.
    /// </summary>
    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this,
        new EnemyAttack("Stomp", StompAttack) { Move = "Stomp Attack" },
        new EnemyAttack("Crush", () => Attack(Leap()), CrouchTime + FlightTime + 0.05f));

    IEnumerator<Wait> Leap()
    {
        // Taken once: the mark, the jump and the final check must all mean the same spot.
        var target = HeroPosition;
        EnemyMark.Show(EnemyMark.Template, target, MarkSize, growTime: 0.15f, CrouchTime + FlightTime);
        Anim!.Set(EnemyAttack.WindUp, true);
        yield return Wait.Seconds(CrouchTime);
        JumpToLocation(target, JumpHeight, 1, FlightTime);
        yield return Wait.Seconds(FlightTime);
        Anim.Set(EnemyAttack.WindUp, false);
        Anim.Fire(crushAttack);
        // Half the mark and 0.5 more: 10 / 2 + 0.5 = 5.5. A hero 5.4 away from the spot is hit,
        // one at 5.5 is not.
        if (Vector3.Distance(HeroPosition, target) < MarkSize / 2 + 0.5f) CrushAttack();
    }
}
