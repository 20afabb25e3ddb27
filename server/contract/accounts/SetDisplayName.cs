namespace Corvane.Server.Contract;

public sealed record SetDisplayName(string DisplayName) : IRequest<AcceptedName>;
