/*
 * Loads the settings file, insists on a fixed set of keys and hands out the whole as raw JSON
 * text. The constructor checks the required values before it converts two of them to numbers for
 * the server's own use. Keys beyond the required ones pass into All unchecked.
 */
using System.Text.Json;

namespace Corvane.Server;

/// <summary>Settings that every game reads from the server at its start: JSON text by key.</summary>
public sealed class TitleData
{
    const string File = "server/title-data.json";

    static readonly string[] keys =
    [
        "DropPercentages", "ResourcePercentages", "GlobalXpMultipliers", "FuseCosts",
        "EnemyCoinDropBase", "UsePhoton", "MaxPlayersInRoom", "FirstTimePurchaseBonus",
    ];

    public TitleData(ContentReader content)
    {
        var values = content.Read<OrderedDictionary<string, JsonElement>>(File);
        foreach (var key in keys)
            if (!values.TryGetValue(key, out var value))
                throw new ContentException(File, "$", $"a member \"{key}\"");
            else
                Check(key, value);
        MaxPlayersInRoom = values["MaxPlayersInRoom"].GetInt32();
        // The cast drops a fraction: 12.5 becomes 12.
        FirstPurchaseBonus = (uint)values["FirstTimePurchaseBonus"].GetDouble();
        // Raw text keeps the JSON form, so a string value keeps its quotes.
        All = values.ToDictionary(value => value.Key, value => value.Value.GetRawText());
    }

    public Dictionary<string, string> All { get; }

    /// <summary>How many players a hub room holds.</summary>
    public int MaxPlayersInRoom { get; }

    /// <summary>What comes on top of the first gems that a player pays for, in percent.</summary>
    public uint FirstPurchaseBonus { get; }

    /// <summary>
    /// Two keys have rules of their own; the rest go by the shape of the value, a table of numbers
    /// or a single number. A member of 120 fails under DropPercentages, whose limit is 100, but
    /// passes in another table.
    /// </summary>
    static void Check(string key, JsonElement value)
    {
        if (key == "UsePhoton")
            Expect(value.ValueKind is JsonValueKind.True or JsonValueKind.False, key, "true or false");
        else if (key == "MaxPlayersInRoom")
            Expect(IsNumber(value, 1, 100), key, "a whole number from 1 to 100");
        else if (value.ValueKind == JsonValueKind.Object)
            foreach (var member in value.EnumerateObject())
                Expect(IsNumber(member.Value, 0, key == "DropPercentages" ? 100 : 1_000_000), $"{key}.{member.Name}",
                    "a number that is not negative, and a percentage at most 100");
        else
            Expect(IsNumber(value, 0, 1_000_000), key, "a number that is not negative");
    }

    /// <summary>
    /// The kind is tested first because GetDouble throws on anything but a number. Both bounds are
    /// included.
    /// </summary>
    static bool IsNumber(JsonElement value, double least, double most) =>
        value.ValueKind == JsonValueKind.Number && value.GetDouble() >= least && value.GetDouble() <= most;

    static void Expect(bool holds, string place, string expected)
    {
        if (!holds)
            throw new ContentException(File, $"$.{place}", expected);
    }
}
