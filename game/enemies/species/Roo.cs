/// <summary>Leaps at the hero from afar, comes down on it, and boxes.</summary>
public sealed class Roo : EnemyUnit
{
    const float ChargeTime = 0.2f;

    static readonly Handle biteAttack = "Bite Attack";

    public static readonly Template Template = EnemyBody.Make("Roo", RooLook.Template, height: 5, girth: 1.5f, () => new Roo { hasDeathAnimation = true });

    /// <summary>
    /// Fires its own animation, which is why the "Bite" attack in Behave has no Move while the
    /// other two have one.
    /// </summary>
    public void BiteAttack()
    {
        Anim!.Fire(biteAttack);
        Strike("Bite");
    }

    public void CrushAttack() => Strike("Crush");
    /// <summary>
    /// HeroPosition is read once, at the start, so a hero who moves on can get out of the way.
    /// ChargeTime is also the length of the attack in Behave; the two must stay equal.
    /// </summary>
    public void ChargeAttack() => ChargeToLocation(HeroPosition, ChargeTime);

    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this,
        new EnemyAttack("Crush", CrushAttack) { Move = "Crush Attack" },
        new EnemyAttack("Bite", BiteAttack),
        new EnemyAttack("Charge", ChargeAttack, ChargeTime) { Move = "Charge Attack" });
}
