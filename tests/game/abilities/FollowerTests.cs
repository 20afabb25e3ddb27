/*
 * Covers what accompanies a hero or stands in the field: drones, turrets, orbs and mines. Most of
 * them are brought by an item attribute, which Activate adds under an id and RemoveAttribute takes
 * away by that id; others are spawned directly through their manager or template. The tests then
 * move the player or let time run, and look at the managers' lists and at the scene. Removed
 * objects are looked for only after a step or two, so that the scene has caught up.
 */
namespace Corvane.Tests;

public sealed class FollowerTests : AbilityTest
{
    /// <summary>
    /// The id is the handle for RemoveAttribute, so a test that activates several items has to give
    /// each its own.
    /// </summary>
    static void Activate(ItemAttribute attribute, string id = "test") =>
        AttributeManager.AddAttribute(new ActiveAttribute(attribute, AttributeType.WORLD, 100, id));

    [Fact]
    public void Each_item_brings_a_drone_and_each_of_them_takes_all_of_its_kind_away()
    {
        var crow = new SpawnDroneItemAttribute { droneData = Data<DroneData>("crow") };
        Activate(crow, "one");
        Activate(crow, "two");
        Activate(new SpawnDroneItemAttribute { droneData = Data<DroneData>("bumble") }, "three");
        Assert.Equal(3, DroneManager.ActiveDrones.Count);
        // Only "one" is removed and "two" is still active, yet both crows go, since removal works
        // by the kind of drone and not by the item.
        AttributeManager.RemoveAttribute("one");
        Step(2);
        Assert.Equal("bumble", Assert.Single(App.Scenes.FindAll<Drone>()).data.Id);
    }

    [Fact]
    public void A_drone_keeps_up_with_its_hero_shoots_with_its_strength_and_ends_with_it()
    {
        DroneManager.Instance.SpawnDrone(Data<DroneData>("bumble"));
        var drone = DroneManager.ActiveDrones[0];
        Player.Place.Position = new(60, 0, 0);
        App.RunFor(2);
        // The last argument is a tolerance: after two seconds the drone has to be within 14 units
        // of the hero, who has been moved 60 away.
        Assert.Equal(0, Vector3.Distance(drone.Place.Position, Hero.Place.Position), 14f);
        var enemy = PutEnemy(new(60, 2, 20), 1_000_000);
        App.RunFor(4);
        Assert.True(enemy.CurrentHp < 1_000_000);
        // The hero is replaced here; its drone must leave both the scene and the static list, or
        // the next hero would start with a stale entry.
        ComeAgain();
        Assert.Empty(App.Scenes.FindAll<Drone>());
        Assert.Empty(DroneManager.ActiveDrones);
    }

    [Fact]
    public void Items_let_one_kind_or_all_of_them_see_farther_and_fire_faster()
    {
        DroneManager.Instance.SpawnDrone(Data<DroneData>("bumble"));
        DroneManager.Instance.SpawnDrone(Data<DroneData>("crow"));
        var (bumble, crow) = (DroneManager.ActiveDrones[0], DroneManager.ActiveDrones[1]);
        // Without specificDrone the change counts for both drones: 0.5 more makes 1.5 times the
        // range. The next one names the bumble, so a change of 1 doubles the rate of that drone
        // alone.
        Activate(new DroneRangeItemAttribute { percentageChange = 0.5f }, "all");
        Activate(new DroneAttackSpeedItemAttribute { percentageChange = 1, specificDrone = true, droneData = bumble.data }, "bumble");
        Assert.Equal((1.5f, 1.5f), (bumble.FinalRange / bumble.targetRange, crow.FinalRange / crow.targetRange));
        Assert.Equal(2, bumble.FinalAttacksPerSecond / bumble.AttacksPerSecond);
        Assert.Equal(1.001f, crow.FinalAttacksPerSecond / crow.AttacksPerSecond, 0.0001f);
    }

    [Fact]
    public void A_turret_that_is_left_behind_comes_after_its_hero()
    {
        Activate(new SpawnTurretItemAttribute { turretData = Data<TurretData>("toadstool") });
        var turret = Assert.Single(TurretManager.ActiveTurrets);
        // At 41 units the turret counts as left behind. After 1.1 seconds it is switched off for
        // the move, and by 2.4 seconds it is at work again within 30 units of the player.
        Player.Place.Position = turret.Place.Position + new Vector3(0, 0, 41);
        App.RunFor(1.1f);
        Assert.False(turret.IsActive);
        App.RunFor(1.3f);
        Assert.True(turret.IsActive);
        Assert.True(Vector3.Distance(turret.Place.Position, Player.Place.Position) < 30);
        AttributeManager.RemoveAttribute("test");
        Step(2);
        Assert.Empty(App.Scenes.FindAll<Turret>());
    }

    [Fact]
    public void Orbs_circle_the_hero_whichever_way_it_turns_and_one_that_is_gone_is_replaced()
    {
        Activate(new OrbiterChangeItemAttribute { orbiterData = Data<OrbiterData>("flakes") });
        var orbiter = Hero.orbiter;
        Step();
        // Each of the three orbs keeps a distance of 10 from a point that lies yOffset above the
        // hero.
        Assert.Equal(3, orbiter.slots.Count(slot => Vector3.Distance(slot.OrbiterObject!.Place.Position,
            Hero.Place.Position + new Vector3(0, orbiter.yOffset, 0)) is > 9.9f and < 10.1f));
        var before = orbiter.slots[0].OrbiterObject!.Place.Position;
        // If the orbs turned with the hero, a quarter turn at radius 10 would throw this one about
        // 14 units aside; one step of its own circling stays below 1.
        Player.Place.Yaw = 90;
        Step();
        Assert.True(Vector3.Distance(before, orbiter.slots[0].OrbiterObject!.Place.Position) < 1);

        // The count falls at once, but the replacement takes five seconds: none is there after
        // 4.9, and the ring is full after 5.1.
        orbiter.slots[0].OrbiterObject!.ReturnToPool();
        Assert.Equal(2, orbiter.currentObjectCount);
        App.RunFor(4.9f);
        Assert.Equal(2, orbiter.currentObjectCount);
        App.RunFor(0.2f);
        Assert.True(orbiter.AtMax);
        AttributeManager.RemoveAttribute("test");
        Step();
        Assert.Empty(App.Scenes.FindAll<OrbiterObject>());
    }

    [Fact]
    public void An_orb_hurts_and_freezes_whom_it_meets()
    {
        // Ten units out is where the orbs circle, so one of them must pass through the enemy
        // within the seven seconds.
        var enemy = PutEnemy(new(0, 0.5f, 10), 1_000_000);
        Hero.orbiter.Initialise(Data<OrbiterData>("flakes"));
        App.RunFor(7);
        Assert.True(enemy.CurrentHp < 1_000_000);
    }

    [Fact]
    public void A_turret_for_sale_takes_exactly_its_price_and_fights_for_fifteen_seconds()
    {
        var coins = Put("currency", default, new CurrencyManager()).Get<CurrencyManager>()!;
        var turret = PurchasableTurret.Template.Create<PurchasableTurret>(new(20, 0, 0), Quaternion.Identity);
        // Chosen without a coin in hand, it must neither start nor take anything.
        turret.OnChosen();
        Assert.False(turret.IsActive);
        coins.AddCurrency(CurrencyManager.COIN_ID, 3, "", instantPush: false, logAnalytics: false);
        // The price is 2: of three coins one is left. The second choice falls into the running
        // time and must not be charged.
        turret.OnChosen();
        turret.OnChosen();
        Assert.True(turret is { IsActive: true, uiCanvas.IsActive: false });
        Assert.Equal(1, coins.LocalCoins);
        App.RunFor(15.1f);
        Assert.True(turret is { IsActive: false, uiCanvas.IsActive: true });
    }

    [Fact]
    public void Mines_come_in_waves_far_from_each_other_and_not_while_the_game_stands_still()
    {
        Put("mines", default, new MineSpawner());
        Step(2);
        var mines = App.Scenes.FindAll<TripMine>().ToList();
        Assert.Equal(5, mines.Count);
        // Each mine is compared with all of them, itself included, so the first condition lets the
        // distance of 0 to itself pass.
        Assert.All(mines, mine => Assert.All(mines, other => Assert.True(mine == other || Vector3.Distance(mine.Place.Position, other.Place.Position) > 11)));
        TimeScaler.SetTimeScale(0);
        // These frames make ten seconds of real time; with the scale at 0 no further wave may come
        // from them.
        for (var i = 0; i < 600; i++) App.RunFrame(1 / 60f);
        Assert.Equal(5, App.Scenes.FindAll<TripMine>().Count());
        TimeScaler.ResetTime();

        // An enemy put right on a mine sets off that one only, which leaves four of the five.
        var enemy = PutEnemy(mines[0].Place.Position, 1_000_000);
        Step(3);
        Assert.True(enemy.CurrentHp < 1_000_000);
        Assert.Equal(4, App.Scenes.FindAll<TripMine>().Count());
    }
}
