/*
 * Runs real clients against a server on this machine and checks what each one reports and which
 * objects it makes. The clients share one App and its scenes, so a host's own object and the
 * guest's copy of it stand side by side and both come out of Copies(). Answers travel over a real
 * connection: a test either runs a single frame, where the result must be there by then, or waits
 * with RunUntil for what another player caused. Meet() builds the usual pair of players; tests
 * about joining or refusal set up their rooms themselves.
 */
using Corvane.Server.Contract;
using Corvane.Server.Tests;

namespace Corvane.Tests;

public sealed class RealtimeClientTests : RoomTest
{
    static readonly Template player = new("test player", () => new SceneObject("player", new RoomObject(), new Mirror()));
    /// <summary>
    /// Unlike the player template it has no RoomObject, and CreateObject throws for it.
    /// </summary>
    static readonly Template crate = new("test crate", () => new SceneObject("crate"));

    /// <summary>Stands for a hero: listens to calls and streams a number.</summary>
    sealed class Mirror : Component, IStreamed
    {
        public List<string> Heard { get; } = [];
        public int Aim { get; set; }

        protected override void OnCreated()
        {
            var shared = Get<RoomObject>()!;
            // The level is read when the event comes, not at creation. Without a property "l" the
            // line ends in "level " and nothing more, as it does after Meet().
            shared.Entered += () => Heard.Add($"entered, level {shared.Owner!.Properties.GetValueOrDefault("l")}");
            // The 2 is the number of values a call must bring; one with fewer does not get here.
            // Sender is null without a room, which leaves the text before the colon empty.
            shared.Handle("ExecuteAbility", 2, call => Heard.Add($"{call.Sender?.UserId}: {call[0]} {call[1]}"));
        }

        /// <summary>
        /// Write and Read must stay a pair: one Int32 out, one Int32 in, or the reader loses its
        /// place in the stream.
        /// </summary>
        public void Write(BinaryWriter state) => state.Write(Aim);
        public void Read(BinaryReader state) => Aim = state.ReadInt32();
    }

    public RealtimeClientTests() => App.Templates.Collect(typeof(RealtimeClientTests).Assembly);

    [Fact]
    public void A_newcomer_has_the_others_objects_in_the_frame_after_joining()
    {
        var host = Connect("host");
        // Set before the room exists, so that the level is already known when the guest's copy
        // raises Entered.
        host.SetPlayerProperty("l", 7);
        host.Create(new RoomOptions(2));
        App.RunFrame(0.1f);
        var own = host.CreateObject(player, new Vector3(1, 2, 3));
        own.Get<Mirror>()!.Aim = 5;
        // This frame lets the host send Aim before the guest asks to join, since the copy has to
        // begin with 5 and not with 0.
        App.RunFrame(0.1f);

        var guest = Connect("guest");
        var entered = new List<string>();
        host.PlayerEntered += p => entered.Add($"{p.UserId}, {host.Room!.Players.Count} of {host.Room.MaxPlayers}");
        guest.JoinRandom(new RoomFilter(2, []));
        // One frame only, on purpose: players, objects and their states must all be there when it
        // ends. What the host hears of the newcomer may take longer, hence the RunUntil further
        // down.
        App.RunFrame(0.1f);

        Assert.Equal(["host", "guest"], guest.Room!.Players.Select(p => p.UserId));
        Assert.Equal((true, false), (host.IsMaster, guest.IsMaster));
        var copy = Copies().Single(c => !c.Get<RoomObject>()!.IsMine);
        Assert.Equal(["entered, level 7"], copy.Heard);
        Assert.Equal((new Vector3(1, 2, 3), 5), (copy.Place.Position, copy.Aim));
        RunUntil(() => entered.Count > 0);
        Assert.Equal(["guest, 2 of 2"], entered);
    }

    [Fact]
    public void A_call_to_everyone_runs_here_at_once_and_there_under_the_senders_name()
    {
        var (_, _, own, copy) = Meet();
        own.Get<RoomObject>()!.CallEveryone("ExecuteAbility", "dash", "north");
        // No frame has run since the call, so this holds only if the caller's own handler runs
        // inside CallEveryone.
        Assert.Equal("host: dash north", own.Heard[^1]);
        // Neither an unknown name nor a missing value may be heard or keep the valid call after
        // them from arriving.
        own.Get<RoomObject>()!.CallOthers("Unknown");
        own.Get<RoomObject>()!.CallOthers("ExecuteAbility", "too few");
        own.Get<RoomObject>()!.CallOthers("ExecuteAbility", "dash", "south");
        // Set after the calls to serve as an end mark: once the copy shows 9, what was sent before
        // is expected to have arrived.
        own.Aim = 9;
        RunUntil(() => copy.Aim == 9);
        // The first entry is skipped because it is the one from Entered. The own object counts
        // two, Entered and "dash north", since CallOthers does not run here.
        Assert.Equal(["host: dash north", "host: dash south"], copy.Heard[1..]);
        Assert.Equal(2, own.Heard.Count);
    }

    [Fact]
    public void Without_a_room_a_call_to_everyone_runs_here()
    {
        var alone = player.Create<Mirror>(default, Quaternion.Identity);
        alone.Get<RoomObject>()!.CallEveryone("ExecuteAbility", "dash", "");
        alone.Get<RoomObject>()!.CallOthers("ExecuteAbility", "dash", "");
        // A single entry shows three things: CallEveryone ran without a sender, CallOthers did
        // nothing here, and Entered was not raised.
        Assert.Equal([": dash "], alone.Heard);
    }

    [Fact]
    public void Every_write_of_a_property_is_announced_to_both_also_an_equal_one()
    {
        var (host, guest, _, _) = Meet();
        var heard = new List<string>();
        foreach (var (name, client) in new[] { ("host", host), ("guest", guest) })
        {
            client.PlayerPropertiesChanged += (player, changes) => heard.Add($"{name}: {player.UserId} {Text(changes)}");
            // Reads the room inside the event, so "p1l=3 -> 3" proves that the new value is stored
            // before the change is announced.
            client.RoomPropertiesChanged += changes => heard.Add($"{name}: room {Text(changes)} -> {client.Room!.Properties.GetValueOrDefault("p1l")}");
        }
        host.SetPlayerProperty("a", "loadout");
        host.SetPlayerProperty("a", "loadout");
        // Null removes the property: the change is announced as "a=", and the key is gone from the
        // guest's view of the host.
        host.SetPlayerProperty("a", null);
        host.SetRoomProperty("p1l", 3);
        // Four writes, each heard by two clients, make eight.
        RunUntil(() => heard.Count == 8);

        string[] expected = ["host a=loadout", "host a=loadout", "host a=", "room p1l=3 -> 3"];
        // Sorted out by client because only the order within one client is fixed, not how the two
        // mix.
        Assert.Equal(expected.Select(e => "host: " + e), heard.Where(h => h.StartsWith("host: ", StringComparison.Ordinal)));
        Assert.Equal(expected.Select(e => "guest: " + e), heard.Where(h => h.StartsWith("guest: ", StringComparison.Ordinal)));
        Assert.False(guest.Room!.Players[0].Properties.ContainsKey("a"));

        static string Text(IReadOnlyDictionary<string, object?> changes) => string.Join(",", changes.Select(c => $"{c.Key}={c.Value}"));
    }

    [Fact]
    public void Leaving_takes_all_objects_of_the_room_away_here_and_the_own_one_there()
    {
        var (host, guest, own, copy) = Meet();
        var guestsOwn = guest.CreateObject(player, default).Get<Mirror>()!;
        var reported = new List<string>();
        guest.Left += () => reported.Add("left");
        guest.Ready += () => reported.Add("ready");
        host.PlayerLeft += p => reported.Add($"{p.UserId} gone, {host.Room!.Players.Count} here");
        // Two players with one object each, and a copy of each at the other, make four. After the
        // guest has left, only the host's own remains.
        RunUntil(() => Copies().Count == 4);
        guest.Leave();
        RunUntil(() => reported.Count == 3 && Copies().Count == 1);

        // The host's notice may fall before, between or after the guest's two, so it is checked
        // apart from their order.
        Assert.Equal(["left", "ready"], reported.Where(r => !r.Contains("gone")));
        Assert.Contains("guest gone, 1 here", reported);
        Assert.True(guestsOwn.IsGone && copy.IsGone && !own.IsGone);
        Assert.Null(guest.Room);
    }

    /// <summary>By then the game may read states as those of a duel, which hold more.</summary>
    [Fact]
    public void Whoever_is_leaving_reads_no_state_of_the_old_room()
    {
        var (_, guest, own, copy) = Meet();
        own.Aim = 9;
        App.RunFrame(0.1f);
        // Real time passes but no frame runs, so the state with 9 can reach the guest while
        // nothing reads it. Leave then comes ahead of the frame that would, and Aim must still be
        // 0.
        Thread.Sleep(100);
        guest.Leave();
        RunUntil(() => copy.IsGone);
        Assert.Equal(0, copy.Aim);
    }

    [Fact]
    public void A_request_given_up_is_never_reported()
    {
        var client = Connect("fickle");
        var reported = new List<string>();
        client.Joined += () => reported.Add("joined");
        client.Left += () => reported.Add("left");
        client.RandomJoinFailed += _ => reported.Add("failed");
        client.Ready += () => reported.Add("ready");
        client.Create(new RoomOptions(1));
        // No frame lies between request and Leave, so the outcome of the request is still open.
        // Each of the two rounds may report "ready" and nothing else.
        client.Leave();
        App.RunFrame(0.1f);
        client.JoinRandom(new RoomFilter(1, []));
        client.Leave();
        App.RunFrame(0.1f);
        Assert.Equal(["ready", "ready"], reported);
        Assert.Equal(RealtimeState.Ready, client.State);
    }

    [Fact]
    public void A_peer_cannot_make_what_is_not_meant_to_be_shared()
    {
        var host = Connect("host");
        host.Create(new RoomOptions(2));
        App.RunFrame(0.1f);
        Assert.Throws<InvalidOperationException>(() => host.CreateObject(crate, default));

        // A bare link instead of a RealtimeClient, because the client would refuse to send such
        // objects itself.
        var peer = new ServerLink(Server.Address + IRoomServer.Path, Server.Tickets.Issue("peer"));
        peer.OnAnswer<string>(nameof(IRoomClient.Ready), _ => { });
        peer.OnAnswer<RoomState, int, bool>(nameof(IRoomClient.Joined), (_, _, _) => { });
        peer.Open(nameof(IRoomServer.Enter), "peer", "1", new Dictionary<string, object?>());
        peer.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(2, []));
        peer.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(2, 0), crate.Name, 0f, 0f, 0f);
        peer.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(2, 1), "nothing", 0f, 0f, 0f);
        // The valid object goes last: when its copy appears, the two before it have had their
        // turn, and only then does the missing crate mean anything. The host made no object, so
        // one Mirror is the peer's.
        peer.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(2, 2), player.Name, 0f, 0f, 0f);
        RunUntil(() => Copies().Count == 1);
        Assert.Null(App.Scenes.Find("crate"));
        // Connect did not make this link, so Dispose of the base class does not know it.
        peer.Close();
    }

    [Fact]
    public void After_a_lost_connection_the_own_object_stands_until_the_next_room()
    {
        var (host, guest, own, copy) = Meet();
        var causes = new List<DisconnectCause>();
        host.Disconnected += causes.Add;
        guest.Disconnected += causes.Add;
        // Kept before the server goes, because the restarted one must listen on the same port.
        var port = new Uri(Server.Address).Port;
        Server.Dispose();
        RunUntil(() => causes.Count == 2);
        Assert.Equal([DisconnectCause.Lost, DisconnectCause.Lost], causes);
        Assert.True(copy.IsGone && !own.IsGone);
        Assert.Null(host.Room);

        (host.Server, host.Ticket) = ($"http://127.0.0.1:{port}", "nobody listens");
        host.Connect("1");
        // Nothing listens on the port now, which counts as Lost. With a server there but a ticket
        // it did not issue, the next attempt ends as Refused.
        RunUntil(() => causes.Count == 3);
        using var restarted = new RealtimeHost(port);
        (host.Server, host.Ticket) = (restarted.Address, "unknown ticket");
        host.Connect("1");
        RunUntil(() => causes.Count == 4);
        Assert.Equal([DisconnectCause.Lost, DisconnectCause.Refused], causes[2..]);
        (host.Server, host.Ticket) = (restarted.Address, restarted.Tickets.Issue("host"));
        host.Connect("1");
        App.RunFrame(0.1f);
        host.Create(new RoomOptions(2));
        App.RunFrame(0.1f);
        // The own object outlived the lost connection and both failed attempts; entering a new
        // room is what removes it.
        Assert.True(own.IsGone);
        // Needed before the method ends, as the restarted server is disposed there, ahead of the
        // base class's Dispose.
        host.Disconnect();
    }

    [Fact]
    public void A_second_connection_of_the_same_player_ends_the_first_with_its_cause()
    {
        var first = Connect("twice");
        DisconnectCause? cause = null;
        first.Disconnected += c => cause = c;
        Connect("twice");
        RunUntil(() => cause is not null);
        Assert.Equal(DisconnectCause.Replaced, cause);
        Assert.Equal(RealtimeState.Disconnected, first.State);
    }

    /// <summary>
    /// Finds own objects as well as copies, of all clients in this process.
    /// </summary>
    static List<Mirror> Copies() => App.Scenes.FindAll<Mirror>();

    /// <summary>Two players in a room, the host with an object of which the guest has a copy.</summary>
    (RealtimeClient Host, RealtimeClient Guest, Mirror Own, Mirror Copy) Meet()
    {
        var host = Connect("host");
        host.Create(new RoomOptions(2));
        App.RunFrame(0.1f);
        // Created before the guest connects, so the copy comes with the join and is there after
        // one frame.
        var own = host.CreateObject(player, default).Get<Mirror>()!;
        var guest = Connect("guest");
        guest.JoinRandom(new RoomFilter(2, []));
        App.RunFrame(0.1f);
        return (host, guest, own, Copies().Single(c => c != own));
    }

    [Fact]
    public void A_notice_with_other_values_than_the_game_listens_for_is_named()
    {
        var link = new ServerLink(Server.Address + IChatServer.Path, Server.Tickets.Issue("listener"));
        // Takes two values although the notice brings one; the handler must not run, and the
        // mismatch must be logged.
        link.On<string, int>(nameof(IChatClient.Ready), (_, _) => Assert.Fail("It has only one value"));
        link.Open(nameof(IChatServer.Enter), "1");
        var told = "";
        void Note(string line, bool isError) => told = line;
        Log.Written += Note;
        // Runs no frames while it waits, so the message has to come from the link by itself.
        Patience.Until(() => told.Length > 0, () => { });
        // The event is static and would otherwise keep calling into this finished test.
        Log.Written -= Note;
        link.Close();
        Assert.Contains("'Ready'", ExpectError());
        Assert.Contains("provides 1 argument(s) but target expects 2", told);
    }
}
