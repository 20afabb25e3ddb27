/*
 * Builds a floating boss, its clips, and two templates: the living one and a wreck made from the
 * same model. The model is one static tree, with Fold and Hand adding the parts that repeat with
 * changing numbers. Some clips are tables of keys, while the trembling and humming ones compute
 * the pose from the time. Both kinds move the models by name, so "Body", "Head", "Hand_Left" and
 * "Hand_Right" must match the tree. Paints and meshes stand above the model, and the model above
 * the wreck, because static fields are set in that order.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A brain in a collar, with a face below it and a robe that nobody wears.</summary>
static class MindReaderLook
{
    static readonly Color violet = Color.Hex("#B46BFF");
    static readonly Surface brain = Paint.Lined("#FF8FC0");
    static readonly Surface fold = Paint.Lined("#E0609C");
    static readonly Surface skin = Paint.Lined("#CFE6A8");
    static readonly Surface robe = Paint.Lined("#5B2FB8");
    static readonly Surface gold = Paint.Lined("#FFC93C");
    static readonly Mesh cloth = Meshes.Lathe(10, (0, 0.4f), (1.3f, 0), (1.6f, 0.2f), (1.1f, 1.6f), (0.8f, 2.6f), (1.1f, 3.2f), (0, 3.3f));
    static readonly Mesh half = Meshes.Sphere(12);
    static readonly Mesh furrow = Meshes.Ring(12, 0.85f);
    static readonly Mesh collar = Meshes.Slab(0.04f, (0, 0), (0.5f, 1.9f), (-0.5f, 1.5f), (-0.6f, 0));

    static readonly Model model = new("Mind Reader")
    {
        new Model("Body", 0, 1.1f, 0)
        {
            Of(cloth).In(robe),
            Ring(1.66f, 0.24f, 0.8f, 10).At(0, 0.22f, 0).In(gold),
            Ring(1.1f, 0.3f, 0.7f, 10).At(0, 2.5f, 0).In(gold),
            Both(Of(collar, 0.16f, 1, 1.4f).At(1, 2.6f, -0.5f).Turned(0, 24, -34).In(robe)),
            new Model("Head", 0, 3.7f, 0.1f)
            {
                Capsule(1, 2.6f, 10).At(0, 0.2f, 0.2f).In(skin),
                Capsule(0.13f, 0.7f).At(0, -0.6f, 1.14f).Turned(0, 0, 90).In(fold),
                Both(
                    Sphere(0.38f, 10).At(0.44f, 0.14f, 0.98f).In(Paint.VioletLight), Capsule(0.14f, 0.8f).At(0.46f, 0.6f, 1.1f).Turned(0, 0, 66).In(skin)),
                Box(0.5f, 2.6f, 3.4f, 0.4f).At(0, 2, -0.2f).In(fold),
                Both(Of(half, 1.15f, 1.5f, 1.95f).At(1.02f, 2.1f, -0.2f).In(brain)),
                Enumerable.Range(0, 5).SelectMany(i => Both(Fold((i - 2) * 0.68f))),
                Ring(1.7f, 0.34f, 0.8f, 12).At(0, 1, -0.1f).In(gold),
            },
            Hand("Left", -1),
            Hand("Right", 1),
        },
    };

    /// <summary>
    /// Falls from 26 up and touches the ground at 0.5 seconds. The stretch runs just ahead of the
    /// fall: long and thin on the way down, then flat (1.3 wide, 0.7 high) at 0.6, while the body
    /// dips by 0.6.
    /// </summary>
    static readonly Clip fromSky = new Clip(1.2f)
        .Shift("Body", (0, 0, 26, 0), (0.5f, 0, 0, 0), (0.62f, 0, -0.6f, 0), (1.2f, 0, 0, 0))
        .Stretch("Body", (0, 0.6f, 1.7f, 0.6f), (0.48f, 0.7f, 1.5f, 0.7f), (0.6f, 1.3f, 0.7f, 1.3f), (0.85f, 1, 1, 1), (1.2f, 1, 1, 1));

    /// <summary>
    /// Ducks for 0.2 seconds, then shoots up to 30. The last two keys of the shift are equal, so it
    /// hangs up there until the clip ends and does not come back.
    /// </summary>
    static readonly Clip away = new Clip(0.8f)
        .Shift("Body", (0, 0, 0, 0), (0.2f, 0, -0.6f, 0), (0.7f, 0, 30, 0), (0.8f, 0, 30, 0))
        .Stretch("Body", (0, 1, 1, 1), (0.2f, 1.3f, 0.7f, 1.3f), (0.4f, 0.6f, 1.7f, 0.6f), (0.8f, 0.6f, 1.7f, 0.6f));

    static readonly Clip roar = new Clip(1.2f)
        .Stretch("Head", (0, 1, 1, 1), (0.2f, 0.8f, 0.9f, 0.8f), (0.4f, 1.35f, 1.3f, 1.35f), (0.6f, 1.2f, 1.2f, 1.2f), (0.8f, 1.35f, 1.3f, 1.35f),
            (1.2f, 1, 1, 1))
        .Shift("Hand_Left", (0, 0, 0, 0), (0.4f, -1, 1.4f, 0), (0.9f, -1, 1.4f, 0), (1.2f, 0, 0, 0))
        .Shift("Hand_Right", (0, 0, 0, 0), (0.4f, 1, 1.4f, 0), (0.9f, 1, 1.4f, 0), (1.2f, 0, 0, 0));

    /// <summary>Rises, folds its hands and hums.</summary>
    static readonly Clip meditate = new(2, pose =>
    {
        // One full circle per round of the clip. The body's sine uses it once and the head's three
        // times, both whole numbers, so the end meets the start when it loops. The body floats
        // between 0.75 and 1.25 above its usual height.
        var beat = MathF.Tau * pose.Part;
        pose.Shift("Body", 0, 1 + 0.25f * MathF.Sin(beat), 0);
        pose.Turn("Head", 12, 0, 0);
        // The hands rest at -2.4 and 2.4, so a shift of 1.6 inward leaves them at -0.8 and 0.8, in
        // front of the body.
        pose.Shift("Hand_Left", 1.6f, -0.3f, 0.6f);
        pose.Shift("Hand_Right", -1.6f, -0.3f, 0.6f);
        pose.Stretch("Head", 1 + 0.05f * MathF.Sin(beat * 3), 1 + 0.05f * MathF.Sin(beat * 3), 1 + 0.05f * MathF.Sin(beat * 3));
    }) { IsLoop = true };

    /// <summary>Its hands reach out, and its eyes do the rest.</summary>
    static readonly Clip paralyze = new(0.6f, pose =>
    {
        // One hand adds this and the other subtracts it, so they shake against each other, between
        // 0.84 and 0.96 up. It runs on the time and not on the part, so a longer clip would not
        // slow the shaking.
        var tremble = 0.06f * MathF.Sin(60 * pose.Time);
        pose.Turn("Body", 10, 0, 0);
        pose.Shift("Hand_Left", 0.5f, 0.9f + tremble, 1.5f);
        pose.Shift("Hand_Right", -0.5f, 0.9f - tremble, 1.5f);
        pose.Stretch("Head", 1.16f + tremble, 1.16f, 1.16f + tremble);
    }) { IsLoop = true };

    static readonly Clip windUp = new Clip(0.4f).Stretch("Head", (0, 1, 1, 1), (0.4f, 1.2f, 1.2f, 1.2f));

    /// <summary>
    /// The head swells three times, each time larger: 1.4, 1.6, and then 2, which it keeps for the
    /// last tenth of a second. The body turns through 720 degrees, two whole rounds, so it faces
    /// forward again at the end.
    /// </summary>
    static readonly Clip die = new Clip(1.9f)
        .Stretch("Head", (0, 1, 1, 1), (0.3f, 1.4f, 1.4f, 1.4f), (0.5f, 0.9f, 0.9f, 0.9f), (0.9f, 1.6f, 1.6f, 1.6f), (1.1f, 1, 1, 1), (1.8f, 2, 2, 2),
            (1.9f, 2, 2, 2))
        .Turn("Body", (0, 0, 0, 0), (0.5f, 0, 120, 14), (1.1f, 10, 300, -14), (1.9f, 0, 720, 0))
        .Shift("Body", (0, 0, 0, 0), (1.9f, 0, 2.4f, 0));

    /// <summary>
    /// The first list holds the clips that loop, the second those that run once. "Arrive" and
    /// "Spawn From Sky" share one clip, so a change to fromSky shows in both.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(2.2f, EnemyMoves.Hover) { IsLoop = true }, windUp, die,
        [("Meditate", meditate), ("Telekinesis Paralyze Opponent", paralyze)],
        [("Arrive", fromSky), ("Roar", roar), ("Spawn From Sky", fromSky), ("Fly Away", away)]);

    public static readonly Template Template = new("Mind Reader Look", () => new SceneObject("Mind Reader", new Figure(model), new Animator(moves)));
    public static readonly Template Wreck = BossEffects.Wreck("Mind Reader Wreck", model, violet);

    /// <summary>A dark furrow around one half of the brain, so far from its middle.</summary>
    static Part Fold(float z)
    {
        // The half is a sphere stretched to 1.95 along z, so its cross-section shrinks with the
        // square root of 1 - z² / 1.95². The factor 1.05 lets the ring stand out a little from the
        // surface. In the middle the size is 1.05; for the outermost folds, at z = 1.36 either
        // way, it is about 0.75. A z beyond 1.95 would put a negative number under the root and
        // give NaN.
        var size = MathF.Sqrt(1 - z * z / (1.95f * 1.95f)) * 1.05f;
        // The scales 1.15 and 1.5 and the place, with its -0.2 in z, are those of the half in the
        // model. Move or resize one, and the other has to follow.
        return Of(furrow, 1.15f * size, 0.24f, 1.5f * size).At(1.02f, 2.1f, z - 0.2f).Turned(90, 0, 0).In(fold);
    }

    /// <summary>
    /// Takes -1 or 1 for x, which picks the side. The hands are named models, not a mirrored pair
    /// of parts, because the clips move each of them alone.
    /// </summary>
    static Model Hand(string side, float x) => new("Hand_" + side, x * 2.4f, 2.2f, 0.8f)
    {
        Sphere(0.5f, 8).In(skin),
        Enumerable.Range(0, 3).Select(i => Capsule(0.14f, 0.9f).At((i - 1) * 0.3f, 0.1f, 0.6f).Turned(80, (i - 1) * 20, 0).In(skin)),
        Ring(0.56f, 0.26f, 0.7f, 8).At(0, 0, -0.36f).Turned(90, 0, 0).In(gold),
    };
}
