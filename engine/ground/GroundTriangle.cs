namespace Corvane.Engine;

/// <summary>A triangle of walkable ground, its corners counter-clockwise in x and z. A neighbour lies behind each side; -1 is the border.</summary>
struct GroundTriangle
{
    public Vector2 A, B, C;
    public int BehindAB, BehindBC, BehindCA;

    public readonly bool Holds(Vector2 point)
    {
        const float slack = -1e-3f;
        return Outlines.Cross(B - A, point - A) >= slack && Outlines.Cross(C - B, point - B) >= slack && Outlines.Cross(A - C, point - C) >= slack;
    }

    public readonly (Vector2 From, Vector2 To, int Behind) Side(int index) => index switch
    {
        0 => (A, B, BehindAB),
        1 => (B, C, BehindBC),
        _ => (C, A, BehindCA),
    };

    public readonly Vector2 Closest(Vector2 point)
    {
        if (Holds(point)) return point;
        var best = A;
        for (var i = 0; i < 3; i++)
        {
            var (from, to, _) = Side(i);
            var candidate = Outlines.ClosestOnEdge(point, from, to);
            if (Vector2.DistanceSquared(candidate, point) < Vector2.DistanceSquared(best, point)) best = candidate;
        }
        return best;
    }
}
