using System.Text.Json.Serialization;

namespace Corvane.Models.Playfab;

/// <summary>Answer of "setPlayerSeason". The texts are JSON records that the season change rewrote; those it left alone are absent.</summary>
public sealed record SetSeasonResult
{
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? playerData { get; init; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? shipData { get; init; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? timelineData { get; init; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? playerInventoryResult { get; init; }

    public bool playerChangedSeason { get; init; }
    public int seasonLeaderboardVersion { get; init; }
}
