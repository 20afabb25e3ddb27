namespace Corvane.Server.Contract;

/// <summary>Asks for the news of the title screen.</summary>
public sealed record ReadNews : IRequest<IReadOnlyList<NewsItem>>;
