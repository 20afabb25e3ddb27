/// <summary>Hops to a good distance and takes aim: a line on the ground follows the hero, stops, and a moment later the shot comes along it.</summary>
public sealed class PeaShooter() : Shooter("Shot")
{
    /// <summary>From the first sight of the line to the shot.</summary>
    const float ShotTime = 2.25f;

    static readonly Handle projectileAttack = "Projectile Attack";

    public static readonly Template Template = Make("Pea Shooter", PeaShooterLook.Template);
    public static readonly Template Frost = Make("Frost Pea Shooter", PeaShooterLook.Frost);
    public static readonly Template Fire = Make("Fire Pea Shooter", PeaShooterLook.Fire);

    public Template warningLine = WarningLine.Template;
    /// <summary>
    /// Null while no line is shown; OnFrame and RemoveLine go by that.
    /// </summary>
    public WarningLine? warningLineInstance;

    /// <summary>Seconds from the beginning of its movement until it spits.</summary>
    public float projectileAnimationDelay = 0.25f;

    /// <summary>
    /// Kept so that KillUnit can stop a shot under way and OnFrame can see when it is over.
    /// </summary>
    public Routine? projectileRoutine;

    /// <summary>
    /// Damage is rolled here, before the aiming begins, and carried through the routine to the
    /// shot.
    /// </summary>
    public override void RangeAttack() => projectileRoutine = Attack(Shoot(Roll("Shot")));

    public void ProjectileAnimation() => Anim!.Fire(projectileAttack);

    /// <summary>
    /// Stopping the routine keeps a dead shooter from firing the shot it was still aiming.
    /// </summary>
    public override void KillUnit()
    {
        base.KillUnit();
        projectileRoutine?.Stop();
        RemoveLine();
    }

    public override void Clean()
    {
        RemoveLine();
        base.Clean();
    }

    /// <summary>
    /// ShotTime is the sum of the line's trackingTime and hideDelay and of
    /// projectileAnimationDelay: 1 + 1 + 0.25 = 2.25 seconds. Whoever changes one of them must
    /// change it too.
    /// </summary>
    protected override void Behave(BehaviourGraph graph) =>
        new Hunt(graph, this, new EnemyAttack("Shot", RangeAttack, ShotTime) { WantsFreeLine = true });

    protected override void OnFrame()
    {
        if (warningLineInstance is null) return;
        Anim!.Set(EnemyAttack.WindUp, warningLineInstance.IsAiming);
        // Once the line stands still the body must stop turning after the hero as well, so the
        // target is cleared in each frame until the line is gone.
        if (!warningLineInstance.isTracking) locomotion!.lookTarget = null;
        if (projectileRoutine!.IsOver) RemoveLine();
    }

    IEnumerator<Wait> Shoot(Damage damage)
    {
        // A line left from an earlier shot goes first, since the field can hold just one and the
        // old object would be lost to RemoveLine.
        RemoveLine();
        var line = warningLineInstance = warningLine.Create(Object).Get<WarningLine>()!;
        line.Place.LocalPosition = new(0, 0.1f, 0);
        // Waits until Show has ended. Without a hero this is skipped, and the shot goes wherever
        // the new line happens to point.
        if (HeroManager.localHero.OrNone() is { } hero) yield return Wait.For(line.StartRoutine(line.Show(hero.Place)));
        ProjectileAnimation();
        yield return Wait.Seconds(projectileAnimationDelay);
        // The direction comes from the line and not from the hero, so the shot keeps to what was
        // shown. The line destroys itself 1 second after Show, which leaves room for the delay of
        // 0.25.
        FireProjectile(line.Place.Forward, damage);
    }

    static Template Make(string name, Template look) =>
        EnemyBody.Make(name, look, height: 4.4f, girth: 1.5f, () => new PeaShooter { hasDeathAnimation = true });

    void RemoveLine()
    {
        if (warningLineInstance is null) return;
        warningLineInstance.Object.Destroy();
        warningLineInstance = null;
        Anim!.Set(EnemyAttack.WindUp, false);
    }
}
