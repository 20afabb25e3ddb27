/*
 * Turns a JSON list of number pairs into a Curve: the shape is checked here, the order of the
 * points by the constructor of Curve.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.Engine;

/// <summary>Reads a curve from a data file: a list of points, each [x, y].</summary>
public sealed class CurveConverter : JsonConverter<Curve>
{
    public override Curve Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var points = JsonSerializer.Deserialize<float[][]>(ref reader, options) ?? [];
        if (points.Length == 0 || Array.Exists(points, point => point.Length != 2))
            throw new JsonException("A curve is a list of points like [[0, 0], [1, 1]]");
        // Points whose x does not rise, such as [[0, 0], [0, 1]], are refused by the constructor;
        // its message is kept in a JsonException.
        try { return new Curve(Array.ConvertAll(points, point => new Vector2(point[0], point[1]))); }
        catch (ArgumentException e) { throw new JsonException(e.Message); }
    }

    public override void Write(Utf8JsonWriter writer, Curve value, JsonSerializerOptions options) => throw new NotSupportedException("A curve is only read");
}
