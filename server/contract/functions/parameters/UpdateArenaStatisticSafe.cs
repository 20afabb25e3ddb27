namespace Corvane.Server.Contract;

/// <summary>Parameters of "updateArenaStatisticSafe".</summary>
public sealed record UpdateArenaStatisticSafe(string statName, int timeInMilliseconds, int version);
