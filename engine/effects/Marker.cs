namespace Corvane.Engine;

/// <summary>
/// A mark on the ground that says where it will hurt. It fills up; when it is full, the blow falls:
/// <c>marker.FillUp(1.2f).Then(Slam)</c>. Sectors and lines begin at the object and go where it looks.
/// However many overlap, the ground is painted once, and only the edge around all of them is seen, with those inside it that strike sooner.
/// </summary>
public sealed class Marker : Visual
{
    /// <summary>Above the ground by so much, or they would flicker.</summary>
    const float Lift = 0.16f, EdgeLift = 0.2f;

    const float EdgeWidth = 0.26f, InnerWidth = 0.1f, InnerInset = EdgeWidth + InnerWidth / 2;
    const float Body = 0.2f, Filled = 0.45f, FaintEdge = 0.6f, FullEdge = 1, Inner = 0.8f;

    /// <summary>How far two may be apart in filling up, and still strike together.</summary>
    const float Together = 0.08f;

    const int Slices = 40, Corners = 144, Bend = 30, LongestSide = 35;

    static readonly RibbonPoint[] line = new RibbonPoint[Corners + 4];
    static readonly Vector2[] path = new Vector2[Corners + 4];

    /// <summary>Those that lie over a part of the one that is being drawn, and strike no later.</summary>
    static readonly List<Marker> others = [];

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
    bool IsSector => Shape == MarkerShape.Sector && Angle < 360;

    /// <summary>Clearer, the sooner it strikes.</summary>
    Color EdgeColor => Color.WithAlpha(Color.A * (FaintEdge + (FullEdge - FaintEdge) * MathF.Min(1, Fill)));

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
        var reach = Size;
        if (reach <= 0 || Color.A <= 0) return;
        FindOthers();
        if (Shape != MarkerShape.Ring)
        {
            // Danger lies over everything else, and what has filled up over what has not.
            var rank = Color == danger ? 4 : 0;
            if (Fill > 0) AddArea(list, reach * MathF.Min(1, Fill), Filled, rank + 2 + Fill);
            AddArea(list, reach, Body, rank);
        }
        Stroke(list, Outline(reach, EdgeWidth / 2), EdgeWidth, EdgeColor);
        if (HasInnerEdge) Stroke(list, Outline(reach, InnerInset), InnerWidth, InnerColor);
    }

    void AddArea(DrawList list, float reach, float strength, float rank)
    {
        var color = Color.WithAlpha(Color.A * strength);
        var count = Shape == MarkerShape.Line ? Strip() : IsSector ? Fan() : Disc();
        list.AddArea(line.AsSpan(0, count), rank);

        int Strip()
        {
            var (ahead, aside) = (Direction(Place.Yaw) * reach, Direction(Place.Yaw + 90) * (Width * Place.Scale.X / 2));
            (line[0], line[1]) = (Slice(default, aside, color), Slice(ahead, aside, color));
            return 2;
        }

        int Fan()
        {
            for (var i = 0; i <= Bend; i++)
            {
                var half = Direction(Place.Yaw - Angle / 2 + Angle * i / Bend) * (reach / 2);
                line[i] = Slice(half, half, color);
            }
            return Bend + 1;
        }

        int Disc()
        {
            for (var i = 0; i <= Slices; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * i / Slices);
                line[i] = Slice(new(-cos * reach, 0), new(0, MathF.Max(0.001f, sin * reach)), color);
            }
            return Slices + 1;
        }
    }

    RibbonPoint Slice(Vector2 middle, Vector2 half, Color color) => new(OnGround(middle, Lift), 0, color) { Across = new(half.X, 0, half.Y) };

    void FindOthers()
    {
        others.Clear();
        if (Shape == MarkerShape.Ring) return;
        foreach (var other in App.Visuals.Markers)
        {
            if (other == this || other.Shape == MarkerShape.Ring || other.Color != Color || other.IsHidden || other.Fill < Fill - Together) continue;
            var (way, near) = (other.Place.Position - Place.Position, Reach.Radius + other.Reach.Radius);
            if (way.X * way.X + way.Z * way.Z < near * near) others.Add(other);
        }
    }

    /// <summary>Whether a point of the ground lies within it, and not on its edge.</summary>
    bool Covers(Vector2 point)
    {
        var way = point - new Vector2(Place.Position.X, Place.Position.Z);
        var (reach, ahead) = (Size - EdgeWidth, Direction(Place.Yaw));
        if (Shape == MarkerShape.Line)
            return Vector2.Dot(way, ahead) is var far && far > EdgeWidth && far < reach && MathF.Abs(way.X * ahead.Y - way.Y * ahead.X) < Width * Place.Scale.X
                / 2 - EdgeWidth;
        if (way.LengthSquared() >= reach * reach) return false;
        return !IsSector || Vector2.Dot(way, ahead) > way.Length() * MathF.Cos((Angle / 2 - EdgeWidth / reach * 90) * MathF.PI / 180);
    }

    /// <summary>Lays the path of the edge, so far within it, and says how many points it has.</summary>
    int Outline(float reach, float inset) => Shape == MarkerShape.Line ? Strip(Width * Place.Scale.X, reach, inset) : IsSector
        ? Wedge(reach, inset) : Circle(reach - inset);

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
        var corner = Direction(yaw) * (inset / MathF.Max(0.2f, MathF.Sin(half * MathF.PI / 180)));
        half -= MathF.Asin(MathF.Min(1, inset / reach)) * 180 / MathF.PI;
        var count = Side(0, corner, Direction(yaw - half) * (reach - inset));
        for (var i = 0; i <= Bend; i++) path[count++] = Direction(yaw - half + half * 2 * i / Bend) * (reach - inset);
        count = Side(count, path[count - 1], corner);
        path[count++] = corner;
        return count;
    }

    int Strip(float width, float length, float inset)
    {
        var (half, from, to) = (width / 2 - inset, inset, length - inset);
        var (ahead, aside) = (Direction(Place.Yaw), Direction(Place.Yaw + 90) * half);
        var (left, right, farLeft, farRight) = (ahead * from - aside, ahead * from + aside, ahead * to - aside, ahead * to + aside);
        var count = Side(Side(Side(Side(0, left, farLeft), farLeft, farRight), farRight, right), right, left);
        path[count++] = left;
        return count;
    }

    /// <summary>A straight part of the path, up to its end. It has points in between, since others may cover only a piece of it.</summary>
    static int Side(int count, Vector2 from, Vector2 to)
    {
        var steps = Math.Clamp((int)Vector2.Distance(from, to), 1, LongestSide);
        for (var i = 0; i < steps; i++) path[count++] = Vector2.Lerp(from, to, (float)i / steps);
        return count;
    }

    /// <summary>Draws the path, where it does not run within others.</summary>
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
        if (others.Count == 0) return false;
        point += new Vector2(Place.Position.X, Place.Position.Z);
        foreach (var other in others)
            if (other.Covers(point)) return true;
        return false;
    }

    Vector3 OnGround(Vector2 point, float lift) => Place.Position + new Vector3(point.X, lift, point.Y);

    static Vector2 Direction(float yaw)
    {
        var way = Turn.Direction(yaw);
        return new Vector2(way.X, way.Z);
    }
}
