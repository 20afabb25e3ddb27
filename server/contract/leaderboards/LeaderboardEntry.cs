namespace Corvane.Server.Contract;

/// <summary>A player's place on a board, counted from 0.</summary>
public sealed record LeaderboardEntry(string PlayerId, string? DisplayName, int Position, int Value);
