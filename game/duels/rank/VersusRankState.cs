namespace _SCRIPTS.PvP;

/// <summary>Somebody's duel points, and the rank that they amount to.</summary>
public sealed record VersusRankState(int RankPoints)
{
    public VersusRank Rank { get; } = RankManager.ParseRankPoints(RankPoints);
}
