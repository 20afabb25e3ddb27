/*
 * Builds one pod model and turns it into three templates by swapping paints. The model is put
 * together once, in the plain colours; Make then gives each new object its own figure and replaces
 * skin, seams and shots on it. The animator runs on moves that the three kinds share: a hop, the
 * swelling of Swell while it aims, the shot and the death. The paints thus serve two ends, as
 * colours and as the marks by which Replace finds what to change, so a part painted with one of
 * them changes with the kind.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A pod with a barrel, hopping about in an iron pot. The shots lie open in its back; it swells while it aims, and shoots from "Muzzle".</summary>
static class PeaShooterLook
{
    static readonly Surface skin = Paint.Lined("#9BD63C");
    static readonly Surface lip = Paint.Lined("#DDF58A");
    static readonly Surface leaf = Paint.Lined("#1FA98A");
    static readonly Mesh blade = Meshes.Slab(0.05f, (0, 0), (0.34f, 0.5f), (0.3f, 1), (0, 1.6f), (-0.3f, 1), (-0.34f, 0.5f));
    static readonly Mesh tendril = Meshes.Tube(0.1f, 6, new(0, 0, 0), new(0, 0.3f, -0.6f), new(0, 0.9f, -0.9f), new(0, 1.3f, -0.5f), new(0, 1, -0.2f),
        new(0, 0.8f, -0.5f));

    static readonly Model model = new("Pea Shooter")
    {
        new Model("Body")
        {
            // The body has its origin on the ground, with the pot's parts placed up from there.
            // The three lamps sit at -40, 0 and 40 degrees round the front, and each is turned by
            // its own angle to face outward. They wear Paint.RedLight like the shots, so they
            // change colour along with them.
            Cylinder(1, 1.1f, 1.24f, 0.2f, 10).At(0, 0.62f, 0).In(Paint.Frame),
            Ring(1.36f, 0.3f, 0.8f, 10).At(0, 1.16f, 0).In(Paint.Steel),
            Enumerable.Range(0, 3).Select(i => Box(0.2f, 0.5f, 0.16f).At(Turn.Direction(i * 40 - 40).X * 1.14f, 0.6f, Turn.Direction(i * 40 - 40).Z * 1.14f)
                .Turned(0, i * 40 - 40, 0).In(Paint.RedLight)),
            Enumerable.Range(0, 5).Select(i => Leaf(36 + i * 72, 62, 1.1f)),
            new Model("Stalk", 0, 1.2f, 0)
            {
                Cylinder(0.36f, 1.1f, 0.8f).At(0, 0.4f, 0).In(leaf),
                new Model("Head", 0, 1.4f, 0)
                {
                    Capsule(1, 3.5f, 12).At(0, 0, -0.1f).Turned(90, 0, 0).In(skin),
                    Capsule(0.72f, 2.7f, 10).At(0, 0.44f, -0.2f).Turned(90, 0, 0).In(Paint.Dark),
                    Both(Capsule(0.17f, 2.7f).At(0.68f, 0.8f, -0.2f).Turned(90, 0, 0).In(lip)),
                    Sphere(0.52f, 10).At(0, 0.84f, -1.1f).In(Paint.RedLight),
                    Sphere(0.6f, 10).At(0, 0.9f, -0.16f).In(Paint.RedLight),
                    Sphere(0.52f, 10).At(0, 0.84f, 0.76f).In(Paint.RedLight),
                    Cylinder(0.5f, 1.1f, 1.2f).At(0, 0, 1.9f).Turned(90, 0, 0).In(Paint.Steel),
                    Ring(0.74f, 0.3f, 0.6f, 10).At(0, 0, 2.4f).Turned(90, 0, 0).In(Paint.Frame),
                    Both(Cylinder(0.3f, 0.3f).At(0.86f, 0.36f, 1.16f).Turned(90, 30, 0).In(Paint.Frame),
                        Sphere(0.2f, 8).At(0.93f, 0.36f, 1.3f).In(Paint.OrangeLight)),
                    new Model("Tail", 0, 0, -1.7f)
                        { Of(tendril).In(leaf), Enumerable.Range(0, 3).Select(i => Of(blade, 0.14f, 0.7f, 0.8f).Turned(60, i * 120, 0).In(leaf)) },
                    new Model("Muzzle", 0, 0, 2.6f),
                },
            },
        },
    };

    /// <summary>Draws back, and spits after a quarter of a second.</summary>
    static readonly Clip spit = new Clip(0.7f)
        .Stretch("Head", (0, 1.24f, 1.24f, 1.1f), (0.2f, 1.34f, 1.34f, 0.8f), (0.27f, 0.84f, 0.84f, 1.2f), (0.45f, 1.06f, 1.06f, 0.94f), (0.7f, 1, 1, 1))
        .Turn("Stalk", (0, 0, 0, 0), (0.2f, -26, 0, 0), (0.27f, 16, 0, 0), (0.4f, -12, 0, 0), (0.7f, 0, 0, 0));

    /// <summary>
    /// The stalk jerks back, falls forward to 70 degrees, and bounces once to 58 before it rests at
    /// 66. The head meanwhile swells and then sags to 0.6 of its height.
    /// </summary>
    static readonly Clip die = new Clip(1)
        .Turn("Stalk", (0, 0, 0, 0), (0.2f, -40, 0, 20), (0.6f, 70, 0, -24), (0.72f, 58, 0, -20), (1, 66, 0, -22))
        .Stretch("Head", (0, 1, 1, 1), (0.2f, 1.2f, 1.2f, 1.2f), (0.7f, 0.8f, 0.7f, 0.9f), (1, 0.86f, 0.6f, 0.9f));

    /// <summary>
    /// Swell takes two seconds and leaves the head at 1.24, 1.24, 1.1, which is just where the
    /// first key of spit has it. Change one, and the head jumps at the shot unless the other
    /// changes too.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, EnemyMoves.Hop) { IsLoop = true }, new Clip(2, Swell), die, ("Projectile Attack", spit));

    public static readonly Template Template = Make("Pea Shooter Look", skin, lip, Paint.RedLight);
    public static readonly Template Frost = Make("Frost Pea Shooter Look", Paint.Lined("#5BC8F5"), Paint.Lined("#E3F8FF"), Paint.Light("#3F8CFF"));
    public static readonly Template Fire = Make("Fire Pea Shooter Look", Paint.Lined("#F76707"), Paint.Lined("#FFE066"), Paint.OrangeLight);

    /// <summary>The same pod in other colours: its skin, its seams and its shots.</summary>
    static Template Make(string name, Surface skin, Surface lip, Surface shots) => new(name, () =>
    {
        // Made anew for each object, since the paints are replaced on the figure while the model
        // serves all three kinds.
        var figure = new Figure(model);
        // The parameters hide the static fields of the same name, so the class name is needed here
        // to reach the paint that the model was built with. Without it, a paint would be replaced
        // by itself and each kind would keep the plain colours.
        figure.Replace(PeaShooterLook.skin, skin);
        figure.Replace(PeaShooterLook.lip, lip);
        figure.Replace(Paint.RedLight, shots);
        return new SceneObject(name, figure, new Animator(moves));
    });

    static Part Leaf(float yaw, float lean, float size)
    {
        // The direction in which the leaf points, seen from above. The five calls pass 36, 108,
        // 180, 252 and 324 degrees, so the leaves stand evenly round the pot, 0.7 from its middle.
        var way = Turn.Direction(yaw);
        // The rotation is set as a product so that the blade leans first and is then turned to its
        // direction. That way each leaf leans outward by the same angle, wherever it stands.
        return (Of(blade, 0.14f, size, size).At(way.X * 0.7f, 1.2f, way.Z * 0.7f) with { Rotation = Turn.Yaw(yaw) * Turn.Euler(lean, 0, 0) }).In(leaf);
    }

    /// <summary>The fuller it is, the more it trembles.</summary>
    static void Swell(Pose pose)
    {
        // The part runs from 0 to 1 over the clip, so halfway the head is 1.12 wide and high and
        // 1.05 long, and the stalk shakes by up to 1.5 degrees.
        var size = 1 + 0.24f * pose.Part;
        pose.Stretch("Head", size, size, 1 + 0.1f * pose.Part);
        pose.Turn("Stalk", -10 * pose.Part, 0, 3 * pose.Part * MathF.Sin(60 * pose.Time));
    }
}
