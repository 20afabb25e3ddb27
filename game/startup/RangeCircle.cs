/*
 * Marks a hero's shooting range with a faint disc inside a ring. OnFrame takes the radius from the
 * hero's weapon and fades both colours; Draw then paints the disc from the radius and colour left
 * there, while the ring is a Marker on the same object.
 */
using Corvane.UI;

/// <summary>Shows the local player on the ground how far its hero shoots, while there is somebody to shoot at.</summary>
public sealed class RangeCircle : Visual
{
    const float Height = 0.1f;

    static readonly Color fullColor = Style.Accent.WithAlpha(0.07f), fullColorOutline = Style.Accent.WithAlpha(0.3f);
    static readonly Color emptyColor = fullColor.WithAlpha(0), emptyColorOutline = fullColorOutline.WithAlpha(0);

    public float fadeSmoothing = 6;

    HeroShooting shooting = null!;
    HeroUnit hero = null!;
    Marker outline = null!;
    Color gradient = emptyColor;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, outline.Radius);

    public static SceneObject Build() => new("Range", new Marker { Shape = MarkerShape.Ring, Color = emptyColorOutline }, new RangeCircle());

    public override void Draw(DrawList list)
    {
        // Fading out only ever nears zero, so a disc this faint is left out.
        if (gradient.A > 0.002f)
            list.Add(new Sprite(Place.Position with { Y = Place.Position.Y + Height }, new Vector2(2 * outline.Radius), gradient, SpriteShape.Sector)
                { Lies = Quaternion.Identity });
    }

    protected override void OnCreated()
    {
        // Hero and weapon hang elsewhere below the same parent, so the circle needs that parent
        // before it is created.
        hero = Object.Parent!.GetBelow<HeroUnit>()!;
        shooting = Object.Parent!.GetBelow<HeroShooting>()!;
        outline = Get<Marker>()!;
    }

    protected override void OnFrame()
    {
        outline.Radius = MathF.Truncate(shooting.Range);
        var isFull = shooting.EnemyInRange && !hero.IsDead;
        // A share of the remaining gap: at 60 frames a second 6/60, a tenth. The clamp keeps a
        // frame longer than a sixth of a second from overshooting.
        var part = Math.Clamp(App.Time.Delta * fadeSmoothing, 0, 1);
        gradient = Color.Lerp(gradient, isFull ? fullColor : emptyColor, part);
        outline.Color = Color.Lerp(outline.Color, isFull ? fullColorOutline : emptyColorOutline, part);
    }
}
