/*
 * Turns the loose JSON of a function call into typed values, or refuses the call with an
 * InvalidRequest that names the key and what was expected there. Read checks the text of the whole
 * tree once and wraps it; after that each reader looks up its own key through Member and tests
 * kind and bounds before it converts. Nothing is cached or changed, so keys may be read in any
 * order and more than once.
 */
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>The parameters of a function call. Whatever is asked of them is checked: there, of the right kind, and within bounds.</summary>
public sealed class FunctionParameters(JsonElement? parameters)
{
    /// <summary>Whatever could not be read as text later, such as half a character, is refused here.</summary>
    public static FunctionParameters Read(JsonElement? parameters)
    {
        // Absent parameters pass here; a required key is then refused when it is asked for. The
        // public constructor skips this check.
        if (parameters is { } all && !SoundJson.IsReadable(all))
            throw new RefusedException(ErrorCode.InvalidRequest, "The parameters hold text that is none.");
        return new FunctionParameters(parameters);
    }

    public string Text(string key) =>
        Member(key) is { ValueKind: JsonValueKind.String } text && text.GetString() is { Length: > 0 and <= 200 } value
            ? value : throw Wrong(key, "a text of 1 to 200 characters");

    /// <summary>A text that need not be there.</summary>
    public string? OptionalText(string key) => Member(key) is null or { ValueKind: JsonValueKind.Null } ? null : Text(key);

    /// <summary>
    /// The kind is tested first because TryGetInt32 throws on anything but a number. It gives false
    /// for 1.5 or 3000000000, so these are refused and not rounded or cut.
    /// </summary>
    public int Number(string key, int least, int most) =>
        Member(key) is { ValueKind: JsonValueKind.Number } number && number.TryGetInt32(out var value) && value >= least && value <= most
            ? value : throw Wrong(key, $"a whole number from {least} to {most}");

    public bool Flag(string key) => Member(key)?.ValueKind switch
    {
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => throw Wrong(key, "true or false"),
    };

    public JsonElement Record(string key) => Member(key) ?? throw Wrong(key, "a record");

    public IReadOnlyList<JsonElement> List(string key, int most) =>
        Member(key) is { ValueKind: JsonValueKind.Array } list && list.GetArrayLength() <= most
            ? [.. list.EnumerateArray()] : throw Wrong(key, $"a list of at most {most} entries");

    public IReadOnlyList<string> Texts(string key, int most) =>
        [.. List(key, most).Select(entry => entry.ValueKind == JsonValueKind.String ? entry.GetString()! : throw Wrong(key, "a list of texts"))];

    public Dictionary<string, int> Counts(string key, int most)
    {
        // A repeated name counts each time towards the limit.
        if (Member(key) is not { ValueKind: JsonValueKind.Object } map || map.GetPropertyCount() > most)
            throw Wrong(key, $"an object of at most {most} members");
        var counts = new Dictionary<string, int>();
        // Every member is checked, but the last of a repeated name wins: {"a":1,"a":2} gives a =
        // 2.
        foreach (var member in map.EnumerateObject())
            counts[member.Name] = member.Value.ValueKind == JsonValueKind.Number && member.Value.TryGetInt32(out var count) && count is > 0 and <= 1_000_000
                ? count : throw Wrong(key, "whole numbers above 0");
        return counts;
    }

    /// <summary>
    /// Grouping keeps a repeated name from making ToDictionary throw; only its last value is
    /// checked and kept.
    /// </summary>
    public Dictionary<string, string> TextsByKey(string key, int most) =>
        Member(key) is { ValueKind: JsonValueKind.Object } map && map.GetPropertyCount() <= most
            ? map.EnumerateObject().GroupBy(member => member.Name)
                .ToDictionary(member => member.Key, member => member.Last().Value is { ValueKind: JsonValueKind.String } text
                ? text.GetString()! : throw Wrong(key, "texts"))
            : throw Wrong(key, $"an object of at most {most} members");

    /// <summary>
    /// Null means no such key, or parameters that are no object. A JSON null comes back as an
    /// element, which is why OptionalText tests for both.
    /// </summary>
    JsonElement? Member(string key) =>
        parameters is { ValueKind: JsonValueKind.Object } all && all.TryGetProperty(key, out var value) ? value : null;

    static RefusedException Wrong(string key, string expected) => new(ErrorCode.InvalidRequest, $"The function expects {expected} as \"{key}\".");
}
