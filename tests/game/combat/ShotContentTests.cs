/*
 * Loads the game's content without a scene and checks the definitions themselves, so that a shot,
 * gun or vehicle with a missing piece fails here and not in play.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class ShotContentTests : HeadlessTest
{
    public ShotContentTests() => App.Load(typeof(ProjectileData).Assembly);

    [Fact]
    public void Every_kind_of_shot_is_made_of_what_it_needs_and_lives_to_burst() => Assert.All(App.Definitions.All<ProjectileData>(), data =>
    {
        Assert.NotNull(data.projectile.Get<Projectile>());
        // The pattern fails for a missing body as well as for one that is not marked as a shot.
        Assert.True(data.projectile.Get<Body>() is { IsShot: true });
        Assert.True(data.projectile.Get<Collider>() is { IsTrigger: true });
        Assert.NotNull(data.collision.Get<CollisionEffect>());
        Assert.True(data.muzzle is null || data.muzzle.Get<MuzzleEffect>() is not null);
        Assert.True(data.speed > 0);
        // A shot that sticks must explode before its lifetime ends, or it would vanish without a
        // burst.
        Assert.True(!data.stick || data.explodeTimeAfterStick < data.maxLifeTime);
    });

    [Fact]
    public void Every_gun_and_vehicle_has_a_shot()
    {
        Assert.All(App.Definitions.All<WeaponItemData>(), weapon => Assert.NotNull(weapon.projectileData));
        Assert.All(App.Definitions.All<VehicleData>(), vehicle => Assert.NotNull(vehicle.projectileData));
    }
}
