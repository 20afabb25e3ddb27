/*
 * Runs the game's room manager against a real room server and checks how a player gets into hubs,
 * solo runs, duels and friends' rooms. The game plays as "me", while other players are bare
 * connections from Arrive that send server calls themselves and read the notices that come back.
 * Handlers on the manager's static events write into one list, and its order is what many tests
 * compare. EnterHub is the usual first step; transitions then change rooms, and RunUntil plays
 * frames until the expected state is there.
 */
using System.Text.Json;
using Corvane.Server.Contract;
using Corvane.Server.Tests;

namespace Corvane.Tests;

public sealed class PhotonManagerTests : RoomTest
{
    /// <summary>
    /// A duel room holds two players and carries RT = 3. A search for two players without that
    /// property does not find it, as the search test shows.
    /// </summary>
    static readonly RoomFilter DuelFilter = new(2, new() { ["RT"] = 3 });

    readonly List<string> heard = [];
    /// <summary>
    /// The user ids present when the duel was announced, sorted.
    /// </summary>
    string[] heroesAtDuel = [];
    readonly PhotonManager manager;

    public PhotonManagerTests()
    {
        PhotonManager.USE_PHOTON = true;
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        PhotonManager.MAX_PLAYERS_IN_ROOM = 12;
        // These events are static, so each handler added here is taken off again in Dispose;
        // otherwise a later test would write into this one's list.
        PhotonManager.E_OnAttemptToJoinRoom += OnAttempt;
        PhotonManager.E_OnConnectedToMaster += OnConnected;
        PhotonManager.E_OnPlayerJoinedRoom += OnJoined;
        PhotonManager.E_OnSpawnLocalPlayer += OnHeroReady;
        PhotonManager.E_OnLocalPlayerSpawned += OnSpawned;
        PhotonManager.E_OnMatchFound += OnMatchFound;
        PhotonManager.E_OnFriendRoomReady += OnFriendRoomReady;
        PhotonManager.E_OnDuelReady += OnDuelReady;

        WorldLayers.Define();
        App.Load(typeof(PhotonManager).Assembly);
        DataStore.Initialise();
        manager = new PhotonManager();
        // The data is loaded before the managers that use it go into the scene. The client gets
        // its name, address and ticket last, but still before a test tries to join.
        App.Scenes.Add(new SceneObject("managers", new IEnumeratorObject(), new PoolManager(), new GameBalancer(), new HeroManager(), manager));
        (Client.Nickname, Client.Server, Client.Ticket) = ("Me", Server.Address, Server.Tickets.Issue("me"));
    }

    static RealtimeClient Client => PhotonManager.Client;

    public override void Dispose()
    {
        PhotonManager.E_OnAttemptToJoinRoom -= OnAttempt;
        PhotonManager.E_OnConnectedToMaster -= OnConnected;
        PhotonManager.E_OnPlayerJoinedRoom -= OnJoined;
        PhotonManager.E_OnSpawnLocalPlayer -= OnHeroReady;
        PhotonManager.E_OnLocalPlayerSpawned -= OnSpawned;
        PhotonManager.E_OnMatchFound -= OnMatchFound;
        PhotonManager.E_OnFriendRoomReady -= OnFriendRoomReady;
        PhotonManager.E_OnDuelReady -= OnDuelReady;
        App.Quit();
        base.Dispose();
    }

    [Fact]
    public async Task The_first_player_opens_a_hub_room_and_the_next_one_meets_it_there()
    {
        EnterHub();
        // The first attempt finds no connection and only opens one; the second, after "connected",
        // joins the room.
        Assert.Equal(["attempt", "connected", "attempt", "joined", "hero", "spawned MULTIPLAYER"], heard);
        Assert.Equal("Core", App.Scenes.Current.Name);
        Assert.InRange(Vector3.Distance(PhotonManager.localPlayer!.Place.Position, HeroManager.HOME_TELEPORT_LOCATION), 0, 15);

        await using var other = await Arrive("other");
        // A hub for 12 is open, but a search for 8 players does not find it, so the size has to
        // match.
        await other.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(8, []));
        await other.Next(nameof(IRoomClient.RandomJoinFailed));
        await other.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(12, []));
        var room = (RoomState)(await other.Next(nameof(IRoomClient.Joined)))[0]!;
        Assert.Equal([("me", "Me"), ("other", "Peer")], room.Players.Select(p => (p.UserId, p.Nickname)));
        // The user id is also published as a player property.
        Assert.Equal("me", room.Players[0].Properties["pfid"]);
        Assert.Equal(PhotonPlayerManager.Template.Name, room.Objects.Single().Template);

        // The peer came second, so its first object has the id of player 2 and index 0. Where a
        // peer opens the room itself, as in one duel below, it is player 1.
        await other.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(2, 0), PhotonPlayerManager.Template.Name, 1f, 0f, 2f);
        RunUntil(() => manager.photonPlayerList.Count == 2);
        Assert.Equal("PLAYER - (Peer)", manager.GetPhotonPlayer(Client.Room!.Players[1])!.Object.Name);
    }

    [Fact]
    public async Task Others_wear_what_they_wore_on_arrival_and_what_they_put_on_later()
    {
        EnterHub();
        var helmets = DataStore.EquippableLookup.itemDataList.Where(item => item.type == EquippableSlotType.Helmet).Take(2).ToArray();
        await using var other = await Arrive("other");
        await other.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(12, []));
        // Sent before the hero is created, so the helmet has to be taken from properties that are
        // already there. The second change arrives when the hero is standing.
        await other.Send(nameof(IRoomServer.SetPlayerProperties), Wearing(helmets[0]));
        await other.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(2, 0), PhotonPlayerManager.Template.Name, 1f, 0f, 2f);
        RunUntil(() => manager.photonPlayerList.Count == 2);
        Assert.Equal(helmets[0].localItemID, Shown());
        await other.Send(nameof(IRoomServer.SetPlayerProperties), Wearing(helmets[1]));
        RunUntil(() => Shown() == helmets[1].localItemID);

        // Index 1 is the peer, because the local player was listed first.
        string Shown() => manager.photonPlayerList[1].Character.CharacterGear.currentServerState.equippedDictionary[EquippableSlotType.Helmet];

        // The gear travels as JSON text under the key "g".
        static Dictionary<string, object?> Wearing(EquippableItemData item) =>
            new() { ["g"] = JsonSerializer.Serialize(new CharacterGear.GearServerState().UpdateAndReturnState(item.type, item.localItemID)) };
    }

    [Fact]
    public async Task A_run_takes_the_player_into_a_room_of_its_own_and_back()
    {
        EnterHub();
        var hub = Client.Room!.Name;
        var hubHero = PhotonManager.localPlayer!;
        // Somebody has to stay behind, so that the hub still exists when the player comes back
        // from the run.
        await using var other = await Arrive("other");
        await other.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(12, []));
        await other.Next(nameof(IRoomClient.Joined));
        heard.Clear();

        HeroManager.CURRENT_TELEPORT_LOCATION = new Vector3(100, 0, -20);
        PhotonManager.TransitionToSoloRoom();
        RunUntil(() => heard.Contains("joined"));
        // The hero appears before "joined" is heard, the other way round from the hub.
        Assert.Equal(["connected", "hero", "spawned SOLO", "joined"], heard);
        Assert.True(hubHero.IsGone);
        // A solo room is closed and hidden, so nobody else can find or enter it.
        Assert.Equal((1, false, false), (Client.Room!.MaxPlayers, Client.Room.IsOpen, Client.Room.IsVisible));
        Assert.Equal(new Vector3(100, 0, -20), PhotonManager.localPlayer!.Place.Position);
        // The place for the next arrival is used once; after that it points home again.
        Assert.Equal(HeroManager.HOME_TELEPORT_LOCATION, HeroManager.CURRENT_TELEPORT_LOCATION);

        heard.Clear();
        PhotonManager.TransitionToMultiRoom();
        RunUntil(() => heard.Contains("joined"));
        // The same name and two players prove that it is the old hub and not a new one.
        Assert.Equal((hub, 2), (Client.Room!.Name, Client.Room.Players.Count));
    }

    [Fact]
    public async Task Who_searches_first_waits_and_the_duel_begins_when_the_opponent_is_ready()
    {
        EnterHub();
        PhotonManager.TransitionToPVPRoom();
        RunUntil(() => Client.Room?.MaxPlayers == 2);
        Assert.True(PhotonManager.isSearching);

        await using var opponent = await Arrive("opponent");
        // The waiting room also takes two players, yet this search fails because it does not ask
        // for RT. The next one does and gets in.
        await opponent.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(2, []));
        await opponent.Next(nameof(IRoomClient.RandomJoinFailed));
        await opponent.Send(nameof(IRoomServer.JoinRandom), DuelFilter);
        await opponent.Next(nameof(IRoomClient.Joined));
        RunUntil(() => heard.Contains("match found"));
        // As soon as both are in, the room is closed and hidden, and the opponent is told so.
        Assert.Equal([false, false], await opponent.Next(nameof(IRoomClient.AccessChanged)));
        App.RunFrame(0.01f);
        Assert.False(PhotonManager.isSearching);
        // A match is found when the opponent joins, but the duel waits, because the opponent has
        // not yet sent a hero or a loadout.
        Assert.DoesNotContain("duel", heard);

        await opponent.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(2, 0), PhotonPlayerManager.Template.Name, 1f, 0f, 2f);
        await opponent.Send(nameof(IRoomServer.SetPlayerProperties), new Dictionary<string, object?> { ["a"] = "loadout" });
        RunUntil(() => heard.Contains("duel"));
    }

    [Fact]
    public async Task Who_joins_a_waiting_opponent_begins_the_duel_with_the_opponents_hero_in_sight()
    {
        EnterHub();
        await using var opponent = await Arrive("opponent");
        // RT is also named as a lobby key, so that the search can compare it.
        await opponent.Send(nameof(IRoomServer.Create), new RoomOptions(2) { Properties = DuelFilter.Properties, LobbyKeys = ["RT"] });
        // The hero is in the room before the player arrives, so it must be among those present
        // when the duel begins.
        await opponent.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(1, 0), PhotonPlayerManager.Template.Name, 1f, 0f, 2f);
        await opponent.Next(nameof(IRoomClient.Joined));

        PhotonManager.TransitionToPVPRoom();
        RunUntil(() => heard.Contains("duel"));
        Assert.Equal(["me", "opponent"], heroesAtDuel);
        Assert.False(PhotonManager.isSearching);
    }

    [Fact]
    public void A_friend_is_awaited_in_a_room_named_after_both()
    {
        EnterHub();
        PhotonManager.TransitionToFriendRoom("friend");
        RunUntil(() => heard.Contains("ready for friend"));
        // The name puts the one who waits first and the friend second.
        Assert.Equal("me_friend", Client.Room!.Name);
    }

    [Fact]
    public void A_friend_who_is_not_there_leaves_the_player_in_a_hub()
    {
        EnterHub();
        // Cleared so that the wait below ends on the return to a hub and not on the first arrival.
        heard.Clear();
        PhotonManager.TransitionToJoinFriendRoom("gone");
        RunUntil(() => heard.Contains("spawned MULTIPLAYER"));
        Assert.Equal(12, Client.Room!.MaxPlayers);
    }

    [Fact]
    public async Task In_a_duel_the_owner_of_a_hero_settles_what_befalls_it()
    {
        // What a stun looks like on the way: the status and the target go as numbers, here 3 for
        // STUNNED and 1 for PLAYER.
        const string stun = """{"status":3,"time":2,"damagePerSecond":0,"targetType":1}""";
        App.Scenes.Add(new SceneObject("units", new UnitManager()));
        EnterHub();
        Game.SetCurrentGameMode(GameMode.Pvp);
        await using var other = await Arrive("other");
        await other.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(12, []));
        await other.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(2, 0), PhotonPlayerManager.Template.Name, 1f, 0f, 2f);
        RunUntil(() => manager.photonPlayerList.Count == 2);

        var opponent = manager.photonPlayerList[1].heroUnit;
        opponent.SetStatus(new StatusDamage(UnitStatus.STUNNED, 2, 0, DamageTarget.PLAYER));
        // A status set on somebody else's hero is only sent to its owner. It does not take hold
        // here until the owner says so.
        Assert.Equal([stun], await Called(other, "NetworkedStatusDamage"));
        Assert.False(opponent.HasStatus(UnitStatus.STUNNED));

        var hero = HeroManager.localHero!;
        hero.Die();
        // The peer calls on the object of player 1, which is the hero of this game. Neither a
        // revival nor a stun from outside may change a dead hero.
        await other.Send(nameof(IRoomServer.Call), ObjectState.IdOf(1, 0), "Revive", Array.Empty<string>());
        await other.Send(nameof(IRoomServer.Call), ObjectState.IdOf(1, 0), "NetworkedStatusDamage", new[] { stun });
        // Serves as a marker: it is sent after the two calls, so when it arrives they have been
        // dealt with. Without it the checks could pass merely because the calls were still on the
        // way.
        await other.Send(nameof(IRoomServer.SetPlayerProperties), new Dictionary<string, object?> { ["l"] = 5 });
        RunUntil(() => Client.Room!.Players[1].Properties.ContainsKey("l"));
        Assert.True(hero.IsDead);
        Assert.False(hero.HasStatus(UnitStatus.STUNNED));

        hero.Revive(0);
        // The owner's own revival is passed on to the other player, without arguments.
        Assert.Empty(await Called(other, "Revive"));
        await other.Send(nameof(IRoomServer.Call), ObjectState.IdOf(1, 0), "NetworkedStatusDamage", new[] { stun });
        // The key is already there from the first marker, so this time the wait is for the new
        // value.
        await other.Send(nameof(IRoomServer.SetPlayerProperties), new Dictionary<string, object?> { ["l"] = 6 });
        RunUntil(() => Client.Room!.Players[1].Properties["l"] is 6);
        Assert.False(hero.HasStatus(UnitStatus.STUNNED));

        // Up to here the revived hero was protected; the same call that had no effect before now
        // stuns it.
        hero.RemoveInvunerability();
        await other.Send(nameof(IRoomServer.Call), ObjectState.IdOf(1, 0), "NetworkedStatusDamage", new[] { stun });
        RunUntil(() => hero.HasStatus(UnitStatus.STUNNED));
        Game.SetCurrentGameMode(GameMode.FreeRoam);
    }

    [Fact]
    public async Task A_player_who_plays_on_elsewhere_has_lost_the_duel_here_and_comes_back_to_a_hub_only_when_asked()
    {
        var gaveUp = false;
        void OnGaveUp(DisconnectCause cause) => gaveUp = cause == DisconnectCause.Replaced;
        PhotonManager.E_OnGaveUpReconnecting += OnGaveUp;
        EnterHub();
        PhotonManager.TransitionToPVPRoom();
        RunUntil(() => Client.Room?.MaxPlayers == 2 && PhotonManager.localPlayer.Exists());
        // With 1 health left, full health after the return can only mean that the hero was
        // restored.
        HeroManager.localHero!.SetCurrentHealthRaw(1);
        // A second connection under the same user id takes the place of this one.
        await using var elsewhere = await Arrive("me");
        RunUntil(() => gaveUp);
        PhotonManager.E_OnGaveUpReconnecting -= OnGaveUp;
        // Twenty seconds without a return show that the game does not reconnect by itself, and the
        // hero stays unable to move.
        App.RunFor(20);
        Assert.Equal(RealtimeState.Disconnected, Client.State);
        Assert.False(HeroManager.localHero.CanMove);

        manager.Reconnect();
        RunUntil(() => Client.Room?.MaxPlayers == 12);
        Assert.Equal(HeroManager.localHero.MaxHealth, HeroManager.localHero.CurrentHealth);
        Assert.InRange(Vector3.Distance(PhotonManager.localPlayer!.Place.Position, HeroManager.HOME_TELEPORT_LOCATION), 0, 15);
    }

    [Fact]
    public async Task A_game_out_of_sight_hands_the_room_over_to_one_that_runs()
    {
        // Kept, so that the handler is still there after the hub's scene has been loaded.
        App.Scenes.Add(new SceneObject("handler", new MasterClientHandler()) { IsKept = true });
        EnterHub();
        await using var paused = await Arrive("paused");
        await using var present = await Arrive("present");
        // The order of joining is fixed: "present" is second in the room and "paused" third, which
        // the pattern below relies on.
        foreach (var peer in (Peer<IRoomClient>[])[present, paused])
        {
            await peer.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(12, []));
            await peer.Next(nameof(IRoomClient.Joined));
        }
        await paused.Send(nameof(IRoomServer.SetPlayerProperties), new Dictionary<string, object?> { ["isPaused"] = true });
        // Waits until this game knows that the third player is paused; only then can the choice of
        // a successor take it into account.
        RunUntil(() => Client.Room!.Players is [_, _, { Properties.Count: > 0 }]);
        App.Pause(true);
        RunUntil(() => Client.Room!.Master.UserId == "present");
        Assert.True(Client.LocalPlayer.Properties.ContainsKey("isPaused"));
        // The mark is gone in the same step, with no frame played in between.
        App.Pause(false);
        Assert.False(Client.LocalPlayer.Properties.ContainsKey("isPaused"));
    }

    [Fact]
    public void Without_rooms_the_game_plays_alone()
    {
        PhotonManager.USE_PHOTON = false;
        manager.AttemptToJoinToRoom();
        manager.EnterWithoutConnectingToPhoton();
        // Each of the two frames gives the step before it a chance to raise its events.
        App.RunFrame(0.01f);
        PhotonManager.TransitionToSoloRoom();
        App.RunFrame(0.01f);
        // Neither the attempt to join nor the change to a solo room adds anything; the one arrival
        // comes from entering without a connection.
        Assert.Equal(["hero", "spawned MULTIPLAYER"], heard);
        Assert.True(PhotonManager.localPlayerManager!.IsLocalPlayer());
        Assert.Equal(RealtimeState.Disconnected, Client.State);
    }

    /// <summary>Another player's connection, without a game behind it.</summary>
    /// <summary>The arguments of the next call of a name that reaches a player.</summary>
    static async Task<string[]> Called(Peer<IRoomClient> player, string name)
    {
        while (true)
        {
            // Notices that do not match are taken and dropped, so a later wait for one of them
            // would not find it. In a call the name stands at index 2 and its arguments at index
            // 3.
            var (notice, values) = await player.Any();
            if (notice == nameof(IRoomClient.Called) && values[2] is string called && called == name)
                return (string[])values[3]!;
        }
    }

    async Task<Peer<IRoomClient>> Arrive(string userId)
    {
        var peer = new Peer<IRoomClient>(Server.Address + IRoomServer.Path, Server.Tickets.Issue(userId));
        await peer.Open();
        // Enters with the network version of the game, then waits for Ready, so the peer can join
        // or open a room as soon as it is returned. It is in no room yet.
        await peer.Send(nameof(IRoomServer.Enter), "Peer", GameSettingsData.NetworkVersion, new Dictionary<string, object?>());
        await peer.Next(nameof(IRoomClient.Ready));
        return peer;
    }

    void EnterHub()
    {
        manager.AttemptToJoinToRoom();
        // An existing player object is the sign of arrival; the tests read its place and the
        // events that led to it.
        RunUntil(() => PhotonManager.localPlayer.Exists());
    }

    void OnAttempt() => heard.Add("attempt");
    void OnConnected() => heard.Add("connected");
    void OnJoined() => heard.Add("joined");
    void OnHeroReady() => heard.Add("hero");
    void OnSpawned(PhotonRoomType type) => heard.Add($"spawned {type}");
    void OnMatchFound() => heard.Add("match found");
    void OnFriendRoomReady(string friend) => heard.Add($"ready for {friend}");

    void OnDuelReady()
    {
        heard.Add("duel");
        // Taken at the moment of the event, because players can still come and go afterwards.
        // Sorting makes the result independent of who joined first.
        heroesAtDuel = [.. manager.photonPlayerList.Select(p => p.photonPlayer!.UserId).Order()];
    }
}
