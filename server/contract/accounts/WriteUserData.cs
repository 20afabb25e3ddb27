namespace Corvane.Server.Contract;

/// <summary>Writes the named save slots of the caller; the others stay.</summary>
public sealed record WriteUserData(IReadOnlyDictionary<string, string> Data) : IRequest<Done>;
