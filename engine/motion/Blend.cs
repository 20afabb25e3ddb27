namespace Corvane.Engine;

/// <summary>How values of a kind are mixed and shifted.</summary>
static class Blend<T>
{
    /// <summary>A value between two; the part may leave 0 to 1, for eases that shoot past the end.</summary>
    public static readonly Func<T, T, float, T> Between = (Func<T, T, float, T>)FindBetween();

    /// <summary>A value moved by a way; rotations by degrees about their own axes.</summary>
    public static readonly Func<T, Vector3, T> Forth = (Func<T, Vector3, T>)FindForth();

    /// <summary>Undoes <see cref="Forth"/>.</summary>
    public static readonly Func<T, Vector3, T> Back = (Func<T, Vector3, T>)FindBack();

    static Delegate FindBetween()
    {
        if (typeof(T) == typeof(float)) return (float from, float to, float part) => from + (to - from) * part;
        if (typeof(T) == typeof(Vector2)) return (Vector2 from, Vector2 to, float part) => from + (to - from) * part;
        if (typeof(T) == typeof(Vector3)) return (Vector3 from, Vector3 to, float part) => from + (to - from) * part;
        if (typeof(T) == typeof(Color)) return Color.Lerp;
        if (typeof(T) == typeof(Quaternion)) return Quaternion.Slerp;
        throw new NotSupportedException($"{typeof(T).Name} cannot glide");
    }

    static Delegate FindForth()
    {
        if (typeof(T) == typeof(Vector2)) return (Vector2 value, Vector3 way) => value + new Vector2(way.X, way.Y);
        if (typeof(T) == typeof(Quaternion)) return (Quaternion value, Vector3 way) => value * Turn.Euler(way);
        if (typeof(T) == typeof(Vector3)) return (Vector3 value, Vector3 way) => value + way;
        return new Func<T, Vector3, T>((value, _) => throw new NotSupportedException($"{value} cannot be shifted"));
    }

    static Delegate FindBack()
    {
        if (typeof(T) == typeof(Vector2)) return (Vector2 value, Vector3 way) => value - new Vector2(way.X, way.Y);
        if (typeof(T) == typeof(Quaternion)) return (Quaternion value, Vector3 way) => value * Quaternion.Inverse(Turn.Euler(way));
        if (typeof(T) == typeof(Vector3)) return (Vector3 value, Vector3 way) => value - way;
        return FindForth();
    }
}
