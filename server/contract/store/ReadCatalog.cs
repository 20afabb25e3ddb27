namespace Corvane.Server.Contract;

public sealed record ReadCatalog(string CatalogVersion) : IRequest<IReadOnlyList<CatalogItem>>;
