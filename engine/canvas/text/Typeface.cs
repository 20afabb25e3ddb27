/*
 * Reads a font's table directory, character map and general measures once, in the constructor, and
 * keeps the bytes, from which widths and outlines are decoded anew on each call. A caller turns a
 * character into a glyph number with Glyph and passes that to Advance, Kern or Outline. Outline
 * goes through AddGlyph, which sends plain glyphs to AddContours and composite ones to AddParts;
 * AddParts calls AddGlyph again for each part with a combined matrix. Positions are absolute byte
 * offsets into the file, and its numbers are big-endian.
 */
using System.Buffers.Binary;
using System.Text;

namespace Corvane.Engine;

/// <summary>
/// One face read from a TrueType file: which letter is which glyph, how wide it is, and its outline. All measures are parts of the type size.
/// </summary>
sealed class Typeface
{
    /// <summary>What the file says of each point of an outline.</summary>
    const int IsOnCurve = 1, HasShortX = 2, HasShortY = 4, Repeats = 8, IsSameX = 16, IsSameY = 32;

    readonly byte[] file;
    readonly Dictionary<string, int> tables = [];
    readonly Dictionary<int, ushort> glyphs = [];
    readonly float unit;
    readonly int wideGlyphs;
    readonly bool hasLongOffsets;
    readonly Kerning kerning;

    public Typeface(byte[] file)
    {
        this.file = file;
        // Directory entries are 16 bytes each from byte 12 on: tag, checksum, offset, length. The
        // lookups below depend on this, so it has to run before them.
        for (int i = 0, count = U16(4); i < count; i++) tables[Encoding.ASCII.GetString(file, 12 + 16 * i, 4)] = I32(20 + 16 * i);
        // With 2048 units to the type size, a stored width of 1024 becomes 0.5.
        unit = 1f / U16(tables["head"] + 18);
        hasLongOffsets = I16(tables["head"] + 50) == 1;
        Ascent = I16(tables["hhea"] + 4) * unit;
        // The file gives depths below the base line as negative numbers, so the sign is turned.
        Descent = -I16(tables["hhea"] + 6) * unit;
        wideGlyphs = U16(tables["hhea"] + 34);
        CapitalHeight = I16(tables["OS/2"] + 88) * unit;
        ReadCharacters(tables["cmap"]);
        // A face may lack GPOS, and Kerning then gets 0; a table missing above throws instead.
        kerning = new Kerning(file, tables.GetValueOrDefault("GPOS"));
    }

    public float Ascent { get; }
    public float Descent { get; }
    public float CapitalHeight { get; }

    /// <summary>The glyph of a character; 0 is the box of those that the face lacks.</summary>
    public ushort Glyph(int character) => glyphs.GetValueOrDefault(character);

    /// <summary>
    /// Glyphs past the last full entry share its width: with 500 entries, glyph 700 reads entry
    /// 499.
    /// </summary>
    public float Advance(ushort glyph) => U16(tables["hmtx"] + 4 * Math.Min(glyph, wideGlyphs - 1)) * unit;

    /// <summary>How much closer two glyphs stand than their widths say.</summary>
    public float Kern(ushort left, ushort right) => kerning.Between(left, right) * unit;

    /// <summary>Adds the glyph's outline to a shape, with y downwards and the base line at 0.</summary>
    public void Outline(ushort glyph, Outline into, Matrix3x2 placing) => AddGlyph(glyph, into, Matrix3x2.CreateScale(unit, -unit) * placing);

    void AddGlyph(int glyph, Outline into, Matrix3x2 placing)
    {
        var start = GlyphStart(glyph);
        // A glyph ends where the next one starts. Equal starts mean that it has no outline, as
        // with a space, and reading on would decode another glyph's bytes.
        if (GlyphStart(glyph + 1) == start) return;
        var contours = I16(start);
        if (contours < 0) AddParts(start + 10, into, placing);
        else AddContours(start + 10, contours, into, placing);
    }

    /// <summary>
    /// Short offsets are stored halved: 150 means byte 300 of the table.
    /// </summary>
    int GlyphStart(int glyph) =>
        tables["glyf"] + (hasLongOffsets ? I32(tables["loca"] + 4 * glyph) : 2 * U16(tables["loca"] + 2 * glyph));

    void AddParts(int at, Outline into, Matrix3x2 placing)
    {
        const int HasWords = 1, IsOffset = 2, HasScale = 8, HasMore = 32, HasTwoScales = 64, HasMatrix = 128;
        int flags;
        do
        {
            flags = U16(at);
            var glyph = U16(at + 2);
            at += 4;
            var part = Matrix3x2.Identity;
            var offset = (flags & HasWords) != 0 ? new Vector2(I16(at), I16(at + 2)) : new Vector2((sbyte)file[at], (sbyte)file[at + 1]);
            // The offset takes up its bytes whether or not it is used below, and the scale follows
            // directly after it.
            at += (flags & HasWords) != 0 ? 4 : 2;
            if ((flags & HasScale) != 0) { part.M11 = part.M22 = Fraction(at); at += 2; }
            else if ((flags & HasTwoScales) != 0) { (part.M11, part.M22) = (Fraction(at), Fraction(at + 2)); at += 4; }
            else if ((flags & HasMatrix) != 0)
                { (part.M11, part.M12, part.M21, part.M22) = (Fraction(at), Fraction(at + 2), Fraction(at + 4), Fraction(at + 6)); at += 8; }
            if ((flags & IsOffset) != 0) part.Translation = offset;
            // The part's own matrix comes first in the product, so it acts in font units before
            // the placing of the whole.
            AddGlyph(glyph, into, part * placing);
        }
        while ((flags & HasMore) != 0);
    }

    void AddContours(int at, int contours, Outline into, Matrix3x2 placing)
    {
        var ends = at;
        // Each contour stores the index of its last point, so the last entry plus one is the
        // number of points.
        var count = U16(at + 2 * contours - 2) + 1;
        at += 2 * contours;
        // Skips the hinting instructions, whose length stands before them.
        at += 2 + U16(at);

        var flags = ReadFlags(ref at, count);
        var points = new Vector2[count];
        // The x steps of all points precede the y steps, and each is relative to the point before,
        // hence two passes with running sums.
        for (int i = 0, x = 0; i < count; i++) points[i].X = x += Step(ref at, flags[i], HasShortX, IsSameX);
        for (int i = 0, y = 0; i < count; i++) points[i].Y = y += Step(ref at, flags[i], HasShortY, IsSameY);
        for (var i = 0; i < count; i++) points[i] = Vector2.Transform(points[i], placing);

        for (int contour = 0, first = 0; contour < contours; contour++)
        {
            var last = U16(ends + 2 * contour);
            AddContour(points.AsSpan(first..(last + 1)), flags.AsSpan(first..(last + 1)), into);
            first = last + 1;
        }
    }

    byte[] ReadFlags(ref int at, int count)
    {
        var flags = new byte[count];
        for (var i = 0; i < count; i++)
        {
            flags[i] = file[at++];
            if ((flags[i] & Repeats) == 0) continue;
            // The byte after a repeating flag counts further copies: a 3 gives four equal flags in
            // all. Advancing i here keeps the outer loop from reading flags for points already
            // filled.
            for (var again = file[at++]; again > 0; again--, i++) flags[i + 1] = flags[i];
        }
        return flags;
    }

    static void AddContour(ReadOnlySpan<Vector2> points, ReadOnlySpan<byte> flags, Outline into)
    {
        // Between two control points lies a point of the curve that the file leaves out.
        var start = (flags[0] & IsOnCurve) != 0 ? points[0] : (flags[^1] & IsOnCurve) != 0 ? points[^1] : (points[0] + points[^1]) / 2;
        Vector2? control = null;
        into.MoveTo(start);
        for (var i = 0; i < points.Length; i++)
        {
            if ((flags[i] & IsOnCurve) != 0)
            {
                // Without a control point the end point serves as one, which makes the curve a
                // straight line.
                into.CurveTo(control ?? points[i], points[i]);
                control = null;
            }
            else
            {
                if (control is { } before) into.CurveTo(before, (before + points[i]) / 2);
                control = points[i];
            }
        }
        // Closes the contour, using up a control point left over from the last step.
        into.CurveTo(control ?? start, start);
    }

    int Step(ref int at, int flags, int isShort, int isSame)
    {
        // For a one-byte step the "same" bit is the sign: 20 means +20 with it and -20 without.
        // For a long step it means no movement, and no bytes are stored.
        if ((flags & isShort) != 0) return (flags & isSame) != 0 ? file[at++] : -file[at++];
        if ((flags & isSame) != 0) return 0;
        at += 2;
        return I16(at - 2);
    }

    void ReadCharacters(int table)
    {
        for (int i = 0, count = U16(table + 2); i < count; i++)
        {
            var map = table + I32(table + 8 + 8 * i);
            if (U16(map) == 4) ReadSegments(map);
            else if (U16(map) == 12) ReadGroups(map);
        }
    }

    void ReadSegments(int map)
    {
        var size = U16(map + 6);
        for (var i = 0; i < size; i += 2)
        {
            var (end, start, delta, offset) = (U16(map + 14 + i), U16(map + 16 + size + i), U16(map + 16 + 2 * size + i), map + 16 + 3 * size + i);
            for (int c = start; c <= end && c != 0xFFFF; c++)
            {
                // A non-zero offset counts from its own position in the file, not from the start
                // of the map.
                var glyph = U16(offset) == 0 ? c : U16(offset + U16(offset) + 2 * (c - start));
                // The sum wraps at 65536: character 65 with delta 65508 gives glyph 37.
                if (glyph != 0) glyphs[c] = (ushort)(glyph + delta);
            }
        }
    }

    void ReadGroups(int map)
    {
        for (int i = 0, count = I32(map + 12); i < count; i++)
        {
            var group = map + 16 + 12 * i;
            // Groups hold 32-bit character codes, so they also reach characters above 0xFFFF.
            for (int c = I32(group), end = I32(group + 4), glyph = I32(group + 8); c <= end; c++, glyph++) glyphs[c] = (ushort)glyph;
        }
    }

    ushort U16(int at) => BinaryPrimitives.ReadUInt16BigEndian(file.AsSpan(at));
    short I16(int at) => BinaryPrimitives.ReadInt16BigEndian(file.AsSpan(at));
    int I32(int at) => BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
    float Fraction(int at) => I16(at) / 16384f;
}
