namespace Corvane.Server.Contract;

/// <summary>A stretch of a board. The version rises by one at each reset.</summary>
public sealed record Leaderboard(List<LeaderboardEntry> Entries, int Version, DateTime? NextReset);
