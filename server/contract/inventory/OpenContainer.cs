namespace Corvane.Server.Contract;

/// <summary>Opens a container that the caller owns, which uses it up.</summary>
public sealed record OpenContainer(string ItemInstanceId, string CatalogVersion) : IRequest<GrantedItems>;
