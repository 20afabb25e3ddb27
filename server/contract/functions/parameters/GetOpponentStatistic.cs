namespace Corvane.Server.Contract;

/// <summary>Parameters of "getOpponentStatistic".</summary>
public sealed record GetOpponentStatistic(string statName, int version, string opponentId);
