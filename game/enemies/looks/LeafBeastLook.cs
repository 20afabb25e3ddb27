/*
 * Builds a four-legged beast of bark and leaves, and the graph that moves it, and joins both in
 * Template. Walk drives legs, mane and tail from one beat, while the mane, a joint apart from the
 * head, carries much of the acting in the other clips. Two chains of clips share their poses: spit
 * starts where windUp ends, and jump starts where defend ends. Whoever changes the last keys of
 * one must change the first keys of the other.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Roots for legs, a mask of bark, and around it a mane of leaves as large as itself.</summary>
static class LeafBeastLook
{
    static readonly Surface bark = Paint.Lined("#8A5A3C");
    static readonly Surface wood = Paint.Lined("#E3B778");
    static readonly Surface leaf = Paint.Lined("#2F9E44");
    static readonly Surface young = Paint.Lined("#B2F25C");
    /// <summary>
    /// The outline starts at (0, 0) and has its tip at 3.2, so a leaf turns around its foot and can
    /// be fanned out from one point.
    /// </summary>
    static readonly Mesh blade = Meshes.Slab(0.06f, (0, 0), (0.7f, 1), (0.6f, 2), (0, 3.2f), (-0.6f, 2), (-0.7f, 1));
    static readonly Chain tail = new("Tail", 4, new(0, 0.2f, -0.8f));

    /// <summary>
    /// The hips of the second pair lie at z 1.1 - 2.3 = -1.2, and its ankles stand at 1.3 - 2.6 =
    /// -1.3.
    /// </summary>
    static readonly Legs legs = new(2, bark, bark)
    {
        Hip = new(0.9f, -0.4f, 1.1f), Gap = 2.3f, Stand = new(1.3f, 0.3f, 1.3f), StandGap = 2.6f, Length = new(1.1f, 1.1f), Knee = new(0.3f, 0, 1),
        Girth = 0.4f,
        Foot = [Box(1, 0.5f, 1.2f, 0.34f).At(0, -0.1f, 0.2f).In(wood)],
    };

    static readonly Model model = new("Leaf Beast")
    {
        new Model("Body", 0, 2.4f, 0)
        {
            // The three leaves along the back lean further the further behind they sit: -40, -54
            // and -68 degrees, at z 0.4, -0.5 and -1.4.
            Capsule(1.1f, 4, 10).At(0, 0, -0.2f).Turned(90, 0, 0).In(bark),
            Enumerable.Range(0, 3).Select(i => Leaf(0, -40 - i * 14, 0.8f, new(0, 0.9f, 0.4f - i * 0.9f), i % 2 == 0 ? leaf : young)),
            new Model("Mane", 0, 0.5f, 1.5f)
            {
                Enumerable.Range(0, 10).Select(i => (Of(blade, 0.24f, 0.9f, 1).In(i % 2 == 0 ? leaf : young))
                    with { Rotation = Turn.Euler(0, 0, i * 36) * Turn.Euler(-26, 0, 0) * Turn.Euler(0, 90, 0) }),
            },
            new Model("Head", 0, 0.5f, 1.9f)
            {
                Sphere(1, 10).In(wood),
                Box(1, 0.8f, 1, 0.34f).At(0, -0.3f, 0.8f).In(wood),
                Sphere(0.22f, 8).At(0, 0, 1.34f).In(Paint.Dark),
                Both(Sphere(0.21f, 8).At(0.46f, 0.24f, 0.84f).In(Paint.OrangeLight), Cone(0.14f, 0.6f, 5).At(0.36f, -0.6f, 1.1f).In(Paint.Shell)),
                new Model("Muzzle", 0, 0.4f, 1.4f),
            },
            legs.Models,
            tail.Build(new(0, 0.4f, -2), i => [Capsule(0.26f, 1.1f).At(0, 0.1f, -0.4f).Turned(76, 0, 0).In(bark)],
                new Model("Tuft", 0, 0.2f, -0.8f) { Enumerable.Range(0, 3).Select(i => Leaf((i - 1) * 40, -70, 0.6f, default, young)) }),
        },
    };

    /// <summary>Draws breath: the mane stands up.</summary>
    static readonly Clip windUp = new Clip(1).Turn("Body", (0, 0, 0, 0), (0.8f, -14, 0, 0), (1, -15, 0, 0))
        .Stretch("Mane", (0, 1, 1, 1), (0.8f, 1.26f, 1.26f, 1), (1, 1.3f, 1.3f, 1)).Turn("Head", (0, 0, 0, 0), (0.8f, -24, 0, 0));

    /// <summary>
    /// Begins with the body at -15, the head at -24 and the mane at 1.3, as windUp leaves them, and
    /// throws all three forward within 0.08 seconds.
    /// </summary>
    static readonly Clip spit = new Clip(0.6f).Turn("Body", (0, -15, 0, 0), (0.08f, 12, 0, 0), (0.6f, 0, 0, 0))
        .Turn("Head", (0, -24, 0, 0), (0.08f, 20, 0, 0), (0.6f, 0, 0, 0)).Stretch("Mane", (0, 1.3f, 1.3f, 1), (0.08f, 0.8f, 0.8f, 1.2f), (0.6f, 1, 1, 1));

    /// <summary>Pulls everything in, and shakes.</summary>
    static readonly Clip defend = new(2, pose =>
    {
        // The shaking grows with the part of the clip that has passed: halfway through, the body
        // moves sideways by up to 0.06 * 0.5 = 0.03.
        var shake = MathF.Sin(50 * pose.Time) * pose.Part;
        // The factor of 4 brings it all the way down after a quarter of the clip, which is half a
        // second.
        pose.Shift("Body", 0.06f * shake, -0.8f * MathF.Min(1, pose.Part * 4), 0);
        pose.Turn("Head", 30, 0, 0);
        pose.Stretch("Mane", 1.3f + 0.2f * pose.Part, 1.3f + 0.2f * pose.Part, 1);
        // Squaring makes the mane turn faster and faster: 45 degrees at half the time, 180 at the
        // end.
        pose.Turn("Mane", 0, 0, 180 * pose.Part * pose.Part);
    });

    /// <summary>
    /// Takes over from the end of defend, with the body at -0.8 and the mane at 1.5 and 180
    /// degrees. The mane turns on to 360 rather than back to 0, which looks the same as rest.
    /// </summary>
    static readonly Clip jump = new Clip(0.7f).Shift("Body", (0, 0, -0.8f, 0), (0.14f, 0, 1.8f, 0), (0.34f, 0, -0.3f, 0), (0.7f, 0, 0, 0))
        .Stretch("Mane", (0, 1.5f, 1.5f, 1), (0.1f, 2, 2, 0.8f), (0.7f, 1, 1, 1)).Turn("Mane", (0, 0, 0, 180), (0.2f, 0, 0, 360), (0.7f, 0, 0, 360));

    /// <summary>
    /// Defend is a flag that holds its clip for as long as it is set; the other two are triggers
    /// that play theirs once.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.2f, Walk) { IsLoop = true }, windUp, EnemyMoves.Topple(1.1f), [("Defend", defend)],
        [("Projectile Attack", spit), ("Jump", jump)]);

    public static readonly Template Template = new("Leaf Beast Look", () => new SceneObject("Leaf Beast", new Figure(model), new Animator(moves)));

    /// <summary>
    /// The turns apply from right to left: the blade is first turned by 90 degrees, then leaned,
    /// and last swung round to its yaw. At comes before the rotation is set, and the rotation is
    /// replaced as a whole.
    /// </summary>
    static Part Leaf(float yaw, float lean, float size, Vector3 at, Surface surface) =>
        (Of(blade, 0.2f, size, size).At(at.X, at.Y, at.Z) with { Rotation = Turn.Yaw(yaw) * Turn.Euler(lean, 0, 0) * Turn.Yaw(90) }).In(surface);

    static void Walk(Pose pose)
    {
        legs.Crawl(pose);
        var beat = MathF.Tau * pose.Part;
        // Not scaled by speed, so the mane also sways while it stands, only at the slower pace
        // that the graph gives the loop at rest.
        pose.Turn("Mane", 0, 0, 5 * MathF.Sin(beat));
        tail.Wave(pose, new(-4, 0, 0), new(4, 12, 0), beat);
    }
}
