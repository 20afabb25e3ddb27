using System.Buffers;

/// <summary>
/// Hits everything in a sphere at once, with the full damage up to its edge. All targets get the same record of the hit, so that what one makes of it counts
/// for those after it.
/// The delayed forms run on a host: when it is hidden first, the blast never happens.
/// </summary>
public static class Explosion
{
    const int MostTargets = 128;

    public static void ExplosionDamage(DamageTarget target, float radius, Damage damage, Vector3 position) =>
        Blast(target, radius, damage, position, null);

    public static void ExplosionDamageAndStatus(DamageTarget target, float radius, Damage damage, Vector3 position, UnitStatus status, float statusTime,
        float statusChance, float statusDamagePerSecond) =>
        Blast(target, radius, damage, position, hit => GiveStatus(hit, target, status, statusTime, statusChance, statusDamagePerSecond));

    /// <summary>Knocks the targets away from the middle.</summary>
    public static void ExplosionDamageAndForce(DamageTarget target, Vector3 position, float radius, Damage damage, float verticalPower, float time,
        float power) =>
        Blast(target, radius, damage, position, hit => KnockAway(hit, position, verticalPower, time, power));

    public static void ExplosionDamageForceAndStatus(DamageTarget target, Vector3 position, float radius, Damage damage, float verticalPower, float time,
        float power,
        UnitStatus status, float statusTime, float statusChance, float statusDamagePerSecond) =>
        Blast(target, radius, damage, position, hit =>
        {
            GiveStatus(hit, target, status, statusTime, statusChance, statusDamagePerSecond);
            KnockAway(hit, position, verticalPower, time, power);
        });

    /// <summary>Pulls the targets to the middle.</summary>
    public static void ExplosionDamageJumpAndStatus(DamageTarget target, Vector3 position, float radius, Damage damage, float verticalPower, int numberOfJumps,
        float time, UnitStatus status, int statusTime, float statusChance, float statusDamagePerSecond) =>
        Blast(target, radius, damage, position, hit =>
        {
            GiveStatus(hit, target, status, statusTime, statusChance, statusDamagePerSecond);
            hit.JumpToLocation(position, verticalPower, numberOfJumps, time);
        });

    public static void DelayedExplosionDamage(Component host, DamageTarget target, float radius, Damage damage, Vector3 position, float delayTime) =>
        host.PerformActionAfterDelay(() => ExplosionDamage(target, radius, damage, position), delayTime);

    public static void DelayedExplosionDamageAndStatus(Component host, DamageTarget target, float radius, Damage damage, Vector3 position, float delayTime,
        UnitStatus status, float statusTime, float statusChance, float statusDamagePerSecond) =>
        host.PerformActionAfterDelay(() => ExplosionDamageAndStatus(target, radius, damage, position, status, statusTime, statusChance, statusDamagePerSecond),
            delayTime);

    public static void DelayedExplosionDamageAndForce(Component host, DamageTarget target, Vector3 position, float radius, Damage damage, float verticalPower,
        float time,
        float power, float delayTime) =>
        host.PerformActionAfterDelay(() => ExplosionDamageAndForce(target, position, radius, damage, verticalPower, time, power), delayTime);

    static void Blast(DamageTarget target, float radius, Damage damage, Vector3 position, Action<IDamageable>? then)
    {
        // One blast may set off another, so each has a buffer of its own.
        var found = ArrayPool<Collider?>.Shared.Rent(MostTargets);
        var count = App.Physics.Overlap(position, radius, found, withTriggers: true);
        for (var i = 0; i < count; i++)
        {
            if (!found[i].Exists() || found[i]!.Get<IDamageable>() is not { } hit || !hit.DamageTarget.Shares(target)) continue;
            hit.TakeDamage(damage);
            if (hit.Exists() && hit.CurrentHp > 0) then?.Invoke(hit);
        }
        ArrayPool<Collider?>.Shared.Return(found, clearArray: true);
    }

    static void GiveStatus(IDamageable hit, DamageTarget target, UnitStatus status, float time, float chance, float damagePerSecond)
    {
        if (chance > App.Chance.Part()) hit.SetStatus(new StatusDamage(status, time, damagePerSecond, target));
    }

    /// <summary>The target lands at its own height.</summary>
    static void KnockAway(IDamageable hit, Vector3 position, float verticalPower, float time, float power)
    {
        var from = hit.transform.Position;
        var way = from - position;
        var push = way.Length() > 1e-5f ? Vector3.Normalize(way) * power : default;
        hit.JumpToLocation(from + push with { Y = 0 }, verticalPower, 1, time);
    }
}
