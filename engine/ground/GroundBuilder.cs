using Clipper2Lib;

namespace Corvane.Engine;

/// <summary>Makes walkable ground of floors and obstacles, kept as far from every edge as a walker is wide.</summary>
static class GroundBuilder
{
    const float WalkerRadius = 1;
    const int Decimals = 2;

    /// <summary>Takes down where everything stands now. The ground can then be built from it on any thread.</summary>
    public static Func<GroundMesh> Plan(IEnumerable<GroundPlate> floors, IEnumerable<Obstacle> obstacles)
    {
        var (open, blocked) = (OutlinesOf(floors, f => f.Outline), OutlinesOf(obstacles, o => o.Outline));
        return () => Build(open, blocked);
    }

    static GroundMesh Build(PathsD floors, PathsD obstacles)
    {
        var open = Clipper.Union(floors, FillRule.NonZero);
        var inner = Clipper.InflatePaths(open, -WalkerRadius, JoinType.Miter, EndType.Polygon, 2, Decimals);
        var blocked = Clipper.InflatePaths(Clipper.Union(obstacles, FillRule.NonZero), WalkerRadius, JoinType.Square, EndType.Polygon, 2, Decimals);
        return new GroundMesh(Connect(Divide(Clipper.Difference(inner, blocked, FillRule.NonZero, Decimals))));
    }

    /// <summary>
    /// Divides the ground into triangles. Corners that lie in an unlucky way now and then lead to triangles on top of each other, which cut the ground in two.
    /// Their areas tell, and seen from another side, or with a few corners less, it comes out right.
    /// </summary>
    internal static PathsD Divide(PathsD ground)
    {
        const double FinestCorner = 0.05, Tolerance = 0.5;
        const int MostTries = 24;
        for (var tries = 0; tries < MostTries; tries++)
        {
            // With fewer corners the outlines may cross each other, which their union mends.
            var free = Clipper.Union(Clipper.SimplifyPaths(ground, FinestCorner * (1 + tries / 4)), [], FillRule.NonZero, Decimals);
            if (free.Count == 0) return [];
            var result = Clipper.Triangulate(Turned(free, tries), Decimals, out var triangles, true);
            if (result == TriangulateResult.success && Math.Abs(triangles.Sum(triangle => Math.Abs(Clipper.Area(triangle))) - Clipper.Area(free)) < Tolerance)
                return Turned(triangles, -tries);
        }
        throw new InvalidOperationException("The walkable ground could not be divided");
    }

    /// <summary>By quarters of a turn, which keep every corner exact.</summary>
    static PathsD Turned(PathsD paths, int quarters) => (quarters & 3) switch
    {
        1 => Each(paths, p => new PointD(-p.y, p.x)),
        2 => Each(paths, p => new PointD(-p.x, -p.y)),
        3 => Each(paths, p => new PointD(p.y, -p.x)),
        _ => paths,
    };

    static PathsD Each(PathsD paths, Func<PointD, PointD> turn) => new(paths.Select(path => new PathD(path.Select(turn))));

    static PathsD OutlinesOf<T>(IEnumerable<T> parts, Func<T, Vector2[]> outline) where T : Component
    {
        var paths = new PathsD();
        foreach (var part in parts)
        {
            var path = new PathD();
            foreach (var corner in outline(part))
            {
                var world = part.Place.ToWorld(new Vector3(corner.X, 0, corner.Y));
                path.Add(new PointD(world.X, world.Z));
            }
            // One direction for all, so that overlapping outlines add up instead of cutting holes.
            if (!Clipper.IsPositive(path)) path.Reverse();
            paths.Add(path);
        }
        return paths;
    }

    static GroundTriangle[] Connect(PathsD paths)
    {
        var triangles = new GroundTriangle[paths.Count];
        var sides = new Dictionary<(Vector2, Vector2), int>();
        for (var index = 0; index < paths.Count; index++)
        {
            var (a, b, c) = (Point(paths[index][0]), Point(paths[index][1]), Point(paths[index][2]));
            if (Outlines.Cross(b - a, c - a) < 0) (b, c) = (c, b);
            triangles[index] = new GroundTriangle { A = a, B = b, C = c };
            sides[(a, b)] = sides[(b, c)] = sides[(c, a)] = index;
        }
        foreach (ref var t in triangles.AsSpan())
        {
            t.BehindAB = sides.GetValueOrDefault((t.B, t.A), -1);
            t.BehindBC = sides.GetValueOrDefault((t.C, t.B), -1);
            t.BehindCA = sides.GetValueOrDefault((t.A, t.C), -1);
        }
        return triangles;
    }

    static Vector2 Point(PointD p) => new((float)p.x, (float)p.y);
}
