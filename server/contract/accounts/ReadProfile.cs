namespace Corvane.Server.Contract;

public sealed record ReadProfile : IRequest<Profile>;
