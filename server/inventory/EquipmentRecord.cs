using System.Globalization;
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// The saved form of a rolled piece of equipment, as the game sends it: the definition, the level, and how good each roll was in percent.
/// The values themselves are worked out from these by every game anew, so a record cannot claim more than a perfect roll.
/// </summary>
public sealed class EquipmentRecord
{
    const int HighestLevel = 60;

    static readonly string[] states = ["none", "equipped", "unidentified", "stashed"];
    static readonly string[] stats = ["SR", "AS", "CC", "S", "H", "A", "D", "FR", "RT", "R", "CS"];

    readonly OrderedDictionary<string, string> values = [];

    EquipmentRecord(JsonElement record)
    {
        values["Attribute"] = record.TryGetProperty("Attribute", out var attribute) && attribute.ValueKind != JsonValueKind.Null && Text(attribute).Length > 0
            ? Percentage(Member(record, "Attribute"), "Attribute") : "";
        values["CustomId"] = Member(record, "CustomId");
        values["Level"] = Level(Member(record, "Level"));
        values["Stats"] = Stats(Member(record, "Stats"));
        values["State"] = states.Contains(Member(record, "State")) ? Member(record, "State") : throw Wrong("State", "is none that an item can be in");
        values["PlayfabItemId"] = Member(record, "PlayfabItemId");
        InstanceId = record.TryGetProperty("PlayFabInstanceId", out var id) && id.ValueKind == JsonValueKind.String ? id.GetString()! : "";
    }

    /// <summary>The inventory item that the record belongs to. A new one has none yet.</summary>
    public string InstanceId { get; }

    public string ItemId => values["PlayfabItemId"];

    /// <summary>Reads a record given as an object or as its JSON text.</summary>
    public static EquipmentRecord Read(JsonElement record)
    {
        if (record.ValueKind == JsonValueKind.String)
            return Read(SoundJson.Parse(record.GetString()!) ?? throw Wrong("text", "is no JSON"));
        return record.ValueKind == JsonValueKind.Object ? new EquipmentRecord(record) : throw Wrong("value", "is no object");
    }

    /// <summary>The record as it is kept with the inventory item: a text for each member.</summary>
    public string ToCustomData(string instanceId)
    {
        values["PlayFabInstanceId"] = instanceId;
        return JsonSerializer.Serialize(values);
    }

    static string Member(JsonElement record, string name) =>
        record.TryGetProperty(name, out var value) && Text(value) is { Length: > 0 and <= 500 } text ? text : throw Wrong(name, "is missing or too long");

    static string Text(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString()!,
        JsonValueKind.Number => value.GetRawText(),
        _ => "",
    };

    static string Level(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var level) && level is >= 0 and <= HighestLevel
            ? text : throw Wrong("Level", $"is no whole number up to {HighestLevel}");

    static string Percentage(string text, string name) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && value is >= 0 and <= 100
            ? text : throw Wrong(name, "is no percentage");

    static string Stats(string text)
    {
        try
        {
            foreach (var (stat, roll) in JsonSerializer.Deserialize<Dictionary<string, double>>(text) ?? [])
                if (!stats.Contains(stat) || roll is not (>= 0 and <= 100))
                    throw Wrong($"Stats.{stat}", "is no percentage of a stat that items have");
            return text;
        }
        catch (JsonException)
        {
            throw Wrong("Stats", "is no JSON object of numbers");
        }
    }

    static RefusedException Wrong(string member, string fault) => new(ErrorCode.InvalidRequest, $"Item record: {member} {fault}.");
}
