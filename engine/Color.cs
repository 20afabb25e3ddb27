/*
 * Holds a colour as four floats that nothing clamps, reads it from hex text through one packed
 * integer, and blends by way of Vector4.
 */
using System.Globalization;

namespace Corvane.Engine;

/// <summary>A colour of red, green, blue and opacity from 0 to 1; above 1 it glows.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Hex(string text)
    {
        if (!TryHex(text, out var color)) throw new FormatException($"\"{text}\" is no colour: expected #RRGGBB or #RRGGBBAA");
        return color;
    }

    public static bool TryHex(ReadOnlySpan<char> text, out Color color)
    {
        // Set before the checks, so a failed read hands out white.
        color = White;
        if (text.Length is not (7 or 9) || text[0] != '#' || !uint.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
            return false;
        // Six digits carry no opacity: they move up a byte and 255 fills the lowest, so #FF8000
        // becomes FF8000FF and gives 1, 0.502, 0, 1.
        if (text.Length == 7) value = value << 8 | 255;
        color = new Color((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };
    /// <summary>
    /// Leaves opacity alone; a factor above 1 can make the colour glow.
    /// </summary>
    public Color Times(float factor) => new(R * factor, G * factor, B * factor, A);
    /// <summary>
    /// Opacity blends too, and a part outside 0 to 1 overshoots.
    /// </summary>
    public static Color Lerp(Color from, Color to, float part) => new(Vector4.Lerp(from.ToVector(), to.ToVector(), part));

    public Color(Vector4 v) : this(v.X, v.Y, v.Z, v.W) { }
    public Vector4 ToVector() => new(R, G, B, A);
}
