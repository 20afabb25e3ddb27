namespace Corvane.Server.Contract;

public sealed record Store(string StoreId, List<StoreItem> Items);
