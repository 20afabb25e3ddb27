/*
 * Gives FallingAbility the looks, sounds and times of a spear that lands, stands and breaks. The
 * landing comes at 0.16 seconds and the burst at the base's 1 second. The same times are written
 * into the spear's Plunge as 0.16 and 0.84, so they have to be changed together. The hit is the
 * base's own Burst.
 */
using static Corvane.Engine.Shapes;

/// <summary>A spear out of the sky stands for a moment where it hit; then the whole country hears it break.</summary>
public sealed class IceSpear : FallingAbility
{
    const float Radius = 6;

    static readonly Model spear = new("Spear")
    {
        Cone(1.3f, 6, 6).At(0, 2.2f, 0).Turned(180, 0, 0).In(Ice.Core),
        Cone(1.3f, 12, 6).At(0, 11, 0).In(Ice.Crystal),
        Ring(1.7f, 0.5f, 0.76f, 10).At(0, 5.2f, 0).In(Paint.Blue),
        Enumerable.Range(0, 3).Select(i => Cone(0.36f, 3.4f, 4).At(Turn.Direction(i * 120).X * 1.5f, 6.4f, Turn.Direction(i * 120).Z * 1.5f).In(Ice.Crystal)),
    };

    /// <summary>
    /// The splinters climb from 0.5 to 12, about the height of the spear, each 2.4 radians further
    /// round than the last, so they do not stand in columns. Three widths and four lengths repeat
    /// together only after twelve.
    /// </summary>
    static readonly Model splinters = new("Splinters")
        { Enumerable.Range(0, 24)
        .Select(i => Cone(0.4f + i % 3 * 0.15f, 1.6f + i % 4 * 0.5f, 5).At(MathF.Sin(i * 2.4f) * 0.8f, 0.5f + i * 0.5f, MathF.Cos(i * 2.4f) * 0.8f)
        .In(i % 3 == 0 ? Ice.Core : Ice.Crystal)) };

    /// <summary>
    /// The negative speed turns the outward motion round, so the stars run from the rim towards the
    /// spear. They wait 0.16 seconds, until it has landed.
    /// </summary>
    static readonly Template falling = new("Ice Spear Falling", () => new SceneObject("Spear", new Figure(spear), new Plunge(new(0, 70, 0), 0.16f, 0.84f),
        new Trail { Width = 2.2f, Seconds = 0.2f, Color = Ice.Light.Times(1.2f), End = Ice.Light.WithAlpha(0) },
        new Particles(new Emitter { Rate = 40, Delay = 0.16f, Life = (0.3f, 0.5f), From = EmitFrom.Rim, Radius = Radius, Middle = new(0, 0.5f, 0),
            IsOutward = true,
            Speed = (-16, -10), Size = (0.4f, 0.9f), Sizes = [0, 1], Shape = SpriteShape.Star, Turned = (0, 90),
            Colors = [Ice.Light.WithAlpha(0), Color.White.Times(1.4f)] })));

    static readonly Template cracks = Cracks.Make("Spear Cracks", Radius * 0.7f, Ice.Light, 1.2f);

    static readonly Template blast = new("Ice Spear Blast",
        () => new SceneObject("Blast", ZoneTemplates.Burst(Radius, Ice.Light, SpriteShape.Star), new SelfDestruct { selfdestruct_in = 2.5f }).With(
        new SceneObject("Light", new Particles(new Emitter { Burst = 1, Life = 0.5f, Size = Radius, Sizes = [1, 0.5f, 0], Height = 40, IsLight = true,
            Colors = [Color.White, Ice.Light.WithAlpha(0.5f), Ice.Light.WithAlpha(0)] })),
        new SceneObject("Pieces", new Debris(splinters) { Speed = (12, 34), Lift = (6, 34) })));

    /// <summary>
    /// With no afterHitSFX the spear stands in silence after its landing sound.
    /// </summary>
    public static readonly Template Template = Make("Ice Spear", () => new IceSpear
    {
        networkSync = false, targetRadius = Radius, bombPrefab = falling, crackedGroundFX = cracks, explosionFX = blast, landingTime = 0.16f, shake = (1, 7, 7),
        hitGroundSFX = Sound("ice_lands"), finishSFX = Sound("ice_breaks"),
    });
}
