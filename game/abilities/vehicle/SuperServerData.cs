using System.Text.Json.Serialization;

/// <summary>What the room knows of a player's vehicle. Its short names are keys of what is sent.</summary>
public sealed record SuperServerData([property: JsonPropertyName("vid")] string vehicleID, [property: JsonPropertyName("a")] bool isActive);
