using System.Text.Json.Serialization;

namespace Corvane.Server;

/// <summary>What the server reads of an item's definition. The game reads the rest.</summary>
public sealed record Definition
{
    public required string DisplayName { get; init; }

    [JsonPropertyName("rarityData")]
    public RarityKey Rarity { get; init; }
}
