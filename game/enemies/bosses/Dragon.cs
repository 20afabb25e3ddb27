/// <summary>Never lands. It breathes fire all around itself, spits it after the hero, and leaves a whirlwind where it shoots up into the air.</summary>
public sealed class Dragon : CentralBoss
{
    /// <summary>
    /// The size is the width of the mark, twice the radius of 13 that BossZones.Tornado has; the
    /// two belong together.
    /// </summary>
    const float TornadoSize = 26, TornadoWarning = 1.2f, Rise = 10, RiseTime = 1, FallTime = 0.5f;

    static readonly Handle flyIdle = "Fly Idle", flyDashUp = "Fly Dash Up";

    public static readonly Template Template = EnemyBody.Make("Dragon", DragonLook.Template, height: 8.5f, girth: 3,
        () => new Dragon { hasDeathAnimation = true, deathFXPrefab = DragonLook.Wreck, ProjectileAnimationString = "Projectile Attack" },
        () =>
        [
            new BarrageAttack { areaDamagePrefab = BossZones.Fireball, throwObject = BossZones.Meteor, barrageRandomRange = 15,
                damageSFX = App.Definitions.Find<SoundData>("dragon_meteor") },
            new LaserAttack { laserBeamPrefab = Lasers.Fire, rotationList = [new(240, 4.5f), new(-240, 4.5f)], damageMultiplier = 0.35f },
            new ProjectileAttack { projectileData = App.Definitions.Find<ProjectileData>("dragon_fire")! },
        ]);

    public Template flyTorndaoFX = BossZones.Tornado, warningFX = EnemyMark.Template;

    /// <summary>
    /// Decides whether OnSpawn looks for the middle of a boss room. If not, the middle is where the
    /// dragon stands at the end of the frame.
    /// </summary>
    protected override bool IsInRun => BattleManager.InRift;

    public void BarrageAttack() => barrageAttack.Play();
    public void ProjectileAttack() => projectileAttack.Play();
    public void FlyTornado() => Attack(Tornado());

    public void LaserBeam()
    {
        GoToCentre();
        Anim!.Set(flyIdle, true);
        laserAttack.Play(() => Anim!.Set(flyIdle, false));
    }

    /// <summary>
    /// The tornado is given 1.2 + 1 = 2.2, and the rise runs from 1.2 to 2.2, so it is complete
    /// when that time is up. The routine itself is through at 1.7.
    /// </summary>
    protected override Hunt Fight(BehaviourGraph graph) => new(graph, this,
        new EnemyAttack("Laser", LaserBeam, laserAttack.Length) { After = EndLaser },
        new EnemyAttack("Barrage", BarrageAttack, barrageAttack.Length),
        new EnemyAttack("Tornado", FlyTornado, TornadoWarning + 1) { After = ComeDown },
        new EnemyAttack("Volley", ProjectileAttack, projectileAttack.Length));

    IEnumerator<Wait> Tornado()
    {
        EnemyMark.Show(warningFX, Place.Position, TornadoSize, growTime: 0.2f, TornadoWarning);
        yield return Wait.Seconds(TornadoWarning);
        // The agent has to let go before the body is moved upwards, or the two would both steer
        // it.
        SetAgentState(false);
        Anim!.Set(flyDashUp, true);
        Place.MoveBy(new(0, Rise, 0), RiseTime);
        // The dragon is already on its way up, so the height is set to 0 to keep the whirlwind on
        // the floor.
        Leave(flyTorndaoFX, Place.Position with { Y = 0 }, "Tornado");
        yield return Wait.Seconds(0.5f);
        Anim.Set(flyDashUp, false);
    }

    void EndLaser()
    {
        Anim!.Set(flyIdle, false);
        Land();
    }

    void ComeDown()
    {
        Anim!.Set(flyDashUp, false);
        if (!Object.IsActiveInScene) return;
        App.Ground.TryNearest(Place.Position, out var ground);
        // The agent takes over only after the fall, when the body is on the ground again.
        Place.MoveTo(ground, FallTime).Then(Land);
    }
}
