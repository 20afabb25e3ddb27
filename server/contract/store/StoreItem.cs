namespace Corvane.Server.Contract;

/// <summary>An offer of a store. Its prices may differ from the catalog's.</summary>
public sealed record StoreItem(string ItemId, OrderedDictionary<string, uint> Prices);
