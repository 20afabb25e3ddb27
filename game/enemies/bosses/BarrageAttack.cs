/// <summary>
/// Strikes that come down around the hero, round after round. Each has its mark on the ground first, and the weaker the boss, the more there are.
/// </summary>
public sealed class BarrageAttack : BaseAttack
{
    const float ThrowHeight = 10, AimHeight = 0.1f;

    public Template warningFX = EnemyMark.Template;

    /// <summary>Of an <see cref="AreaDamage"/>.</summary>
    public required Template areaDamagePrefab;

    /// <summary>Flies from the boss to where the strike will land.</summary>
    public Template? throwObject;

    public float timeFromWarningToAttack = 1.8f, timeBetweenBarrages = 1;
    public int numberOfBarrages = 5, numberOfAttacksPerBarrage = 2;

    /// <summary>How far around the hero the strikes are scattered, and how far ahead of it the middle lies.</summary>
    public int barrageRandomRange = 20, barrageMagnitudeInPlayerDirection = 1;

    public float barrageAttackMultiplier = 1;

    /// <summary>They multiply the size of the zones, and that of the marks.</summary>
    public float barrageProjectileScale = 2.2f, warningScale = 9;

    public Ease throwEase = Ease.Linear;
    public SoundData? damageSFX;

    public override float Length => numberOfBarrages * timeBetweenBarrages;

    int StrikesPerRound => numberOfAttacksPerBarrage + (enemyUnit.currentHPPercentage < 0.7f ? 1 : 0) + (enemyUnit.currentHPPercentage < 0.3f ? 1 : 0);

    public override void Play(Action? onComplete = null) => StartRoutine(Run(onComplete));

    IEnumerator<Wait> Run(Action? onComplete)
    {
        for (var round = 0; round < numberOfBarrages; round++)
        {
            for (var strikes = StrikesPerRound; strikes > 0; strikes--) Strike();
            yield return Wait.Seconds(timeBetweenBarrages);
        }
        onComplete?.Invoke();
    }

    void Strike()
    {
        var point = Aim();
        EnemyMark.Show(warningFX, point, warningScale, growTime: 0.2f, timeFromWarningToAttack);
        if (throwObject is not null) Throw(throwObject, point);
        this.PerformActionAfterDelay(() => Land(point), timeFromWarningToAttack);
    }

    Vector3 Aim()
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return Place.Position with { Y = AimHeight };
        var way = hero.cc.Velocity with { Y = 0 };
        var lead = way.Length() > 1e-5f ? Vector3.Normalize(way) * barrageMagnitudeInPlayerDirection : default;
        return (hero.Place.Position + lead + App.Chance.OnSphere() * barrageRandomRange) with { Y = AimHeight };
    }

    void Throw(Template template, Vector3 point)
    {
        var thrown = template.Create(Place.Position);
        var size = thrown.Place.LocalScale;
        thrown.Place.LocalScale = default;
        thrown.Place.ScaleTo(size, 0.2f);
        thrown.Place.JumpTo(point, ThrowHeight, 1, timeFromWarningToAttack).Ease(throwEase).Then(thrown.Destroy);
    }

    void Land(Vector3 point)
    {
        var zone = areaDamagePrefab.Create<AreaDamage>(point, Quaternion.Identity);
        zone.Place.LocalScale *= barrageProjectileScale;
        zone.Initialise(enemyUnit.RollDamage().value * barrageAttackMultiplier, 0, 0, UnitStatus.NONE);
        damageSFX?.PlaySound(point);
        MainCameraManager.Instance.OrNone()?.ShakeCamera(0.3f, 2, 1);
    }
}
