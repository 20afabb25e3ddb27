namespace Corvane.Engine;

/// <summary>A rectangle of the screen: its top left corner and its size.</summary>
public readonly record struct Rect(Vector2 Start, Vector2 Size)
{
    public Rect(float x, float y, float width, float height) : this(new Vector2(x, y), new Vector2(width, height)) { }

    public Vector2 End => Start + Size;
    public Vector2 Middle => Start + Size / 2;
    public float Width => Size.X;
    public float Height => Size.Y;

    public bool Contains(Vector2 point) => point.X >= Start.X && point.Y >= Start.Y && point.X <= End.X && point.Y <= End.Y;

    /// <summary>Whether they have more in common than an edge or a point.</summary>
    public bool Overlaps(Rect other)
    {
        var (start, end) = (Vector2.Max(Start, other.Start), Vector2.Min(End, other.End));
        return start.X < end.X && start.Y < end.Y;
    }

    /// <summary>The point of the rectangle that lies nearest.</summary>
    public Vector2 Nearest(Vector2 point) => Vector2.Clamp(point, Start, End);

    public Rect Shrink(float margin) => new(Start + new Vector2(margin), Vector2.Max(Size - new Vector2(2 * margin), default));
}
