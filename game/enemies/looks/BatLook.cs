/*
 * Builds the look of a bat from simple shapes, together with the clips that move it. The model is
 * a tree of named parts, and the clips reach them by those names, such as "Body", "Tail" and
 * "Wing_Left", so a part renamed in one place must be renamed in the other. The clips are joined
 * with a looping flap into one graph, and the template gives each new bat a figure of the shared
 * model and an animator of the shared graph. Static fields are set from top to bottom, so surfaces
 * and meshes must stay above the model, and clips above the graph.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Mostly ears and wings, with a blade at the end of its tail. It spits from "Muzzle".</summary>
static class BatLook
{
    static readonly Surface fur = Paint.Lined("#F2E8D2");
    static readonly Surface skin = Paint.Lined("#8A5A6E");
    static readonly Surface membrane = Paint.Lined("#FF8A2B");
    /// <summary>
    /// The inner half of a wing. Its outline goes up to 1.5, and that is how far out Wing sets the
    /// tip, so the hand begins where the arm ends.
    /// </summary>
    static readonly Mesh arm = Meshes.Slab(0.05f, (0.5f, 0), (0.6f, 1.5f), (-0.5f, 1.5f), (-0.9f, 0.8f), (-0.6f, 0));
    static readonly Mesh hand = Meshes.Slab(0.05f, (0.6f, 0), (0.2f, 1.9f), (-0.4f, 1.1f), (-0.9f, 1), (-0.5f, 0));
    static readonly Mesh blade = Meshes.Slab(0.06f, (0, 0), (0.4f, 0.4f), (0, 1.3f), (-0.4f, 0.4f));

    /// <summary>
    /// The body hangs 3.4 above the ground, and everything else is placed from it. Turning or
    /// shifting "Body" in a clip therefore carries head, wings and tail along.
    /// </summary>
    static readonly Model model = new("Bat")
    {
        new Model("Body", 0, 3.4f, 0)
        {
            Sphere(0.95f, 12).In(fur),
            Sphere(0.7f, 10).At(0, -0.2f, 0.38f).In(skin),
            Both(Cone(0.14f, 0.5f, 5).At(0.3f, -1, 0.1f).Turned(180, 0, 0).In(Paint.Dark)),
            new Model("Head", 0, 0.56f, 0.66f)
            {
                Sphere(0.72f, 12).In(fur),
                Box(0.9f, 0.5f, 0.4f, 0.4f).At(0, -0.16f, 0.52f).In(skin),
                Both(
                    Cone(0.42f, 1.4f, 5).At(0.54f, 0.98f, -0.1f).Turned(-8, 0, -24).In(fur), Cone(0.24f, 0.9f, 5).At(0.56f, 0.92f, 0.08f).Turned(-4, 0, -24)
                        .In(skin),
                    Sphere(0.2f, 8).At(0.3f, 0.16f, 0.6f).In(Paint.RedLight), Cone(0.08f, 0.34f, 4).At(0.2f, -0.5f, 0.66f).Turned(180, 0, 0)
                        .In(Paint.Light("#FFFFFF"))),
                new Model("Muzzle", 0, -0.2f, 0.9f),
            },
            Wing("Left", -1),
            Wing("Right", 1),
            new Model("Tail", 0, -0.2f, -0.8f)
            {
                Cylinder(0.14f, 1.5f).At(0, 0, -0.7f).Turned(90, 0, 0).In(membrane),
                Of(blade, 0.2f, 1, 1).At(0, 0, -1.3f).Turned(-90, 0, 0).In(Paint.RedLight),
            },
        },
    };

    /// <summary>Rears up, with its wings spread.</summary>
    static readonly Clip rear = new Clip(0.35f)
        .Turn("Body", (0, 0, 0, 0), (0.35f, -38, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.35f, 0, 0.8f, -0.5f))
        .Turn("Tail", (0, 0, 0, 0), (0.35f, 60, 0, 0));

    /// <summary>
    /// Begins with the turn of -38 and the shift (0, 0.8, -0.5) with which rear ends, so that the
    /// two join without a jerk. The body snaps forward within 0.07 seconds, kicks back, and has
    /// settled at 0.5.
    /// </summary>
    static readonly Clip spit = new Clip(0.5f)
        .Turn("Body", (0, -38, 0, 0), (0.07f, 26, 0, 0), (0.5f, 0, 0, 0))
        .Shift("Body", (0, 0, 0.8f, -0.5f), (0.07f, 0, 0, 0.4f), (0.14f, 0, 0, -0.3f), (0.5f, 0, 0, 0));

    /// <summary>All the way round, low over the ground.</summary>
    static readonly Clip whip = new Clip(0.6f)
        .Turn("Body", (0, -20, 0, 0), (0.3f, 10, 360, 0), (0.6f, 0, 360, 0))
        .Shift("Body", (0, 0, 0.4f, 0), (0.08f, 0, -1.4f, 0), (0.3f, 0, -1.2f, 0), (0.6f, 0, 0, 0))
        .Stretch("Tail", (0, 1, 1, 1), (0.06f, 1.4f, 1.4f, 2.6f), (0.3f, 1.4f, 1.4f, 2.4f), (0.6f, 1, 1, 1));

    /// <summary>
    /// The body drops by 2.7, bounces up by 0.3 and comes to rest 2.75 down, which is 3.4 - 2.75 =
    /// 0.65 above the ground, rolled onto its back. The wings turn by opposite angles, so that they
    /// fold alike. A different height of the body in the model needs other shifts here.
    /// </summary>
    static readonly Clip fall = new Clip(0.8f)
        .Turn("Body", (0, 0, 0, 0), (0.2f, -60, 60, 30), (0.55f, 20, 300, 170), (0.8f, 0, 330, 180))
        .Shift("Body", (0, 0, 0, 0), (0.15f, 0, 0.6f, 0), (0.55f, 0, -2.7f, 0), (0.64f, 0, -2.4f, 0), (0.8f, 0, -2.75f, 0))
        .Turn("Wing_Left", (0, 0, 0, 0), (0.5f, 0, 0, 70), (0.8f, 0, 0, 20))
        .Turn("Wing_Right", (0, 0, 0, 0), (0.5f, 0, 0, -70), (0.8f, 0, 0, -20));

    /// <summary>
    /// The flap loops, while the other clips run once. The names beside spit and whip are what an
    /// attack has to fire to see them.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, EnemyMoves.Flap) { IsLoop = true }, rear, fall, ("Projectile Attack", spit),
        ("Tail Attack", whip));

    /// <summary>
    /// Figure and animator are made anew for every bat, since each moves on its own.
    /// </summary>
    public static readonly Template Template = new("Bat Look", () => new SceneObject("Bat", new Figure(model), new Animator(moves)));

    /// <summary>
    /// x is -1 for the left and 1 for the right. It mirrors each offset to the side, and the turn
    /// of x * -90 lays the upright outlines flat, pointing outwards. The tip is a part within the
    /// wing, so it follows when the wing turns and can also bend by itself.
    /// </summary>
    static Model Wing(string side, float x) => new("Wing_" + side, x * 0.7f, 0.3f, 0)
    {
        Of(arm, 0.12f, 1, 1.1f).Turned(0, 0, x * -90).In(membrane),
        Cylinder(0.12f, 1.6f).At(x * 0.8f, 0.06f, 0.6f).Turned(0, 0, 90).In(fur),
        new Model("Tip_" + side, x * 1.5f, 0, 0)
        {
            Of(hand, 0.1f, 1, 1.1f).Turned(0, 0, x * -90).In(membrane),
            Cone(0.1f, 0.5f, 4).At(x * 0.1f, 0.06f, 0.9f).Turned(90, 0, 0).In(skin),
        },
    };
}
