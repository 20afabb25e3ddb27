/*
 * Builds a walking mouth with an eye and two feet, and the clips that let it walk, gape, bite and
 * topple. The body carries the head, the jaw and the legs, so turning it takes them along, while
 * the jaw can also turn by itself. Gape and bite are two halves of one attack: the second starts
 * from the pose in which the first ends.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>One eye above, one mouth below, and two feet that carry them to you.</summary>
static class CreepyLook
{
    static readonly Surface skin = Paint.Lined("#5EDBC4");
    static readonly Surface gum = Paint.Lined("#D6336C");
    /// <summary>
    /// One pair of legs, shared by the model and by Crawl, which has to move the joints that the
    /// model holds.
    /// </summary>
    static readonly Legs legs = new(1, skin, skin)
    {
        Hip = new(0.75f, -1, 0), Stand = new(0.9f, 0.25f, 0), Length = new(0.75f, 0.8f), Knee = new(0.2f, 0, 1), Girth = 0.26f,
        Foot = [Box(0.9f, 0.4f, 1.3f, 0.36f).At(0, -0.06f, 0.26f).In(gum)],
    };

    /// <summary>
    /// The jaw's joint lies 1 behind the middle, and its parts are moved 1 forward again, so it
    /// swings open from the back. The teeth are centred on the front: seven from -84 to 84 degrees
    /// above, five from -68 to 68 below.
    /// </summary>
    static readonly Model model = new("Creepy")
    {
        new Model("Body", 0, 2.2f, 0)
        {
            Dome(1.7f, 1.6f, 12).In(skin),
            Cylinder(1.5f, 0.3f, sides: 12).At(0, -0.1f, 0).In(gum),
            Enumerable.Range(0, 7).Select(i => Cone(0.2f, 0.6f, 4).At(Turn.Direction(i * 28 - 84).X * 1.4f, -0.4f, Turn.Direction(i * 28 - 84).Z * 1.4f)
                .Turned(180, 0, 0).In(Paint.Shell)),
            new Model("Head", 0, 0.95f, 0.75f) { Sphere(0.86f, 12).In(Paint.Shell), Sphere(0.52f, 10).At(0, 0.04f, 0.5f).In(Paint.OrangeLight),
                Sphere(0.24f, 8).At(0, 0.04f, 0.9f).In(Paint.Dark) },
            Both(Cone(0.3f, 1.2f, 5).At(1, 1.5f, -0.4f).Turned(-10, 0, -30).In(gum)),
            new Model("Jaw", 0, -0.5f, -1)
            {
                Cylinder(1.1f, 0.8f, 1.4f, 0.3f, 12).At(0, -0.2f, 1).In(skin),
                Enumerable.Range(0, 5).Select(i => Cone(0.2f, 0.6f, 4)
                    .At(Turn.Direction(i * 34 - 68).X * 1.25f, 0.3f, 1 + Turn.Direction(i * 34 - 68).Z * 1.25f).In(Paint.Shell)),
            },
            legs.Models,
        },
    };

    /// <summary>The mouth opens as wide as the whole of it.</summary>
    static readonly Clip gape = new Clip(0.5f).Turn("Body", (0, 0, 0, 0), (0.45f, -34, 0, 0)).Turn("Jaw", (0, 0, 0, 0), (0.45f, 46, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.45f, 0, 0.3f, -0.5f));

    /// <summary>
    /// The body arrives first, 2 ahead at 0.07 seconds, with the jaw still open. The jaw closes
    /// only between 0.06 and 0.1, and goes to -8 so that it bites past its resting place.
    /// </summary>
    static readonly Clip bite = new Clip(0.6f)
        .Turn("Body", (0, -34, 0, 0), (0.07f, 26, 0, 0), (0.25f, 20, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Jaw", (0, 46, 0, 0), (0.06f, 50, 0, 0), (0.1f, -8, 0, 0), (0.6f, 0, 0, 0))
        .Shift("Body", (0, 0, 0.3f, -0.5f), (0.07f, 0, 0.2f, 2), (0.25f, 0, 0, 1.6f), (0.6f, 0, 0, 0));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(0.8f, legs.Crawl) { IsLoop = true }, gape, EnemyMoves.Topple(0.7f), ("Bite Attack", bite));

    public static readonly Template Template = new("Creepy Look", () => new SceneObject("Creepy", new Figure(model), new Animator(moves)));
}
