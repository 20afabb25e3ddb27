/// <summary>A walking rock. It beats with both fists, and jumps at the hero: where the mark is, the ground bursts.</summary>
public sealed class Golem : Boss
{
    /// <summary>
    /// SlamTime is the sum of the waits in Slam, 0.5 + 0.3 + 0.2 + 0.3 + 0.3 + 0.8 = 2.4, and it
    /// also times the mark on the ground. Change a wait and this has to change with it, or the mark
    /// and the burst fall apart.
    /// </summary>
    const float PunchDistance = 8, SlamSize = 16, SlamTime = 2.4f;

    static readonly Handle doublePunchHash = "Double Punch Attack", castSpell = "Cast Spell", jump = "Jump", hitGround = "Hit Ground Attack";

    public static readonly Template Template = EnemyBody.Make("Golem", GolemLook.Template, height: 10.5f, girth: 3.4f,
        () => new Golem { hasDeathAnimation = true, deathFXPrefab = GolemLook.Wreck },
        () => [new BarrageAttack { areaDamagePrefab = BossZones.Boulder, throwObject = GolemLook.Boulder, barrageRandomRange = 14,
            damageSFX = App.Definitions.Find<SoundData>("golem_boulder") }]);

    public Template slamFX = BossZones.Slam, punchAreaDamage = BossZones.Punch, warningFX = EnemyMark.Template;

    /// <summary>Where the ground will burst.</summary>
    public Vector3 rangeAttackPosition1;

    /// <summary>
    /// Null until OnCreated has found it. Fight reads its Length, so the graph can only be built
    /// after that.
    /// </summary>
    public BarrageAttack barrageAttack = null!;

    protected override bool CanBeStunned => true;

    public void DoublePunchAnimation() => Anim!.Fire(doublePunchHash);
    /// <summary>
    /// Place and direction are read at the call, so the second fist of a double punch lands 8 ahead
    /// of wherever the golem stands and looks by then.
    /// </summary>
    public void PunchAttack() => Leave(punchAreaDamage, Place.Position + Place.Forward * PunchDistance, "Punch");
    public void SlamAttack() => Attack(Slam());

    public void BarrageAttack()
    {
        Anim!.Fire(castSpell);
        barrageAttack.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        barrageAttack = Get<BarrageAttack>()!;
    }

    /// <summary>
    /// After clears isInvunerable because a slam that is broken off in mid-jump never comes to its
    /// own line that does so, and the golem would stay unhurt for good.
    /// </summary>
    protected override Hunt Fight(BehaviourGraph graph) => new(graph, this,
        new EnemyAttack("Barrage", BarrageAttack, barrageAttack.Length),
        new EnemyAttack("Slam", SlamAttack, SlamTime) { After = () => isInvunerable = false },
        new EnemyAttack("Punch", () => Attack(Punch()), 0.9f));

    /// <summary>
    /// The fists come down 0.2 and 0.6 seconds after the start, which leaves 0.3 of the 0.9 seconds
    /// given in Fight for the animation to run out.
    /// </summary>
    IEnumerator<Wait> Punch()
    {
        DoublePunchAnimation();
        yield return Wait.Seconds(0.2f);
        PunchAttack();
        yield return Wait.Seconds(0.4f);
        PunchAttack();
    }

    IEnumerator<Wait> Slam()
    {
        FaceHero();
        // The spot is taken once, before the jump. The mark here and the burst at the end both use
        // it, so a hero who leaves the mark in time is not where the ground bursts.
        var target = rangeAttackPosition1 = HeroPosition with { Y = 0.1f };
        EnemyMark.Show(warningFX, target, SlamSize, growTime: 0.2f, SlamTime);
        yield return Wait.Seconds(0.5f);
        Anim!.Fire(jump);
        yield return Wait.Seconds(0.3f);
        // Nothing hurts the golem from 0.8 to 1.6 seconds into the slam, that is for 0.2 + 0.3 +
        // 0.3 = 0.8 seconds from take-off.
        isInvunerable = true;
        JumpToLocation(HeroPosition, 10, 1, 0.8f);
        yield return Wait.Seconds(0.2f);
        Anim.Fire(hitGround);
        yield return Wait.Seconds(0.3f);
        data!.attacks["Slam"].throwSFX?.PlaySound();
        yield return Wait.Seconds(0.3f);
        isInvunerable = false;
        yield return Wait.Seconds(0.8f);
        Leave(slamFX, target, "Slam");
    }
}
