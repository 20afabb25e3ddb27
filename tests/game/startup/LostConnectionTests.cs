/*
 * Takes the server away during play, brings it back and checks that the game goes on where it was.
 * One test compares a list of values of the hero and its run before and after two losses. The
 * others lose the connection while the player is between two places and check that the hero
 * arrives, in a room of the right size and under the right view. The helpers build on each other:
 * EnterHub, then OpenRun up to the loading screen, then EnterRun into the run itself.
 */
namespace Corvane.Tests;

/// <summary>What a player keeps when the server goes away and comes back.</summary>
public sealed class LostConnectionTests : BackendTest
{
    public LostConnectionTests() => PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;

    static HeroUnit Hero => HeroManager.localHero!;
    /// <summary>
    /// Anything within 20 units of the teleport point counts as the hub.
    /// </summary>
    static bool IsAtHome => Vector3.Distance(Hero.Place.Position, HeroManager.HOME_TELEPORT_LOCATION) < 20;

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public void In_a_run_it_costs_nothing()
    {
        (string What, Action Set, Func<object> Read)[] things =
        [
            ("upgrade", () => ArtifactManager.AddArtifact(DataStore.Artifacts["artifact_23"]!), () => Hero.heroStats!.Range),
            ("abilities", () => ArtifactManager.AddArtifact(DataStore.Artifacts["artifact_45"]!),
                () => Hero.heroAbilities.Abilities.Count(ability => ability is not null)),
            ("more health", () => Hero.AddRiftBuff(new Buff(BuffDurationType.RIFT, ModifierStatType.Health, 0, 0.4f)), () => Hero.MaxHealth),
            ("health", () => Hero.SetCurrentHealthRaw(90), () => Hero.CurrentHealth),
            ("ride", () => Hero.super.Activate(resuming: false, overrideRank: 3), () => Hero.super.TimeRemaining),
            ("its rank", () => { }, () => Hero.super.Rank!),
            ("meter", () => Hero.super.SetSuper(60), () => Hero.super.currentSuper),
            ("place", () => PhotonManager.localPlayer!.Place.Position += new Vector3(3, 0, 3), () => Hero.Place.Position.X),
            ("enemies", () => { }, () => UnitManager.Instance.activeUnits.Count),
        ];
        EnterRun();
        // The setters run in the order of the list, so health is set to 90 after the buff that
        // raises its maximum, and the ride starts before its rank is read. Entries with an empty
        // setter are only watched.
        foreach (var (_, set, _) in things) set();
        var before = Describe();
        // The second round begins with a hero that was already restored once, so it also shows
        // that a restored state can be restored again.
        for (var losses = 0; losses < 2; losses++)
        {
            LoseConnection(seconds: 20);
            Assert.Equal(before, Describe());
        }
        App.RunFor(0.2f);
        // A scale of zero means that the panel for a new ability is not showing: abilities given
        // back after a loss are not announced as new.
        Assert.Equal(default, MasterCanvas.Instance.Object.GetBelow<NewAbility>(withInactive: true)!.parentTransform.LocalScale);

        // Numbers are rounded to whole ones, so a drift from 90 to 89.8 still reads "90" and does
        // not fail the comparison.
        string[] Describe() => Array.ConvertAll(things, thing => $"{thing.What}: {thing.Read():0}");
    }

    /// <summary>The connection is lost on the way from one place to another, and the game believes the hero where the way ends.</summary>
    [Theory]
    [InlineData("into a run")]
    [InlineData("home from a run")]
    [InlineData("into the arena")]
    [InlineData("home from practice")]
    public void Who_is_on_the_way_arrives(string way)
    {
        // Holds for both ways home; the ways into a run and into the arena put their own check in
        // its place. It is called only at the end, so it sees the hero and the room of that
        // moment.
        Func<bool> isThere = () => IsAtHome;
        switch (way)
        {
            case "into a run":
                OpenRun();
                // While no room exists the pattern does not match, which counts as not having
                // arrived.
                isThere = () => RiftManager.Instance.current_room.OrNone() is { } room && IsNear(room.startPosition);
                break;
            case "home from a run":
                EnterRun();
                RiftManager.Instance.ExitRift();
                Play(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
                OperationTest.LeaveResults();
                break;
            case "into the arena":
                EnterHub();
                ArenaManager.Instance.EnterSolo(ArenaManager.Instance.data[0].arenaId);
                GoOn();
                isThere = () => IsNear(ArenaManager.Instance.arena!.playerSpawnPoint);
                break;
            case "home from practice":
                EnterHub();
                PvPManager.Instance.StartAIMatch();
                App.RunFor(2);
                PvPManager.Instance.EndPvPMatch();
                break;
        }
        // The loss has to fall between two places: either the transition covers the screen or the
        // mode has already changed to the arena.
        Play(() => TransitionScreen.IsCovering || Game.CurrentGameMode == GameMode.Arena);
        LoseConnection(seconds: 5);
        Play(() => ViewManager.IsAtRest && Hero.Exists());
        Assert.True(isThere());
        Assert.Equal(Game.CurrentGameMode.ToView(), ViewManager.instance.CurrentView!.name);
        // A hub room takes 12 players and a room of one's own takes 1, so the size tells which
        // kind the player was brought back to.
        Assert.Equal(IsAtHome ? 12 : 1, PhotonManager.Client.Room!.MaxPlayers);
        Assert.True(Hero.CanMove);

        static bool IsNear(Place place) => Vector3.Distance(Hero.Place.Position, place.Position) < 3;
    }

    /// <summary>The login screen is about to go, and the hub is not there yet.</summary>
    [Fact]
    public void Who_has_just_joined_enters_the_hub()
    {
        App.Scenes.Load("Launcher");
        App.RunFrame(0.01f);
        PhotonManager.Client.Joined += Lose;
        WayIntoHub.GoOn();
        Play(() => ViewManager.IsAtRest);
        Assert.True(IsAtHome);
        Assert.False(ViewManager.instance.IsReconnecting);

        static void Lose()
        {
            // Taken off before giving up, because the join after the reconnect would otherwise be
            // lost in the same way, again and again.
            PhotonManager.Client.Joined -= Lose;
            // The client drops the connection by itself here, so the server keeps running.
            PhotonManager.Client.GiveUp(DisconnectCause.Lost);
        }
    }

    static void EnterHub()
    {
        WayIntoHub.Play();
        FinishLogin();
    }

    /// <summary>Up to the touch that leaves the loading screen.</summary>
    static void OpenRun()
    {
        EnterHub();
        RiftManager.Instance.OpenRift(10, null);
        GoOn();
    }

    static void EnterRun()
    {
        OpenRun();
        Play(() => RiftManager.Instance.current_room.Exists() && !TransitionScreen.IsCovering);
    }

    static void GoOn()
    {
        Play(() => LoadingScreen.Instance.IsReady);
        LoadingScreen.Instance.OnFinishedLoading();
    }

    /// <summary>The server is away for a while, and whoever wants to fights on.</summary>
    void LoseConnection(float seconds)
    {
        var hero = Hero;
        StopServer();
        // The seconds are counted from when the client has noticed the loss, not from when the
        // server stopped.
        Play(() => PhotonManager.Client.Room is null);
        App.RunFor(seconds);
        StartServer();
        // The old hero may still exist for a while, so the wait asks for one that is a different
        // object.
        Play(() => Hero.Exists() && Hero != hero);
    }

    static void Play(Func<bool> until) => Patience.Until(until, () => App.RunFrame(1 / 60f));
}
