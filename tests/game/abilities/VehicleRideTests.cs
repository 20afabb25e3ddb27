/*
 * Follows the vehicle that a hero can call: how it is chosen, how its meter fills, and how a ride
 * begins, runs and ends. A ride needs a full meter in a run, which SetCurrentGameMode and SetSuper
 * provide; ActivateSuper then spends the meter, hides the hero's figure and puts the vehicle in
 * its place. Time and cooldown are watched by running the game. The last tests cover rides cut
 * short and the vehicle of another player, which is shown from a state text and not ridden here.
 */
namespace Corvane.Tests;

public sealed class VehicleRideTests : AbilityTest
{
    /// <summary>
    /// Looked up from the hero at every use, so after ComeAgain it is that of the new hero.
    /// </summary>
    Super Super => Hero.super;

    [Fact]
    public void Whoever_has_chosen_a_vehicle_that_this_version_does_not_know_rides_the_first_and_the_choice_stays_saved()
    {
        VehicleManager.serverData.vehicleID = "vehicle_of_a_later_version";
        ComeAgain();
        // The default is used for the ride only: nothing is marked for saving, so the unknown
        // choice is not overwritten.
        Assert.Equal((VehicleManager.Default_Vehicle_ID, false), (Hero.super.VehicleData!.localItemID, VehicleManager.IsDirty));
    }

    [Fact]
    public void The_meter_fills_in_runs_only_and_says_once_that_it_is_full()
    {
        var ready = 0;
        void Count() => ready++;
        SuperManager.SE_SuperReady += Count;
        // Outside a run this adds nothing, however much it is.
        Hero.AddSuper(500);
        Assert.Equal(0, Super.currentSuper);
        Game.SetCurrentGameMode(GameMode.Operation);
        Hero.AddSuper(60);
        Assert.Equal(0, ready);
        // The meter is full at 100. The second 60 passes it and tells so; the third finds it full
        // and must stay silent.
        Hero.AddSuper(60);
        Hero.AddSuper(60);
        Assert.Equal(1, ready);
        // Emptied at the start of the next run, it fills and tells anew.
        Super.SetSuper(0);
        Hero.AddSuper(100);
        Assert.Equal(2, ready);
        // The event is static, so the handler would otherwise go on counting after this test.
        SuperManager.SE_SuperReady -= Count;
    }

    [Fact]
    public void A_ride_comes_goes_by_its_time_and_leaves_a_cooldown()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        // With an empty meter the call does nothing.
        Hero.ActivateSuper();
        Assert.False(Super.IsActive);
        Super.SetSuper(100);
        Hero.ActivateSuper();
        Assert.Equal((true, 0f), (Super.IsActive, Super.currentSuper));
        // A ride that has only just begun cannot be ended by choice.
        Assert.False(Super.CanDeactivate);
        App.RunFor(1);
        Assert.True(Vector3.Distance(Super.vehicleInstance!.Place.Position, Hero.Place.Position) < 0.2f);
        Assert.True(Hero.character.GetBelow<Figure>()!.IsHidden);

        // In a room of this type the time of the ride stands still: a second passes and the
        // remaining time is the same. Without the room it runs on.
        var run = new RiftManager { current_room = new Room { roomType = RoomType.DESTROY_TARGETS } };
        App.Scenes.Add(new SceneObject("run", run));
        var left = Super.TimeRemaining;
        App.RunFor(1);
        Assert.Equal(left, Super.TimeRemaining);
        run.current_room = null;
        App.RunFor(left + 0.1f);
        Assert.Equal((false, true), (Super.IsActive, Super.IsOnCooldown));
        // The hero does not appear at once when the ride ends; within 1.5 seconds its figure is
        // back and the vehicle is put away.
        App.RunFor(1.5f);
        Assert.False(Hero.character.GetBelow<Figure>()!.IsHidden);
        Assert.False(Super.parentObject.IsActive);
        App.RunFor(9);
        Assert.False(Super.IsOnCooldown);
    }

    [Fact]
    public void A_vehicle_comes_all_the_way_while_the_hero_fires()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        Super.SetSuper(100);
        Hero.ActivateSuper();
        for (var frame = 0; frame < 90; frame++)
        {
            // Set before each frame, so that the hero fires during the whole 1.5 seconds of the
            // arrival.
            Hero.heroShooting.ShootingHeld = true;
            App.RunFrame(1 / 60f);
        }
        var vehicle = Super.vehicleInstance!.Place;
        // Arrived means that nothing is left of the offset to its parent and that it has grown
        // beyond a scale of 1.
        Assert.True(vehicle.LocalPosition.Length() < 0.01f && vehicle.LocalScale.X > 1, $"{vehicle.LocalPosition}, {vehicle.LocalScale}");
    }

    [Fact]
    public void Every_new_hero_has_the_vehicle_that_was_chosen()
    {
        Assert.Equal(VehicleManager.Default_Vehicle_ID, Super.VehicleData!.localItemID);
        VehicleManager.EquipVehicle("vehicle_skyhook", SetDirty: true);
        // Only a new hero shows that the choice was kept and is used when its vehicle is built.
        ComeAgain();
        Assert.Equal("vehicle_skyhook", Super.VehicleData!.localItemID);
    }

    [Fact]
    public void What_a_vehicle_strews_lies_about_its_own_rider_only()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        Super.Equip("vehicle_ironclad");
        App.RunFor(0.5f);
        // Having the vehicle is not enough; the mines come only with the ride.
        Assert.Empty(App.Scenes.FindAll<TripMine>());
        Super.SetSuper(1000);
        Hero.ActivateSuper();
        App.RunFor(1);
        Assert.NotEmpty(App.Scenes.FindAll<TripMine>());
    }

    [Fact]
    public void The_first_seconds_of_a_ride_are_what_an_artifact_makes_of_them()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        var before = Hero.heroStats!.AttackSpeed;
        AttributeManager.AddAttribute(new ActiveAttribute(Data<ItemAttribute>("artifact_91_rank_2"), AttributeType.GAME_MODE, 1, "ride"));
        // The attribute by itself changes nothing. The speed rises with the start of the ride and
        // is back after 10.1 seconds.
        Assert.Equal(before, Hero.heroStats.AttackSpeed);
        Super.SetSuper(1000);
        Hero.ActivateSuper();
        Assert.True(Hero.heroStats.AttackSpeed > before);
        App.RunFor(10.1f);
        Assert.Equal(before, Hero.heroStats.AttackSpeed, 0.001f);
    }

    /// <summary>What a room hides by its layer comes with all that it rides and wears.</summary>
    [Fact]
    public void Vehicle_and_gear_lie_on_the_layer_of_whom_they_belong_to()
    {
        // The layer is set before the vehicle is equipped, because the parts built then have to
        // take it over. A null id still gives a vehicle to look at.
        Super.Object.Layer = WorldLayers.OtherPlayers;
        Super.Equip(null);
        var figure = new Figure(HeroSkeleton.Joints);
        Put("figure", default, figure).Layer = WorldLayers.OtherPlayers;
        var special = DataStore.EquippableLookup.itemDataList.First(item => item is { UsesPrefab: true, SpecialPrefab: not null,
            type: EquippableSlotType.Backpack });
        var figures = new List<Figure>();
        Super.vehicleInstance!.Object.CollectBelow(figures);
        HeroRig.Show(figure, EquippableSlotType.Backpack, special)!.CollectBelow(figures);
        // Without any figure the check below would pass with nothing to look at.
        Assert.NotEmpty(figures);
        Assert.All(figures, part => Assert.Equal(WorldLayers.OtherPlayers, part.Object.Layer));
    }

    /// <summary>The vehicle is still in the air when the hero dies, or a run begins.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_ride_that_ends_before_it_has_begun_hides_nobody(bool byDeath)
    {
        Hero.ActivateSuper();
        App.RunFor(0.3f);
        // Two ways out while the vehicle is still coming; a second later neither may have left the
        // hero hidden or the vehicle shown.
        if (byDeath) Hero.Die(); else Hero.DeactivateSuperInstantly();
        App.RunFor(1);
        Assert.Equal((false, false), (Super.IsActive, Super.parentObject.IsActive));
        Assert.False(Hero.character.GetBelow<Figure>()!.IsHidden);
    }

    [Fact]
    public void Others_see_what_the_room_is_told()
    {
        var other = PhotonPlayerManager.Template.Create<PhotonPlayerManager>(new(10, 0, 0), Quaternion.Identity);
        Step();
        other.SuperVehicle.SetState("""{"vid":"vehicle_skyhook","a":true}""");
        App.RunFor(1);
        Assert.Equal("vehicle_skyhook", other.SuperVehicle.VehicleData!.localItemID);
        Assert.True(other.SuperVehicle.parentObject.IsActive);
        // The state only shows the vehicle. The ride itself, with its time and meter, is not
        // started for another player here.
        Assert.False(other.SuperVehicle.IsActive);
        // A text that cannot be read must neither throw nor spoil anything: the state sent after
        // it still takes the vehicle away.
        other.SuperVehicle.SetState("nonsense");
        other.SuperVehicle.SetState("""{"vid":"vehicle_skyhook","a":false}""");
        App.RunFor(1);
        Assert.False(other.SuperVehicle.parentObject.IsActive);
    }
}
