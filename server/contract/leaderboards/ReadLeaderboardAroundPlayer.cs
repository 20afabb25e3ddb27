namespace Corvane.Server.Contract;

/// <summary>Reads a stretch of a board with the caller in its middle.</summary>
public sealed record ReadLeaderboardAroundPlayer(string StatisticName, int Count) : IRequest<Leaderboard>;
