namespace Corvane;

/// <summary>What the movements of all enemies have in common, and ways to go that fit every body with the joints that they name.</summary>
static class EnemyMoves
{
    static readonly Handle velX = "VelX", velZ = "VelZ", body = "Body", head = "Head", tail = "Tail", feet = "Feet", rotor = "Rotor";
    static readonly Handle leftWing = "Wing_Left", rightWing = "Wing_Right", leftTip = "Tip_Left", rightTip = "Tip_Right";

    /// <summary>Knocked back for a moment.</summary>
    static readonly Clip flinch = new Clip(0.3f)
        .Turn("Body", (0, 0, 0, 0), (0.06f, -14, 6, 0), (0.3f, 0, 0, 0))
        .Stretch("Body", (0, 1, 1, 1), (0.05f, 1.12f, 0.82f, 1.12f), (0.16f, 0.96f, 1.08f, 0.96f), (0.3f, 1, 1, 1));

    /// <summary>
    /// Goes all the time. An attack winds up for as long as the enemy warns of it, and strikes by its trigger; death ends everything.
    /// </summary>
    public static ClipGraph Graph(Clip going, Clip windUp, Clip death, params ReadOnlySpan<(Handle Trigger, Clip Clip)> attacks) =>
        Graph(going, windUp, death, [], attacks);

    /// <summary>The same for those that also hold a position for as long as a flag is set.</summary>
    public static ClipGraph Graph(Clip going, Clip windUp, Clip death, ReadOnlySpan<(Handle Flag, Clip Clip)> holds,
        ReadOnlySpan<(Handle Trigger, Clip Clip)> attacks)
    {
        var attack = new ClipLayer("Attack").State("None").While("Wind Up", windUp, blend: 0.08f);
        foreach (var (flag, clip) in holds) attack.While(flag, clip, blend: 0.2f);
        foreach (var (trigger, clip) in attacks) attack.Once(trigger, clip, blend: 0.05f);
        return new ClipGraph(
            new ClipLayer("Going").State("Move", going, Cadence).Until("Revive", "Die", death),
            attack.Until("Revive", "Die"),
            new ClipLayer("Flinch").State("None").Once("Take Damage", flinch, blend: 0.02f).Until("Revive", "Die"));
    }

    /// <summary>Thrown onto its back, where the body lies so much lower than it stood.</summary>
    public static Clip Overturn(Legs legs, float drop) => new Clip(0.9f, legs.Curl)
        .Turn("Body", (0, 0, 0, 0), (0.2f, -24, 0, 10), (0.5f, 0, 10, 176), (0.9f, 0, 14, 180))
        .Shift("Body", (0, 0, 0, 0), (0.22f, 0, 1.6f, 0), (0.5f, 0, -drop, 0), (0.6f, 0, 0.16f - drop, 0), (0.9f, 0, -drop, 0));

    /// <summary>Staggers, and falls over onto its side.</summary>
    public static Clip Topple(float drop) => new Clip(0.9f)
        .Turn("Body", (0, 0, 0, 0), (0.25f, -16, 0, -14), (0.6f, 8, 20, 84), (0.7f, 6, 22, 76), (0.9f, 6, 24, 86))
        .Shift("Body", (0, 0, 0, 0), (0.25f, 0, 0.2f, -0.4f), (0.6f, 0.6f, -drop, -0.4f), (0.9f, 0.6f, -drop, -0.4f));

    /// <summary>How it goes, from standing at 0 to running at 1, and the way.</summary>
    public static (float Going, Vector3 Way) Going(Pose pose)
    {
        var way = new Vector3(pose[velX], 0, pose[velZ]);
        return (MathF.Min(1, way.Length() / 4), way.LengthSquared() > 0.01f ? Vector3.Normalize(way) : default);
    }

    /// <summary>In leaps, squashed where it lands.</summary>
    public static void Hop(Pose pose)
    {
        var (going, _) = Going(pose);
        var beat = MathF.Tau * pose.Part;
        var leap = MathF.Max(0, MathF.Sin(beat)) * going;
        var squash = MathF.Max(0, -MathF.Sin(beat)) * going * 0.2f + 0.03f * MathF.Sin(beat) * (1 - going);
        pose.Shift(body, 0, leap * 1.3f, 0);
        pose.Stretch(body, 1 + squash * 0.6f, 1 - squash + leap * 0.1f, 1 + squash * 0.6f);
        pose.Turn(body, going * (14 * MathF.Cos(beat) + 4), 0, (1 - going) * 3 * MathF.Sin(beat));
        pose.Turn(head, -going * 12 * MathF.Cos(beat - 0.6f), (1 - going) * 8 * MathF.Sin(beat), 0);
        pose.Turn(tail, -going * 24 * MathF.Cos(beat - 0.8f), 0, 0);
        pose.Turn(feet, going * (30 * leap - 10 * MathF.Cos(beat)), 0, 0);
    }

    /// <summary>Floats, leaning into its way, with whatever turns below it.</summary>
    public static void Hover(Pose pose)
    {
        var beat = MathF.Tau * pose.Part;
        pose.Shift(body, 0.1f * MathF.Sin(beat), 0.3f * MathF.Sin(beat), 0);
        pose.Turn(body, Math.Clamp(pose[velZ] * 1.5f, -20, 24) + 2 * MathF.Sin(beat), 0, Math.Clamp(pose[velX] * -1.5f, -20, 20) + 3 * MathF.Cos(beat));
        pose.Turn(head, 3 * MathF.Sin(beat - 1), 5 * MathF.Sin(beat), 0);
        pose.Turn(rotor, 0, 360 * pose.Part, 0);
    }

    /// <summary>On wings of two pieces, leaning into its way.</summary>
    public static void Flap(Pose pose)
    {
        var beat = MathF.Tau * pose.Part * 2;
        var (up, fold) = (38 * MathF.Sin(beat), 30 * MathF.Sin(beat - 1.1f));
        pose.Turn(leftWing, 0, 0, -up);
        pose.Turn(rightWing, 0, 0, up);
        pose.Turn(leftTip, 0, 0, -fold);
        pose.Turn(rightTip, 0, 0, fold);
        pose.Shift(body, 0, -0.3f * MathF.Sin(beat - 0.5f), 0);
        pose.Turn(body, Math.Clamp(pose[velZ] * 1.8f, -20, 28), 0, Math.Clamp(pose[velX] * -1.6f, -24, 24));
        pose.Turn(head, Math.Clamp(pose[velZ] * -1.2f, -20, 16), 0, 0);
        pose.Turn(tail, 10 * MathF.Sin(beat - 1), 8 * MathF.Sin(beat / 2), 0);
    }

    static float Cadence(Animator animator)
    {
        var speed = new Vector2(animator.Get(velX), animator.Get(velZ)).Length();
        return speed < 0.1f ? 0.5f : MathF.Min(0.9f + speed * 0.1f, 2.8f);
    }
}
