namespace Corvane.Server.Contract;

/// <summary>Parameters of "grantCatalogItems": an id for each unit.</summary>
public sealed record GrantCatalogItems(IEnumerable<string> itemIds, string CatalogVersion);
