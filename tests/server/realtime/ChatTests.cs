/*
 * Checks the chat as connected players see it: channels, private messages, status and the brake on
 * talkers. The tests share one host, so each uses player names of its own. Enter opens a
 * connection and waits until the server is ready for it. Settled then makes sure that earlier
 * calls have been handled, which matters because calls on different connections have no order
 * among themselves.
 */
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class ChatTests(RealtimeHost host) : IClassFixture<RealtimeHost>
{
    [Fact]
    public async Task A_line_reaches_the_subscribers_and_the_speaker_under_the_speakers_id()
    {
        await using var speaker = await Enter("speaker");
        await using var listener = await Enter("listener");
        await using var elsewhere = await Enter("elsewhere");
        await using var otherVersion = await Enter("otherVersion", "1d");
        // The outer brackets make the list of channels a single argument; without them its names
        // could be taken for separate ones.
        await listener.Send(nameof(IChatServer.Subscribe), [new[] { "GLOBAL", "room", "OTHER" }]);
        await elsewhere.Send(nameof(IChatServer.Subscribe), [new[] { "GLOBAL", "room" }]);
        await elsewhere.Send(nameof(IChatServer.Unsubscribe), [new[] { "room" }]);
        await otherVersion.Send(nameof(IChatServer.Subscribe), [new[] { "GLOBAL", "room" }]);
        // The speaker has not subscribed to the room yet, so this line must reach nobody, not even
        // the listener who has.
        await speaker.Send(nameof(IChatServer.Publish), "room", "from outside");
        await speaker.Send(nameof(IChatServer.Subscribe), [new[] { "GLOBAL", "room" }]);
        // From here on the subscriptions stand, and the line from outside has been shown not to
        // arrive.
        await Settled(speaker, listener, elsewhere, otherVersion);

        await speaker.Send(nameof(IChatServer.Publish), "room", "hello");
        await speaker.Send(nameof(IChatServer.Publish), "GLOBAL", "all");

        Assert.Equal(["room", "speaker", "", "hello"], await speaker.Next(nameof(IChatClient.Published)));
        Assert.Equal(["room", "speaker", "", "hello"], await listener.Next(nameof(IChatClient.Published)));
        Assert.Equal(["GLOBAL", "speaker", "", "all"], await listener.Next(nameof(IChatClient.Published)));
        // This peer left the room, so the line for everybody is the first it hears.
        Assert.Equal(["GLOBAL", "speaker", "", "all"], await elsewhere.Next(nameof(IChatClient.Published)));
        // It subscribed to the same channels but entered with another version, so it hears neither
        // line.
        await Settled(otherVersion);
    }

    [Fact]
    public async Task Who_talks_without_end_is_slowed_down_also_on_a_new_connection()
    {
        await using var listener = await Enter("patient");
        await listener.Send(nameof(IChatServer.Subscribe), [new[] { "flood" }]);
        await Settled(listener);
        // Three connections of one player send 150 lines in all. A limit counted anew for each
        // connection would let through about three times as many as for one.
        for (var connection = 0; connection < 3; connection++)
        {
            await using var speaker = await Enter("talker");
            await speaker.Send(nameof(IChatServer.Subscribe), [new[] { "flood" }]);
            for (var line = 0; line < 50; line++) await speaker.Send(nameof(IChatServer.Publish), "flood", "x");
            await Task.Delay(300);
        }
        // The listener's own echo marks the end: whatever was published before it is counted, and
        // the loop stops at the first message of another kind.
        await listener.Send(nameof(IChatServer.SendPrivate), "nobody", "echo");
        var heard = 0;
        while ((await listener.Any()).Name == nameof(IChatClient.Published)) heard++;
        Assert.InRange(heard, 10, 20);
    }

    [Fact]
    public async Task A_private_message_reaches_one_player_and_echoes()
    {
        await using var sender = await Enter("inviter");
        await using var receiver = await Enter("invited");
        await using var bystander = await Enter("bystander");
        await sender.Send(nameof(IChatServer.SendPrivate), "invited", "duel?");
        Assert.Equal(["inviter", "duel?"], await receiver.Next(nameof(IChatClient.PrivateReceived)));
        // The echo carries the sender's name, not the receiver's, and comes even if the one
        // addressed is not there.
        Assert.Equal(["inviter", "duel?"], await sender.Next(nameof(IChatClient.PrivateReceived)));
        await sender.Send(nameof(IChatServer.SendPrivate), "nobody", "there?");
        Assert.Equal(["inviter", "there?"], await sender.Next(nameof(IChatClient.PrivateReceived)));
        await Settled(bystander);
    }

    [Fact]
    public async Task Friends_hear_of_a_status_and_of_a_lost_connection()
    {
        await using var watcher = await Enter("watcher");
        await watcher.Send(nameof(IChatServer.Watch), [new[] { "friend", "absent" }]);
        // The watch has to be in place before the friend enters, or the first status could be
        // missed.
        await Settled(watcher);
        // This connection is closed by hand in the middle of the test, after a second one has
        // taken its place.
        var friend = await Enter("friend");
        await friend.Send(nameof(IChatServer.SetStatus), ChatStatus.Online, true);
        await friend.Send(nameof(IChatServer.SetStatus), ChatStatus.Online, null);
        Assert.Equal(["friend", ChatStatus.Online, true], await watcher.Next(nameof(IChatClient.StatusChanged)));
        Assert.Equal(["friend", ChatStatus.Online, null], await watcher.Next(nameof(IChatClient.StatusChanged)));

        await using var again = await Enter("friend");
        await friend.Next(nameof(IChatClient.Replaced));
        await friend.DisposeAsync();
        await again.Send(nameof(IChatServer.SetStatus), ChatStatus.Online, false);
        // The next thing the watcher hears is the new status, not Offline: the end of a replaced
        // connection does not count as the player leaving.
        Assert.Equal(["friend", ChatStatus.Online, false], await watcher.Next(nameof(IChatClient.StatusChanged)));
        await again.DisposeAsync();
        // With the last connection gone the server itself reports Offline, without any call to
        // SetStatus.
        Assert.Equal(["friend", ChatStatus.Offline, null], await watcher.Next(nameof(IChatClient.StatusChanged)));
    }

    async Task<Peer<IChatClient>> Enter(string player, string version = "1")
    {
        var peer = new Peer<IChatClient>(host.Address + IChatServer.Path, host.Tickets.Issue(player));
        await peer.Open();
        await peer.Send(nameof(IChatServer.Enter), version);
        // Ready names the player from the ticket, as the call to Enter passes nothing but the
        // version.
        Assert.Equal([player], await peer.Next(nameof(IChatClient.Ready)));
        return peer;
    }

    /// <summary>Everything a peer has asked for is done, and nothing was told to it, once it hears its own echo.</summary>
    static async Task Settled(params Peer<IChatClient>[] peers)
    {
        foreach (var peer in peers)
        {
            // No test enters a player called nobody, so the message disturbs no other peer.
            await peer.Send(nameof(IChatServer.SendPrivate), "nobody", "echo");
            Assert.Equal("echo", (await peer.Next(nameof(IChatClient.PrivateReceived)))[1]);
        }
    }
}
