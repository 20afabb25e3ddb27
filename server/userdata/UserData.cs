using System.Text.Json;
using System.Text.Json.Nodes;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>The save slots: a text by key for each player, which the game writes and only seldom the server.</summary>
public static class UserData
{
    const int LongestText = 128 * 1024;

    public static Dictionary<string, string> Read(Call call, IReadOnlyList<string>? keys)
    {
        var all = call.Records.List(
            $"select key, value from user_data where player = {call.PlayerId}",
            row => KeyValuePair.Create(row.GetString(0), row.GetString(1)));
        return new Dictionary<string, string>(keys is null ? all : all.Where(slot => keys.Contains(slot.Key)));
    }

    public static Done Write(Call call, IReadOnlyDictionary<string, string> data)
    {
        foreach (var (key, value) in data)
        {
            if (!UserDataKeys.WrittenByTheGame.Contains(key))
                throw new RefusedException(ErrorCode.InvalidRequest, $"The game cannot write \"{key}\".");
            if (value is null || value.Length > LongestText)
                throw new RefusedException(ErrorCode.InvalidRequest, $"\"{key}\" takes a text of at most {LongestText} characters.");
            Store(call, key, value);
        }
        return new Done();
    }

    public static void Store(Call call, string key, string value) => call.Records.Execute($"""
        insert into user_data (player, key, value) values ({call.PlayerId}, {key}, {value})
        on conflict do update set value = excluded.value
        """);

    /// <summary>Reads a slot as JSON. A slot that is missing or unreadable gives nothing, and must then be left as it is.</summary>
    public static T? ReadJson<T>(Call call, string key) where T : JsonNode
    {
        var text = call.Records.Text($"select value from user_data where player = {call.PlayerId} and key = {key}");
        if (text is null || SoundJson.Parse(text) is not { } record)
            return null;
        JsonNode? node = record.ValueKind == JsonValueKind.Array ? JsonArray.Create(record) : record.ValueKind == JsonValueKind.Object
            ? JsonObject.Create(record) : null;
        return node as T;
    }
}
