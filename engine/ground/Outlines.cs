/*
 * Makes the corner lists that floors and obstacles take as outlines, and holds the flat geometry
 * that the mesh and the path search share.
 */
namespace Corvane.Engine;

/// <summary>Common outlines on the ground, as x and z.</summary>
public static class Outlines
{
    const int RoundCorners = 12;

    public static Vector2[] Rectangle(float width, float depth) =>
        [new(-width / 2, -depth / 2), new(width / 2, -depth / 2), new(width / 2, depth / 2), new(-width / 2, depth / 2)];

    public static Vector2[] Round(float radius)
    {
        var corners = new Vector2[RoundCorners];
        for (var i = 0; i < RoundCorners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / RoundCorners);
            corners[i] = new Vector2(cos, sin) * radius;
        }
        return corners;
    }

    internal static Vector2 Flat(this Vector3 point) => new(point.X, point.Z);

    /// <summary>
    /// Positive where b points counter-clockwise of a, seen with x to the right and z upwards; 0
    /// where they are parallel.
    /// </summary>
    internal static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    internal static Vector2 ClosestOnEdge(Vector2 point, Vector2 from, Vector2 to)
    {
        var way = to - from;
        var length = way.LengthSquared();
        // The clamp keeps the result between both ends. An edge with hardly any length gives its
        // start, as dividing by it would fail.
        return length < 1e-9f ? from : from + way * Math.Clamp(Vector2.Dot(point - from, way) / length, 0, 1);
    }
}
