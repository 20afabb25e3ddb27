namespace Corvane.Server.Contract;

/// <summary>Asks for the server's clock, which counts wherever a player could gain by a wrong one.</summary>
public sealed record ReadServerTime : IRequest<ServerTime>;
