namespace Corvane.Server.Contract;

/// <summary>Parameters of "updatePlayerVersusStatistic": how a duel ended, and the points that both had before it.</summary>
public sealed record UpdatePlayerVersusStatistic(string statName, int version, bool playerWon, int opponentStatistic, int playerStatistic);
