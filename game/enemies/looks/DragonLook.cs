/*
 * Builds a dragon boss, its movements and its wreck. Neck and tail are Chains and the wings are
 * pairs of joints; the model places them, and the clips bend them through the same objects or
 * names. Some clips follow keys, some compute the pose, and some do both for different joints. The
 * graph joins them for the animator of the living dragon, while the wreck is made from the same
 * model, so a change to the model reaches both.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Wings as wide as a house, a long neck and a longer tail. It breathes from "Muzzle".</summary>
static class DragonLook
{
    static readonly Color fire = Color.Hex("#FF7A33");
    static readonly Surface scales = Paint.Lined("#E5384F");
    static readonly Surface belly = Paint.Lined("#FFD08A");
    static readonly Surface membrane = Paint.Lined("#FF9A3D");
    static readonly Surface bone = Paint.Lined("#7A1730");
    static readonly Mesh arm = Meshes.Slab(0.05f, (1.1f, 0), (1.3f, 3.2f), (-1.5f, 3), (-2.4f, 1.5f), (-1.5f, 0));
    static readonly Mesh hand = Meshes.Slab(0.05f, (1.3f, 0), (0.2f, 4.4f), (-1.2f, 2.6f), (-2.4f, 2.2f), (-1.5f, 0));
    static readonly Mesh fan = Meshes.Slab(0.05f, (0, 0), (0.9f, 1), (0, 2.6f), (-0.9f, 1));
    /// <summary>
    /// These names have to match those that Wing puts together from "Wing_", "Tip_" and the side. X
    /// is the same sign that Wing gets, so Spread can mirror its angles with it.
    /// </summary>
    static readonly (Handle Wing, Handle Tip, float X)[] wings = [("Wing_Left", "Tip_Left", -1), ("Wing_Right", "Tip_Right", 1)];
    /// <summary>
    /// The head hangs on the last joint, so jaw and muzzle follow each bend of the neck.
    /// </summary>
    static readonly Chain neck = new("Neck", 3, new(0, 0.7f, 0.85f));
    static readonly Chain tail = new("Tail", 6, new(0, -0.06f, -1.15f));

    static readonly Model model = new("Dragon")
    {
        new Model("Body", 0, 4.8f, 0)
        {
            Capsule(1.55f, 4.6f, 10).Turned(78, 0, 0).In(scales),
            Capsule(1.2f, 3.8f, 10).At(0, -0.55f, 0.2f).Turned(78, 0, 0).In(belly),
            Enumerable.Range(0, 4).Select(i => Cone(0.3f, 1.1f, 4).At(0, 1.6f - i * 0.14f, 1 - i * 0.85f).Turned(-30, 0, 0).In(bone)),
            Both(Capsule(0.5f, 1.9f).At(1, -1.3f, -0.9f).Turned(36, 0, -10).In(scales), Cone(0.3f, 0.8f, 4).At(1.2f, -2.2f, -1.6f).Turned(200, 0, 0).In(bone),
                Capsule(0.34f, 1.4f).At(0.95f, -1.2f, 1.3f).Turned(-30, 0, -10).In(scales), Cone(0.24f, 0.7f, 4).At(1.1f, -1.9f, 1.7f).Turned(160, 0, 0)
                    .In(bone)),
            Wing("Left", -1),
            Wing("Right", 1),
            neck.Build(new(0, 0.7f, 1.9f),
                i => [Capsule(0.85f - i * 0.1f, 1.9f).At(0, 0.3f, 0.4f).Turned(52, 0, 0).In(scales), Cone(0.24f, 0.8f, 4).At(0, 1.1f, -0.1f).Turned(-40, 0, 0)
                .In(bone)],
                new Model("Head", 0, 0.5f, 0.7f)
                {
                    Box(1.5f, 1, 1.6f, 0.3f).At(0, 0.1f, 0.2f).In(scales),
                    Box(1, 0.6f, 1.5f, 0.3f).At(0, 0, 1.5f).In(scales),
                    Both(Cone(0.26f, 1.9f, 5).At(0.6f, 0.8f, -0.8f).Turned(-62, 0, -16).In(belly), Sphere(0.22f, 8).At(0.66f, 0.3f, 0.7f).In(Paint.OrangeLight),
                        Sphere(0.12f, 6).At(0.26f, 0.26f, 2.2f).In(bone)),
                    new Model("Jaw", 0, -0.4f, 0.4f)
                        { Box(0.9f, 0.34f, 1.8f, 0.3f).At(0, 0, 0.8f).In(belly), Both(Cone(0.1f, 0.4f, 4).At(0.34f, 0.3f, 1.5f).In(Paint.Shell)) },
                    new Model("Muzzle", 0, -0.1f, 2.5f),
                }),
            tail.Build(new(0, 0.1f, -2.1f), i => [Capsule(0.9f - i * 0.12f, 1.9f).At(0, 0, -0.5f).Turned(90, 0, 0).In(scales),
                Cone(0.2f, 0.7f, 4).At(0, 0.9f - i * 0.1f, -0.4f).Turned(-30, 0, 0).In(bone)],
                new Model("Fan", 0, 0, -1) { Of(fan, 0.14f, 1, 1).Turned(-90, 0, 90).In(membrane) }),
        },
    };

    /// <summary>In the air for those who want to look at it, with the tail behind its back.</summary>
    static readonly Clip present = new(3, pose =>
    {
        Spread(pose);
        pose.Turn("Body", -14, 0, 0);
        // 12 degrees sideways on each of six joints bring the tail round by about 72. The sway of
        // 3 comes on top and returns to its start with the loop.
        tail.Wave(pose, new(-4, 12, 0), new(0, 3, 0), MathF.Tau * pose.Part);
        neck.Wave(pose, new(4, 0, 0), new(2, 3, 0), MathF.Tau * pose.Part);
    }) { IsLoop = true };

    /// <summary>
    /// Comes down from 22 above and 14 behind, and dips 1.2 below its rest of 4.8 at 1.1 seconds
    /// before it rises again. The jaw stays shut until 1 second, so the cry falls together with the
    /// landing.
    /// </summary>
    static readonly Clip arrive = new Clip(1.8f)
        .Shift("Body", (0, 0, 22, -14), (0.9f, 0, 1, 0), (1.1f, 0, -1.2f, 0), (1.8f, 0, 0, 0))
        .Turn("Body", (0, 50, 0, 0), (0.7f, 30, 0, 0), (1, -30, 0, 0), (1.8f, 0, 0, 0))
        .Turn("Jaw", (0, 0, 0, 0), (1, 0, 0, 0), (1.15f, 40, 0, 0), (1.6f, 36, 0, 0), (1.8f, 0, 0, 0));

    /// <summary>
    /// Spread holds the wings for the whole clip, while the keys move neck, body and jaw. They
    /// share no joint, so neither undoes the other. With three joints in the neck, -18 on each
    /// throws the head back by 54 degrees.
    /// </summary>
    static readonly Clip roar = neck.Bend(new Clip(1.2f, Spread), (0, 0, 0, 0), (0.3f, 14, 0, 0), (0.5f, -18, 0, 0), (0.9f, -16, 0, 0), (1.2f, 0, 0, 0))
        .Turn("Body", (0, 0, 0, 0), (0.5f, -30, 0, 0), (0.9f, -28, 0, 0), (1.2f, 0, 0, 0))
        .Turn("Jaw", (0, 0, 0, 0), (0.4f, 44, 0, 0), (0.9f, 40, 0, 0), (1.2f, 0, 0, 0));

    /// <summary>
    /// The neck draws back first and then whips forward. The jaw is widest at 0.22 seconds, just
    /// before the neck reaches its foremost angle at 0.24.
    /// </summary>
    static readonly Clip spit = neck.Bend(new Clip(0.8f), (0, 0, 0, 0), (0.14f, -20, 0, 0), (0.24f, 14, 0, 0), (0.8f, 0, 0, 0))
        .Turn("Jaw", (0, 0, 0, 0), (0.14f, 10, 0, 0), (0.22f, 46, 0, 0), (0.5f, 40, 0, 0), (0.8f, 0, 0, 0));

    /// <summary>Upright in the air, with fire coming out on all sides.</summary>
    static readonly Clip burn = new(1, pose =>
    {
        // Trembles between -39 and -33 degrees. The rate hangs on the time and not on the part, so
        // another clip length wouldn't make it faster or slower.
        pose.Turn("Body", -36 + 3 * MathF.Sin(30 * pose.Time), 0, 0);
        pose.Turn("Jaw", 44, 0, 0);
        neck.Wave(pose, new(10, 0, 0), new(0, 6, 0), pose.Time * 12);
    }) { IsLoop = true };

    static readonly Clip dash = new(0.5f, pose =>
    {
        // Fully tipped after a third of the clip, about 0.17 seconds, and held there by the Min.
        pose.Turn("Body", -70 * MathF.Min(1, pose.Part * 3), 0, 0);
        // Opposite signs move both wings the same way, as they point to opposite sides.
        pose.Turn("Wing_Left", 0, 0, 60);
        pose.Turn("Wing_Right", 0, 0, -60);
    });

    static readonly Clip windUp = new Clip(0.5f).Turn("Body", (0, 0, 0, 0), (0.5f, -24, 0, 0)).Turn("Jaw", (0, 0, 0, 0), (0.5f, 30, 0, 0));

    /// <summary>
    /// Both Bend calls work on one clip, the tail's inside and the neck's around it, so the keys of
    /// body and wings join the same one. The body hits at 1.3 seconds, bounces to -2.6 and comes to
    /// lie at -3.1, which is 1.7 above the ground.
    /// </summary>
    static readonly Clip die = neck.Bend(tail.Bend(new Clip(1.9f), (0, 0, 0, 0), (0.6f, 12, 14, 0), (1.3f, -6, -10, 0), (1.9f, 4, 12, 0)), (0, 0, 0, 0),
        (0.4f, -24, 10, 0), (1, 10, -16, 0), (1.9f, 20, 10, 0))
        .Turn("Body", (0, 0, 0, 0), (0.4f, -40, 0, 20), (1.1f, 20, 30, -24), (1.5f, 8, 40, 12), (1.9f, 6, 40, 16))
        .Shift("Body", (0, 0, 0, 0), (0.4f, 0, 1, 0), (1.3f, 0, -3, 0), (1.45f, 0, -2.6f, 0), (1.9f, 0, -3.1f, 0))
        .Turn("Wing_Left", (0, 0, 0, 0), (0.4f, 0, 0, -60), (1.3f, 0, 0, 40), (1.9f, 0, 0, 24))
        .Turn("Wing_Right", (0, 0, 0, 0), (0.4f, 0, 0, 60), (1.3f, 0, 0, -40), (1.9f, 0, 0, -24));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(2.4f, Fly) { IsLoop = true }, windUp, die,
        [("Fly Idle", burn), ("Fly Dash Up", dash), ("Present", present)], [("Arrive", arrive), ("Roar", roar), ("Projectile Attack", spit)]);

    public static readonly Template Template = new("Dragon Look", () => new SceneObject("Dragon", new Figure(model), new Animator(moves)));
    /// <summary>
    /// Takes the model at once and not in a lambda, so it has to stay below the model's field.
    /// </summary>
    public static readonly Template Wreck = BossEffects.Wreck("Dragon Wreck", model, fire);

    /// <summary>
    /// x is -1 or 1 and mirrors the wing. The tip is a joint within the wing, so it follows the
    /// wing's turns and adds its own. The inner skin reaches 3.2 * 1.1 = 3.52 outwards, a little
    /// past the tip's joint at 3.4, so no gap shows between them.
    /// </summary>
    static Model Wing(string side, float x) => new("Wing_" + side, x * 1.1f, 0.9f, 0.4f)
    {
        Of(arm, 0.16f, 1.1f, 1.1f).Turned(0, 0, x * -90).In(membrane),
        Capsule(0.3f, 3.8f).At(x * 1.7f, 0.1f, 1.3f).Turned(0, 0, 90).In(scales),
        new Model("Tip_" + side, x * 3.4f, 0, 0)
        {
            Of(hand, 0.14f, 1.1f, 1.1f).Turned(0, 0, x * -90).In(membrane),
            Capsule(0.2f, 4.6f).At(x * 2.2f, 0.08f, 0.9f).Turned(0, x * 16, 90).In(scales),
            Cone(0.2f, 1, 4).At(0, 0.1f, 1.9f).Turned(90, 0, 0).In(bone),
        },
    };

    /// <summary>Both wings up and open, their skin to the front.</summary>
    static void Spread(Pose pose)
    {
        foreach (var (wing, tip, x) in wings)
        {
            // Two turns multiplied in this order; swapped, they would give another pose. For the
            // left wing x is -1, so its yaw is 24, and for the right one -24.
            pose.Turn(wing, Turn.Euler(-70, 0, 0) * Turn.Euler(0, -24 * x, 0));
            pose.Turn(tip, 0, -14 * x, 0);
        }
    }

    static void Fly(Pose pose)
    {
        EnemyMoves.Flap(pose);
        var beat = MathF.Tau * pose.Part;
        tail.Wave(pose, default, new(5, 9, 0), beat);
        // The neck sways twice for each wave of the tail. Its smaller lag keeps the three joints
        // closer together in the wave, so it moves more like one piece.
        neck.Wave(pose, default, new(4, 3, 0), beat * 2, 0.4f);
    }
}
