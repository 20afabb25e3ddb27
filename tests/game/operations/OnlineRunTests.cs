/*
 * Plays operations against the test backend, from login through loading and fighting to the
 * results, and also through lost connections and restarts. Most tests go into the hub with
 * WayIntoHub.Play and FinishLogin, then open an operation; Enter bundles these steps. Loading has
 * two halves: the screen reports that it is ready, and Arrive lets it finish and waits for the
 * hero. Play drives frames until a condition holds, so what the server answers is awaited and not
 * assumed. Dispose sets the game mode back and quits the game, since both outlast a single test.
 */
using _SCRIPTS.Controllers;
using _SCRIPTS.Quest;

namespace Corvane.Tests;

/// <summary>An operation as a player with an account plays it.</summary>
public sealed class OnlineRunTests : BackendTest
{
    public OnlineRunTests() => PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;

    static RiftManager Run => RiftManager.Instance;

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public void It_costs_energy_is_played_alone_and_leads_back_to_the_others_with_a_place_on_the_board()
    {
        WayIntoHub.Play();
        FinishLogin();
        var (energy, answers) = (CurrencyManager.Instance.Energy, 0);
        Run.OpenRift(10, () => answers++);
        // The second call comes while the first is under way. Both are answered, but the energy
        // falls by 20 only once, and the attempt to enter the arena does not take over.
        Run.OpenRift(10, () => answers++);
        ArenaManager.Instance.EnterSolo(ArenaManager.Instance.data[0].arenaId);
        Play(() => LoadingScreen.Instance.IsReady);
        Assert.Equal((2, energy - 20, 1), (answers, CurrencyManager.Instance.Energy, PhotonManager.Client.Room!.MaxPlayers));

        Arrive();
        Assert.True(Vector3.Distance(HeroManager.localHero!.Place.Position, Run.current_room!.startPosition.Position) < 1);
        CurrencyManager.Instance.AddLootCoins(70);
        PlayerManager.Instance.LocalPlayer.AddXP(30);
        UnitManager.Instance.KillAllEnemies();
        // Read after loot and XP were given, so that the comparison below shows that the way back
        // to the hub keeps the level and its progress.
        var (level, progress) = (PlayerManager.Instance.GetSeasonLevel(), PlayerManager.Instance.LocalPlayer.LevelData.xP);

        Run.ExitRift();
        Play(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
        OperationTest.LeaveResults();
        Play(() => Run.current_floor is null);
        Assert.Equal((12, GameMode.FreeRoam), (PhotonManager.Client.Room!.MaxPlayers, Game.CurrentGameMode));
        Assert.Equal((level, progress), (PlayerManager.Instance.GetSeasonLevel(), PlayerManager.Instance.LocalPlayer.LevelData.xP));
        Gateway.GetAroundLeaderboardRift(() => answers++);
        Play(() => answers == 3);
        // One cleared room gives the value 1 on the board.
        Assert.Equal(1, Gateway.riftLeaderboardAroundPlayer!.Entries.Single(entry => entry.PlayerId == Gateway._playfabId).Value);
    }

    /// <summary>The game stands still for as long as the player thinks about an upgrade.</summary>
    [Fact]
    public void A_connection_that_is_lost_during_a_pick_comes_back_with_all_picks_before()
    {
        Enter(10);
        ArtifactManager.AddArtifact(DataStore.Artifacts["artifact_23"]!);
        // The range is read with the artifact in effect, and the old hero is kept to tell him from
        // the one made after the reconnect.
        var (hero, range) = (HeroManager.localHero!, HeroManager.localHero!.heroStats!.Range);
        // With time at zero the reconnect has to get by without game time; Play still runs frames.
        TimeScaler.SetTimeScale(0);
        RestartServer();
        Play(() => HeroManager.localHero.Exists() && HeroManager.localHero != hero && PhotonManager.Client.Room is not null);
        TimeScaler.ResetTime();
        Assert.Equal(range, HeroManager.localHero!.heroStats!.Range, 0.001f);
        Assert.DoesNotContain(HeroManager.localHero.heroAbilities.Abilities, ability => ability is not null);
    }

    /// <summary>The hero that comes back is as dead as the one that was lost, and time stands still until a card is taken.</summary>
    [Fact]
    public void A_connection_that_is_lost_before_a_card_revives_leaves_the_cards_to_take()
    {
        Enter(10);
        var hero = HeroManager.localHero!;
        // Taken away first, so that protection cannot keep the hero from dying.
        hero.RemoveInvunerability();
        hero.Die();
        RiftBuffSelect.TryShow(revives: true);
        // Waits until the last card has a title, which means the cards are filled in before the
        // connection goes.
        Play(() => RiftBuffSelect.modules is [.., { title.Text.Length: > 0 }]);
        RestartServer();
        Play(() => HeroManager.localHero.Exists() && HeroManager.localHero != hero && !ViewManager.instance.IsReconnecting);
        App.RunFor(1);
        // The card is pressed by touch at its middle, so the selection has to be visible and
        // usable again after the reconnect, not merely exist.
        App.Touches.Press(RiftBuffSelect.modules[0].button.Get<Element>()!.MiddlePixel).Lift();
        App.RunFor(0.1f);
        Assert.False(HeroManager.localHero!.IsDead);
    }

    /// <summary>The prizes lie about for a while, and the record says already that they were given.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 150)]
    public void What_the_last_chest_holds_is_the_players_when_the_game_is_killed_or_closed_beside_it(bool isClosed, int coins)
    {
        Enter(10);
        // Counted on the server, because the local state does not survive the restart.
        var before = Possessions();
        Run.OnRiftCompleted(Run.current_room!.startPosition.Position + new Vector3(14, 0, 14), defeatedBoss: true);
        App.RunFor(0.1f);
        if (isClosed)
        {
            // Closing in an orderly way brings in the 150 coins that still lie about. A killed
            // game loses them, but bot and artifact are there in both cases.
            App.Quit();
            App.RunFor(0.1f);
        }
        RestartGame();
        Assert.Equal((before.Bots + 1, before.Artifacts + 1, before.Coins + coins), Possessions());
        Assert.True(OperationManager.Instance.HasCollectedOperationRewards(10));
    }

    [Fact]
    public void A_look_into_a_hard_operation_is_no_place_on_the_board()
    {
        Enter(60);
        Run.ExitRift();
        Play(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
        var isAnswered = false;
        Gateway.GetAroundLeaderboardRift(() => isAnswered = true);
        Play(() => isAnswered);
        // Leaving without a kill may put the player in the answer, but not with a value above 0.
        Assert.DoesNotContain(Gateway.riftLeaderboardAroundPlayer!.Entries, entry => entry.PlayerId == Gateway._playfabId && entry.Value > 0);
    }

    [Fact]
    public void Without_the_energy_nothing_begins()
    {
        WayIntoHub.Play();
        FinishLogin();
        var answers = 0;
        // Pays out 20 at a time and waits for each answer before looking again: 50 would go to 30,
        // then to 10, where the loop ends.
        for (; CurrencyManager.Instance.Energy >= 20; Play(() => answers > 0))
        {
            answers = 0;
            CurrencyManager.Instance.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, 20, "", _ => answers++);
        }
        answers = 0;
        Run.OpenRift(10, () => answers++);
        // The refusal is answered too; a caller that waits for the callback is not left hanging.
        Play(() => answers > 0);
        Assert.Equal((GameMode.FreeRoam, null), (Game.CurrentGameMode, Run.current_floor));
    }

    [Fact]
    public void From_the_list_the_way_leads_into_the_operation_and_no_screen_stays_behind()
    {
        WayIntoHub.Play();
        FinishLogin();
        Show(() => ViewManager.instance.ChangeView(viewName.riftEntryView), viewName.riftEntryView);
        var list = App.Scenes.FindAll<RiftEntryDisplay>().Single();
        Show(() => list.modDict[10].OnEnterPressed(), viewName.riftDetailScreen);
        RiftDetailScreen.Instance.OpenRift();
        Play(() => LoadingScreen.Instance.IsReady);
        LoadingScreen.Instance.OnFinishedLoading();
        Play(() => Run.current_room.Exists() && ViewManager.instance.CurrentView!.name == viewName.riftView && !ViewManager.IS_IN_TRANSITION);
        // Checks the list and the detail screen themselves, since the current view alone would not
        // tell whether one of them is still shown.
        Assert.Equal((10, false, false), (Run.CurrentOperationData!.id, list.Get<Element>()!.IsShown, RiftDetailScreen.Instance.Get<Element>()!.IsShown));
        Assert.True(App.Cameras.IsOn);
    }

    [Fact]
    public void A_search_that_ends_with_the_connection_leaves_the_way_to_the_operations()
    {
        WayIntoHub.Play();
        FinishLogin();
        PhotonManager.TransitionToPVPRoom();
        Play(() => PhotonManager.isSearching);
        Show(() => ViewManager.instance.ChangeView(viewName.PvPMenuView), viewName.PvPMenuView);
        Show(() => ViewManager.instance.ChangeView(viewName.mainView), viewName.mainView);
        // The button is hidden during a search even after a change of views, and the connection
        // that replaces the lost one has to bring it back.
        var way = App.Scenes.FindAll<OperationButton>().Single().operationNumber.Object;
        Assert.False(way.IsActiveInScene);
        PhotonManager.Client.Disconnect();
        Play(() => PhotonManager.Client.Room is not null);
        Assert.True(way.IsActiveInScene);
    }

    /// <summary>A fight takes all arrows away.</summary>
    [Theory]
    [InlineData(GameMode.Arena)]
    [InlineData(GameMode.Pvp)]
    public void After_a_fight_elsewhere_the_arrow_leads_to_the_tracked_quest_again(GameMode fight)
    {
        WayIntoHub.Play();
        FinishLogin();
        // This holds the list itself, so the checks after the fight see what has been removed from
        // it and added to it.
        var (quests, arrows) = (QuestManager.Instance, BattleManager.Instance.activeTargetPointers);
        var definition = quests.GetTimedQuestData("daily_DefendArea")!;
        var quest = TimedQuest.GenerateSelectedQuest(definition.timedQuestType, definition)!;
        quests.activeQuests.dailyQuests.Add(quest);
        QuestObjectManager.Instance.LoadObjectsAndActivateQuests();
        quests.TrackQuest(quest);
        var place = Assert.Single(arrows).LookAtPoint;

        if (fight == GameMode.Arena)
        {
            ArenaManager.Instance.Begin(ArenaManager.Instance.data[0]);
            // The arena waits on the loading screen, which has to be finished by hand as in
            // Arrive; the match against the AI is started without this step.
            Play(() => LoadingScreen.Instance.IsReady);
            LoadingScreen.Instance.OnFinishedLoading();
        }
        else PvPManager.Instance.StartAIMatch();
        Play(() => ViewManager.IsAtRest && ViewManager.instance.CurrentView!.name == fight.ToView());
        Assert.Empty(arrows);
        if (fight == GameMode.Arena) ArenaManager.Instance.ExitArena(forcedQuit: true);
        else PvPManager.Instance.EndPvPMatch();
        Play(() => ViewManager.IsAtRest && ViewManager.instance.CurrentView!.name == viewName.mainView);
        Assert.Equal(place, Assert.Single(arrows).LookAtPoint);
    }

    static (int Bots, int Artifacts, int Coins) Possessions()
    {
        var inventory = InventoryOnServer();
        return (Count("rare_lootbot"), Count("artifact_"), inventory.Balances["CO"]);

        // Matches by the start of the id, so "artifact_" covers the different artifacts. An item
        // without a number of uses counts as one: 3 uses and none given make 4.
        int Count(string id) => inventory.Items.Where(item => item.ItemId.StartsWith(id)).Sum(item => item.RemainingUses ?? 1);
    }

    /// <summary>Logs in, and goes into the first room of an operation.</summary>
    static void Enter(int operation)
    {
        WayIntoHub.Play();
        FinishLogin();
        Run.OpenRift(operation, null);
        Play(() => LoadingScreen.Instance.IsReady);
        Arrive();
    }

    static void Arrive()
    {
        LoadingScreen.Instance.OnFinishedLoading();
        Play(() => Run.current_room.Exists() && HeroManager.localHero is { isTeleporting: false });
    }

    static void Show(Action act, viewName view)
    {
        // Waits for a running transition first, so that the act starts from a settled view, and
        // afterwards until the wanted view has settled as well.
        Play(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView is not null);
        act();
        Play(() => !ViewManager.IS_IN_TRANSITION && ViewManager.instance.CurrentView!.name == view);
    }

    static void Play(Func<bool> until) => Patience.Until(until, () => App.RunFrame(1 / 60f));
}
