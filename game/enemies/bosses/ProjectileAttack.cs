/// <summary>A volley of shots, one after the other, that follow the hero for a while or are aimed at where it goes.</summary>
public sealed class ProjectileAttack : BaseAttack
{
    const float Pause = 1.5f, HomingTime = 3, HomingHeight = 5;

    public required ProjectileData projectileData;

    /// <summary>Where aimed shots leave; without it the boss itself.</summary>
    public Place? projectileSpawnTransform;

    public int numberOfProjectiles = 3;
    public bool isHoming = true;

    /// <summary>How far ahead of a running hero aimed shots go.</summary>
    public float leadPower;

    public DamageTarget damageTarget = DamageTarget.PLAYER;

    /// <summary>What homing shots make for, beside the middle of the hero.</summary>
    public Vector3 projectileOffset;

    public override float Length => numberOfProjectiles * Pause;

    public override void Play(Action? onComplete = null) => StartRoutine(Run(onComplete));

    IEnumerator<Wait> Run(Action? onComplete)
    {
        for (var shots = 0; shots < numberOfProjectiles; shots++)
        {
            if (HeroManager.localHero.OrNone() is { } hero) Shoot(hero);
            yield return Wait.Seconds(Pause);
        }
        onComplete?.Invoke();
    }

    void Shoot(HeroUnit hero)
    {
        enemyUnit.FaceHero();
        enemyUnit.Anim?.Fire(enemyUnit.ProjectileAnimationHash);
        var hit = new Damage(enemyUnit.RollDamage().value, damageTarget);
        if (isHoming)
        {
            projectileData.FireHoming(hit, hero.centralBodyTransform, Place.Position + new Vector3(0, HomingHeight, 0), Quaternion.Identity, 1, HomingTime,
                projectileOffset);
            return;
        }
        var start = (projectileSpawnTransform ?? enemyUnit.centralBodyTransform).Position;
        var way = hero.cc.Velocity;
        var lead = way.Length() > 1e-5f ? Vector3.Normalize(way) * leadPower : default;
        projectileData.Fire(hit, start, Quaternion.Identity, hero.Place.Position + lead - start);
    }
}
