/*
 * Makes a four-legged hunter with a jaw that opens, a row of blades and a waving tail. Legs and
 * tail are objects that both add their parts to the model and move them in Run, so they must be
 * set before the model and the clips. Crouch and pounce are two halves of one attack and meet at
 * the same pose. Graph and model come together in the template, whose factory makes a new scene
 * object each time.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A hunting machine on four springs, with a back full of blades.</summary>
static class WolfLook
{
    static readonly Surface fur = Paint.Lined("#4C4A66");
    static readonly Surface dark = Paint.Lined("#2A2740");
    static readonly Chain tail = new("Tail", 3, new(0, 0.2f, -0.8f));

    /// <summary>
    /// Two pairs, with the hips 2.2 apart from front to back and the feet 2.5, so the stance is a
    /// little wider than the body.
    /// </summary>
    static readonly Legs legs = new(2, fur, dark)
    {
        Hip = new(0.7f, -0.3f, 1.1f), Gap = 2.2f, Stand = new(0.8f, 0.2f, 1.2f), StandGap = 2.5f, Length = new(1.2f, 1.25f), Knee = new(0.1f, 0, 1),
        Girth = 0.25f, Step = 1.1f,
        Foot = [Box(0.6f, 0.36f, 0.9f, 0.3f).At(0, -0.04f, 0.16f).In(fur)],
    };

    /// <summary>
    /// The blades shrink towards the tail, from 1.3 to 0.74, and sit 0.6 apart. Jaw hangs under
    /// Head, so it follows the head and can still open alone. The last of the three tail links, i
    /// == 2, is the dark tip.
    /// </summary>
    static readonly Model model = new("Wolf")
    {
        new Model("Body", 0, 2.5f, 0)
        {
            Capsule(0.85f, 3.8f, 10).At(0, 0, -0.1f).Turned(88, 0, 0).In(fur),
            Box(1.5f, 1.3f, 1.3f, 0.3f).At(0, 0.1f, 1.1f).In(dark),
            Enumerable.Range(0, 5).Select(i => Cone(0.26f, 1.3f - i * 0.14f, 4).At(0, 1.1f, 1 - i * 0.6f).Turned(-40, 0, 0).In(Paint.RedLight)),
            new Model("Head", 0, 0.8f, 1.9f)
            {
                Box(1.2f, 1, 1.1f, 0.3f).In(fur),
                Box(0.66f, 0.44f, 1.2f, 0.3f).At(0, -0.06f, 0.9f).In(fur),
                Both(Cone(0.3f, 0.9f, 4).At(0.42f, 0.8f, -0.2f).Turned(-8, 0, -8).In(dark), Capsule(0.12f, 0.44f).At(0.36f, 0.2f, 0.56f).Turned(0, 0, 60)
                    .In(Paint.RedLight)),
                new Model("Jaw", 0, -0.34f, 0.3f)
                    { Box(0.56f, 0.2f, 1.2f, 0.3f).At(0, 0, 0.6f).In(dark), Both(Cone(0.08f, 0.3f, 4).At(0.2f, 0.2f, 1).In(Paint.Shell)) },
            },
            legs.Models,
            tail.Build(new(0, 0.2f, -1.8f), i => [Capsule(0.4f - i * 0.08f, 1.1f).At(0, 0.1f, -0.4f).Turned(76, 0, 0).In(i == 2 ? dark : fur)]),
        },
    };

    static readonly Clip crouch = new Clip(0.4f).Shift("Body", (0, 0, 0, 0), (0.35f, 0, -0.9f, -0.8f)).Turn("Body", (0, 0, 0, 0), (0.35f, 8, 0, 0))
        .Turn("Jaw", (0, 0, 0, 0), (0.35f, 34, 0, 0)).Turn("Head", (0, 0, 0, 0), (0.35f, -20, 0, 0));

    /// <summary>
    /// Picks up the last crouch keys: Body 0.9 down, 0.8 back and tilted by 8, the jaw at 34. Body
    /// leaps 4.4 forward in 0.08 seconds and the jaw is shut by 0.12. The clip shifts Body alone
    /// and brings it back to zero, so by itself it leaves the wolf where it stood.
    /// </summary>
    static readonly Clip pounce = new Clip(0.6f)
        .Shift("Body", (0, 0, -0.9f, -0.8f), (0.08f, 0, 0.6f, 3.6f), (0.25f, 0, 0, 3), (0.6f, 0, 0, 0))
            .Turn("Body", (0, 8, 0, 0), (0.08f, -16, 0, 0), (0.6f, 0, 0, 0))
        .Turn("Jaw", (0, 34, 0, 0), (0.07f, 40, 0, 0), (0.12f, 0, 0, 0), (0.6f, 0, 0, 0));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(0.8f, Run) { IsLoop = true }, crouch, EnemyMoves.Topple(1.3f), ("Bite Attack", pounce));

    public static readonly Template Template = new("Wolf Look", () => new SceneObject("Wolf", new Figure(model), new Animator(moves)));

    static void Run(Pose pose)
    {
        // Crawl moves only what belongs to the legs object, so the tail is waved here. One full
        // turn of the sine per loop lets its end meet its start.
        legs.Crawl(pose);
        tail.Wave(pose, default, new(5, 10, 0), MathF.Tau * pose.Part);
    }
}
