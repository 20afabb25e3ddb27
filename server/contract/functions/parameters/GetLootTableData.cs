namespace Corvane.Server.Contract;

/// <summary>Parameters of "getLootTableData".</summary>
public sealed record GetLootTableData(string CatalogVersion);
