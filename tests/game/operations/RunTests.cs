/*
 * Follows whole runs: from room to room, through the results and home again, and what must hold
 * when a run is left early, repeated or skipped through by developers. KillAll clears a room,
 * Travel goes on to a cell, and Run.ExitRift leads to the results, which LeaveResults closes.
 * Views change over time, so the tests wait with Await for the view they need before they act on
 * it. Run, the view manager and the map are shared state, and static events and flags are put back
 * at the end of a test.
 */
namespace Corvane.Tests;

public sealed class RunTests : OperationTest
{
    [Fact]
    public void A_run_leads_from_room_to_room_and_home_with_a_result()
    {
        var heard = new List<string>();
        // Reads the level at the moment of the event. The first room is expected to report 1
        // although the level is 2 once KillAll returns, so the event has to come before the level
        // goes up.
        Action<Room> completed = room => heard.Add($"cleared at {Run.currentRiftLevel}");
        Action ended = () => heard.Add("ended");
        RiftManager.E_RoomComplete += completed;
        RiftManager.E_RiftEnded += ended;
        Assert.Equal((GameMode.Operation, 1, 0, 0), (Game.CurrentGameMode, Run.currentRiftLevel, Room.GridPosition.x, Room.GridPosition.y));
        var first = Room;
        Assert.True(first.SpawnedEnemies.Count >= 8);
        Await(() => !Hero.isTeleporting);
        Assert.True(Vector3.Distance(Hero.Place.Position, first.startPosition.Position) < 0.5f);

        KillAll();
        Assert.Equal((2, true), (Run.currentRiftLevel, first.GridPosition.completed));
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
        Travel(0, 1);
        Assert.True(first.IsGone);
        Assert.Empty(App.Scenes.FindAll<OperationPortal>());
        KillAll();
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
        Travel(1, 1);
        // Taken before the exit, after two cleared rooms, and compared further down.
        var killed = Run.currentOperationStatistics.EnemiesKilled;

        Run.ExitRift();
        // Leaving twice is intended: the list of what was heard may still hold a single "ended".
        Run.ExitRift();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView);
        App.RunFor(3);
        // The results still belong to the run. The mode changes after they have been closed.
        Assert.Equal(GameMode.Operation, Game.CurrentGameMode);
        LeaveResults();
        Await(() => heard.Contains("ended"));
        App.RunFor(1);

        Assert.Equal(["cleared at 1", "cleared at 2", "ended"], heard);
        // Two rooms were cleared and the third was left standing, so level and rooms are both 2
        // and the operation does not count as completed.
        Assert.Equal((2, 2, false),
            (Run.currentOperationStatistics.Level, Run.currentOperationStatistics.RoomsCompleted, Run.currentOperationStatistics.Completed));
        Assert.True(killed >= 10);
        Assert.Equal((GameMode.FreeRoam, 1, viewName.mainView), (Game.CurrentGameMode, Run.currentRiftLevel, ViewManager.instance.CurrentView!.name));
        // From here on nothing of the run may remain: no floor, no room, no unit and no view on
        // the stack.
        Assert.Null(Run.current_floor);
        Assert.Empty(ViewManager.instance.viewStack);
        Assert.Empty(App.Scenes.FindAll<Room>());
        Assert.Empty(UnitManager.Instance.activeUnits);
        Assert.True(Vector3.Distance(Hero.Place.Position, HeroManager.HOME_TELEPORT_LOCATION) < 20);
        RiftManager.E_RoomComplete -= completed;
        RiftManager.E_RiftEnded -= ended;
    }

    /// <summary>
    /// The rows lie on both sides of the border: a run that ends at level 3 leads to the plain main
    /// view, one at level 4 to the offer.
    /// </summary>
    [Theory]
    [InlineData(3, viewName.mainView)]
    [InlineData(4, viewName.purchaseHelperView)]
    public void Whoever_fails_deeper_down_is_offered_better_gear_at_home(int level, viewName view)
    {
        // The offer needs both entries, the pack in the catalogue and its price in the store.
        PlayfabManager.CatalogDictionary[BannerModule.Pack] = new() { ItemId = BannerModule.Pack, ItemClass = "" };
        PlayfabManager.StoreDictionary[BannerModule.PackStore] = [new(BannerModule.Pack, new() { ["SD"] = 600 })];
        Run.currentRiftLevel = level;
        Run.ExitRift();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView);
        App.RunFor(3);
        LeaveResults();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.mainView);
        // The main view comes first in both rows, so the test waits on to see whether the offer
        // opens over it.
        App.RunFor(3);
        Assert.Equal(view, ViewManager.instance.CurrentView!.name);
        PlayfabManager.StoreDictionary.Clear();
    }

    [Fact]
    public void The_way_out_asks_first()
    {
        Await(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView?.name == viewName.riftView);
        ExitGameModeButton.OnButtonPress();
        App.RunFor(1);
        // Declining must leave view and mode as they were, and the same button has to work a
        // second time.
        ConfirmationPopup.Instance.OnDeclineButtonPress();
        App.RunFor(1);
        Assert.Equal((viewName.riftView, GameMode.Operation), (ViewManager.instance.CurrentView!.name, Game.CurrentGameMode));
        ExitGameModeButton.OnButtonPress();
        App.RunFor(1);
        ConfirmationPopup.Instance.OnAcceptButtonPress();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView);
    }

    [Fact]
    public void Whoever_leaves_while_a_screen_opens_still_gets_the_results()
    {
        // No wait follows on purpose: the exit has to arrive while this change of view is still
        // under way.
        ViewManager.instance.ChangeView(viewName.riftMapView);
        Run.ExitRift();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView);
    }

    [Fact]
    public void Nobody_dies_over_the_results()
    {
        // With protection lifted and little health left, the burn could kill the hero during the 8
        // seconds that follow. The exit has to prevent that.
        Hero.RemoveInvunerability();
        Hero.SetCurrentHealthRaw(20);
        Hero.SetStatus(new StatusDamage(UnitStatus.BURNED, 5, 10, DamageTarget.PLAYER));
        Run.ExitRift();
        App.RunFor(8);
        Assert.Equal((false, viewName.riftCompletedView), (Hero.IsDead, ViewManager.instance.CurrentView!.name));
        LeaveResults();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.mainView);
        App.RunFor(2);
        // The protection given for the results must not last on at home.
        Assert.False(Hero.isInvunerable);
    }

    [Fact]
    public void A_second_run_is_as_new()
    {
        for (var runs = 0; runs < 2; runs++)
        {
            KillAll();
            Assert.Equal(2, Run.currentRiftLevel);
            Run.ExitRift();
            Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
            LeaveResults();
            // The old floor has to be gone before the next run is initialised.
            Await(() => Run.current_floor is null);
            App.RunFor(1);
            Run.InitialiseRift(20);
            Await(() => ViewManager.instance.CurrentView?.name == viewName.loadingView && !ViewManager.IS_IN_TRANSITION);
            // Somebody's last shot is still in the air.
            Hero.RemoveInvunerability();
            Hero.TakeDamage(new Damage(1, DamageTarget.PLAYER));
            Await(() => LoadingScreen.Instance.IsReady);
            // Called by hand once the screen is ready. The room does not exist yet, so the test
            // waits for it next.
            LoadingScreen.Instance.OnFinishedLoading();
            Await(() => Run.current_room.Exists());
            // Operation 20 begins at level 11, and neither the kills nor the completed cells of
            // the run before may show.
            Assert.Equal((11, 0, 0),
                (Run.currentRiftLevel, Run.currentOperationStatistics.EnemiesKilled, Run.current_floor!.grid_positions.Count(cell => cell.completed)));
            // Lets the next round start from 1 again, so that its KillAll brings the level to 2 as
            // the check at the top expects.
            Run.currentRiftLevel = 1;
        }
    }

    [Fact]
    public void The_radar_is_on_in_a_run_and_nowhere_else()
    {
        Assert.Single(App.Scenes.FindAll<PlayerRadar>());
        ComeAnew();
        Assert.Single(App.Scenes.FindAll<PlayerRadar>());
        // The radar must go at once, as no frame runs before the check.
        Run.ExitRift();
        Assert.Empty(App.Scenes.FindAll<PlayerRadar>());
        ComeAnew();
        Assert.Empty(App.Scenes.FindAll<PlayerRadar>());

        // Replaces the local player by a new one. The frame in between lets the destruction take
        // effect before the new one appears.
        static void ComeAnew()
        {
            PhotonManager.localPlayer!.Destroy();
            App.RunFrame(1 / 60f);
            PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        }
    }

    [Fact]
    public void Developers_enter_any_room_at_once_and_may_go_anywhere_from_there()
    {
        var left = Room;
        Run.EnterDebugRoom(RoomKeys.BASIC_ROOM_4_VOLCANO);
        App.RunFor(1);
        // A debug room is not complete on arrival. It has to be cleared first, like any other.
        Assert.Equal((true, RoomKeys.BASIC_ROOM_4_VOLCANO, false), (left.IsGone, Room.key, Run.AllRoomsComplete()));
        Assert.True(Vector3.Distance(Hero.Place.Position, Room.startPosition.Position) < 1);
        KillAll();
        Assert.True(Run.AllRoomsComplete());
        Room.ChangeEnvironmentType(EnvironmentType.ICE);
    }

    [Fact]
    public void An_operation_plays_itself_for_developers()
    {
        // The flag is static, so it is switched off again below to keep later tests from playing
        // themselves.
        RiftManager.ContinueSimulation = true;
        for (var rooms = 0; rooms < 2; rooms++)
        {
            var room = Room;
            room.SimulateRoom();
            Await(() => Run.current_room != room, 25);
        }
        // Each move adds 1 to either x or y, so after two rooms the sum is 2 whichever way was
        // taken.
        Assert.Equal((3, 2), (Run.currentRiftLevel, Run.current_grid_position!.x + Run.current_grid_position.y));
        RiftManager.ContinueSimulation = false;
    }

    [Fact]
    public void The_last_enemies_of_a_cleared_room_do_not_disturb_the_choice_of_the_way()
    {
        Hero.RemoveInvunerability();
        // The same look at the map twice: while enemies are alive it gives no protection, after
        // the room is cleared it does, until the hero goes back.
        Look();
        Assert.False(Hero.isInvunerable);
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        KillAll();
        Look();
        Assert.True(Hero.isInvunerable);
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
        Assert.False(Hero.isInvunerable);

        static void Look()
        {
            Await(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView?.name == viewName.riftView);
            ViewManager.instance.ChangeView(viewName.riftMapView);
            App.RunFor(0.5f);
        }
    }

    [Fact]
    public void No_arrow_leads_to_a_portal_that_is_gone()
    {
        Await(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView?.name == viewName.riftView);
        KillAll();
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
        Assert.Single(BattleManager.Instance.activeTargetPointers);
        // Opens the map, which is then left without travelling. The arrow to the portal must not
        // come back with the view.
        App.Scenes.FindAll<OperationPortal>().Single().OnChosen();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftMapView && !ViewManager.IS_IN_TRANSITION);
        ViewManager.instance.GoToPreviousView();
        App.RunFor(3);
        Assert.Empty(BattleManager.Instance.activeTargetPointers);
    }

    /// <summary>
    /// The number of waves grows with the operation and stays at 8 from 60 to 66.
    /// </summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(20, 4)]
    [InlineData(60, 8)]
    [InlineData(66, 8)]
    public void Later_operations_have_more_waves(int operation, int waves)
    {
        // Set before the room is created and entered, so that its waves follow this operation and
        // not the one that is running.
        Run.CurrentOperationData = Run.floorPrefab.operationData[operation];
        Run.current_floor!.CreateRoom(new GridPosition(5, 5), OperationRooms.Templates[RoomKeys.WAVE_ROOM_1], RoomKeys.WAVE_ROOM_1).Enter();
        Assert.Equal((waves, waves), (((SurviveWavesRoom)Room).SurviveWavesArea.WaveKillTarget, Room.mainObjectiveValue!.TargetValue));
    }

    [Fact]
    public void A_map_that_is_open_when_the_room_is_won_shows_the_ways_on()
    {
        Await(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView?.name == viewName.riftView);
        ViewManager.instance.ChangeView(viewName.riftMapView);
        App.RunFor(1);
        KillAll();
        // From the first cell the ways on are up and to the right. The map was open before the
        // win, so it has to refresh itself.
        Assert.Equal(2, Map.Instance.roomModules.Count(module => module.IsAccessible));
    }

    /// <summary>The doors hide a room for 3 seconds, and its enemies do not wait for that.</summary>
    [Fact]
    public void The_hero_is_safe_after_every_arrival()
    {
        KillAll();
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
        Hero.RemoveInvunerability();
        App.Scenes.FindAll<OperationPortal>().Single().OnChosen();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftMapView && !ViewManager.IS_IN_TRANSITION);
        var left = Room;
        Map.Instance.roomModules.First(module => module.IsAccessible).TravelToRoom();
        // The doors close, and a roll that began before ends.
        Hero.SetInvunerable(0.1f);
        // Protection of 0.1 seconds has just been requested, and it must not cut the longer one
        // short.
        var health = Hero.CurrentHealth;
        // The condition hits the hero for 50 each time it is tried, so a single unprotected moment
        // before the new room stands would show in his health.
        Await(() =>
        {
            Hero.TakeDamage(new Damage(50, DamageTarget.PLAYER));
            return Run.current_room != left;
        });
        Assert.Equal(health, Hero.CurrentHealth);
        // Await returns how long it waited. Protection has to outlast the 3 seconds of the doors,
        // but by less than one second.
        Assert.InRange(Await(() => !Hero.isInvunerable), 3.2f, 3.8f);
    }

    [Fact]
    public void Only_the_next_cells_up_and_to_the_right_are_open_and_only_from_a_cleared_room()
    {
        Map.Instance.UpdateMapData(null);
        Assert.DoesNotContain(Map.Instance.roomModules, module => module.IsAccessible);
        KillAll();
        Map.Instance.UpdateMapData(null);
        // Compares a sequence, so the order of the map's modules counts too: (0, 1) comes before
        // (1, 0).
        Assert.Equal([(0, 1), (1, 0)], Map.Instance.roomModules.Where(module => module.IsAccessible).Select(module => (module.gp!.x, module.gp.y)));
    }
}
