/*
 * Gives RingAbility a burst of glass panes to show at each struck unit, and a plain damage hit.
 * Growing the ring, marking units and choosing whom to strike are left to the base.
 */
using static Corvane.Engine.Shapes;

/// <summary>A tone that glass does not survive, and neither do those in its ring.</summary>
public sealed class Shatter : RingAbility
{
    static readonly Color glass = Color.Hex("#C9A6FF");
    static readonly Surface pane = new(glass) { Glow = glass.Times(0.4f), Rim = Color.White, Outline = Color.Hex("#6A3FD0"), OutlineWidth = 0.05f };

    /// <summary>
    /// Twelve panes wind around a circle of radius 1.5 in steps of 74 degrees, at four heights from
    /// 0.4 to 3.1. As 74 does not divide 360, pane 5 comes out 10 degrees past pane 0 and not above
    /// it.
    /// </summary>
    static readonly Model panes = new("Panes")
        { Enumerable.Range(0, 12)
        .Select(i => Box(1.1f, 1.8f, 0.16f, 0.2f, 0.3f).At(Turn.Direction(i * 74).X * 1.5f, 0.4f + i % 4 * 0.9f, Turn.Direction(i * 74).Z * 1.5f)
        .Turned(i * 50, i * 74, i * 30).In(pane)) };

    static readonly Template burst = new("Shatter Burst", () => new SceneObject("Burst", new Debris(panes) { Speed = (12, 26), Life = (0.7f, 1.2f) })
        .With(new SceneObject("Flash", Effects.ImpactSparks(glass, 1.6f))));

    public static readonly Template Template = Make("Shatter", () => new Shatter { explosionFX = burst, initialSFX = Sound("ability_charge"),
        releaseSFX = Sound("glass_breaks"), animationData = AbilityMoves.Slam });

    protected override void Strike(Unit unit) => unit.TakeDamage(RollHit(data.damageMultiplier));
}
