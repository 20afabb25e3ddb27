namespace Corvane.Server.Contract;

/// <summary>Gives the player another name, if nobody else has it.</summary>
public sealed record SetDisplayName(string DisplayName) : IRequest<AcceptedName>;
