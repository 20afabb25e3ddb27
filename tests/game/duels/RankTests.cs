/*
 * Checks how duel points turn into a rank, and when a rank-up is announced. The table pins the
 * edges where one rank ends and the next begins, and puts negative points in the lowest rank. The
 * other test wins duels through a RankManager in a running game and listens to its event.
 */
using _SCRIPTS.PvP;

namespace Corvane.Tests;

public sealed class RankTests : BackendTest
{
    [Theory]
    [InlineData(-5, VersusRank.Bronze1)]
    [InlineData(99, VersusRank.Bronze1)]
    [InlineData(100, VersusRank.Bronze2)]
    [InlineData(699, VersusRank.Bronze4)]
    [InlineData(700, VersusRank.Silver1)]
    [InlineData(9999, VersusRank.Diamond4)]
    [InlineData(10000, VersusRank.Legend)]
    public void Ranks_begin_at_their_points(int points, VersusRank rank) => Assert.Equal(rank, RankManager.ParseRankPoints(points));

    [Fact]
    public void A_recorded_duel_tells_of_a_new_rank_only()
    {
        StartGame();
        var ranks = new RankManager();
        App.Scenes.Add(new SceneObject("ranks", ranks));
        var (raised, state) = (new List<VersusRank>(), (VersusRankState?)null);
        ranks.RankedUp += (_, rank) => raised.Add(rank);
        // Each pass feeds the points of the last result back in. No rank-up may have been raised
        // before the win that reaches 100.
        for (var wins = 0; (state?.RankPoints ?? 0) < 100; wins++)
        {
            Assert.Empty(raised);
            ranks.ProcessVersusMatch(new(PlayerWon: true, state?.RankPoints ?? 0, 2000), result => state = result);
            App.RunFrame(0.01f);
        }
        Assert.Equal([VersusRank.Bronze2, VersusRank.Bronze2], [.. raised, state!.Rank]);
        Failing.Add("updatePlayerVersusStatistic");
        // Cleared so that a callback after the refused update would show.
        state = null;
        ranks.ProcessVersusMatch(new(PlayerWon: true, 0, 0), result => state = result);
        App.RunFrame(0.01f);
        Assert.Null(state);
    }
}
