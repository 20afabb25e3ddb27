namespace Corvane.Server;

/// <summary>What the operator says of a catalog item: what it costs, what is in it, and what the store shows of it.</summary>
public sealed record Offer
{
    public OrderedDictionary<string, uint> Prices { get; init; } = [];
    public List<string> Tags { get; init; } = [];
    public OrderedDictionary<string, string> CustomData { get; init; } = [];

    /// <summary>The class in the catalog where it differs from that of the kind.</summary>
    public string? ItemClass { get; init; }

    /// <summary>Items inside, with how many of each.</summary>
    public OrderedDictionary<string, int> Items { get; init; } = [];

    public OrderedDictionary<string, uint> Currencies { get; init; } = [];
}
