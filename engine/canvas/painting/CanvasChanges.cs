using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>
/// The parts of the screen that look different from one painting of the canvas to the next, in pixels. They are few, and a little larger than they need to be,
/// since each is drawn by itself.
/// </summary>
public sealed class CanvasChanges
{
    const int MostParts = 4;

    /// <summary>So many pixels may be drawn for nothing to save a part.</summary>
    const float Slack = 64 * 64;

    static readonly int QuadBytes = 4 * Marshal.SizeOf<CanvasVertex>();

    readonly List<CanvasVertex> before = [];
    readonly List<(ModelImage Model, Rect Area)> modelsBefore = [], models = [];
    readonly List<Rect> parts = [];

    /// <summary>What has changed since <see cref="Clear"/>.</summary>
    public ReadOnlySpan<Rect> Parts => CollectionsMarshal.AsSpan(parts);

    /// <summary>The pixels of all parts.</summary>
    public float Area
    {
        get
        {
            var sum = 0f;
            foreach (var part in parts) sum += AreaOf(part);
            return sum;
        }
    }

    public void Clear() => parts.Clear();

    /// <summary>Notes where a painting differs from the last.</summary>
    public void Follow(Painter painter)
    {
        Compare(CollectionsMarshal.AsSpan(before), painter.Vertices);
        before.Clear();
        before.AddRange(painter.Vertices);
        CompareModels(painter);
    }

    public void Add(ReadOnlySpan<CanvasVertex> quads)
    {
        if (quads.Length > 0) Add(Around(quads));
    }

    public void Add(Rect part)
    {
        for (var i = 0; i < parts.Count; i++)
        {
            if (Waste(parts[i], part) > Slack) continue;
            part = Around(parts[i], part);
            parts.RemoveAt(i);
            // The larger part may take others in.
            i = -1;
        }
        parts.Add(part);
        if (parts.Count > MostParts) JoinTwo();
    }

    void Compare(ReadOnlySpan<CanvasVertex> old, ReadOnlySpan<CanvasVertex> now)
    {
        if (old.Length == now.Length)
        {
            for (var i = 0; i < now.Length; i += 4) CompareQuad(old.Slice(i, 4), now.Slice(i, 4));
            return;
        }
        var same = MemoryMarshal.AsBytes(old).CommonPrefixLength(MemoryMarshal.AsBytes(now)) / QuadBytes * 4;
        old = old[same..];
        now = now[same..];
        while (old.Length > 0 && now.Length > 0 && IsSame(old[^4..], now[^4..]))
        {
            old = old[..^4];
            now = now[..^4];
        }
        Add(old);
        Add(now);
    }

    void CompareQuad(ReadOnlySpan<CanvasVertex> old, ReadOnlySpan<CanvasVertex> now)
    {
        if (IsSame(old, now)) return;
        Add(old);
        Add(now);
    }

    static bool IsSame(ReadOnlySpan<CanvasVertex> old, ReadOnlySpan<CanvasVertex> now) =>
        MemoryMarshal.AsBytes(old).SequenceEqual(MemoryMarshal.AsBytes(now));

    /// <summary>Pictures of two models in one place have the same corners.</summary>
    void CompareModels(Painter painter)
    {
        models.Clear();
        foreach (var batch in painter.Batches)
            if (batch.Model is { } model) models.Add((model, Around(painter.Vertices.Slice(batch.FirstQuad * 4, batch.Quads * 4))));
        foreach (var shown in models)
            if (!modelsBefore.Contains(shown)) Add(shown.Area);
        modelsBefore.Clear();
        modelsBefore.AddRange(models);
    }

    void JoinTwo()
    {
        var (first, second, least) = (0, 1, float.MaxValue);
        for (var i = 0; i < parts.Count; i++)
            for (var k = i + 1; k < parts.Count; k++)
                if (Waste(parts[i], parts[k]) is var waste && waste < least) (first, second, least) = (i, k, waste);
        parts[first] = Around(parts[first], parts[second]);
        parts.RemoveAt(second);
    }

    /// <summary>The pixels that one part around both has, and they have not.</summary>
    static float Waste(Rect one, Rect other) => AreaOf(Around(one, other)) - AreaOf(one) - AreaOf(other);

    static float AreaOf(Rect part) => part.Width * part.Height;

    static Rect Around(Rect one, Rect other)
    {
        var start = Vector2.Min(one.Start, other.Start);
        return new Rect(start, Vector2.Max(one.End, other.End) - start);
    }

    static Rect Around(ReadOnlySpan<CanvasVertex> corners)
    {
        var (start, end) = (corners[0].Position, corners[0].Position);
        foreach (var corner in corners) (start, end) = (Vector2.Min(start, corner.Position), Vector2.Max(end, corner.Position));
        return new Rect(start, end - start);
    }
}
