/*
 * Shapes a hopping cactus and the clips that move it, and offers both as a template that makes a
 * new scene object whenever its factory runs. Nearly all of it is fixed to "Body", whose origin
 * lies on the ground, so turning Body tips the whole plant about its foot. The flower is a model
 * of its own, "Head", because the hop turns it separately. Surfaces, model, clips and graph are
 * static fields that use those above them, so their order matters.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A cactus that hops, with a flower that it is proud of. It bows to hit.</summary>
static class SpikeLook
{
    static readonly Surface skin = Paint.Lined("#37B24D");
    static readonly Surface rib = Paint.Lined("#8CE99A");

    /// <summary>
    /// Eight ribs stand 45 degrees apart, set off by 22 so that they fall between the thorns. The
    /// sixteen thorns make two circles: i / 8 divides whole numbers, so 0 to 7 sit at height 1.2
    /// and 8 to 15 at 3.
    /// </summary>
    static readonly Model model = new("Spike")
    {
        new Model("Body")
        {
            Capsule(1.25f, 4.4f, 10).At(0, 2.2f, 0).In(skin),
            Enumerable.Range(0, 8).Select(i => Capsule(0.17f, 3.4f).At(Turn.Direction(i * 45 + 22).X * 1.2f, 2.2f, Turn.Direction(i * 45 + 22).Z * 1.2f)
                .In(rib)),
            Enumerable.Range(0, 16).Select(i => Thorn(i * 45, 1.2f + i / 8 * 1.8f)),
            Both(Capsule(0.46f, 1.4f).At(1.6f, 2.1f, 0).Turned(0, 0, 90).In(skin), Capsule(0.46f, 1.9f).At(2.1f, 2.8f, 0).In(skin),
                Cone(0.13f, 0.5f, 4).At(2.6f, 3, 0).Turned(0, 0, -90).In(Paint.Shell)),
            Both(Sphere(0.26f, 8).At(0.42f, 2.9f, 1.06f).In(Paint.Shell), Sphere(0.15f, 8).At(0.4f, 2.9f, 1.26f).In(Paint.Dark),
                Capsule(0.1f, 0.6f).At(0.44f, 3.3f, 1.14f).Turned(0, 0, 64).In(Paint.Dark)),
            Capsule(0.12f, 0.7f).At(0, 2.3f, 1.24f).Turned(0, 0, 90).In(Paint.Dark),
            new Model("Head", 0, 4.4f, 0) { Sphere(0.4f, 8).At(0, 0.2f, 0).In(Paint.Yellow),
                Enumerable.Range(0, 6).Select(i => Sphere(0.36f, 8).At(Turn.Direction(i * 60).X * 0.55f, 0.14f, Turn.Direction(i * 60).Z * 0.55f)
                    .In(Paint.Red)) },
        },
    };

    /// <summary>Leans back for all to see, and its head comes down after 0.8 seconds.</summary>
    static readonly Clip bow = new Clip(1.3f)
        .Turn("Body", (0, 0, 0, 0), (0.5f, -34, 0, 0), (0.7f, -38, 0, 0), (0.8f, 74, 0, 0), (1, 70, 0, 0), (1.3f, 0, 0, 0))
        .Stretch("Body", (0, 1, 1, 1), (0.5f, 1.05f, 0.94f, 1.05f), (0.78f, 0.9f, 1.2f, 0.9f), (0.86f, 1.1f, 0.9f, 1.1f), (1.3f, 1, 1, 1));

    static readonly Clip windUp = new Clip(0.4f).Turn("Body", (0, 0, 0, 0), (0.4f, -20, 0, 0));
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, Hop) { IsLoop = true }, windUp, EnemyMoves.Topple(-1.2f), ("headAttack", bow));

    public static readonly Template Template = new("Spike Look", () => new SceneObject("Spike", new Figure(model), new Animator(moves)));

    static Part Thorn(float yaw, float height)
    {
        var way = Turn.Direction(yaw);
        // The cone is first tipped by 90 degrees to lie flat and then yawed, so it points away
        // from the trunk on the side where it stands. Swapping the two factors would give another
        // rotation.
        return (Cone(0.14f, 0.6f, 4).At(way.X * 1.4f, height, way.Z * 1.4f) with { Rotation = Turn.Yaw(yaw) * Turn.Euler(90, 0, 0) }).In(Paint.Shell);
    }

    /// <summary>It leans into its hops only while it has somewhere to go.</summary>
    static void Hop(Pose pose)
    {
        // The shared hop poses the body first; the line below adds the flower. Its sine is zero at
        // both ends of the loop, so nothing jumps. A quarter through, the flower is yawed by 20
        // degrees and, with isHopping at 1, rolled by 16; at 0 the roll is gone and the yaw stays.
        EnemyMoves.Hop(pose);
        pose.Turn("Head", 0, 20 * MathF.Sin(MathF.Tau * pose.Part), 16 * pose["isHopping"] * MathF.Sin(MathF.Tau * pose.Part));
    }
}
