/*
 * Puts down a turret that hurts enemies and things all round it. The harm comes from one round
 * trigger zone, which Begin ties to this ability once the turret is placed; the four flames are
 * only seen. The stand stays on the ground, while the lift beside it carries mast and gun up and
 * FireTurretObject turns the gun.
 */
using static Corvane.Engine.Shapes;

/// <summary>A turret that turns and spits fire in all directions.</summary>
public sealed class FireTurret : PlacingAbility
{
    /// <summary>
    /// Trigger, ring and target mark follow this, but the flames don't: their reach comes from
    /// speed and life, at most 62 * 0.62, about 38 before drag. Whoever changes it has to tune
    /// Flame by hand.
    /// </summary>
    const float Radius = 30;

    static readonly Color fire = Color.Hex("#FF7A33");

    static readonly Model stand = new("Stand")
    {
        Cylinder(1.7f, 0.7f, 0.8f, sides: 8).At(0, 0.35f, 0).In(Paint.Frame),
        Ring(0.9f, 0.4f).At(0, 0.8f, 0).In(Paint.Orange),
    };

    /// <summary>Comes up with the gun.</summary>
    static readonly Model mast = new("Mast")
    {
        Cylinder(0.5f, 2.6f, 0.9f).At(0, -1.5f, 0).In(Paint.Steel),
        Cylinder(0.7f, 2.4f, 0.9f).At(0, -3.6f, 0).In(Paint.Frame),
    };

    /// <summary>
    /// The nozzles point to 0, 90, 180 and 270 degrees, the same yaws that Lift gives the flames,
    /// so both have to change together.
    /// </summary>
    static readonly Model head = new("Head")
    {
        Sphere(1.15f).In(Paint.Red),
        Ring(1.2f, 0.3f, 0.8f).In(Paint.Dark),
        Enumerable.Range(0, 4).SelectMany(i => new[] { Nozzle(i, 1.4f, 0.42f, Paint.Steel), Nozzle(i, 2, 0.5f, Paint.OrangeLight) }),
    };

    static readonly Template turret = new("Fire Turret Zone", () => new SceneObject("Fire Turret",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = 60 },
        new SphereCollider { Radius = Radius, IsTrigger = true },
        new Marker { Shape = MarkerShape.Ring, Radius = Radius, Color = fire.WithAlpha(0.6f) },
        new SoundSource { Cue = ZoneCues.Fire, SpatialBlend = 1, PlaysAtOnce = true })
    { Layer = WorldLayers.Zones }.With(
        new SceneObject("Stand", new Figure(stand)), Lift()));

    public static readonly Template Template = Make("Fire Turret", () => new FireTurret { turrentObject = turret, targetRadius = Radius });

    protected override void Begin(SceneObject placed)
    {
        placed.Get<AreaDamage>()!.Initialise(this);
        placed.Place.PunchScale(new(0, 0.3f, 0), 1, vibrato: 5);
    }

    /// <summary>
    /// The gun is built first because FireTurretObject needs its place. As a child of the lift it
    /// rises with the mast, yet turns alone.
    /// </summary>
    static SceneObject Lift()
    {
        var gun = new SceneObject("Gun", new Figure(head)).With(Flame(0), Flame(90), Flame(180), Flame(270));
        return new SceneObject("Lift", new Figure(mast), new FireTurretObject { gunTransform = gun.Place }).With(gun).At(new(0, 0.4f, 0));
    }

    /// <summary>
    /// Turned by 90 about X, the upright cylinder lies down, and the yaw points it outwards. At 0.6
    /// long, the steel part at 1.4 ends at 1.7, just where the orange one at 2 begins.
    /// </summary>
    static Part Nozzle(int index, float reach, float radius, Surface surface)
    {
        var way = Turn.Direction(index * 90) * reach;
        return Cylinder(radius, 0.6f, sides: 8).At(way.X, 0, way.Z).Turned(90, index * 90, 0).In(surface);
    }

    /// <summary>A tongue of fire as long as it hurts. There are four for many seconds, so that one has to see the fight through them.</summary>
    static SceneObject Flame(float yaw) => new SceneObject("Flame", new Particles(
        new Emitter { Rate = 120, Life = (0.45f, 0.62f), Middle = new(0, 0, 2.2f), Direction = new(0, -0.16f, 1), Angle = 5, Speed = (50, 62), Drag = 0.4f,
            Size = (1.4f, 2.4f), Sizes = [0.3f, 0.8f, 1.4f, 0.4f], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-200, 200),
            Colors = [Color.Hex("#FFF3C4").Times(1.2f), Color.Hex("#FFB02E").WithAlpha(0.8f), fire.WithAlpha(0.5f), Color.Hex("#E0401F").WithAlpha(0.2f)] }))
        .At(default, yaw);
}
