/*
 * Tests the room server over real connections to one shared host. A test brings its peers into a
 * known state with `Enter`, `CreateRoom` and `Join`, sends requests, and then reads the notices
 * they cause. `Peer.Next` fails on a notice with another name, so a test has to read even the
 * notices it doesn't care about, and an unexpected one in between breaks it. Several tests use
 * this to prove that a request had no effect. xUnit builds a new instance for each test and each
 * theory row, so `version` differs every time.
 */
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class RoomTests(RealtimeHost host) : IClassFixture<RealtimeHost>
{
    /// <summary>
    /// Fits open, visible rooms for exactly 12 players that list no lobby keys.
    /// </summary>
    static readonly RoomFilter Hub = new(12, []);

    // Every test plays its own version of the game, so that none meets the rooms of another.
    readonly string version = Guid.NewGuid().ToString("N");

    [Fact]
    public async Task Nobody_connects_without_a_ticket_of_this_server()
    {
        // The ticket is checked during the HTTP negotiation, so a refusal surfaces as an exception
        // from `Open`, not as a connection that closes later.
        foreach (var ticket in new[] { null, "", "made up" })
        {
            await using var stranger = new Peer<IRoomClient>(host.Address + IRoomServer.Path, ticket);
            await Assert.ThrowsAsync<HttpRequestException>(stranger.Open);
        }
    }

    [Fact]
    public async Task A_newcomer_finds_everybody_and_everything_there()
    {
        await using var first = await Enter("first");
        // Sent before a room exists: the server has to keep the properties with the player and
        // carry them into the room, where the newcomer finds them.
        await first.Send(nameof(IRoomServer.SetPlayerProperties), Table(("l", 7), ("p", true), ("g", "gear")));
        await CreateRoom(first, new RoomOptions(12) { Properties = Table(("RT", 3)) });
        var id = ObjectState.IdOf(1, 0);
        await first.Send(nameof(IRoomServer.CreateObject), id, "Player", 1f, 2f, 3f);
        await first.Send(nameof(IRoomServer.Stream), id, new byte[] { 1 });
        // Only the latest stream is kept for newcomers: after {1} and then {2, 3}, the snapshot
        // below holds {2, 3}.
        await first.Send(nameof(IRoomServer.Stream), id, new byte[] { 2, 3 });
        await first.Send(nameof(IRoomServer.SetRoomProperties), Table(("p1l", 300)));
        // The sender gets this notice for its own change. It answers the last request, so waiting
        // for it ensures the requests before it have been handled when the second player joins.
        await first.Next(nameof(IRoomClient.RoomPropertiesChanged));

        await using var second = await Enter("second");
        var (room, self, created) = await Join(second, Hub);

        // The second player gets number 2, did not create the room, and finds player 1 as master.
        Assert.Equal((2, false, 1), (self, created, room.Master));
        Assert.Equal([("first", 1), ("second", 2)], room.Players.Select(p => (p.UserId, p.Number)));
        Assert.Equal(Table(("l", 7), ("p", true), ("g", "gear")), RealtimeLimits.Properties(room.Players[0].Properties));
        Assert.Equal(Table(("RT", 3), ("p1l", 300)), RealtimeLimits.Properties(room.Properties));
        var found = Assert.Single(room.Objects);
        Assert.Equal((id, "Player", 1f, 2f, 3f), (found.Id, found.Template, found.X, found.Y, found.Z));
        Assert.Equal([2, 3], found.Stream!);
        var entered = (PlayerState)(await first.Next(nameof(IRoomClient.PlayerEntered)))[0]!;
        Assert.Equal(("second", 2), (entered.UserId, entered.Number));
    }

    [Fact]
    public async Task What_one_player_does_reaches_the_others_in_its_order()
    {
        await using var sender = await Enter("sender");
        await using var watcher = await Enter("watcher");
        await CreateRoom(sender, new RoomOptions(12));
        await Join(watcher, Hub);
        var id = ObjectState.IdOf(1, 0);

        await sender.Send(nameof(IRoomServer.CreateObject), id, "Player", 0f, 0f, 0f);
        // The same value is set again after the calls. Both times must produce a notice, so the
        // server may not drop a change that changes nothing.
        await sender.Send(nameof(IRoomServer.SetPlayerProperties), Table(("a", "loadout")));
        for (var i = 0; i < 50; i++)
            await sender.Send(nameof(IRoomServer.Call), id, "PlayEmoteRPC", new[] { i.ToString() });
        await sender.Send(nameof(IRoomServer.SetPlayerProperties), Table(("a", "loadout")));
        await sender.Send(nameof(IRoomServer.DestroyObject), id);

        await watcher.Next(nameof(IRoomClient.ObjectCreated));
        await watcher.Next(nameof(IRoomClient.PlayerPropertiesChanged));
        for (var i = 0; i < 50; i++)
        {
            var call = await watcher.Next(nameof(IRoomClient.Called));
            // A call arrives as the sender's number, the object's id, the method name and then the
            // arguments.
            Assert.Equal([1, id, "PlayEmoteRPC"], call[..3]);
            Assert.Equal([i.ToString()], (string[])call[3]!);
        }
        await watcher.Next(nameof(IRoomClient.PlayerPropertiesChanged));
        await watcher.Next(nameof(IRoomClient.ObjectDestroyed));
        // Three notices in a row show what comes back to the sender: its own property changes do,
        // but neither `ObjectCreated` nor the 50 calls, which would have stood between them.
        await sender.Next(nameof(IRoomClient.PlayerEntered));
        await sender.Next(nameof(IRoomClient.PlayerPropertiesChanged));
        await sender.Next(nameof(IRoomClient.PlayerPropertiesChanged));
    }

    /// <summary>
    /// The sizes must be equal, not merely sufficient, and a room for one is already full with its
    /// creator. Lobby keys have to agree in both directions: `Duel(3)` is found with RT = 3, but
    /// not with RT = 4 and not by a filter that leaves RT out. In the last row the room has RT = 3
    /// without listing it in `LobbyKeys`, so asking for it finds nothing.
    /// </summary>
    public static TheoryData<RoomOptions, RoomFilter, bool> Matches => new()
    {
        { new(12), new(12, []), true },
        { new(8), new(12, []), false },
        { new(1), new(1, []), false },
        { new(12) { Open = false }, new(12, []), false },
        { new(12) { Visible = false }, new(12, []), false },
        { Duel(3), new(2, Table(("RT", 3))), true },
        { Duel(4), new(2, Table(("RT", 3))), false },
        { Duel(3), new(2, []), false },
        { new(2) { Properties = Table(("RT", 3)) }, new(2, Table(("RT", 3))), false },
    };

    [Theory]
    [MemberData(nameof(Matches), DisableDiscoveryEnumeration = true)]
    public async Task A_random_join_takes_only_a_room_that_fits(RoomOptions options, RoomFilter filter, bool fits)
    {
        await using var creator = await Enter("creator");
        await CreateRoom(creator, options);
        await using var seeker = await Enter("seeker");
        await seeker.Send(nameof(IRoomServer.JoinRandom), filter);
        // A seeker that finds no room gets a failure notice; the server doesn't create a room for
        // it.
        await seeker.Next(fits ? nameof(IRoomClient.Joined) : nameof(IRoomClient.RandomJoinFailed));
    }

    [Fact]
    public async Task Different_versions_of_the_game_never_meet()
    {
        await using var release = await Enter("release");
        await using var debug = await Enter("debug", version + "d");
        await CreateRoom(release, new RoomOptions(12) { Name = "here" });
        await debug.Send(nameof(IRoomServer.JoinRandom), Hub);
        await debug.Next(nameof(IRoomClient.RandomJoinFailed));
        // Knowing the name doesn't help either: names are looked up within one version only.
        await debug.Send(nameof(IRoomServer.Join), "here");
        await debug.Next(nameof(IRoomClient.JoinFailed));
    }

    [Fact]
    public async Task An_empty_room_is_kept_for_its_time_and_its_finder_becomes_master()
    {
        // This local hides the fixture of the same name; `Enter` still uses the fixture.
        await using var host = await Enter("host");
        await using var guest = await Enter("guest");
        await CreateRoom(host, new RoomOptions(2) { Name = "kept", KeptEmptyMilliseconds = 60_000 });
        await host.Send(nameof(IRoomServer.Leave));
        await host.Next(nameof(IRoomClient.Left));
        // Leaving yields `Left` and then `Ready`. Both must be read, or `CreateRoom` below would
        // meet `Ready` where it expects `Joined`.
        await host.Next(nameof(IRoomClient.Ready));

        await guest.Send(nameof(IRoomServer.Join), "kept");
        var joined = await guest.Next(nameof(IRoomClient.Joined));
        // Numbers are not reused while the room is kept: the guest is alone but gets number 2, and
        // the master role goes to that number.
        Assert.Equal(2, ((RoomState)joined[0]!).Master);

        await CreateRoom(host, new RoomOptions(2) { Name = "brief", KeptEmptyMilliseconds = 0 });
        await host.Send(nameof(IRoomServer.Leave));
        await host.Next(nameof(IRoomClient.Left));
        await host.Next(nameof(IRoomClient.Ready));
        // Gives the server time to remove the room, which with a keeping time of 0 need not have
        // happened by the time `Ready` arrives.
        await Task.Delay(200);
        await host.Send(nameof(IRoomServer.Join), "brief");
        await host.Next(nameof(IRoomClient.JoinFailed));
    }

    [Fact]
    public async Task The_master_role_goes_to_the_last_one_asked_for_and_passes_on_when_its_holder_leaves()
    {
        await using var first = await Enter("first");
        await using var second = await Enter("second");
        await using var third = await Enter("third");
        await CreateRoom(first, new RoomOptions(12));
        await Join(second, Hub);
        await Join(third, Hub);
        await second.Next(nameof(IRoomClient.PlayerEntered));

        // The third player is not the master, so its first two requests must be ignored. Room
        // properties may be set by anyone and serve as a marker: had either request worked, the
        // second player would see `MasterSwitched` or `AccessChanged` first.
        await third.Send(nameof(IRoomServer.GiveMaster), 3);
        await third.Send(nameof(IRoomServer.SetAccess), false, false);
        await third.Send(nameof(IRoomServer.SetRoomProperties), Table(("asked", true)));
        await second.Next(nameof(IRoomClient.RoomPropertiesChanged));

        await first.Send(nameof(IRoomServer.GiveMaster), 2);
        // By now the role has gone to player 2, yet this request from player 1 still counts, so
        // two quick changes of mind end with the last one.
        await first.Send(nameof(IRoomServer.GiveMaster), 3);
        Assert.Equal([2], await second.Next(nameof(IRoomClient.MasterSwitched)));
        Assert.Equal([3], await second.Next(nameof(IRoomClient.MasterSwitched)));

        // The same request that was ignored above works now that player 3 is master.
        await third.Send(nameof(IRoomServer.SetAccess), false, false);
        await second.Next(nameof(IRoomClient.AccessChanged));
        await third.DisposeAsync();
        Assert.Equal([3], await second.Next(nameof(IRoomClient.PlayerLeft)));
        // Of the remaining players 1 and 2, the role falls to 1, and the notice follows the one
        // about the leaving.
        Assert.Equal([1], await second.Next(nameof(IRoomClient.MasterSwitched)));

        // Only two of twelve places are taken, so what keeps this player out is the access set by
        // player 3, which outlasts its stay.
        await using var late = await Enter("late");
        await late.Send(nameof(IRoomServer.JoinRandom), Hub);
        await late.Next(nameof(IRoomClient.RandomJoinFailed));
    }

    [Fact]
    public async Task Nobody_moves_or_removes_what_belongs_to_another()
    {
        await using var owner = await Enter("owner");
        await using var other = await Enter("other");
        await CreateRoom(owner, new RoomOptions(12));
        await Join(other, Hub);
        await owner.Next(nameof(IRoomClient.PlayerEntered));
        var id = ObjectState.IdOf(1, 0);
        await owner.Send(nameof(IRoomServer.CreateObject), id, "Player", 0f, 0f, 0f);
        await other.Next(nameof(IRoomClient.ObjectCreated));

        await other.Send(nameof(IRoomServer.Stream), id, new byte[] { 1 });
        await other.Send(nameof(IRoomServer.DestroyObject), id);
        // Calling on another's object is allowed. The call is the owner's next notice, which shows
        // that the stream and the destruction before it were dropped silently.
        await other.Send(nameof(IRoomServer.Call), id, "NetworkedStatusDamage", new[] { "{}" });
        Assert.Equal(2, (await owner.Next(nameof(IRoomClient.Called)))[0]);

        // The first argument of `IdOf` is the owner's number. Player 2 claiming an id of player 1
        // is not ignored like the requests above but costs it the connection.
        await other.Send(nameof(IRoomServer.CreateObject), ObjectState.IdOf(1, 1), "Player", 0f, 0f, 0f);
        await other.Ended();
        Assert.Equal([2], await owner.Next(nameof(IRoomClient.PlayerLeft)));
    }

    /// <summary>
    /// Covers oversized and unsupported property values, too many entries or arguments, positions
    /// that are not finite or too far out, an absurd room size and a second `Enter`. The limits
    /// taken from `RealtimeLimits` are exceeded by exactly one, so these rows follow when a limit
    /// changes.
    /// </summary>
    public static TheoryData<string, object?[]> Abuses => new()
    {
        { nameof(IRoomServer.SetPlayerProperties), [Table(("g", new string('x', RealtimeLimits.PropertyLength + 1)))] },
        { nameof(IRoomServer.SetPlayerProperties), [Table(("g", new[] { 1, 2 }))] },
        { nameof(IRoomServer.SetRoomProperties), [Enumerable.Range(0, 33).ToDictionary(i => $"k{i}", i => (object?)i)] },
        { nameof(IRoomServer.Stream), [16, new byte[RealtimeLimits.StreamBytes + 1]] },
        { nameof(IRoomServer.Call), [16, "RollRPC", new string[5]] },
        { nameof(IRoomServer.CreateObject), [16, "Player", float.NaN, 0f, 0f] },
        { nameof(IRoomServer.CreateObject), [16, "Player", 1e11f, 0f, 0f] },
        { nameof(IRoomServer.Create), [new RoomOptions(int.MaxValue)] },
        { nameof(IRoomServer.Enter), ["again", "2", Table()] },
    };

    [Theory]
    [MemberData(nameof(Abuses), DisableDiscoveryEnumeration = true)]
    public async Task Whoever_breaks_the_limits_is_disconnected(string request, object?[] values)
    {
        await using var player = await Enter("abuser");
        await CreateRoom(player, new RoomOptions(12));
        // `Send` returns once the message is written and reports no error from the server; the
        // closed connection is the only sign, and `Ended` gives up after 60 seconds.
        await player.Send(request, values);
        await player.Ended();
    }

    [Fact]
    public async Task A_player_who_connects_again_takes_the_place_of_the_lost_connection()
    {
        await using var friend = await Enter("friend");
        await using var lost = await Enter("returning");
        await CreateRoom(friend, new RoomOptions(2));
        await Join(lost, new RoomFilter(2, []));
        await friend.Next(nameof(IRoomClient.PlayerEntered));

        // The same user on a second connection: the older one is told it was replaced and loses
        // its place in the room.
        await using var back = await Enter("returning");
        await lost.Next(nameof(IRoomClient.Replaced));
        await friend.Next(nameof(IRoomClient.PlayerLeft));
        // The room holds two, so this join succeeds only if the lost connection's place is free
        // again.
        await Join(back, new RoomFilter(2, []));
        // The replaced connection stays open long enough to be answered, but it can no longer
        // create a room.
        await lost.Send(nameof(IRoomServer.Create), new RoomOptions(2));
        await lost.Next(nameof(IRoomClient.CreateFailed));
    }

    [Fact]
    public async Task A_crowd_that_arrives_at_once_fills_one_room_after_the_other()
    {
        var crowd = await Task.WhenAll(Enumerable.Range(0, 30).Select(i => Enter($"crowd{i}")));
        var rooms = await Task.WhenAll(crowd.Select(async peer =>
        {
            // Both requests go out without waiting for an answer. Whoever finds no room creates
            // one, and the loop skips other notices until `Joined` arrives, whichever request
            // caused it.
            await peer.Send(nameof(IRoomServer.JoinRandom), new RoomFilter(4, []));
            await peer.Send(nameof(IRoomServer.Create), new RoomOptions(4));
            while (true)
            {
                var notice = await peer.Any();
                if (notice.Name == nameof(IRoomClient.Joined))
                    return (RoomState)notice.Values[0]!;
            }
        }));
        // 30 players in rooms of four need at least eight rooms, as seven hold only 28. A ninth
        // would mean that someone opened a room while another still had a place.
        Assert.Equal(8, rooms.DistinctBy(r => r.Name).Count());
        // Each state shows the room as its player joined it, so the player counts in a room of
        // four must be 1, 2, 3, 4. A repeated count would mean two joins overlapped.
        Assert.All(rooms.GroupBy(r => r.Name), room => Assert.Equal(Enumerable.Range(1, room.Count()), room.Select(r => r.Players.Length).Order()));
        foreach (var peer in crowd)
            await peer.DisposeAsync();
    }

    /// <summary>
    /// `LobbyKeys` makes RT visible to filters; without it the property exists only inside the
    /// room.
    /// </summary>
    static RoomOptions Duel(int kind) => new(2) { Properties = Table(("RT", kind)), LobbyKeys = ["RT"] };

    static Dictionary<string, object?> Table(params (string Key, object? Value)[] entries) => entries.ToDictionary(e => e.Key, e => e.Value);

    /// <summary>
    /// Returns a connected player who is in no room and has no unread notices. `Ready` carries the
    /// user id from the ticket, not the nickname. The caller disposes the peer.
    /// </summary>
    async Task<Peer<IRoomClient>> Enter(string player, string? gameVersion = null)
    {
        var peer = new Peer<IRoomClient>(host.Address + IRoomServer.Path, host.Tickets.Issue(player));
        await peer.Open();
        await peer.Send(nameof(IRoomServer.Enter), "Nick", gameVersion ?? version, Table());
        Assert.Equal([player], await peer.Next(nameof(IRoomClient.Ready)));
        return peer;
    }

    /// <summary>
    /// Reads the `Joined` notice and checks its third value, which is true only for the creator.
    /// The peer must have no unread notices.
    /// </summary>
    static async Task CreateRoom(Peer<IRoomClient> peer, RoomOptions options)
    {
        await peer.Send(nameof(IRoomServer.Create), options);
        Assert.Equal(true, (await peer.Next(nameof(IRoomClient.Joined)))[2]);
    }

    /// <summary>
    /// Joins at random, so the filter must fit the intended room. Unread notices of the peer would
    /// make it fail.
    /// </summary>
    static async Task<(RoomState Room, int Self, bool Created)> Join(Peer<IRoomClient> peer, RoomFilter filter)
    {
        await peer.Send(nameof(IRoomServer.JoinRandom), filter);
        var joined = await peer.Next(nameof(IRoomClient.Joined));
        return ((RoomState)joined[0]!, (int)joined[1]!, (bool)joined[2]!);
    }
}
