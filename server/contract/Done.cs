namespace Corvane.Server.Contract;

/// <summary>The answer of a request that only reports success.</summary>
public sealed record Done;
