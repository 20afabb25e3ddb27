/// <summary>Burns: fire licks at the unit.</summary>
public sealed class Burned : UnitStatusBase
{
    static readonly Color yellow = Color.Hex("#FFD24A").Times(1.4f);
    static readonly Color orange = Color.Hex("#FF7A33").Times(1.2f);
    static readonly Color red = Color.Hex("#D8351C");
    /// <summary>
    /// Shared by both flame emitters: a flame swells from 0.7 to 1 of its size and then shrinks to
    /// 0, so that it dies down instead of vanishing at full size.
    /// </summary>
    static readonly float[] lick = [0.7f, 1, 0.6f, 0];

    /// <summary>
    /// The time of 4 is what the object is built with; Unit.Befall then calls SetState with the
    /// time that the hit brought along.
    /// </summary>
    public static readonly Template Template = new("Burned", () => Build(new Burned { status = UnitStatus.BURNED, time = 4 }, StatusCues.Burn, Flames()));

    protected override DamageSource Source => DamageSource.BURN;

    /// <summary>
    /// Leaves out base.OnTimeOut, unlike Frozen and Stunned, so FadeOut alone has to bring the
    /// status to its end.
    /// </summary>
    public override void OnTimeOut() => FadeOut();

    /// <summary>The player must not lose sight of a hero.</summary>
    protected override void Show(Unit u)
    {
        // Set before base.Show, so the flames are at half opacity by the time the base shows them.
        if (u is HeroUnit) visualFX.Get<Particles>()!.Tint = Color.White.WithAlpha(0.5f);
        base.Show(u);
    }

    /// <summary>
    /// A negative Gravity lets the fire rise, where the drops of Poisoned fall by a positive one.
    /// </summary>
    static Particles Flames() => new(
        new Emitter { Burst = 12, Rate = 46, Life = (0.4f, 0.75f), From = EmitFrom.Disc, Radius = 1.4f, Middle = new(0, 0.3f, 0), Speed = (5, 9), Gravity = -4,
            Size = (0.7f, 1.5f), Sizes = lick, Shape = SpriteShape.Disc, Colors = [yellow, orange, orange, red] },
        new Emitter { Burst = 5, Rate = 20, Life = (0.25f, 0.5f), From = EmitFrom.Disc, Radius = 1.3f, Middle = new(0, 0.3f, 0), Speed = (4, 8), Gravity = -4,
            Size = (0.5f, 1), Sizes = lick, Shape = SpriteShape.Disc, Colors = [Color.White.Times(1.4f), yellow] },
        new Emitter { Rate = 9, Life = (0.6f, 1.1f), From = EmitFrom.Ball, Radius = 1.4f, Middle = new(0, 2.6f, 0), Speed = (4, 9), Angle = 30, Gravity = -3,
            Size = (0.2f, 0.42f), Sizes = [1, 0], Shape = SpriteShape.Square, Spin = (-220, 220), Colors = [yellow, orange] },
        new Emitter { Burst = 1, Rate = 4, Life = 0.6f, Middle = new(0, 0.12f, 0), Size = 8, IsFlat = true, IsLocal = true, IsLight = true,
            Colors = [orange.WithAlpha(0), orange.WithAlpha(0.3f), orange.WithAlpha(0)] })
    { PlaysAtOnce = false };
}
