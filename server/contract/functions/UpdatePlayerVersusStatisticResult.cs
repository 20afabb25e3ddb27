namespace _SCRIPTS.Playfab.Models;

/// <summary>Answer of "updatePlayerVersusStatistic".</summary>
public sealed record UpdatePlayerVersusStatisticResult(int TotalStatisticPoints, int StatisticPointChange, int PreviousStatisticPoints);
