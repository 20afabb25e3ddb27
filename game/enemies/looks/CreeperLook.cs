/*
 * Builds a plant enemy from a round body, a mouth on top and a ring of vines, each of them a
 * Chain. The same Chain objects build the joints into the model and bend them in Creep, so they
 * are made before the model. The clips for winding up, biting and wilting move the head and the
 * body by name, and the graph joins them with the creeping loop.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>A mouth among vines. It pulls itself along by them.</summary>
static class CreeperLook
{
    const int Vines = 6;

    static readonly Surface vine = Paint.Lined("#5C940D");
    static readonly Surface lip = Paint.Lined("#E64980");
    static readonly Surface throat = Paint.Lined("#5F1235");
    /// <summary>
    /// Each vine has its own number in its name, so its joints, such as "Vine2_0", don't clash with
    /// those of another. The model makes joint j 0.07 thinner than the last, from 0.36 down to
    /// 0.15; a seventh joint would get a radius below zero.
    /// </summary>
    static readonly Chain[] vines = [.. Enumerable.Range(0, Vines).Select(i => new Chain("Vine" + i, 4, new Vector3(0, 0, 0.85f)))];

    static readonly Model model = new("Creeper")
    {
        new Model("Body", 0, 0.9f, 0)
        {
            Sphere(1.1f, 10).In(vine),
            Enumerable.Range(0, Vines)
                .Select(i => new Model("Root" + i, Turn.Direction(30 + i * 60) * 0.8f, new Vector3(0, 30 + i * 60, 0)) { vines[i].Build(default,
                j => [Capsule(0.36f - j * 0.07f, 1.1f).At(0, 0, 0.4f).Turned(90, 0, 0).In(vine), Cone(0.12f, 0.44f, 4).At(0, 0.4f - j * 0.05f, 0.4f)
                    .In(lip)]) }),
            new Model("Head", 0, 1, 0.2f)
            {
                Cylinder(0.8f, 1.1f, 1.5f, 0.3f, 10).At(0, 0.3f, 0).In(vine),
                Ring(1.5f, 0.5f, 0.7f, 10).At(0, 0.9f, 0).In(lip),
                Cylinder(1.05f, 0.3f, sides: 10).At(0, 0.8f, 0).In(throat),
                Enumerable.Range(0, 8).Select(i => Cone(0.18f, 0.7f, 4).At(Turn.Direction(i * 45).X * 1.1f, 1.2f, Turn.Direction(i * 45).Z * 1.1f)
                    .In(Paint.Shell)),
            },
        },
    };

    static readonly Clip windUp = new Clip(0.5f).Turn("Head", (0, 0, 0, 0), (0.45f, -30, 0, 0)).Stretch("Head", (0, 1, 1, 1), (0.45f, 1.3f, 0.9f, 1.3f));

    /// <summary>
    /// Its first keys repeat the last ones of the wind-up, -30 degrees and the wide stretch, so the
    /// head doesn't jump. Change them together.
    /// </summary>
    static readonly Clip bite = new Clip(0.6f)
        .Turn("Head", (0, -30, 0, 0), (0.07f, 96, 0, 0), (0.25f, 90, 0, 0), (0.6f, 0, 0, 0))
            .Stretch("Head", (0, 1.3f, 0.9f, 1.3f), (0.07f, 0.9f, 1.8f, 0.9f), (0.25f, 1, 1.5f, 1), (0.6f, 1, 1, 1));

    static readonly Clip wilt = new Clip(0.9f).Stretch("Body", (0, 1, 1, 1), (0.2f, 0.9f, 1.3f, 0.9f), (0.7f, 1.3f, 0.4f, 1.3f), (0.9f, 1.3f, 0.36f, 1.3f))
        .Turn("Head", (0, 0, 0, 0), (0.7f, 80, 0, 30));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.1f, Creep) { IsLoop = true }, windUp, wilt, ("Bite Attack", bite));

    public static readonly Template Template = new("Creeper Look", () => new SceneObject("Creeper", new Figure(model), new Animator(moves)));

    static void Creep(Pose pose)
    {
        var (going, _) = EnemyMoves.Going(pose);
        var beat = MathF.Tau * pose.Part;
        // Vines are 2.1 radians apart, about a third of a wave. Opposite vines, i and i + 3,
        // differ by 6.3, almost a full wave, and so move nearly in step. The sway grows with
        // going: 12 degrees at 0, 22 at 1.
        for (var i = 0; i < Vines; i++) vines[i].Wave(pose, new(4, 0, 0), new(12 + 10 * going, 10, 0), beat + i * 2.1f, 0.9f);
        pose.Turn("Head", 26 + 6 * MathF.Sin(beat), 0, 8 * MathF.Sin(beat));
        pose.Shift("Body", 0, 0.12f * MathF.Sin(beat * 2) * going, 0);
    }
}
