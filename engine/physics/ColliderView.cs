namespace Corvane.Engine;

/// <summary>
/// Shows the colliders around its object as lines, for whoever builds a thing or wonders why something was hit:
/// solid ones green, zones blue, shots orange, and grey what nothing can hit at the moment.
/// </summary>
public sealed class ColliderView : Visual
{
    const int Corners = 24;
    const float Width = 0.08f;

    static readonly Color solid = Color.Hex("#4CE0A0");
    static readonly Color zone = Color.Hex("#3FA9FF");
    static readonly Color shot = Color.Hex("#FF9F43");
    static readonly Color spared = Color.Hex("#9AA6CF");

    readonly List<Collider> near = [];

    /// <summary>How far around the object it looks.</summary>
    public float Radius { get; set; } = 100;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, Radius);

    public override void Draw(DrawList list)
    {
        near.Clear();
        App.Physics.Refresh();
        App.Physics.Gather(Form.Sphere(Place.Position, Radius).Bounds, default, near);
        foreach (var collider in near)
        {
            var color = collider.IsSpared ? spared : collider.IsShot ? shot : collider.IsTrigger ? zone : solid;
            var form = collider.Form;
            var right = Vector3.Transform(Vector3.UnitX, form.Rotation);
            var up = Vector3.Transform(Vector3.UnitY, form.Rotation);
            var forward = Vector3.Transform(Vector3.UnitZ, form.Rotation);
            if (form.Radius > 0) DrawRound(list, form, right, up, forward, color);
            else DrawBox(list, form.Centre, right * form.Half.X, up * form.Half.Y, forward * form.Half.Z, color);
        }
    }

    static void DrawRound(DrawList list, in Form form, Vector3 right, Vector3 up, Vector3 forward, Color color)
    {
        var arm = up * form.Half.Y;
        DrawLoop(list, form.Centre, right * form.Radius, up * form.Radius, arm, color);
        DrawLoop(list, form.Centre, forward * form.Radius, up * form.Radius, arm, color);
        DrawLoop(list, form.Centre + arm, right * form.Radius, forward * form.Radius, default, color);
        if (arm != default) DrawLoop(list, form.Centre - arm, right * form.Radius, forward * form.Radius, default, color);
    }

    /// <summary>A circle whose two halves are drawn apart by an arm.</summary>
    static void DrawLoop(DrawList list, Vector3 centre, Vector3 side, Vector3 top, Vector3 arm, Color color)
    {
        Span<RibbonPoint> points = stackalloc RibbonPoint[Corners + 2];
        for (var i = 0; i < points.Length - 1; i++)
        {
            var isUpper = i <= Corners / 2;
            var (height, width) = MathF.SinCos(MathF.Tau * (isUpper ? i : i - 1) / Corners);
            points[i] = new RibbonPoint(centre + side * width + top * height + (isUpper ? arm : -arm), Width, color);
        }
        points[^1] = points[0];
        list.AddRibbon(points);
    }

    static void DrawBox(DrawList list, Vector3 centre, Vector3 right, Vector3 up, Vector3 forward, Color color)
    {
        Span<Vector3> corners = [right + forward, right - forward, -right - forward, -right + forward];
        for (var i = 0; i < 4; i++)
        {
            Vector3 from = centre + corners[i], to = centre + corners[(i + 1) % 4];
            DrawLine(list, from - up, to - up, color);
            DrawLine(list, from + up, to + up, color);
            DrawLine(list, from - up, from + up, color);
        }
    }

    static void DrawLine(DrawList list, Vector3 from, Vector3 to, Color color) =>
        list.AddRibbon([new(from, Width, color), new(to, Width, color)]);
}
