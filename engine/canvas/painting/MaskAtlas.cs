namespace Corvane.Engine;

/// <summary>
/// One picture that holds every shape the canvas draws with, each made for the size in pixels at which it is seen: letters, icons, round corners, shadows.
/// So all of the canvas is drawn with one texture, and is sharp on every screen.
/// </summary>
public sealed class MaskAtlas
{
    public const int Size = 2048;

    /// <summary>In pixels. What is seen larger is stretched, and a little soft.</summary>
    internal const int LargestIcon = 512;

    const int Gap = 1;

    readonly Dictionary<ulong, Mask> masks = [];
    int x, y, rowHeight;

    internal MaskAtlas() => Clear();

    /// <summary>How much of each pixel is covered, row by row.</summary>
    public byte[] Pixels { get; } = new byte[Size * Size];

    /// <summary>The rows that changed since the last picture was taken.</summary>
    public (int First, int End) Changed { get; private set; }

    /// <summary>Rises when everything was thrown away to make room: what was drawn before must be drawn anew.</summary>
    internal int Clearings { get; private set; }

    /// <summary>A point that is covered in full, for plain areas.</summary>
    internal static Vector2 Full => new(2 / (float)Size);

    public void MarkRead() => Changed = default;

    /// <summary>A letter, moved to the right by quarters of a pixel, and fattened by whole ones.</summary>
    internal Mask Glyph(TypeWeight weight, ushort glyph, float size, int quarter, int outline)
    {
        var key = Key(1 + (int)weight, glyph, (int)(size * 4), quarter + 4 * outline);
        if (masks.TryGetValue(key, out var mask)) return mask;
        var shape = new Outline();
        Typefaces.Get(weight).Outline(glyph, shape, Matrix3x2.CreateScale(size));
        return masks[key] = Add(shape, new Vector2(quarter / 4f, 0), outline);
    }

    internal Mask Icon(Icon icon, int size)
    {
        var key = Key(10, icon.Number, size, 0);
        if (masks.TryGetValue(key, out var mask)) return mask;
        var outline = new Outline();
        icon.Draw(outline, size);
        return masks[key] = Add(outline, default);
    }

    /// <summary>A box with round corners whose middle pixel may be stretched; with a border only its edge is filled.</summary>
    internal Mask Box(float radius, float border)
    {
        var key = Key(11, 0, (int)(radius * 4), (int)(border * 4));
        return masks.TryGetValue(key, out var mask)
            ? mask : masks[key] = AddBox((int)MathF.Ceiling(MathF.Max(radius, border)) + 1, radius, BoxCoverage(border));
    }

    /// <summary>The same box, blurred by a number of pixels to both sides of its edge.</summary>
    internal Mask Shadow(float radius, float blur)
    {
        var key = Key(12, 0, (int)(radius * 4), (int)(blur * 4));
        return masks.TryGetValue(key, out var mask)
            ? mask : masks[key] = AddBox((int)MathF.Ceiling(radius + 2 * blur) + 1, radius + blur, ShadowCoverage(blur));
    }

    static Func<float, float> BoxCoverage(float border) => distance =>
        Math.Clamp(0.5f - distance, 0, 1) - (border == 0 ? 0 : Math.Clamp(0.5f - distance - border, 0, 1));

    static Func<float, float> ShadowCoverage(float blur) => distance =>
    {
        var part = Math.Clamp(-distance / (2 * blur), 0, 1);
        return part * part * (3 - 2 * part);
    };

    /// <summary>Adds a box that is drawn by the distance of each pixel from its edge, negative inside.</summary>
    Mask AddBox(int corner, float radius, Func<float, float> coverage)
    {
        // One clear pixel all around keeps the edges smooth when the box is turned or scaled.
        var size = 2 * corner + 1;
        var mask = Reserve(size, size, default);
        var half = size / 2f - 1;
        for (var row = 0; row < size; row++)
            for (var column = 0; column < size; column++)
            {
                var from = new Vector2(MathF.Abs(column + 0.5f - size / 2f), MathF.Abs(row + 0.5f - size / 2f)) - new Vector2(half - radius);
                var distance = Vector2.Max(from, default).Length() + MathF.Min(MathF.Max(from.X, from.Y), 0) - radius;
                Pixels[((int)mask.Start.Y + row) * Size + (int)mask.Start.X + column] = (byte)(coverage(distance) * 255 + 0.5f);
            }
        return mask;
    }

    Mask Add(Outline outline, Vector2 shift, int fatter = 0)
    {
        var (min, max) = outline.Bounds();
        if (min == max) return default;
        var start = new Vector2(MathF.Floor(min.X + shift.X), MathF.Floor(min.Y + shift.Y)) - new Vector2(1 + fatter);
        var (width, height) = ((int)MathF.Ceiling(max.X + shift.X - start.X) + 1 + fatter, (int)MathF.Ceiling(max.Y + shift.Y - start.Y) + 1 + fatter);
        var mask = Reserve(width, height, start);
        var picture = new byte[width * height];
        outline.Fill(width, height, picture, shift - start);
        if (fatter > 0) picture = Fatten(picture, width, height, fatter);
        for (var row = 0; row < height; row++)
            picture.AsSpan(row * width, width).CopyTo(Pixels.AsSpan(((int)mask.Start.Y + row) * Size + (int)mask.Start.X));
        return mask;
    }

    /// <summary>Each pixel takes the strongest coverage within reach.</summary>
    static byte[] Fatten(byte[] picture, int width, int height, int reach)
    {
        var fat = new byte[picture.Length];
        for (var down = -reach; down <= reach; down++)
            for (var right = -reach; right <= reach; right++)
            {
                var strength = Math.Clamp(reach + 0.5f - MathF.Sqrt(right * right + down * down), 0, 1);
                if (strength == 0) continue;
                for (var y = Math.Max(0, -down); y < Math.Min(height, height - down); y++)
                    for (var x = Math.Max(0, -right); x < Math.Min(width, width - right); x++)
                    {
                        ref var pixel = ref fat[y * width + x];
                        pixel = Math.Max(pixel, (byte)(picture[(y + down) * width + x + right] * strength));
                    }
            }
        return fat;
    }

    Mask Reserve(int width, int height, Vector2 offset)
    {
        if (x + width + Gap > Size) (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
        if (y + height + Gap > Size) Clear();
        var mask = new Mask(new Vector2(x, y), new Vector2(width, height), offset);
        x += width + Gap;
        rowHeight = Math.Max(rowHeight, height);
        Changed = Changed.End == 0 ? (y, y + height) : (Math.Min(Changed.First, y), Math.Max(Changed.End, y + height));
        return mask;
    }

    void Clear()
    {
        Clearings++;
        masks.Clear();
        Array.Clear(Pixels);
        (x, y, rowHeight) = (4 + Gap, 0, 4);
        for (var row = 0; row < 4; row++) Pixels.AsSpan(row * Size, 4).Fill(255);
        Changed = (0, Size);
    }

    static ulong Key(int kind, int number, int size, int detail) => (ulong)kind << 60 | (ulong)number << 40 | (ulong)size << 20 | (uint)detail;
}
