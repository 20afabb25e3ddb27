namespace Corvane.Engine;

/// <summary>A glowing line through points: a laser, a lightning, a way on the ground. A bright core lies in it where <see cref="Core"/> can be seen.</summary>
public sealed class Beam : Visual
{
    static readonly Chance chance = new(1);

    Vector3[] points = [default, Vector3.UnitZ];
    RibbonPoint[] ribbon = new RibbonPoint[2];
    int count = 2;

    public float Width { get; set; } = 0.8f;

    /// <summary>How wide it is at its end; by default as wide as at its beginning.</summary>
    public float? EndWidth { get; set; }

    public Color Color { get; set; } = Color.White;
    public Color Core { get; set; } = Color.Clear;

    /// <summary>The points are in the space of the object, and move with it.</summary>
    public bool IsLocal { get; set; }

    public bool IsLight { get; set; } = true;

    /// <summary>How far the points between the ends jump about, anew in each picture.</summary>
    public float Jitter { get; set; }

    public int Count => count;

    public override (Vector3 Centre, float Radius) Reach
    {
        get
        {
            var (low, high) = (InWorld(0), InWorld(0));
            for (var i = 1; i < count; i++) (low, high) = (Vector3.Min(low, InWorld(i)), Vector3.Max(high, InWorld(i)));
            return ((low + high) / 2, (high - low).Length() / 2 + Width + Jitter);
        }
    }

    public Vector3 this[int index]
    {
        get => points[index];
        set => points[index] = value;
    }

    public void SetPoints(params ReadOnlySpan<Vector3> way)
    {
        if (way.Length > points.Length) points = new Vector3[way.Length * 2];
        if (points.Length > ribbon.Length) ribbon = new RibbonPoint[points.Length];
        way.CopyTo(points);
        count = way.Length;
    }

    /// <summary>A straight line in so many pieces, for one that jitters.</summary>
    public void Span(Vector3 from, Vector3 to, int pieces)
    {
        if (pieces + 1 > points.Length) SetPoints(new Vector3[pieces + 1]);
        count = pieces + 1;
        for (var i = 0; i < count; i++) points[i] = Vector3.Lerp(from, to, (float)i / pieces);
    }

    public override void Draw(DrawList list)
    {
        if (count < 2) return;
        for (var i = 0; i < count; i++)
        {
            var isEnd = i == 0 || i == count - 1;
            var width = Width + ((EndWidth ?? Width) - Width) * i / (count - 1);
            ribbon[i] = new RibbonPoint(isEnd || Jitter == 0 ? InWorld(i) : InWorld(i) + chance.InSphere() * Jitter, width, Color);
        }
        list.AddRibbon(ribbon.AsSpan(0, count), IsLight);
        if (Core.A <= 0) return;
        for (var i = 0; i < count; i++) ribbon[i] = ribbon[i] with { Width = ribbon[i].Width * 0.35f, Color = Core };
        list.AddRibbon(ribbon.AsSpan(0, count), IsLight);
    }

    Vector3 InWorld(int index) => IsLocal ? Place.ToWorld(points[index]) : points[index];
}
