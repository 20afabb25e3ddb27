/*
 * Builds a scorpion whose curled tail does most of the acting. The tail is a chain of six links:
 * Crawl keeps it curled and swaying, windUp opens it, and stab whips it over the head and lets it
 * curl up again. Those three have to agree on the bend at their ends, or the tail jumps between
 * clips. The other attack leaves the tail alone and uses the claws and the body. Chain, legs and
 * paints stand above the model, since static fields are set from top to bottom.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Two claws in front, and a tail that hangs over everything. Its sting shines.</summary>
static class ScorpionLook
{
    /// <summary>
    /// The resting bend of each link, in degrees. Every link adds its own to the one before, so six
    /// of them come to 186, and the sting points forward over the back.
    /// </summary>
    const float Curl = 31;

    static readonly Surface plate = Paint.Lined("#5A35B0");
    static readonly Surface edge = Paint.Lined("#F2E8D2");
    static readonly Chain tail = new("Tail", 6, new(0, 0.72f, -0.72f));
    static readonly Legs legs = new(4, Paint.Frame, plate) { Hip = new(1, -0.1f, 1), Gap = 0.65f, Stand = new(2.7f, 0, 1.8f), StandGap = 1.15f };

    static readonly Model model = new("Scorpion")
    {
        new Model("Body", 0, 1.5f, 0)
        {
            Enumerable.Range(0, 4).Select(i => Box(2.3f - i * 0.26f, 0.95f, 1.1f, 0.3f).At(0, 0.1f, 1.1f - i * 0.9f).In(edge)),
            new Model("Head", 0, 0.2f, 1.8f) { Box(1.5f, 0.7f, 0.7f, 0.3f).In(Paint.Dark), Both(Sphere(0.2f, 8).At(0.42f, 0.14f, 0.3f).In(Paint.RedLight)) },
            Claws.Claw("Left", new(-1.1f, 0, 1.4f), plate, plate, edge, 1.35f),
            Claws.Claw("Right", new(1.1f, 0, 1.4f), plate, plate, edge, 1.35f),
            legs.Models,
            tail.Build(new(0, 0.3f, -1.7f),
                i => [Sphere(0.56f - i * 0.05f, 8).In(i % 2 == 0 ? edge : plate), Capsule(0.4f - i * 0.04f, 1.1f).At(0, 0.36f, -0.36f).Turned(-45, 0, 0)
                .In(plate)],
                new Model("Sting", 0, 0.6f, -0.6f)
                    { Sphere(0.62f, 8).In(plate), Cone(0.34f, 1.7f, 6).At(0.0f, 0.9f, -0.5f).Turned(-24, 0, 0).In(Paint.RedLight) }),
        },
    };

    /// <summary>The tail draws back.</summary>
    static readonly Clip windUp = tail.Bend(new Clip(0.6f), (0, Curl, 0, 0), (0.5f, 17, 0, 0), (0.6f, 16, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.5f, 0, -0.3f, -0.6f));

    /// <summary>
    /// Takes the bend from 16, where windUp leaves it, to 42 per link in 0.07 seconds: 96 degrees
    /// in all become 252. The body leaps from 0.6 behind to 2.6 in front in the same time. The last
    /// key returns to Curl, ready for Crawl.
    /// </summary>
    static readonly Clip stab = tail.Bend(new Clip(0.8f), (0, 16, 0, 0), (0.07f, 42, 0, 0), (0.3f, 41, 0, 0), (0.8f, Curl, 0, 0))
        .Shift("Body", (0, 0, -0.3f, -0.6f), (0.07f, 0, 0, 2.6f), (0.3f, 0, 0, 2.4f), (0.8f, 0, 0, 0))
        .Turn("Body", (0, 0, 0, 0), (0.07f, 12, 0, 0), (0.3f, 10, 0, 0), (0.8f, 0, 0, 0));

    /// <summary>
    /// The claws start 50 degrees outward and cross to 50 degrees inward in 0.08 seconds, while the
    /// raised front of the body comes down.
    /// </summary>
    static readonly Clip stomp = new Clip(0.6f)
        .Turn("Claw_Left", (0, 0, -50, 0), (0.08f, 0, 50, 0), (0.6f, 0, 0, 0))
        .Turn("Claw_Right", (0, 0, 50, 0), (0.08f, 0, -50, 0), (0.6f, 0, 0, 0))
        .Turn("Body", (0, -14, 0, 0), (0.08f, 12, 0, 0), (0.6f, 0, 0, 0));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, Crawl) { IsLoop = true }, windUp, EnemyMoves.Overturn(legs, 0.5f), ("Stab Attack", stab),
        ("Stomp Attack", stomp));

    public static readonly Template Template = new("Scorpion Look", () => new SceneObject("Scorpion", new Figure(model), new Animator(moves)));

    static void Crawl(Pose pose)
    {
        legs.Crawl(pose);
        // Curl is the resting bend here and the other vector is the sway around it, so the tail
        // stays between 29 and 33 degrees per link.
        tail.Wave(pose, new(Curl, 0, 0), new(2, 0, 4), MathF.Tau * pose.Part, 0.3f);
    }
}
