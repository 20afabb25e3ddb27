/*
 * Plays rooms whose goal is tied to a place or to objects in them: holding a zone, calling waves,
 * waking an obelisk and destroying targets. The base class starts a run in the room whose key the
 * derived class hands over, waits until the arrival is over and makes the hero invulnerable. The
 * tests then act mainly by moving the hero with Stand and letting game time pass. A room that is
 * won ends in AssertCleared, which looks at the run, the grid cell and the portal.
 */
namespace Corvane.Tests;

/// <summary>Rooms that are won through what stands in their middle, each played to its end.</summary>
public abstract class AreaRoomTest : OperationTest
{
    protected AreaRoomTest(RoomKeys room) : base(room: room)
    {
        // What shelters the hero on its arrival ends by itself, and would end this too.
        App.RunFor(4);
        Hero.SetInvunerable(0);
    }

    /// <summary>
    /// Waits out a teleport that is still running, then moves the hero in x and z but leaves it at
    /// its own height. The 0.3 seconds give the areas frames in which to notice it, and they count
    /// towards any clock that runs there.
    /// </summary>
    protected static void Stand(Vector3 point)
    {
        Await(() => !Hero.isTeleporting);
        Hero.InstantTeleport(point with { Y = Hero.cc.Place.Position.Y });
        App.RunFor(0.3f);
    }

    /// <summary>
    /// The run starts at level 1, so 2 means that the room was counted exactly once. The portal may
    /// come later than the completion and is therefore awaited.
    /// </summary>
    protected static void AssertCleared()
    {
        Assert.Equal((2, true), (Run.currentRiftLevel, Room.GridPosition.completed));
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
    }
}

public sealed class DefendRoomTests() : AreaRoomTest(RoomKeys.DEFEND_ROOM_1)
{
    static DefendRiftArea Zone => ((DefendAreaRoom)Room).DefendRiftArea;
    static Vector3 Outside => Zone.Place.Position + new Vector3(0, 0, 22);

    [Fact]
    public void Time_runs_only_inside_and_ends_the_room()
    {
        App.RunFor(1);
        // The hero has arrived in the room but not in the zone, so all 30 seconds are left and
        // nothing spawns.
        Assert.Equal((30, false), (Zone.timeRemaining, Zone.continuousSpawner.Active));
        Stand(Zone.Place.Position);
        App.RunFor(5);
        // About 5.3 seconds inside, with those of Stand, leave some 24.7 of the 30.
        Assert.InRange(Zone.timeRemaining, 24, 26);
        Assert.NotEmpty(UnitManager.Instance.activeUnits);
        Stand(Outside);
        // Read after Stand has let frames pass, so the zone already knows that the hero is outside
        // and the value has to stay exactly the same.
        var left = Zone.timeRemaining;
        App.RunFor(3);
        Assert.Equal((left, true, false), (Zone.timeRemaining, Room.bonusObjectiveValue!.Failed, Zone.continuousSpawner.Active));
        Stand(Zone.Place.Position);
        // The clock goes on from where it stopped. One second more than what was left is enough,
        // which a clock that had started again at 30 would exceed.
        Await(() => Zone.Completed, left + 1);
        Assert.Empty(UnitManager.Instance.activeUnits);
        AssertCleared();
    }

    [Fact]
    public void Whoever_is_revived_inside_holds_on()
    {
        Stand(Zone.Place.Position);
        Hero.Die();
        // No frame has run since the death, so any time that still passed for a dead hero would
        // show as a difference.
        var left = Zone.timeRemaining;
        App.RunFor(1);
        Assert.Equal(left, Zone.timeRemaining);
        Hero.Revive(0);
        App.RunFor(1);
        Assert.InRange(Zone.timeRemaining, left - 1.1f, left - 0.8f);
        // Dying inside does not count as leaving, which would have failed the bonus objective.
        Assert.False(Room.bonusObjectiveValue!.Failed);
    }

    [Fact]
    public void Nothing_is_won_over_the_results()
    {
        Stand(Zone.Place.Position);
        Run.ExitRift();
        // Longer than the 30 seconds of the zone: a clock that still ran behind the results would
        // complete the room.
        App.RunFor(40);
        Assert.Equal((1, 0), (Run.currentRiftLevel, Run.currentOperationStatistics.RoomsCompleted));
    }

    [Fact]
    public void Enough_kills_end_it_too()
    {
        Zone.continuousSpawner.EnemiesLimit = 4;
        Stand(Zone.Place.Position);
        var seconds = 0;
        // The loop gives up after 20 seconds, before the clock could end the room. With more than
        // 10 seconds left, it must have been the limit of four enemies that completed it.
        for (; !Zone.Completed && seconds < 20; seconds++)
        {
            KillAll();
            App.RunFor(1);
        }
        Assert.True(Zone is { Completed: true, timeRemaining: > 10 });
    }
}

public sealed class WaveRoomTests() : AreaRoomTest(RoomKeys.WAVE_ROOM_1)
{
    static SurviveWavesRiftArea Area => ((SurviveWavesRoom)Room).SurviveWavesArea;

    [Fact]
    public void The_player_calls_the_waves_and_wins_what_is_in_the_chest()
    {
        App.RunFor(2);
        Assert.Empty(UnitManager.Instance.activeUnits);
        Assert.Equal("3 Waves Remaining", Area._state.Text);
        // Near enough to the pad for ActionManager to offer it as the current item.
        Stand(Area.Place.Position + new Vector3(0, 0, -6));
        Assert.Equal(Area.pad, ActionManager.CurrentItem);
        ActionManager.CurrentItem!.Actions[0].InvokeAction();
        // A second start right after the first must neither skip a wave nor begin another: the
        // loop below still finds wave 1.
        Area.Activate();
        App.RunFor(0.1f);
        Assert.Null(ActionManager.CurrentItem);
        for (var wave = 1; wave <= 3; wave++)
        {
            Assert.Equal((wave, 1), (Area.WaveNumber, Run.currentRiftLevel));
            Assert.Equal($"Wave {wave}/3", Room.Progress);
            // The next wave follows within 0.2 seconds of the last kill. The level stays 1 until
            // the third wave is beaten too.
            KillAll();
            App.RunFor(0.2f);
        }
        Assert.Equal(("", 0), (Area._state.Text, Area.WavesRemaining()));
        AssertCleared();
    }
}

public sealed class ObeliskRoomTests() : AreaRoomTest(RoomKeys.OBELISK_ROOM_1)
{
    static ObeliskArea Area => ((ObeliskRoom)Room).room;

    [Fact]
    public void Every_zone_has_its_own_time_and_the_last_one_wakes_the_obelisk()
    {
        foreach (var (i, zone) in Area.zones.Index())
        {
            Stand(zone.Place.Position);
            App.RunFor(4);
            // Outside the zone its time stands still but is kept, while the spawner, once woken,
            // stays active.
            Stand(Area.Place.Position + new Vector3(0, 0, -14));
            var reached = zone.elaspedTime;
            App.RunFor(1);
            Assert.Equal((reached, true), (zone.elaspedTime, Area.continuousSpawner.Active));
            // The ruin rises with the share of DefendTime that has passed: after half of it, by no
            // more than half of ruinMoveUpY. The lower bound of 1 shows that it has moved at all.
            Assert.InRange(zone.ruinObject.Place.Position.Y - zone.ruinObjectStartPosition.Y, 1, zone.ruinMoveUpY * reached / zone.DefendTime);
            Stand(zone.Place.Position);
            Await(() => zone.Completed, 9);
            // One bond lights up for each finished zone, and the area is complete with the third,
            // at index 2.
            Assert.Equal(i + 1, Area.completeParticles.Count(bond => bond.IsActive));
            Assert.Equal(i == 2, Area.Completed);
        }
        AssertCleared();
    }
}

public sealed class TargetRoomTests() : AreaRoomTest(RoomKeys.DESTROY_TARGETS_ROOM_1)
{
    static DestroyTargetsRoom Course => (DestroyTargetsRoom)Room;

    [Fact]
    public void The_robot_begins_it_and_lends_a_ride_that_lasts()
    {
        App.RunFor(1);
        Assert.False(Room.IsInitialized);
        // The name in the dialog must be that of the chosen language. English is put back once the
        // dialog is done.
        App.Texts.Choose("de");
        App.Scenes.FindAll<DestroyTargetsBot>().Single().Talk();
        var dialog = NPCManager.Instance.npcTextDialogView;
        for (var line = 0; line < 2; line++)
        {
            App.RunFor(0.2f);
            Assert.Equal((false, "Elster"), (Room.IsInitialized, dialog.npcNameText.Text));
            // The first press leads to the second line, the second ends the talk, and the room
            // begins only after that.
            dialog.OnOkButtonClicked();
        }
        App.Texts.Choose("en");
        Await(() => Hero.super.IsActive);
        var ride = Hero.super.TimeRemaining;
        App.RunFor(3);
        // The ride is lent for the room, so its remaining time does not run down.
        Assert.Equal(ride, Hero.super.TimeRemaining);

        var targets = Course.toDestroyList;
        Assert.Equal(Room.mainObjectiveValue!.TargetValue, targets.Count);
        // A target may stand on ground that cannot be walked on, provided that walkable ground
        // lies within 6 units.
        Assert.All(targets, target => Assert.True(App.Ground.IsWalkable(target.Place.Position) || App.Ground.TryNearest(target.Place.Position, out _, 6)));
        foreach (var (i, target) in targets.Index())
        {
            Assert.False(Room.mainObjectiveValue.Completed);
            // Damage equal to all its remaining health destroys a target in one blow. The
            // objective counts one more each time and is complete with the last.
            target.TakeDamage(new Damage(target.CurrentHp, DamageTarget.ENVIRONMENT));
            Assert.Equal((i + 1, i == targets.Count - 1), (Room.mainObjectiveValue.Value, Room.mainObjectiveValue.Completed));
        }
        AssertCleared();
    }

    [Fact]
    public void Drones_shoot_at_targets()
    {
        // Begins the room directly, without the talk to the robot.
        Room.Initialize();
        var target = Course.toDestroyList[0];
        var gun = new ProjectileShooter { IsActive = true, gunTransform = new SceneObject("Gun").Place };
        App.Scenes.Add(new SceneObject("Drone", gun).With(gun.gunTransform.Object).At(target.Place.Position + new Vector3(0, 3, 12)));
        App.RunFor(2.5f);
        Assert.Equal(target.centralBodyTransform, gun.currentTarget);
    }

    [Fact]
    public void Targets_keep_their_distance_and_few_of_them_take_the_places_of_the_template()
    {
        var room = new DestroyTargetsRoom { safetyList = [new(100, 0, 0), new(0, 0, 100)] };
        // The places are random, so the distances are checked over twenty draws.
        for (var tries = 0; tries < 20; tries++)
        {
            var places = room.RandomPositionsList(4);
            Assert.All(places, place => Assert.InRange(place.Length(), 80, 260));
            // A place is also compared with itself, at distance 0, which the equality lets pass.
            Assert.All(places, place => Assert.All(places, other => Assert.True(place == other || Vector3.Distance(place, other) >= 150)));
        }
        // Two places are wanted and the template has two, so these are taken as they stand, in
        // their order.
        Assert.Equal(room.safetyList, room.RandomPositionsList(2));
    }
}
