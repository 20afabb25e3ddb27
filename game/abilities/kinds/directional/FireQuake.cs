/// <summary>A crack full of fire.</summary>
public sealed class FireQuake : QuakeAbility
{
    /// <summary>
    /// The collider, the eruption and the ability itself take their size from these, so what is
    /// seen and what hurts stay alike.
    /// </summary>
    const float Length = 28, Width = 7;

    static readonly Color fire = Color.Hex("#FF7A33");
    /// <summary>
    /// Static fields are set in the order they are written, so fire must stand above this.
    /// </summary>
    static readonly Surface lava = new(fire.Times(0.4f)) { Glow = fire.Times(1.2f) };

    /// <summary>
    /// The box is centred at half its length and half its height, so it runs from the object's
    /// origin 28 ahead and from the ground 6 up.
    /// </summary>
    static readonly Template quake = new("Fire Quake Zone", () => new SceneObject("Fire Quake",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true },
        new BoxCollider { Size = new(Width, 6, Length), Centre = new(0, 3, Length / 2), IsTrigger = true },
        new Eruption(Length, Width, Paint.Stone, lava),
        new Particles([.. Enumerable.Range(0, 7).SelectMany(Burst)]))
    { Layer = WorldLayers.Zones });

    public static readonly Template Template = Make("Fire Quake", () => new FireQuake { quakePS = quake, length = Length, width = Width });

    /// <summary>One after the other along the line, as the crack runs.</summary>
    static Emitter[] Burst(int index)
    {
        // The line is cut into seven parts of 4 and the burst sits in the middle of its part:
        // index 0 at z 2 with no delay, index 3 at 14 after 0.105 s, index 6 at 26 after 0.21 s.
        // The 7 must match the count in quake, or the bursts no longer fill the crack.
        var (at, delay) = (new Vector3(0, 0.3f, (index + 0.5f) * Length / 7), index * 0.035f);
        return
        [
            new() { Burst = 1, Delay = delay, Life = 0.4f, Middle = at with { Y = 0.14f }, Size = Width, Sizes = [0.3f, 0.9f, 1], Shape = SpriteShape.Disc,
                IsFlat = true,
                Colors = [Color.Hex("#FFF3C4").Times(1.2f), fire.WithAlpha(0.7f), fire.WithAlpha(0)] },
            new() { Burst = 9, Delay = delay, Life = (0.35f, 0.7f), From = EmitFrom.Disc, Radius = Width * 0.36f, Middle = at, Speed = (8, 20), Angle = 14,
                Drag = 2,
                Gravity = 14, Size = (1.4f, 3), Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-120, 120),
                Colors = [Color.Hex("#FFF3C4").Times(1.2f), fire.Times(1.1f), fire.Times(0.7f), Color.Hex("#5A6078").WithAlpha(0.5f)] },
            new() { Burst = 6, Delay = delay, Life = (0.5f, 0.9f), From = EmitFrom.Disc, Radius = Width * 0.3f, Middle = at, Speed = (14, 30), Angle = 30,
                Gravity = 60,
                Size = (0.35f, 0.7f), Sizes = [1, 0], Streak = 0.06f, Colors = [Color.Hex("#FFF3C4").Times(1.4f), fire.Times(1.4f)] },
        ];
    }
}
