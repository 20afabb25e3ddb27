using Corvane.Server.Contract;

/// <summary>The base of tiles that sell several things together.</summary>
public abstract class BundleModule : StoreModule
{
    const string GemStore = "GEM_STORE";

    /// <summary>How much of each item is in it. What is no bundle has none.</summary>
    public Dictionary<string, int>? itemDictionary;

    /// <summary>By how many percent it is more: the first gems that are paid for are.</summary>
    protected int Bonus =>
        storeID == GemStore && PlayfabManager.Instance.OrNone() is { CanAdvertiseForFirstPurchaseExtras: true } ? PlayfabManager.FirstTimePurchaseBonus : 0;

    public override void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        base.Setup(item, storeID, location);
        itemDictionary = catalogItem?.Bundle is { } bundle ? BundleHelper.GetBundleDictionary(bundle) : null;
    }
}
