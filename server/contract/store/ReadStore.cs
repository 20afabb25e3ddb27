namespace Corvane.Server.Contract;

public sealed record ReadStore(string StoreId, string CatalogVersion) : IRequest<Store>;
