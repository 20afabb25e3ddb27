/*
 * Pushes everything near the hero away once, then raises a dome that deflects shots until its time
 * is up. Perform does the blast, switches on the trigger sphere and the visible dome together, and
 * schedules End. While the sphere is on, OnContactEnter turns shots outwards. Lower switches both
 * off and serves a new cast, the end of the time and the disabling of the ability alike. OnCreated
 * has to run before any of these, since it finds the collider and the dome.
 */
using static Corvane.Engine.Shapes;

/// <summary>A shield of fire blasts everything away from the hero, and turns the shots of enemies away for as long as it stands.</summary>
public sealed class FireShield : Ability
{
    /// <summary>
    /// BlastRadius serves both the look of the burst and its push; Size serves both the trigger
    /// sphere and the final scale of the dome.
    /// </summary>
    const float BlastRadius = 10, Size = 4;

    /// <summary>Shots may come many at once; their sound does not.</summary>
    const float SecondsBetweenSounds = 0.1f;

    static readonly Vector3 middle = new(0, 2.4f, 0);
    static readonly Color fire = Color.Hex("#FF8A2B");

    /// <summary>
    /// A sphere of radius 1, so that scaling it to Size makes it match the collider. It sits at the
    /// same middle as the collider and starts inactive, as the collider starts disabled.
    /// </summary>
    static readonly Template dome = new("Fire Shield Dome", () => new SceneObject("Dome",
        new Figure(new Model("Dome") { Sphere(1, 20).In(new Surface(fire) { Glow = fire.Times(0.5f), Rim = Color.Hex("#FFF0A8") }) })
            { Opacity = 0.22f, CastsShadow = false },
        new Particles(
            new Emitter { Rate = 46, Life = (0.35f, 0.7f), From = EmitFrom.Rim, Radius = 1, Middle = new(0, -0.5f, 0), Speed = (0.6f, 1.4f),
                Size = (0.1f, 0.22f),
                Sizes = [0.4f, 1, 0], Shape = SpriteShape.Disc, IsLocal = true,
                Colors = [Color.Hex("#FFF3C4").Times(1.2f), fire.Times(1.2f), Color.Hex("#E0401F")] },
            new Emitter { Rate = 3, Life = 0.7f, Middle = new(0, -0.56f, 0), Size = (2, 2.4f), Sizes = [0.5f, 1], Shape = SpriteShape.Ring, IsFlat = true,
                IsLocal = true,
                Colors = [fire.Times(1.3f), fire.WithAlpha(0)] }))
    { IsActive = false }.At(middle));

    static readonly Template burst =
        new("Fire Shield Burst", () => new SceneObject("Burst", ZoneTemplates.Burst(BlastRadius, fire, SpriteShape.Disc).AndEnd()));
    static readonly Template spark = new("Fire Shield Spark", () => new SceneObject("Spark", Effects.ImpactSparks(fire).AndEnd()));

    public static readonly Template Template = new("Fire Shield", () => new SceneObject("Fire Shield",
        new FireShield { releaseSFX = Sound("shield_up"), finishSFX = Sound("shield_down"), deflectSFX = Sound("deflect"),
            animationData = AbilityMoves.Spread },
        new SphereCollider { Radius = Size, Centre = middle, IsTrigger = true, IsEnabled = false })
    { Layer = WorldLayers.LocalHero }.With(dome.Build()));

    /// <summary>Seconds that it stands, and what items add to them.</summary>
    public int Duration = 8, durationAlterations;

    /// <summary>Kept for what items write here. No hit asks for shield or armour, so nothing comes of it.</summary>
    public float ShieldMultiplier = 1.5f, attributeShieldMultiplier, ArmourMultiplier = 2, attributeArmourdMultiplier;

    public float deflectForce = 10;
    public SoundData? deflectSFX;

    SphereCollider sphereCollider = null!;
    Place shield = null!;
    double silentUntil;

    protected override void OnCreated()
    {
        sphereCollider = Get<SphereCollider>()!;
        // Relies on the dome being the first child; another child put before it in the template
        // would be shown and scaled instead.
        shield = Object.Children[0].Place;
    }

    protected override void Perform(string dataPacket)
    {
        // Drops an End still waiting from an earlier cast. Without this, a shield cast again after
        // 5 of its 8 seconds would fall 3 seconds later.
        StopRoutines();
        Lower();
        burst.Create(Place.Position);
        BlastAway(Place.Position, BlastRadius, RollHit());
        sphereCollider.IsEnabled = shield.Object.IsActive = true;
        // A growth still running from an earlier cast would go on writing the scale against the
        // new one.
        shield.StopTweens();
        shield.LocalScale = Vector3.Zero;
        // OutBack swells a little past Size and settles on it. The collider has its full radius
        // from the start.
        shield.ScaleTo(Size, 0.2f).Ease(Ease.OutBack);
        this.PerformActionAfterDelay(End, Duration + durationAlterations);
    }

    protected override void OnContactEnter(Collider other)
    {
        // Passes over what is no projectile, shots that have already hit something, and shots
        // meant for enemies, which are the hero's side's own.
        if (other.Get<Projectile>() is not { hasCollided: false } shot || shot.Damage.damageTarget == DamageTarget.ENEMY) return;
        var way = shot.Place.Position - Place.Position - middle;
        // A shot right at the middle has no direction, and normalising a zero vector gives NaN, so
        // Deflect gets a zero vector then.
        shot.Deflect(way.Length() > 1e-5f ? Vector3.Normalize(way) : default, deflectForce);
        spark.Create(shot.Place.Position);
        // Every deflected shot sparks, but sounds keep their distance: shots at 0, 0.05 and 0.12
        // seconds sound at the first and the third only.
        if (App.Time.Now < silentUntil) return;
        silentUntil = App.Time.Now + SecondsBetweenSounds;
        deflectSFX?.PlaySound(shot.Place.Position);
    }

    /// <summary>
    /// Lowers the shield without the finishing sound, which belongs to End alone.
    /// </summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        Lower();
    }

    void End()
    {
        Lower();
        finishSFX?.PlaySound(Place.Position);
    }

    void Lower() => sphereCollider.IsEnabled = shield.Object.IsActive = false;
}
