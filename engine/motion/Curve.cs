using System.Text.Json.Serialization;

namespace Corvane.Engine;

/// <summary>
/// A smooth line through points, for values that a designer draws: <c>[[0, 0], [0.6, 1.2], [1, 1]]</c> in a data file.
/// Between two points it never leaves their range; before the first and after the last it is level.
/// </summary>
[JsonConverter(typeof(CurveConverter))]
public sealed class Curve
{
    readonly Vector2[] points;
    readonly float[] slopes;

    public Curve(params ReadOnlySpan<Vector2> points)
    {
        if (points.IsEmpty) throw new ArgumentException("A curve needs a point");
        for (var i = 1; i < points.Length; i++)
            if (points[i].X <= points[i - 1].X)
                throw new ArgumentException($"The points of a curve must go from left to right: {points[i]} comes after {points[i - 1]}");
        this.points = points.ToArray();
        slopes = new float[points.Length];
        for (var i = 1; i < points.Length - 1; i++) slopes[i] = Slope(points[i - 1], points[i], points[i + 1]);
        if (points.Length > 1) (slopes[0], slopes[^1]) = (Steepness(points[0], points[1]), Steepness(points[^2], points[^1]));
    }

    public int Count => points.Length;

    public float At(float x)
    {
        if (x <= points[0].X) return points[0].Y;
        if (x >= points[^1].X) return points[^1].Y;
        var next = 1;
        while (points[next].X < x) next++;
        var (from, to) = (points[next - 1], points[next]);
        var width = to.X - from.X;
        var t = (x - from.X) / width;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * from.Y + (t3 - 2 * t2 + t) * width * slopes[next - 1]
            + (3 * t2 - 2 * t3) * to.Y + (t3 - t2) * width * slopes[next];
    }

    /// <summary>Level at every peak, and gentle enough in between that the line does not overshoot.</summary>
    static float Slope(Vector2 before, Vector2 at, Vector2 after)
    {
        var (left, right) = (Steepness(before, at), Steepness(at, after));
        return left * right <= 0 ? 0 : 2 * left * right / (left + right);
    }

    static float Steepness(Vector2 from, Vector2 to) => (to.Y - from.Y) / (to.X - from.X);
}
