namespace Corvane.Server.Contract;

public sealed record ReadServerTime : IRequest<ServerTime>;
