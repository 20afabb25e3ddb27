namespace Corvane.Engine;

/// <summary>
/// Where an element holds on to its parent: two points of the parent as parts of its size (0, 0 is the top left, 1, 1 the bottom right), and the pivot, a part
/// of the element itself.
/// Between two different points the element stretches with its parent, and its size is what it has beyond that.
/// </summary>
public readonly record struct Spot(Vector2 From, Vector2 To, Vector2 Pivot)
{
    public Spot(float x, float y) : this(new Vector2(x, y), new Vector2(x, y), new Vector2(x, y)) { }

    public static Spot TopLeft => new(0, 0);
    public static Spot Top => new(0.5f, 0);
    public static Spot TopRight => new(1, 0);
    public static Spot Left => new(0, 0.5f);
    public static Spot Middle => new(0.5f, 0.5f);
    public static Spot Right => new(1, 0.5f);
    public static Spot BottomLeft => new(0, 1);
    public static Spot Bottom => new(0.5f, 1);
    public static Spot BottomRight => new(1, 1);

    /// <summary>All of the parent; a size of (-16, -16) leaves 8 free on every side.</summary>
    public static Spot All => new(Vector2.Zero, Vector2.One, new Vector2(0.5f));

    public static Spot TopEdge => Top with { From = Vector2.Zero, To = Vector2.UnitX };
    public static Spot BottomEdge => Bottom with { From = Vector2.UnitY, To = Vector2.One };
    public static Spot LeftEdge => Left with { From = Vector2.Zero, To = Vector2.UnitY };
    public static Spot RightEdge => Right with { From = Vector2.UnitX, To = Vector2.One };
}
