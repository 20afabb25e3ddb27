/*
 * Builds an Ease from either form: a JSON list is read as a Curve, text goes through
 * Ease.TryParse.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.Engine;

/// <summary>Reads an ease from a data file: a name, or the points of a curve.</summary>
public sealed class EaseConverter : JsonConverter<Ease>
{
    public override Ease Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        // The implicit operator in Ease wraps the At method of the curve.
        if (reader.TokenType == JsonTokenType.StartArray) return JsonSerializer.Deserialize<Curve>(ref reader, options)!;
        var text = reader.TokenType == JsonTokenType.String ? reader.GetString()! : "";
        // Names match in any case, and "OutBack 3" gives that ease with an overshoot of 3.
        return Ease.TryParse(text, out var ease)
            ? ease : throw new JsonException($"\"{text}\" is no ease: expected one of {string.Join(", ", Ease.Names)}, or points");
    }

    public override void Write(Utf8JsonWriter writer, Ease value, JsonSerializerOptions options) => throw new NotSupportedException("An ease is only read");
}
