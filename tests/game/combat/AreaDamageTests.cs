/*
 * Checks damage zones and explosions on a bare field. PutZone and PutTarget place objects on the
 * layers that zones and enemies use, Initialise arms a zone, and Step or App.RunFor then lets
 * physics and timers act before health, speed or recorded hits are read. Zone tests depend on who
 * enters, stays or leaves, whereas blasts act by one call to Explosion, at once or after a delay.
 */
namespace Corvane.Tests;

public class AreaDamageTests : CombatTest
{
    static AreaDamage PutZone(Action<AreaDamage> set)
    {
        // With a timeout of 0 the zone stays active, which the test of more than four seconds
        // needs. The caller's settings are applied before the zone enters the scene.
        var zone = new AreaDamage { damageTarget = DamageTarget.ENEMY, timeoutInSeconds = 0 };
        set(zone);
        Put("zone", default, zone, new SphereCollider { Radius = 5, IsTrigger = true }).Layer = WorldLayers.Zones;
        return zone;
    }

    static TestTarget PutTarget(Vector3 position, DamageTarget kind = DamageTarget.ENEMY)
    {
        var target = new TestTarget { damageTarget = kind };
        Put("target", position, target, new SphereCollider()).Layer = WorldLayers.Enemy;
        target.InitializeHealth(100, 1);
        return target;
    }

    [Theory]
    [InlineData(false, 100)]
    [InlineData(true, 90)]
    public void Those_who_enter_in_one_step_are_all_hit_and_later_ones_only_if_it_says_so(bool allowsMore, float healthOfTheLate)
    {
        PutZone(zone => zone.allowMultipleTriggers = allowsMore).Initialise(10, 0, 0, UnitStatus.NONE);
        // All three overlap the zone in the same step, so a zone that is used up by its first
        // contact must still hit the other two. The late one enters a step afterwards and loses 10
        // only if more triggers are allowed.
        var early = new[] { PutEnemy(new(1, 0, 0), 100), PutEnemy(new(-1, 0, 0), 100), PutEnemy(new(0, 0, 3), 100) };
        Step();
        var late = PutEnemy(new(0, 0, -2), 100);
        Step(2);
        Assert.All(early, enemy => Assert.Equal(90, enemy.CurrentHp));
        Assert.Equal(healthOfTheLate, late.CurrentHp);
    }

    [Fact]
    public void It_hurts_between_its_delay_and_its_timeout()
    {
        var enemy = PutEnemy(default, 100);
        // With a delay of 1 and a timeout of 0.5 the zone is live from 1 to 1.5 seconds. The
        // checks fall at 0.9 (unhurt), 1.1 (hit once) and 1.6 (switched off, collider included).
        var zone = PutZone(zone => (zone.setActiveDelay, zone.timeoutInSeconds) = (1, 0.5f));
        zone.Initialise(10, 0, 0, UnitStatus.NONE);
        App.RunFor(0.9f);
        Assert.Equal(100, enemy.CurrentHp);
        App.RunFor(0.2f);
        Assert.Equal(90, enemy.CurrentHp);
        App.RunFor(0.5f);
        Assert.False(zone.isActive);
        Assert.False(zone.Get<Collider>()!.IsOn);
    }

    [Theory]
    [InlineData(1 / 30f)]
    [InlineData(1 / 60f)]
    [InlineData(1 / 144f)]
    public void Whoever_stays_loses_about_the_damage_each_second_at_any_frame_rate(float frame)
    {
        PutZone(zone => zone.damageOnStay = true).Initialise(50, 0, 0, UnitStatus.NONE);
        var enemy = PutEnemy(default);
        App.RunFor(4.1f, frame);
        // One hit of 50 on entry and four more in 4.1 seconds leave 750. The extra 0.1 keeps the
        // fourth tick clear of rounding in the summed frame times.
        Assert.Equal(1000 - 50 - 4 * 50, enemy.CurrentHp);
        enemy.Place.Position = new(50, 0, 0);
        App.RunFor(1, frame);
        Assert.Equal(750, enemy.CurrentHp);
    }

    /// <summary>
    /// Each case ends the slow by another path, and all must give the speed back. The last one only
    /// waits out the speedDuration of 2 while the target stays inside, so staying must not renew
    /// the slow.
    /// </summary>
    public static TheoryData<string, Action<AreaDamage, TestTargetAccess>> SlowEnds => new()
    {
        { "the target leaves", (_, target) => target.MoveAway() },
        { "the zone is destroyed", (zone, _) => zone.Object.Destroy() },
        { "the zone is hidden", (zone, _) => zone.Object.IsActive = false },
        { "the zone times out", (zone, _) => zone.OnSetInactive() },
        { "the zone is used anew elsewhere", (zone, _) => { zone.Place.Position = new(500, 0, 0); zone.Initialise(0, 0, 0, UnitStatus.NONE); } },
        { "its time is up", (_, _) => App.RunFor(2) },
    };

    /// <summary>What the cases above may do with their target.</summary>
    public sealed class TestTargetAccess(Place place)
    {
        public void MoveAway() => place.Position = new(50, 0, 0);
    }

    [Theory]
    [MemberData(nameof(SlowEnds))]
    public void A_slow_is_taken_back_exactly_once(string when, Action<AreaDamage, TestTargetAccess> end)
    {
        Assert.NotEmpty(when);
        var zone = PutZone(zone => (zone.slowOnStay, zone.speedMultiplier, zone.speedDuration) = (true, -0.5f, 2));
        zone.Initialise(0, 0, 0, UnitStatus.NONE);
        var target = PutTarget(default);
        Step(2);
        // The multiplier of -0.5 takes the speed from 1 to 0.5.
        Assert.Equal(0.5f, target.Speed);
        end(zone, new TestTargetAccess(target.Place));
        Step(2);
        Assert.Equal(1, target.Speed);
        // Three more seconds outlast the duration of 2, so a timer left running after the early
        // end would return the speed a second time and push it above 1.
        App.RunFor(3);
        Assert.Equal(1, target.Speed);
    }

    [Fact]
    public void An_enemy_that_comes_back_from_its_pool_has_left_the_zone()
    {
        PutZone(zone => zone.damageOnStay = true).Initialise(10, 0, 0, UnitStatus.NONE);
        var enemy = PutEnemy(default, 100);
        Step(2);
        // The enemy is moved while inactive, so it never walks out of the zone. Only the entry hit
        // of 10 may count; if the zone still held it, the next tick would take it below 90.
        enemy.Object.IsActive = false;
        enemy.Place.Position = new(50, 0, 0);
        enemy.Object.IsActive = true;
        App.RunFor(1);
        Assert.Equal(90, enemy.CurrentHp);
    }

    /// <summary>
    /// One shared flag is enough, as ENEMY with ENEMY | ENVIRONMENT shows. A target of kind NONE is
    /// missed by ENEMY but hit by ALL.
    /// </summary>
    [Theory]
    [InlineData(DamageTarget.ENEMY, DamageTarget.ENEMY, true)]
    [InlineData(DamageTarget.ENEMY, DamageTarget.PLAYER, false)]
    [InlineData(DamageTarget.ENEMY, DamageTarget.NONE, false)]
    [InlineData(DamageTarget.ENEMY, DamageTarget.ENEMY | DamageTarget.ENVIRONMENT, true)]
    [InlineData(DamageTarget.ALL, DamageTarget.NONE, true)]
    public void A_blast_hits_who_shares_something_with_its_mask(DamageTarget mask, DamageTarget kind, bool isHit)
    {
        var target = PutTarget(new(3, 0, 0), kind);
        Explosion.ExplosionDamage(mask, 5, new Damage(10, mask), default);
        Assert.Equal(isHit ? 1 : 0, target.Hits.Count);
    }

    [Fact]
    public void What_one_target_makes_of_a_blast_counts_for_the_next()
    {
        // The blast hands one Damage object from target to target, so the first doubles 10 to 20
        // and the second records 20. This relies on the first one put being visited first.
        var first = new TestTarget { damageTarget = DamageTarget.ENEMY, Receiving = damage => damage.Mulitply(2) };
        Put("first", default, first, new SphereCollider());
        var second = PutTarget(new(1, 0, 0));
        Explosion.ExplosionDamage(DamageTarget.ENEMY, 5, new Damage(10, DamageTarget.ENEMY), default);
        Assert.Equal([20], second.Hits);
    }

    [Fact]
    public void A_knock_lands_beyond_the_target_at_its_own_height()
    {
        var target = PutTarget(new(5, 2, 0));
        // Blast and target are both at height 2 and 5 apart along x. The landing point lies 10
        // further on that line, with the height unchanged.
        Explosion.ExplosionDamageAndForce(DamageTarget.ENEMY, new(0, 2, 0), 20, new Damage(10, DamageTarget.ENEMY), 3, 1, 10);
        Assert.Equal(new Vector3(15, 2, 0), target.ThrownTo);
    }

    [Fact]
    public void A_delayed_blast_goes_with_its_host()
    {
        var target = PutTarget(default);
        var host = new PoolableObject();
        Put("host", default, host);
        Explosion.DelayedExplosionDamage(host, DamageTarget.ENEMY, 5, new Damage(10, DamageTarget.ENEMY), default, 0.5f);
        // The first blast gets 0.6 seconds for its delay of 0.5 and hits. The second loses its
        // host before the delay is over, which leaves a single hit.
        App.RunFor(0.6f);
        Explosion.DelayedExplosionDamage(host, DamageTarget.ENEMY, 5, new Damage(10, DamageTarget.ENEMY), default, 0.5f);
        host.Object.IsActive = false;
        App.RunFor(1);
        Assert.Single(target.Hits);
    }
}
