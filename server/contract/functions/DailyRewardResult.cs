using System.Text.Json.Serialization;

namespace Corvane.Models.Playfab;

/// <summary>Answer of "collectDailyReward": the time of the collection in Unix milliseconds.</summary>
public sealed record DailyRewardResult([property: JsonPropertyName("TimeStamp")] long TimeStampUtc);
