/// <summary>What is seen of a vehicle beyond itself: where it is called, where it comes down, what it stirs up, and what is left of it.</summary>
static class VehicleEffects
{
    /// <summary>
    /// All five templates draw on this amber, while the call, landing and leave also use the pale
    /// tone, and the landing, wake and leave the dust. A change here therefore recolours several
    /// effects at once. Static fields are set in the order of the text, so these three stand above
    /// the templates whose functions read them. The emitters derive their shades from them: a list
    /// that ends in WithAlpha(0), such as 0.5 to 0 in the landing's flash, lets the sprite fade out
    /// instead of vanishing at full strength.
    /// </summary>
    static readonly Color light = Color.Hex("#FFB02E");
    static readonly Color pale = Color.Hex("#FFF3C4");
    static readonly Color dust = Color.Hex("#D9E0F0");

    /// <summary>A ring that closes where the machine will stand, below a light that calls it.</summary>
    public static readonly Template Call = new("Vehicle Call", () => new SceneObject("Call", new Particles(
        new Emitter { Burst = 1, Life = 0.65f, Size = 4, Sizes = [0.2f, 0.8f, 1, 0.5f], Height = 60,
            Colors = [light.WithAlpha(0), light.WithAlpha(0.4f), light.WithAlpha(0.45f), light.WithAlpha(0)], IsLight = true },
        new Emitter { Burst = 1, Life = 0.6f, Middle = new(0, 0.14f, 0), Size = 34, Sizes = [1, 0.7f, 0.45f, 0.3f], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [light.WithAlpha(0), light.Times(1.2f), pale.Times(1.3f)] },
        new Emitter { Burst = 1, Life = 0.6f, Middle = new(0, 0.12f, 0), Size = 11, Sizes = [0.1f, 0.6f, 1], Shape = SpriteShape.Disc, IsFlat = true,
            Colors = [Color.Black.WithAlpha(0), Color.Black.WithAlpha(0.45f)] },
        new Emitter { Burst = 14, Rate = 60, Length = 0.4f, Life = (0.3f, 0.5f), From = EmitFrom.Rim, Radius = 5, Speed = (14, 30), Size = (0.3f, 0.6f),
            Sizes = [1, 0],
            Streak = 0.1f, Colors = [pale.Times(1.4f), light.Times(1.3f)] }).AndEnd()));

    /// <summary>All its weight: a flash, two waves, a ring of dust, and stones that jump.</summary>
    public static readonly Template Landing = new("Vehicle Landing", () => new SceneObject("Landing", new Particles(
        new Emitter { Burst = 1, Life = 0.22f, Middle = new(0, 1.5f, 0), Size = 26, Sizes = [0.4f, 1, 0.9f],
            Colors = [pale.WithAlpha(0.5f), light.WithAlpha(0)], IsLight = true },
        new Emitter { Burst = 1, Life = 0.45f, Middle = new(0, 0.14f, 0), Size = 40, Sizes = [0.1f, 0.65f, 0.88f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [Color.White.Times(1.4f), light.WithAlpha(0.6f), light.WithAlpha(0.2f), light.WithAlpha(0)] },
        new Emitter { Burst = 1, Delay = 0.08f, Life = 0.5f, Middle = new(0, 0.16f, 0), Size = 30, Sizes = [0.1f, 0.65f, 0.88f, 1], Shape = SpriteShape.Ring,
            IsFlat = true, Colors = [Color.White, dust, dust.WithAlpha(0)] },
        new Emitter { Burst = 1, Life = 2.4f, Middle = new(0, 0.1f, 0), Size = 9, Shape = SpriteShape.Soft, IsFlat = true,
            Colors = [Color.Hex("#2B3358").WithAlpha(0.8f), Color.Hex("#2B3358").WithAlpha(0.6f), Color.Hex("#2B3358").WithAlpha(0)] },
        new Emitter { Burst = 34, Life = (0.5f, 1.1f), From = EmitFrom.Rim, Radius = 3, Middle = new(0, 0.6f, 0), IsOutward = true, Speed = (22, 44),
            Drag = 4.5f,
            Gravity = -5, Size = (2.6f, 5), Sizes = [0.3f, 1, 0.9f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-80, 80),
            Colors = [Color.White.WithAlpha(0.95f), dust.WithAlpha(0.85f), dust.WithAlpha(0.4f)] },
        new Emitter { Burst = 22, Life = (0.6f, 1.1f), From = EmitFrom.Disc, Radius = 4, Speed = (20, 46), Angle = 34, Gravity = 90, Size = (0.5f, 1.3f),
            Sizes = [1, 1, 0], Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-600, 600), Colors = [Color.Hex("#8E9BBD"), Color.Hex("#6C7AA6")] },
        new Emitter { Burst = 26, Life = (0.3f, 0.7f), Speed = (26, 60), Angle = 82, Drag = 2, Gravity = 30, Size = (0.4f, 0.8f), Sizes = [1, 0],
            Streak = 0.07f,
            Colors = [pale.Times(1.5f), light.Times(1.4f)] }).AndEnd()));

    /// <summary>Dust behind the wheels and light below them, for as long as it is ridden.</summary>
    public static readonly Template Wake = new("Vehicle Wake", () => new SceneObject("Wake", new Particles(
        new Emitter { Burst = 1, Life = 1000, Middle = new(0, 0.12f, 0), Size = 13, IsFlat = true, IsLocal = true, Colors = [light.WithAlpha(0.35f)],
            IsLight = true },
        new Emitter { Rate = 34, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = 1.4f, Middle = new(0, 0.5f, -2.2f), Direction = new(0, 0.4f, -1),
            Angle = 30,
            Speed = (2, 8), Drag = 2, Gravity = -4, Size = (1.2f, 2.8f), Sizes = [0.3f, 1, 1.1f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360),
            Spin = (-60, 60),
            Colors = [dust.WithAlpha(0.7f), dust.WithAlpha(0.35f)] })));

    /// <summary>It has gone so fast that only its light and dust are left.</summary>
    public static readonly Template Leave = new("Vehicle Leave", () => new SceneObject("Leave", new Particles(
        new Emitter { Burst = 1, Life = 0.25f, Middle = new(0, 1.5f, 0), Size = 12, Sizes = [1, 0.6f, 0], Colors = [pale.WithAlpha(0.7f), light.WithAlpha(0)],
            IsLight = true },
        new Emitter { Burst = 18, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = 2, Middle = new(0, 1, 0), Direction = Vector3.UnitZ, Angle = 40,
            Speed = (8, 20), Drag = 4,
            Size = (2, 3.6f), Sizes = [0.4f, 1, 0], Shape = SpriteShape.Smoke, Turned = (0, 360),
            Colors = [Color.White.WithAlpha(0.9f), dust.WithAlpha(0.5f)] }).AndEnd()));

    /// <summary>
    /// Unlike its neighbours it lists no emitters of its own: the shared explosion supplies the
    /// particles, and only the amber passed in ties it to the other vehicle effects, so a change to
    /// Effects.Explosion shows here too. The object is built inside the function, not when the
    /// field is set, so each run of the function makes a new one. It is closed with AndEnd like the
    /// call, the landing and the leave. The wake alone goes without, because it has to last as long
    /// as the ride: its light has a life of 1000.
    /// </summary>
    public static readonly Template Wreck = new("Vehicle Wreck", () => new SceneObject("Wreck", Effects.Explosion(10, light).AndEnd()));
}
