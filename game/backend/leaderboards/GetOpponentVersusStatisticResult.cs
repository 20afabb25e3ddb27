namespace _SCRIPTS.PlayFab.Models;

/// <summary>The duel points of another player.</summary>
public sealed record GetOpponentVersusStatisticResult(int OpponentVersusStatisticValue, string OpponentId);
