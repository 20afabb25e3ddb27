/// <summary>Where a tile of the store stands.</summary>
public enum StoreLocation { NONE, SHOP, PURCHASE_HELPER }
