/*
 * Builds the list of items from two sources: definition files say what exists, and offer files add
 * what the operator decides about it. The constructor reads and checks the offers first, then
 * joins each definition with its offer, and last makes sure that no offer names an unknown id. Any
 * mistake throws a ContentException, so a Catalog that exists has passed all these checks.
 * Leaderboards, recipes and drop tables are then checked against it through Find.
 */
using System.Globalization;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Everything that can be owned or bought. It is made from the same definition files that the game reads, so neither can name
/// what the other lacks; the operator's files add prices, tags and contents.
/// </summary>
public sealed class Catalog
{
    const string OfferFolder = "server/catalog";

    static readonly string[] folders =
        ["Equippables", "LootBots", "Artifacts", "PetData", "Vehicles", "Collectables/CraftingMats", "RiftKeys", "Collectables/Badges", "Bundles"];

    /// <summary>The kinds of definitions with the class that their items have in the catalog.</summary>
    static readonly Dictionary<string, (ItemKind Kind, string Class)> kinds = new()
    {
        ["WeaponItemData"] = (ItemKind.Equipment, "Weapon"),
        ["LegsItemData"] = (ItemKind.Equipment, "Legs"),
        ["HelmetItemData"] = (ItemKind.Equipment, "Helmet"),
        ["ArmsItemData"] = (ItemKind.Equipment, "Arms"),
        ["BackpackItemData"] = (ItemKind.Equipment, "Backpack"),
        ["BodyItemData"] = (ItemKind.Equipment, "Body"),
        ["LootBotData"] = (ItemKind.LootBot, "LootBot"),
        ["ArtifactData"] = (ItemKind.Artifact, "Artifact"),
        ["PetData"] = (ItemKind.Pet, "Pet"),
        ["VehicleData"] = (ItemKind.Vehicle, "Vehicle"),
        ["CraftingObject"] = (ItemKind.Material, "CraftingMaterial"),
        ["RiftKeyData"] = (ItemKind.RiftKey, "RiftKey"),
        ["BadgeData"] = (ItemKind.Badge, "LbBadge"),
        ["ServerBundleData"] = (ItemKind.Bundle, "Bundle"),
    };

    /// <summary>Stands for any artifact of its rarity, so nobody can own one.</summary>
    const string RandomArtifact = "RandomArtifactData";

    /// <summary>
    /// Keeps the order in which definitions were read, folder by folder and then by file, and Items
    /// takes over that order.
    /// </summary>
    readonly OrderedDictionary<string, CatalogEntry> entries = [];

    public Catalog(ContentReader content, string version)
    {
        Version = version;
        var offers = ReadOffers(content);
        foreach (var (file, entryId, kindName, definition) in folders.SelectMany(content.ReadDefinitions<Definition>))
        {
            // Left out before it gets an entry, so an offer or a bundle that names its id fails in
            // the check at the end, unless another definition has that id.
            if (kindName == RandomArtifact)
                continue;
            // This id, and not the entry's name, is what offers, recipes and drop tables must use
            // when both exist.
            var id = definition.ServerId ?? entryId;
            if (!kinds.TryGetValue(kindName, out var kind))
                throw new ContentException(file, $"{id}, $.kind", $"one of {string.Join(", ", kinds.Keys)}, not \"{kindName}\"");
            // An item that no offer mentions still gets an entry, made with an empty offer.
            var offer = offers.TryGetValue(id, out var found) ? found.Offer : new Offer();
            if (!entries.TryAdd(id, Entry(id, definition, kind.Kind, kind.Class, offer)))
                throw new ContentException(file, id, "an id of its own: another definition has this one");
        }
        // Has to wait until all definitions are in, because an offer may contain an item from a
        // later folder. Prepend puts the offer's own id first: an offer "a" that holds "b" checks
        // "a", then "b".
        foreach (var (id, (file, offer)) in offers)
            foreach (var named in offer.Items.Keys.Prepend(id).Where(named => !entries.ContainsKey(named)))
                throw new ContentException(file, $"$.{id}", $"no definition file has the id \"{named}\"");
        Items = [.. entries.Values.Select(entry => entry.Item)];
    }

    public string Version { get; }

    public IReadOnlyList<CatalogItem> Items { get; }

    /// <summary>
    /// Gives null for an unknown id, which the other content readers use as their test of whether
    /// an item exists.
    /// </summary>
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
                // TryAdd leaves the earlier offer in place, so the message can name the file that
                // had the id first.
                if (!offers.TryAdd(id, (file, offer)))
                    throw new ContentException(file, $"$.{id}", $"is described in {offers[id].File} too");
                CheckOffer(file, id, offer);
            }
        return offers;
    }

    static void CheckOffer(string file, string id, Offer offer)
    {
        // Real money is accepted as a price on top of the known codes; the check of Currencies
        // below makes no such exception.
        foreach (var code in offer.Prices.Keys.Where(code => code != Currencies.RealMoney && !Currencies.Codes.Contains(code)))
            throw new ContentException(file, $"$.{id}.prices",
                $"\"{code}\" is no currency; known are {string.Join(", ", Currencies.Codes)} and {Currencies.RealMoney}");
        foreach (var code in offer.Currencies.Keys.Where(code => !Currencies.Codes.Contains(code)))
            throw new ContentException(file, $"$.{id}.currencies", $"\"{code}\" is no currency; known are {string.Join(", ", Currencies.Codes)}");
        foreach (var (inside, count) in offer.Items)
            if (count is < 1 or > 1000)
                throw new ContentException(file, $"$.{id}.items.{inside}", $"1 to 1000 of it, not {count}");
        // NumberStyles.None lets only digits through: "5" passes, while "-5", "1,000", " 5" and a
        // number too large for an int fail. Entry relies on this when it parses "limit" without a
        // check of its own. Other keys are not looked at.
        foreach (var key in offer.CustomData.Keys.Where(key => key is "limit" or "level" or "openingCost"))
            if (!int.TryParse(offer.CustomData[key], NumberStyles.None, CultureInfo.InvariantCulture, out _))
                throw new ContentException(file, $"$.{id}.customData.{key}", $"a whole number in quotes, not \"{offer.CustomData[key]}\"");
    }

    /// <summary>
    /// Needs an offer that CheckOffer has passed. Without a "limit" the item gets int.MaxValue,
    /// which means practically no limit.
    /// </summary>
    static CatalogEntry Entry(string id, Definition definition, ItemKind kind, string classOfKind, Offer offer) =>
        new(offer.Describe(id, classOfKind), definition.DisplayName, definition.Rarity, kind)
        {
            Limit = offer.CustomData.TryGetValue("limit", out var limit) ? int.Parse(limit, CultureInfo.InvariantCulture) : int.MaxValue,
        };
}
