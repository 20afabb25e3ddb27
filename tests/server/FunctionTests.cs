/*
 * Checks how the server answers functions called with wrong, odd or dishonest parameters, and two
 * functions whose result it works out itself. All tests of the class share one RunningServer
 * through the xUnit fixture, so they must not move its clock or stop it. Each makes new players
 * instead, which keeps balances, items and statistics apart.
 */
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class FunctionTests(RunningServer server) : IClassFixture<RunningServer>
{
    /// <summary>
    /// Pairs of a function and its parameters, nearly all with a single thing wrong, so that a
    /// failing row points to one rule. 99999999999 does not fit into an int, whose largest value is
    /// 2,147,483,647, and "5" is text where a number belongs. A new player owns no
    /// legendary_lootbot, so there is none to open. A new function that takes parameters should get
    /// its rows here.
    /// </summary>
    public static TheoryData<string, string> Refused => new()
    {
        { "noSuchFunction", "{}" },
        { "addCurrencySafe", "null" },
        { "addCurrencySafe", """{"currency":"CO"}""" },
        { "addCurrencySafe", """{"currency":"CO","addValue":-5}""" },
        { "addCurrencySafe", """{"currency":"CO","addValue":99999999999}""" },
        { "addCurrencySafe", """{"currency":"CO","addValue":"5"}""" },
        { "addCurrencySafe", """{"currency":"RM","addValue":5}""" },
        { "subtractCurrencySafe", """{"currency":"CO","subtractValue":-5}""" },
        { "subtractCurrencySafeIfAvailable", """{"currency":"CO","subtractValue":-5}""" },
        { "addCatalogItem", """{"itemId":"premiumpass_01"}""" },
        { "addCatalogItem", """{"itemId":"prize_operation_top_1"}""" },
        { "addCatalogItem", """{"itemId":"lbBadge_operation_top_1"}""" },
        { "addCatalogItem", """{"itemId":"coin_pack_4"}""" },
        { "addCatalogItem", """{"itemId":"no such thing"}""" },
        { "grantCatalogItems", """{"itemIds":["metal","metal","metal","metal","metal","metal","metal","metal","metal","metal","metal","metal"]}""" },
        { "grantCatalogItems", """{"itemIds":["metal","helmet_tin_bonnet"]}""" },
        { "GrantResource", """{"itemID":"metal","itemInstanceID":"empty","amount":0}""" },
        { "GrantResource", """{"itemID":"rare_lootbot","itemInstanceID":"empty","amount":1}""" },
        { "evaluateDropTable", """{"ItemID":"legendary_lootbot"}""" },
        { "addPlayerLootStaaggered", """{"item":"{"}""" },
        { "addPlayerLootStaaggered", """{"item":{"CustomId":"x","Level":5,"Stats":"{}","State":"none","PlayfabItemId":"metal"}}""" },
        { "addPlayerLootStaaggered", """{"item":{"CustomId":"x","Level":61,"Stats":"{}","State":"none","PlayfabItemId":"helmet_tin_bonnet"}}""" },
        { "addPlayerLootStaaggered", """{"item":{"CustomId":"x","Level":5,"Stats":"{\"D\":101}","State":"none","PlayfabItemId":"helmet_tin_bonnet"}}""" },
        { "addPlayerLootStaaggered", """{"item":{"CustomId":"x","Level":5,"Stats":"{}","State":"mine","PlayfabItemId":"helmet_tin_bonnet"}}""" },
        { "updatePlayerSeasonStatisticsSafe", """{"statName":"SeasonLevelProduction","version":0,"seasonLevel":501}""" },
        { "updateArenaStatisticSafe", """{"statName":"Wealth","version":0,"timeInMilliseconds":1}""" },
        { "updateCurrentSeasonAsPremium", """{"CurrentSeasonVersion":3}""" },
        { "collectDailyReward", """{"rewardKey":"HourlyReward"}""" },
        { "SendFriendRequest", """{"FriendPlayFabId":"nobody"}""" },
    };

    [Theory]
    [MemberData(nameof(Refused))]
    public async Task What_no_honest_game_sends_is_refused_and_changes_nothing(string function, string parameters)
    {
        using var player = await server.NewPlayer();
        var answer = await player.Call(function, JsonSerializer.Deserialize<JsonElement>(parameters));
        // A missing result is null, which GetValueOrDefault turns into an empty JsonElement of
        // kind Undefined. Being refused means an error and no result, not a failed request.
        Assert.Equal(JsonValueKind.Undefined, answer.FunctionResult.GetValueOrDefault().ValueKind);
        Assert.NotNull(answer.Error);

        var inventory = await player.Send(new ReadInventory());
        Assert.Empty(inventory.Items);
        // What a new player starts with: 500 CO, 50 SD, 140 EN and two currencies at zero, in the
        // order of the answer.
        Assert.Equal([500, 50, 140, 0, 0], inventory.Balances.Values);
    }

    [Theory]
    [InlineData("""{"FunctionName":"SendFriendRequest","FunctionParameter":{"FriendPlayFabId":"\ud800"}}""")]
    [InlineData("""{"FunctionName":"addPlayerLootStaaggered","FunctionParameter":{"item":"{\"\\ud800\":1}"}}""")]
    public async Task Half_a_character_is_refused(string call)
    {
        using var player = await server.NewPlayer();
        // Sent as raw text, because the escape has to reach the server as written. The status
        // stays 200, as the error is part of the answer.
        var (status, text) = await player.SendText(nameof(RunFunction), call);
        Assert.Equal(200, status);
        Assert.Contains($"{ErrorCode.InvalidRequest}", text);
    }

    [Fact]
    public async Task A_saved_record_that_says_something_twice_is_left_as_it_is()
    {
        using var player = await server.NewPlayer();
        var saved = new Dictionary<string, string> { [UserDataKeys.PlayerData] = """{"seasonData":{},"seasonData":{}}""" };
        await player.Send(new WriteUserData(saved));
        // The doubled key makes it unclear which value to change. The call still answers without
        // an error, and the record has to come back exactly as it was saved.
        Assert.Null((await player.Call("setPlayerSeason")).Error);
        Assert.Equal(saved, await player.Send(new ReadUserData([UserDataKeys.PlayerData])));
    }

    /// <summary>
    /// 1.1 has to count as equal to 1.1.0, though System.Version would put it before, because a
    /// part that is left out ranks below 0. What cannot be read as a version counts as old.
    /// </summary>
    [Theory]
    [InlineData("1.1.0", false)]
    [InlineData("1.1", false)]
    [InlineData("1.2", false)]
    [InlineData("1.0.9", true)]
    [InlineData("new", true)]
    public async Task An_old_game_has_to_be_updated(string version, bool isRequired)
    {
        using var player = await server.NewPlayer();
        var answer = await player.Call<JsonElement>("compareAppVersion", new { userVersion = version });
        Assert.Equal((isRequired, "1.1.0"), (answer.GetProperty("UpdateRequired").GetBoolean(), answer.GetProperty("AppVersion").GetString()));
    }

    [Fact]
    public async Task A_duel_against_a_stronger_player_brings_more()
    {
        using var player = await server.NewPlayer();
        async Task<int> Duel(bool won, int opponent) =>
            (await player.Call<JsonElement>("updatePlayerVersusStatistic",
                new { statName = "VersusProduction", version = 0, playerWon = won, opponentStatistic = opponent, playerStatistic = 99999 }))
                .GetProperty("StatisticPointChange").GetInt32();

        // A new player stands at zero and has nothing to lose. Every call claims 99999 as the
        // player's own statistic, which the server must not believe.
        Assert.Equal(0, await Duel(false, 0));
        var equal = await Duel(true, 0);
        var stronger = await Duel(true, 2000);
        Assert.True(0 < equal && equal < stronger);
        Assert.True(await Duel(false, 0) < 0);
        using var opponent = await server.NewPlayer();
        // The two wins add up to equal + stronger and the last loss takes something off, so the
        // sum is an upper bound. A stored 99999 would lie far outside it.
        Assert.InRange(await opponent.Call<int>("getOpponentStatistic", new { statName = "VersusProduction", version = 0, opponentId = player.Id }), 1,
            equal + stronger);
    }
}
