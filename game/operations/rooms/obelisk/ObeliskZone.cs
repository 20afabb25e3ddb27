/*
 * Raises a ruin out of the ground while the hero stands in its rune, and reports this through
 * events that an ObeliskArea listens to. OnFrame adds up the time inside and drives the bar, the
 * ring and the height of the ruin from that one number. Leaving only stops the adding, so the next
 * visit goes on from there. At DefendTime, Finish marks the zone as completed, tells the listeners
 * and switches it off. The glow of the rune runs beside this as a single tween, replaced on
 * entering, leaving and finishing.
 */
using static Corvane.Engine.Shapes;

/// <summary>A rune in which a ruin rises while the hero stands there. It stays as high as it is when the hero goes, and comes no farther.</summary>
public sealed class ObeliskZone : HeroZone
{
    const float Radius = 9.5f, FadeTime = 2;

    /// <summary>
    /// The three bands of light get narrower as they climb: 2.8, 2.6 and 2.4 wide at heights 2.2,
    /// 3.7 and 5.2.
    /// </summary>
    static readonly Model ruin = new Model("Ruin")
    {
        Box(2.6f, 7, 2.6f, 0.2f, 0.7f).At(0, 3.4f, 0).In(Paint.PaleStone), Box(3.4f, 1, 3.4f, 0.2f).At(0, 0.6f, 0).In(Paint.Stone),
        Sphere(0.9f, 10).At(0, 7.6f, 0).In(Paint.VioletLight),
        Enumerable.Range(0, 3).Select(i => Box(2.8f - i * 0.2f, 0.3f, 2.8f - i * 0.2f).At(0, 2.2f + i * 1.5f, 0).In(Paint.VioletLight)),
    }.Merge();

    /// <summary>
    /// Seconds spent inside, summed over all visits and not set back on leaving.
    /// </summary>
    public float elaspedTime;

    /// <summary>How far the ruin rises, and how closely it follows the time.</summary>
    public float ruinMoveUpY = 4, ruinMoveUpSmoothing = 8;

    public Vector3 ruinObjectStartPosition;
    public SceneObject glowZone = null!, ruinObject = null!;
    public SceneObject groundParticles = null!, ruinParticles = null!, zoneCenterParticleGlow = null!;
    public Marker boundaryGraphic = null!, innerRuneGraphic = null!;
    public SoundData? completedSfx;
    public ObeliskUI progressUI = null!;
    public float DefendTime = 12;

    public Action? OnZoneCompleted, OnEnteredZone, OnExitedZone;

    /// <summary>
    /// The tween that now moves the rune's opacity. Whoever starts a new one stops this first, or
    /// two would write the same colour.
    /// </summary>
    Tween fadeRune;

    internal static SceneObject Build()
    {
        var zone = new ObeliskZone
        {
            ruinMoveUpY = 7, boundaryGraphic = new Marker { Radius = Radius, Color = AreaLooks.Call },
            innerRuneGraphic = new Marker { Radius = Radius * 0.6f, Shape = MarkerShape.Ring, Color = Color.Hex("#B46BFF").WithAlpha(0.2f) },
            ruinObject = new SceneObject("Ruin", new Figure(ruin)).At(new(0, -7.4f, 0)),
            glowZone = new SceneObject("Glow", AreaLooks.Glow(Radius, AreaLooks.Call)), completedSfx = App.Definitions.Find<SoundData>("zone_won"),
            groundParticles = AreaLooks.Hidden("Triumph", AreaLooks.Triumph(5, AreaLooks.Done)),
            ruinParticles = AreaLooks.Hidden("Dust", new Particles(new Emitter
            {
                Rate = 16, Life = (0.5f, 1), From = EmitFrom.Rim, Radius = 2, IsOutward = true, Speed = (2, 6), Drag = 2, Gravity = -3, Size = (1, 2.2f),
                Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-60, 60),
                Colors = [Color.White.WithAlpha(0.6f), Color.White.WithAlpha(0)],
            })),
            zoneCenterParticleGlow = AreaLooks.Hidden("Centre", Effects.LootGlow(Color.Hex("#B46BFF"))),
        };
        var built = new SceneObject("Obelisk Zone", new SphereCollider { Radius = Radius, IsTrigger = true }, zone) { Layer = WorldLayers.Zones }.With(
            new SceneObject("Frame", new Figure(AreaLooks.Frame(Radius))), new SceneObject("Boundary", zone.boundaryGraphic).At(new(0, AreaLooks.Lift, 0)),
            new SceneObject("Rune", zone.innerRuneGraphic).At(new(0, AreaLooks.Lift, 0)), zone.ruinObject, zone.glowZone, zone.groundParticles,
            zone.ruinParticles, zone.zoneCenterParticleGlow);
        // The bar hangs itself under the finished object, so it can only be made once that exists.
        zone.progressUI = ObeliskUI.Over(built);
        return built;
    }

    /// <summary>
    /// Kept before any frame moves the ruin, since each height is reckoned from here and not from
    /// where the ruin is at the moment.
    /// </summary>
    protected override void OnCreated() => ruinObjectStartPosition = ruinObject.Place.Position;

    protected override void OnStart() => progressUI.Setup(DefendTime);

    protected override void OnHeroCame()
    {
        OnEnteredZone.Raise();
        zoneCenterParticleGlow.IsActive = glowZone.IsActive = true;
        var ring = boundaryGraphic.Place;
        ring.StopTweens();
        // A hero who comes back during the pulse would otherwise start it from a ring that is
        // still enlarged.
        ring.LocalScale = Vector3.One;
        ring.ScaleTo(1.3f, 0.3f).Then(() => ring.ScaleTo(1, 0.1f));
        PulseRune();
    }

    protected override void OnHeroLeft()
    {
        OnExitedZone.Raise();
        ShowRune(0.2f);
        // The dust needs no line in OnHeroCame, as OnFrame switches it on again while the hero is
        // inside.
        zoneCenterParticleGlow.IsActive = ruinParticles.IsActive = false;
    }

    protected override void OnFrame()
    {
        if (!IsHeroInside || Completed) return;
        elaspedTime += App.Time.Delta;
        progressUI.UpdateTimeBar(elaspedTime);
        boundaryGraphic.Fill = elaspedTime / DefendTime;
        // With 6 of 12 seconds done and a rise of 7, the goal lies 3.5 above the start.
        var height = ruinObjectStartPosition + new Vector3(0, ruinMoveUpY * elaspedTime / DefendTime, 0);
        // Covers a share of the remaining gap in each frame: at 1/60 s that is 8/60, about 13
        // percent. The clamp matters for frames longer than 1/8 s, where the share would pass 1
        // and overshoot.
        ruinObject.Place.Position = Vector3.Lerp(ruinObject.Place.Position, height, Math.Clamp(App.Time.Delta * ruinMoveUpSmoothing, 0, 1));
        ruinParticles.IsActive = true;
        if (elaspedTime >= DefendTime) Finish();
    }

    void Finish()
    {
        // Has to be set before the event is raised, because the obelisk counts the completed zones
        // in its handler.
        Completed = true;
        ruinParticles.IsActive = false;
        OnZoneCompleted.Raise();
        groundParticles.IsActive = true;
        ShowRune(1);
        progressUI.ToggleVisibility(false);
        completedSfx?.PlaySound();
        IsEnabled = false;
        glowZone.Destroy();
    }

    /// <summary>It comes and goes for as long as the hero is there.</summary>
    void PulseRune()
    {
        fadeRune.Stop();
        // Brightens to 0.5 in two seconds, then swings between 0.5 and 0.05. The second tween is
        // stored as well when it starts; otherwise a later Stop would reach only the first one and
        // the swinging would go on.
        fadeRune = FadeRune(0.5f, FadeTime).Ease(Ease.Linear).Then(() => fadeRune = FadeRune(0.05f, FadeTime).Ease(Ease.Linear).BackAndForth());
    }

    void ShowRune(float opacity)
    {
        fadeRune.Stop();
        // Starts from the opacity of the moment, so breaking off a pulse causes no jump.
        fadeRune = FadeRune(opacity, 1);
    }

    /// <summary>
    /// Only the alpha is changed; the rune keeps the colour that Build gave it.
    /// </summary>
    Tween FadeRune(float opacity, float seconds) =>
        innerRuneGraphic.Glide(opacity, seconds, rune => rune.Color.A, (rune, alpha) => rune.Color = rune.Color.WithAlpha(alpha));
}
