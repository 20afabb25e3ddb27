/// <summary>A kind of shot: what flies, how fast, and what it does where it ends.</summary>
public sealed class ProjectileData : Definition
{
    /// <summary>Of a <see cref="Projectile"/>.</summary>
    public required Template projectile;

    /// <summary>Of a <see cref="MuzzleEffect"/>.</summary>
    public Template? muzzle;

    /// <summary>Of a <see cref="CollisionEffect"/>.</summary>
    public required Template collision;

    /// <summary>Multiplies the hit of whoever fires it.</summary>
    public int baseDamage = 1;

    public float speed;

    /// <summary>Seconds after which an unfinished shot is let go.</summary>
    public float maxLifeTime = 2;

    /// <summary>Sticks in what it meets first, and hurts later, if at all.</summary>
    public bool stick;

    /// <summary>Must be shorter than the life of the shot, which goes on meanwhile.</summary>
    public float explodeTimeAfterStick = 3;

    public float randomStickDistance;

    /// <summary>The impact deals the hit to the last target touched.</summary>
    public bool explosionDamage;

    public SoundData? fireSFX, explodeSFX, timeoutSFX, hitSFX;

    /// <summary>Fires a straight shot. The hit is changed on the way, so each shot wants one of its own.</summary>
    public Projectile Fire(Damage damage, Vector3 startPosition, Quaternion rotation, Vector3 direction, float speedMultiplier = 1, bool setLayer = false,
        int layer = Projectile.PROJECTILE_LAYER, int ricochetCount = 0)
    {
        var shot = Begin(startPosition, rotation);
        shot.Object.Layer = setLayer ? layer : projectile.Prototype.Layer;
        shot.RicochetCount = ricochetCount;
        shot.Fire(this, damage.Mulitply(baseDamage), direction, speed * speedMultiplier);
        return shot;
    }

    /// <summary>Fires a shot that follows a target for some seconds and then flies on straight.</summary>
    public Projectile FireHoming(Damage damage, Place target, Vector3 startPosition, Quaternion rotation, float speedMultiplier, float homingTime,
        Vector3 offset)
    {
        var shot = Begin(startPosition, rotation);
        shot.Object.Layer = projectile.Prototype.Layer;
        shot.FireHoming(this, damage.Mulitply(baseDamage), target, speed * speedMultiplier, homingTime, offset);
        return shot;
    }

    /// <summary>A shot of its own, out of sight and in no pool.</summary>
    public PoolableObject SpawnPoolable() => SpawnProjectile();

    public Projectile SpawnProjectile() => projectile.Create<Projectile>(new Vector3(0, 999, 0), Quaternion.Identity);

    Projectile Begin(Vector3 position, Quaternion rotation)
    {
        fireSFX?.PlaySound(position);
        if (muzzle is not null) Take(muzzle, position, rotation);
        return (Projectile)Take(projectile, position, rotation);
    }

    /// <summary>Placed first and shown then, so that nothing flashes up where it was last.</summary>
    internal static PoolableObject Take(Template template, Vector3 position, Quaternion rotation)
    {
        var taken = PoolManager.Instance.GetPooledObject(template);
        taken.SetPositionRotation(position, rotation);
        taken.Activate();
        return taken;
    }
}
