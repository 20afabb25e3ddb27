/*
 * Plays the tutorial as a new player would, from the way into the hub to the first operation and
 * the tour of the base after it. NewPlayer does the acting: PlayUntil keeps it playing until a
 * condition holds, and its Diary keeps the texts and controls it met, in order. Each test enters
 * through WayIntoHub and then disturbs the course in its own way, by walking off, restarting the
 * server, failing a call or closing the game. What counts is that the tutorial still reaches its
 * next step.
 */
namespace Corvane.Tests;

/// <summary>The first minutes of a new player, against the real server.</summary>
public sealed class TutorialTests : BackendTest
{
    readonly NewPlayer player = new();

    public TutorialTests()
    {
        WorldLayers.Define();
        // Canvas and camera get the same size, and the touch positions further down are chosen to
        // lie within it.
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
    }

    static OnboardingManager Onboarding => OnboardingManager.Instance;

    public override void Dispose()
    {
        // The game mode outlives the test object, so it is set back before the next test can find
        // an operation still selected.
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public void It_leads_into_the_first_operation_and_afterwards_through_the_base()
    {
        player.HasMouse = false;
        WayIntoHub.Play(isNew: true);
        player.PlayUntil(() => RiftManager.Instance.riftInProgress);
        // A slow reader takes three times as long.
        Assert.InRange(App.Time.Now, 30, 150);
        // The tutorial counts as completed, and the weapon is worn, as soon as the operation
        // begins and not only at its end.
        Assert.True(Gateway.HasCompletedTutorial);
        Assert.NotNull(HeroManager.Instance.equippedDictionary[EquippableSlotType.Weapon]);

        // Waits until the hero has really arrived, as leaving during the teleport would be another
        // case.
        player.PlayUntil(() => RiftManager.Instance.current_room.Exists() && HeroManager.localHero is { isTeleporting: false, isInvunerable: false });
        // The operation is not played. The flag is set by hand and the rift is left at once, which
        // is enough to start the second part of the tutorial in the base.
        Onboarding.CompletedOperation1ThisSession = true;
        RiftManager.Instance.ExitRift();
        player.PlayUntil(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
        OperationTest.LeaveResults();
        player.PlayUntil(() => !Onboarding.tutorialController.Exists());
        Assert.Contains(CVLocalization.GetTranslation("guidebot_core_info"), player.Diary);
        Assert.Equal(CVLocalization.GetTranslation("t-finished"), player.Diary[^1]);
        // The flag must be used up, or the tour would start again, and the hero must be free to
        // walk.
        Assert.Equal((false, false), (Onboarding.CompletedOperation1ThisSession, HeroManager.localHero!.restrictMovement));
        Assert.Empty(FindLocked());
        var bag = App.Scenes.FindAll<ShipInventoryViewController>()[0];
        Assert.True(bag.inventoryBagContainer.SelectionEnabled && bag._equipSlotsContainer.SelectionEnabled);
    }

    [Fact]
    public void Whatever_goes_wrong_it_goes_on()
    {
        WayIntoHub.Play(isNew: true);
        // Out of every step into the sea, past the robots, and home again.
        var escapes = 0;
        // The bounds are given as functions, so that each look takes them from the tutorial
        // controller of that moment, even after a reconnect.
        foreach (var bounds in (Func<TutorialController, TutorialBounds>[])[tutorial => tutorial.killArea1Bounds, tutorial => tutorial.moveToKillArea2Bounds,
            tutorial => tutorial.killArea2Bounds, tutorial => tutorial.playerOpenLootBotBounds])
        {
            player.PlayUntil(() => Onboarding.tutorialController.Exists() && bounds(Onboarding.tutorialController).Object.IsActive
                && HeroManager.localHero is { CanMove: true });
            // The guide line belongs to the walk to the second kill area, so it must be on in the
            // second of the four steps and off in the other three.
            Assert.Equal(Onboarding.tutorialController!.moveToKillArea2Bounds.Object.IsActive, App.Scenes.FindAll<GuideLine>().Single().IsEnabled);
            PhotonManager.localPlayer!.Place.Position = Hub.ToWorld(0, 90);
            player.PlayUntil(() => Vector3.Distance(PhotonManager.localPlayer!.Place.Position, HeroManager.HOME_TELEPORT_LOCATION) < 86);
            // The count is compared before it is raised, so just the second escape, with a count
            // of 1, goes on to the server restart.
            if (escapes++ != 1) continue;
            RestartServer();
            // The loss of the room has to be seen first. Waiting straight away for a room would
            // succeed at once with the old one.
            player.PlayUntil(() => PhotonManager.Client.Room is null);
            player.PlayUntil(() => PhotonManager.Client.Room is not null && PhotonManager.localPlayer.Exists());
        }
        // Who was gone before the bounds were there is not brought back.
        Onboarding.tutorialController!.playerOpenLootBotBounds.Object.IsActive = false;
        PhotonManager.localPlayer!.Place.Position = Hub.ToWorld(30, -5);
        // The drop table fails while the player presses the button of the loot bot. Once the
        // server answers again, the tutorial must go on to the rift entry without a restart.
        Failing.Add("evaluateDropTable");
        player.PlayUntil(() => ViewManager.instance.CurrentView?.name == viewName.lootBotView && player.Diary[^1] == "(button)");
        App.RunFor(2);
        Failing.Clear();
        player.PlayUntil(() => ViewManager.instance.CurrentView?.name == viewName.riftEntryView);
        App.RunFor(1);
        // Away from the only operation that opens.
        var finger = App.Touches.Press(new(1100, 400));
        // Press, move and lift are separated by running time, so the game sees a swipe of 1000 to
        // the left. The player must still find its way into the operation from there.
        App.RunFor(0.1f);
        finger.MoveTo(new(100, 400));
        App.RunFor(0.1f);
        finger.Lift();
        App.RunFor(2);
        player.PlayUntil(() => RiftManager.Instance.riftInProgress);
    }

    /// <summary>Who faces the dummy there stands too far from it otherwise, and cannot hit it.</summary>
    [Fact]
    public void A_connection_that_is_lost_behind_the_roll_leaves_the_dummy_within_reach()
    {
        WayIntoHub.Play(isNew: true);
        player.PlayUntil(() => HeroManager.localHero is { isRolling: true });
        // Waiting through PlayUntil and not App.RunFor keeps the player acting, so the connection
        // is lost 0.6 seconds after the roll was seen, in the middle of play.
        var end = App.Time.Now + 0.6f;
        player.PlayUntil(() => App.Time.Now >= end);
        RestartServer();
        player.PlayUntil(() => player.Diary.Contains(CVLocalization.GetTranslation("t11")));
    }

    [Fact]
    public void Whoever_walks_off_is_shown_the_way_back_to_what_it_is_to_hit()
    {
        WayIntoHub.Play(isNew: true);
        foreach (var (control, away) in (ReadOnlySpan<(string, Vector3)>)[("(fire)", Hub.ToWorld(0, -36)), ("(ability 1)", Hub.ToWorld(-42, -6))])
        {
            // The diary may still be empty at first, where LastOrDefault gives null and the wait
            // simply goes on.
            player.PlayUntil(() => player.Diary.LastOrDefault() == control);
            var here = PhotonManager.localPlayer!.Place.Position;
            PhotonManager.localPlayer.Place.Position = away;
            App.RunFor(1);
            // Exactly one arrow may show, neither none nor one for each possible target.
            Assert.Single(App.Scenes.FindAll<TargetPointer>(), arrow => arrow.pointerVisible);
            // The player is put back, or the tutorial would not reach the control of the next
            // round.
            PhotonManager.localPlayer.Place.Position = here;
        }
    }

    [Fact]
    public void Whoever_closes_the_game_begins_anew_with_nothing_but_its_coins()
    {
        WayIntoHub.Play(isNew: true);
        player.PlayUntil(() => HeroManager.Instance.equippedDictionary[EquippableSlotType.Weapon] is not null);
        // Leaves time for the weapon to be saved, so that the second start has something to
        // discard.
        App.RunFor(3);
        App.Quit();
        App.Start(App.Options);
        // Layers, loaded assembly and screen size belong to the app that was quit and are set up
        // again before the second way in.
        WorldLayers.Define();
        App.Load(typeof(PlayfabManager).Assembly);
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        WayIntoHub.Play(isNew: true);
        // Entries of the first run are dropped, so the first text in the diary is one of the
        // second run.
        player.Diary.Clear();
        player.PlayUntil(() => player.Diary.Count > 0);
        Assert.Equal(CVLocalization.GetTranslation("t1"), player.Diary[0]);
        Assert.Equal((null, 0, 500),
            (HeroManager.Instance.equippedDictionary[EquippableSlotType.Weapon], InventoryManager.Instance.bag.Count, CurrencyManager.Instance.LocalCoins));
    }

    /// <summary>Buttons that the tutorial has forgotten to give back.</summary>
    static IEnumerable<string> FindLocked()
    {
        var buttons = new List<Button>();
        // Hidden buttons are searched too, since one that stays locked on a closed view would only
        // be noticed when the player opens it.
        MasterCanvas.Instance.Object.CollectBelow(buttons, withInactive: true);
        // A button without an Element does not match the pattern and is not reported, and one that
        // carries a UIPanel is left out on purpose of the last condition.
        return buttons.Where(button => button.Get<Element>() is { IsTouchable: false } && button.Get<UIPanel>() is null).Select(button => button.Object.Name);
    }
}
