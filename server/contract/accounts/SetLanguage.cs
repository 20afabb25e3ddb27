namespace Corvane.Server.Contract;

public sealed record SetLanguage(string Language) : IRequest<Done>;
