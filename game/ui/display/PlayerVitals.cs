/*
 * Shows the face, level and health of the local hero and carries the low health alarm. The
 * constructor hands the main bar and the label to HealthBar, and Follow binds that to each newly
 * initialised hero. OnFrame only reads the main bar and derives from it the trailing bar and the
 * colours, while Flinch answers hits with a jolt of the frame.
 */
using Corvane.UI;

/// <summary>The local hero at a glance: its face, its level, and its health with what the last hit took.</summary>
public sealed class PlayerVitals : UIPanel
{
    /// <summary>Parts of the whole health from which the bar changes its colour.</summary>
    const float Wounded = 0.4f, Dying = 0.15f;

    const float Size = 108;

    static readonly ViewPart Part = new(() => new PlayerVitals().Build(), ViewPart.OverPlay);

    public readonly HealthBar healthBar;

    readonly ImageBox face = new() { Spot = Spot.All };
    readonly Panel frame = new() { Size = new(Size), Corner = Size / 2, Color = Style.Line, LowerColor = Style.Ground, BorderWidth = 4,
        Shadow = Color.Black.WithAlpha(0.3f), ShadowSize = 16, ShadowDrop = 4, ClipsChildren = true, TakesTouch = false };
    readonly TwinBar bars = new();
    /// <summary>
    /// The bar value last handled. It starts below any share of health, so the first frame counts
    /// as a rise and sets the colours.
    /// </summary>
    float shown = -1;

    /// <summary>
    /// Made in the constructor because a field initialiser cannot use another instance field, here
    /// bars.
    /// </summary>
    public PlayerVitals() => healthBar = new HealthBar
    {
        bar = bars.hpBar,
        label = new Label { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold, Outline = Style.Ground.WithAlpha(0.65f), OutlineWidth = 3 },
    };

    SceneObject Build()
    {
        bars.hitBar.Color = Color.Lerp(Style.Danger, Color.White, 0.35f);
        return Screens.Display(this, Spot.TopLeft, new(36, 28), new(500, Size), new Row { Gap = 14, Along = Align.Start },
            new SceneObject("hero", new Element { Size = new(Size) }, new CoversSigns()).With(
                new SceneObject("frame", frame).With(new SceneObject("face", face)),
                new ShipLevelViewController().Build()),
            new SceneObject("health", new Element { Size = new(360, 40) }, healthBar, new CoversSigns()).With(
                bars.Build(new(360, 40)),
                new SceneObject("sign",
                    new ImageBox { Spot = Spot.Left, Position = new(14, 0), Size = new(22), Image = StatIcons.Health, Color = Style.Ground.WithAlpha(0.8f) }),
                new SceneObject("number", healthBar.label!)),
            new SceneObject("alarm", new LowHealthScreenEffect()));
    }

    protected override void OnStart()
    {
        base.OnStart();
        HeroManager.SE_HeroInitialised += Follow;
        HeroUnit.E_TakeHealthDamage += Flinch;
        // A hero initialised before this display has already raised its event.
        if (HeroManager.localHero.OrNone() is { } hero) Follow(hero);
    }

    protected override void OnDestroyed()
    {
        HeroManager.SE_HeroInitialised -= Follow;
        HeroUnit.E_TakeHealthDamage -= Flinch;
    }

    protected override void OnFrame()
    {
        // If the value falls from 0.8 to 0.5 at once, the trailing bar stays at 0.8 for 0.3 s and
        // then shrinks to 0.5 within 0.25 s. A rise moves it along without delay.
        var left = bars.hpBar.Value;
        if (left == shown) return;
        // What a hit took is seen for a moment.
        if (left < shown) bars.hitBar.ValueTo(left, 0.25f).Delay(0.3f);
        else bars.hitBar.ValueTo(left, 0);
        shown = left;
        // The edges belong to the better state: 0.15 is still Warm and 0.4 already Good. From 0.4
        // up the frame keeps the accent colour instead of the bar's. LowHealthScreenEffect has its
        // own constant for the same 15 percent.
        var color = left < Dying ? Style.Danger : left < Wounded ? Style.Warm : Style.Good;
        (bars.hpBar.Color, bars.hpBar.LowerColor, frame.Border) = (Color.Lerp(color, Color.White, 0.2f), color, left < Wounded ? color : Style.Accent);
    }

    void Follow(HeroUnit hero)
    {
        healthBar.Setup(hero);
        face.Image = hero.data.icon;
    }

    void Flinch(HeroUnit hero, bool isLocal, float damage)
    {
        if (!isLocal) return;
        frame.Place.StopTweens();
        // A punch stopped halfway leaves the frame at an odd size, and quick hits would add up.
        frame.Place.LocalScale = Vector3.One;
        frame.Place.PunchScale(new Vector3(-0.14f, -0.14f, 0), 0.3f, 6, 0.6f);
    }
}
