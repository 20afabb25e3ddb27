using System.Globalization;

namespace Corvane.Engine;

/// <summary>
/// The tags that a text may carry: color (a name or #RRGGBB), size (units, or with % of the label's), b and uppercase.
/// They nest, and one that is never closed lasts to the end. Anything else in angle brackets is text.
/// </summary>
public sealed class TextTags
{
    /// <summary>Stands behind a bracket that is meant literally. It has no width.</summary>
    const char Joiner = '\u2060';

    static readonly Dictionary<string, Color> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White, ["black"] = Color.Black, ["red"] = Color.Hex("#FF4D5E"), ["green"] = Color.Hex("#4CE0A0"), ["blue"] = Color.Hex("#3FA9FF"),
        ["yellow"] = Color.Hex("#FFE14D"), ["orange"] = Color.Hex("#FF9F43"), ["purple"] = Color.Hex("#B46BFF"),
    };

    readonly List<(char Kind, TextStyle Before)> open = [];
    float fullSize;

    /// <summary>Gives a colour a name for use in texts.</summary>
    public static void Name(string name, Color color) => names[name] = color;

    /// <summary>Makes foreign text, such as a player's name, safe to stand inside a text with tags: it is shown as it was written.</summary>
    public static string Literal(string text) => text.Contains('<') ? text.Replace("<", "<" + Joiner) : text;

    internal static bool IsInvisible(char character) => character is Joiner or '\u200B' or '\r';

    internal void Begin(float size)
    {
        open.Clear();
        fullSize = size;
    }

    /// <summary>Reads a tag at the beginning of a text; the length of one that is none is 0.</summary>
    internal int Read(ReadOnlySpan<char> text, ref TextStyle style)
    {
        var end = text.IndexOf('>');
        if (end < 2) return 0;
        var tag = text[1..end];
        if (tag[0] == '/') return Close(Kind(tag[1..]), ref style) ? end + 1 : 0;
        var equals = tag.IndexOf('=');
        var kind = Kind(equals < 0 ? tag : tag[..equals]);
        if (Apply(kind, equals < 0 ? default : tag[(equals + 1)..].Trim("\" "), style) is not { } changed) return 0;
        open.Add((kind, style));
        style = changed;
        return end + 1;
    }

    TextStyle? Apply(char kind, ReadOnlySpan<char> value, TextStyle style) => kind switch
    {
        'b' => style with { Weight = TypeWeight.Bold },
        'u' => style with { IsUpper = true },
        'c' when Color.TryHex(value, out var color) || names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out color) =>
            style with { Color = color },
        's' when float.TryParse(value.TrimEnd('%'), CultureInfo.InvariantCulture, out var size) =>
            style with { Size = value[^1] == '%' ? fullSize * size / 100 : size },
        _ => null,
    };

    bool Close(char kind, ref TextStyle style)
    {
        if (kind == ' ') return false;
        for (var i = open.Count - 1; i >= 0; i--)
        {
            if (open[i].Kind != kind) continue;
            style = Restore(kind, open[i].Before, style);
            open.RemoveAt(i);
            break;
        }
        return true;
    }

    static TextStyle Restore(char kind, TextStyle before, TextStyle now) => kind switch
    {
        'b' => now with { Weight = before.Weight },
        'u' => now with { IsUpper = before.IsUpper },
        'c' => now with { Color = before.Color },
        _ => now with { Size = before.Size },
    };

    static char Kind(ReadOnlySpan<char> name) => name switch { "color" => 'c', "size" => 's', "b" => 'b', "uppercase" => 'u', _ => ' ' };
}
