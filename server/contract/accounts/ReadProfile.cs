namespace Corvane.Server.Contract;

/// <summary>Asks for the player's own profile.</summary>
public sealed record ReadProfile : IRequest<Profile>;
