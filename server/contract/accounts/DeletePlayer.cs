namespace Corvane.Server.Contract;

/// <summary>Deletes the caller's own account and everything that belongs to it.</summary>
public sealed record DeletePlayer : IRequest<Done>;
