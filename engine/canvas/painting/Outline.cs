namespace Corvane.Engine;

/// <summary>A flat shape of closed lines, filled where it winds around. Letters and icons are made of these.</summary>
sealed class Outline
{
    readonly List<(Vector2 From, Vector2 To)> lines = [];
    Vector2 at;

    public void MoveTo(Vector2 point) => at = point;

    public void LineTo(Vector2 point)
    {
        lines.Add((at, point));
        at = point;
    }

    public void CurveTo(Vector2 control, Vector2 end)
    {
        var start = at;
        var steps = Math.Clamp((int)(MathF.Sqrt((start - 2 * control + end).Length()) * 1.5f) + 1, 1, 24);
        for (var i = 1; i <= steps; i++)
        {
            var t = i / (float)steps;
            LineTo((1 - t) * (1 - t) * start + 2 * t * (1 - t) * control + t * t * end);
        }
    }

    public (Vector2 Min, Vector2 Max) Bounds()
    {
        if (lines.Count == 0) return default;
        var (min, max) = (lines[0].From, lines[0].From);
        foreach (var (_, to) in lines) (min, max) = (Vector2.Min(min, to), Vector2.Max(max, to));
        return (min, max);
    }

    /// <summary>Fills a picture with how much of each pixel the shape, moved by some pixels, covers. It must lie inside the picture.</summary>
    public void Fill(int width, int height, Span<byte> picture, Vector2 shift)
    {
        // Each line leaves its signed area in the pixels that it crosses; their running sum along a row is the coverage.
        var area = new float[width * height + 2];
        foreach (var (from, to) in lines) AddLine(area, width, height, from + shift, to + shift);
        for (var y = 0; y < height; y++)
        {
            var sum = 0f;
            for (var x = 0; x < width; x++)
            {
                sum += area[y * width + x];
                picture[y * width + x] = (byte)(MathF.Min(MathF.Abs(sum), 1) * 255 + 0.5f);
            }
        }
    }

    static void AddLine(float[] area, int width, int height, Vector2 from, Vector2 to)
    {
        if (from.Y == to.Y) return;
        var way = from.Y < to.Y ? 1 : -1;
        if (way < 0) (from, to) = (to, from);
        var slope = (to.X - from.X) / (to.Y - from.Y);
        var x = from.X;
        for (var row = (int)from.Y; row < Math.Min(height, (int)MathF.Ceiling(to.Y)); row++)
        {
            var part = MathF.Min(row + 1, to.Y) - MathF.Max(row, from.Y);
            var next = x + slope * part;
            AddSpan(area, row * width, MathF.Min(x, next), MathF.Max(x, next), part * way);
            x = next;
        }
    }

    static void AddSpan(float[] area, int row, float left, float right, float height)
    {
        var first = (int)left;
        var last = Math.Max(first + 1, (int)MathF.Ceiling(right));
        var covered = 0f;
        for (var column = first; column < last; column++)
        {
            var now = AreaUntil(column + 1, left, right) - AreaUntil(column, left, right);
            area[row + column] += (now - covered) * height;
            covered = now;
        }
        area[row + last] += (1 - covered) * height;
    }

    /// <summary>The area right of a slanting line up to an edge, for a height of 1.</summary>
    static float AreaUntil(float edge, float left, float right) =>
        edge <= left ? 0 : edge >= right ? edge - (left + right) / 2 : (edge - left) * (edge - left) / (2 * (right - left));
}
