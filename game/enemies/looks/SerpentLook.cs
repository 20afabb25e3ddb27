/*
 * Builds three snakes from one Make method, which takes the paints, the hood and the size. The
 * tail and the neck are chains, and the clips bend the neck link by link and turn the head against
 * it, so that it keeps looking forward. Slither drives both chains while the snake lives and
 * moves, windUp leads into bite, and die lays the neck down. The three share these moves, so a
 * changed clip changes every kind. Chains, meshes and paints must stand above the templates, whose
 * Make reads them at once.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Snakes: a long tail on the ground, a neck that stands up, and a head that shoots forward. The cobra wears a hood.</summary>
static class SerpentLook
{
    const float BossSize = 2.3f;

    static readonly Surface green = Paint.Lined("#12B886");
    static readonly Surface yellow = Paint.Lined("#FFE066");
    static readonly Surface rust = Paint.Lined("#E8590C");
    static readonly Surface cream = Paint.Lined("#FFF0D6");
    static readonly Surface night = Paint.Lined("#364FC7");
    static readonly Surface sky = Paint.Lined("#91A7FF");
    static readonly Mesh hood = Meshes.Slab(0.05f, (0, -0.4f), (0.9f, 0.4f), (1.3f, 1.5f), (0.7f, 2.4f), (0, 2.6f), (-0.7f, 2.4f), (-1.3f, 1.5f),
        (-0.9f, 0.4f));

    static readonly Chain tail = new("Tail", 8, new(0, 0, -0.85f));
    static readonly Chain neck = new("Neck", 4, new(0, 0.75f, 0));

    /// <summary>Leans far back, with its mouth open.</summary>
    static readonly Clip windUp = neck.Bend(new Clip(0.5f), (0, 6, 0, 0), (0.4f, -15, 0, 0), (0.5f, -16, 0, 0)).Turn("Jaw", (0, 0, 0, 0), (0.4f, 44, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.4f, 60, 0, 0));

    /// <summary>
    /// Begins in the pose that windUp ends in. The four neck links go from -64 degrees in all to
    /// 84, and the head turns from 60 to -70, so its own tilt moves only from -4 to 14. The jaw is
    /// widest at 0.06 seconds and shut at 0.12, just after the lunge is at its farthest.
    /// </summary>
    static readonly Clip bite = neck.Bend(new Clip(0.7f), (0, -16, 0, 0), (0.07f, 21, 0, 0), (0.25f, 20, 0, 0), (0.7f, 6, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.07f, 0, 0, 4.4f), (0.2f, 0, 0, 4), (0.7f, 0, 0, 0))
        .Turn("Head", (0, 60, 0, 0), (0.07f, -70, 0, 0), (0.25f, -70, 0, 0), (0.7f, 0, 0, 0))
        .Turn("Jaw", (0, 44, 0, 0), (0.06f, 50, 0, 0), (0.12f, 0, 0, 0), (0.7f, 0, 0, 0));

    /// <summary>
    /// Four links at 24 degrees make 96, so the neck ends up lying along the ground, and the head
    /// rolls over to one side.
    /// </summary>
    static readonly Clip die = neck.Bend(new Clip(1), (0, 6, 0, 0), (0.2f, -14, 0, 10), (0.6f, 24, 0, 4), (1, 23, 0, 6))
        .Turn("Head", (0, 0, 0, 0), (0.6f, -20, 0, 30), (1, -16, 0, 40)).Shift("Body", (0, 0, 0, 0), (0.6f, 0, -0.2f, 0));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, Slither) { IsLoop = true }, windUp, die, ("Bite Attack", bite));

    public static readonly Template Cobra = Make("Cobra Look", green, yellow, hasHood: true);
    public static readonly Template Snake = Make("Snake Look", rust, cream, hasHood: false);
    public static readonly Template Boss = Make("Great Snake Look", night, sky, hasHood: true, BossSize);

    static Template Make(string name, Surface skin, Surface belly, bool hasHood, float size = 1)
    {
        // Built once for each kind. Without a hood the list is empty and adds nothing to the head,
        // and the tail ends in a shining capsule instead of a cone. Links 1, 4 and 7 of the tail
        // get the belly's colour, which makes the rings.
        var model = new Model("Serpent")
        {
            new Model("Body", 0, 0.55f, 0.6f)
            {
                Sphere(0.66f, 10).In(skin),
                neck.Build(default, i => [Capsule(0.58f - i * 0.03f, 1.2f).At(0, 0.36f, 0).In(skin), Capsule(0.42f, 0.9f).At(0, 0.36f, 0.24f).In(belly)],
                    new Model("Head", 0, 0.7f, 0)
                    {
                        Box(1.1f, 0.62f, 1.3f, 0.3f).At(0, 0.16f, 0.3f).In(skin),
                        Both(Sphere(0.17f, 8).At(0.48f, 0.32f, 0.62f).In(Paint.RedLight), Cone(0.08f, 0.5f, 4).At(0.26f, -0.24f, 0.86f).Turned(180, 0, 0)
                            .In(Paint.Shell)),
                        new Model("Jaw", 0, -0.1f, 0) { Box(0.86f, 0.24f, 1.1f, 0.3f).At(0, -0.06f, 0.4f).In(belly) },
                        hasHood ? [Of(hood, 0.3f, 0.9f, 1.15f).At(0, -1.9f, -0.3f).Turned(0, 90, 0).In(skin),
                            .. Both(Sphere(0.3f, 8).At(0.6f, -0.5f, -0.1f).In(belly))] : [],
                    }),
                tail.Build(new(0, 0, -0.3f), i => [Capsule(0.62f - i * 0.06f, 1.3f).At(0, -0.05f, -0.4f).Turned(90, 0, 0).In(i % 3 == 1 ? belly : skin)],
                    new Model("Tip", 0, 0, -0.7f)
                        { hasHood ? Cone(0.18f, 0.8f, 6).Turned(-90, 0, 0).In(belly) : Capsule(0.3f, 0.9f).Turned(90, 0, 0).In(Paint.OrangeLight) }),
            },
        };
        return new(name, () =>
        {
            var snake = new SceneObject("Serpent", new Figure(model), new Animator(moves));
            // The size is set on the object and not in the model, so the clips grow with it: the
            // lunge of 4.4 becomes about 10.1 for the boss.
            snake.Place.LocalScale = new(size);
            return snake;
        });
    }

    static void Slither(Pose pose)
    {
        var (going, _) = EnemyMoves.Going(pose);
        var beat = MathF.Tau * pose.Part;
        // The tail still sways by 12 degrees when going is 0, and by 28 when it is 1. The body's
        // own swing has no such base, so it stops with the snake.
        tail.Wave(pose, default, new(0, 12 + 16 * going, 0), beat, 0.9f);
        neck.Wave(pose, new(6, 0, 0), new(3, 0, 5), beat, 0.5f);
        pose.Turn("Body", 0, 10 * going * MathF.Sin(beat + 0.8f), 0);
        // The neck rests at 6 degrees per link, 24 in all, and -22 takes nearly all of that back,
        // so the head stays level.
        pose.Turn("Head", -22, 0, 6 * MathF.Sin(beat - 1));
    }
}
