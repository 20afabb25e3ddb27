/// <summary>Vectors without or with another one of their numbers, and the nearest points on straight lines.</summary>
public static class VectorExtensionMethods
{
    /// <summary>Shorter than this it has no direction.</summary>
    const float Shortest = 1e-5f;

    public static Vector2 xy(this Vector3 v) => new(v.X, v.Y);
    public static Vector2 xz(this Vector3 v) => new(v.X, v.Z);

    public static Vector3 WithX(this Vector3 v, float x) => v with { X = x };
    public static Vector3 WithY(this Vector3 v, float y) => v with { Y = y };
    public static Vector3 WithZ(this Vector3 v, float z) => v with { Z = z };
    public static Vector2 WithX(this Vector2 v, float x) => v with { X = x };
    public static Vector2 WithY(this Vector2 v, float y) => v with { Y = y };
    public static Vector3 WithZ(this Vector2 v, float z) => new(v, z);

    /// <summary>The middle of many points; of none, that of the world.</summary>
    public static Vector3 CenterOfVectors(this IReadOnlyCollection<Vector3>? vectors) =>
        vectors is { Count: > 0 } ? vectors.Aggregate((sum, vector) => sum + vector) / vectors.Count : default;

    /// <summary>On the axis through the middle of the world.</summary>
    public static Vector3 NearestPointOnAxis(this Vector3 axisDirection, Vector3 point, bool isNormalized = false)
    {
        var way = isNormalized ? axisDirection : Normalize(axisDirection);
        return way * Vector3.Dot(point, way);
    }

    public static Vector3 NearestPointOnLine(this Vector3 lineDirection, Vector3 point, Vector3 pointOnLine, bool isNormalized = false) =>
        pointOnLine + lineDirection.NearestPointOnAxis(point - pointOnLine, isNormalized);

    static Vector3 Normalize(Vector3 way) => way.Length() <= Shortest ? default : Vector3.Normalize(way);
}
