namespace Corvane.Server.Contract;

public sealed record ServerTime(DateTime Utc);
