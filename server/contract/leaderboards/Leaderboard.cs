namespace Corvane.Server.Contract;

/// <summary>A stretch of a board. The version rises by one at each reset.</summary>
public sealed record Leaderboard(List<LeaderboardEntry> Entries, int Version, DateTime? NextReset)
{
    /// <summary>With fewer players than these the first places are easily won, and pay less.</summary>
    public const int Crowd = 10;
}
