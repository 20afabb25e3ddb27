/// <summary>What is seen of the comings and goings of bosses.</summary>
static class BossEffects
{
    /// <summary>
    /// The sparks of a wreck start in this and turn to the boss's own colour; the factor of 1.3
    /// there lifts its red beyond full, so they glow.
    /// </summary>
    static readonly Color hot = Color.Hex("#FFF3C4");
    /// <summary>
    /// The rings of a roar pass from white through this, and fade out in the same colour with no
    /// alpha, so that no other tint shows at the end.
    /// </summary>
    static readonly Color danger = Color.Hex("#FF4D5E");
    /// <summary>
    /// Pop has this one colour for whichever boss falls apart, while Wreck is given the colour of
    /// its boss.
    /// </summary>
    static readonly Color orange = Color.Hex("#FF8A2B");
    /// <summary>
    /// A little above the origin of the effect, since a flat ring in the very plane of the floor
    /// would flicker against it.
    /// </summary>
    static readonly Vector3 ground = new(0, 0.15f, 0);

    /// <summary>Rings of dust that run over the ground, one after the other.</summary>
    public static readonly Template Roar = new("Boss Roar", () => new SceneObject("Boss Roar", new Particles(
        Wave(0, 34, 0.6f), Wave(0.16f, 28, 0.55f), Wave(0.32f, 22, 0.5f),
        new Emitter { Burst = 26, Life = (0.5f, 1), From = EmitFrom.Rim, Radius = 4, Middle = ground, IsOutward = true, Speed = (10, 24), Drag = 3,
            Gravity = -4,
            Size = (1.6f, 3.4f), Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-60, 60),
            Colors = [Color.Hex("#C9D2EA").WithAlpha(0.8f), Color.Hex("#9AA5C6").WithAlpha(0)] }).AndEnd()));

    /// <summary>One of the blasts in which a boss falls apart.</summary>
    public static readonly Template Pop = new("Boss Pop", () => new SceneObject("Boss Pop", Effects.Explosion(3.4f, orange).AndEnd()));

    /// <summary>
    /// Only sight and sound: it has neither an AreaDamage nor a collider, so whatever hurt goes
    /// with it must come from elsewhere. The sound starts as soon as the object is made.
    /// </summary>
    public static readonly Template BabyBlast =
        new("Roach Baby Blast", () => new SceneObject("Roach Baby Blast", ZoneTemplates.Burst(10, Color.Hex("#B6E83A"), SpriteShape.Disc).AndEnd(),
        new SoundSource { Cue = ZoneCues.PoisonBlast, SpatialBlend = 1, MinDistance = 15, PlaysAtOnce = true }));

    /// <summary>The end of a boss: all that it was made of flies through the room, out of a light that one sees from everywhere.</summary>
    public static Template Wreck(string name, Model model, Color color) =>
        new(name, () => new SceneObject(name, new Debris(model) { Speed = (10, 30), Lift = (18, 44), Life = (1.8f, 3.4f) }).With(
        new SceneObject("Blast", Effects.Explosion(12, color).AndEnd(), new SoundSource { Cue = BossCues.Fall, PlaysAtOnce = true }),
        new SceneObject("Light", new Particles(
            new Emitter { Burst = 1, Life = 0.5f, Middle = new(0, 4, 0), Size = 60, Sizes = [0.2f, 0.9f, 1],
                Colors = [Color.White.WithAlpha(0.7f), color.WithAlpha(0.4f), color.WithAlpha(0)], IsLight = true },
            new Emitter { Burst = 1, Life = 1.1f, Size = 9, Sizes = [0.2f, 1, 0.6f, 0], Height = 46,
                Colors = [Color.White, color.Times(1.3f), color.WithAlpha(0.2f)], IsLight = true },
            new Emitter { Burst = 1, Life = 0.9f, Middle = ground, Size = 56, Sizes = [0.1f, 0.7f, 0.92f, 1], Shape = SpriteShape.Ring, IsFlat = true,
                Colors = [Color.White.Times(1.4f), color.Times(1.3f), color.WithAlpha(0)] },
            new Emitter { Burst = 40, Delay = 0.1f, Life = (1.2f, 2.6f), From = EmitFrom.Ball, Radius = 4, Middle = new(0, 4, 0), IsOutward = true,
                Speed = (8, 26),
                Drag = 2, Gravity = 6, Size = (0.8f, 2), Sizes = [0.3f, 1, 0.7f, 0], Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-160, 160),
                Colors = [hot.Times(1.3f), color.Times(1.3f)] }).AndEnd())));

    /// <summary>
    /// A single flat particle that grows through the steps of Sizes: at a size of 34 it is 5.1
    /// wide, then 23.8, 31.3 and 34, so it shoots out and slows down at the rim. Roar starts three,
    /// 0.16 apart, each smaller and shorter than the one before; they are over at 0.6, 0.71 and
    /// 0.82.
    /// </summary>
    static Emitter Wave(float delay, float size, float seconds) => new()
    {
        Burst = 1, Delay = delay, Life = seconds, Middle = ground, Size = size, Sizes = [0.15f, 0.7f, 0.92f, 1], Shape = SpriteShape.Ring, IsFlat = true,
        Colors = [Color.White.Times(1.2f), danger.Times(1.1f), danger.WithAlpha(0)],
    };
}
