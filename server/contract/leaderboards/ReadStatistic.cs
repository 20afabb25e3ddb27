namespace Corvane.Server.Contract;

/// <summary>Asks for the player's own value of a statistic.</summary>
public sealed record ReadStatistic(string StatisticName, int Version) : IRequest<Statistic>;
