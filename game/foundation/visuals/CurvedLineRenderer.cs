/// <summary>A line without corners, through points that lie against its object.</summary>
public sealed class CurvedLineRenderer : Visual
{
    /// <summary>About so far apart are the points that are put in between.</summary>
    public float segmentSize = 0.5f;

    public float width = 0.3f;
    public Color color = Color.White;

    readonly List<Vector3> points = [];
    RibbonPoint[] ribbon = [];

    public IReadOnlyList<Vector3> Points => points;

    public override (Vector3 Centre, float Radius) Reach =>
        (Place.Position, points.Select(point => point.Length()).DefaultIfEmpty().Max() * Place.Scale.X + width);

    /// <summary>A straight row along X.</summary>
    public void SetPoints(float distanceBetweenPoints, int numberOfPoints)
    {
        points.Clear();
        for (var i = 0; i < numberOfPoints; i++) points.Add(new(i * distanceBetweenPoints, 0, 0));
    }

    /// <summary>Leads the line along some objects that lie beside its own.</summary>
    public void SetPointsFromPositions(IReadOnlyList<Place> transforms, float distanceBetweenPoints, int numberOfPoints, float segmentSize)
    {
        SetPoints(distanceBetweenPoints, numberOfPoints);
        for (var i = 0; i < numberOfPoints; i++) points[i] = transforms[i].LocalPosition - Place.LocalPosition;
        Smooth(segmentSize);
    }

    /// <summary>Rounds the line as it is.</summary>
    public void SetPositions() => Smooth(segmentSize);

    /// <summary>Keeps the heights, and the length of the whole.</summary>
    public void SpacePointsEvenly()
    {
        if (points.Count == 0) return;
        var step = points[^1].X / points.Count;
        for (var i = 0; i < points.Count; i++) points[i] = new(step * i, points[i].Y, 0);
        Smooth(segmentSize);
    }

    public override void Draw(DrawList list)
    {
        if (ribbon.Length < points.Count) ribbon = new RibbonPoint[points.Count];
        for (var i = 0; i < points.Count; i++) ribbon[i] = new RibbonPoint(Place.ToWorld(points[i]), width, color);
        list.AddRibbon(ribbon.AsSpan(0, points.Count), isLight: false);
    }

    void Smooth(float segmentSize)
    {
        var corners = points.ToArray();
        points.Clear();
        for (var i = 0; i < corners.Length; i++)
        {
            points.Add(corners[i]);
            if (i == corners.Length - 1) return;
            var (from, to) = (corners[i], corners[i + 1]);
            var (before, after) = (corners[Math.Max(0, i - 1)], corners[Math.Min(corners.Length - 1, i + 2)]);
            var pieces = segmentSize > 0 ? (int)(Vector3.Distance(from, to) / segmentSize) : 1;
            for (var piece = 1; piece < pieces; piece++) points.Add(Between(before, from, to, after, (float)piece / pieces));
        }
    }

    /// <summary>The curve goes through every corner in the direction from the one before to the one after.</summary>
    static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float part)
    {
        var (square, cube) = (part * part, part * part * part);
        var (leaving, coming) = ((to - before) / (before == from ? 1 : 2), (after - from) / (after == to ? 1 : 2));
        return (2 * cube - 3 * square + 1) * from + (cube - 2 * square + part) * leaving + (3 * square - 2 * cube) * to + (cube - square) * coming;
    }
}
