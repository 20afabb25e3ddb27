namespace Corvane.Server.Contract;

public sealed record AcceptedName(string DisplayName);
