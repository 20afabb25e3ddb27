/*
 * Tests the flight of projectiles: what they hurt, what stops them, and how they ricochet, stick,
 * burst, home in and return to the pool. Data builds the settings around two shared templates,
 * Fire sends a shot from the origin, and PutTarget places a target that records the hits it
 * receives. Steps then move the shot along, and the tests look at the recorded hits, at the shot's
 * object and at the impact effects. No hero is needed for any of this.
 */
namespace Corvane.Tests;

public class ProjectileTests : CombatTest
{
    static readonly Template shot = new("test shot",
        () => new SceneObject("shot", new Projectile(), new Body { IsShot = true }, new SphereCollider { Radius = 0.2f, IsTrigger = true })
        { Layer = WorldLayers.OwnShots });
    static readonly Template impact = new("test impact", () => new SceneObject("impact", new CollisionEffect()));

    /// <summary>
    /// The callback changes the defaults for one test; both templates stay shared, so shots fired
    /// with different data can come from the same pool.
    /// </summary>
    static ProjectileData Data(Action<ProjectileData>? set = null)
    {
        var data = new ProjectileData { projectile = shot, collision = impact, speed = 400 };
        set?.Invoke(data);
        return data;
    }

    static Projectile Fire(ProjectileData data, Vector3 direction, float damage = 100, DamageTarget mask = DamageTarget.ENEMY, int ricochets = 0) =>
        data.Fire(new Damage(damage, mask), default, Quaternion.Identity, direction, ricochetCount: ricochets);

    static TestTarget PutTarget(Vector3 position, DamageTarget kind = DamageTarget.ENEMY, int layer = WorldLayers.Enemy)
    {
        var target = new TestTarget { damageTarget = kind };
        Put("target", position, target, new SphereCollider { Radius = 1 }).Layer = layer;
        target.InitializeHealth(1000, 1);
        return target;
    }

    /// <summary>
    /// The pool keeps finished effects for reuse, so those still active are counted; before the
    /// first impact there may be no pool for the template.
    /// </summary>
    static int CountImpacts() => PoolManager.Instance.PoolDictionary.TryGetValue(impact, out var pool) ? pool.list.Count(effect => effect.Object.IsActive) : 0;

    /// <summary>
    /// A target is hurt if it has no flag outside the shot's mask, here ENEMY. NONE therefore
    /// counts as hurt, while ENEMY together with ENVIRONMENT does not, as one of its flags is
    /// missing from the mask.
    /// </summary>
    [Theory]
    [InlineData(DamageTarget.ENEMY, 1)]
    [InlineData(DamageTarget.NONE, 1)]
    [InlineData(DamageTarget.ENVIRONMENT, 0)]
    [InlineData(DamageTarget.ENEMY | DamageTarget.ENVIRONMENT, 0)]
    public void A_shot_hurts_only_what_lies_within_its_mask_and_ends_at_anything(DamageTarget kind, int hits)
    {
        var first = PutTarget(new(0, 0, 20), kind);
        var behind = PutTarget(new(0, 0, 30));
        var fired = Fire(Data(), Vector3.UnitZ);
        Step(10);
        Assert.Equal(hits, first.Hits.Count);
        Assert.Empty(behind.Hits);
        Assert.False(fired.Object.IsActive);
        Assert.Equal(1, CountImpacts());
    }

    [Fact]
    public void Walls_stop_it_and_zones_and_the_own_hero_do_not()
    {
        // All three stand in the line of fire before the target at 12 and have to let the shot
        // through.
        Put("zone", new(0, 0, 5), new SphereCollider { IsTrigger = true }).Layer = WorldLayers.Zones;
        Put("hero", new(0, 0, 7), new SphereCollider()).Layer = WorldLayers.LocalHero;
        Put("mover", new(0, 0, 8), new SphereCollider()).Layer = WorldLayers.LocalPlayer;
        var before = PutTarget(new(0, 0, 12));
        Fire(Data(), Vector3.UnitZ);
        Step(5);
        Assert.Single(before.Hits);

        // The wall is 0.1 thick, and at a speed of 400 a frame of 1/60 s covers 6.7 units, so a
        // shot has to look along its whole path rather than at its end points.
        Put("wall", new(0, 0, 9), new BoxCollider { Size = new(5, 5, 0.1f) });
        Fire(Data(), Vector3.UnitZ);
        Step(5);
        Assert.Single(before.Hits);
    }

    [Fact]
    public void Each_ricochet_goes_to_the_nearest_enemy_that_is_far_enough_with_half_the_hit()
    {
        var first = PutTarget(new(0, 0, 20));
        var tooNear = PutTarget(new(-1.5f, 0, 20));
        // The shot touches the first target at 20 - 1 - 0.2 = 18.8, so this one lies exactly
        // sideways from the impact, 10 units away. The neighbour at -1.5 is nearer but too close
        // to be chosen.
        var near = PutTarget(new(10, 0, 18.8f));
        var far = PutTarget(new(0, 0, 60));
        Fire(Data(), Vector3.UnitZ, ricochets: 1);
        Step(20);
        Assert.Equal([100], first.Hits);
        Assert.Empty(tooNear.Hits);
        Assert.Equal([50], near.Hits);
        Assert.Empty(far.Hits);
    }

    [Fact]
    public void A_ricochet_without_anybody_near_keeps_its_way()
    {
        var only = PutTarget(new(0, 0, 20));
        var fired = Fire(Data(), Vector3.UnitZ, ricochets: 2);
        Step(5);
        // With nobody else to go to, the shot must not turn on the same target again; it flies on
        // through it.
        Assert.Single(only.Hits);
        Assert.True(fired.Object.IsActive);
        Assert.True(fired.Place.Position.Z > 30);
    }

    [Fact]
    public void Its_status_deals_a_tenth_of_what_the_hit_became()
    {
        var target = PutEnemy(new(0, 0, 10));
        // The template makes an ordinary shot and gives it a status, so the other tests' shots
        // stay without one.
        var data = Data(d => d.projectile = new Template("burning", () =>
        {
            var burning = shot.Create();
            burning.Get<Projectile>()!.status = UnitStatus.BURNED;
            return burning;
        }));
        Fire(data, Vector3.UnitZ, 40);
        Step(5);
        // The hit takes 40 and the burn at once a tenth of that, 4, which leaves 956.
        Assert.Equal(1000 - 40 - 4, target.CurrentHp);
    }

    [Fact]
    public void A_shot_that_sticks_hurts_when_it_bursts_and_is_used_again_as_if_new()
    {
        var target = PutTarget(new(0, 0, 10));
        var data = Data(d => (d.stick, d.explosionDamage, d.explodeTimeAfterStick, d.maxLifeTime) = (true, true, 1, 5));
        var stuck = Fire(data, Vector3.UnitZ);
        Step(10);
        Assert.Empty(target.Hits);
        // No step runs before the next check, so the stuck shot has to be attached to the target
        // and move along with it.
        target.Place.Position = new(30, 0, 0);
        Assert.Equal(target.Place.Position, stuck.Place.Position);
        App.RunFor(1);
        Assert.Equal([100], target.Hits);

        var another = PutTarget(new(0, 0, 10));
        // The pool hands out the same object again. It must have forgotten the old target and the
        // sticking: it ends at the wall, and neither target is hurt by it.
        Assert.Same(stuck, Fire(Data(d => d.explosionDamage = true), -Vector3.UnitZ));
        Put("wall", new(0, 0, -10), new BoxCollider { Size = new(5, 5, 1) });
        Step(5);
        Assert.False(stuck.Object.IsActive);
        Assert.Single(target.Hits);
        Assert.Empty(another.Hits);
    }

    [Fact]
    public void The_pool_survives_a_target_that_is_destroyed_with_the_shots_in_it()
    {
        var target = PutTarget(new(0, 0, 10));
        Fire(Data(d => d.stick = true), Vector3.UnitZ);
        Step(5);
        // The shot still sticks to the target when that is destroyed, and the next Fire has to get
        // a working one all the same.
        target.Object.Destroy();
        Step();
        var next = PutTarget(new(0, 0, 10));
        Fire(Data(), Vector3.UnitZ);
        Step(5);
        Assert.Single(next.Hits);
    }

    [Fact]
    public void A_homing_shot_follows_for_its_time_and_then_flies_on_straight()
    {
        var target = PutTarget(new(0, 0, 100));
        var fired = Data(d => (d.speed, d.maxLifeTime) = (20, 3)).FireHoming(new Damage(10, DamageTarget.ENEMY), target.Place, default, Quaternion.Identity, 1,
            1, default);
        App.RunFor(0.5f);
        // The target moves level with the shot, so the way to it is exactly along X.
        target.Place.Position = new(100, 0, fired.Place.Position.Z);
        App.RunFor(0.6f);
        Assert.Equal(Vector3.UnitX, fired.direction);
        // 1.1 s have passed and the homing is over, so moving the target again must not change the
        // direction.
        target.Place.Position = new(0, 0, 100);
        App.RunFor(1);
        Assert.Equal(Vector3.UnitX, fired.direction);
        App.RunFor(1);
        // At 3.1 s the lifetime of 3 s is over, and a shot that met nothing still leaves an
        // impact.
        Assert.Equal(1, CountImpacts());
    }

    [Fact]
    public void A_deflected_shot_hurts_nobody()
    {
        var target = PutTarget(new(0, 0, 10));
        var fired = Fire(Data(), Vector3.UnitX);
        fired.Deflect(Vector3.UnitZ, 400);
        Step(5);
        // Beyond 12 it has passed right through the target, which reaches from 9 to 11.
        Assert.True(fired.Place.Position.Z > 12);
        Assert.Empty(target.Hits);
    }
}
