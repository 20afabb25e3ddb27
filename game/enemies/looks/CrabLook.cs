/*
 * Builds the figure and the movements of a crab enemy out of shared pieces. Claws supplies the
 * arms and the snapping clip, which finds its joints by name, so the body must be called "Body"
 * and the sides "Left" and "Right". The graph then joins walking, crouching, dying and biting for
 * the animator.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>A low walker with six legs, and two claws that it opens wide before it snaps.</summary>
static class CrabLook
{
    /// <summary>
    /// The same object puts the legs on the model, moves them in Crawl and is handed to Overturn,
    /// so model and clips agree on the joints.
    /// </summary>
    static readonly Legs legs = new(3, Paint.Frame, Paint.Red);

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
            Claws.Claw("Left", new(-1.1f, -0.02f, 0.8f), Paint.Frame, Paint.Red, Paint.Shell),
            Claws.Claw("Right", new(1.1f, -0.02f, 0.8f), Paint.Frame, Paint.Red, Paint.Shell),
            legs.Models,
        },
    };

    static readonly Clip crouch = new Clip(0.3f).Shift("Body", (0, 0, 0, 0), (0.3f, 0, -0.3f, -0.4f));

    /// <summary>
    /// Snap keeps its default lunge here: the body is 0.9 ahead at 0.8 seconds, when the claws
    /// close, and 0.9 * 0.7 = 0.63 ahead at 1 second.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, legs.Crawl) { IsLoop = true }, crouch, EnemyMoves.Overturn(legs, 0.42f),
        ("Bite Attack", Claws.Snap()));

    public static readonly Template Template = new("Crab Look", () => new SceneObject("Crab", new Figure(model), new Animator(moves)));
}
