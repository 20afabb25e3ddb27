using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A plant in an iron pot that hops about. Its head swells while it aims, and it spits from "Muzzle".</summary>
static class PeaShooterLook
{
    static readonly Surface skin = Paint.Lined("#58D05A");
    static readonly Surface lip = Paint.Lined("#2C9A57");
    static readonly Surface leaf = Paint.Lined("#1FA98A");
    static readonly Mesh blade = Meshes.Slab(0.05f, (0, 0), (0.34f, 0.5f), (0.3f, 1), (0, 1.6f), (-0.3f, 1), (-0.34f, 0.5f));

    static readonly Model model = new("Pea Shooter")
    {
        new Model("Body")
        {
            Cylinder(1.05f, 1.1f, 1.24f, 0.2f, 10).At(0, 0.62f, 0).In(Paint.Frame),
            Ring(1.42f, 0.3f, 0.8f, 10).At(0, 1.16f, 0).In(Paint.Steel),
            Cylinder(0.32f, 0.1f, sides: 8).At(0, 0.62f, 1.08f).Turned(80, 0, 0).In(Paint.GreenLight),
            Enumerable.Range(0, 5).Select(i => Leaf(36 + i * 72, 62, 1.1f)),
            new Model("Stalk", 0, 1.2f, 0)
            {
                Cylinder(0.34f, 1.2f, 0.8f).At(0, 0.5f, 0).In(lip),
                new Model("Head", 0, 1.7f, 0)
                {
                    Sphere(1.2f, 14).In(skin),
                    Cylinder(0.66f, 0.9f, 0.86f).At(0, -0.06f, 1.3f).Turned(90, 0, 0).In(skin),
                    Ring(0.84f, 0.34f, 0.6f, 12).At(0, -0.06f, 1.78f).Turned(90, 0, 0).In(lip),
                    Cylinder(0.5f, 0.1f).At(0, -0.06f, 1.72f).Turned(90, 0, 0).In(Paint.Dark),
                    Both(
                        Sphere(0.3f, 10).At(0.56f, 0.56f, 0.86f).In(Paint.Dark), Sphere(0.11f, 8).At(0.6f, 0.66f, 1.1f).In(Paint.Light("#FFFFFF")),
                        Box(0.6f, 0.14f, 0.2f).At(0.54f, 0.92f, 0.9f).Turned(0, 0, 24).In(lip)),
                    new Model("Tail", 0, 0.7f, -0.8f) { Of(blade, 0.16f, 1.1f, 1.3f).Turned(-70, 0, 0).In(leaf), Of(blade, 0.16f, 0.8f, 1).Turned(-30, 0, 0).In(leaf) },
                    new Model("Muzzle", 0, -0.06f, 2),
                },
            },
        },
    };

    /// <summary>Draws back, and spits after a quarter of a second.</summary>
    static readonly Clip spit = new Clip(0.7f)
        .Stretch("Head", (0, 1.24f, 1.24f, 1.24f), (0.2f, 1.3f, 1.3f, 0.8f), (0.27f, 0.8f, 0.8f, 1.4f), (0.45f, 1.06f, 1.06f, 0.94f), (0.7f, 1, 1, 1))
        .Turn("Stalk", (0, 0, 0, 0), (0.2f, -26, 0, 0), (0.27f, 16, 0, 0), (0.4f, -12, 0, 0), (0.7f, 0, 0, 0));

    static readonly Clip die = new Clip(1)
        .Turn("Stalk", (0, 0, 0, 0), (0.2f, -40, 0, 20), (0.6f, 96, 0, -10), (0.72f, 84, 0, -8), (1, 92, 0, -8))
        .Stretch("Head", (0, 1, 1, 1), (0.2f, 1.2f, 1.2f, 1.2f), (0.7f, 0.8f, 0.7f, 0.9f), (1, 0.86f, 0.6f, 0.9f));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, EnemyMoves.Hop) { IsLoop = true }, new Clip(2, Swell), die, ("Projectile Attack", spit));

    public static readonly Template Template = new("Pea Shooter Look", () => new SceneObject("Pea Shooter", new Figure(model), new Animator(moves)));

    static Part Leaf(float yaw, float lean, float size)
    {
        var way = Turn.Direction(yaw);
        return (Of(blade, 0.14f, size, size).At(way.X * 0.7f, 1.2f, way.Z * 0.7f) with { Rotation = Turn.Yaw(yaw) * Turn.Euler(lean, 0, 0) }).In(leaf);
    }

    /// <summary>The fuller it is, the more it trembles.</summary>
    static void Swell(Pose pose)
    {
        var size = 1 + 0.24f * pose.Part;
        pose.Stretch("Head", size, size, size);
        pose.Turn("Stalk", -10 * pose.Part, 0, 3 * pose.Part * MathF.Sin(60 * pose.Time));
    }
}
