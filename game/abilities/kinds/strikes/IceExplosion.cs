/*
 * Uses FallingAbility for a strike in which nothing falls: a burst of frost stands in the place of
 * the bomb, and an explosionTime of 0 leaves no delay before the pieces and the hit. No
 * crackedGroundFX is set, so the base skips its landing step.
 */
using static Corvane.Engine.Shapes;

/// <summary>The air itself freezes at the aim, at once, and goes to pieces.</summary>
public sealed class IceExplosion : FallingAbility
{
    const float Radius = 7;

    static readonly Model shell = new("Shell") { Enumerable.Range(0, 26).Select(Shard) };

    static readonly Template frost = new("Frozen Air", () => new SceneObject("Frost", ZoneTemplates.Burst(Radius, Ice.Light, SpriteShape.Star).AndEnd()));
    static readonly Template pieces =
        new("Frozen Air Pieces", () => new SceneObject("Pieces", new Debris(shell) { Speed = (3, 9), Lift = (2, 14), Gravity = 34, Life = (0.8f, 1.5f) }));

    public static readonly Template Template = Make("Ice Explosion", () => new IceExplosion
    {
        networkSync = false, targetRadius = Radius, bombPrefab = frost, explosionFX = pieces, explosionTime = 0, shake = (0.4f, 2, 2),
        releaseSFX = Sound("ice_breaks"),
    });

    /// <summary>A dome of plates, as wide as it strikes.</summary>
    static Part Shard(int index)
    {
        // Height and width follow a sphere: plate 0 is at 0.1 and about 5.6 from the axis, plate
        // 25 at about 0.97 and only 1.5 from it. Since up stays below 1, the root is always
        // defined.
        var up = 0.1f + 0.9f * index / 26;
        var around = Turn.Direction(index * 137.5f) * MathF.Sqrt(1 - up * up) * Radius * 0.8f;
        return Box(1.3f, 1.5f, 0.3f, 0.3f, 0.5f).At(around.X, up * Radius * 0.7f, around.Z).Turned(index * 40, index * 137.5f, 20)
            .In(index % 3 == 0 ? Ice.Core : Ice.Crystal);
    }
}
