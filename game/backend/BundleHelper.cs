using Corvane.Server.Contract;

/// <summary>Counts what is inside bundles and containers of the catalogue.</summary>
public static class BundleHelper
{
    public static Dictionary<string, int> GetBundleDictionary(Contents bundle) => bundle.Items.CountOccurrences();

    public static Dictionary<string, int> GetBundleCurrencyDictionary(Contents bundle) =>
        bundle.Currencies.ToDictionary(currency => currency.Key, currency => (int)currency.Value);

    /// <summary>What an item of the catalogue holds when it is opened, items first. The game may not know all of it.</summary>
    public static List<Prize> GetContainerPrizes(string itemId) => PlayfabManager.GetCatalogItemById(itemId)?.Container is not { } container ? []
        : [.. GetContainerDictionary(container).Concat(GetBundleCurrencyDictionary(container)).Select(content => Prize.BuildPrize(content.Key, content.Value))
            .Where(prize => prize.serverObject is not null)];

    public static Dictionary<string, int> GetContainerDictionary(Contents container) => GetBundleDictionary(container);
}
