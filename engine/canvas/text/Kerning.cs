/*
 * Looks up the kerning of glyph pairs in the GPOS table of an OpenType font. The constructor
 * follows the "kern" features to their lookups and notes where the pair tables begin; Between then
 * answers from a cache, or lets Find search those tables in order. Values are returned as the font
 * stores them, unscaled.
 */
using System.Buffers.Binary;

namespace Corvane.Engine;

/// <summary>The pairs of glyphs that a face wants closer together or further apart.</summary>
sealed class Kerning
{
    const int PairLookup = 2, ExtensionLookup = 9;
    /// <summary>
    /// The bit of a value format for the horizontal advance. Each set bit stands for one two-byte
    /// value, stored from the lowest bit up.
    /// </summary>
    const int AdvanceBit = 4;

    readonly byte[] file;
    readonly List<int> pairTables = [];
    /// <summary>
    /// Pairs without kerning are kept too, as 0, so that they are not searched for again.
    /// </summary>
    readonly Dictionary<int, short> known = [];

    public Kerning(byte[] file, int table)
    {
        this.file = file;
        // A position of 0 means no table: the list stays empty and all pairs give 0.
        if (table == 0) return;
        int features = table + U16(table + 6), lookups = table + U16(table + 8);
        // Features may share lookups. The set takes each once and in rising order, which decides
        // the table that answers first.
        var wanted = new SortedSet<int>();
        for (var i = 0; i < U16(features); i++)
        {
            var record = features + 2 + 6 * i;
            if (!file.AsSpan(record, 4).SequenceEqual("kern"u8)) continue;
            var feature = features + U16(record + 4);
            for (var k = 0; k < U16(feature + 2); k++) wanted.Add(U16(feature + 4 + 2 * k));
        }
        foreach (var index in wanted) AddLookup(lookups + U16(lookups + 2 + 2 * index));
    }

    public short Between(ushort left, ushort right)
    {
        var pair = left << 16 | right;
        if (!known.TryGetValue(pair, out var value)) known[pair] = value = Find(left, right);
        return value;
    }

    void AddLookup(int lookup)
    {
        var kind = U16(lookup);
        for (var i = 0; i < U16(lookup + 4); i++)
        {
            var table = lookup + U16(lookup + 6 + 2 * i);
            // An extension only points on: its real kind is at 2, and at 4 a 32-bit distance from
            // its own start. Other kinds are passed over.
            if (kind == PairLookup) pairTables.Add(table);
            else if (kind == ExtensionLookup && U16(table + 2) == PairLookup)
                pairTables.Add(table + BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(table + 4)));
        }
    }

    short Find(ushort left, ushort right)
    {
        foreach (var table in pairTables)
        {
            var covered = CoverageIndex(table + U16(table + 2), left);
            if (covered < 0) continue;
            var (first, second) = (U16(table + 4), U16(table + 6));
            var size = 2 * (BitOperations.PopCount(first) + BitOperations.PopCount(second));
            // Counts the values stored before the advance. Format 5 has one, so the advance is 2
            // bytes in.
            var advance = 2 * BitOperations.PopCount((uint)first & (AdvanceBit - 1));
            if ((first & AdvanceBit) == 0) continue;
            if (U16(table) == 1)
            {
                // Format 1 has a list of right glyphs for each covered left one. If the pair is
                // missing, the next table is tried.
                var set = table + U16(table + 10 + 2 * covered);
                for (var i = 0; i < U16(set); i++)
                {
                    var record = set + 2 + i * (2 + size);
                    if (U16(record) == right) return I16(record + 2 + advance);
                }
            }
            else
            {
                // Format 2 is a grid of classes: with 3 columns, row 1 and column 2 is entry 5.
                // Its value is final even when it is 0.
                var (row, column) = (ClassOf(table + U16(table + 8), left), ClassOf(table + U16(table + 10), right));
                return I16(table + 16 + (row * U16(table + 14) + column) * size + advance);
            }
        }
        return 0;
    }

    int CoverageIndex(int table, ushort glyph)
    {
        var isList = U16(table) == 1;
        for (var i = 0; i < U16(table + 2); i++)
        {
            var record = table + 4 + i * (isList ? 2 : 6);
            if (isList && U16(record) == glyph) return i;
            // A range from 10 to 20 that starts at index 5 gives glyph 12 the index 7.
            if (!isList && U16(record) <= glyph && glyph <= U16(record + 2)) return U16(record + 4) + glyph - U16(record);
        }
        return -1;
    }

    /// <summary>
    /// Glyphs that the table does not list belong to class 0.
    /// </summary>
    int ClassOf(int table, ushort glyph)
    {
        if (U16(table) == 1)
        {
            var index = glyph - U16(table + 2);
            return index >= 0 && index < U16(table + 4) ? U16(table + 6 + 2 * index) : 0;
        }
        for (var i = 0; i < U16(table + 2); i++)
        {
            var record = table + 4 + 6 * i;
            if (U16(record) <= glyph && glyph <= U16(record + 2)) return U16(record + 4);
        }
        return 0;
    }

    /// <summary>
    /// Font files are big-endian. A position past the end of the file throws.
    /// </summary>
    ushort U16(int at) => BinaryPrimitives.ReadUInt16BigEndian(file.AsSpan(at));
    short I16(int at) => BinaryPrimitives.ReadInt16BigEndian(file.AsSpan(at));
}
