namespace Corvane.Server.Contract;

public sealed record ReadNews : IRequest<IReadOnlyList<NewsItem>>;
