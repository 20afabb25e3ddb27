/*
 * Makes the templates for the strikes of bosses and for what they throw. A strike is an AreaDamage
 * from the method Strike, a trigger collider and a look, put together by Zone or, for the quake
 * and the tentacle, by hand. What Thrown makes has no collider and does no harm: BarrageAttack
 * lets it fly to the point, destroys it there, and creates the strike in the same place. The
 * strikes carry no amount of damage; whoever creates one hands that over, as BarrageAttack does
 * through Initialise.
 */
using static Corvane.Engine.Shapes;

/// <summary>What comes down where bosses strike, and what they throw. Those of a barrage are made smaller than their mark; the barrage enlarges both.</summary>
static class BossZones
{
    /// <summary>
    /// With the usual barrage scale of 2.2 this becomes 4.51, just about half of the mark, which is
    /// 9 wide. Change one of the three and the others must follow, or the mark no longer shows
    /// where the strike lands.
    /// </summary>
    const float StrikeRadius = 2.05f;

    /// <summary>A blow falls 8 ahead of a boss, and reaches back to its feet, where it may have landed on somebody.</summary>
    const float BlowRadius = 8;

    /// <summary>A hero is hit a little before its middle is over the edge.</summary>
    const float Margin = 0.3f;

    /// <summary>
    /// These must stay above the templates. Meteor, Icicle and Egg read them at once, while the
    /// static fields are being set from top to bottom; further down they would still be empty.
    /// </summary>
    static readonly Color fire = Color.Hex("#FF7A33"), ice = Color.Hex("#7FE3FF"), violet = Color.Hex("#B46BFF"), green = Color.Hex("#A6E83A"),
        dust = Color.Hex("#B9A98C"), deep = Color.Hex("#FF4FB0");

    /// <summary>
    /// Has its own 8 for reach and look, so a change of BlowRadius does not touch it.
    /// </summary>
    public static readonly Template Slam = Zone("Golem Slam", 8, () => Effects.Explosion(8, dust));
    /// <summary>
    /// Reach and look are set apart: the trigger goes out to 8 - 0.3 = 7.7, the blast is drawn at
    /// 6.5.
    /// </summary>
    public static readonly Template Punch = Zone("Golem Punch", BlowRadius, () => Effects.Explosion(6.5f, dust));
    public static readonly Template Boulder = Zone("Boulder Strike", StrikeRadius, () => Effects.Explosion(StrikeRadius, dust));
    public static readonly Template Fireball = Zone("Fireball Strike", StrikeRadius, () => Effects.Explosion(StrikeRadius, fire));
    public static readonly Template Hail = Zone("Hail Strike", StrikeRadius, () => ZoneTemplates.EnemyBurst(StrikeRadius, ice, SpriteShape.Star));
    public static readonly Template Thought = Zone("Thought Strike", StrikeRadius, () => Bolt(violet));
    public static readonly Template Goo = Zone("Goo Strike", StrikeRadius, () => ZoneTemplates.Burst(StrikeRadius, green, SpriteShape.Disc));
    public static readonly Template Claw = Zone("Roach Claw", BlowRadius, () => ZoneTemplates.Burst(7, green, SpriteShape.Spark));

    /// <summary>Its hits are heavy, so it is over soon.</summary>
    public static readonly Template Tornado = Zone("Dragon Tornado", 13, () => Whirlwind(13, Color.Hex("#FFD9A8")), damageOnStay: true, seconds: 0.3f);

    /// <summary>A row of spikes that runs straight ahead.</summary>
    public static readonly Template IceQuake = new("Boss Ice Quake", () => new SceneObject("Ice Quake", Strike(0.25f),
        new BoxCollider { Size = new(5, 5, 25), Centre = new(0, 2.5f, 13.5f), IsTrigger = true }, new SelfDestruct { selfdestruct_in = 1.4f })
        { Layer = WorldLayers.Zones }.With([.. Enumerable.Range(0, 8).Select(Spikes)]));

    /// <summary>It stays for a while after it has struck.</summary>
    public static readonly Template Arm = new("Tentacle Arm", () => new SceneObject("Tentacle Arm", Strike(0.15f),
        new SphereCollider { Radius = StrikeRadius - Margin, IsTrigger = true }, new SingleTentacle(),
        ZoneTemplates.Burst(StrikeRadius, deep, SpriteShape.Disc))
        { Layer = WorldLayers.Zones }.With(TentacleLook.Arm.Build()));

    /// <summary>
    /// The part is made once and goes into the model of every meteor, so it must not be altered for
    /// a single one.
    /// </summary>
    public static readonly Template Meteor = Thrown("Meteor",
        Rock(4, 1.3f, 1.2f, 1.3f).In(new Surface(Color.Hex("#5A1F14")) { Glow = fire.Times(0.5f), Outline = fire, OutlineWidth = 0.1f }), fire);
    /// <summary>
    /// A cone stands with its point up, as the spikes of the quake do; the half turn lets the
    /// icicle fall point first.
    /// </summary>
    public static readonly Template Icicle = Thrown("Icicle",
        Cone(0.7f, 3, 5).Turned(180, 0, 0).In(new Surface(ice) { Glow = ice.Times(0.2f), Outline = Color.Hex("#1450B8"), OutlineWidth = 0.08f }), ice);
    public static readonly Template Egg = Thrown("Roach Egg",
        Capsule(0.9f, 2.3f).In(new Surface(Color.Hex("#E8F2B0")) { Glow = green.Times(0.2f), Outline = Color.Hex("#3A5A12"), OutlineWidth = 0.1f }), green);

    /// <summary>Something that spins through the air and leaves a trail.</summary>
    public static Template Thrown(string name, Part part, Color color) => new(name, () => new SceneObject(name,
        new Figure(new Model(name) { part }),
        new Trail { Width = 1.5f, Seconds = 0.35f, Color = color.WithAlpha(0.7f), End = color.WithAlpha(0), IsLight = false }));

    /// <summary>
    /// The radius is that of the look; the trigger is smaller by Margin, so 2.05 becomes 1.75 and
    /// 13 becomes 12.7. It has to be larger than Margin, or nothing is left of the trigger. The
    /// look comes as a function so that each zone gets particles of its own.
    /// </summary>
    static Template Zone(string name, float radius, Func<Particles> look, bool damageOnStay = false, float seconds = 0.15f) => new(name, () =>
    {
        var zone = Strike(seconds);
        // Of the zones made here, the tornado alone sets this.
        zone.damageOnStay = damageOnStay;
        return new SceneObject(name, zone, new SphereCollider { Radius = radius - Margin, IsTrigger = true }, look().AndEnd()) { Layer = WorldLayers.Zones };
    });

    /// <summary>
    /// The seconds are those of the hit and not of the sight: the quake strikes for 0.25, while its
    /// spikes stand until the object destroys itself at 1.4.
    /// </summary>
    static AreaDamage Strike(float seconds) => new() { damageTarget = DamageTarget.PLAYER, allowMultipleTriggers = true, timeoutInSeconds = seconds };

    /// <summary>The spikes come up one after the other, and are larger the farther they are.</summary>
    static SceneObject Spikes(int row)
    {
        // The rows stand from 2.5 to 2.5 + 7 * 3 = 23.5, and grow from 0.8 to 1.43. The box of the
        // quake covers 1 to 26, so more rows or wider steps need a longer box.
        var (z, size) = (2.5f + row * 3, 0.8f + row * 0.09f);
        var surface = new Surface(ice) { Glow = ice.Times(0.15f), Outline = Color.Hex("#1450B8"), OutlineWidth = 0.07f };
        // A tall cone in the middle and two smaller ones that lean to either side. The last row
        // sprouts after 7 * 0.03 = 0.21, still within the 0.25 of the strike.
        return new SceneObject("Spikes", new Figure(new Model("Spikes")
        {
            Cone(0.8f, 4.2f, 5).At(0, 1.6f, 0).Turned(18, 0, 0).In(surface),
            Cone(0.6f, 2.8f, 5).At(1.1f, 1, 0.3f).Turned(14, 0, -26).In(surface),
            Cone(0.6f, 2.8f, 5).At(-1.1f, 1, -0.3f).Turned(14, 0, 26).In(surface),
        }), new Sprout { Delay = row * 0.03f, Size = size }).At(new(0, 0, z));
    }

    /// <summary>
    /// Ring and disc are twice StrikeRadius wide, so they show the size of the zone without its
    /// margin. The ring lies 0.02 above the disc to keep the two out of one plane.
    /// </summary>
    static Particles Bolt(Color color) => new(
        new Emitter { Burst = 1, Life = 0.3f, Size = StrikeRadius * 1.5f, Sizes = [1, 0.6f, 0], Height = 22,
            Colors = [Color.White.Times(1.4f), color.Times(1.4f), color.WithAlpha(0.2f)], IsLight = true },
        new Emitter { Burst = 1, Life = 0.4f, Middle = new(0, 0.12f, 0), Size = StrikeRadius * 2, Sizes = [0.3f, 0.9f, 1], Shape = SpriteShape.Ring,
            IsFlat = true,
            Colors = [Color.White.Times(1.3f), color.Times(1.3f), color.WithAlpha(0)] },
        new Emitter { Burst = 1, Life = 0.35f, Middle = new(0, 0.1f, 0), Size = StrikeRadius * 2, Shape = SpriteShape.Disc, IsFlat = true,
            Colors = [color.WithAlpha(0.7f), color.WithAlpha(0)] },
        new Emitter { Burst = 12, Life = (0.3f, 0.6f), Angle = 80, Speed = (8, 20), Drag = 3, Size = (0.4f, 1), Sizes = [1, 0], Shape = SpriteShape.Star,
            Turned = (0, 90), Colors = [Color.White.Times(1.4f), color.Times(1.3f)] });

    /// <summary>Dust that turns up into the air on a wide rim.</summary>
    static Particles Whirlwind(float radius, Color color) => new(
        new Emitter { Burst = 1, Life = 0.6f, Middle = new(0, 0.12f, 0), Size = radius * 2, Sizes = [0.5f, 0.95f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [Color.White.Times(1.2f), color, color.WithAlpha(0)] },
        new Emitter { Burst = 50, Rate = 90, Length = 0.5f, Life = (0.5f, 1), From = EmitFrom.Rim, Radius = radius * 0.8f, Speed = (10, 26), Angle = 20,
            Size = (1.6f, 3.6f), Sizes = [0.3f, 1, 0.7f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-240, 240),
            Colors = [color.Times(1.05f), color.WithAlpha(0.6f), color.WithAlpha(0)] },
        new Emitter { Burst = 36, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = radius * 0.7f, Speed = (24, 50), Size = (0.3f, 0.7f), Streak = 0.08f,
            Colors = [Color.White.Times(1.2f), color] });
}
