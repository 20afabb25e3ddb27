/*
 * Draws a jagged ring of lightning and gives it to WaveAbility, its base, as the wave, with the
 * count, radius and growth time set in the template. Corner places the bends, Piece spans a thin
 * box between two neighbours, and arc strings them into two rings, one inside the other. All of it
 * is built for a radius of about 1. Strike deals damage only.
 */
using static Corvane.Engine.Shapes;

/// <summary>Three waves of lightning, one after the other.</summary>
public sealed class StunWave : WaveAbility
{
    /// <summary>
    /// Keep it even: corners bend outwards and inwards by turns, and an odd count would put two
    /// outward ones side by side at the seam.
    /// </summary>
    const int Corners = 30;

    static readonly Color electric = Color.Hex("#4F8BFF");
    static readonly Surface bolt = new(Color.White) { Glow = electric.Times(1.1f) };

    /// <summary>Lightning that runs once around.</summary>
    static readonly Model arc = new("Arc") { Enumerable.Range(0, Corners).SelectMany(i => new[] { Piece(i, 0.94f, 0.05f), Piece(i, 0.86f, 0.03f) }) };

    static readonly Template wave = new("Stun Wave Ring", () => new SceneObject("Wave",
        new Figure(arc) { CastsShadow = false },
        new Marker { Radius = 1, Color = electric },
        new Particles(new Emitter { Rate = 200, Life = (0.08f, 0.2f), From = EmitFrom.Rim, Radius = 0.97f, Middle = new(0, 0.08f, 0), Angle = 70,
            Speed = (0.8f, 2),
            Size = (0.02f, 0.05f), Streak = 0.06f, Colors = [Color.White.Times(1.5f), electric.Times(1.4f)] })));

    public static readonly Template Template = Make("Stun Wave", () => new StunWave { wavePS = wave, waves = 3, radius = 16, expansionTime = 0.65f,
        initialSFX = Sound("lightning_waves"), animationData = AbilityMoves.Spread });

    protected override void Strike(Unit unit) => unit.TakeDamage(RollHit(data.damageMultiplier));

    static Part Piece(int index, float radius, float height)
    {
        // The remainder joins corner 29 back to corner 0 and closes the ring.
        var (from, to) = (Corner(index, radius, height), Corner((index + 1) % Corners, radius, height));
        var (middle, way) = ((from + to) / 2, to - from);
        // A tenth longer than the gap, so that neighbours overlap at the bends.
        return Box(0.018f, 0.03f, way.Length() * 1.1f, 0).At(middle.X, middle.Y, middle.Z).In(bolt) with { Rotation = Turn.Towards(way) };
    }

    /// <summary>
    /// Fixed arithmetic stands in for chance, so both pieces that meet at a corner get the same
    /// point. Corners 0, 1 and 2 are moved by 0.035, -0.049 and 0.063, and heights rise in steps of
    /// 0.03 up to 0.09.
    /// </summary>
    static Vector3 Corner(int index, float radius, float height) =>
        Turn.Direction(index * 360f / Corners) * (radius + (index % 2 == 0 ? 0.035f : -0.035f) * (1 + index % 3 * 0.4f))
            + new Vector3(0, height + index * 5 % 4 * 0.03f, 0);
}
