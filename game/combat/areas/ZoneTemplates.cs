/*
 * Builds enemy ground zones, a floating electric ball and one-shot bursts as scene objects. Zone
 * joins an AreaDamage, a sphere trigger, particles and a ground patch; Blast joins only particles
 * and a sound, so it hurts nobody by itself. Each Template holds a function that makes new parts,
 * while colours, surfaces and the ball's model are static. A zone ignores whoever enters until its
 * AreaDamage is made active, as Initialise does, which also sets the damage and starts the
 * timeout.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>
/// Zones that lie on the ground for some seconds, and the blasts that are seen where something bursts. Both end themselves. Enemies leave them; who else does
/// sets the mask.
/// </summary>
static class ZoneTemplates
{
    const float Radius = 4.5f;
    const float Seconds = 6;
    /// <summary>
    /// Goes both to the look and to Zone in AcidPool. Three times as large, the pool reaches 4.8, a
    /// little more than Radius.
    /// </summary>
    const float AcidRadius = 1.6f;

    /// <summary>Of a ball of lightning over the ground, where a ring says how near one may come.</summary>
    public const float OrbHeight = 1.8f;

    /// <summary>
    /// Static initialisers run from top to bottom, so the colours must stay above what reads them
    /// at once: core, cage and the zones that take ice as an argument. A colour inside a lambda, as
    /// orange in fireBlast, is read only when that runs.
    /// </summary>
    static readonly Color orange = Color.Hex("#FF7A33");
    static readonly Color ice = Color.Hex("#7FE3FF");
    static readonly Color green = Color.Hex("#8BE04E");
    static readonly Color electric = Color.Hex("#4FC8FF");

    static readonly Surface core = new(Color.Hex("#2E8BFF")) { Glow = electric.Times(0.3f), Rim = Color.White, Outline = Color.Hex("#1450B8"),
        OutlineWidth = 0.08f };
    static readonly Surface cage = new(Color.White) { Glow = electric.Times(0.8f), Outline = Color.Hex("#1450B8"), OutlineWidth = 0.06f };

    static readonly Model ball = new("Ball") { Sphere(1).In(core), Ring(1.5f, 0.3f, 0.84f).Turned(0, 0, 24).In(cage),
        Ring(1.5f, 0.3f, 0.84f).Turned(90, 0, 0).In(cage) };

    /// <summary>
    /// With a damage of 10, entering costs 10, and staying costs 2 more every 0.2 seconds. The
    /// status is given on entry only, and Initialise replaces the one set here with its caller's.
    /// </summary>
    static readonly Template fireZone = Zone("Fire Zone", () => new AreaDamage { status = UnitStatus.BURNED, damageOnStay = true }, () => Effects.Fire(Radius),
        Color.Hex("#3A1A14"), ZoneCues.Fire);
    /// <summary>
    /// Hits once on entry and then only slows. As speedDuration stays 0, the -0.5 is taken back
    /// when the target leaves or the zone ends.
    /// </summary>
    static readonly Template frostZone = Zone("Frost Zone", () => new AreaDamage { slowOnStay = true, speedMultiplier = -0.5f }, () => Effects.Frost(Radius),
        ice, ZoneCues.Frost);
    static readonly Template poisonZone = Zone("Poison Zone", () => new AreaDamage { status = UnitStatus.POISONED, damageOnStay = true },
        () => Effects.Poison(Radius),
        Color.Hex("#4E8F2A"), ZoneCues.Poison);

    /// <summary>What a thrown acid bomb leaves. Whoever throws it makes it three times as large.</summary>
    public static readonly Template AcidPool = Zone("Acid Pool", () => new AreaDamage { damageOnStay = true }, () => Effects.Poison(AcidRadius),
        Color.Hex("#6FBF1F"),
        ZoneCues.PoisonBlast, AcidRadius, seconds: 4);

    static readonly Template fireBlast = Blast("Fire Blast", () => Effects.Explosion(7, orange), HitCues.Explosion);
    static readonly Template frostBlast = Blast("Frost Blast", () => Burst(7, ice, SpriteShape.Star), ZoneCues.FrostBlast);
    static readonly Template poisonBlast = Blast("Poison Blast", () => Burst(7, green, SpriteShape.Disc), ZoneCues.PoisonBlast);

    /// <summary>
    /// Electric blue is otherwise the player's colour, so this takes EnemyBurst and its red rim.
    /// ElectricBall creates it where it bursts.
    /// </summary>
    public static readonly Template ElectricBurst = Blast("Electric Burst", () => EnemyBurst(5, electric, SpriteShape.Star), ZoneCues.ElectricBlast);

    /// <summary>
    /// With a timeout of 0 the ball waits until something sets it off, so its hum loops and its
    /// glow is a single particle with a life of 600 seconds. The marker hangs OrbHeight below the
    /// middle, which puts it on the ground only if the ball is placed at that height. Its ring of
    /// 1.9 is wider than the trigger of 1.3.
    /// </summary>
    public static readonly Template ElectricBall = new("Electric Ball", () => new SceneObject("Electric Ball",
        new ElectricBall { damageTarget = DamageTarget.PLAYER, status = UnitStatus.STUNNED, statusEffectTime = 1, timeoutInSeconds = 0 },
        new SphereCollider { Radius = 1.3f, IsTrigger = true },
        new Figure(ball),
        new SoundSource { Cue = ZoneCues.Hum, IsLooping = true, SpatialBlend = 1, MaxDistance = 40, PlaysAtOnce = true },
        new Particles(
            new Emitter { Burst = 1, Life = 600, Size = 7, Colors = [electric.WithAlpha(0.22f)], IsLocal = true, IsLight = true },
            new Emitter { Rate = 26, Life = (0.08f, 0.18f), From = EmitFrom.Ball, Radius = 1.1f, IsOutward = true, Speed = (8, 18), Size = (0.2f, 0.4f),
                Streak = 0.07f,
                Colors = [Color.White.Times(1.6f), electric.Times(1.4f)] }))
    { Layer = WorldLayers.Zones }.With(
        new SceneObject("Below", new Marker { Shape = MarkerShape.Ring, Radius = 1.9f }).At(new(0, -OrbHeight, 0))));

    /// <summary>
    /// Takes functions, not finished parts, so that each zone has its own AreaDamage with its own
    /// list of who is inside. The radius reaches only the trigger and the patch; the look gets its
    /// own from the caller, so change both together.
    /// </summary>
    static Template Zone(string name, Func<AreaDamage> zone, Func<Particles> look, Color ground, Cue sound, float radius = Radius, float seconds = Seconds) =>
        new(name, () =>
    {
        var area = zone();
        // Set after the factory has run, so these three values win over whatever it chose.
        area.damageTarget = DamageTarget.PLAYER;
        area.allowMultipleTriggers = true;
        area.timeoutInSeconds = seconds;
        var particles = look().AndEnd();
        // The emitters get the same seconds as the timeout and the patch. At its timeout
        // AreaDamage only goes inactive and removes nothing, so a longer look would show a zone
        // that no longer hurts.
        foreach (var emitter in particles.Emitters) emitter.Length = seconds;
        return new SceneObject(name, area, new SphereCollider { Radius = radius, IsTrigger = true }, particles) { Layer = WorldLayers.Zones }.With(
            new SceneObject("Ground", Patch(ground, radius, seconds, Style.Danger), new SoundSource { Cue = sound, SpatialBlend = 1, PlaysAtOnce = true }));
    });

    /// <summary>Something that is seen and heard once.</summary>
    public static Template Blast(string name, Func<Particles> look, Cue sound) =>
        new(name, () => new SceneObject(name, look().AndEnd(), new SoundSource { Cue = sound, SpatialBlend = 1, PlaysAtOnce = true }));

    /// <summary>What a zone has made of the ground, as wide as it hurts. The rim says whose it is.</summary>
    public static Particles Patch(Color color, float radius, float seconds, Color? rim = null) => new(
        new Emitter { Burst = 1, Life = seconds + 0.6f, Middle = new(0, 0.08f, 0), Size = radius * 2, Sizes = [0.6f, 1, 1, 1, 1, 1, 1, 1],
            Shape = SpriteShape.Disc,
            IsFlat = true, Colors = [color.WithAlpha(0.6f), color.WithAlpha(0.55f), color.WithAlpha(0.5f), color.WithAlpha(0.5f), color.WithAlpha(0)] },
        new Emitter { Burst = 1, Life = seconds + 0.6f, Middle = new(0, 0.1f, 0), Size = radius * 2, Sizes = [0.6f, 1, 1, 1, 1, 1, 1, 1],
            Shape = SpriteShape.Ring,
            IsFlat = true, Colors = Rim(rim ?? color) });

    /// <summary>
    /// Five steps like those of the disc in Patch, the last with alpha 0, so that rim and disc fade
    /// out together.
    /// </summary>
    static Color[] Rim(Color color) => [color.Times(1.3f), color.Times(1.2f), color.Times(1.2f), color.Times(1.2f), color.WithAlpha(0)];

    /// <summary>A burst without fire: light, a wave over the ground, and pieces of what it is made of.</summary>
    public static Particles Burst(float radius, Color color, SpriteShape piece) => Burst(radius, color, piece, color, 1);

    /// <summary>The same from an enemy, in a colour that is otherwise the player's own: with a red rim, and clouds that hide nobody.</summary>
    public static Particles EnemyBurst(float radius, Color color, SpriteShape piece) => Burst(radius, color, piece, Style.Danger, 0.4f);

    /// <summary>
    /// All but the pieces' and sparks' sizes grows with the radius: at 5 the flash is 13 wide, ring
    /// and disc are 10, and smoke starts within 2 of the middle. The rim colours only the ring,
    /// which lies 0.02 above the disc. The clouds factor thins disc and smoke: at 0.4 the disc
    /// begins with alpha 0.24 instead of 0.6, and the smoke with 0.4 instead of 1.
    /// </summary>
    static Particles Burst(float radius, Color color, SpriteShape piece, Color rim, float clouds) => new(
        new Emitter { Burst = 1, Life = 0.25f, Size = radius * 2.6f, Sizes = [0.3f, 0.85f, 1], Colors = [color.WithAlpha(0.45f), color.WithAlpha(0)],
            IsLight = true },
        new Emitter { Burst = 1, Life = 0.4f, Middle = new(0, 0.12f, 0), Size = radius * 2, Sizes = [0.15f, 0.75f, 0.95f, 1], Shape = SpriteShape.Ring,
            IsFlat = true,
            Colors = [Color.White.Times(1.3f), rim.Times(1.2f), rim.WithAlpha(0)] },
        new Emitter { Burst = 1, Life = 0.35f, Middle = new(0, 0.1f, 0), Size = radius * 2, Sizes = [0.15f, 0.75f, 0.95f, 1], Shape = SpriteShape.Disc,
            IsFlat = true,
            Colors = [color.WithAlpha(0.6f * clouds), color.WithAlpha(0)] },
        new Emitter { Burst = 14, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = radius * 0.4f, IsOutward = true, Speed = (radius, radius * 2.4f),
            Drag = 4,
            Gravity = -3, Size = (radius * 0.25f, radius * 0.5f), Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-60, 60),
            Colors = [color.Times(1.1f).WithAlpha(clouds), color.Times(0.9f).WithAlpha(clouds), color.Times(0.65f).WithAlpha(0.6f * clouds)] },
        new Emitter { Burst = 16, Life = (0.4f, 0.9f), Angle = 85, Speed = (radius * 2, radius * 4), Drag = 2.5f, Gravity = 30, Size = (0.7f, 1.7f),
            Sizes = [0.5f, 1, 0],
            Shape = piece, Turned = (0, 90), Spin = (-200, 200), Colors = [Color.White.Times(1.4f), color.Times(1.3f), color] },
        new Emitter { Burst = 12, Life = (0.12f, 0.3f), Angle = 180, Speed = (radius * 5, radius * 9), Size = (0.25f, 0.5f), Streak = 0.05f,
            Colors = [Color.White.Times(1.4f), color.Times(1.3f)] });
}
