/*
 * Builds a spider from plain shapes and gives it keyed movements. Head, back and legs hang under
 * "Body", so a clip that moves Body carries them along; clips find their targets by such names and
 * must keep step with them. The clips go into one graph, and the template's factory joins model
 * and graph in a new scene object. Static fields are set from top to bottom, so surfaces and legs
 * must stay above the model, and clips above the graph.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Little in front, much behind, and eight high knees.</summary>
static class SpiderLook
{
    static readonly Surface body = Paint.Lined("#B2452C");
    static readonly Surface stripe = Paint.Lined("#FFC93C");
    static readonly Legs legs = new(4, body, stripe) { Hip = new(0.7f, 0, 0.6f), Gap = 0.4f, Stand = new(3, 0, 2), StandGap = 1.3f, Length = new(1.9f, 2.5f),
        Girth = 0.17f };

    static readonly Model model = new("Spider")
    {
        new Model("Body", 0, 1.7f, 0)
        {
            Sphere(0.95f, 10).At(0, 0, 0.3f).In(body),
            new Model("Head", 0, 0.1f, 1.1f)
            {
                Sphere(0.6f, 8).In(body),
                Both(Sphere(0.2f, 8).At(0.22f, 0.2f, 0.46f).In(Paint.RedLight), Sphere(0.13f, 6).At(0.46f, 0.34f, 0.26f).In(Paint.RedLight),
                    Cone(0.13f, 0.7f, 4).At(0.24f, -0.4f, 0.5f).Turned(170, 0, 0).In(Paint.Shell)),
            },
            new Model("Back", 0, 0.4f, -0.6f)
            {
                Sphere(1.5f, 12).At(0, 0.3f, -1.2f).In(body),
                Ring(1.36f, 0.3f, 0.85f, 12).At(0, 0.3f, -0.6f).Turned(90, 0, 0).In(stripe),
                Ring(1.42f, 0.3f, 0.85f, 12).At(0, 0.3f, -1.7f).Turned(90, 0, 0).In(stripe),
                Cone(0.4f, 0.8f, 6).At(0, 0.1f, -2.8f).Turned(-100, 0, 0).In(stripe),
            },
            legs.Models,
        },
    };

    static readonly Clip rear = new Clip(0.4f)
        .Turn("Body", (0, 0, 0, 0), (0.35f, -34, 0, 0)).Shift("Body", (0, 0, 0, 0), (0.35f, 0, 0.7f, -0.4f))
        .Turn("Thigh_0", (0, 0, 0, 0), (0.35f, -50, 0, -90)).Turn("Thigh_1", (0, 0, 0, 0), (0.35f, -50, 0, 90));

    /// <summary>
    /// Starts from the last keys of rear, with Body at -34 degrees, 0.7 up and 0.4 back, so the
    /// strike follows without a jump. Change both together.
    /// </summary>
    static readonly Clip stomp = new Clip(0.5f)
        .Turn("Body", (0, -34, 0, 0), (0.06f, 18, 0, 0), (0.5f, 0, 0, 0)).Shift("Body", (0, 0, 0.7f, -0.4f), (0.06f, 0, -0.4f, 1.4f), (0.5f, 0, 0, 0));

    /// <summary>
    /// Body begins 0.8 up and is down at -1 after 0.06 seconds; the back bulges to 1.24 at 0.08,
    /// just after the landing.
    /// </summary>
    static readonly Clip crush = new Clip(0.6f)
        .Shift("Body", (0, 0, 0.8f, 0), (0.06f, 0, -1, 0), (0.25f, 0, 0.3f, 0), (0.6f, 0, 0, 0))
            .Stretch("Back", (0, 1, 1, 1), (0.08f, 1.24f, 0.8f, 1.24f), (0.3f, 0.95f, 1.06f, 0.95f), (0.6f, 1, 1, 1));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(0.8f, legs.Crawl) { IsLoop = true }, rear, EnemyMoves.Overturn(legs, 0.3f),
        ("Stomp Attack", stomp), ("Crush Attack", crush));

    public static readonly Template Template = new("Spider Look", () => new SceneObject("Spider", new Figure(model), new Animator(moves)));
}
