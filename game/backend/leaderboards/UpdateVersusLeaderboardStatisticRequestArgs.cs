namespace _SCRIPTS.PvP;

/// <summary>A finished duel: who won it, and the points that both had before.</summary>
public sealed record UpdateVersusLeaderboardStatisticRequestArgs(bool PlayerWon, int PlayerStatistic, int OpponentStatistic);
