/*
 * Builds a picture as a list of closed contours and replays it as an outline at the wanted size.
 * The public methods turn their numbers into points, add contours and return the same icon, so
 * calls chain. Only direction tells filling from cutting: filled contours run clockwise on the
 * screen, cut ones the other way. MaskAtlas keeps the mask it draws for a size until it is
 * cleared, so shapes must be added before the first painting.
 */
namespace Corvane.Engine;

/// <summary>
/// A small picture drawn in code, on a square of 24 by 24 with y downwards: <c>new Icon().Ring(12, 12, 9, 2).Line(2, 12, 7, 12, 12)</c>. It is sharp at every
/// size.
/// </summary>
public sealed class Icon : Image
{
    const float Grid = 24;
    static int numbers;

    readonly List<Vector2[]> contours = [];

    /// <summary>
    /// Part of the key under which MaskAtlas keeps masks, so no two icons may share it; the
    /// interlocked count holds also across threads.
    /// </summary>
    internal int Number { get; } = Interlocked.Increment(ref numbers);

    public Icon Shape(params ReadOnlySpan<float> coordinates)
    {
        contours.Add(Turned(Points(coordinates), clockwise: true));
        return this;
    }

    /// <summary>Takes a shape away from what lies below it.</summary>
    public Icon Cut(params ReadOnlySpan<float> coordinates)
    {
        contours.Add(Turned(Points(coordinates), clockwise: false));
        return this;
    }

    public Icon Disc(float x, float y, float radius) => Add(Arc(new Vector2(x, y), radius, 0, 360), clockwise: true);

    public Icon CutDisc(float x, float y, float radius) => Add(Arc(new Vector2(x, y), radius, 0, 360), clockwise: false);

    /// <summary>
    /// The radius runs to the middle of the band: 9 with a width of 2 is a disc of 10 with a hole
    /// of 8.
    /// </summary>
    public Icon Ring(float x, float y, float radius, float width) => Disc(x, y, radius + width / 2).CutDisc(x, y, radius - width / 2);

    public Icon Box(float x, float y, float width, float height, float corner = 0)
    {
        var (min, max) = (new Vector2(x + corner, y + corner), new Vector2(x + width - corner, y + height - corner));
        // The arcs go round from the bottom right corner, and the straight sides arise where one
        // arc's end joins the next one's start.
        return Add([.. Arc(max, corner, 0, 90), .. Arc(new Vector2(min.X, max.Y), corner, 90, 90), .. Arc(min, corner, 180, 90),
            .. Arc(new Vector2(max.X, min.Y), corner, 270, 90)], clockwise: true);
    }

    /// <summary>A line with round ends and corners through some points.</summary>
    public Icon Line(float width, params ReadOnlySpan<float> coordinates)
    {
        var points = Points(coordinates);
        for (var i = 1; i < points.Length; i++) AddStroke(points[i - 1], points[i], width / 2);
        return this;
    }

    /// <summary>A part of a ring, from an angle (0 is right, 90 down) over a number of degrees.</summary>
    public Icon Bow(float x, float y, float radius, float width, float from, float degrees)
    {
        var points = Arc(new Vector2(x, y), radius, from, degrees);
        for (var i = 1; i < points.Length; i++) AddStroke(points[i - 1], points[i], width / 2);
        return this;
    }

    internal void Draw(Outline outline, float size)
    {
        foreach (var contour in contours)
        {
            // Starting at the last point closes the contour, as the loop ends there again; a
            // contour therefore needs at least one point.
            outline.MoveTo(contour[^1] * size / Grid);
            foreach (var point in contour) outline.LineTo(point * size / Grid);
        }
    }

    internal override void Paint(Painter painter, Rect area, Color color) => painter.Icon(this, area, color);

    Icon Add(Vector2[] points, bool clockwise)
    {
        contours.Add(Turned(points, clockwise));
        return this;
    }

    void AddStroke(Vector2 from, Vector2 to, float half)
    {
        // For a line to the right the angle is 0: one half circle runs from -90 to 90 around its
        // end, the other from 90 to 270 around its start.
        var angle = MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI;
        Add([.. Arc(to, half, angle - 90, 180), .. Arc(from, half, angle + 90, 180)], clockwise: true);
    }

    static Vector2[] Points(ReadOnlySpan<float> coordinates)
    {
        var points = new Vector2[coordinates.Length / 2];
        for (var i = 0; i < points.Length; i++) points[i] = new Vector2(coordinates[2 * i], coordinates[2 * i + 1]);
        return points;
    }

    static Vector2[] Arc(Vector2 centre, float radius, float from, float degrees)
    {
        // Steps are about 8 degrees, so 360 gives 46 points. At least two keep the division below
        // from being by zero.
        var points = new Vector2[Math.Max(2, (int)(degrees / 8) + 1)];
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((from + degrees * i / (points.Length - 1)) * MathF.PI / 180);
            points[i] = centre + new Vector2(cos, sin) * radius;
        }
        return points;
    }

    static Vector2[] Turned(Vector2[] points, bool clockwise)
    {
        var area = 0f;
        for (var i = 0; i < points.Length; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % points.Length]);
            area += a.X * b.Y - b.X * a.Y;
        }
        // The sum is positive for clockwise points, since y points down: (0, 0), (1, 0), (1, 1)
        // gives 1.
        if (area > 0 != clockwise) Array.Reverse(points);
        return points;
    }
}
