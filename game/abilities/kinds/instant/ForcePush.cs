/// <summary>One word, loud enough for everybody in its ring.</summary>
public sealed class ForcePush : RingAbility
{
    static readonly Color air = Color.Hex("#35E0FF");

    /// <summary>
    /// RingAbility creates this one unit above the target's position, so a Middle of 1.4 shows it
    /// 2.4 above.
    /// </summary>
    static readonly Template slap = new("Force Slap", () => new SceneObject("Slap", new Particles(
        new Emitter { Burst = 3, Life = (0.2f, 0.4f), Middle = new(0, 1.4f, 0), Size = (4, 7), Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring,
            Colors = [Color.White.Times(1.3f), air.Times(1.2f), air.WithAlpha(0)] },
        new Emitter { Burst = 14, Life = (0.2f, 0.4f), Middle = new(0, 1.4f, 0), Angle = 90, Speed = (20, 44), Drag = 3, Size = (0.3f, 0.6f), Streak = 0.07f,
            Sizes = [1, 0], Colors = [Color.White.Times(1.4f), air] }).AndEnd()));

    /// <summary>Three rings that run outwards, one behind the other. Of radius 1.</summary>
    static readonly Template shout = new("Force Shout", () => new SceneObject("Shout", new Particles(Wave(0), Wave(0.12f), Wave(0.24f)).AndEnd()));

    public static readonly Template Template = Make("Force Push", () => new ForcePush { explosionFX = slap, initialSFX = Sound("ability_charge"),
        releaseSFX = Sound("shout"), animationData = AbilityMoves.Spread });

    /// <summary>
    /// The base strikes the marked units first. The shout then takes the full radius, whereas the
    /// base's flash takes the ring's reach, so after a short press the shout runs wider than the
    /// ring had grown.
    /// </summary>
    protected override void Perform(string dataPacket)
    {
        base.Perform(dataPacket);
        shout.Create(Place.Position, radius);
    }

    /// <summary>
    /// Size is a diameter, so 2 gives a radius of 1 and the scale handed to Create is the radius in
    /// the world. Delays of 0, 0.12 and 0.24 against a life of 0.36 start each ring a third of a
    /// life after the last, and all are gone after 0.6 seconds.
    /// </summary>
    static Emitter Wave(float delay) => new()
    {
        Burst = 1, Delay = delay, Life = 0.36f, Middle = new(0, 0.02f, 0), Size = 2, Sizes = [0.1f, 0.7f, 1], Shape = SpriteShape.Ring, IsFlat = true,
        Colors = [Color.White.Times(1.3f), air.Times(1.2f), air.WithAlpha(0.1f)],
    };

    protected override void Strike(Unit unit) => unit.TakeDamage(RollHit(data.damageMultiplier));
}
