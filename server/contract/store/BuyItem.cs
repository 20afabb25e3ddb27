namespace Corvane.Server.Contract;

/// <summary>
/// Buys an offer of a store at the price that the player saw. Sent again under the same id, it is answered as before and costs nothing twice.
/// </summary>
public sealed record BuyItem(string ItemId, string Currency, int Price, string StoreId, string CatalogVersion, string? CallId = null) : IRequest<GrantedItems>;
