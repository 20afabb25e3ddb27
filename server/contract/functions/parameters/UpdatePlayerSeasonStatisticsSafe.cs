namespace Corvane.Server.Contract;

/// <summary>Parameters of "updatePlayerSeasonStatisticsSafe".</summary>
public sealed record UpdatePlayerSeasonStatisticsSafe(string statName, int version, int seasonLevel);
