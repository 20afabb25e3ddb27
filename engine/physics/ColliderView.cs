namespace Corvane.Engine;

/// <summary>
/// Shows the colliders around its object as lines, for whoever builds a thing or wonders why something was hit:
/// solid ones green, zones blue, shots orange, and grey what nothing can hit at the moment.
/// </summary>
public sealed class ColliderView : Visual
{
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
            if (form.Radius > 0) list.AddCapsule(form.Centre, form.Radius, right, up, forward, up * form.Half.Y, color);
            else DrawBox(list, form.Centre, right * form.Half.X, up * form.Half.Y, forward * form.Half.Z, color);
        }
    }

    static void DrawBox(DrawList list, Vector3 centre, Vector3 right, Vector3 up, Vector3 forward, Color color)
    {
        Span<Vector3> corners = [right + forward, right - forward, -right - forward, -right + forward];
        for (var i = 0; i < 4; i++)
        {
            Vector3 from = centre + corners[i], to = centre + corners[(i + 1) % 4];
            list.AddLine(from - up, to - up, color);
            list.AddLine(from + up, to + up, color);
            list.AddLine(from - up, from + up, color);
        }
    }
}
