/*
 * Loads one price file for each id in a fixed list and keeps the resulting stores in memory for
 * lookup. Each item is checked against the catalog before its store is built, so the catalog has
 * to be loaded first. The first failed check throws a ContentException and ends the construction.
 */
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>What each store sells, and for how much. A file is a store, and its name is the store's id.</summary>
public sealed class StoreShelves
{
    const string Folder = "server/stores";

    static readonly string[] storeIds =
        ["COIN_STORE", "GEM_STORE", "GENERAL_STORE", "CHEST_STORE", "PREMIUM_STORE", "HIDDEN_STORE", "VEHICLE_STORE", "VALUE_STORE"];

    readonly Dictionary<string, Store> stores = [];

    public StoreShelves(ContentReader content, Catalog catalog)
    {
        foreach (var id in storeIds)
        {
            var file = $"{Folder}/{id}.json";
            var prices = content.Read<OrderedDictionary<string, OrderedDictionary<string, uint>>>(file);
            if (prices.Count == 0)
                throw new ContentException(file, "$", "at least one item: a store is never empty");
            foreach (var (item, price) in prices)
                CheckPrice(file, item, price, catalog);
            stores[id] = new Store(id, [.. prices.Select(item => new StoreItem(item.Key, item.Value))]);
        }
    }

    /// <summary>
    /// Gives null for an id that is not in storeIds; upper and lower case count.
    /// </summary>
    public Store? Find(string id) => stores.GetValueOrDefault(id);

    static void CheckPrice(string file, string item, OrderedDictionary<string, uint> price, Catalog catalog)
    {
        if (catalog.Find(item) is not { } entry)
            throw new ContentException(file, $"$.{item}", "no catalog item has this id");
        if (entry.Item.Prices.Count == 0)
            throw new ContentException(file, $"$.{item}", "the catalog names no price, so a store cannot sell it");
        // The first catalog price decides which currency the store must ask for: if the catalog
        // lists CO before SD, a store price in SD alone is refused. Other currencies may stand
        // beside it.
        var currency = entry.Item.Prices.GetAt(0).Key;
        if (!price.TryGetValue(currency, out var amount) || amount == 0)
            throw new ContentException(file, $"$.{item}", $"a price above 0 in {currency}, the currency of its first price in the catalog");
    }
}
