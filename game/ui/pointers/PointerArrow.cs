/// <summary>An arrow that lies on the ground and looks ahead.</summary>
public sealed class PointerArrow : Visual
{
    const float Lift = 0.5f, RimLift = 0.12f;

    static readonly Color rim = Color.Hex("#0E1326");

    /// <summary>
    /// It is drawn at this part of its distance from the camera, and as much smaller: so it looks the same, and no stall or wall stands before it.
    /// </summary>
    const float Nearness = 0.5f;

    /// <summary>How much further ahead it lies when it points away from the camera: there, the hero's own health bar hangs before it.</summary>
    const float ClearOfBar = 4.5f;

    public Color Color { get; set; } = Color.White;
    public float Size { get; set; } = 2.6f;
    public float Opacity { get; set; }

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, Size * Place.Scale.X);

    public override void Draw(DrawList list)
    {
        if (Opacity <= 0) return;
        var view = App.Cameras.Main;
        var (ahead, size) = (Place.Forward with { Y = 0 }, new Vector2(Size * Place.Scale.X * Nearness));
        var away = MathF.Max(0, Vector3.Dot(ahead, Vector3.Normalize(view.Forward with { Y = 0 })));
        var middle = Place.Position + new Vector3(0, Lift, 0) + ahead * (away * away * ClearOfBar);
        // The paths of the base have nearly its colour.
        list.Add(new Sprite(Near(middle), size * 1.7f, rim.WithAlpha(0.55f * Opacity), SpriteShape.Soft) { Lies = Place.Rotation });
        list.Add(new Sprite(Near(middle), size * 1.34f, rim.WithAlpha(Opacity), SpriteShape.Arrow) { Lies = Place.Rotation });
        list.Add(new Sprite(Near(middle + new Vector3(0, RimLift, 0)), size, Color.WithAlpha(Color.A * Opacity), SpriteShape.Arrow) { Lies = Place.Rotation });

        Vector3 Near(Vector3 point) => Vector3.Lerp(view.Position, point, Nearness);
    }

    public Tween FadeTo(float opacity, float seconds) => this.Glide(opacity, seconds, arrow => arrow.Opacity, (arrow, value) => arrow.Opacity = value);
}
