/*
 * Drops a lump of ice and, when it bursts, raises 22 spikes around the aim. FallingAbility runs
 * the course: landing at 0.1 seconds and burst at 1, which the rock's Plunge repeats as 0.1 and
 * 0.9. The damage is dealt once, by Burst, over the whole Radius, while Spike only builds what is
 * seen.
 */
using static Corvane.Engine.Shapes;

/// <summary>A frozen rock drops; then it is spikes, all around.</summary>
public sealed class IceSpikes : FallingAbility
{
    const float Radius = 9;
    const int Spikes = 22;

    static readonly Template rock = new("Ice Rock", () => new SceneObject("Rock", new Plunge(new(0, 50, 0), 0.1f, 0.9f),
        new Trail { Width = 3, Seconds = 0.15f, Color = Ice.Light.WithAlpha(0.8f), End = Color.White.WithAlpha(0) })
        .With(new SceneObject("Lump", new Figure(new Model("Lump") { Ice.Lump(1.8f) }), new Pulse()).At(new(0, 1.4f, 0))));

    static readonly Template spikes = new("Ice Spikes Burst",
        () => new SceneObject("Spikes", ZoneTemplates.Burst(Radius, Ice.Light, SpriteShape.Star), new SelfDestruct { selfdestruct_in = 3 })
        .With([.. Enumerable.Range(0, Spikes).Select(Spike)]));

    static readonly Template cracks = Cracks.Make("Ice Cracks", Radius * 0.55f, Ice.Light, 1);

    public static readonly Template Template = Make("Ice Spikes Strike", () => new IceSpikes
    {
        targetRadius = Radius, bombPrefab = rock, crackedGroundFX = cracks, explosionFX = spikes, hitGroundSFX = Sound("something_lands"),
        afterHitSFX = Sound("ice_creaks"), finishSFX = Sound("ice_breaks"),
    });

    /// <summary>What items add to abilities does not count here.</summary>
    protected override void Burst(Vector3 aim) => Blast(aim, targetRadius, RollHit(data.damageMultiplier));

    /// <summary>In two rings that lean outwards, the inner one high.</summary>
    static SceneObject Spike(int index)
    {
        // Indexes 0, 3, 6 up to 21 are inner, eight of the 22; the other fourteen form the outer
        // ring.
        var isInner = index % 3 == 0;
        var yaw = index * 360f / Spikes;
        // The remainder runs from 0 to 4, so heights vary by a factor of 0.8 to 1.2 in a fixed
        // pattern: index 1 gives 2, a factor of 1 and a height of 4.4.
        var height = (isInner ? 7.5f : 4.4f) * (0.8f + index * 7 % 5 * 0.1f);
        // Inner spikes stand about 2.5 from the middle; outer ones at about 5.9 or 7, by even or
        // odd index, which keeps the ring from looking too regular.
        var at = Turn.Direction(yaw) * Radius * (isInner ? 0.28f : 0.66f + index % 2 * 0.12f);
        var spike = new SceneObject("Spike",
            new Figure(new Model("Spike") { Cone(isInner ? 1 : 0.75f, height, 5).At(0, height / 2 - 0.3f, 0).In(isInner ? Ice.Core : Ice.Crystal) }),
            new Upthrust(isInner ? 0 : 0.06f, 1.2f)).At(at);
        // The tilt is applied first and the yaw then turns it to the spike's own direction; the
        // other way round, they would all lean to the same side.
        spike.Place.LocalRotation = Turn.Yaw(yaw) * Turn.Euler(isInner ? 14 : 38, 0, 0);
        return spike;
    }
}
