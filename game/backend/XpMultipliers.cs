using System.Text.Json.Serialization;

/// <summary>What all experience gains are multiplied with.</summary>
public sealed class XpMultipliers
{
    [JsonPropertyName("itemFusedMultipler")]
    public float itemFusedXPMultipler = 1;

    [JsonPropertyName("overallMultipler")]
    public float overallXPMultipler = 1;
}
