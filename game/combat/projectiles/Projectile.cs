/// <summary>
/// A shot in flight: straight as a body that was pushed once, or homing, moved by itself. Whatever it touches ends it, unless it has ricochets left;
/// only a target within the mask of its hit is hurt.
/// </summary>
public sealed class Projectile : PoolableObject
{
    /// <summary>The shots of this device's hero and its followers.</summary>
    public const int PROJECTILE_LAYER = WorldLayers.OwnShots;

    /// <summary>The shots of other players' heroes and their followers.</summary>
    public const int ENEMY_PROJECTILE_LAYER = WorldLayers.OtherShots;

    /// <summary>How much room the shots of guns take on every side.</summary>
    public const float Thickness = 0.5f;

    const float RicochetRadius = 50;

    /// <summary>Nearer ones are those that it comes from.</summary>
    const float NearestRicochet = 3;

    /// <summary>Shots end at the very surface of what they hit; the flash stands a little before it.</summary>
    const float ImpactSetback = 0.5f;

    static readonly Collider?[] ricochetTargets = new Collider?[64];

    public Trail? trailRenderer;
    public ProjectileData data = null!;

    /// <summary>Spent: it touches nothing any more.</summary>
    public bool hasCollided;

    public Vector3 direction;
    public float speed;

    /// <summary>What is left of the hit after each ricochet.</summary>
    public float ricochetFallOff = 0.5f;

    /// <summary>What befalls those whom it hits.</summary>
    public UnitStatus status;

    public float statusTime;

    /// <summary>The impact also plays the sound of a shot whose time ran out.</summary>
    public bool impactOnTimeOut;

    /// <summary>A homing shot turns its nose to the target.</summary>
    public bool faceTarget;

    Body rb = null!;
    IDamageable? damagable;
    Routine? homingRoutine;

    public Damage Damage { get; private set; } = null!;
    public int RicochetCount { get; set; }

    /// <summary>Nothing stands there that would stop a shot.</summary>
    public static bool HasWay(Vector3 from, Vector3 to) =>
        !App.Physics.SweepSphere(from, Thickness, to - from, out _, Vector3.Distance(from, to), WarningLine.Cover);

    protected override void OnCreated()
    {
        rb = Get<Body>()!;
        trailRenderer = Get<Trail>();
    }

    /// <summary>Shows it, with nothing left of its last flight. It returns when its flight ends.</summary>
    public override void Activate()
    {
        damagable = null;
        RicochetCount = 0;
        Object.IsActive = true;
    }

    public void Fire(ProjectileData data, Damage damage, Vector3 direction, float speed)
    {
        (this.data, Damage, this.direction, this.speed) = (data, damage, direction, speed);
        hasCollided = false;
        Push(direction * speed);
        ReturnLater();
    }

    public void FireHoming(ProjectileData data, Damage damage, Place target, float speed, float homingTime, Vector3 offset)
    {
        CVLogger.Log($"{data.Id}: {damage.value} to {target.Position} at {speed}");
        (this.data, Damage, direction, this.speed) = (data, damage, Place.Forward, speed);
        hasCollided = false;
        rb.IsKinematic = true;
        homingRoutine?.Stop();
        ReturnLater();
        homingRoutine = StartRoutine(Follow(target, homingTime, offset));
        data.fireSFX?.PlaySound(Place.Position);
    }

    /// <summary>Turned away by a shield: it flies on and hurts nobody.</summary>
    public void Deflect(Vector3 direction, float speed)
    {
        hasCollided = true;
        Push(direction * speed);
    }

    /// <summary>Flies on to the nearest enemy with half the hit.</summary>
    public void Ricochet()
    {
        RicochetCount--;
        Fire(data, Damage.Mulitply(ricochetFallOff), GetDirectionToClosestEnemy(), speed);
    }

    /// <summary>The way that it flies already, when nobody is near.</summary>
    public Vector3 GetDirectionToClosestEnemy()
    {
        var found = App.Physics.Overlap(Place.Position, RicochetRadius, ricochetTargets, UnitManager.EnemyMask, withTriggers: true);
        var nearest = float.MaxValue;
        var way = direction;
        foreach (var enemy in ricochetTargets.AsSpan(0, found))
        {
            var aim = enemy!.Get<IDamageable>()?.centralBodyTransform ?? enemy.Place;
            var offset = aim.Position - Place.Position;
            var distance = offset.Length();
            if (distance <= NearestRicochet || distance > nearest) continue;
            (nearest, way) = (distance, offset / distance);
        }
        return way;
    }

    public override void ReturnToPool()
    {
        trailRenderer?.Clear();
        co?.Stop();
        homingRoutine?.Stop();
        base.ReturnToPool();
    }

    protected override void OnContactEnter(Collider other)
    {
        if (hasCollided) return;
        if (other.Get<IDamageable>() is { } target)
        {
            damagable = target;
            if (target.DamageTarget.IsWithin(Damage.damageTarget)) Hit(target);
        }
        if (data.stick) return;
        if (RicochetCount >= 1) Ricochet();
        else Impact();
    }

    void Hit(IDamageable target)
    {
        if (data.stick) StickTo(target);
        else
        {
            target.TakeDamage(Damage);
            if (status != UnitStatus.NONE) target.SetStatus(new StatusDamage(status, statusTime, Damage.value / 10, Damage.damageTarget));
        }
        data.hitSFX?.PlaySound(Place.Position);
    }

    void StickTo(IDamageable target)
    {
        homingRoutine?.Stop();
        hasCollided = true;
        rb.IsKinematic = true;
        var body = target.centralBodyTransform;
        Place.Position = body.Position + App.Chance.InSphere() * data.randomStickDistance;
        Object.SetParent(body.Object);
        this.PerformActionAfterDelay(Impact, data.explodeTimeAfterStick);
    }

    void Impact()
    {
        hasCollided = true;
        data.explodeSFX?.PlaySound(Place.Position);
        ProjectileData.Take(data.collision, Place.Position - Place.Forward * ImpactSetback, Quaternion.Identity);
        if (data.explosionDamage) damagable.OrNone()?.TakeDamage(Damage);
        if (impactOnTimeOut) data.timeoutSFX?.PlaySound(Place.Position);
        ReturnToPool();
    }

    void Push(Vector3 impulse)
    {
        rb.IsKinematic = false;
        rb.Velocity = default;
        rb.AddImpulse(impulse);
        Place.LookAt(Place.Position + impulse);
    }

    void ReturnLater()
    {
        co?.Stop();
        co = this.PerformActionAfterDelay(EndFlight, data.maxLifeTime);
    }

    /// <summary>A homing shot bursts when its time is up, a straight one is let go unseen.</summary>
    void EndFlight()
    {
        if (rb.IsKinematic && !hasCollided) Impact();
        else ReturnToPool();
    }

    /// <summary>Follows the target for the homing time, then keeps the last way.</summary>
    IEnumerator<Wait> Follow(Place target, float homingTime, Vector3 offset)
    {
        var isLocked = false;
        for (var time = 0f; !hasCollided; time += App.Time.Delta)
        {
            var isThere = target.Object.IsActiveInScene;
            if (!isLocked)
            {
                if (isThere) direction = Towards(target.Position + offset);
                isLocked = !isThere || time >= homingTime;
                if (isLocked) CVLogger.Log("CAP");
            }
            if (faceTarget && isThere) Place.LookAt(target.Position + offset);
            Place.Position += direction * speed * App.Time.Delta;
            yield return Wait.EndOfFrame;
        }
    }

    Vector3 Towards(Vector3 point)
    {
        var way = point - Place.Position;
        return way.LengthSquared() > 1e-10f ? Vector3.Normalize(way) : default;
    }
}
