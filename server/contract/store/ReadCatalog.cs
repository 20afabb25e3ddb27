namespace Corvane.Server.Contract;

/// <summary>Asks for everything that can be owned.</summary>
public sealed record ReadCatalog(string CatalogVersion) : IRequest<IReadOnlyList<CatalogItem>>;
