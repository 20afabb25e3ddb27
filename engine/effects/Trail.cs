namespace Corvane.Engine;

/// <summary>The glowing way that an object has just come. It begins anew each time the object becomes active.</summary>
public sealed class Trail : Visual
{
    const int MostPoints = 64;

    readonly (Vector3 Position, double Time)[] points = new (Vector3, double)[MostPoints];
    readonly RibbonPoint[] ribbon = new RibbonPoint[MostPoints + 1];
    int newest;
    int count;

    /// <summary>How long the trail stays behind the object.</summary>
    public float Seconds { get; set; } = 0.25f;

    public float Width { get; set; } = 0.6f;
    public Color Color { get; set; } = Color.White;

    /// <summary>The colour that it fades to at its end.</summary>
    public Color End { get; set; } = Color.Clear;

    public bool IsLight { get; set; } = true;

    public override (Vector3 Centre, float Radius) Reach
    {
        get
        {
            var (low, high) = (Place.Position, Place.Position);
            for (var i = 0; i < count; i++) (low, high) = (Vector3.Min(low, At(i).Position), Vector3.Max(high, At(i).Position));
            return ((low + high) / 2, (high - low).Length() / 2 + Width);
        }
    }

    /// <summary>Forgets the way so far: after a teleport.</summary>
    public void Clear() => count = 0;

    public override void Draw(DrawList list)
    {
        var now = App.Time.Now;
        var length = 0;
        ribbon[length++] = new RibbonPoint(Place.Position, Width, Color);
        for (var i = 0; i < count; i++)
        {
            var (position, time) = At(i);
            var part = MathF.Min(1, (float)(now - time) / Seconds);
            ribbon[length++] = new RibbonPoint(position, Width * (1 - part), Color.Lerp(Color, End, part));
            if (part == 1) break;
        }
        list.AddRibbon(ribbon.AsSpan(0, length), IsLight);
    }

    protected override void OnEnabled() => Clear();

    protected override void OnLateFrame()
    {
        var now = App.Time.Now;
        while (count > 0 && now - At(count - 1).Time > Seconds + 0.1f) count--;
        // A trail that would be longer than its memory keeps every so many moments only.
        if (count > 0 && now - At(0).Time < Seconds / (MostPoints - 1)) return;
        newest = (newest + 1) % MostPoints;
        points[newest] = (Place.Position, now);
        count = Math.Min(count + 1, MostPoints);
    }

    (Vector3 Position, double Time) At(int age) => points[(newest - age + MostPoints) % MostPoints];
}
