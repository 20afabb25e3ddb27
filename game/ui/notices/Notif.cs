using Corvane.UI;

/// <summary>
/// A notice that pops up over something, drifts after it, and fades. It belongs to the <see cref="NotifLayer"/> and is free while its object is inactive.
/// </summary>
public class Notif : Component
{
    const float FadeInTime = 0.2f, GrowTime = 0.4f, FadeOutTime = 0.6f, FirstSize = 0.5f;

    /// <summary>How far a number goes to the side, so that nobody's face is hidden by it.</summary>
    const float Drift = 90;

    /// <summary>Numbers of a burst of hits stand one above the other, and a little aside.</summary>
    static readonly Vector2[] places = [new(8, 0), new(44, -30), new(0, -58), new(52, -84)];

    static int nextPlace;

    public Label label = new()
    {
        Size = new(360, 100), TypeSize = Style.Body, Weight = TypeWeight.Bold, Outline = Style.Ground.WithAlpha(0.9f), OutlineWidth = 5, Opacity = 0,
    };

    public ImageBox iconImage = new() { Position = new(-90, 0), Size = new(44), IsHidden = true };
    public Color critColor = Style.Warm;
    public Color luckyHitColor = Style.Accent;
    public Vector3 startingScale = Vector3.One;

    /// <summary>How far it rises while it is seen.</summary>
    public float rise = 70;

    public bool isActive;
    public Place? target;
    public Vector3 offset;

    readonly Action fadeOut, finish;

    public Notif()
    {
        // Made once, since many notices come and go in a fight.
        finish = OnFinish;
        fadeOut = () => label.FadeTo(0, FadeOutTime).Ease(Ease.InQuad).Then(finish);
    }

    protected Element Element { get; } = new() { Spot = Spot.TopLeft with { Pivot = new(0.5f) } };

    public virtual SceneObject Build() =>
        new SceneObject("Notice", Element, this) { IsActive = false }.With(new SceneObject("text", label).With(new SceneObject("icon", iconImage)));

    /// <summary>Shows a text. The last action is of no use here: it comes along for those who listen to the thing itself.</summary>
    public virtual void Setup(string text, Color color, Place target, Vector3 offset, Image? sprite, float scaleMultiplier, Action? disableAction)
    {
        Appear(text, color, target, offset, sprite);
        Pop(scaleMultiplier);
    }

    /// <summary>Shows what a hit has done. That it killed counts for more than luck, and luck for more than a critical hit.</summary>
    public virtual void Setup(Damage damage, float finalHP, Place target, Vector3 offset)
    {
        var (color, factor) = finalHP == 0 ? (Style.Danger, 1.8f) : damage.luckyHit ? (luckyHitColor, 1.5f) : damage.crit
            ? (critColor, 1.5f) : (Color.White, 1);
        Appear(NumberDisplay.NiceFormat(damage.value), color, target, offset, null);
        var side = SideAwayFromHero(target);
        label.Position = places[nextPlace++ % places.Length] * new Vector2(side, 1);
        Pop(factor, side * Drift);
    }

    /// <summary>1 to the right of the picture, -1 to the left.</summary>
    static float SideAwayFromHero(Place target)
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return 1;
        var view = App.Cameras.Main;
        return view.ToScreen(target.Position).X < view.ToScreen(hero.Place.Position).X ? -1 : 1;
    }

    /// <summary>Frees the notice.</summary>
    public virtual void OnFinish() => Object.IsActive = false;

    protected virtual void SetDefault()
    {
        StopRoutines();
        Place.StopTweens();
        label.Place.StopTweens();
        label.StopTweens();
        Place.LocalScale = startingScale;
        label.Place.LocalPosition = default;
        (label.Position, label.Opacity, label.Color, label.Text) = (default, 0, Color.White, "");
        (isActive, target) = (false, null);
    }

    protected override void OnDisabled() => SetDefault();

    protected override void OnLateFrame()
    {
        if (isActive && target.Exists()) Follow(instant: false);
    }

    protected void Follow(bool instant) => NotifLayer.Instance.SetPosition(Element, target!, offset, instant);

    protected void Appear(string text, Color color, Place target, Vector3 offset, Image? sprite)
    {
        Object.IsActive = true;
        (isActive, this.target, this.offset) = (true, target, offset);
        (label.Text, label.Color) = (text, color);
        (iconImage.Image, iconImage.IsHidden) = (sprite, sprite is null);
        label.FadeTo(1, FadeInTime);
        Follow(instant: true);
    }

    /// <summary>Jumps to its size, swings a little and rises, and then goes.</summary>
    void Pop(float factor, float aside = 0)
    {
        Place.LocalScale = startingScale * FirstSize;
        Grow(factor, GrowTime).Then(fadeOut);
        label.Place.MoveBy(new Vector3(aside, -rise, 0), GrowTime + FadeOutTime).Ease(Ease.OutCubic);
    }

    protected Tween Grow(float factor, float seconds)
    {
        Place.PunchScale(new Vector3(0.4f), 2, vibrato: 2, elasticity: 0.2f).Delay(0.2f);
        return Place.ScaleTo(startingScale * factor, seconds).Ease(Ease.OutBack);
    }
}
