/*
 * Checks that balances stay right when spends and gains arrive at once, arrive twice or are spread
 * over time. xUnit makes a new instance of the class for each test, so a test has a RunningServer
 * of its own and can move its clock without disturbing another. The sums rest on what a new player
 * has: 500 CO, 50 SD and 140 EN. Tests move server.Clock instead of sleeping, so waits of days
 * cost no time.
 */
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

public sealed class CurrencyTests : IDisposable
{
    readonly RunningServer server = new();

    [Fact]
    public async Task Many_spends_at_once_never_take_more_than_there_is()
    {
        using var player = await server.NewPlayer();
        var spends = await Task.WhenAll(Enumerable.Range(0, 200).Select(_ =>
            player.Call<CheckedSpend>("subtractCurrencySafeIfAvailable", new { subtractValue = 7, currency = "CO" })));

        // The 200 spends ask for 1400 of 500 coins: 71 of them succeed and take 497, and 3 are
        // left.
        Assert.Equal(500 / 7, spends.Count(spend => spend.hasEnoughCurrency));
        Assert.Equal(500 % 7, await player.Balance("CO"));
    }

    [Fact]
    public async Task A_gain_sent_again_under_the_same_id_counts_once()
    {
        using var player = await server.NewPlayer();
        var gain = new { addValue = 40, currency = "SD" };
        var answers = await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => player.Call("addCurrencySafe", gain, "run 17")));

        Assert.All(answers, answer => Assert.Equal(90, answer.FunctionResult!.Value.GetProperty("safeResult").GetProperty("Balance").GetInt32()));
        Assert.Equal(90, await player.Balance("SD"));
    }

    [Fact]
    public async Task Answers_that_are_kept_fill_no_disk_and_long_ones_drive_out_no_others()
    {
        using var player = await server.NewPlayer();
        await player.Send(new WriteUserData(new Dictionary<string, string> { ["PlayerData"] = $$"""{"notes":"{{new string('x', 100_000)}}"}""" }));
        var gain = new { addValue = 40, currency = "SD" };
        for (var level = 1; level <= 50; level++)
        {
            server.Clock.Now += TimeSpan.FromSeconds(1);
            await player.Call("updatePlayerRiftStatisticsSafe", new { statName = "Rift", level, version = 0 }, $"level {level}");
            await player.Call("addCurrencySafe", gain, $"run {level}");
        }

        // Run 40 lies ten runs back and must still be remembered, or the balance would be 2090 and
        // not 2050.
        await player.Call("addCurrencySafe", gain, "run 40");
        Assert.Equal(50 + 50 * 40, await player.Balance("SD"));
        using var data = new Database(server.DataFolder);
        // Fifty answers that each held the 100,000 characters would come to 5,000,000, over the
        // limit. The sum over an empty table is null, which becomes 0 and fails as well.
        Assert.InRange(data.Read(records => records.Number($"select sum(length(answer)) from answered_calls")) ?? 0, 1, 2_000_000);
    }

    [Theory]
    [InlineData(72)]
    [InlineData(-2)]
    public async Task What_was_not_answered_counts_once_also_when_the_device_has_slept_or_its_clock_was_ahead(int hours)
    {
        using var player = await server.NewPlayer();
        Task Earn(int coins, int number) => player.Call("addCurrencySafe", new { addValue = coins, currency = "CO" }, $"{number:D60}");
        // More than are remembered.
        await Task.WhenAll(Enumerable.Range(0, 1000).Select(number => Earn(1, number)));
        server.Clock.Now += TimeSpan.FromSeconds(1);
        await Earn(10, 5000);
        server.Clock.Now += TimeSpan.FromHours(hours);
        await Earn(10, 6000);
        // Both gains were counted already, one before and one after the clock moved, so the
        // repeats add nothing: 500 + 1000 + 20 = 1520.
        await Earn(10, 5000);
        await Earn(10, 6000);
        Assert.Equal(500 + 1000 + 20, await player.Balance("CO"));
    }

    [Fact]
    public async Task Energy_comes_back_a_point_at_a_time_up_to_sixty()
    {
        using var player = await server.NewPlayer();
        Task Spend(int energy) => player.Call<CheckedSpend>("subtractCurrencySafeIfAvailable", new { subtractValue = energy, currency = "EN" });
        void Wait(double seconds) => server.Clock.Now += TimeSpan.FromSeconds(seconds);

        Wait(10_000);
        await Spend(100);
        Assert.Equal(40, await player.Balance("EN"));
        // Above sixty nothing came back during the first wait, so 140 - 100 = 40. A point takes
        // 216 seconds: after 316 there is one, which is spent, and the 100 seconds left over count
        // towards the next, due in 116.
        Wait(216 + 100);
        await Spend(1);
        Assert.Equal(40, await player.Balance("EN"));
        Assert.Equal(new Recharge(116, 60), (await player.Send(new ReadInventory())).Recharges["EN"]);
        Wait(116);
        Assert.Equal(41, await player.Call<int>("getVirtualCurrency", new { currencyCode = "EN" }));
        Wait(1_000_000);
        Assert.Equal(60, await player.Balance("EN"));
        // A gain may go past sixty, and 160 then neither grows nor shrinks with time.
        await player.Call("addCurrencySafe", new { addValue = 100, currency = "EN" });
        Wait(1_000_000);
        Assert.Equal(160, await player.Balance("EN"));
    }

    public void Dispose() => server.Dispose();
}
