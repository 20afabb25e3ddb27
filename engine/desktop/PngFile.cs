/*
 * Builds a PNG in one pass: signature, header, one block of packed pixels and an empty end block.
 * Write expects three bytes per pixel, row after row without padding. Pack filters and compresses
 * them, and WriteChunk frames each block with its length and checksum.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Writes pictures as PNG. They are packed lightly, for there are hundreds of them, and packing them well would take longer than drawing them.
/// </summary>
static class PngFile
{
    const int BytesOfPixel = 3, BitsOfColour = 8, TrueColour = 2;

    /// <summary>Each byte is stored as its difference from that of the pixel at its left.</summary>
    const byte DifferenceFilter = 1;

    /// <summary>
    /// The CRC-32 of each single byte. Entry 128 is shifted down to 1 in seven steps, and the
    /// eighth turns it into 0xEDB88320.
    /// </summary>
    static readonly uint[] checks =
        [.. Enumerable.Range(0, 256)
            .Select(value => Enumerable.Range(0, 8).Aggregate((uint)value, (check, _) => check % 2 == 0 ? check >> 1 : 0xEDB88320 ^ check >> 1))];

    public static void Write(string file, ReadOnlySpan<byte> pixels, int width, int height)
    {
        // The last three bytes stay zero: deflate, the standard filters, no interlacing.
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        (header[8], header[9]) = (BitsOfColour, TrueColour);
        using var stream = File.Create(file);
        stream.Write([0x89, .. "PNG\r\n"u8, 0x1A, (byte)'\n']);
        WriteChunk(stream, "IHDR"u8, header);
        WriteChunk(stream, "IDAT"u8, Pack(pixels, width * BytesOfPixel));
        WriteChunk(stream, "IEND"u8, []);
    }

    static ReadOnlySpan<byte> Pack(ReadOnlySpan<byte> pixels, int rowLength)
    {
        var packed = new MemoryStream();
        // Closing the zip stream writes its end, so the result is taken only after this block.
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        {
            var row = new byte[rowLength + 1];
            row[0] = DifferenceFilter;
            for (; pixels.Length > 0; pixels = pixels[rowLength..])
            {
                pixels[..BytesOfPixel].CopyTo(row.AsSpan(1));
                // Differences wrap at 256: 10 after 250 is stored as 16, and 250 + 16 gives 10
                // again.
                for (var i = BytesOfPixel; i < rowLength; i++) row[i + 1] = (byte)(pixels[i] - pixels[i - BytesOfPixel]);
                zip.Write(row);
            }
        }
        return packed.GetBuffer().AsSpan(0, (int)packed.Length);
    }

    /// <summary>
    /// The length counts the content alone, the checksum also covers the kind.
    /// </summary>
    static void WriteChunk(Stream stream, ReadOnlySpan<byte> kind, ReadOnlySpan<byte> content)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, content.Length);
        stream.Write(number);
        stream.Write(kind);
        stream.Write(content);
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Check(Check(uint.MaxValue, kind), content));
        stream.Write(number);
    }

    /// <summary>
    /// Returns the running value, so that a second call can go on from the first.
    /// </summary>
    static uint Check(uint check, ReadOnlySpan<byte> content)
    {
        foreach (var value in content) check = checks[(byte)check ^ value] ^ check >> 8;
        return check;
    }
}
