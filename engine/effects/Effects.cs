/*
 * Builds ready-made particle effects, each a new Particles made of a few emitters that play
 * together. Nothing moves here: the methods only fill in settings, from which Birth later rolls
 * each particle. Glow, Halo, Shockwave and Pillar make the layers that several effects have in
 * common, and Fade and Glimmer their colours. One-shot effects use bursts, or a rate with a
 * Length; Frost, Fire, Poison and LootGlow have rates without one and go on until they are
 * stopped. The caller may change the emitters afterwards, but the size curves are shared between
 * effects.
 */
namespace Corvane.Engine;

/// <summary>
/// The first shelf of effects, made for figures of about five units. A template takes one and changes what it likes:
/// <c>new SceneObject("boom", Effects.Explosion(8, orange).AndEnd())</c>. Effects on the ground rise; those of weapons fly where the object looks.
/// </summary>
public static class Effects
{
    static readonly Color smoke = Color.Hex("#5A6078");
    static readonly Color hot = Color.Hex("#FFF3C4").Times(1.15f);
    /// <summary>
    /// Lifts flat pictures a little off the object's own height. At scale 1 this is below the 0.16
    /// at which Marker paints its areas, so marks on the same ground lie above them.
    /// </summary>
    static readonly Vector3 ground = new(0, 0.12f, 0);
    /// <summary>
    /// The three curves below are handed out as they are, not copied. To change one effect, give
    /// its emitter a new array; writing into an element would change every effect that uses the
    /// curve.
    /// </summary>
    static readonly float[] shrink = [1, 0];
    static readonly float[] grow = [0.3f, 0.85f, 1];
    /// <summary>
    /// Values stand at equal distances over a life: 0.3 at birth, full size after a third, 0.9
    /// after two thirds, nothing at the end. Particles with this curve vanish by shrinking, so
    /// their last colour need not be clear.
    /// </summary>
    static readonly float[] pop = [0.3f, 1, 0.9f, 0];

    /// <summary>Lets the object go when the last particle is gone. Not for what is used again from a pool.</summary>
    public static Particles AndEnd(this Particles effect)
    {
        // Changes the effect it was given and hands the same one back, so that the call can be
        // chained. An emitter with a rate and no Length keeps making particles, so there is no
        // last one until it is stopped.
        effect.EndsItself = true;
        return effect;
    }

    /// <summary>
    /// Flash and glow are local and stay with a moving muzzle, while the sparks are left behind in
    /// the world. Sparks fly along the object's Z, within 24 degrees, where other emitters default
    /// to upwards. Size scales lengths and speeds but not times.
    /// </summary>
    public static Particles MuzzleFlash(Color color, float size = 1) => new(
        Glow(color, 6.5f * size, 0.11f),
        new Emitter { Burst = 1, Life = 0.09f, Size = 5 * size, Sizes = grow, Shape = SpriteShape.Star, Turned = (0, 90),
            Colors = [Color.White.Times(1.2f), color.Times(1.15f), color], IsLocal = true },
        new Emitter { Burst = 6, Life = (0.07f, 0.16f), Size = (0.4f * size, 0.7f * size), Sizes = shrink, Streak = 0.06f, Direction = Vector3.UnitZ,
            Angle = 24,
            Speed = (24 * size, 48 * size), Colors = [color.Times(1.5f)] });

    /// <summary>
    /// An Angle of 180 sends the sparks every way, so the effect needs no turning towards the
    /// surface that was hit. Drag slows them and gravity bends them down.
    /// </summary>
    public static Particles ImpactSparks(Color color, float size = 1) => new(
        Glow(color, 7 * size, 0.18f),
        new Emitter { Burst = 1, Life = 0.13f, Size = 5.5f * size, Sizes = [0.5f, 1, 0.2f], Shape = SpriteShape.Star, Turned = (0, 90),
            Colors = [Color.White.Times(1.2f), color.Times(1.15f), color] },
        new Emitter { Burst = 12, Life = (0.2f, 0.45f), Size = (0.4f * size, 0.7f * size), Sizes = shrink, Streak = 0.09f, Angle = 180,
            Speed = (14 * size, 34 * size),
            Drag = 4, Gravity = 30, Colors = [color.Times(1.3f), color] });

    /// <summary>
    /// Radius drives distances, speeds and the size of smoke and flames, but sparks stay 0.35 to
    /// 0.7 wide. With a radius of 8, flames begin within 2.4 of the middle and leave at 8 to 27.2.
    /// Smoke waits 0.12 seconds so that the flames are seen first, and is the last to go, after at
    /// most 1.42 seconds.
    /// </summary>
    public static Particles Explosion(float radius, Color color) => new(
        Glow(color, radius * 4, 0.35f),
        Shockwave(radius, color, 0.4f),
        new Emitter { Burst = 9, Delay = 0.12f, Life = (0.7f, 1.3f), From = EmitFrom.Disc, Radius = radius * 0.5f, IsOutward = true, Speed = (1, 4),
            Drag = 1.5f,
            Gravity = -5, Size = (radius * 0.5f, radius * 0.85f), Sizes = pop, Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-50, 50),
            Colors = [smoke, smoke.WithAlpha(0.8f), smoke.WithAlpha(0.4f)] },
        new Emitter { Burst = 16, Life = (0.25f, 0.55f), From = EmitFrom.Ball, Radius = radius * 0.3f, IsOutward = true, Speed = (radius, radius * 3.4f),
            Drag = 6,
            Gravity = -6, Size = (radius * 0.35f, radius * 0.75f), Sizes = pop, Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-90, 90),
            Colors = [hot, color.Times(1.05f), color, color.Times(0.55f)] },
        new Emitter { Burst = 18, Life = (0.4f, 0.8f), Size = (0.35f, 0.7f), Sizes = shrink, Streak = 0.08f, Angle = 80, Speed = (radius * 3, radius * 7),
            Drag = 3,
            Gravity = 40, Colors = [hot, color.Times(1.5f), color] });

    /// <summary>
    /// Outward from a disc is level, so only the negative gravity makes the puff rise. With a size
    /// of 2 it begins within 0.8 of the middle and its clouds, 1 to 2 wide, leave at 2 to 6.
    /// </summary>
    public static Particles SmokePuff(float size, Color color) => new(
        new Emitter { Burst = 9, Life = (0.45f, 0.85f), From = EmitFrom.Disc, Radius = size * 0.4f, IsOutward = true, Speed = (size, size * 3), Drag = 4,
            Gravity = -4,
            Size = (size * 0.5f, size), Sizes = pop, Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-60, 60),
            Colors = [color, color.WithAlpha(0.85f)] });

    /// <summary>
    /// Rise turns the cross by 45 degrees and leaves other signs upright. It gives 4 signs at once
    /// and about 8 more over 0.6 seconds, so the last is gone after 1.7 seconds at most.
    /// </summary>
    public static Particles Heal(float radius = 3) => Rise(SpriteShape.Cross, Color.Hex("#4CE0A0"), radius);

    /// <summary>Signs that rise from a disc and fade: crosses that heal, arrows that make stronger.</summary>
    public static Particles Rise(SpriteShape sign, Color color, float radius = 3) => new(
        Halo(color, radius * 3.2f, 1),
        new Emitter { Burst = 1, Life = 0.7f, Middle = ground, Size = radius * 2.4f, Sizes = grow, Shape = SpriteShape.Ring, IsFlat = true,
            Colors = Fade(color.Times(1.2f)) },
        new Emitter { Burst = 4, Rate = 14, Length = 0.6f, Life = (0.6f, 1.1f), From = EmitFrom.Disc, Radius = radius * 0.8f, Speed = (4, 8), Drag = 1,
            Size = (1, 1.9f),
            Sizes = pop, Shape = sign, Turned = sign == SpriteShape.Cross ? 45 : 0, Colors = [Color.White.Times(1.3f), color.Times(1.2f), color] });

    /// <summary>
    /// The streaks on the rim have no Angle and so go straight up: 10 at once and about 21 more
    /// over 0.7 seconds. The stars leave level and are lifted by their negative gravity alone.
    /// </summary>
    public static Particles LevelUp(Color color) => new(
        Halo(color, 14, 1.1f),
        Shockwave(7, color, 0.6f),
        Pillar(color, 1.1f, 4.5f),
        new Emitter { Burst = 10, Rate = 30, Length = 0.7f, Life = (0.5f, 1), From = EmitFrom.Rim, Radius = 2.8f, Speed = (9, 18), Drag = 1,
            Size = (0.3f, 0.5f),
            Sizes = shrink, Streak = 0.12f, Colors = [color.Times(1.5f), Color.White.Times(1.3f)] },
        new Emitter { Burst = 10, Delay = 0.1f, Life = (0.7f, 1.3f), From = EmitFrom.Disc, Radius = 2.5f, IsOutward = true, Speed = (3, 7), Drag = 1,
            Gravity = -12,
            Size = (1.2f, 2.4f), Sizes = pop, Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-90, 90),
            Colors = [Color.White.Times(1.4f), color.Times(1.4f)] });

    /// <summary>
    /// Negative speed with IsOutward draws the streaks in from the rim. Without drag they cover
    /// between 3 units (12 for 0.25 seconds) and 7.2 (18 for 0.4), against a rim of 6, so speed,
    /// life and Radius must be changed together. They begin clear and brighten on the way in, and
    /// the squares rise 0.1 seconds later.
    /// </summary>
    public static Particles Teleport(Color color) => new(
        Halo(color, 12, 0.6f),
        Shockwave(6, color, 0.45f),
        Pillar(color, 0.55f, 5),
        new Emitter { Burst = 20, Life = (0.25f, 0.4f), From = EmitFrom.Rim, Radius = 6, Middle = new Vector3(0, 1, 0), IsOutward = true, Speed = (-18, -12),
            Size = 0.4f,
            Streak = 0.1f, Colors = [color.WithAlpha(0), color.Times(1.4f)] },
        new Emitter { Burst = 18, Delay = 0.1f, Life = (0.4f, 0.9f), From = EmitFrom.Disc, Radius = 2, Speed = (8, 20), Drag = 2, Size = (0.4f, 1),
            Sizes = shrink,
            Shape = SpriteShape.Square, Spin = (-200, 200), Colors = [Color.White.Times(1.3f), color.Times(1.3f), color] });

    /// <summary>
    /// How many are alive is about rate times mean life: a radius of 5 gives 6 clouds a second for
    /// 1.6 seconds, so nearly 10. Clouds grow with the radius but stars do not, and since their
    /// number grows only in step with it, a wide patch has them further apart.
    /// </summary>
    public static Particles Frost(float radius) => new(
        Halo(Color.Hex("#7FE3FF"), radius * 2.6f, 1.6f, isEndless: true),
        new Emitter { Burst = 3, Rate = radius * 1.2f, Life = (1.2f, 2), From = EmitFrom.Disc, Radius = radius * 0.8f, Speed = 0.6f,
            Size = (radius * 0.4f, radius * 0.8f), Sizes = pop, Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-20, 20),
            Colors = [Color.Hex("#DDF7FF").WithAlpha(0.35f)] },
        new Emitter { Burst = 6, Rate = radius * 4, Life = (0.7f, 1.3f), From = EmitFrom.Disc, Radius = radius, Speed = (0.5f, 3), Size = (0.8f, 1.8f),
            Sizes = pop,
            Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-120, 120), Colors = [Color.White.Times(1.3f), Color.Hex("#7FE3FF").Times(1.2f)] });

    /// <summary>
    /// Two layers of flame, the paler one in a narrower disc and shorter-lived, with embers that
    /// have no burst and so come in gradually. Rates have a fixed part so that a small fire still
    /// looks full; for a radius of 2 the outer flames come at 34 a second. Flame sizes do not
    /// follow the radius.
    /// </summary>
    public static Particles Fire(float radius) => new(
        Halo(Color.Hex("#FF7A33"), radius * 3.4f, 0.7f, isEndless: true),
        new Emitter { Burst = 6, Rate = 10 + radius * 12, Life = (0.4f, 0.8f), From = EmitFrom.Disc, Radius = radius * 0.8f, Speed = (2, 5), Gravity = -10,
            Size = (1.2f, 2.4f), Sizes = pop, Shape = SpriteShape.Disc,
            Colors = [Color.Hex("#FFB02E").Times(1.2f), Color.Hex("#FF7A33").Times(1.1f), Color.Hex("#E0401F")] },
        new Emitter { Burst = 4, Rate = 6 + radius * 7, Life = (0.3f, 0.55f), From = EmitFrom.Disc, Radius = radius * 0.6f, Speed = (2, 5), Gravity = -8,
            Size = (0.8f, 1.5f), Sizes = pop, Shape = SpriteShape.Disc, Colors = [hot, Color.Hex("#FFD24A").Times(1.2f)] },
        new Emitter { Rate = 3 + radius * 3, Life = (0.7f, 1.3f), From = EmitFrom.Disc, Radius = radius, Speed = (6, 12), Angle = 25, Gravity = -2,
            Size = (0.2f, 0.45f),
            Sizes = shrink, Shape = SpriteShape.Square, Spin = (-200, 200), Colors = [hot, Color.Hex("#FF7A33").Times(1.4f)] });

    /// <summary>
    /// Clouds shrink away, but bubbles are still growing when they end, so they need the clear last
    /// colour or they would disappear at full size.
    /// </summary>
    public static Particles Poison(float radius) => new(
        Halo(Color.Hex("#8BE04E"), radius * 2.8f, 1.4f, isEndless: true),
        new Emitter { Burst = 3, Rate = radius * 1.5f, Life = (1, 1.8f), From = EmitFrom.Disc, Radius = radius * 0.8f, Speed = 1,
            Size = (radius * 0.4f, radius * 0.8f),
            Sizes = pop, Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-30, 30), Colors = [Color.Hex("#6FBF3A").WithAlpha(0.45f)] },
        new Emitter { Burst = 4, Rate = 3 + radius * 2.5f, Life = (0.7f, 1.4f), From = EmitFrom.Disc, Radius = radius, Speed = (1, 4), Size = (0.6f, 1.5f),
            Sizes = [0.1f, 0.8f, 1, 1.1f], Shape = SpriteShape.Disc, Colors = [Color.Hex("#8BE04E").WithAlpha(0.8f), Color.Hex("#B8FF7A").WithAlpha(0.7f),
            Color.Hex("#D8FFB0").WithAlpha(0)] });

    /// <summary>Lies about loot for as long as it lies there, in the colour of its rarity.</summary>
    public static Particles LootGlow(Color color) => new(
        Halo(color, 8, 1.6f, isEndless: true),
        new Emitter { Burst = 1, Rate = 2, Life = 1.5f, Size = 1.5f, Height = 9, Colors = Glimmer(color.WithAlpha(0.55f)), IsLocal = true, IsLight = true },
        new Emitter { Burst = 1, Rate = 0.9f, Life = 1.7f, Middle = ground, Size = 6, Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = Glimmer(color.Times(1.2f)), IsLocal = true },
        new Emitter { Burst = 3, Rate = 6, Life = (0.8f, 1.6f), From = EmitFrom.Disc, Radius = 1.8f, Speed = (2, 5), Size = (0.5f, 1.1f), Sizes = pop,
            Shape = SpriteShape.Star, Turned = (0, 90), Colors = [Color.White.Times(1.3f), color.Times(1.4f)] });

    /// <summary>A flash of light in the air.</summary>
    static Emitter Glow(Color color, float size, float seconds) =>
        new() { Burst = 1, Life = seconds, Size = size, Sizes = grow, Colors = Fade(color.WithAlpha(0.4f)), IsLocal = true, IsLight = true };

    /// <summary>Light that falls on the ground; what lasts tints it, to be seen on pale ground too.</summary>
    static Emitter Halo(Color color, float size, float seconds, bool isEndless = false) => new()
    {
        Burst = 1, Rate = isEndless ? 3 / seconds : 0, Life = seconds, Middle = ground, Size = size, IsFlat = true,
        Colors = Glimmer(color.WithAlpha(isEndless ? 0.4f : 0.45f)), IsLocal = true, IsLight = !isEndless,
    };

    /// <summary>A ring that runs out over the ground.</summary>
    static Emitter Shockwave(float radius, Color color, float seconds) => new()
    {
        Burst = 1, Life = seconds, Middle = ground, Size = radius * 2, Sizes = [0.15f, 0.7f, 0.9f, 1], Shape = SpriteShape.Ring, IsFlat = true,
        Colors = [Color.White.Times(1.3f), color.Times(1.3f), color.WithAlpha(0)],
    };

    /// <summary>A column of light.</summary>
    static Emitter Pillar(Color color, float seconds, float width) => new()
    {
        Burst = 1, Life = seconds, Size = width, Sizes = [0.2f, 1, 0.7f, 0], Height = 14,
        Colors = [Color.Lerp(color, Color.White, 0.4f).WithAlpha(0.8f), color.Times(1.2f).WithAlpha(0.8f), color.WithAlpha(0.3f)], IsLocal = true,
        IsLight = true,
    };

    /// <summary>
    /// For what must be seen at once: full at birth, clear at the end. Both helpers make a new
    /// array at each call, so these colours belong to one emitter, unlike the shared size curves.
    /// </summary>
    static Color[] Fade(Color color) => [color, color.WithAlpha(0)];
    /// <summary>
    /// Clear at both ends, so that pictures which follow one another blend without a jump. An
    /// endless Halo of 1.6 seconds gets a new one about every 0.53 seconds, and three overlap at
    /// different stages.
    /// </summary>
    static Color[] Glimmer(Color color) => [color.WithAlpha(0), color, color.WithAlpha(0)];
}
