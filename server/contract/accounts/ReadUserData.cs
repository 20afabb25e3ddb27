namespace Corvane.Server.Contract;

/// <summary>Reads save slots of the caller: those named, or all of them.</summary>
public sealed record ReadUserData(IReadOnlyList<string>? Keys = null) : IRequest<Dictionary<string, string>>;
