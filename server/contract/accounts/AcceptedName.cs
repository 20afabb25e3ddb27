namespace Corvane.Server.Contract;

/// <summary>The name as the server keeps it.</summary>
public sealed record AcceptedName(string DisplayName);
