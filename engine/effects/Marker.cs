namespace Corvane.Engine;

/// <summary>
/// A mark on the ground that says where it will hurt. It fills up; when it is full, the blow falls:
/// <c>marker.FillUp(1.2f).Then(Slam)</c>. Sectors and lines begin at the object and go where it looks.
/// Discs of one colour that fill up together are drawn as one area, however they overlap.
/// </summary>
public sealed class Marker : Visual
{
    /// <summary>Above the ground by so much, and what lies on it a little more, or they would flicker.</summary>
    const float Lift = 0.12f, FilledLift = 0.16f, EdgeLift = 0.2f;

    const float EdgeWidth = 0.26f, InnerWidth = 0.1f, InnerInset = EdgeWidth + InnerWidth / 2;
    const float Body = 0.2f, Filled = 0.45f, Edge = 0.95f, Inner = 0.8f;

    /// <summary>How far two may be apart in filling up, and still strike together.</summary>
    const float Together = 0.08f;

    const int Slices = 40, Corners = 144, Bend = 30;

    static readonly RibbonPoint[] line = new RibbonPoint[Corners + 4];
    static readonly Vector2[] path = new Vector2[Corners + 4];

    /// <summary>The discs that belong to the one that is being drawn: where they lie from it, how large they are, and how full.</summary>
    static readonly List<(Vector2 Way, float Reach, float Filled)> others = [];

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

    float Size => Radius * Place.Scale.X;
    Color EdgeColor => Color.WithAlpha(Color.A * Edge);

    /// <summary>A white thread within the edge, which is seen on every ground. Faint marks do without.</summary>
    Color InnerColor => Color.White.WithAlpha(Color.A * Inner);

    bool HasInnerEdge => Color.A > 0.65f;

    /// <summary>Fills it evenly from empty to full.</summary>
    public Tween FillUp(float seconds)
    {
        Fill = 0;
        return this.Glide(1, seconds, m => m.Fill, (m, v) => m.Fill = v).Ease(Ease.Linear);
    }

    public override void Draw(DrawList list)
    {
        if (Size <= 0 || Color.A <= 0) return;
        if (Shape == MarkerShape.Line) DrawLine(list, Size);
        else if (Shape == MarkerShape.Sector && Angle < 360) DrawSector(list, Size);
        else DrawRound(list, Size);
    }

    void DrawRound(DrawList list, float reach)
    {
        FindOthers(reach);
        if (Shape != MarkerShape.Ring) DrawDisc(list, reach, Body, isFilled: false);
        if (Fill > 0) DrawDisc(list, reach * MathF.Min(1, Fill), Filled, isFilled: true);
        Stroke(list, Circle(reach - EdgeWidth / 2), EdgeWidth, EdgeColor);
        if (HasInnerEdge) Stroke(list, Circle(reach - InnerInset), InnerWidth, InnerColor);
    }

    void DrawSector(DrawList list, float reach)
    {
        others.Clear();
        Add(list, SpriteShape.Sector, new Vector2(reach * 2), Body);
        if (Fill > 0) Add(list, SpriteShape.Sector, new Vector2(reach * 2 * MathF.Min(1, Fill)), Filled);
        Stroke(list, Wedge(reach, EdgeWidth / 2), EdgeWidth, EdgeColor);
        if (HasInnerEdge) Stroke(list, Wedge(reach, InnerInset), InnerWidth, InnerColor);
    }

    void DrawLine(DrawList list, float length)
    {
        others.Clear();
        var width = Width * Place.Scale.X;
        var filled = length * MathF.Min(1, Fill);
        Add(list, SpriteShape.Square, new Vector2(width, length), Body, new Vector3(0, 0, length / 2));
        if (Fill > 0) Add(list, SpriteShape.Square, new Vector2(width, filled), Filled, new Vector3(0, 0, filled / 2));
        Stroke(list, Strip(width, length, EdgeWidth / 2), EdgeWidth, EdgeColor);
        if (HasInnerEdge) Stroke(list, Strip(width, length, InnerInset), InnerWidth, InnerColor);
    }

    void Add(DrawList list, SpriteShape shape, Vector2 size, float strength, Vector3 offset = default) =>
        list.Add(new Sprite(Place.Position + Vector3.Transform(offset, Place.Rotation) + new Vector3(0, Lift, 0), size, Color.WithAlpha(Color.A * strength), shape)
        {
            Lies = Place.Rotation,
            Fill = Shape == MarkerShape.Sector ? Angle / 360 : 1,
        });

    void FindOthers(float reach)
    {
        others.Clear();
        if (Shape != MarkerShape.Disc) return;
        var isBefore = true;
        foreach (var other in App.Visuals.Markers)
        {
            if (other == this) isBefore = false;
            else if (other.Shape == MarkerShape.Disc && other.Color == Color && !other.IsHidden && MathF.Abs(other.Fill - Fill) < Together)
            {
                var way = other.Place.Position - Place.Position;
                // Of two in the same place one is enough.
                if (way.LengthSquared() < 0.01f) way.X = isBefore ? 0.1f : -0.1f;
                if (new Vector2(way.X, way.Z).Length() < reach + other.Size) others.Add((new(way.X, way.Z), other.Size, other.Size * MathF.Min(1, other.Fill)));
            }
        }
    }

    /// <summary>
    /// Slice by slice, as far as no other disc is nearer: each point of the common area belongs to the disc in which it lies deepest, and is drawn once.
    /// </summary>
    void DrawDisc(DrawList list, float reach, float strength, bool isFilled)
    {
        var color = Color.WithAlpha(Color.A * strength);
        for (var i = 0; i <= Slices; i++)
        {
            var x = -MathF.Cos(MathF.PI * i / Slices) * reach;
            var to = MathF.Sqrt(MathF.Max(0, reach * reach - x * x));
            var from = -to;
            foreach (var (way, size, filled) in others)
            {
                var otherReach = isFilled ? filled : size;
                var limit = (way.LengthSquared() + reach * reach - otherReach * otherReach) / 2 - way.X * x;
                if (way.Y > 0.001f) to = MathF.Min(to, limit / way.Y);
                else if (way.Y < -0.001f) from = MathF.Max(from, limit / way.Y);
                else if (limit < 0) to = from;
            }
            if (to < from) to = from = (from + to) / 2;
            line[i] = new RibbonPoint(OnGround(new(x, (from + to) / 2), isFilled ? FilledLift : Lift), 0, color) { Across = new(0, 0, MathF.Max(0.001f, (to - from) / 2)) };
        }
        list.AddRibbon(line.AsSpan(0, Slices + 1), isLight: false);
    }

    int Circle(float radius)
    {
        var corners = Math.Clamp((int)(radius * 10), 24, Corners);
        for (var i = 0; i <= corners; i++) path[i] = Direction(i * 360f / corners) * radius;
        return corners + 1;
    }

    int Wedge(float reach, float inset)
    {
        var (half, yaw) = (Angle / 2, Place.Yaw);
        // The sides move inwards as far as the arc does.
        path[0] = path[Bend + 2] = Direction(yaw) * (inset / MathF.Max(0.2f, MathF.Sin(half * MathF.PI / 180)));
        half -= MathF.Asin(MathF.Min(1, inset / reach)) * 180 / MathF.PI;
        for (var i = 0; i <= Bend; i++) path[i + 1] = Direction(yaw - half + half * 2 * i / Bend) * (reach - inset);
        return Bend + 3;
    }

    int Strip(float width, float length, float inset)
    {
        var (half, from, to) = (width / 2 - inset, inset, length - inset);
        var (ahead, aside) = (Direction(Place.Yaw), Direction(Place.Yaw + 90));
        path[0] = path[4] = ahead * from - aside * half;
        path[1] = ahead * to - aside * half;
        path[2] = ahead * to + aside * half;
        path[3] = ahead * from + aside * half;
        return 5;
    }

    /// <summary>Draws the path, where it does not run within another disc of the same area.</summary>
    void Stroke(DrawList list, int count, float width, Color color)
    {
        var length = 0;
        for (var i = 0; i < count; i++)
        {
            if (IsWithinOthers(path[i]))
            {
                list.AddRibbon(line.AsSpan(0, length), isLight: false);
                length = 0;
                continue;
            }
            var way = path[Math.Min(i + 1, count - 1)] - path[Math.Max(i - 1, 0)];
            var side = way.LengthSquared() > 1e-8f ? Vector2.Normalize(new Vector2(way.Y, -way.X)) * width / 2 : default;
            line[length++] = new RibbonPoint(OnGround(path[i], EdgeLift), width, color) { Across = new(side.X, 0, side.Y) };
        }
        list.AddRibbon(line.AsSpan(0, length), isLight: false);
    }

    bool IsWithinOthers(Vector2 point)
    {
        foreach (var (way, size, _) in others)
            if (Vector2.DistanceSquared(point, way) < (size - EdgeWidth) * (size - EdgeWidth)) return true;
        return false;
    }

    Vector3 OnGround(Vector2 point, float lift) => Place.Position + new Vector3(point.X, lift, point.Y);

    static Vector2 Direction(float yaw)
    {
        var way = Turn.Direction(yaw);
        return new Vector2(way.X, way.Z);
    }
}
