using Corvane;

/// <summary>A kind of shot: what flies, how fast, and what it does where it ends.</summary>
public sealed class ProjectileData : Definition
{
    public Template projectile = null!;
    public float speed;

    public Projectile Fire(Damage damage, Vector3 startPosition, Quaternion rotation, Vector3 direction, float speedMultiplier = 1, bool setLayer = false, int layer = 11, int ricochetCount = 0) =>
        throw new NotImplementedException();

    public Projectile FireHoming(Damage damage, Place target, Vector3 startPosition, Quaternion rotation, float speedMultiplier, float homingTime, Vector3 offset) =>
        throw new NotImplementedException();
}
