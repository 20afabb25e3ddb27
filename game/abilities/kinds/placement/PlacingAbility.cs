/// <summary>Puts something down that stands for a while. There is one at a time, and it goes with its hero and with the ability.</summary>
public abstract class PlacingAbility : TargetAbility
{
    /// <summary>What is put down, and what is seen when it comes and goes.</summary>
    public Template turrentObject = null!, spawnPS = puff;

    public float Duration = 8;

    static readonly Template puff = new("Turret Puff", () => new SceneObject("Puff", Effects.SmokePuff(4, Color.White.WithAlpha(0.8f)).AndEnd()));

    SceneObject? spawnedTurret;
    Routine? destroyRoutine;

    protected PlacingAbility() =>
        (networkSync, initialSFX, releaseSFX, finishSFX, animationData) =
            (false, Sound("ability_aim"), Sound("turret_up"), Sound("turret_down"), AbilityMoves.Call);

    protected virtual float Lasts => Duration;

    /// <summary>It stands: sets it to work.</summary>
    protected abstract void Begin(SceneObject placed);

    protected override void Strike(Vector3 aim, int count)
    {
        OnTimerFinished();
        HeroUnit.SE_PlayerDied += OnHeroDied;
        Shake(0.4f, 2, 1);
        spawnedTurret = turrentObject.Create(aim, Quaternion.Identity);
        spawnPS.Create(aim);
        Begin(spawnedTurret);
        destroyRoutine = this.PerformActionAfterDelay(OnTimerFinished, Lasts);
    }

    protected override void OnDestroyed() => OnTimerFinished();

    void OnHeroDied(HeroUnit hero, bool isLocalPlayer)
    {
        if (hero == owner) OnTimerFinished();
    }

    void OnTimerFinished()
    {
        HeroUnit.SE_PlayerDied -= OnHeroDied;
        destroyRoutine?.Stop();
        if (!spawnedTurret.Exists()) return;
        spawnPS.Create(spawnedTurret.Place.Position);
        finishSFX?.PlaySound(spawnedTurret.Place.Position);
        spawnedTurret.Destroy();
    }
}
