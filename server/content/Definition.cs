using System.Text.Json.Serialization;

namespace Corvane.Server;

/// <summary>What the server reads of an item's definition file. The game reads the rest.</summary>
public sealed record Definition
{
    /// <summary>The game's class for it. That of equipment begins with its slot, which is its class in the catalog.</summary>
    public required string Kind { get; init; }

    public required string DisplayName { get; init; }

    [JsonPropertyName("rarityData")]
    public RarityKey Rarity { get; init; }

    /// <summary>The class in the catalog where it differs from that of the folder.</summary>
    public string? ItemClass { get; init; }
}
