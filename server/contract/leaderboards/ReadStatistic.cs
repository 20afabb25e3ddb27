namespace Corvane.Server.Contract;

public sealed record ReadStatistic(string StatisticName, int Version) : IRequest<Statistic>;
