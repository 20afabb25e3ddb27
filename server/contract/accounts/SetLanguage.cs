namespace Corvane.Server.Contract;

/// <summary>Notes the language that the player reads.</summary>
public sealed record SetLanguage(string Language) : IRequest<Done>;
