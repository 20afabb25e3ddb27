using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// Legs in pairs from front to back, on a joint called "Body". Their feet stand where they step: half of them swings while the other half stands.
/// Arms swing along, if the model has any. Everything is measured on the right side.
/// </summary>
sealed class Legs(int pairs, Surface thigh, Surface shin)
{
    static readonly Handle body = "Body", head = "Head", leftArm = "Arm_Left", rightArm = "Arm_Right";

    readonly Handle[] thighs = Names("Thigh_", pairs), shins = Names("Shin_", pairs), feet = Names("Foot_", pairs);

    /// <summary>Where the first pair begins on the body, and how far behind it the next one does.</summary>
    public Vector3 Hip { get; init; } = new(1.1f, -0.1f, 0.7f);

    public float Gap { get; init; } = 0.75f;

    /// <summary>Where the ankles of the first pair stand, and how far behind them the next ones do.</summary>
    public Vector3 Stand { get; init; } = new(2.3f, 0, 1.2f);

    public float StandGap { get; init; } = 1.2f;

    /// <summary>Of thigh and shin.</summary>
    public Vector2 Length { get; init; } = new(1.05f, 1.5f);

    /// <summary>Where the knees go: up for those that crawl, forward for those that walk upright.</summary>
    public Vector3 Knee { get; init; } = new(0.6f, 1, 0);

    public float Girth { get; init; } = 0.2f;

    /// <summary>How far and how high a step goes, and with it how much the body sways.</summary>
    public float Step { get; init; } = 0.7f;

    /// <summary>What it stands on. Without it the legs end in points.</summary>
    public Part[] Foot { get; init; } = [];

    public IEnumerable<Model> Models => Enumerable.Range(0, thighs.Length).Select(Leg);

    public void Crawl(Pose pose)
    {
        var (going, way) = EnemyMoves.Going(pose);
        var beat = MathF.Tau * pose.Part;
        pose.Shift(body, 0, Step * (0.1f * MathF.Sin(beat) * (1 - going) + 0.12f * going * MathF.Sin(2 * beat)), 0);
        pose.Turn(body, 3 * going * MathF.Sin(2 * beat), 4 * going * MathF.Sin(beat), 3 * going * MathF.Cos(beat));
        pose.Turn(head, 4 * MathF.Sin(beat), 0, 0);
        pose.Turn(leftArm, -26 * going * MathF.Cos(beat), 0, -4 * MathF.Sin(beat));
        pose.Turn(rightArm, 26 * going * MathF.Cos(beat), 0, 4 * MathF.Sin(beat));
        for (var i = 0; i < thighs.Length; i++)
        {
            var (along, height, _) = Gait.Foot(pose.Part + (i % 2 == i / 2 % 2 ? 0 : 0.5f));
            var foot = new Vector3(Side(i) * Stand.X, Stand.Y + height * Step * going, Stand.Z - StandGap * (i / 2)) + way * along * Step * going;
            pose.Reach(thighs[i], shins[i], feet[i], foot, Knee with { X = Side(i) * Knee.X });
        }
    }

    /// <summary>Drawn in, as those of the dead are.</summary>
    public void Curl(Pose pose)
    {
        for (var i = 0; i < thighs.Length; i++)
        {
            pose.Turn(thighs[i], 0, 0, Side(i) * float.Lerp(70, 34, pose.Part));
            pose.Turn(shins[i], 0, 0, Side(i) * float.Lerp(-60, -130, pose.Part));
        }
    }

    Model Leg(int index) => new(thighs[index], Side(index) * Hip.X, Hip.Y, Hip.Z - Gap * (index / 2))
    {
        Capsule(Girth, Length.X + Girth * 0.8f).At(0, -Length.X / 2, 0).In(thigh),
        new Model(shins[index], 0, -Length.X, 0)
        {
            Sphere(Girth * 1.5f, 8).In(shin),
            Foot.Length == 0
                ? Cone(Girth * 1.5f, Length.Y, 6).At(0, -Length.Y / 2, 0).Turned(180, 0, 0).In(Paint.Shell)
                : Capsule(Girth * 0.9f, Length.Y + Girth * 0.6f).At(0, -Length.Y / 2, 0).In(shin),
            new Model(feet[index], 0, -Length.Y, 0) { Foot.Select(part => index % 2 == 0 ? part.Mirrored() : part) },
        },
    };

    static float Side(int index) => index % 2 == 0 ? -1 : 1;

    static Handle[] Names(string start, int pairs) => [.. Enumerable.Range(0, pairs * 2).Select(i => new Handle(start + i))];
}
