/// <summary>The pet marks enemies, and sends each a shot that climbs first and then finds it.</summary>
public sealed class ClusterCannon : TargetSelectAbility
{
    static readonly Handle shoots = "Projectile Attack";

    public static readonly Template Template = Make("Cluster Cannon", () => new ClusterCannon
    {
        networkSync = false, targetRadius = 10, damageTarget = DamageTarget.ENEMY, projectileData = App.Definitions.Find<ProjectileData>("cluster_shot")!,
        initialSFX = Sound("ability_aim"),
    });

    public ProjectileData projectileData = null!;
    /// <summary>Of a shot that has found its enemy, and a factor on that of one that climbs.</summary>
    public float projectileSpeed = 60;

    public float timeBetweenShots = 0.5f;

    /// <summary>Seconds for which a shot climbs.</summary>
    public float homingDelay = 2;

    protected override void Strike(Vector3 aim, int count) =>
        Pet.OfLocalPlayer?.CarryOut(pet => Shoot(pet, aim, Array.ConvertAll(inRangeEnemies, EnemyOf)), staysWithHero: true);

    IEnumerator<Wait> Shoot(Pet pet, Vector3 aim, Unit?[] enemies)
    {
        pet.Anim!.Set(shoots, true);
        for (var i = 0; i < Math.Min(Quantity, enemies.Length); i++)
        {
            if (enemies[i] is not { IsOn: true } enemy) continue;
            pet.Place.TurnTowards(aim, 0.1f);
            var shot = projectileData.Fire(RollHit(data.damageMultiplier), pet.Place.Position + new Vector3(0, 3, 0), Quaternion.Identity, Vector3.UnitY,
                projectileSpeed);
            var prey = new Held<Unit>(enemy);
            pet.PerformActionAfterDelay(() => Chase(shot, prey), homingDelay);
            yield return Wait.Seconds(timeBetweenShots);
        }
    }

    /// <summary>Whoever has died meanwhile is not chased into its next life.</summary>
    void Chase(Projectile shot, Held<Unit> prey)
    {
        if (!shot.IsOn || prey.Value is not { IsOn: true } enemy) return;
        shot.FireHoming(projectileData, RollHit(data.damageMultiplier), enemy.centralBodyTransform, projectileSpeed, 1, default);
    }
}
