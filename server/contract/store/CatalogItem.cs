namespace Corvane.Server.Contract;

/// <summary>Something that can be owned or bought. Prices keep their order: the first one decides how it is paid.</summary>
public sealed record CatalogItem
{
    public required string ItemId { get; init; }
    public required string ItemClass { get; init; }
    public List<string> Tags { get; init; } = [];

    /// <summary>A JSON object of texts, or nothing.</summary>
    public string? CustomData { get; init; }

    public OrderedDictionary<string, uint> Prices { get; init; } = [];

    /// <summary>Handed out in place of the item when it is bought.</summary>
    public Contents? Bundle { get; init; }

    /// <summary>Handed out when the owned item is opened.</summary>
    public Contents? Container { get; init; }
}
