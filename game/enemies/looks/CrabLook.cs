using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>A low walker with six legs, and two claws that it opens wide before it snaps.</summary>
static class CrabLook
{
    static readonly Mesh pincer = Meshes.Slab(0.06f, (-0.1f, 0), (0.1f, 0.5f), (0.7f, 0.6f), (1.5f, 0.06f), (0.8f, 0.16f), (0.3f, 0));
    static readonly CrawlerLegs legs = new(3, Paint.Frame, Paint.Red);

    static readonly Model model = new("Crab")
    {
        new Model("Body", 0, 1.5f, 0)
        {
            Cylinder(1.3f, 0.5f, 0.9f, 0.3f, 10).At(0, -0.14f, 0).In(Paint.Frame),
            Dome(1.5f, 1, 10).At(0, 0.04f, -0.1f).In(Paint.Red),
            Ring(1.58f, 0.2f, 0.8f, 10).At(0, 0.08f, -0.1f).In(Paint.Shell),
            Box(0.5f, 0.3f, 1.5f, 0.3f).At(0, 0.94f, -0.2f).In(Paint.Shell),
            Box(0.16f, 0.2f, 1.1f, 0.3f).At(-0.6f, 0.86f, -0.2f).Turned(0, 0, 24).In(Paint.OrangeLight),
            Box(0.16f, 0.2f, 1.1f, 0.3f).At(0.6f, 0.86f, -0.2f).Turned(0, 0, -24).In(Paint.OrangeLight),
            new Model("Head", 0, 0.2f, 1.1f)
            {
                Box(1.3f, 0.6f, 0.7f, 0.3f).At(0, 0, 0.06f).In(Paint.Dark),
                Sphere(0.23f, 8).At(-0.34f, 0.06f, 0.36f).In(Paint.OrangeLight),
                Sphere(0.23f, 8).At(0.34f, 0.06f, 0.36f).In(Paint.OrangeLight),
                Sphere(0.11f, 8).At(0, 0.18f, 0.4f).In(Paint.OrangeLight),
            },
            Claw("Left", -1),
            Claw("Right", 1),
            legs.Models,
        },
    };

    /// <summary>The claws open slowly, wait, and snap after 0.8 seconds.</summary>
    static readonly Clip bite = new Clip(1.3f)
        .Turn("Claw_Right", (0, 0, 0, 0), (0.45f, -58, 56, 0), (0.72f, -64, 62, 0), (0.8f, 18, -42, 0), (0.95f, 12, -34, 0), (1.3f, 0, 0, 0))
        .Turn("Claw_Left", (0, 0, 0, 0), (0.45f, -58, -56, 0), (0.72f, -64, -62, 0), (0.8f, 18, 42, 0), (0.95f, 12, 34, 0), (1.3f, 0, 0, 0))
        .Turn("Jaw_Right", (0, 0, 0, 0), (0.45f, 0, 40, 0), (0.74f, 0, 44, 0), (0.8f, 0, -4, 0), (1.3f, 0, 0, 0))
        .Turn("Jaw_Left", (0, 0, 0, 0), (0.45f, 0, -40, 0), (0.74f, 0, -44, 0), (0.8f, 0, 4, 0), (1.3f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.6f, 0, 0.24f, -0.7f), (0.74f, 0, 0.2f, -0.8f), (0.8f, 0, -0.1f, 0.9f), (1, 0, 0, 0.6f), (1.3f, 0, 0, 0));

    static readonly Clip die = new Clip(0.9f, legs.Curl)
        .Turn("Body", (0, 0, 0, 0), (0.2f, -24, 0, 10), (0.5f, 0, 10, 176), (0.9f, 0, 14, 180))
        .Shift("Body", (0, 0, 0, 0), (0.22f, 0, 1.6f, 0), (0.5f, 0, -0.4f, 0), (0.6f, 0, -0.26f, 0), (0.9f, 0, -0.42f, 0));

    static readonly Clip crouch = new Clip(0.3f).Shift("Body", (0, 0, 0, 0), (0.3f, 0, -0.3f, -0.4f));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, legs.Crawl) { IsLoop = true }, crouch, die, ("Bite Attack", bite));

    public static readonly Template Template = new("Crab Look", () => new SceneObject("Crab", new Figure(model), new Animator(moves)));

    static Model Claw(string side, float x) => new("Claw_" + side, x * 1.1f, -0.02f, 0.8f)
    {
        Capsule(0.24f, 1).At(x * 0.24f, 0, 0.34f).Turned(90, x * 34, 0).In(Paint.Frame),
        new Model("Wrist_" + side, x * 0.5f, 0.04f, 0.76f)
        {
            Sphere(0.34f, 8).In(Paint.Red),
            new Model("Jaw_" + side, x * 0.1f, 0, 0.1f) { Of(pincer, 0.5f, 1.1f, 1.1f).Turned(0, 0, x * -90).In(Paint.Red) },
            new Model("Thumb_" + side, x * -0.1f, 0, 0.1f) { Of(pincer, 0.4f, 0.7f, 0.9f).Turned(0, 0, x * 90).In(Paint.Shell) },
        },
    };
}
