/*
 * Starts a game that holds just the analytics service and the currency manager, lets it report
 * currency changes and a finished operation, and compares the "Event" lines written to the log
 * with the expected ones. In the debug case expected is an empty array, so not one such line may
 * appear.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public sealed class AnalyticsTests : HeadlessTest
{
    [Theory]
    [InlineData(false, "Event spend_virtual_currency value=300 virtual_currency_name=CO item_id=lootbot_open_rare",
        "Event earn_virtual_currency value=40 virtual_currency_name=CO virtual_currency_source_origin=reward",
        "Event earn_virtual_currency value=7 virtual_currency_name=CO virtual_currency_source_origin=world_drop",
        "Event level_end level_name=basic_room_1 success=0 player_class_level=3 player_season_level=4 player_average_gear_level=5")]
    [InlineData(true)]
    public void Players_games_report_what_counts_and_those_of_developers_nothing(bool isDebugBuild, params string[] expected)
    {
        App.Start(App.Options with { IsDebugBuild = isDebugBuild });
        App.Load(typeof(PlayfabManager).Assembly);
        var written = new List<string>();
        void Listen(string line, bool isError) => written.Add(line);
        Log.Written += Listen;
        App.Scenes.Add(new SceneObject("managers", new FirebaseAnalyticsService(), new CurrencyManager()));
        // Logged before the first frame has run; neither case expects a line for it.
        FirebaseAnalyticsService.Instance.LogEvent("too_early");
        App.RunFrame(0.01f);
        var coins = CurrencyManager.Instance;
        coins.SubtractCurrency("CO", 300, "lootbot_open_rare");
        coins.AddCurrency("CO", 40, "reward", instantPush: false, logAnalytics: true);
        // A gain with an empty source is not reported even with logAnalytics set: no expected line
        // has the value 41.
        coins.AddCurrency("CO", 41, "", instantPush: false, logAnalytics: true);
        // These 3 coins and the 4 that follow a second later come out as one world_drop event of
        // 7.
        coins.AddLootCoins(3);
        App.RunFor(1);
        coins.AddLootCoins(4);
        App.RunFor(1.1f);
        FirebaseAnalyticsService.Instance.LogRavenholdOperationFinishedEvent(3, 4, 9, 5, "BASIC_ROOM_1");
        Log.Written -= Listen;
        Assert.Equal(expected, written.Where(line => line.StartsWith("Event ")));
    }
}
