/*
 * Plays currency changes against the running server and compares the local balance, the confirmed
 * one and the server's own. The constructor logs a new player in, who has 500 CO and 140 EN, and
 * empties the record of requests, so that a test sees its own traffic. Plain gains are gathered
 * and pushed together, while checked spends go through SubtractCurrencyServer and hand their
 * result to a callback. Failing, Unanswered and Late decide how the connection goes wrong, and
 * game time passes through App.RunFor and App.RunFrame.
 */
namespace Corvane.Tests;

public sealed class CurrencyTests : BackendTest
{
    /// <summary>
    /// Without instantPush the amount waits for the next timed push, so a test can act while it is
    /// still unsent.
    /// </summary>
    static void Gain(string code, int amount) => Currency.AddCurrency(code, amount, "", instantPush: false, logAnalytics: false);

    public CurrencyTests()
    {
        StartGame();
        TakeSent();
    }

    [Fact]
    public void Changes_count_at_once_and_go_out_together()
    {
        Gain("CO", 5);
        Gain("CO", 7);
        Currency.SubtractCurrency("CO", 3, "");
        Gain("SD", 4);
        Gain("SD", -4);
        // 500 + 5 + 7 - 3 = 509, before anything was sent.
        Assert.Equal(509, Currency.LocalCoins);
        // The push is due between 1.9 and 2.2 seconds. It carries the sum of 9 CO, and SD, whose
        // changes cancel out, causes no request.
        App.RunFor(1.9f);
        Assert.Empty(TakeSent());
        App.RunFor(0.3f);
        Assert.Equal(["""addCurrencySafe {"addValue":9,"currency":"CO"}"""], TakeSent());
        Assert.Equal((509, 509, 0), (Currency.Coins, Currency.LocalCoins, Currency.UnpushedCoins));
        App.RunFor(5);
        Assert.Empty(TakeSent());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_gain_is_neither_lost_nor_counted_twice_when_the_connection_fails(bool hasArrived)
    {
        // With Unanswered the server has already added the 40, with Failing it has not. The game
        // can't tell the two apart, yet both must end at 500 + 40 + 2 = 542.
        var broken = hasArrived ? Unanswered : Failing;
        broken.Add("addCurrencySafe");
        Gain("CO", 40);
        App.RunFor(2.1f);
        Assert.Equal(540, Currency.LocalCoins);
        // Gained while the fate of the 40 is still open, so it must neither replace that amount
        // nor get lost with it.
        Gain("CO", 2);
        App.RunFor(4);
        Assert.Equal(542, Currency.LocalCoins);

        broken.Clear();
        App.RunFor(4.2f);
        Assert.Equal((542, 542), (Currency.Coins, Currency.LocalCoins));
        Assert.Equal(542, InventoryOnServer().Balances["CO"]);
    }

    /// <summary>
    /// With the unsent 5 the player has 505: a price of exactly 505 is paid, and 506 is refused and
    /// leaves the 505 untouched.
    /// </summary>
    [Theory]
    [InlineData(505, PlayfabManager.SubtractCurrencyAndSyncResult.Success, 0)]
    [InlineData(506, PlayfabManager.SubtractCurrencyAndSyncResult.NotEnoughCurrency, 505)]
    public void A_checked_spend_counts_the_gains_that_were_not_sent_yet(int price, PlayfabManager.SubtractCurrencyAndSyncResult expected, int left)
    {
        Gain("CO", 5);
        PlayfabManager.SubtractCurrencyAndSyncResult? result = null;
        Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.CO, price, "", r => result = r);
        App.RunFor(0.1f);
        Assert.Equal((expected, left), (result, Currency.LocalCoins));
    }

    [Theory]
    [InlineData("addCurrencySafe")]
    [InlineData("subtractCurrencySafeIfAvailable")]
    public void A_lost_answer_that_comes_late_does_not_bring_back_the_balance_of_its_time(string request)
    {
        Unanswered.Add(request);
        if (request == "addCurrencySafe") Currency.AddCurrency("CO", 40, "", instantPush: true, logAnalytics: false);
        else Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.CO, 40, "operation", null);
        App.RunFor(0.5f);
        // Sent past the CurrencyManager, so the game doesn't know of these 3. The server then has
        // 537 after the gain or 457 after the spend, and a late answer that still says 540 or 460
        // must not stay.
        Call("subtractCurrencySafe", new { subtractValue = 3, currency = "CO" });
        Unanswered.Clear();
        // The balance is read again after that, and then once more.
        Failing.Add("getVirtualCurrency");
        App.RunFor(4.2f);
        Failing.Clear();
        App.RunFor(3);
        Assert.Equal(InventoryOnServer().Balances["CO"], Currency.LocalCoins);
    }

    /// <summary>The server has answered already when the player gains something, and the gain is back first.</summary>
    [Theory]
    [InlineData("getVirtualCurrency", 1, 2)]
    [InlineData("ReadInventory", 1, 2)]
    [InlineData("ReadInventory", 5, 3)]
    public void A_balance_that_was_read_before_a_gain_does_not_come_back(string request, int gains, int requests)
    {
        var isRead = false;
        App.Mailbox.WaitsForAnswers = false;
        Late.Add(request);
        if (request == "ReadInventory") Gateway.GetUserInventory(_ => isRead = true);
        else Gateway.GetCurrency(PlayFabVirtualCurrency.CO, () => isRead = true);
        // Each pass waits until the server's answer is held back, lets a gain be confirmed
        // meanwhile, and then releases the answer, which is now out of date. With one gain the
        // first answer, 500, is dropped and a second read brings 501. With 5 gains allowed the
        // reading must still come to an end, after 3 requests.
        for (var gained = 0; !isRead; LetLateAnswerGo())
        {
            Play(() => isRead || LateAnswers == 1);
            if (isRead || gained == gains) continue;
            Gain("CO", 1);
            Currency.Push();
            gained++;
            Play(() => Currency.Coins == 500 + gained);
        }
        // The check below reads the inventory itself and runs a single frame for it, so answers
        // must no longer be held back, and the mailbox has to wait for them again.
        Late.Clear();
        Assert.Equal(requests, TakeSent().Count(sent => sent.StartsWith(request, StringComparison.Ordinal)));
        App.Mailbox.WaitsForAnswers = true;
        Assert.Equal(InventoryOnServer().Balances["CO"], Currency.Coins);

        static void Play(Func<bool> until) => Patience.Until(until, () => App.RunFrame(0.01f));
    }

    /// <summary>Whether the request or only its answer is lost, for a moment or for good: what was paid for comes in the end, and is paid once.</summary>
    [Theory]
    [InlineData(true, 0.5f)]
    [InlineData(true, 9)]
    [InlineData(false, 9)]
    public void A_checked_spend_is_taken_once(bool hasArrived, float secondsWithoutAnswers)
    {
        var broken = hasArrived ? Unanswered : Failing;
        broken.Add("subtractCurrencySafeIfAvailable");
        PlayfabManager.SubtractCurrencyAndSyncResult? result = null;
        Pay();
        App.RunFor(secondsWithoutAnswers);
        broken.Clear();
        // After half a second the game is still trying and gets through by itself. After 9 seconds
        // it has given up, reported Error and shows the full 140 again, so the player has to pay
        // anew.
        if (secondsWithoutAnswers > 5)
        {
            Assert.Equal((PlayfabManager.SubtractCurrencyAndSyncResult.Error, 140), (result, Currency.LocalEnergy));
            // If the first request had arrived, the server has already taken 20. This second
            // payment must then be recognised as the same one, or 100 would be left instead of
            // 120.
            Pay();
        }
        App.RunFor(3);
        Assert.Equal((PlayfabManager.SubtractCurrencyAndSyncResult.Success, 120, 120), (result, Currency.LocalEnergy, InventoryOnServer().Balances["EN"]));

        void Pay() => Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, 20, "operation", r => result = r);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    public void Whoever_closes_the_game_before_a_checked_spend_was_answered_does_not_pay_again(float secondsOpen)
    {
        // The server takes the 20, but the game closes without knowing it, either before it gave
        // up (1 second) or after (9 seconds).
        Unanswered.Add("subtractCurrencySafeIfAvailable");
        Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, 20, "operation", null);
        App.RunFor(secondsOpen);
        Unanswered.Clear();
        RestartGame();
        PlayfabManager.SubtractCurrencyAndSyncResult? result = null;
        // The first payment after the restart settles the one already taken, so 120 remain; the
        // second is a new one and leaves 100.
        foreach (var left in (int[])[120, 100])
        {
            Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, 20, "operation", r => result = r);
            App.RunFor(0.5f);
            Assert.Equal((PlayfabManager.SubtractCurrencyAndSyncResult.Success, left), (result, InventoryOnServer().Balances["EN"]));
        }
    }

    [Fact]
    public void A_refusal_that_got_lost_does_not_keep_anybody_from_paying_later()
    {
        PlayfabManager.SubtractCurrencyAndSyncResult? result = null;
        Unanswered.Add("subtractCurrencySafeIfAvailable");
        // 600 is more than the 500 at hand, so the server refuses, and that answer is lost. With
        // 150 more the same spend must be judged afresh and leave 50, not be given the old
        // refusal.
        Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.CO, 600, "", null);
        App.RunFor(4);
        Unanswered.Clear();
        Gain("CO", 150);
        Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.CO, 600, "", r => result = r);
        App.RunFor(0.5f);
        Assert.Equal((PlayfabManager.SubtractCurrencyAndSyncResult.Success, 50, 50), (result, Currency.LocalCoins, InventoryOnServer().Balances["CO"]));
    }

    [Fact]
    public void Energy_comes_back_every_216_seconds_also_while_the_game_sleeps()
    {
        Currency.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, 100, "operation", null);
        App.RunFor(0.1f);
        // 140 - 100 = 40, and the spend alone must not make the game read the balance again.
        Assert.Equal((40, 0), ((int)Currency.LocalEnergy, TakeSent().Count(s => s.StartsWith("getVirtualCurrency", StringComparison.Ordinal))));
        App.RunFor(217, 1);
        Assert.Equal(41, Currency.LocalEnergy);

        Currency.SetEnergyRechargeTimes(100);
        // One frame of 500 seconds passes the point due after 100 seconds and the next after 316.
        // The third would come at 532, so 32 seconds remain and 41 becomes 43.
        App.RunFrame(500);
        Assert.Equal(32, CurrencyManager.secondsToRecharge, 0.1f);
        App.RunFrame(0.1f);
        Assert.Equal(43, Currency.LocalEnergy);
    }

    /// <summary>
    /// The player has 505 CO. The difference is what is missing when it is not enough (550 - 505 =
    /// 45) and what is left over when it is (505 - 500 = 5); for RM it stays 0.
    /// </summary>
    [Theory]
    [InlineData("CO", 550, false, 45)]
    [InlineData("CO", 500, true, 5)]
    [InlineData("RM", 1000, true, 0)]
    public void A_shortfall_is_known_before_the_store_opens(string code, int price, bool isEnough, int difference)
    {
        Gain("CO", 5);
        Assert.Equal(isEnough, Currency.HasEnoughCurrency(code, price, out var amountShort));
        Assert.Equal(difference, amountShort);
    }
}
