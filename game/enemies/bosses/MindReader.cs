/// <summary>
/// A brain that floats. It appears beside the hero and sends thoughts after it, holds it fast with its eyes, and meditates behind a shield while the sky comes
/// down.
/// </summary>
public sealed class MindReader : CentralBoss
{
    const float VisitRange = 25, VanishTime = 0.7f, VisitTime = 2, StareTime = 1;

    static readonly Handle spawnFromSky = "Spawn From Sky", flyAway = "Fly Away", meditate = "Meditate", paralyze = "Telekinesis Paralyze Opponent";

    /// <summary>
    /// The first turn of the stare is of 0 degrees: the beams stand still for 1.4 seconds, a little
    /// longer than the 1.2 for which a LineLaser is a harmless thread. Then they go 200 degrees one
    /// way and 200 back.
    /// </summary>
    public static readonly Template Template = EnemyBody.Make("Mind Reader", MindReaderLook.Template, height: 8, girth: 2.4f,
        () => new MindReader { hasDeathAnimation = true, deathFXPrefab = MindReaderLook.Wreck },
        () =>
        [
            new BarrageAttack { areaDamagePrefab = BossZones.Thought, barrageRandomRange = 13, numberOfAttacksPerBarrage = 3,
                damageSFX = App.Definitions.Find<SoundData>("mind_strike") },
            new LaserAttack { laserBeamPrefab = Lasers.Stare, rotationList = [new(0, 1.4f), new(200, 4), new(-200, 4)], damageMultiplier = 0.35f },
            new ProjectileAttack { projectileData = App.Definitions.Find<ProjectileData>("mind_thought")! },
        ]);

    public MindReaderShield shield = null!;
    public SoundData? flyUpSFX, flyDownSFX;

    /// <summary>
    /// Undoes what FlyAnimation did to the collider, but leaves the UI as it is. Whoever calls this
    /// decides when that shows again.
    /// </summary>
    public void SpawnAnimation()
    {
        Anim!.Fire(spawnFromSky);
        UnitCollider!.IsEnabled = true;
        flyDownSFX?.PlaySound(Place.Position);
    }

    /// <summary>
    /// Without its collider from here on, until SpawnAnimation or Appear gives it back.
    /// </summary>
    public void FlyAnimation()
    {
        Anim!.Fire(flyAway);
        ShowUnitUI(false);
        UnitCollider!.IsEnabled = false;
        flyUpSFX?.PlaySound(Place.Position);
    }

    /// <summary>
    /// The UI is shown whether the meditation begins or ends.
    /// </summary>
    public void MeditateAnimation(bool on)
    {
        Anim!.Set(meditate, on);
        ShowUnitUI(true);
    }

    public void ParalyzeAnimation(bool on) => Anim!.Set(paralyze, on);

    /// <summary>
    /// The stare has StareTime to be seen before the laser attack starts with its own marks on the
    /// ground. EndStare is handed over to be called when the last turn is done.
    /// </summary>
    public void LaserBeam()
    {
        ShowUnitUI(false);
        GoToCentre();
        SpawnAnimation();
        ParalyzeAnimation(true);
        this.PerformActionAfterDelay(() => laserAttack.Play(EndStare), StareTime);
    }

    /// <summary>
    /// It comes down beside the hero at once, but the first shot waits for VisitTime, which gives
    /// the hero two seconds to get away.
    /// </summary>
    public void ProjectileAttack()
    {
        TeleportToPlayerTarget(VisitRange);
        FaceHero();
        this.PerformActionAfterDelay(() => projectileAttack.Play(), VisitTime);
    }

    /// <summary>
    /// The shield goes up together with the barrage and comes down in EndMeditation, when the
    /// barrage reports that it is done.
    /// </summary>
    public void BarrageAttack()
    {
        MeditateAnimation(true);
        shield.Use();
        barrageAttack.Play(EndMeditation);
    }

    /// <summary>Without a shield, whatever the last life ended with.</summary>
    public override void OnSpawn()
    {
        base.OnSpawn();
        // SwitchOff and not Finish, so that no sound of a breaking shield is heard at the start of
        // a life.
        shield.SwitchOff();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Made once and hung on the central body, so it moves with the boss. Each meditation uses
        // the same shield again.
        shield = MindReaderShield.Template.Create(centralBodyTransform.Object).Get<MindReaderShield>()!;
        flyUpSFX = App.Definitions.Find<SoundData>("mind_up");
        flyDownSFX = App.Definitions.Find<SoundData>("mind_down");
    }

    /// <summary>
    /// The lengths have to cover the delays before the attacks proper. The stare takes 1 + (1 + 1.4
    /// + 4 + 4) = 11.4 seconds, the volley 0.7 + 2 + 3 * 1.5 = 7.2. Each After puts right what its
    /// attack may leave behind when it is cut short.
    /// </summary>
    protected override Hunt Fight(BehaviourGraph graph) => new(graph, this,
        new EnemyAttack("Laser", LaserBeam, StareTime + laserAttack.Length) { After = BreakStare },
        new EnemyAttack("Barrage", BarrageAttack, barrageAttack.Length) { After = BreakMeditation },
        new EnemyAttack("Volley", () => Attack(Visit()), VanishTime + VisitTime + projectileAttack.Length) { After = Appear });

    /// <summary>Up and away, and down again beside the hero.</summary>
    IEnumerator<Wait> Visit()
    {
        // ProjectileAttack moves the boss, so it has to come after the wait, when the boss has
        // flown up, and before SpawnAnimation, which plays where the boss then stands.
        FlyAnimation();
        yield return Wait.Seconds(VanishTime);
        ProjectileAttack();
        SpawnAnimation();
        ShowUnitUI(true);
    }

    void EndStare()
    {
        ParalyzeAnimation(false);
        ShowUnitUI(false);
    }

    void EndMeditation()
    {
        MeditateAnimation(false);
        shield.Finish();
    }

    /// <summary>
    /// Other than EndStare, which only ends the pose, this brings back the UI and ends the stay in
    /// the centre that GoToCentre began.
    /// </summary>
    void BreakStare()
    {
        ParalyzeAnimation(false);
        ShowUnitUI(true);
        Land();
    }

    void BreakMeditation()
    {
        MeditateAnimation(false);
        // After a full barrage EndMeditation has already taken the shield down. Asking first keeps
        // its sound from playing twice.
        if (shield.IsUp) shield.Finish();
    }

    void Appear()
    {
        ShowUnitUI(true);
        // A visit broken off during VanishTime leaves the collider off. It comes back only for a
        // living boss, so that a dead one does not stand in the way of anything.
        if (CurrentHp > 0) UnitCollider!.IsEnabled = true;
    }
}
