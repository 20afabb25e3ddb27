/*
 * Replaces the prizes of the shared TimelinePrizesSO.Instance with small tracks of known numbers,
 * then checks which steps a display picks for the player's level and what balancing and counting
 * make of the prizes.
 */
namespace Corvane.Tests;

/// <summary>The steps of the reward tracks, as displays and those who balance them see them.</summary>
public sealed class TimelineTests : HeroTest
{
    static TimelinePrizesSO Tracks => TimelinePrizesSO.Instance;

    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 0)]
    [InlineData(7, 5)]
    [InlineData(8, 7)]
    [InlineData(11, 7)]
    public void A_short_display_shows_the_five_steps_around_the_player(int stepsReached, int expectedStart)
    {
        // Step i costs 2 * i, so level 2n has reached n of the 12 steps and level 1 none. A window
        // of five can start at 7 at the latest, which is 12 - 5.
        Tracks.ClassTimelinePrizes = [.. Enumerable.Range(1, 12).Select(i => new TimelinePrize { rewardId = i, CurrencyRequired = 2 * i })];
        Player.classInfo.PlayerXpData.normalLevel = Math.Max(1, 2 * stepsReached);
        Assert.Equal((expectedStart, 5), TimelineManager.GetAroundTimelinePrizes(TimelineViewType.meteor));
    }

    [Fact]
    public void Prizes_of_one_kind_are_balanced_together_and_counted()
    {
        var (coins, gems) = (DataStore.VirtualCurrencyLookup["CO"], DataStore.VirtualCurrencyLookup["SD"]);
        Tracks.SeasonTimelinePrizes =
            [.. new[] { coins, gems, coins }.Select(kind => new ParagonTimelinePrize { Prize = new(kind, 1), TicketPrize = new(gems, 7) })];
        Tracks.SetTrophiesRequiredIncrement(30);
        Tracks.SetSeasonValues("CO", 100, 50);
        Tracks.GetValues();
        Assert.Equal([30, 60, 90], Tracks.SeasonTimelinePrizes.Select(step => step.CurrencyRequired));
        // A prize grows with its place among those of its kind: the two coin steps get 100 + 50
        // and 100 + 2 * 50, while the gem between them keeps its 1 and is not counted as a place.
        Assert.Equal([150, 1, 200], Tracks.SeasonTimelinePrizes.Select(step => step.Prize.quantity));
        Assert.Equal((350, 1, 21), (Tracks.seasonCount["CO"], Tracks.seasonCount["SD"], Tracks.seasonTicketCount["SD"]));
    }
}
