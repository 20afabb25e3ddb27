/*
 * Checks what becomes of things tied to the hero when it is moved, killed or replaced in one step:
 * a shipyard camera, the spawner of a quest and the defended zone of a run. One test also spends a
 * season point just before the game closes and looks for it after a restart. The constructor
 * brings each test into the multiplayer hub, and the helpers then jump the player, open a run or
 * drop the server, playing frames until the game has settled.
 */
using _SCRIPTS.Controllers;
using _SCRIPTS.Quest;

namespace Corvane.Tests;

/// <summary>The player is taken away from where it stood, and its hero is gone without having walked off.</summary>
public sealed class LeftBehindTests : BackendTest
{
    public LeftBehindTests()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        WayIntoHub.Play();
        FinishLogin();
    }

    /// <summary>
    /// Looked up at each use, since a reconnect puts another hero in its place and a stored
    /// reference would still point to the old one.
    /// </summary>
    static HeroUnit Hero => HeroManager.localHero!;

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public void Whoever_begins_a_run_beside_the_likeness_in_the_shipyard_sees_the_run()
    {
        var pad = App.Scenes.FindAll<ShipyardPad>().Single();
        // 4.5 units from the pad is near enough to switch its camera on, which the next line
        // confirms; otherwise the check after the run would prove nothing.
        GoTo(pad.Place.Position + new Vector3(0, 0, -4.5f));
        Assert.True(pad.vCam.IsEnabled);
        EnterRun();
        Assert.InRange(Vector3.Distance(App.Cameras.Main.Position, Hero.Place.Position), 0, 100);
    }

    /// <summary>A boss is beaten when nobody is left, wherever.</summary>
    [Fact]
    public void Nobody_comes_any_more_for_whoever_begins_a_run_among_the_structures_of_a_quest()
    {
        var definition = QuestManager.Instance.GetTimedQuestData("daily_DestroyStructures")!;
        var quest = (TimedQuestDestroyStructures)TimedQuest.GenerateSelectedQuest(definition.timedQuestType, definition)!;
        QuestManager.Instance.activeQuests.dailyQuests.Add(quest);
        // The structures are read only after SpawnItems, and the quest is already listed as active
        // by then.
        QuestObjectManager.Instance.SpawnItems(quest);
        GoTo(quest.structures!.Place.Position + new Vector3(3, 0, 3));
        Assert.True(quest.structures.continuousSpawner.Active);
        EnterRun();
        Assert.Equal((false, false), (quest.structures.IsHeroInside, quest.structures.continuousSpawner.Active));
    }

    [Fact]
    public void Points_of_the_season_that_were_given_just_before_the_game_was_closed_are_there()
    {
        PlayerManager.Instance.LocalPlayer.LevelData.paragonLevel = 10;
        ViewManager.instance.ChangeViewWhenFree(viewName.paragonView);
        Play(() => ViewManager.instance.CurrentView?.name == viewName.paragonView && !ViewManager.IS_IN_TRANSITION);
        App.RunFor(3);
        // The app quits with no frame in between, so whatever the click started gets no further
        // frame to finish in.
        App.Scenes.FindAll<ParagonPanel>()[0].modules[0].OnAddPointClicked();
        App.Quit();
        RestartGame();
        Assert.Equal(1, HeroManager.Instance.savedClassInfoList[0].currentParagonPointsServerData!.paragonStats[0].points);
    }

    /// <summary>The zone of a run waits for its hero, dead or alive, and also for the next one.</summary>
    [Fact]
    public void Over_a_lost_connection_a_zone_is_held_by_whoever_lives()
    {
        EnterRun();
        var room = RiftManager.Instance.current_room!;
        var zone = DefendRiftArea.Build(Surroundings.Ice, [room.startPosition]).Get<DefendRiftArea>()!;
        zone.timeRemaining = zone.DefendTime;
        zone.Place.Position = Hero.Place.Position;
        App.Scenes.Add(zone.Object);
        LoseConnection();
        // The hero that came back counts as inside, and the exchange of heroes is not noted as
        // leaving.
        Assert.Equal((true, false), (zone.IsHeroInside, zone.leftArea));
        Hero.Die();
        LoseConnection();
        var left = zone.timeRemaining;
        App.RunFor(1);
        // With the hero dead after a second loss, a second of play takes nothing off the clock.
        Assert.Equal((left, false), (zone.timeRemaining, zone.leftArea));
        Hero.Revive(0);
        App.RunFor(1);
        // Once it lives again, one second of play costs about one second; 0.1 is allowed for the
        // length of frames.
        Assert.InRange(zone.timeRemaining, left - 1.1f, left - 0.9f);
    }

    static void GoTo(Vector3 place)
    {
        // The player object is moved, not the hero, and the second that follows lets the rest of
        // the game catch up.
        PhotonManager.localPlayer!.Place.Position = place;
        App.RunFor(1);
    }

    static void EnterRun()
    {
        RiftManager.Instance.OpenRift(10, null);
        Play(() => LoadingScreen.Instance.IsReady);
        LoadingScreen.Instance.OnFinishedLoading();
        Play(() => RiftManager.Instance.current_room.Exists() && !TransitionScreen.IsCovering);
        App.RunFor(2);
    }

    void LoseConnection()
    {
        var hero = Hero;
        StopServer();
        Play(() => PhotonManager.Client.Room is null);
        StartServer();
        Play(() => Hero.Exists() && Hero != hero);
        App.RunFor(0.5f);
    }

    static void Play(Func<bool> until) => Patience.Until(until, () => App.RunFrame(1 / 60f));
}
