/*
 * Builds a dragonfly enemy and its movements: a flying loop, a wind-up, two attacks and a fall.
 * The tail is a Chain that the model, the loop and the clips share, so its joints are named in one
 * place only. The four wings come from one method that mirrors them by sign, and Fly turns them by
 * the names given in the model.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Four wings that one hardly sees, two eyes that one does, and a long thin tail.</summary>
static class DragonFlyLook
{
    static readonly Surface shell = Paint.Lined("#12B5CB");
    static readonly Surface dark = Paint.Lined("#0B5D7A");
    static readonly Surface glass = new(Color.Hex("#D8FBFF").WithAlpha(0.55f)) { Glow = Color.Hex("#7FE3FF").Times(0.25f), Outline = Color.Hex("#0B5D7A"),
        OutlineWidth = 0.04f };
    static readonly Mesh wing = Meshes.Slab(0.04f, (0.2f, 0), (0.6f, 1.6f), (0.4f, 3.6f), (-0.1f, 4), (-0.5f, 3.4f), (-0.4f, 1.2f));
    /// <summary>
    /// Five joints 0.8 apart. The sting hangs on the last one, so it follows the bends of the whole
    /// tail.
    /// </summary>
    static readonly Chain tail = new("Tail", 5, new(0, 0, -0.8f));

    static readonly Model model = new("Dragonfly")
    {
        new Model("Body", 0, 3.6f, 0)
        {
            Capsule(0.7f, 2.1f, 10).Turned(84, 0, 0).In(shell),
            Ring(0.74f, 0.3f, 0.7f, 10).At(0, 0, -0.3f).Turned(90, 0, 0).In(dark),
            new Model("Head", 0, 0.1f, 1.2f) { Sphere(0.5f, 8).In(dark), Both(Sphere(0.56f, 10).At(0.48f, 0.16f, 0.16f).In(Paint.RedLight)),
                new Model("Muzzle", 0, -0.2f, 0.6f) },
            Both(Cone(0.08f, 0.9f, 4).At(0.4f, -0.8f, 0.3f).Turned(160, 0, 14).In(dark), Cone(0.08f, 0.9f, 4).At(0.4f, -0.8f, -0.4f).Turned(200, 0, 14)
                .In(dark)),
            Wing("Wing_Left", -1, 0.5f, 14),
            Wing("Wing_Right", 1, 0.5f, 14),
            Wing("Back_Left", -1, -0.3f, -20),
            Wing("Back_Right", 1, -0.3f, -20),
            tail.Build(new(0, 0, -1), i => [Capsule(0.34f - i * 0.03f, 1.1f).At(0, 0, -0.4f).Turned(90, 0, 0).In(i % 2 == 0 ? shell : dark)],
                new Model("Sting", 0, 0, -0.8f) { Cone(0.2f, 1, 5).At(0, 0, -0.3f).Turned(-90, 0, 0).In(Paint.RedLight) }),
        },
    };

    /// <summary>Bends its tail forward under itself.</summary>
    static readonly Clip windUp = tail.Bend(new Clip(0.5f), (0, 0, 0, 0), (0.45f, 24, 0, 0)).Turn("Body", (0, 0, 0, 0), (0.45f, -44, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.45f, 0, 0.8f, -0.3f));

    /// <summary>
    /// Goes on from the wind-up's last angles, 24 for the tail joints and -44 for the body, and
    /// whips both the other way within 0.08 seconds.
    /// </summary>
    static readonly Clip cast = tail.Bend(new Clip(0.6f), (0, 24, 0, 0), (0.08f, -6, 0, 0), (0.6f, 0, 0, 0))
        .Turn("Body", (0, -44, 0, 0), (0.08f, 20, 0, 0), (0.6f, 0, 0, 0));
    /// <summary>
    /// 720 degrees are two whole turns, so the body can hold that angle from 0.35 seconds on and
    /// still end facing front.
    /// </summary>
    static readonly Clip spin = new Clip(0.6f).Turn("Body", (0, 0, 0, 0), (0.35f, 0, 720, 0), (0.6f, 0, 720, 0))
        .Shift("Body", (0, 0, 0.8f, 0), (0.08f, 0, -1.8f, 0), (0.35f, 0, -1.6f, 0), (0.6f, 0, 0, 0));

    /// <summary>
    /// The body rests at 3.6, so -3.1 leaves it 0.5 above the ground. The key at 0.6 seconds is a
    /// small bounce.
    /// </summary>
    static readonly Clip fall = new Clip(0.8f)
        .Turn("Body", (0, 0, 0, 0), (0.5f, 30, 540, 120), (0.8f, 10, 560, 170))
        .Shift("Body", (0, 0, 0, 0), (0.12f, 0, 0.6f, 0), (0.5f, 0, -3.1f, 0), (0.6f, 0, -2.8f, 0), (0.8f, 0, -3.1f, 0));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.4f, Fly) { IsLoop = true }, windUp, fall, ("Fly Cast Spell", cast),
        ("Fly Spin Attack", spin));

    public static readonly Template Template = new("Dragonfly Look", () => new SceneObject("Dragonfly", new Figure(model), new Animator(moves)));

    /// <summary>
    /// x is -1 for left and 1 for right, and mirrors the place, the sweep and the side to which the
    /// wing points.
    /// </summary>
    static Model Wing(string name, float x, float z, float sweep) =>
        new(name, x * 0.4f, 0.5f, z) { (Of(wing, 0.08f, 1, 1.1f) with { Rotation = Turn.Yaw(x * -sweep) * Turn.Euler(0, 0, x * -90) }).In(glass) };

    /// <summary>The wings beat far faster than it sways.</summary>
    static void Fly(Pose pose)
    {
        EnemyMoves.Hover(pose);
        var beat = MathF.Tau * pose.Part;
        // Twelve beats in a loop of 1.4 seconds. It has to be a whole number, or the wings would
        // jump where the loop starts again.
        var flap = 26 * MathF.Sin(beat * 12);
        pose.Turn("Wing_Left", 0, 0, -10 - flap);
        pose.Turn("Wing_Right", 0, 0, 10 + flap);
        // The back pair takes the flap with the other sign, so it goes one way while the front
        // pair goes the other.
        pose.Turn("Back_Left", 0, 0, -10 + flap);
        pose.Turn("Back_Right", 0, 0, 10 - flap);
        tail.Wave(pose, default, new(4, 5, 0), beat);
    }
}
