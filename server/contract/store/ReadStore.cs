namespace Corvane.Server.Contract;

/// <summary>Asks for the offers of one store.</summary>
public sealed record ReadStore(string StoreId, string CatalogVersion) : IRequest<Store>;
