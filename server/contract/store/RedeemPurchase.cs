namespace Corvane.Server.Contract;

/// <summary>Asks for the goods of a real-money purchase. The same purchase is granted once, however often it is redeemed.</summary>
public sealed record RedeemPurchase(string ItemId, string PurchaseId, string CatalogVersion) : IRequest<GrantedItems>;
