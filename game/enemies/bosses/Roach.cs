/// <summary>The mother of them all. Her brood hunts the hero while she rests, and none of it survives her.</summary>
public sealed class Roach : Boss
{
    /// <summary>
    /// Rounds times Litter is 12 young asked for in one brood, three at a time.
    /// </summary>
    const int Rounds = 4, Litter = 3;
    const float TimeBetweenRounds = 3, ClawTime = 0.8f, ClawDistance = 8;

    static readonly Handle spawnBug = "Spawn bug from mouth", claw = "Claw Attack", mouth = "Mouth";

    public static readonly Template Template = EnemyBody.Make("Roach", RoachLook.Template, height: 7, girth: 3.4f,
        () => new Roach { hasDeathAnimation = true, deathFXPrefab = RoachLook.Wreck },
        () => [new BarrageAttack { areaDamagePrefab = BossZones.Goo, throwObject = BossZones.Egg, barrageRandomRange = 14,
            damageSFX = App.Definitions.Find<SoundData>("roach_egg") }]);

    /// <summary>
    /// What the claw leaves on the ground, ClawDistance ahead of her.
    /// </summary>
    public Template clawAreaDamage = BossZones.Claw;
    public BarrageAttack barrageAttack = null!;

    /// <summary>At the mouth.</summary>
    public Place bugSpawnPosition = null!;

    public void SpawnBugs() => Attack(Spit());

    /// <summary>
    /// The place is worked out when the delay is over and not when the claw is raised, so the blow
    /// falls in front of wherever she looks after 0.8 seconds.
    /// </summary>
    public void ClawAttack()
    {
        Anim!.Fire(claw);
        this.PerformActionAfterDelay(() => Leave(clawAreaDamage, Place.Position + Place.Forward * ClawDistance, "Claw"), ClawTime);
    }

    public void BarrageAttack() => barrageAttack.Play();

    /// <summary>
    /// Her own death is dealt with first, then every other enemy is told to die, whether it hatched
    /// from her or not.
    /// </summary>
    public override void KillUnit()
    {
        base.KillUnit();
        UnitManager.Instance.KillAllEnemies();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        barrageAttack = Get<BarrageAttack>()!;
        // The holder belongs to the mouth of the model, so the young come out where the mouth is
        // at that moment of the animation.
        bugSpawnPosition = unitRenderer!.Holder(mouth).Place;
    }

    /// <summary>
    /// A brood takes 4 * 3 = 12 seconds, exactly the waits in Spit. The claw gets 0.1 seconds more
    /// than its delay, so that the blow falls before the attack is over.
    /// </summary>
    protected override Hunt Fight(BehaviourGraph graph) => new(graph, this,
        new EnemyAttack("Brood", SpawnBugs, Rounds * TimeBetweenRounds),
        new EnemyAttack("Barrage", BarrageAttack, barrageAttack.Length),
        new EnemyAttack("Claw", ClawAttack, ClawTime + 0.1f));

    IEnumerator<Wait> Spit()
    {
        for (var round = 0; round < Rounds; round++)
        {
            // Each round winds up anew for three seconds, which is the hero's warning, and only
            // then spits. The last litter therefore comes right at the end of the attack.
            Anim!.Set(EnemyAttack.WindUp, true);
            yield return Wait.Seconds(TimeBetweenRounds);
            Anim.Set(EnemyAttack.WindUp, false);
            Anim.Fire(spawnBug);
            data!.attacks["Brood"].throwSFX?.PlaySound(Place.Position);
            // All of a litter start from the same point at the mouth. spawnCaller is handed on to
            // each of them.
            for (var baby = 0; baby < Litter; baby++)
                UnitManager.Instance.TrySpawnUnit(1, Enemies.BABY_ROACH, EnemyRarity.Basic, EnemyRank.Minion, bugSpawnPosition.Position, spawnCaller, 1);
        }
    }
}
