/*
 * Builds two animation graphs, one for pets on paws and one for winged pets. They differ in the
 * looping move and the attack clip, and share state names, so callers can drive both alike. Gait
 * is computed per pose from velocity, while attacks are keyed clips on a layer of their own.
 * Static fields initialise in textual order, so the clips must stay above the graphs that take
 * them.
 */
namespace Corvane;

/// <summary>How pets move. They answer to "VelX" and "VelZ"; the triggers and flags below belong to their abilities.</summary>
static class PetMoves
{
    static readonly Handle velX = "VelX";
    static readonly Handle velZ = "VelZ";
    static readonly Handle body = "Body";
    static readonly Handle head = "Head";
    static readonly Handle tail = "Tail";
    static readonly Handle leftWing = "Wing_Left";
    static readonly Handle rightWing = "Wing_Right";

    /// <summary>Opposite paws go together.</summary>
    static readonly (Handle Leg, float Phase)[] legs = [("Leg_FrontLeft", 0), ("Leg_BackRight", 0), ("Leg_FrontRight", 0.5f), ("Leg_BackLeft", 0.5f)];

    /// <summary>
    /// Crouches down and back until 0.16, then leaps up and forward by 0.3. The last keys return to
    /// zero, so the body ends at rest.
    /// </summary>
    static readonly Clip pounce = new Clip(0.6f)
        .Turn("Body", (0, 0, 0, 0), (0.16f, 18, 0, 0), (0.3f, -30, 0, 0), (0.6f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.16f, 0, -0.2f, -0.3f), (0.3f, 0, 0.7f, 0.6f), (0.6f, 0, 0, 0));

    static readonly Clip cast = new Clip(1) { IsLoop = true }
        .Shift("Body", (0, 0, 0.6f, 0), (0.5f, 0, 1, 0), (1, 0, 0.6f, 0))
        .Turn("Head", (0, -24, 0, 0), (0.5f, -34, 0, 0), (1, -24, 0, 0));

    /// <summary>
    /// 720 is two whole turns, so the body ends facing as it began.
    /// </summary>
    static readonly Clip spin = new Clip(0.8f).Turn("Body", (0, 0, 0, 0), (0.8f, 0, 720, 0));

    static readonly Clip swoop = new Clip(0.7f)
        .Turn("Body", (0, 0, 0, 0), (0.2f, -40, 0, 0), (0.4f, 34, 0, 0), (0.7f, 0, 0, 0))
        .Turn("Wing_Left", (0, 0, 0, 0), (0.2f, 0, 0, -50), (0.36f, 0, 0, 46), (0.7f, 0, 0, 0))
        .Turn("Wing_Right", (0, 0, 0, 0), (0.2f, 0, 0, 50), (0.36f, 0, 0, -46), (0.7f, 0, 0, 0));

    public static readonly ClipGraph OnPaws = Graph(new Clip(1, Trot) { IsLoop = true }, pounce);
    public static readonly ClipGraph OnWings = Graph(new Clip(1, Flap) { IsLoop = true }, swoop);

    static ClipGraph Graph(Clip going, Clip attack) => new(
        new ClipLayer("Body").State("Move", going, speed: Cadence),
        new ClipLayer("Attack")
            .State("None")
            .Once("Wing Attack", attack, blend: 0.05f)
            .Once("Spin Attack", spin, blend: 0.05f)
            .Once("Battle Shoot Attack", Spit(isLoop: false), blend: 0.05f)
            .While("Projectile Attack", Spit(isLoop: true))
            .While("Cast Spell", cast)
            .While("Defend", Spit(isLoop: true)));

    /// <summary>
    /// The body stays still until 0.24, when the head has snapped down, and then recoils 0.3 within
    /// 0.04.
    /// </summary>
    static Clip Spit(bool isLoop) => new Clip(0.5f) { IsLoop = isLoop }
        .Turn("Head", (0, 0, 0, 0), (0.16f, -34, 0, 0), (0.24f, 20, 0, 0), (0.5f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.24f, 0, 0, 0), (0.28f, 0, 0, -0.3f), (0.5f, 0, 0, 0));

    /// <summary>
    /// Playback quickens with ground speed: 10 gives a rate of 2, and from 24 upwards it stays at
    /// 3.4.
    /// </summary>
    static float Cadence(Animator animator) => 1 + MathF.Min(2.4f, Speed(animator.Get(velX), animator.Get(velZ)) * 0.1f);

    static float Speed(float x, float z) => new Vector2(x, z).Length();

    static void Trot(Pose pose)
    {
        // Blends standing into trotting, full from speed 5. At 2.5 it is 0.5, so legs swing by 22
        // instead of 44.
        var going = MathF.Min(1, Speed(pose[velX], pose[velZ]) / 5);
        var beat = MathF.Tau * pose.Part;
        foreach (var (leg, phase) in legs) pose.Turn(leg, going * 44 * MathF.Sin(beat + phase * MathF.Tau), 0, 0);
        // The absolute sine lifts the body twice a cycle, once for each diagonal pair; the small
        // plain sine is breathing, which fades as speed grows.
        pose.Shift(body, 0, going * 0.12f * MathF.Abs(MathF.Sin(beat)) + (1 - going) * 0.02f * MathF.Sin(beat), 0);
        pose.Turn(body, going * 5 * MathF.Sin(beat * 2), 0, 0);
        pose.Turn(head, 4 * MathF.Sin(beat + 1), (1 - going) * 8 * MathF.Sin(beat), 0);
        pose.Turn(tail, 8 * MathF.Sin(beat), 18 * MathF.Sin(beat), 0);
    }

    static void Flap(Pose pose)
    {
        // Two wingbeats fit in one loop; a whole number keeps the loop's end level with its start.
        var beat = MathF.Tau * pose.Part * 2;
        var flap = 32 * MathF.Sin(beat);
        pose.Turn(leftWing, 0, 0, -flap);
        pose.Turn(rightWing, 0, 0, flap);
        pose.Shift(body, 0, -0.16f * MathF.Sin(beat - 0.6f), 0);
        pose.Turn(body, Math.Clamp(pose[velZ] * 1.2f, -20, 30), 0, Math.Clamp(pose[velX] * -1.4f, -24, 24));
        pose.Turn(tail, 10 * MathF.Sin(beat - 1), 0, 0);
    }
}
