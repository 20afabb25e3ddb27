namespace Corvane.Server.Contract;

/// <summary>Reads the best of a board: a hundred of them, or as many as asked for.</summary>
public sealed record ReadLeaderboard(string StatisticName, int? Count = null) : IRequest<Leaderboard>;
