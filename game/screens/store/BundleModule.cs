using Corvane.Server.Contract;

/// <summary>The base of tiles that sell several things together.</summary>
public abstract class BundleModule : StoreModule
{
    /// <summary>How much of each item is in it. What is no bundle has none.</summary>
    public Dictionary<string, int>? itemDictionary;

    public override void Setup(StoreItem item, string storeID, StoreLocation location)
    {
        base.Setup(item, storeID, location);
        itemDictionary = catalogItem?.Bundle is { } bundle ? BundleHelper.GetBundleDictionary(bundle) : null;
    }
}
