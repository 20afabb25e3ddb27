namespace Corvane.Server.Contract;

/// <summary>The server's clock at the moment of its answer.</summary>
public sealed record ServerTime(DateTime Utc);
