/*
 * Works on closed outlines given as corner lists, in which the last point joins the first without
 * being repeated. Shrink and Triangles rely on anticlockwise order, which the sign of Area tells.
 * Area and IsEar both rest on Cross, which is positive for a left turn.
 */
namespace Corvane.Engine;

/// <summary>The little geometry that outlines need: their turning, a smaller copy inside, and their triangles.</summary>
static class Polygons
{
    /// <summary>Above 0 when the points run anticlockwise.</summary>
    public static float Area(ReadOnlySpan<Vector2> points)
    {
        var area = 0f;
        for (var i = 0; i < points.Length; i++) area += Cross(points[i], points[(i + 1) % points.Length]);
        return area / 2;
    }

    /// <summary>Moves every edge of an anticlockwise outline inward.</summary>
    public static Vector2[] Shrink(ReadOnlySpan<Vector2> points, float by)
    {
        var inner = new Vector2[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var before = Inward(points[(i + points.Length - 1) % points.Length], points[i]);
            var after = Inward(points[i], points[(i + 1) % points.Length]);
            var way = before + after;
            // Dividing by the squared length moves both edges by the full distance: at a right
            // angle the two unit normals sum to a squared length of 2, so the corner goes exactly
            // "by" along each. Under a squared length of 1, at sharp corners, the cap of by * 2
            // keeps the point from shooting far inward.
            inner[i] = points[i] + way * MathF.Min(by * 2 / MathF.Max(way.LengthSquared(), 0.2f), by * 2);
        }
        return inner;
    }

    /// <summary>Cuts an anticlockwise outline into triangles, one ear after the other.</summary>
    public static List<(int A, int B, int C)> Triangles(Vector2[] points)
    {
        var left = Enumerable.Range(0, points.Length).ToList();
        var triangles = new List<(int, int, int)>();
        while (left.Count > 3)
        {
            var ear = Enumerable.Range(0, left.Count).FirstOrDefault(i => IsEar(points, left, i), -1);
            // A clockwise square also ends here, since none of its corners turns left.
            if (ear < 0) throw new ArgumentException("The outline crosses itself");
            triangles.Add((left[(ear + left.Count - 1) % left.Count], left[ear], left[(ear + 1) % left.Count]));
            left.RemoveAt(ear);
        }
        triangles.Add((left[0], left[1], left[2]));
        return triangles;
    }

    static bool IsEar(Vector2[] points, List<int> left, int at)
    {
        var a = points[left[(at + left.Count - 1) % left.Count]];
        var b = points[left[at]];
        var c = points[left[(at + 1) % left.Count]];
        if (Cross(b - a, c - b) <= 0) return false;
        foreach (var other in left)
        {
            var p = points[other];
            // Points are compared by value, so another index at the same place as a corner does
            // not block the ear, while a point on an edge does.
            if (p != a && p != b && p != c && Cross(b - a, p - a) >= 0 && Cross(c - b, p - b) >= 0 && Cross(a - c, p - c) >= 0) return false;
        }
        return true;
    }

    static Vector2 Inward(Vector2 from, Vector2 to)
    {
        var way = Vector2.Normalize(to - from);
        return new Vector2(-way.Y, way.X);
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
