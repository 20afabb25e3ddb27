using Corvane.Server.Contract;

/// <summary>Counts what is inside bundles and containers of the catalogue.</summary>
public static class BundleHelper
{
    public static Dictionary<string, int> GetBundleDictionary(Contents bundle) => bundle.Items.CountBy(id => id).ToDictionary();

    public static Dictionary<string, int> GetBundleCurrencyDictionary(Contents bundle) => bundle.Currencies.ToDictionary(currency => currency.Key, currency => (int)currency.Value);

    public static Dictionary<string, int> GetContainerDictionary(Contents container) => GetBundleDictionary(container);
}
