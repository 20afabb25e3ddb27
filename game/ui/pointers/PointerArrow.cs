/// <summary>An arrow that lies on the ground and looks ahead.</summary>
public sealed class PointerArrow : Visual
{
    const float Lift = 0.5f, RimLift = 0.12f;

    static readonly Color rim = Color.Hex("#0E1326");

    public Color Color { get; set; } = Color.White;
    public float Size { get; set; } = 2.6f;
    public float Opacity { get; set; }

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, Size * Place.Scale.X);

    public override void Draw(DrawList list)
    {
        if (Opacity <= 0) return;
        var (middle, size) = (Place.Position + new Vector3(0, Lift, 0), new Vector2(Size * Place.Scale.X));
        // The paths of the base have nearly its colour.
        list.Add(new Sprite(middle, size * 1.7f, rim.WithAlpha(0.55f * Opacity), SpriteShape.Soft) { Lies = Place.Rotation });
        list.Add(new Sprite(middle, size * 1.34f, rim.WithAlpha(Opacity), SpriteShape.Arrow) { Lies = Place.Rotation });
        list.Add(new Sprite(middle + new Vector3(0, RimLift, 0), size, Color.WithAlpha(Color.A * Opacity), SpriteShape.Arrow) { Lies = Place.Rotation });
    }

    public Tween FadeTo(float opacity, float seconds) => this.Glide(opacity, seconds, arrow => arrow.Opacity, (arrow, value) => arrow.Opacity = value);
}
