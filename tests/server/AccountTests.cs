/*
 * Tests accounts through requests to a running server: logging in, bans, names, friends, save
 * slots and daily rewards. xUnit makes a new instance of the class for each test case, so each
 * case has a server of its own, which Dispose ends. Tests move server.Clock by hand instead of
 * waiting, and some open the database in the server's folder directly to do what no player can.
 * ErrorOf gives the error code of a request, or null when it went through.
 */
using System.Security.Cryptography;
using System.Text;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class AccountTests : IDisposable
{
    readonly RunningServer server = new();

    [Fact]
    public async Task A_device_finds_its_account_again_and_the_data_file_does_not_tell_which_device_it_was()
    {
        using var player = await server.NewPlayer();
        using var again = await Player.LogIn(server.Address, player.Device);
        Assert.Equal(player.Id, again.Id);
        // With false as its second argument a login makes no account for an unknown device, but
        // answers with an error.
        Assert.Equal(ErrorCode.AccountNotFound, await player.ErrorOf(new LogIn(Guid.NewGuid().ToString(), false)));

        foreach (var file in Directory.GetFiles(server.DataFolder))
        {
            // The server still has its files open, so the test has to share them for reading and
            // writing.
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            // Latin1 turns each byte into one character, so a device id in plain ASCII would be
            // found even in the middle of binary data.
            using var text = new StreamReader(stream, System.Text.Encoding.Latin1);
            Assert.DoesNotContain(player.Device, text.ReadToEnd());
        }
    }

    [Fact]
    public async Task Only_a_ticket_opens_an_account()
    {
        using var player = await server.NewPlayer();
        foreach (var ticket in new[] { null, "", player.Id, player.Device, new string('0', 64) })
        {
            player.UseTicket(ticket);
            // A plain request and a function called by name are both tried, because each has to
            // ask for the ticket.
            Assert.Equal(ErrorCode.NotLoggedIn, await player.ErrorOf(new ReadInventory()));
            Assert.Equal(ErrorCode.NotLoggedIn, await player.ErrorOf(new RunFunction { FunctionName = "compareAppVersion" }));
        }
    }

    [Fact]
    public async Task Only_the_newest_game_of_a_player_goes_on_also_after_a_restart_of_the_server()
    {
        using var older = await server.NewPlayer();
        using var newer = await server.NewPlayer();
        var record = new WriteUserData(new Dictionary<string, string> { ["QuestData"] = "[]" });
        // Both games log in with the same device and so share one account; the name in the third
        // argument tells them apart.
        older.UseTicket((await older.Send(new LogIn(older.Device, true, "older"))).Ticket);
        Assert.Null(await older.ErrorOf(record));
        newer.UseTicket((await newer.Send(new LogIn(older.Device, true, "newer"))).Ticket);
        // The login of the newer game has ended the older one's ticket. With GoesOn the older game
        // asks to carry on, and is refused because another game came after it.
        Assert.Equal(ErrorCode.NotLoggedIn, await older.ErrorOf(record));
        Assert.Equal(ErrorCode.PlayedElsewhere, await older.ErrorOf(new LogIn(older.Device, true, "older", GoesOn: true)));
        Assert.Null(await newer.ErrorOf(record));

        // A second server on the same data folder stands for the restart. It can know which game
        // was the newest just from what was saved there.
        using var restarted = new RunningServer(settings => settings with { DataFolder = server.DataFolder });
        // This player has a device of its own and merely serves to send logins to the restarted
        // server.
        using var again = await Player.LogIn(restarted.Address, Guid.NewGuid().ToString());
        Assert.Equal(ErrorCode.PlayedElsewhere, await again.ErrorOf(new LogIn(older.Device, true, "older", GoesOn: true)));
        Assert.Null(await again.ErrorOf(new LogIn(older.Device, true, "newer", GoesOn: true)));
        // Without GoesOn a login is a new start and takes the account over, even for the game that
        // was refused above.
        Assert.Null(await again.ErrorOf(new LogIn(older.Device, true, "older")));
    }

    [Fact]
    public async Task A_player_who_floods_the_server_is_slowed_down_and_nobody_else()
    {
        using var busy = new RunningServer(settings => settings with { RequestsPerSecond = 2 });
        using var flooding = await busy.NewPlayer();
        using var other = await busy.NewPlayer();
        var errors = await Task.WhenAll(Enumerable.Range(0, 60).Select(_ => flooding.ErrorOf(new ReadServerTime())));
        // The lower bound shows that a short burst far above 2 a second is let through, the upper
        // one that at least 10 of the 60 requests are turned away.
        Assert.InRange(errors.Count(error => error is null), 20, 50);
        Assert.Contains(ErrorCode.TooManyRequests, errors);
        Assert.Null(await other.ErrorOf(new ReadServerTime()));
    }

    [Fact]
    public async Task A_player_whose_requests_are_a_lot_of_work_keeps_nobody_waiting()
    {
        using var busy = await server.NewPlayer();
        using var other = await server.NewPlayer();
        // Makes 100 entries with 600 numbers each, 60,000 in all, so that the player's ShipData is
        // large.
        var classes = string.Join(',', Enumerable.Repeat($$"""{"id":[{{string.Join(',', Enumerable.Repeat(0, 600))}}]}""", 100));
        await busy.Send(new WriteUserData(new Dictionary<string, string> { ["ShipData"] = $"[{classes}]" }));
        var work = Enumerable.Range(0, 300).Select(_ => busy.Call("forceResetSeasonPoints")).ToArray();
        await Task.WhenAny(work);
        await other.Send(new SetLanguage("en"));
        // When the other player has their answer, at most half of the 300 calls may be done; had
        // that request waited behind them all, the count would be near 300. The lower bound holds
        // because WhenAny has already seen one finish.
        Assert.InRange(work.Count(request => request.IsCompleted), 1, 150);
        // The remaining calls must end before the players and the server are disposed.
        await Task.WhenAll(work);
    }

    [Fact]
    public async Task A_banned_player_is_out_at_once_until_the_ban_is_lifted()
    {
        using var player = await server.NewPlayer();
        await player.Send(new SetDisplayName("Rover12"));
        // The ban is written through a second connection to the database while the server runs,
        // and it has to count from the next request on. The name is found although its case
        // differs from Rover12.
        using (var database = new Database(server.DataFolder))
            Assert.True(Accounts.SetBanned(database, "rover12", true));
        Assert.Equal(ErrorCode.AccountBanned, await player.ErrorOf(new ReadInventory()));
        Assert.Equal(ErrorCode.AccountBanned, await player.ErrorOf(new RunFunction { FunctionName = "checkDailyReward" }));
        Assert.Equal(ErrorCode.AccountBanned, await player.ErrorOf(new LogIn(player.Device, true)));
        // An account can also be named by the first 16 hex digits of the SHA-256 hash of its
        // device id. Once the ban is lifted, the old ticket works again without a new login.
        using (var database = new Database(server.DataFolder))
            Assert.True(Accounts.SetBanned(database, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(player.Device)))[..16], false));
        Assert.Null(await player.ErrorOf(new ReadInventory()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task The_end_of_an_account_ends_open_connections_and_no_others(bool isBan)
    {
        using var banned = await server.NewPlayer();
        using var other = await server.NewPlayer();
        await using var room = await Connect<IRoomClient>(banned, IRoomServer.Path);
        await using var chat = await Connect<IChatClient>(banned, IChatServer.Path);
        await using var otherChat = await Connect<IChatClient>(other, IChatServer.Path);
        if (isBan)
        {
            using var database = new Database(server.DataFolder);
            Assert.True(Accounts.SetBanned(database, banned.Id, true));
        }
        else await banned.Send(new DeletePlayer());
        // Open connections send no request that could be refused, so they are ended by a watch
        // that looks after each interval of the server's clock.
        server.Clock.Now += BanWatch.Interval;
        await room.Ended();
        await chat.Ended();
        // An answer from the chat shows that the other player's connection was left alone.
        await otherChat.Send(nameof(IChatServer.Enter), "1");
        await otherChat.Next(nameof(IChatClient.Ready));
    }

    /// <summary>
    /// The empty case is a player who has not chosen a name: the room and the chat must then show
    /// an empty name, and not the one that the game sent.
    /// </summary>
    [Theory]
    [InlineData("Honest1")]
    [InlineData("")]
    public async Task In_rooms_and_chat_everybody_is_called_by_the_name_of_the_account(string name)
    {
        using var player = await server.NewPlayer();
        if (name.Length > 0) await player.Send(new SetDisplayName(name));
        await using var room = await Connect<IRoomClient>(player, IRoomServer.Path);
        await room.Send(nameof(IRoomServer.Enter), "SomebodyElse", "1", new Dictionary<string, object?>());
        await room.Next(nameof(IRoomClient.Ready));
        await room.Send(nameof(IRoomServer.Create), new RoomOptions(1));
        Assert.Equal(name, ((RoomState)(await room.Next(nameof(IRoomClient.Joined)))[0]!).Players.Single().Nickname);

        await using var chat = await Connect<IChatClient>(player, IChatServer.Path);
        await chat.Send(nameof(IChatServer.Enter), "1");
        await chat.Next(nameof(IChatClient.Ready));
        // The channels are wrapped in a second array because Send takes a list of arguments: a
        // bare string array would be spread out, and the server would get a string where it
        // expects a list.
        await chat.Send(nameof(IChatServer.Subscribe), [new[] { "GLOBAL" }]);
        await chat.Send(nameof(IChatServer.Publish), "GLOBAL", """{"n":"SomebodyElse","m":"hello","t":1}""");
        // The name is compared as the server sends it beside the message, whatever the text of the
        // message itself claims.
        Assert.Equal(["GLOBAL", player.Id, name], (await chat.Next(nameof(IChatClient.Published)))[..3]);
    }

    /// <summary>
    /// Logs the player in again to get a ticket for the connection and returns the peer once it is
    /// open. The caller has to dispose it.
    /// </summary>
    async Task<Peer<T>> Connect<T>(Player player, string path)
    {
        var peer = new Peer<T>(server.Address + path, (await player.Send(new LogIn(player.Device, true))).Ticket);
        await peer.Open();
        return peer;
    }

    /// <summary>
    /// Names of six letters pass in many scripts, while the five characters of Rov12 are too few
    /// and the fifteen of Rover12Rover123 too many. The escaped characters are Hangul fillers,
    /// which show as blank space. The refused name that looks like Rover12 with one more letter has
    /// a Cyrillic letter among Latin ones. GOLDfinch differs from the taken name just in case.
    /// </summary>
    [Theory]
    [InlineData("Rover12", null)]
    [InlineData("Ровер12", null)]
    [InlineData("ドラゴン龍王", null)]
    [InlineData("사랑해요ㅋㅋ", null)]
    [InlineData("ገብረመስቀል", null)]
    [InlineData("ᐃᓄᒃᑎᑐᑦ", null)]
    [InlineData("Ꮳꮃꭹꮝꮧꮜ", null)]
    [InlineData("მებრძოლი", null)]
    [InlineData("گلنازبانو", null)]
    [InlineData("Ꞌøðþßñ", null)]
    [InlineData("\u3164\u3164\u3164\u3164\u3164\u3164", ErrorCode.NameRefused)]
    [InlineData("Rover\uFFA0", ErrorCode.NameRefused)]
    [InlineData("Rover\u115F", ErrorCode.NameRefused)]
    [InlineData("Rover\u1160", ErrorCode.NameRefused)]
    [InlineData("Roverа12", ErrorCode.NameRefused)]
    [InlineData("Rov12", ErrorCode.NameRefused)]
    [InlineData("Rover12Rover123", ErrorCode.NameRefused)]
    [InlineData("Red Rover1", ErrorCode.NameRefused)]
    [InlineData("Rover_12", ErrorCode.NameRefused)]
    [InlineData("TheAdmin1", ErrorCode.NameRefused)]
    [InlineData("GOLDfinch", ErrorCode.NameTaken)]
    public async Task A_display_name_is_fit_to_be_seen_and_belongs_to_one_player(string name, int? error)
    {
        using var other = await server.NewPlayer();
        await other.Send(new SetDisplayName("Goldfinch"));
        using var player = await server.NewPlayer();
        Assert.Equal(error, await player.ErrorOf(new SetDisplayName(name)));
        // A refused name must leave the profile without a name, not with half a change.
        Assert.Equal(error is null ? name : null, (await player.Send(new ReadProfile())).DisplayName);
    }

    [Fact]
    public async Task A_deleted_account_leaves_nothing_behind()
    {
        using var player = await server.NewPlayer();
        using var friend = await server.NewPlayer();
        await friend.Call("SendFriendRequest", new { FriendPlayFabId = player.Id });
        await player.Send(new DeletePlayer());

        Assert.Equal(ErrorCode.NotLoggedIn, await player.ErrorOf(new ReadInventory()));
        // This login may create accounts, yet with GoesOn it must not: a game still open on
        // another device would otherwise bring the deleted account back.
        Assert.Equal(ErrorCode.AccountNotFound, await player.ErrorOf(new LogIn(player.Device, true, "still open elsewhere", GoesOn: true)));
        Assert.Empty(await friend.Send(new ReadFriends()));
        using var again = await Player.LogIn(server.Address, player.Device);
        // The same device may start again, but gets a new account with a new id.
        Assert.NotEqual(player.Id, again.Id);
    }

    [Fact]
    public async Task Friends_see_each_other_as_what_they_are()
    {
        using var asks = await server.NewPlayer();
        using var answers = await server.NewPlayer();
        // Checks both friend lists at once. The first argument is the tag that the asking player
        // has in the other's list, the second the tag of the answering player in the asker's list.
        // Null means an empty list, and more than one entry throws.
        async Task Expect(string? ofAsking, string? ofAnswering)
        {
            Assert.Equal((ofAnswering, ofAsking),
                ((await asks.Send(new ReadFriends())).SingleOrDefault()?.Tags.Single(),
                    (await answers.Send(new ReadFriends())).SingleOrDefault()?.Tags.Single()));
        }

        Assert.NotNull((await asks.Call("AcceptFriendRequest", new { FriendPlayFabId = answers.Id })).Error);
        // Not as if the player's own account were gone.
        Assert.Equal(ErrorCode.PlayerNotFound, (await asks.Call("SendFriendRequest", new { FriendPlayFabId = "nobody" })).Error!.Code);
        await asks.Call("SendFriendRequest", new { FriendPlayFabId = answers.Id });
        await Expect("requester", "requestee");
        // Whoever asked cannot accept for the other side.
        Assert.NotNull((await asks.Call("AcceptFriendRequest", new { FriendPlayFabId = answers.Id })).Error);
        await answers.Call("AcceptFriendRequest", new { FriendPlayFabId = asks.Id });
        await Expect("confirmed", "confirmed");
        // Denying also ends a confirmed friendship, and one side is enough to clear both lists.
        await asks.Call("DenyFriendRequest", new { FriendPlayFabId = answers.Id });
        await Expect(null, null);
    }

    [Fact]
    public async Task Requests_of_strangers_fill_nobodys_list()
    {
        using var player = await server.NewPlayer();
        var strangers = await Task.WhenAll(Enumerable.Range(0, 210).Select(_ => server.NewPlayer()));
        foreach (var stranger in strangers)
        {
            // A second between the requests gives them different times, so that their order is
            // certain.
            server.Clock.Now += TimeSpan.FromSeconds(1);
            Assert.Null((await stranger.Call("SendFriendRequest", new { FriendPlayFabId = player.Id })).Error);
        }
        // Of 210 requests the newest 100 stay, from strangers[110] to strangers[209], the oldest
        // of them first. The request of strangers[0] was pushed out, and the next line shows that
        // it is gone from that player's own list as well.
        Assert.Equal(strangers[^100..].Select(stranger => stranger.Id), (await player.Send(new ReadFriends())).Select(friend => friend.FriendPlayFabId));
        Assert.Empty(await strangers[0].Send(new ReadFriends()));
        // Having been pushed out bars nobody: the player can still ask strangers[0], even with 100
        // requests waiting.
        await player.Call("SendFriendRequest", new { FriendPlayFabId = strangers[0].Id });
        await strangers[0].Call("AcceptFriendRequest", new { FriendPlayFabId = player.Id });
        Assert.Equal("confirmed", (await strangers[0].Send(new ReadFriends())).Single().Tags[0]);
    }

    [Fact]
    public async Task Save_slots_keep_what_was_written_and_the_servers_own_are_closed()
    {
        using var player = await server.NewPlayer();
        await player.Send(new WriteUserData(new Dictionary<string, string> { ["QuestData"] = "[]", ["CurrentShip"] = "ship_1" }));
        // A write changes the slots that it names and leaves the others, so CurrentShip is still
        // there below.
        await player.Send(new WriteUserData(new Dictionary<string, string> { ["QuestData"] = "[1]" }));
        // One closed or unknown slot refuses the whole write: QuestData keeps "[1]" and does not
        // become "[2]".
        foreach (var closed in new[] { "BotOpenData", "RMPurchaseHistory", "Anything" })
            Assert.Equal(ErrorCode.InvalidRequest,
                await player.ErrorOf(new WriteUserData(new Dictionary<string, string> { ["QuestData"] = "[2]", [closed] = "1" })));

        Assert.Equal(new Dictionary<string, string> { ["QuestData"] = "[1]", ["CurrentShip"] = "ship_1" }, await player.Send(new ReadUserData()));
        // A slot that was not written yet is left out of the answer instead of coming back empty.
        Assert.Equal(["QuestData"], (await player.Send(new ReadUserData(["QuestData", "ShipData"]))).Keys);
    }

    [Fact]
    public async Task A_daily_reward_never_collected_can_be()
    {
        using var player = await server.NewPlayer();
        // A time of 0 means that the reward was not collected yet.
        Assert.Equal(0, (await player.Call<DailyRewardsUtcTimestampData>("checkDailyReward")).DailyLoginReward);
        var collected = await player.Call<DailyRewardResult>("collectDailyReward", new { rewardKey = "DailyLoginReward" });
        Assert.Equal(server.Clock.Now.ToUnixTimeMilliseconds(), collected.TimeStampUtc);
        Assert.Equal(collected.TimeStampUtc, (await player.Call<DailyRewardsUtcTimestampData>("checkDailyReward")).DailyLoginReward);
    }

    [Fact]
    public async Task A_daily_reward_comes_once_a_day_and_what_goes_with_it_too()
    {
        using var player = await server.NewPlayer();
        // Builds an exchange that pays 500 CO and writes QuestData, tied to the daily reward of
        // the given name. If that reward is not due, the whole exchange has to fail.
        object Gift(string daily) =>
            new { costs = new { }, uses = new { }, currencies = new { CO = 500 }, items = new { }, equipment = Array.Empty<object>(),
                changed = Array.Empty<object>(), data = new { QuestData = daily }, daily };
        Assert.Null((await player.Call("exchange", Gift("DailyLoginReward"))).Error);
        // One millisecond short of 24 hours the reward is still refused, by either way of asking
        // for it; at exactly 24 hours it is given. DailyReward has a time of its own and can be
        // had in between.
        server.Clock.Now += TimeSpan.FromHours(24) - TimeSpan.FromMilliseconds(1);
        Assert.NotNull((await player.Call("exchange", Gift("DailyLoginReward"))).Error);
        Assert.NotNull((await player.Call("collectDailyReward", new { rewardKey = "DailyLoginReward" })).Error);
        Assert.Null((await player.Call("collectDailyReward", new { rewardKey = "DailyReward" })).Error);
        server.Clock.Now += TimeSpan.FromMilliseconds(1);
        Assert.Null((await player.Call("exchange", Gift("DailyLoginReward"))).Error);
        Assert.NotNull((await player.Call("exchange", Gift("HourlyReward"))).Error);
        // Two exchanges went through, for 2 * 500 = 1000 CO; the refused ones must add nothing.
        Assert.Equal(1000 + 500, (await player.Send(new ReadInventory())).Balances["CO"]);
    }

    [Fact]
    public async Task A_clock_that_was_ahead_takes_nothing_away()
    {
        using var player = await server.NewPlayer();
        // Collects a reward and spends the whole EN balance while the clock is 400 days ahead, so
        // that both leave times behind that lie in the future once it is set back.
        server.Clock.Now += TimeSpan.FromDays(400);
        await player.Call("collectDailyReward", new { rewardKey = "DailyReward" });
        await player.Call<CheckedSpend>("subtractCurrencySafeIfAvailable", new { subtractValue = await player.Balance("EN"), currency = "EN" });
        server.Clock.Now -= TimeSpan.FromDays(400);
        // A time in the future must not hold the balance back for 400 days, so it is full again at
        // 60. The second spend then leaves 0, which shows that this happens just once.
        Assert.Equal(60, await player.Balance("EN"));
        await player.Call<CheckedSpend>("subtractCurrencySafeIfAvailable", new { subtractValue = await player.Balance("EN"), currency = "EN" });
        Assert.Equal(0, await player.Balance("EN"));
        // A collection time that lies ahead counts as not collected. The reward can be had once
        // more, and after that the usual wait applies.
        Assert.Equal(0, (await player.Call<DailyRewardsUtcTimestampData>("checkDailyReward")).DailyReward);
        Assert.Null((await player.Call("collectDailyReward", new { rewardKey = "DailyReward" })).Error);
        Assert.NotNull((await player.Call("collectDailyReward", new { rewardKey = "DailyReward" })).Error);
    }

    public void Dispose() => server.Dispose();
}
