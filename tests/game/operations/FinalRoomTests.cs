/*
 * Plays the rooms in which a run can end: a boss room, a pillar room that sends waves, and the
 * same pillar room in operation 1, where a robot has to wake it. Each class passes its room to the
 * constructor of OperationTest, which loads the scene and waits for the hero, so a test body
 * starts inside the room. The tests move the hero by teleport, let time pass with App.RunFor or
 * Await, and read the outcome from shared singletons such as the run, the units and the current
 * view.
 */
namespace Corvane.Tests;

public sealed class BossRoomTests() : OperationTest(room: RoomKeys.BOSS_ROOM_1)
{
    [Fact]
    public void The_boss_is_introduced_and_beaten_and_its_chest_ends_the_run()
    {
        App.RunFor(3);
        Assert.Empty(UnitManager.Instance.activeUnits);
        var room = (BossRoom)Room;
        Assert.Equal(Enemies.MIND_READER, room.GetBossData().id);
        // Only X and Z come from the entry; the hero keeps his own height, so the jump puts him
        // neither into the floor nor above it.
        Hero.InstantTeleport(room.entry.Place.Position with { Y = Hero.cc.Place.Position.Y });
        App.RunFor(1);
        Assert.True(Hero.restrictMovement);
        Await(() => ViewManager.instance.CurrentView?.name == viewName.bossEntryView);
        // The view comes first and the room is initialized later, while the hero is held. Only
        // then may the boss be among the active units.
        Assert.False(Room.IsInitialized);
        Await(() => Room.IsInitialized);
        Assert.False(Hero.restrictMovement);
        Assert.Equal(Enemies.MIND_READER, Assert.Single(UnitManager.Instance.activeUnits).data!.id);
        Assert.Equal(room.BossAttackPosition!.Position, ((CentralBoss)UnitManager.Instance.activeUnits[0]).centralAttackPosition);

        var isCompleteHeard = false;
        Action<Room> hear = _ => isCompleteHeard = true;
        // The event belongs to the type and not to a run, so the handler has to be taken off again
        // below or it would outlive this test.
        RiftManager.E_RoomComplete += hear;
        Hero.RemoveInvunerability();
        // The base constructor has emptied the slots. With one filled there is something to pick,
        // so a selection that stays hidden after the XP is not just due to an empty loadout.
        ArtifactManager.serverData.loadoutDictionary[4] = "artifact_66";
        KillAll();
        Assert.Equal(1, Run.currentRiftLevel);
        // An upgrade would help nobody any more.
        BuffXpManager.AddXP(60);
        Assert.False(RiftBuffSelect.isShowing);
        App.RunFor(8);
        Assert.False(Run.currentOperationStatistics.Completed);
        Assert.True(Hero.isInvunerable);
        // Taken away once more, so that the check after completion shows that completing the run
        // protects the hero anew.
        Hero.RemoveInvunerability();
        Await(() => Run.currentOperationStatistics.Completed, 3);
        Assert.True(Hero.isInvunerable && Run.currentOperationStatistics.DefeatedBoss);
        Assert.True(OperationManager.Instance.HasCompletedOperation(10));
        Await(() => room.door.Object.IsActiveInScene, 8);
        RiftManager.E_RoomComplete -= hear;
        // Beating the boss completes the operation without the event for an ordinary finished
        // room.
        Assert.False(isCompleteHeard);
        Assert.True(MainCameraManager.Instance.VirtualCamera!.IsEnabled);
        room.door.OnEnterAction();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView);
        LeaveResults();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.mainView);
        App.RunFor(2);
        Assert.False(Hero.isInvunerable);
    }

    /// <summary>Some abilities take the hero from the way into the arena at once: past its middle, to its sides, or to its far end.</summary>
    [Theory]
    [InlineData(0, 9)]
    [InlineData(19, 0)]
    [InlineData(-45, 36)]
    [InlineData(0, 80)]
    public void Nobody_gets_past_the_introduction(float x, float z)
    {
        // Eighteen units before the entry nothing starts yet. The second jump lands beyond or
        // beside it and has to start the introduction although the hero never touched the entry
        // itself.
        Assert.False(Jump(0, -18));
        Assert.True(Jump(x, z));

        bool Jump(float x, float z)
        {
            var entry = ((BossRoom)Room).entry.Place;
            // The offset is turned with the entry, so x means sideways and z means depth into the
            // arena, whichever way the room faces.
            Hero.InstantTeleport((entry.Position + Vector3.Transform(new(x, 0, z), entry.Rotation)) with { Y = Hero.cc.Place.Position.Y });
            App.RunFor(0.2f);
            return Hero.restrictMovement;
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(4.1f)]
    [InlineData(5)]
    public void Leaving_during_the_introduction_lets_the_hero_go(float seconds)
    {
        Hero.InstantTeleport(((BossRoom)Room).entry.Place.Position with { Y = Hero.cc.Place.Position.Y });
        App.RunFor(2);
        Assert.True(Hero.restrictMovement);
        // Two seconds have passed since the teleport, so 4.1 means 2.1 more, and 2 means leaving
        // at once.
        App.RunFor(seconds - 2);
        Run.ExitRift();
        // Long enough for a step of the introduction that is still pending to show itself, such as
        // a boss appearing after the hero has left.
        App.RunFor(9);
        Assert.False(Hero.restrictMovement);
        Assert.Empty(UnitManager.Instance.activeUnits);
        Assert.Equal(viewName.riftCompletedView, ViewManager.instance.CurrentView!.name);
    }

    /// <summary>After the boss has fallen, and after its chest has opened: nothing of the prizes is lost.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(10)]
    public void Whoever_leaves_before_the_door_opens_takes_the_prizes_along(float seconds)
    {
        // The floor in play gets the first-time prizes of operation 10, since the checks below
        // look for a loot bot and an artifact.
        Run.current_floor!.floorData.firstTimePrizes = Run.floorPrefab.operationData[10].firstTimePrizes;
        ((BossRoom)Room).PostBossScreen();
        App.RunFor(0.5f);
        // Read before the kill, so that the difference at the end holds what came from the fight
        // and the chest.
        var coins = CurrencyManager.Instance.LocalCoins;
        KillAll();
        App.RunFor(seconds);
        Run.ExitRift();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView);
        App.RunFor(4);
        Assert.True(Run.currentOperationStatistics is { Completed: true, DefeatedBoss: true } && OperationManager.Instance.HasCompletedOperation(10));
        // Nothing may be left lying in the scene; what had not been picked up has to be among the
        // collected items instead.
        Assert.Empty(App.Scenes.FindAll<CollectableSpawn>());
        var found = Run.currentOperationStatistics.CollectedItems;
        Assert.Contains(found, entry => entry.Key is LootBotData);
        Assert.Contains(found, entry => entry.Key is ArtifactData);
        Assert.True(CurrencyManager.Instance.LocalCoins - coins >= 150, $"Only {CurrencyManager.Instance.LocalCoins - coins} coins came");
    }

    [Fact]
    public void Every_operation_has_its_own_boss()
    {
        // Single also fails a floor that lists no boss or several. Levels outside 10 to 60, such
        // as 1 and 999, are not compared.
        foreach (var (level, floor) in Run.floorPrefab.operationData)
            if (level is >= 10 and <= 60) Assert.Equal(Corvane.Models.OperationStatistics.OperationLevelToBoss(level), floor.boss!.possibleUnits.Single());
    }
}

public sealed class MiniBossRoomTests() : OperationTest(room: RoomKeys.MINI_BOSS_ROOM_DEEPSPACE)
{
    [Fact]
    public void The_pillar_calls_five_waves_and_pays_for_them()
    {
        App.RunFor(1);
        var room = (MiniBossRoom)Room;
        Assert.Empty(App.Scenes.FindAll<SuperBot>());
        Assert.Equal("Wake the pillar", room.Progress);
        Hero.InstantTeleport((room.portal.Place.Position + Turn.Direction(225) * 7) with { Y = Hero.cc.Place.Position.Y });
        App.RunFor(0.5f);
        Assert.Equal(room.portal, ActionManager.CurrentItem);
        room.portal.Actions[0].InvokeAction();
        // This comes on top of the action just invoked. The loop below still has to begin at wave
        // 1, so a second activation must not skip a wave.
        room.portal.Activate();
        Await(() => Room.IsInitialized);
        for (var wave = 1; wave <= 5; wave++)
        {
            // Checked before each kill: the objective is still open even in wave 5, and only the
            // kill that follows may complete it.
            Assert.Equal((wave, false), (room.WaveSpawner!.WaveNumber, Room.mainObjectiveValue!.Completed));
            KillAll();
            App.RunFor(0.2f);
        }
        Await(() => Run.currentOperationStatistics.Completed);
        // Completed, but without a defeated boss, which is what sets this ending apart from that
        // of the boss room.
        Assert.Equal((false, 1), (Run.currentOperationStatistics.DefeatedBoss, Run.currentRiftLevel));
        Await(() => room.door.Object.IsActiveInScene, 8);
    }
}

public sealed class FirstOperationTests() : OperationTest(1, RoomKeys.MINI_BOSS_ROOM_DEEPSPACE)
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void In_the_first_operation_a_robot_wakes_the_pillar_and_lends_a_vehicle(bool isLeaving)
    {
        App.RunFor(1);
        var room = (MiniBossRoom)Room;
        // Without actions the pillar cannot be started by hand, so the talk is the only way on.
        Assert.Empty(room.portal.Actions);
        Assert.Equal("Talk to the robot", room.Progress);
        var bot = App.Scenes.FindAll<SuperBot>().Single();
        bot._interactPad.InvokeTriggerEnter();
        bot.Talk();
        Assert.Null(ActionManager.CurrentItem);
        // Three lines are confirmed one by one, with a short wait before each so that the dialog
        // can show it.
        for (var line = 0; line < 3; line++)
        {
            App.RunFor(0.2f);
            NPCManager.Instance.npcTextDialogView.OnOkButtonClicked();
        }
        // Leaving between the talk and the fight must not let the waves begin in a room that the
        // hero has left.
        if (isLeaving)
        {
            Run.ExitRift();
            App.RunFor(5);
            Assert.Empty(UnitManager.Instance.activeUnits);
            return;
        }
        Await(() => Hero.super.IsActive);
        Assert.Equal(("vehicle_ironclad", 5, true), (Hero.super.VehicleData!.localItemID, Hero.super.Rank, Room.IsInitialized));
    }
}
