/*
 * Defines a six-legged walker: its model, its clips and the graph that plays them. The model is a
 * tree of named parts, and the clips and pose functions find those parts by name, so a renamed
 * part must be renamed in all of them. Walking is computed in Crawl from the velocity values VelX
 * and VelZ, while Cadence sets the speed of that loop from the same two. Strike, hit and death are
 * keyed clips, and death also uses Curl for the legs.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>A low walker with six legs that stand where they step, and two claws that it strikes with.</summary>
static class CrabWalker
{
    static readonly Handle velX = "VelX";
    static readonly Handle velZ = "VelZ";
    /// <summary>
    /// Index i in these three arrays is the same leg as Leg(i) in the model.
    /// </summary>
    static readonly Handle[] thighs = Names("Thigh_");
    static readonly Handle[] shins = Names("Shin_");
    static readonly Handle[] feet = Names("Foot_");
    static readonly Mesh pincer = Meshes.Slab(0.06f, (-0.1f, 0), (0.1f, 0.5f), (0.7f, 0.6f), (1.5f, 0.06f), (0.8f, 0.16f), (0.3f, 0));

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
            Claw("Left", -1),
            Claw("Right", 1),
            Leg(0), Leg(1), Leg(2), Leg(3), Leg(4), Leg(5),
        },
    };

    /// <summary>
    /// Tips the body back and squashes it, then lets it stretch a little past its height before it
    /// settles; all keys end at rest, so the clip leaves no offset.
    /// </summary>
    static readonly Clip hit = new Clip(0.3f)
        .Turn("Body", (0, 0, 0, 0), (0.06f, -14, 6, 0), (0.3f, 0, 0, 0))
        .Stretch("Body", (0, 1, 1, 1), (0.05f, 1.12f, 0.82f, 1.12f), (0.16f, 0.96f, 1.08f, 0.96f), (0.3f, 1, 1, 1));

    /// <summary>
    /// The claws draw back until 0.34 seconds and snap forward by 0.46, when the jaws close as
    /// well. OnStrike is raised at that same moment, so move it along with those keys.
    /// </summary>
    static readonly Clip strike = new Clip(0.9f)
        .Turn("Claw_Right", (0, 0, 0, 0), (0.34f, -50, 50, 0), (0.46f, 16, -40, 0), (0.6f, 12, -34, 0), (0.9f, 0, 0, 0))
        .Turn("Claw_Left", (0, 0, 0, 0), (0.34f, -50, -50, 0), (0.46f, 16, 40, 0), (0.6f, 12, 34, 0), (0.9f, 0, 0, 0))
        .Turn("Jaw_Right", (0, 0, 0, 0), (0.3f, 0, 34, 0), (0.46f, 0, -4, 0), (0.9f, 0, 0, 0))
        .Turn("Jaw_Left", (0, 0, 0, 0), (0.3f, 0, -34, 0), (0.46f, 0, 4, 0), (0.9f, 0, 0, 0))
        .Raise(0.46f, "OnStrike");

    /// <summary>
    /// The body hops up, rolls over to 180 degrees and comes down on its back, while Curl folds the
    /// legs over the same 0.9 seconds.
    /// </summary>
    static readonly Clip die = new Clip(0.9f, Curl)
        .Turn("Body", (0, 0, 0, 0), (0.2f, -24, 0, 10), (0.5f, 0, 10, 176), (0.9f, 0, 14, 180))
        .Shift("Body", (0, 0, 0, 0), (0.22f, 0, 1.6f, 0), (0.5f, 0, -0.4f, 0), (0.6f, 0, -0.26f, 0), (0.9f, 0, -0.42f, 0));

    /// <summary>
    /// The layers let claws and flinch play over the walk. Each has its own "Die" state that lasts
    /// until "Revive"; only the body's has a clip, and the other two just leave their attack or
    /// flinch.
    /// </summary>
    static readonly ClipGraph moves = new(
        new ClipLayer("Body")
            .State("Move", new Clip(1, Crawl) { IsLoop = true }, speed: Cadence)
            .Until("Revive", "Die", die),
        new ClipLayer("Claws")
            .State("None")
            .Once("Claw Attack", strike)
            .Until("Revive", "Die"),
        new ClipLayer("Flinch")
            .State("None")
            .Once("Take Damage", hit, blend: 0.02f)
            .Until("Revive", "Die"));

    public static readonly Template Template = new("Crab Walker", () => new SceneObject("Crab", new Figure(model), new Animator(moves)));

    /// <summary>
    /// x is -1 for the left claw and 1 for the right, and mirrors each sideways offset and turn.
    /// </summary>
    static Model Claw(string side, float x) => new("Claw_" + side, x * 1.1f, -0.02f, 0.8f)
    {
        Capsule(0.24f, 1).At(x * 0.24f, 0, 0.34f).Turned(90, x * 34, 0).In(Paint.Frame),
        new Model("Wrist_" + side, x * 0.5f, 0.04f, 0.76f)
        {
            Sphere(0.34f, 8).In(Paint.Red),
            new Model("Jaw_" + side, x * 0.1f, 0, 0.1f) { Of(pincer, 0.5f, 1.1f, 1.1f).Turned(0, 0, x * -90).In(Paint.Red) },
            new Model("Thumb_" + side, x * -0.1f, 0, 0.1f) { Of(pincer, 0.4f, 0.7f, 0.9f).Turned(0, 0, x * 90).In(Paint.Shell) },
        },
    };

    static Model Leg(int index)
    {
        var x = Side(index);
        // The whole-number division puts the legs in pairs: 0 and 1 sit at z = 0.7, 2 and 3 at
        // -0.05, 4 and 5 at -0.8.
        return new Model("Thigh_" + index, x * 1.1f, -0.1f, 0.7f - 0.75f * (index / 2))
        {
            Capsule(0.2f, 1.2f).At(0, -0.5f, 0).In(Paint.Frame),
            new Model("Shin_" + index, 0, -1.05f, 0)
            {
                Sphere(0.3f, 8).In(Paint.Red),
                Cone(0.3f, 1.5f, 6).At(0, -0.76f, 0).Turned(180, 0, 0).In(Paint.Shell),
                new Model("Foot_" + index, 0, -1.5f, 0),
            },
        };
    }

    /// <summary>
    /// Even legs are on the negative x side, odd ones on the positive.
    /// </summary>
    static float Side(int index) => index % 2 == 0 ? -1 : 1;

    static float Cadence(Animator animator)
    {
        var speed = new Vector2(animator.Get(velX), animator.Get(velZ)).Length();
        // Standing still keeps a slow 0.5 for the idle sway. Otherwise a speed of 4 gives 0.9 +
        // 0.4 = 1.3, and from 19 on it stays at 2.8.
        return speed < 0.1f ? 0.5f : MathF.Min(0.9f + speed * 0.1f, 2.8f);
    }

    static void Crawl(Pose pose)
    {
        var way = new Vector3(pose[velX], 0, pose[velZ]);
        // Blends from standing (0) to full stride (1), which is reached at a speed of 4.
        var going = MathF.Min(1, way.Length() / 4);
        // Only the direction is needed from here on. Normalizing a zero vector would give NaN, so
        // very small velocities stay as they are.
        if (way.LengthSquared() > 0.01f) way = Vector3.Normalize(way);
        var beat = MathF.Tau * pose.Part;
        // At rest the body rises once per loop; while walking this fades into two rises per loop,
        // one for each set of three legs.
        pose.Shift("Body", 0, 0.07f * MathF.Sin(beat) * (1 - going) + 0.08f * going * MathF.Sin(2 * beat), 0);
        pose.Turn("Body", 3 * going * MathF.Sin(2 * beat), 4 * going * MathF.Sin(beat), 3 * going * MathF.Cos(beat));
        pose.Turn("Head", 4 * MathF.Sin(beat), 0, 0);

        // Legs 0, 3 and 4 use the loop's time as it is, and 1, 2 and 5 run half a loop later, so
        // each set has legs on both sides.
        for (var i = 0; i < 6; i++)
        {
            // Three legs stand while the other three swing.
            var (along, height, _) = Gait.Foot(pose.Part + (i % 2 == i / 2 % 2 ? 0 : 0.5f));
            var x = Side(i);
            // The resting spots are 2.3 to the side at z = 1.2, 0 and -1.2. Lift and stride both
            // scale with going, so a standing walker keeps its feet still.
            var foot = new Vector3(x * 2.3f, height * 0.7f * going, 1.2f - 1.2f * (i / 2)) + way * along * 0.7f * going;
            pose.Reach(thighs[i], shins[i], feet[i], foot, new Vector3(x * 0.6f, 1, 0));
        }
    }

    /// <summary>
    /// Over the clip the thighs go from 70 to 34 degrees and the shins from -60 to -130, mirrored
    /// by side; halfway they are at 52 and -95.
    /// </summary>
    static void Curl(Pose pose)
    {
        for (var i = 0; i < 6; i++)
        {
            pose.Turn(thighs[i], 0, 0, Side(i) * float.Lerp(70, 34, pose.Part));
            pose.Turn(shins[i], 0, 0, Side(i) * float.Lerp(-60, -130, pose.Part));
        }
    }

    static Handle[] Names(string start) => [.. Enumerable.Range(0, 6).Select(i => new Handle(start + i))];
}
