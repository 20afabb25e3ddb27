namespace Corvane.Engine;

/// <summary>
/// A mark on the ground that says where it will hurt. It fills up; when it is full, the blow falls:
/// <c>marker.FillUp(1.2f).Then(Slam)</c>. Sectors and lines begin at the object and go where it looks.
/// </summary>
public sealed class Marker : Visual
{
    /// <summary>Above the ground by so much, or the two would flicker.</summary>
    const float Lift = 0.12f;

    /// <summary>The picture of a ring grows thicker with its size; the edge of a wider one is drawn as a line.</summary>
    const float WidestRing = 8, LineWidth = 0.5f;

    static readonly RibbonPoint[] line = new RibbonPoint[73];
    static readonly Color danger = Color.Hex("#FF4D5E");

    public MarkerShape Shape { get; set; } = MarkerShape.Disc;

    /// <summary>Of a disc, ring or sector; for a line, its length.</summary>
    public float Radius { get; set; } = 5;

    /// <summary>Of a line.</summary>
    public float Width { get; set; } = 3;

    /// <summary>Degrees from one side of a sector to the other.</summary>
    public float Angle { get; set; } = 90;

    public Color Color { get; set; } = danger;

    /// <summary>How far it has filled up, from 0 to 1.</summary>
    public float Fill { get; set; }

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, (Radius + Width) * Place.Scale.X);

    /// <summary>Fills it evenly from empty to full.</summary>
    public Tween FillUp(float seconds)
    {
        Fill = 0;
        return this.Glide(1, seconds, m => m.Fill, (m, v) => m.Fill = v).Ease(Ease.Linear);
    }

    public override void Draw(DrawList list)
    {
        var reach = Radius * Place.Scale.X;
        if (reach <= 0 || Color.A <= 0) return;
        if (Shape == MarkerShape.Line) DrawLine(list, reach);
        else DrawRound(list, reach);
    }

    void DrawRound(DrawList list, float reach)
    {
        var part = Shape == MarkerShape.Sector ? Angle / 360 : 1;
        var (body, edge) = Shape == MarkerShape.Sector ? (SpriteShape.Sector, SpriteShape.Arc) : (SpriteShape.Disc, SpriteShape.Ring);
        if (Shape != MarkerShape.Ring) Add(list, body, new Vector2(reach * 2), 0.22f, part);
        if (Fill > 0) Add(list, body, new Vector2(reach * 2 * MathF.Min(1, Fill)), 0.45f, part);
        if (part == 1 && reach > WidestRing) DrawEdge(list, reach);
        else Add(list, edge, new Vector2(reach * 2), 0.95f, part);
        if (Shape != MarkerShape.Sector || Angle >= 360) return;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            Add(list, SpriteShape.Square, new Vector2(reach * 0.04f, reach), 0.95f, 1, Turn.Direction(side * Angle / 2) * reach / 2, side * Angle / 2);
    }

    void DrawEdge(DrawList list, float reach)
    {
        var middle = Place.Position + new Vector3(0, Lift, 0);
        for (var i = 0; i < line.Length; i++)
            line[i] = new RibbonPoint(middle + Turn.Direction(i * 360f / (line.Length - 1)) * (reach - LineWidth / 2), LineWidth, Color.WithAlpha(Color.A * 0.95f));
        list.AddRibbon(line, isLight: false);
    }

    void DrawLine(DrawList list, float length)
    {
        var width = Width * Place.Scale.X;
        var edge = MathF.Min(0.3f, width * 0.12f);
        var filled = length * MathF.Min(1, Fill);
        Add(list, SpriteShape.Square, new Vector2(width, length), 0.22f, 1, new Vector3(0, 0, length / 2));
        if (Fill > 0) Add(list, SpriteShape.Square, new Vector2(width, filled), 0.45f, 1, new Vector3(0, 0, filled / 2));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            Add(list, SpriteShape.Square, new Vector2(edge, length), 0.95f, 1, new Vector3(side * (width - edge) / 2, 0, length / 2));
    }

    void Add(DrawList list, SpriteShape shape, Vector2 size, float strength, float fill, Vector3 offset = default, float angle = 0) =>
        list.Add(new Sprite(Place.Position + Vector3.Transform(offset, Place.Rotation) + new Vector3(0, Lift, 0), size, Color.WithAlpha(Color.A * strength), shape)
        {
            Lies = Place.Rotation,
            Angle = angle,
            Fill = fill,
        });
}
