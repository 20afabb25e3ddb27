namespace Corvane.Server.Contract;

public sealed record ReadFriends : IRequest<List<Friend>>;
