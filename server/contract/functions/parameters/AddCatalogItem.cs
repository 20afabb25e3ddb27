namespace Corvane.Server.Contract;

/// <summary>Parameters of "addCatalogItem".</summary>
public sealed record AddCatalogItem(string itemId, string CatalogVersion);
