/// <summary>The pet spins until the air does too.</summary>
public sealed class ElectricTornado : PetStrike
{
    const float Radius = 9, Seconds = 3;

    static readonly Color electric = Color.Hex("#FFD24A");

    /// <summary>
    /// The sound loops, so it needs PetStrike.Act to destroy the zone, 3 seconds after making it.
    /// The three bolts stand 120 degrees apart, evenly round the circle.
    /// </summary>
    static readonly Template zone = new("Electric Twister", () => new SceneObject("Electric Twister",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = Seconds },
        new SphereCollider { Radius = Radius, IsTrigger = true }, ZoneTemplates.Patch(electric, Radius, Seconds),
        new SoundSource { Cue = PowerCues.Storm, SpatialBlend = 1, IsLooping = true, MaxDistance = 80, PlaysAtOnce = true })
    { Layer = WorldLayers.Zones }.With(Twister.Build(Radius, 12, electric, SpriteShape.Spark), Bolt(0), Bolt(120), Bolt(240)));

    static readonly Template blast =
        new("Electric Twister Blast", () => new SceneObject("Blast", ZoneTemplates.Burst(Radius, electric, SpriteShape.Spark).AndEnd()));

    public static readonly Template Template =
        Make("Electric Tornado", () => new ElectricTornado { attack = "Spin Attack", areaEffector = zone, explosionFX = blast,
        targetRadius = Radius, finishSFX = Sound("lightning") });

    /// <summary>Lightning that climbs up the whirl.</summary>
    static SceneObject Bolt(float yaw)
    {
        var beam = new Beam { Width = 0.8f, Color = Color.Hex("#2F7BFF"), Core = Color.White.Times(1.4f), Jitter = 1.4f, IsLocal = true, IsLight = false };
        // The beam starts 1.5 from the axis at the foot and ends 9 * 0.9 = 8.1 out and 11 up, 50
        // degrees further round, so it leans as it climbs: the bolt of yaw 120 ends at 170.
        beam.Span(Turn.Direction(yaw) * 1.5f, Turn.Direction(yaw + 50) * Radius * 0.9f + new Vector3(0, 11, 0), 8);
        // The object that holds the beam is what turns, and it carries the bolt round the axis.
        return new SceneObject("Bolt", beam, new AutoMove { endValue = new(0, 360, 0), numberOfLoops = 10 });
    }
}
