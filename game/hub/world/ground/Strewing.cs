namespace Corvane;

/// <summary>Strews pieces over islands by a seed: each time the same, and never in each other's way nor in that of whoever walks between them.</summary>
sealed class Strewing(int seed, IReadOnlyList<(float X, float Z, float Radius)> islands)
{
    /// <summary>Wide enough for anybody to pass.</summary>
    const float Gap = 4;

    const int Tries = 60;

    readonly Random dice = new(seed);
    readonly List<(Vector2 At, float Radius)> taken = [];

    public void KeepFree(float x, float z, float radius) => taken.Add((new(x, z), radius));

    /// <summary>Finds a free place, and keeps it so.</summary>
    public bool TryTake(float radius, out Vector3 place)
    {
        var isFound = TryFind(radius, out var at);
        if (isFound) taken.Add((at, radius));
        place = new(at.X, 0, at.Y);
        return isFound;
    }

    /// <summary>So many pieces of a few kinds, as far as there is room for them, some larger and some smaller.</summary>
    public IEnumerable<SceneObject> Place(int count, params Template[] kinds) => Place(count, 0.4f, kinds);

    /// <summary>The same for what has its size for a reason.</summary>
    public IEnumerable<SceneObject> PlaceAsBuilt(int count, params Template[] kinds) => Place(count, 0, kinds);

    /// <summary>Stepping stones from one point to another, none too straight.</summary>
    public IEnumerable<SceneObject> Trail(Template kind, (float X, float Z) from, (float X, float Z) to)
    {
        const float step = 5;
        var (start, way) = (new Vector2(from.X, from.Z), new Vector2(to.X - from.X, to.Z - from.Z));
        for (var gone = step; gone < way.Length(); gone += step)
            yield return Put(kind, start + way * (gone / way.Length()) + new Vector2(2 * dice.NextSingle() - 1, 2 * dice.NextSingle() - 1),
                0.7f + 0.5f * dice.NextSingle());
    }

    /// <summary>Pieces in the water all along the shores, low ones and a few high ones.</summary>
    public IEnumerable<SceneObject> Line(float spacing, params Template[] kinds)
    {
        foreach (var (x, z, radius) in islands)
            for (var way = 0f; way < MathF.Tau * radius; way += spacing * (0.6f + 0.8f * dice.NextSingle()))
            {
                var (sin, cos) = MathF.SinCos(way / radius);
                var at = new Vector2(x + sin * (radius + 3.6f), z + cos * (radius + 3.6f));
                if (IsOffShore(at)) yield return Put(kinds[dice.Next(kinds.Length)], at, 0.6f + 1.5f * MathF.Pow(dice.NextSingle(), 2), -Land.WaterDepth);
            }
    }

    IEnumerable<SceneObject> Place(int count, float spread, Template[] kinds)
    {
        for (; count > 0; count--)
        {
            var kind = kinds[dice.Next(kinds.Length)];
            var size = 1 + spread * (dice.NextSingle() - 0.4f);
            var radius = RadiusOf(kind) * size;
            if (!TryFind(radius, out var at)) continue;
            if (radius > 0) taken.Add((at, radius));
            yield return Put(kind, at, size);
        }
    }

    static float RadiusOf(Template kind) => kind.Get<Obstacle>() is { } obstacle ? obstacle.Outline.Max(corner => corner.Length()) : 0;

    bool TryFind(float radius, out Vector2 at)
    {
        for (var tries = 0; tries < Tries; tries++)
        {
            var (x, z, width) = islands[dice.Next(islands.Count)];
            var (sin, cos) = MathF.SinCos(dice.NextSingle() * MathF.Tau);
            var point = at = new Vector2(x, z) + new Vector2(sin, cos) * (MathF.Sqrt(dice.NextSingle()) * (width - radius - 1));
            if (!taken.Exists(other => Vector2.Distance(other.At, point) < other.Radius + radius + (radius > 0 ? Gap : 0))) return true;
        }
        at = default;
        return false;
    }

    bool IsOffShore(Vector2 point)
    {
        foreach (var (x, z, radius) in islands)
            if (Vector2.Distance(new(x, z), point) < radius + 3.4f) return false;
        return true;
    }

    SceneObject Put(Template kind, Vector2 at, float size, float y = 0)
    {
        var piece = kind.Build().At(new(at.X, y, at.Y), dice.NextSingle() * 360);
        piece.Place.LocalScale = new(size);
        return piece;
    }
}
