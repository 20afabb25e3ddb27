/*
 * Checks what the server does when a season ends: what of a player's data starts anew, who gets a
 * prize, and which results still count. A test moves the server's clock by whole days and then
 * looks at the answers to ordinary requests. In these tests 30 days lead into the next season and
 * 70 days into the one after it. The server belongs to one test alone, as xUnit makes a new
 * instance of the class for each and disposes it afterwards, so clocks and boards do not mix.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class SeasonTests : IDisposable
{
    readonly RunningServer server = new(settings => settings with { AcceptsTestPurchases = true });

    /// <summary>
    /// The function wraps its result in a property of its own, so the answer is first read as plain
    /// JSON and the inner part is then deserialized.
    /// </summary>
    static async Task<SetSeasonResult> EnterSeason(Player player) =>
        (await player.Call<JsonElement>("setPlayerSeason", new { statNameSeasonLevel = "SeasonLevelProduction" })).GetProperty("setPlayerSeasonResult")
            .Deserialize<SetSeasonResult>(Wire.Json)!;

    /// <summary>
    /// The current ship stands second in the list, so an answer that simply took the first ship
    /// would be noticed. Ship and timeline each hold something that must outlast the season and
    /// something that must not.
    /// </summary>
    static Task Save(Player player, string profile) => player.Send(new WriteUserData(new Dictionary<string, string>
    {
        ["PlayerData"] = profile,
        ["ShipData"] = """[{"id":"ship_2"},{"id":"ship_1","levelServerData":{"normalLevel":9},"currentParagonPointsServerData":{"paragonStats":[{"slotIndex":0,"points":30}]}}]""",
        ["CurrentShip"] = "ship_1",
        ["TimelineData"] = """{"classTimelineRewards":[{"rewardId":1,"standardCollected":true}],"paragonRewards":[{"rewardId":7,"standardCollected":true,"ticketCollected":true}]}""",
    }));

    [Fact]
    public async Task A_new_season_starts_what_belongs_to_it_anew_and_nothing_else()
    {
        using var player = await server.NewPlayer();
        await Save(player, """{"levelServerData":{"paragonLevel":1,"ProgressPercent":0},"playerInfoStats":{"questsCompleted":5}}""");
        var first = await EnterSeason(player);
        Assert.False(first.playerChangedSeason);
        var second = await EnterSeason(player);
        // Entering the same season again may report nothing but its version: the whole result is
        // compared with one in which all else has its default.
        Assert.Equal(new SetSeasonResult { seasonLeaderboardVersion = first.seasonLeaderboardVersion }, second);

        // Pass, premium mark and 35 TR are given in the old season, so that there is something to
        // lose when the clock moves on.
        await player.Send(new RedeemPurchase("premiumpass_01", Guid.NewGuid().ToString(), "Catalog_v2"));
        await player.Call("updateCurrentSeasonAsPremium", new { CurrentSeasonVersion = first.seasonLeaderboardVersion });
        await player.Call("addCurrencySafe", new { addValue = 35, currency = "TR" });
        server.Clock.Now += TimeSpan.FromDays(30);
        // This level still carries version 0 although the clock has moved on, and it is sent
        // before the player enters the new season. It must not show up on the new board, which is
        // read below.
        await player.Call("updatePlayerSeasonStatisticsSafe", new { statName = "SeasonLevelProduction", version = 0, seasonLevel = 99 });
        var change = await EnterSeason(player);
        Assert.Empty((await player.Send(new ReadLeaderboard("SeasonLevelProduction"))).Entries);

        Assert.True(change.playerChangedSeason);
        Assert.Equal(first.seasonLeaderboardVersion + 1, change.seasonLeaderboardVersion);
        var profile = JsonNode.Parse(change.playerData!)!;
        Assert.Equal(1, (int)profile["levelServerData"]!["paragonLevel"]!);
        Assert.Equal(5, (int)profile["playerInfoStats"]!["questsCompleted"]!);
        // The old season stays in the history with its pass, and the new one is added behind it
        // without one.
        Assert.Equal(
            [(first.seasonLeaderboardVersion, true), (change.seasonLeaderboardVersion, false)],
            profile["seasonData"]!["seasonHistory"]!.AsArray().Select(entry => ((int)entry!["SeasonVersion"]!, (bool)entry["HasPremiumPass"]!)));
        // The answer holds the current ship alone, not the list that was saved. Its normal level
        // of 9 stays, while the paragon stats are emptied.
        var ship = JsonNode.Parse(change.shipData!)!;
        Assert.Equal(("ship_1", 9, 0),
            ((string)ship["id"]!, (int)ship["levelServerData"]!["normalLevel"]!, ship["currentParagonPointsServerData"]!["paragonStats"]!.AsArray().Count));
        // Only the marks under paragonRewards go back to false; the class reward stays collected.
        // The text is compared as a whole, so the order of the properties counts too.
        Assert.Equal("""{"classTimelineRewards":[{"rewardId":1,"standardCollected":true}],"paragonRewards":[{"rewardId":7,"standardCollected":false,"ticketCollected":false}]}""", change.timelineData);
        var inventory = JsonSerializer.Deserialize<Inventory>(change.playerInventoryResult!, Wire.Json)!;
        Assert.Empty(inventory.Items);
        Assert.Equal(0, inventory.Balances["TR"]);
        // The change is reported once; whoever enters again is already in the new season.
        Assert.False((await EnterSeason(player)).playerChangedSeason);
    }

    [Fact]
    public async Task A_pass_that_is_bought_before_the_game_notices_the_new_season_is_for_that_one()
    {
        using var player = await server.NewPlayer();
        await Save(player, "{}");
        await EnterSeason(player);
        var passes = new List<string>();
        // The clock moves between the two purchases and the player does not enter in between. The
        // second pass is therefore bought while the player's data still stand in the old season.
        for (var season = 0; season < 2; season++)
        {
            var bought = await player.Send(new RedeemPurchase("premiumpass_01", Guid.NewGuid().ToString(), "Catalog_v2"));
            passes.Add(bought.Items.Single().ItemInstanceId);
            if (season == 0) server.Clock.Now += TimeSpan.FromDays(30);
        }
        var change = await EnterSeason(player);
        // Entering takes away the first pass only. Were the second counted for the old season, the
        // inventory would be empty here.
        Assert.Equal(passes[1], Assert.Single(JsonSerializer.Deserialize<Inventory>(change.playerInventoryResult!, Wire.Json)!.Items).ItemInstanceId);
        Assert.True((bool)JsonNode.Parse(change.playerData!)!["seasonData"]!["seasonHistory"]!.AsArray()[^1]!["HasPremiumPass"]!);
    }

    [Fact]
    public async Task The_best_of_a_season_get_their_prizes_once()
    {
        var players = await Task.WhenAll(Enumerable.Range(0, 12).Select(_ => server.NewPlayer()));
        // The levels fall from 50 to 39, so players[i] takes place i + 1 and the prizes below can
        // be compared in the order of the players.
        foreach (var (i, player) in players.Index())
            await player.Call("updatePlayerRiftStatisticsSafe",
                new { statName = "Rift", statNameSeasonLevel = "SeasonLevelProduction", level = 50 - i, version = 0 });
        server.Clock.Now += TimeSpan.FromDays(70);

        Assert.Empty((await players[0].Send(new ReadLeaderboard("Rift"))).Entries);
        // Single also fails on a second prize, which matters as the 70 days cross more than one
        // end of a season.
        var prizes = await Task.WhenAll(players.Select(async player => Assert.Single((await player.Send(new ReadInventory())).Items)));
        // What follows the prefix is the last place that the prize covers: places 1 to 3 have
        // their own, 4 to 10 make seven times 10, and places 11 and 12 get 100.
        Assert.Equal([1, 2, 3, .. Enumerable.Repeat(10, 7), 100, 100], prizes.Select(prize => int.Parse(prize.ItemId["prize_operation_top_".Length..])));
        Assert.All(prizes, prize => Assert.Equal("LeaderboardResultPrize", prize.ItemClass));

        var opened = await players[0].Send(new OpenContainer(prizes[0].ItemInstanceId, "Catalog_v2"));
        Assert.Equal(["lbBadge_operation_top_1", "legendary_lootbot"], opened.Items.Select(item => item.ItemId));
        // Opening uses the container up, so the same instance is no longer owned the second time.
        Assert.Equal(ErrorCode.NotOwned, await players[0].ErrorOf(new OpenContainer(prizes[0].ItemInstanceId, "Catalog_v2")));
        // A new player has 50 SD, so the prize brought 500.
        Assert.Equal(550, await players[0].Balance("SD"));
    }

    /// <summary>The badge of the place, and of everything else what the first hundred of a crowd get.</summary>
    [Fact]
    public async Task Who_wins_against_hardly_anybody_gets_less()
    {
        using var player = await server.NewPlayer();
        await player.Call("updatePlayerRiftStatisticsSafe", new { statName = "Rift", statNameSeasonLevel = "SeasonLevelProduction", level = 12, version = 0 });
        server.Clock.Now += TimeSpan.FromDays(70);
        await player.Send(new ReadLeaderboard("Rift"));
        var prize = Assert.Single((await player.Send(new ReadInventory())).Items);
        var opened = await player.Send(new OpenContainer(prize.ItemInstanceId, "Catalog_v2"));
        Assert.Equal(["lbBadge_operation_top_1", "legendary_lootbot", "epic_lootbot"], opened.Items.Select(item => item.ItemId));
        // Beyond the 50 SD and 500 CO of a new player, this prize brought 100 SD and 6000 CO,
        // whereas first place among twelve brings 500 SD.
        Assert.Equal((150, 6500), (await player.Balance("SD"), await player.Balance("CO")));
    }

    [Fact]
    public async Task A_clock_that_was_ahead_ends_no_season_for_good_and_pays_nobody_twice()
    {
        using var paid = await server.NewPlayer();
        using var late = await server.NewPlayer();
        Task Reach(Player player, int level) => player.Call("updatePlayerRiftStatisticsSafe",
            new { statName = "Rift", statNameSeasonLevel = "SeasonLevelProduction", level, version = 0 });
        await Save(paid, "{}");
        await Reach(paid, 9);
        var season = (await EnterSeason(paid)).seasonLeaderboardVersion;
        server.Clock.Now += TimeSpan.FromDays(70);
        // Entering while the clock is ahead writes the later season into the player's data, which
        // the server has to take back below.
        Assert.Equal(season + 2, (await EnterSeason(paid)).seasonLeaderboardVersion);

        server.Clock.Now -= TimeSpan.FromDays(70);
        var back = await EnterSeason(paid);
        // Going back is not reported as a change, yet the profile that comes with the answer names
        // the earlier season again.
        Assert.Equal((season, false, season), (back.seasonLeaderboardVersion, back.playerChangedSeason,
            (int)JsonNode.Parse(back.playerData!)!["seasonData"]!["currentSeasonVersion"]!));
        // This result arrives after the clock was put back and must still count, so the season has
        // to be open again.
        await Reach(late, 5);
        server.Clock.Now += TimeSpan.FromDays(30);
        // One item each: paid gets no second prize for the season that the clock had already
        // passed once, and late does not go without.
        foreach (var player in (Player[])[paid, late])
            Assert.Single((await player.Send(new ReadInventory())).Items);
        Assert.True((await EnterSeason(paid)).playerChangedSeason);
    }

    [Fact]
    public async Task A_board_ranks_the_best_results_and_shows_a_player_in_the_middle()
    {
        var players = await Task.WhenAll(Enumerable.Range(0, 9).Select(_ => server.NewPlayer()));
        // Each player sends 500 after a higher value. It must not replace the better one, so the
        // board holds 1000 to 9000 and the last player leads.
        foreach (var (i, player) in players.Index())
            foreach (var time in new[] { 1000 * (i + 1), 500 })
                await player.Call("updateArenaStatisticSafe", new { statName = "ArenaProduction", timeInMilliseconds = time, version = 0 });

        var top = await players[0].Send(new ReadLeaderboard("ArenaProduction", 3));
        Assert.Equal([(0, 9000), (1, 8000), (2, 7000)], top.Entries.Select(entry => (entry.Position, entry.Value)));
        // Positions count from 0. The player with 5000 stands at 4, so three entries around that
        // place are 3, 4 and 5.
        var around = await players[4].Send(new ReadLeaderboardAroundPlayer("ArenaProduction", 3));
        Assert.Equal([(3, 6000), (4, 5000), (5, 4000)], around.Entries.Select(entry => (entry.Position, entry.Value)));
        Assert.Equal(players[4].Id, around.Entries[1].PlayerId);

        server.Clock.Now += TimeSpan.FromDays(30);
        // The version read before the clock moved belongs to the board that has ended, so this
        // result must not open the new one.
        await players[0].Call("updateArenaStatisticSafe", new { statName = "ArenaProduction", timeInMilliseconds = 1, version = top.Version });
        Assert.Empty((await players[0].Send(new ReadLeaderboard("ArenaProduction"))).Entries);
    }

    public void Dispose() => server.Dispose();
}
