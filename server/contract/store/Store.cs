namespace Corvane.Server.Contract;

/// <summary>A store with its offers.</summary>
public sealed record Store(string StoreId, List<StoreItem> Items);
