/// <summary>What can be seen of something much larger below. Its arms come up everywhere, and its beams sweep the room.</summary>
public sealed class Tentacle : CentralBoss
{
    /// <summary>
    /// The beams stand for 1.4 seconds, longer than their 1.2 harmless ones, then turn 150 degrees
    /// one way and 300 back, which ends 150 on the other side of the start. The way back is faster:
    /// 50 degrees a second against about 43.
    /// </summary>
    public static readonly Template Template = EnemyBody.Make("Tentacle", TentacleLook.Template, height: 11, girth: 3.2f,
        () => new Tentacle { hasDeathAnimation = true, deathFXPrefab = TentacleLook.Wreck, ProjectileAnimationString = "Projectile Attack" },
        () =>
        [
            new BarrageAttack { areaDamagePrefab = BossZones.Arm, barrageRandomRange = 12, damageSFX = App.Definitions.Find<SoundData>("tentacle_arm") },
            new LaserAttack { laserBeamPrefab = Lasers.Deep, rotationList = [new(0, 1.4f), new(150, 3.5f), new(-300, 6)], damageMultiplier = 0.35f },
            new ProjectileAttack { projectileData = App.Definitions.Find<ProjectileData>("tentacle_ink")!, numberOfProjectiles = 4 },
        ]);

    public void BarrageAttack() => barrageAttack.Play();
    public void ProjectileAttack() => projectileAttack.Play();

    /// <summary>
    /// It has to be in the centre before the attack plays. Land, which Fight gives as After, is the
    /// way back from there.
    /// </summary>
    public void LaserAttack()
    {
        GoToCentre();
        laserAttack.Play();
    }

    /// <summary>
    /// The laser takes 1 + 1.4 + 3.5 + 6 = 11.9 seconds and the volley 4 * 1.5 = 6. Only the laser
    /// moves the boss, so only it has something to undo.
    /// </summary>
    protected override Hunt Fight(BehaviourGraph graph) => new(graph, this,
        new EnemyAttack("Laser", LaserAttack, laserAttack.Length) { After = Land },
        new EnemyAttack("Barrage", BarrageAttack, barrageAttack.Length),
        new EnemyAttack("Volley", ProjectileAttack, projectileAttack.Length));
}
