/*
 * Hands duels and points queries to PlayfabManager and returns the answers through callbacks, as
 * VersusRankState or as null where nothing came. ParseRankPoints turns points into a rank, and
 * VersusRankState calls it when it is made. After a counted duel the ranks before and after are
 * compared, which raises RankedUp, RankedDown or neither.
 */
namespace _SCRIPTS.PvP;

/// <summary>Records duels, turns their points into ranks, and says when a duel has changed the player's.</summary>
public sealed class RankManager : Singleton<RankManager>
{
    /// <summary>The points from which each rank begins, after the first.</summary>
    static readonly int[] bounds = [100, 200, 300, 700, 900, 1100, 1300, 1700, 2100, 2500, 2900, 3500, 4100, 4700, 5300, 6100, 6900, 7800, 8600, 10000];

    public event Action<RankManager, VersusRank>? RankedUp, RankedDown;

    /// <summary>
    /// Counts the bounds that are reached and casts that count to a rank: 750 points reach 100,
    /// 200, 300 and 700, which makes 4, Silver1. Below 100 it is 0, Bronze1, and from 10000 on 20,
    /// Legend. A new rank needs a new bound.
    /// </summary>
    public static VersusRank ParseRankPoints(int rankPoints) => (VersusRank)bounds.Count(bound => rankPoints >= bound);

    public void ProcessVersusMatch(UpdateVersusLeaderboardStatisticRequestArgs args, Action<VersusRankState?> callback) =>
        PlayfabManager.Instance.UpdateVersusLeaderboardStatistic(args, result =>
        {
            if (result is null)
            {
                callback(null);
                return;
            }
            var (previous, current) = (new VersusRankState(result.PreviousStatisticPoints), new VersusRankState(result.TotalStatisticPoints));
            Log.Info($"previousRankPoints: {previous.RankPoints}");
            Log.Info($"previousRank: {previous.Rank}");
            Log.Info($"currentRank: {current.Rank}");
            // Ranks compare by their order in the enum. The event comes before the callback, so
            // its listeners hear of the new rank first.
            if (previous.Rank < current.Rank) OnRankedUp(current.Rank);
            else if (previous.Rank > current.Rank) OnRankedDown(current.Rank);
            callback(current);
        });

    public void GetPlayerRank(Action<VersusRankState?> callback) =>
        PlayfabManager.Instance.GetPlayerVersusStatistic(points => callback(points is { } known ? new(known) : null));

    public void GetOpponentRank(string opponentId, Action<VersusRankState?> callback) =>
        PlayfabManager.Instance.GetOpponentVersusStatistic(opponentId, result => callback(result is null ? null : new(result.OpponentVersusStatisticValue)));

    public void OnRankedUp(VersusRank rank) => RankedUp?.Invoke(this, rank);
    public void OnRankedDown(VersusRank rank) => RankedDown?.Invoke(this, rank);
}
