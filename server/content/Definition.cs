using System.Text.Json.Serialization;

namespace Corvane.Server;

/// <summary>What the server reads of an item's definition. The game reads the rest.</summary>
public sealed record Definition
{
    /// <summary>The id in the catalog, where it is not the name of the entry.</summary>
    [JsonPropertyName("serverID")]
    public string? ServerId { get; init; }

    public required string DisplayName { get; init; }

    [JsonPropertyName("rarityData")]
    public RarityKey Rarity { get; init; }
}
