using System.Globalization;
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Everything that can be owned or bought. It is made from the same definition files that the game reads, so neither can name
/// what the other lacks; the operator's files add prices, tags and contents.
/// </summary>
public sealed class Catalog
{
    const string PrizeContainerClass = "LeaderboardResultPrize";
    const string OfferFolder = "server/catalog";

    static readonly (string Folder, ItemKind Kind, string Class)[] folders =
    [
        ("Equippables", ItemKind.Equipment, ""),
        ("LootBots", ItemKind.LootBot, "LootBot"),
        ("Artifacts", ItemKind.Artifact, "Artifact"),
        ("PetData", ItemKind.Pet, "Pet"),
        ("Vehicles", ItemKind.Vehicle, "Vehicle"),
        ("Collectables/CraftingMats", ItemKind.Material, "CraftingMaterial"),
        ("RiftKeys", ItemKind.RiftKey, "RiftKey"),
        ("Collectables/Badges", ItemKind.Badge, "LbBadge"),
        ("Bundles", ItemKind.Bundle, "Bundle"),
    ];

    static readonly string[] slots = ["Weapon", "Legs", "Helmet", "Arms", "Backpack", "Body"];

    readonly OrderedDictionary<string, CatalogEntry> entries = [];

    public Catalog(ContentReader content, string version)
    {
        Version = version;
        var offers = ReadOffers(content);
        foreach (var (folder, kind, folderClass) in folders)
        {
            var localIds = new Dictionary<string, string>();
            foreach (var (file, definition) in content.ReadDefinitions<Definition>(folder))
            {
                CheckIds(file, definition, kind, localIds);
                var offer = offers.TryGetValue(definition.ServerId, out var found) ? found.Offer : new Offer();
                entries.Add(definition.ServerId, Entry(definition, kind, ClassOf(file, definition, kind, folderClass), offer));
            }
        }
        foreach (var (id, (file, offer)) in offers)
            foreach (var named in offer.Items.Keys.Prepend(id).Where(named => !entries.ContainsKey(named)))
                throw new ContentException(file, $"$.{id}", $"no definition file has the id \"{named}\"");
        Items = [.. entries.Values.Select(entry => entry.Item)];
    }

    public string Version { get; }

    public IReadOnlyList<CatalogItem> Items { get; }

    public CatalogEntry? Find(string id) => entries.GetValueOrDefault(id);

    /// <summary>All that a loot bot can give of a rarity.</summary>
    public IReadOnlyList<CatalogEntry> LootOf(RarityKey rarity) =>
        [.. entries.Values.Where(entry => entry.Rarity == rarity && entry.Kind is ItemKind.Equipment or ItemKind.Artifact or ItemKind.Pet)];

    static Dictionary<string, (string File, Offer Offer)> ReadOffers(ContentReader content)
    {
        var offers = new Dictionary<string, (string File, Offer Offer)>();
        foreach (var (file, list) in content.ReadAll<OrderedDictionary<string, Offer>>(OfferFolder))
            foreach (var (id, offer) in list)
            {
                if (!offers.TryAdd(id, (file, offer)))
                    throw new ContentException(file, $"$.{id}", $"is described in {offers[id].File} too");
                CheckOffer(file, id, offer);
            }
        return offers;
    }

    static void CheckOffer(string file, string id, Offer offer)
    {
        foreach (var code in offer.Prices.Keys.Where(code => code != Currencies.RealMoney && !Currencies.Codes.Contains(code)))
            throw new ContentException(file, $"$.{id}.prices", $"\"{code}\" is no currency; known are {string.Join(", ", Currencies.Codes)} and {Currencies.RealMoney}");
        foreach (var code in offer.Currencies.Keys.Where(code => !Currencies.Codes.Contains(code)))
            throw new ContentException(file, $"$.{id}.currencies", $"\"{code}\" is no currency; known are {string.Join(", ", Currencies.Codes)}");
        foreach (var (inside, count) in offer.Items)
            if (count is < 1 or > 1000)
                throw new ContentException(file, $"$.{id}.items.{inside}", $"1 to 1000 of it, not {count}");
        foreach (var key in offer.CustomData.Keys.Where(key => key is "limit" or "level" or "openingCost"))
            if (!int.TryParse(offer.CustomData[key], NumberStyles.None, CultureInfo.InvariantCulture, out _))
                throw new ContentException(file, $"$.{id}.customData.{key}", $"a whole number in quotes, not \"{offer.CustomData[key]}\"");
    }

    void CheckIds(string file, Definition definition, ItemKind kind, Dictionary<string, string> localIds)
    {
        if (definition.ServerId.Length == 0 || definition.LocalItemId.Length == 0)
            throw new ContentException(file, "$.serverID", "an id that is not empty");
        if (kind != ItemKind.Equipment && definition.ServerId != definition.LocalItemId)
            throw new ContentException(file, "$.serverID", $"the same text as localItemID, \"{definition.LocalItemId}\", not \"{definition.ServerId}\"");
        if (entries.ContainsKey(definition.ServerId))
            throw new ContentException(file, "$.serverID", $"\"{definition.ServerId}\" is taken by another definition");
        if (!localIds.TryAdd(definition.LocalItemId, file))
            throw new ContentException(file, "$.localItemID", $"\"{definition.LocalItemId}\" is taken by {localIds[definition.LocalItemId]}");
    }

    static string ClassOf(string file, Definition definition, ItemKind kind, string folderClass)
    {
        if (kind != ItemKind.Equipment)
            return definition.ItemClass ?? folderClass;
        if (definition.Type is { } slot && slots.Contains(slot))
            return slot;
        throw new ContentException(file, "$.type", $"one of {string.Join(", ", slots)}, not \"{definition.Type}\"");
    }

    static CatalogEntry Entry(Definition definition, ItemKind kind, string itemClass, Offer offer)
    {
        var hasContents = offer.Items.Count + offer.Currencies.Count > 0;
        var contents = hasContents ? new Contents([.. offer.Items.SelectMany(item => Enumerable.Repeat(item.Key, item.Value))], offer.Currencies) : null;
        var item = new CatalogItem
        {
            ItemId = definition.ServerId,
            ItemClass = itemClass,
            Tags = offer.Tags,
            CustomData = offer.CustomData.Count > 0 ? JsonSerializer.Serialize(offer.CustomData) : null,
            Prices = offer.Prices,
            Bundle = itemClass == PrizeContainerClass ? null : contents,
            Container = itemClass == PrizeContainerClass ? contents : null,
        };
        return new CatalogEntry(item, definition.DisplayName, definition.Rarity, kind)
        {
            Limit = offer.CustomData.TryGetValue("limit", out var limit) ? int.Parse(limit, CultureInfo.InvariantCulture) : int.MaxValue,
        };
    }
}
