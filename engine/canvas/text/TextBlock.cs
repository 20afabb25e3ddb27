using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>Puts the letters of a text into lines. It keeps its memory, so that a label that changes every frame makes no garbage.</summary>
sealed class TextBlock
{
    /// <summary>Where a long word may be broken. It shows there as a hyphen, and nowhere else.</summary>
    const char SoftHyphen = '\u00AD';

    static readonly TextTags tags = new();

    readonly List<PlacedGlyph> glyphs = [];
    readonly List<(int End, float Width)> lines = [];
    int lineStart, breakAt;
    float x, y, breakWidth, ascent, descent;
    bool breaksWord;
    float lineHeight;

    public ReadOnlySpan<PlacedGlyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);

    /// <summary>The room that the text takes: its longest line, and its lines together.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Lays a text out; lines longer than <paramref name="width"/> are broken between words.</summary>
    public void Lay(ReadOnlySpan<char> text, TextStyle style, float width, bool hasTags, float lineHeight)
    {
        glyphs.Clear();
        lines.Clear();
        Size = default;
        this.lineHeight = lineHeight;
        y = 0;
        BeginLine(style);
        tags.Begin(style.Size);
        for (var i = 0; i < text.Length; i++)
        {
            if (hasTags && text[i] == '<' && tags.Read(text[i..], ref style) is > 0 and var length)
            {
                i += length - 1;
                Reach(style);
                continue;
            }
            if (text[i] == '\n')
            {
                EndLine(glyphs.Count, x);
                BeginLine(style);
                continue;
            }
            if (text[i] == SoftHyphen && x + Advance('-', style) <= width) (breakAt, breakWidth, breaksWord) = (glyphs.Count, x, true);
            if (text[i] == SoftHyphen || TextTags.IsInvisible(text[i])) continue;
            Add(Character(text, ref i, style.IsUpper), style, width);
        }
        EndLine(glyphs.Count, x);
    }

    /// <summary>Moves each line to its place in a width.</summary>
    public void AlignIn(float width, Align align)
    {
        var start = 0;
        foreach (var (end, lineWidth) in lines)
        {
            var shift = align switch { Align.Middle => (width - lineWidth) / 2, Align.End => width - lineWidth, _ => 0 };
            if (shift != 0)
                foreach (ref var glyph in CollectionsMarshal.AsSpan(glyphs)[start..end]) glyph.At.X += shift;
            start = end;
        }
    }

    /// <summary>What stands at a place of the text. Some letters take two places.</summary>
    static int Character(ReadOnlySpan<char> text, ref int at, bool isUpper)
    {
        if (char.IsHighSurrogate(text[at]) && at + 1 < text.Length) return char.ConvertToUtf32(text[at], text[++at]);
        return isUpper ? char.ToUpperInvariant(text[at]) : text[at];
    }

    void Add(int character, TextStyle style, float width)
    {
        var face = Typefaces.Get(style.Weight);
        var glyph = face.Glyph(character);
        var before = glyphs.Count > lineStart ? glyphs[^1] : default;
        if (before.Glyph != 0 && before.Weight == style.Weight) x += face.Kern(before.Glyph, glyph) * style.Size;
        if (character == ' ') (breakAt, breakWidth, breaksWord) = (glyphs.Count + 1, x, false);
        glyphs.Add(new PlacedGlyph(glyph, style.Weight, style.Size, style.Color, new Vector2(x, 0)));
        x += face.Advance(glyph) * style.Size;
        if (x > width + 0.01f && character != ' ' && glyphs.Count - 1 > lineStart) Break(style);
    }

    void Break(TextStyle style)
    {
        // A word longer than the line is broken where the line ends.
        var hasWords = breakAt > lineStart;
        if (hasWords && breaksWord) Hyphenate(style);
        var next = hasWords ? breakAt : glyphs.Count - 1;
        EndLine(next, hasWords ? breakWidth : glyphs[next].At.X);
        var moved = next < glyphs.Count ? glyphs[next].At.X : x;
        var end = x - moved;
        BeginLine(style);
        x = end;
        foreach (ref var glyph in CollectionsMarshal.AsSpan(glyphs)[next..]) glyph.At.X -= moved;
    }

    void Hyphenate(TextStyle style)
    {
        glyphs.Insert(breakAt++, new PlacedGlyph(Typefaces.Get(style.Weight).Glyph('-'), style.Weight, style.Size, style.Color, new Vector2(breakWidth, 0)));
        breakWidth += Advance('-', style);
    }

    static float Advance(char character, TextStyle style)
    {
        var face = Typefaces.Get(style.Weight);
        return face.Advance(face.Glyph(character)) * style.Size;
    }

    void BeginLine(TextStyle style)
    {
        (lineStart, breakAt, x, ascent, descent) = (lines.Count == 0 ? 0 : lines[^1].End, 0, 0, 0, 0);
        Reach(style);
    }

    void Reach(TextStyle style)
    {
        var face = Typefaces.Get(style.Weight);
        ascent = MathF.Max(ascent, face.Ascent * style.Size);
        descent = MathF.Max(descent, face.Descent * style.Size);
    }

    void EndLine(int end, float width)
    {
        var extra = (ascent + descent) * (lineHeight - 1);
        foreach (ref var glyph in CollectionsMarshal.AsSpan(glyphs)[lineStart..end]) glyph.At.Y = y + extra / 2 + ascent;
        y += ascent + descent + extra;
        lines.Add((end, width));
        Size = new Vector2(MathF.Max(Size.X, width), y);
    }
}
