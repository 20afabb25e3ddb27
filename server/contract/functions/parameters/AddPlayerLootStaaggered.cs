namespace Corvane.Server.Contract;

/// <summary>Parameters of "addPlayerLootStaaggered": the record of the new piece.</summary>
public sealed record AddPlayerLootStaaggered(object item, string CatalogVersion);
