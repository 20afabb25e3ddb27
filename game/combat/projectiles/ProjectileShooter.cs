/// <summary>
/// The gun of drones and turrets: every few seconds it takes the nearest target in range, and it fires all the while. Its shots hit as its owner does.
/// </summary>
public class ProjectileShooter : Component
{
    /// <summary>Only layers whose colliders belong to units, and to what is shot at like them.</summary>
    public int ray_layer_mask = UnitManager.EnemyMask;

    public bool IsActive;

    /// <summary>The muzzles, used in turn.</summary>
    public List<Place> firePositionList = [];

    public Place gunTransform = null!;
    public Place? currentTarget;
    public int targetRange = 40;
    public ProjectileData projectile = null!;
    public Collider? targetCollider, currentTargetCollider;
    public float findingTime = 2;
    public float timer = 1.8f;
    public float shootingTimer = 0.4f;
    public float AttacksPerSecond = 2;
    public float DamageMultiplier = 1;
    public int firePositionIndex;
    public HeroUnit? owner;

    /// <summary>A shot has left it.</summary>
    public event Action? E_Fired;

    readonly Collider?[] inRangeEnemies = new Collider?[3];

    public virtual float FinalAttacksPerSecond => AttacksPerSecond;
    public virtual float FinalRange => targetRange;
    public float ShootingTime => 1 / FinalAttacksPerSecond;

    public void Initialise(HeroUnit owner) => this.owner = owner;
    public void SetActive(bool isActive) => IsActive = isActive;

    /// <summary>The gun spins up.</summary>
    protected override void OnCreated()
    {
        gunTransform.TurnBy(new(0, 720, 15), 2);
        Place.PunchScale(new(0, 0.3f, 0), 1, vibrato: 5);
    }

    protected override void OnFrame()
    {
        if (!IsActive) return;
        // Whoever was hidden or switched off since the last search is no target any more.
        if (currentTargetCollider is { IsOn: false }) LoseTarget();
        if (currentTarget is not null) gunTransform.LookAt(currentTarget.Position);
        timer += App.Time.Delta;
        if (timer >= findingTime)
        {
            FindTarget();
            timer = 0;
        }
        shootingTimer += App.Time.Delta;
        if (owner is { heroStats: not null, CurrentHealth: not 0 } && shootingTimer >= ShootingTime) Fire(owner);
    }

    void FindTarget()
    {
        var found = App.Physics.Overlap(Place.Position, FinalRange, inRangeEnemies, ray_layer_mask);
        targetCollider = null;
        var nearest = float.MaxValue;
        foreach (var enemy in inRangeEnemies.AsSpan(0, found))
        {
            var distance = Vector3.DistanceSquared(enemy!.Place.Position, Place.Position);
            if (distance < nearest) (nearest, targetCollider) = (distance, enemy);
        }
        if (targetCollider is null) LoseTarget();
        else if (targetCollider != currentTargetCollider)
        {
            currentTargetCollider = targetCollider;
            currentTarget = targetCollider.Get<IDamageable>()!.centralBodyTransform;
        }
    }

    void LoseTarget()
    {
        currentTarget = null;
        currentTargetCollider = null;
        gunTransform.LocalRotation = Quaternion.Identity;
    }

    void Fire(HeroUnit owner)
    {
        if (currentTarget is not null)
        {
            var muzzle = firePositionList[firePositionIndex].Position;
            var layer = owner == HeroManager.localHero ? Projectile.PROJECTILE_LAYER : Projectile.ENEMY_PROJECTILE_LAYER;
            var hit = owner.RollDamage(1, DamageTarget.ENEMY).Mulitply(DamageMultiplier);
            projectile.Fire(hit, muzzle, gunTransform.Rotation, currentTarget.Position - muzzle, 1, setLayer: true, layer);
            E_Fired.Raise();
        }
        shootingTimer = 0;
        firePositionIndex = (firePositionIndex + 1) % firePositionList.Count;
    }
}
