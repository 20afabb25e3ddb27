using System.Text.Json.Serialization;

/// <summary>What the room knows of a player's pet: its catalogue id, or nothing.</summary>
public sealed record PetServerState([property: JsonPropertyName("ids")] string? petItemID);
