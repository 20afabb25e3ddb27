namespace Corvane.Server.Contract;

/// <summary>A piece of news.</summary>
public sealed record NewsItem(string Title, string Body, DateTime Published, string? Picture = null);
