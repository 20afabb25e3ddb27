using System.Text.Json;

namespace Corvane.Server.Contract;

/// <summary>What the operator says of a catalog item: what it costs, what is in it, and what the store shows of it.</summary>
public sealed record Offer
{
    /// <summary>Items of this class are chests: what is in them comes out when they are opened, and not when one gets them.</summary>
    const string ChestClass = "LeaderboardResultPrize";

    public OrderedDictionary<string, uint> Prices { get; init; } = [];
    public List<string> Tags { get; init; } = [];
    public OrderedDictionary<string, string> CustomData { get; init; } = [];

    /// <summary>The class in the catalog where it differs from that of the kind.</summary>
    public string? ItemClass { get; init; }

    /// <summary>Items inside, with how many of each.</summary>
    public OrderedDictionary<string, int> Items { get; init; } = [];

    public OrderedDictionary<string, uint> Currencies { get; init; } = [];

    /// <summary>The item as the catalog lists it.</summary>
    public CatalogItem Describe(string id, string classOfKind)
    {
        var itemClass = ItemClass ?? classOfKind;
        var hasContents = Items.Count + Currencies.Count > 0;
        var contents = hasContents ? new Contents([.. Items.SelectMany(item => Enumerable.Repeat(item.Key, item.Value))], Currencies) : null;
        return new CatalogItem
        {
            ItemId = id,
            ItemClass = itemClass,
            Tags = Tags,
            CustomData = CustomData.Count > 0 ? JsonSerializer.Serialize(CustomData) : null,
            Prices = Prices,
            Bundle = itemClass == ChestClass ? null : contents,
            Container = itemClass == ChestClass ? contents : null,
        };
    }
}
