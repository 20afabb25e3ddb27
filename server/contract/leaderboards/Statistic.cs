namespace Corvane.Server.Contract;

/// <summary>The caller's own value on a board, or none.</summary>
public sealed record Statistic(string StatisticName, int? Value);
