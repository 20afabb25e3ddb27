namespace Corvane.Server.Contract;

/// <summary>Asks for the player's friends.</summary>
public sealed record ReadFriends : IRequest<List<Friend>>;
