namespace Corvane.Server.Contract;

public sealed record NewsItem(string Title, string Body, DateTime Published);
