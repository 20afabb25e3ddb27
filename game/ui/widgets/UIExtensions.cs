/// <summary>Small help for elements of the canvas.</summary>
public static class UIExtensions
{
    /// <summary>Brings an element of a scroll view to the middle of its height, as far as the content reaches. Content that is seen whole stays.</summary>
    public static void ScrollToCeneter(this ScrollView scrollRect, Element target) => scrollRect.Centre(target);

    /// <summary>The place of an element on the whole canvas.</summary>
    public static Rect WorldRect(this Element rectTransform) => rectTransform.CanvasArea;

    /// <summary>Whether two elements cover each other somewhere. Those that only touch do not.</summary>
    public static bool Overlaps(this Element a, Element b) => Overlaps(a.WorldRect(), b.WorldRect());

    /// <summary>
    /// The same for rectangles. One that was drawn from right to left or upwards has a negative size, and counts only if inverse ones are allowed.
    /// </summary>
    public static bool Overlaps(this Rect a, Rect b, bool allowInverse = false)
    {
        if (allowInverse) (a, b) = (TurnOut(a), TurnOut(b));
        return a.End.X > b.Start.X && a.Start.X < b.End.X && a.End.Y > b.Start.Y && a.Start.Y < b.End.Y;
    }

    static Rect TurnOut(Rect rect) => new(Vector2.Min(rect.Start, rect.End), Vector2.Abs(rect.Size));
}
