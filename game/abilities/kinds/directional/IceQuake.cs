/// <summary>Ice breaks out of the ground, narrow and far.</summary>
public sealed class IceQuake : QuakeAbility
{
    /// <summary>
    /// Hit box, eruption, bursts and aim all take their size from these two, so what is seen and
    /// what strikes stay alike.
    /// </summary>
    const float Length = 34, Width = 5;

    /// <summary>
    /// The box's centre lies half a length ahead and half its height up, so it runs from the hero
    /// at z 0 to 34, and from the ground to 6. QuakeAbility creates the zone turned to the aim and
    /// hands its AreaDamage the ability.
    /// </summary>
    static readonly Template quake = new("Ice Quake Zone", () => new SceneObject("Ice Quake",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true },
        new BoxCollider { Size = new(Width, 6, Length), Centre = new(0, 3, Length / 2), IsTrigger = true },
        new Eruption(Length, Width, Ice.Crystal, Ice.Core),
        new Particles([.. Enumerable.Range(0, 9).SelectMany(Burst)]))
    { Layer = WorldLayers.Zones });

    public static readonly Template Template =
        Make("Ice Quake", () => new IceQuake { quakePS = quake, quakeSFX = Sound("ice_breaks"), length = Length, width = Width });

    static Emitter[] Burst(int index)
    {
        // Each burst sits in the middle of one of nine equal stretches: index 0 at z 1.9 without
        // delay, index 8 at z 32.1 after 0.216 seconds. The growing delay makes the ice run
        // outwards.
        var (at, delay) = (new Vector3(0, 0.3f, (index + 0.5f) * Length / 9), index * 0.027f);
        return
        [
            new() { Burst = 1, Delay = delay, Life = 0.9f, Middle = at with { Y = 0.14f }, Size = Width, Sizes = [0.3f, 0.9f, 1, 1], Shape = SpriteShape.Disc,
                IsFlat = true, Colors = [Color.White.Times(1.2f), Ice.Light.WithAlpha(0.7f), Ice.Light.WithAlpha(0)] },
            new() { Burst = 5, Delay = delay, Life = (0.5f, 0.9f), From = EmitFrom.Disc, Radius = Width * 0.4f, Middle = at, Speed = (3, 8), Angle = 40,
                Drag = 2,
                Gravity = -3, Size = (1.4f, 3), Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360),
                Colors = [Color.White.WithAlpha(0.9f), Color.Hex("#DDF7FF").WithAlpha(0.5f)] },
            new() { Burst = 5, Delay = delay, Life = (0.5f, 0.9f), From = EmitFrom.Disc, Radius = Width * 0.3f, Middle = at, Speed = (14, 28), Angle = 30,
                Gravity = 50,
                Size = (0.6f, 1.3f), Sizes = [1, 0], Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-300, 300),
                Colors = [Color.White.Times(1.4f), Ice.Light.Times(1.3f)] },
        ];
    }
}
