namespace Corvane.Server.Contract;

/// <summary>Buys an offer of a store at the price that the player saw.</summary>
public sealed record BuyItem(string ItemId, string Currency, int Price, string StoreId, string CatalogVersion) : IRequest<GrantedItems>;
