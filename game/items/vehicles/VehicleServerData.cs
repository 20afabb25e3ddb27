using System.Text.Json.Serialization;

/// <summary>The saved choice of a vehicle; an empty id where there is none.</summary>
public sealed class VehicleServerData
{
    [JsonPropertyName("vid")]
    public string vehicleID = "";
}
