namespace Corvane.Server.Contract;

/// <summary>Parameters of "updatePlayerRiftStatisticsSafe": the level of an operation that the player has come through.</summary>
public sealed record UpdatePlayerRiftStatisticsSafe(string statName, string statNameSeasonLevel, int level, int version);
