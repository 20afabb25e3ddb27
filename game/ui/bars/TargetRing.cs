/*
 * Marks a target with a ring and four wedges, built at scale zero, which Show, hooked by UnitUI to
 * its enemy's targeting event, grows to the radius or shrinks away.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>The ring on the ground around whatever the hero's gun has taken for its target.</summary>
public sealed class TargetRing : Component
{
    const float TurnTime = 3, GrowTime = 0.15f, Lift = 0.15f;

    static readonly Surface light = new(Style.Danger) { Glow = Style.Danger.Times(0.8f), Outline = Color.Clear };

    /// <summary>
    /// Drawn at radius 1, so the scale that Show sets is the ring's radius. Wedge i stands at i *
    /// 90 degrees: i = 1 gives (0.82, 0, 0).
    /// </summary>
    static readonly Model look = new("Target Ring")
    {
        Ring(1, 0.06f, 0.9f, 32).In(light),
        Enumerable.Range(0, 4).Select(i => Wedge(0.26f, 0.06f, 0.34f).Turned(0, i * 90, 0)
            .At(MathF.Sin(i * MathF.PI / 2) * 0.82f, 0, MathF.Cos(i * MathF.PI / 2) * 0.82f).In(light)),
    };

    readonly float radius;

    TargetRing(float radius) => this.radius = radius;

    public static SceneObject Build(float radius)
    {
        var ring = new SceneObject("ring", new Figure(look) { CastsShadow = false }, new TargetRing(radius)).At(new Vector3(0, Lift, 0));
        ring.Place.LocalScale = default;
        return ring;
    }

    public void Show(bool isTarget)
    {
        // The turn repeats without end, so it is stopped here before another begins or the ring
        // shrinks.
        Place.StopTweens();
        Place.ScaleTo(isTarget ? radius : 0, GrowTime);
        if (isTarget) Place.TurnBy(new Vector3(0, 360, 0), TurnTime).Ease(Ease.Linear).Repeat();
    }

    /// <summary>Gone, without a way there.</summary>
    public void Clear()
    {
        Place.StopTweens();
        Place.LocalScale = default;
    }
}
