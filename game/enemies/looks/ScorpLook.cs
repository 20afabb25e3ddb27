/*
 * Builds a small machine with claws, legs and a forked tail, together with its moves. Legs and
 * tail each have one object that makes their models and later moves them, which is why both are
 * static fields above the model and the graph. Crawl joins the two in a loop, windUp pulls the
 * body back, and the attack itself is a snap that comes ready from Claws. The objects made from
 * the template share the model and the moves, but each has its own figure and animator.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A small fast machine in the colours of a warning sign. Its tail ends in a fork, and it darts at whoever stands before it.</summary>
static class ScorpLook
{
    static readonly Surface paint = Paint.Lined("#FFD43B");
    /// <summary>
    /// Three links, which the model narrows from 0.7 to 0.5 and paints dark, yellow, dark. The fork
    /// is handed to Build as the end piece, so it rides on the tail.
    /// </summary>
    static readonly Chain tail = new("Tail", 3, new(0, 0.35f, -0.7f));
    static readonly Legs legs = new(3, Paint.Frame, Paint.Steel) { Hip = new(0.8f, 0, 0.7f), Gap = 0.7f, Stand = new(1.9f, 0, 1.3f), StandGap = 1.3f,
        Length = new(0.9f, 1.2f), Girth = 0.16f };

    static readonly Model model = new("Scorp")
    {
        new Model("Body", 0, 1.1f, 0)
        {
            Box(1.9f, 0.7f, 2.8f, 0.36f, 0.75f).In(paint),
            Enumerable.Range(0, 3).Select(i => Box(2, 0.5f, 0.34f, 0.2f).At(0, 0.16f, 0.6f - i * 0.75f).In(Paint.Dark)),
            new Model("Head", 0, 0.1f, 1.5f)
                { Box(1.3f, 0.54f, 0.6f, 0.3f).In(Paint.Frame), Capsule(0.14f, 1).At(0, 0.1f, 0.34f).Turned(0, 0, 90).In(Paint.OrangeLight) },
            Claws.Claw("Left", new(-0.7f, -0.1f, 1.3f), Paint.Frame, paint, Paint.Steel, 0.9f),
            Claws.Claw("Right", new(0.7f, -0.1f, 1.3f), Paint.Frame, paint, Paint.Steel, 0.9f),
            tail.Build(new(0, 0.3f, -1.3f),
                i => [Box(0.7f - i * 0.1f, 0.5f, 0.9f, 0.3f).At(0, 0.14f, -0.3f).Turned(26, 0, 0).In(i % 2 == 0 ? Paint.Dark : paint)],
                new Model("Fork", 0, 0.3f, -0.7f) { Both(Cone(0.2f, 1.5f, 5).At(0.4f, 0.3f, -0.5f).Turned(-60, 0, -20).In(Paint.OrangeLight)) }),
            legs.Models,
        },
    };

    /// <summary>
    /// Ends 0.5 back and a little lower after 0.3 seconds, which is the warning a player gets.
    /// </summary>
    static readonly Clip windUp = new Clip(0.3f).Shift("Body", (0, 0, 0, 0), (0.3f, 0, -0.2f, -0.5f));
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(0.7f, Crawl) { IsLoop = true }, windUp, EnemyMoves.Overturn(legs, 0.5f),
        ("Bite Attack", Claws.Snap(5)));

    public static readonly Template Template = new("Scorp Look", () => new SceneObject("Scorp", new Figure(model), new Animator(moves)));

    static void Crawl(Pose pose)
    {
        legs.Crawl(pose);
        // One full circle per loop keeps the sway free of a jump. There is no resting bend (the
        // default), so the tail swings evenly to both sides.
        tail.Wave(pose, default, new(6, 10, 0), MathF.Tau * pose.Part);
    }
}
