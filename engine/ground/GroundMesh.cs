namespace Corvane.Engine;

/// <summary>
/// The walkable ground at one moment: triangles with their neighbours, and the border. It never changes; when a floor or an obstacle comes or goes, a new one
/// is built. Both are sorted into cells, so that a thousand questions in one call are cheap.
/// </summary>
sealed class GroundMesh
{
    const float CellSize = 8;

    readonly int[][] trianglesByCell;
    readonly int[]?[] edgesByCell;
    readonly Vector2 corner;
    readonly int columns;
    readonly int rows;

    public GroundMesh(GroundTriangle[] triangles)
    {
        Triangles = triangles;
        Edges = Borders(triangles);
        var (low, high) = Bounds(triangles);
        corner = low;
        columns = (int)((high.X - low.X) / CellSize) + 1;
        rows = (int)((high.Y - low.Y) / CellSize) + 1;
        trianglesByCell = SortIntoCells();
        edgesByCell = new int[columns * rows][];
    }

    public GroundTriangle[] Triangles { get; }
    public GroundEdge[] Edges { get; }

    /// <summary>The triangle under a point, or -1.</summary>
    public int Find(Vector2 point)
    {
        if (CellOf(point) is not { } cell) return -1;
        foreach (var index in trianglesByCell[cell])
            if (Triangles[index].Holds(point)) return index;
        return -1;
    }

    /// <summary>The border edge closest to a point, or -1 where there is no ground at all.</summary>
    public int ClosestEdge(Vector2 point, out Vector2 closest)
    {
        var best = -1;
        var bestDistance = float.PositiveInfinity;
        closest = default;
        if (Edges.Length == 0) return best;
        if (CellOf(point) is { } cell)
        {
            foreach (var index in edgesByCell[cell] ??= EdgesNear(cell)) Try(index, ref closest);
            return best;
        }
        for (var index = 0; index < Edges.Length; index++) Try(index, ref closest);
        return best;

        void Try(int index, ref Vector2 closest)
        {
            var candidate = Outlines.ClosestOnEdge(point, Edges[index].From, Edges[index].To);
            var distance = Vector2.DistanceSquared(candidate, point);
            if (distance >= bestDistance) return;
            (best, bestDistance, closest) = (index, distance, candidate);
        }
    }

    /// <summary>The nearest point of the ground and its triangle; -1 where there is none.</summary>
    public int Nearest(Vector2 point, out Vector2 nearest)
    {
        nearest = point;
        var under = Find(point);
        if (under >= 0) return under;
        var edge = ClosestEdge(point, out nearest);
        return edge < 0 ? -1 : Edges[edge].Triangle;
    }

    /// <summary>The nearest point with so much room around it, in rings about the start. Where there is none, it is the roomiest.</summary>
    public Vector2 NearestWithRoom(Vector2 start, float room, float within)
    {
        const float Step = 1, WorthTheWay = 0.5f;
        var (best, most) = (start, RoomAround(start));
        for (var radius = Step; most < room && radius <= within; radius += Step)
            for (var angle = 0f; angle < MathF.Tau; angle += Step / radius)
            {
                var (sin, cos) = MathF.SinCos(angle);
                var point = start + new Vector2(cos, sin) * radius;
                var around = RoomAround(point);
                if (around >= MathF.Min(room, most + WorthTheWay)) (best, most) = (point, around);
            }
        return best;
    }

    /// <summary>How far the border is from a point of the ground; 0 beside it.</summary>
    public float RoomAround(Vector2 point) =>
        Find(point) >= 0 && ClosestEdge(point, out var border) >= 0 ? Vector2.Distance(point, border) : 0;

    int? CellOf(Vector2 point)
    {
        var at = (point - corner) / CellSize;
        if (at.X < 0 || at.Y < 0 || at.X >= columns || at.Y >= rows) return null;
        return (int)at.Y * columns + (int)at.X;
    }

    int[][] SortIntoCells()
    {
        var cells = new List<int>[columns * rows];
        for (var i = 0; i < cells.Length; i++) cells[i] = [];
        for (var index = 0; index < Triangles.Length; index++)
        {
            var t = Triangles[index];
            var low = (Vector2.Min(t.A, Vector2.Min(t.B, t.C)) - corner) / CellSize;
            var high = (Vector2.Max(t.A, Vector2.Max(t.B, t.C)) - corner) / CellSize;
            for (var row = (int)low.Y; row <= Math.Min((int)high.Y, rows - 1); row++)
                for (var column = (int)low.X; column <= Math.Min((int)high.X, columns - 1); column++)
                    cells[row * columns + column].Add(index);
        }
        return Array.ConvertAll(cells, cell => cell.ToArray());
    }

    /// <summary>All edges that can be the closest one for some point of the cell.</summary>
    int[] EdgesNear(int cell)
    {
        var middle = corner + new Vector2(cell % columns + 0.5f, cell / columns + 0.5f) * CellSize;
        var distances = Array.ConvertAll(Edges, edge => Vector2.Distance(middle, Outlines.ClosestOnEdge(middle, edge.From, edge.To)));
        var limit = distances.Min() + CellSize * 1.5f;
        return Enumerable.Range(0, Edges.Length).Where(i => distances[i] <= limit).ToArray();
    }

    static GroundEdge[] Borders(GroundTriangle[] triangles)
    {
        var borders = new List<GroundEdge>();
        for (var index = 0; index < triangles.Length; index++)
            for (var side = 0; side < 3; side++)
            {
                var (from, to, behind) = triangles[index].Side(side);
                if (behind < 0) borders.Add(new GroundEdge(from, to, index));
            }
        return [.. borders];
    }

    static (Vector2 Low, Vector2 High) Bounds(GroundTriangle[] triangles)
    {
        if (triangles.Length == 0) return default;
        var (low, high) = (triangles[0].A, triangles[0].A);
        foreach (var t in triangles)
        {
            low = Vector2.Min(low, Vector2.Min(t.A, Vector2.Min(t.B, t.C)));
            high = Vector2.Max(high, Vector2.Max(t.A, Vector2.Max(t.B, t.C)));
        }
        return (low, high);
    }
}
