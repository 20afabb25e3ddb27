/*
 * Checks the calendar of daily login prizes: which day comes next, when it opens, and what becomes
 * of the record after restarts, lost answers or unusual saved data. Claim asks for the next day's
 * prize, and ComeBackAfter starts the program again at a later time. The server reads the same
 * clock as the game, so both move on together.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class LoginCalendarTests : BackendTest
{
    static DailyLoginRewardManager Calendar => DailyLoginRewardManager.Instance;

    /// <summary>
    /// Claims even when no prize is waiting, because the next id is known before its day opens.
    /// That lets tests try a claim that comes too early.
    /// </summary>
    static void Claim()
    {
        Calendar.ClaimReward(Calendar.GetNextClaimableRewardId()!.Value);
        App.RunFor(0.1f);
    }

    /// <summary>The game is closed, and begun again later.</summary>
    void ComeBackAfter(TimeSpan time)
    {
        // The other options stay as they are, among them the data folder, so the same player comes
        // back.
        App.Start(App.Options with { StartsAt = App.Time.Utc + time });
        App.Load(typeof(PlayfabManager).Assembly);
        StartGame();
    }

    [Fact]
    public void Each_day_gives_its_prize_a_full_day_after_the_one_before()
    {
        StartGame();
        var coins = Currency.LocalCoins;
        Assert.Equal((28, 1, true), (Calendar.serverData!.LoginRewards.Count, Calendar.GetNextClaimableRewardId(), Calendar.IsAnythingWaiting));
        Claim();
        // Comes too early and must change nothing: 500 coins are paid once and day 2 stays next.
        Claim();
        Assert.Equal((coins + 500, 2, false), (Currency.LocalCoins, Calendar.GetNextClaimableRewardId(), Calendar.IsAnythingWaiting));

        // 23.9 hours fall just short of a full day; the 0.2 that follow make it 24.1 and open day
        // 2.
        ComeBackAfter(TimeSpan.FromHours(23.9));
        Assert.Equal((2, false), (Calendar.GetNextClaimableRewardId(), Calendar.IsAnythingWaiting));
        ComeBackAfter(TimeSpan.FromHours(0.2));
        var bots = PlayfabManager.GetConsumableItemCount("rare_lootbot");
        Claim();
        Assert.Equal((bots + 1, 3, false),
            (PlayfabManager.GetConsumableItemCount("rare_lootbot"), Calendar.GetNextClaimableRewardId(), Calendar.IsAnythingWaiting));
    }

    [Fact]
    public void A_game_that_thinks_the_day_has_passed_gets_nothing_and_keeps_the_day()
    {
        StartGame();
        Claim();
        var coins = Currency.LocalCoins;
        // Changes the game's own copy of the time of the last claim, not the server's. The server
        // must still refuse, and the game must take its mark for day 2 back.
        PlayfabManager.DailyRewardsUtcTimestampData.DailyLoginReward = 0;
        Claim();
        Assert.Equal((coins, 2), (Currency.LocalCoins, Calendar.GetNextClaimableRewardId()));
        // The new login reads the record again, which shows that the refused claim was not saved
        // as claimed either.
        RestartGame();
        Assert.Equal(2, Calendar.GetNextClaimableRewardId());
    }

    [Fact]
    public void A_claim_without_an_answer_is_paid_once()
    {
        StartGame();
        var coins = Currency.LocalCoins;
        // The server pays, but the game doesn't hear of it. It must ask again by itself without a
        // second 500.
        Unanswered.Add("exchange");
        Claim();
        Assert.False(Calendar.IsAnythingWaiting);
        Unanswered.Clear();
        App.RunFor(3);
        Assert.Equal((coins + 500, 2), (Currency.LocalCoins, Calendar.GetNextClaimableRewardId()));
    }

    /// <summary>
    /// Id 77 is not in the calendar and is dropped, while day 1 stays claimed, so day 2 is next. An
    /// empty or missing list starts at day 1, and the calendar has 28 days in each case.
    /// </summary>
    [Theory]
    [InlineData("""{"LoginRewards":[{"Id":1,"Claimed":true},{"Id":77,"Claimed":true}]}""", 2)]
    [InlineData("""{"LoginRewards":[]}""", 1)]
    [InlineData("""{}""", 1)]
    public void A_record_from_another_calendar_fits_the_one_of_today(string saved, int next)
    {
        StartGame();
        Gateway.UpdateUserData(new Dictionary<string, string> { [UserDataKeys.DailyLoginRewardData] = saved });
        App.RunFor(0.1f);
        RestartGame();
        Assert.Equal((28, next), (Calendar.serverData!.LoginRewards.Count, Calendar.GetNextClaimableRewardId()));
    }

    [Fact]
    public void After_the_last_day_the_first_one_comes_again()
    {
        StartGame();
        // Marks 27 days in the game's memory, so that the claim is for the last one. Day 1 then
        // comes next but is not open yet.
        foreach (var day in Calendar.serverData!.LoginRewards.SkipLast(1)) day.Claimed = true;
        Claim();
        Assert.Equal((1, false), (Calendar.GetNextClaimableRewardId(), Calendar.IsAnythingWaiting));
    }
}
