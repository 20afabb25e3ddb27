/// <summary>The pet spins until the air does too.</summary>
public sealed class ElectricTornado : PetStrike
{
    const float Radius = 9, Seconds = 3;

    static readonly Color electric = Color.Hex("#35D6FF");

    static readonly Template zone = new("Electric Whirl", () => new SceneObject("Electric Whirl",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = Seconds },
        new SphereCollider { Radius = Radius, IsTrigger = true }, ZoneTemplates.Patch(electric, Radius, Seconds),
        new SoundSource { Cue = PowerCues.Storm, SpatialBlend = 1, IsLooping = true, MaxDistance = 80, PlaysAtOnce = true })
    { Layer = WorldLayers.Zones }.With(Whirl.Build(Radius, 12, electric, SpriteShape.Spark)));

    static readonly Template blast = new("Electric Whirl Blast", () => new SceneObject("Blast", ZoneTemplates.Burst(Radius, electric, SpriteShape.Spark).AndEnd()));

    public static readonly Template Template = Make("Electric Tornado", () => new ElectricTornado { attack = "Spin Attack", areaEffector = zone, explosionFX = blast, targetRadius = Radius, finishSFX = Sound("lightning") });
}
