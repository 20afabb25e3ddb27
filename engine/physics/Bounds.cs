namespace Corvane.Engine;

/// <summary>The upright box around something.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Centre => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    internal bool Meets(in Bounds other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X &&
        Min.Y <= other.Max.Y && Max.Y >= other.Min.Y &&
        Min.Z <= other.Max.Z && Max.Z >= other.Min.Z;

    /// <summary>Whether this box touches the other somewhere on its way along a path.</summary>
    internal bool Crosses(in Bounds other, Vector3 path)
    {
        float start = 0, end = 1;
        return Cross(other.Min.X - Max.X, other.Max.X - Min.X, path.X, ref start, ref end)
            && Cross(other.Min.Y - Max.Y, other.Max.Y - Min.Y, path.Y, ref start, ref end)
            && Cross(other.Min.Z - Max.Z, other.Max.Z - Min.Z, path.Z, ref start, ref end);
    }

    /// <summary>Narrows the part of the path in which both overlap along one axis.</summary>
    static bool Cross(float from, float to, float path, ref float start, ref float end)
    {
        if (MathF.Abs(path) < 1e-9f) return from <= 0 && to >= 0;
        var (first, last) = path > 0 ? (from / path, to / path) : (to / path, from / path);
        start = MathF.Max(start, first);
        end = MathF.Min(end, last);
        return start <= end;
    }
}
