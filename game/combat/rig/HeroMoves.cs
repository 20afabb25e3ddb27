/*
 * Supplies the clips and the layered clip graph that move the hero's figure, in play and in menus
 * alike. Walking and rolling are computed anew for each pose, while dying, jumping and flinching
 * are lists of timed keys. Velocities shape the walk, and named triggers and flags start the rest.
 * The arm states are built from the rifle's clips, which HeroRig.Handlings swaps for those of
 * another weapon. Static fields are filled from top to bottom, so weapons and clips must stay
 * above Graph.
 */
namespace Corvane;

/// <summary>What the hero can do: its legs follow "VelX" and "VelZ", its arms the weapon, and triggers do the rest.</summary>
static class HeroMoves
{
    static readonly Handle velX = "VelX";
    static readonly Handle velZ = "VelZ";
    static readonly Handle hips = "Hips";
    static readonly Handle chest = "Chest";
    static readonly Handle head = "Head";

    /// <summary>
    /// The rifle is also the key for the other weapons: InPlaceOf maps its clips to theirs, so a
    /// change of weapon takes hold only while Graph names the rifle's clips.
    /// </summary>
    public static readonly GunHandling Rifle = new(new(0.34f, 0.1f, 0.5f), new(0.3f, 0.52f, 0.62f), new(-0.02f, 0.02f, 0.56f), 0.32f, 2.2f);
    public static readonly GunHandling Pistol = new(new(0.42f, 0.12f, 0.56f), new(0.3f, 0.62f, 1.02f), new(-0.16f, -0.06f, 0.02f), 0.42f, 1.15f);
    public static readonly GunHandling Shotgun = new(new(0.34f, 0.06f, 0.5f), new(0.34f, 0.4f, 0.56f), new(-0.02f, -0.04f, 0.6f), 0.6f, 2.12f);
    public static readonly GunHandling Sniper = new(new(0.34f, 0.1f, 0.46f), new(0.26f, 0.6f, 0.5f), new(-0.02f, 0.02f, 0.6f), 0.6f, 2.19f);

    /// <summary>Stands for whatever clip an action brings along.</summary>
    public static readonly Clip Action = new(1);

    static readonly Clip walk = new Clip(1, Walk) { IsLoop = true }.Raise(0.02f, "OnFootstep").Raise(0.52f, "OnFootstep");

    /// <summary>
    /// The landing is raised at part 0.84, while the ball is already opening, which Roll begins at
    /// part 0.76.
    /// </summary>
    static readonly Clip roll = new Clip(0.5f, Roll).Raise(0.42f, "OnRollLand");

    /// <summary>
    /// The knees give way by 0.22 s, the body is on its back at 0.62 s, bounces from -84 to -74
    /// degrees and settles at -86. The hips turn and shift at the same times, so retime both
    /// together.
    /// </summary>
    static readonly Clip die = new Clip(1.1f)
        .Turn("Hips", (0, 0, 0, 0), (0.22f, 14, 0, 0), (0.62f, -84, 14, 0), (0.74f, -74, 14, 0), (0.86f, -86, 14, 0))
        .Shift("Hips", (0, 0, 0, 0), (0.22f, 0, -0.45f, 0), (0.62f, 0, -1.12f, -0.5f), (0.74f, 0, -1, -0.55f), (0.86f, 0, -1.14f, -0.6f))
        .Turn("Chest", (0, 0, 0, 0), (0.22f, 24, 0, 0), (0.62f, -8, 0, 0), (1.1f, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.22f, 22, 0, 0), (0.62f, 16, 0, 0), (0.86f, 4, 26, 0))
        .Turn("Thigh_Left", (0, 0, 0, 0), (0.22f, -50, 0, 0), (0.66f, -40, 0, -14), (1, -34, 0, -16))
        .Turn("Thigh_Right", (0, 0, 0, 0), (0.22f, -50, 0, 0), (0.66f, -10, 0, 12), (1, -4, 0, 14))
        .Turn("Shin_Left", (0, 0, 0, 0), (0.22f, 80, 0, 0), (0.66f, 60, 0, 0), (1, 66, 0, 0))
        .Turn("Shin_Right", (0, 0, 0, 0), (0.22f, 80, 0, 0), (0.66f, 20, 0, 0), (1, 8, 0, 0))
        .Turn("Arm_Left", (0, -20, 0, -10), (0.3f, -60, 0, -40), (0.7f, 0, 0, -76), (1, 4, 0, -70))
        .Turn("Arm_Right", (0, -20, 0, 10), (0.3f, -60, 0, 40), (0.7f, 0, 0, 60), (1, 4, 0, 56))
        .Turn("Forearm_Left", (0, -40, 0, 0), (0.7f, -20, 0, 0))
        .Turn("Forearm_Right", (0, -40, 0, 0), (0.7f, -30, 0, 0))
        .Turn("Hand_Right", (0.2f, 0, 0, 0), (0.6f, 76, 0, 20));

    /// <summary>Up and onto, or off, whatever it rides.</summary>
    public static readonly AnimationData Jump = new()
    {
        clip = new Clip(0.6f)
            .Shift("Hips", (0, 0, 0, 0), (0.1f, 0, -0.5f, 0), (0.32f, 0, 2.4f, 0), (0.5f, 0, 0, 0), (0.54f, 0, -0.35f, 0), (0.6f, 0, 0, 0))
            .Turn("Chest", (0, 0, 0, 0), (0.1f, 24, 0, 0), (0.32f, -8, 0, 0), (0.54f, 18, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Thigh_Left", (0, 0, 0, 0), (0.1f, -46, 0, 0), (0.32f, -70, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Thigh_Right", (0, 0, 0, 0), (0.1f, -46, 0, 0), (0.32f, -24, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Shin_Left", (0, 0, 0, 0), (0.1f, 80, 0, 0), (0.32f, 90, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Shin_Right", (0, 0, 0, 0), (0.1f, 80, 0, 0), (0.32f, 60, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Arm_Left", (0, 0, 0, -10), (0.32f, -150, 0, -30), (0.6f, 0, 0, -10))
            .Turn("Arm_Right", (0, 0, 0, 10), (0.32f, -150, 0, 30), (0.6f, 0, 0, 10)),
        allowMovement = false,
    };

    static readonly Clip flinch = new Clip(0.34f)
        .Turn("Chest", (0, 0, 0, 0), (0.06f, -18, 12, 0), (0.34f, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.08f, -22, 8, 0), (0.34f, 0, 0, 0));

    /// <summary>
    /// Roll and Die stand in Body and in Arms, so that one trigger also takes the arms out of their
    /// weapon states. The arms' roll is an empty clip as long as the real one, which keeps both
    /// layers in step.
    /// </summary>
    public static readonly ClipGraph Graph = new(
        new ClipLayer("Body")
            .State("Move", walk, speed: Cadence)
            .Once("Roll", roll, blend: 0.05f)
            .Until("Revive", "Die", die, rise: 0.55f),
        new ClipLayer("Arms")
            .State("Carry", Rifle.Carry)
            .Once("Roll", new Clip(roll.Length), blend: 0.05f)
            .Once("Reload", Rifle.Reload, speed: a => a.Get("ReloadSpeed"))
            .Once("Shooting", Rifle.Shoot, speed: a => a.Get("AttackSpeed"), blend: 0.03f)
            .Once("Throw", Rifle.Throw)
            .While("HoldingFire", Rifle.Aim)
            .Until("Revive", "Die", rise: 0.55f),
        new ClipLayer("Flinch")
            .State("None")
            .Once("Take Damage", flinch, blend: 0.03f),
        new ClipLayer("Action")
            .State("None")
            .While("Action", Action))
    {
        Defaults = { ["AttackSpeed"] = 1, ["ReloadSpeed"] = 1 },
    };

    /// <summary>Steps a second: breathing when it stands, quick short steps at a run.</summary>
    static float Cadence(Animator animator)
    {
        var speed = new Vector2(animator.Get(velX), animator.Get(velZ)).Length();
        // The walk clip lasts 1 s, so this is passes a second, with two footfalls in each. Speed
        // 10 gives 1.8, and the cap of 3 is reached at about 27.
        return speed < 0.1f ? 0.4f : MathF.Min(1.1f + speed * 0.07f, 3);
    }

    static void Walk(Pose pose)
    {
        var way = new Vector3(pose[velX], 0, pose[velZ]);
        var speed = way.Length();
        // Going is full from speed 5; running grows from 0 at speed 6 to 1 at 24. Speed 12 gives 1
        // and 0.33.
        var going = MathF.Min(1, speed / 5);
        var running = Math.Clamp((speed - 6) / 18, 0, 1);
        // A hero that stands has no direction, so forward stands in and nothing is divided by
        // zero.
        way = speed > 0.01f ? way / speed : Vector3.UnitZ;

        // The hips turn half way to where the feet go; backwards they turn the other way.
        var twist = 50 * way.X * going * (way.Z > 0 ? 1 : 1 + 1.6f * way.Z);

        var beat = MathF.Tau * pose.Part;
        var bounce = MathF.Cos(2 * beat + 0.6f);
        var breath = MathF.Sin(beat) * (1 - going);
        pose.Shift(hips, 0, -0.05f - 0.1f * running + going * float.Lerp(0.035f, 0.13f, running) * -bounce + breath * 0.02f, 0);
        pose.Turn(hips, (5 + 9 * running) * going * way.Z, twist + 9 * going * MathF.Cos(beat), -(4 + 6 * running) * going * way.X);
        // The chest takes back the whole twist of the hips, so the weapon, which is placed on the
        // chest, keeps its direction while the legs go sideways.
        pose.Turn(chest, 3 + 6 * running * way.Z + breath * 1.5f, -twist - 16 * going * MathF.Cos(beat), 3 * going * MathF.Sin(beat));
        // The swings in yaw of hips, chest and head add up to zero, 9 - 16 + 7, which keeps the
        // face ahead.
        pose.Turn(head, -4 - 12 * running * way.Z - breath * 2, 7 * going * MathF.Cos(beat), 0);

        Step(pose, HeroSide.Left, pose.Part, way, twist, going, running);
        Step(pose, HeroSide.Right, pose.Part + 0.5f, way, twist, going, running);
        Swing(pose, HeroSide.Left, MathF.Cos(beat) * going, running);
        Swing(pose, HeroSide.Right, -MathF.Cos(beat) * going, running);
    }

    static void Step(Pose pose, HeroSide side, float at, Vector3 way, float yaw, float going, float running)
    {
        var (along, height, swing) = Gait.Foot(at);
        var stride = going * float.Lerp(0.42f, 0.9f, running);
        // Standing, the feet are 0.46 to each side with the left one 0.2 ahead of the right; both
        // offsets shrink as the hero gets going.
        var rest = new Vector3(side.X * float.Lerp(0.46f, 0.3f, going), 0.27f, 0.04f - side.X * 0.1f * (1 - going));
        var lift = new Vector3(0, height * going * float.Lerp(0.22f, 0.62f, running), 0);
        // The heel comes up first; backwards the toes do.
        var pitch = going * float.Lerp(24, 70, running) * MathF.Sin(MathF.PI * MathF.Sqrt(swing)) * (1.2f - swing) * Math.Clamp(0.3f + way.Z, -0.4f, 1);
        // The pitch is applied before the yaw, so the foot tips about its own axis wherever it
        // points. The toes turn out by 14 degrees only at a stand.
        var stand = Turn.Yaw(yaw + side.X * 14 * (1 - going)) * Turn.Euler(pitch, 0, 0);
        pose.Reach(side.Thigh, side.Shin, side.Foot, rest + way * along * stride + lift, new Vector3(side.X * 0.2f, 0, 1), stand);
    }

    static void Swing(Pose pose, HeroSide side, float beat, float running)
    {
        pose.Turn(side.Arm, beat * float.Lerp(26, 52, running), 0, side.X * 10);
        pose.Turn(side.Forearm, float.Lerp(-22, -80, running), 0, 0);
    }

    /// <summary>A ball that turns once about its own middle, and opens out of it running.</summary>
    static void Roll(Pose pose)
    {
        // Curl rises until part 0.22, holds at 1 and falls from part 0.76; the next line eases it,
        // so 0.25 becomes 0.16.
        var curl = MathF.Min(1, MathF.Min(pose.Part / 0.22f, (1 - pose.Part) / 0.24f));
        curl = curl * curl * (3 - 2 * curl);
        var turn = Turn.Euler(360 * pose.Part, 0, 0);
        var middle = new Vector3(0, 0.4f, 0.8f) * curl;
        var low = -0.06f - 0.78f * curl;
        // Turning the hips alone would swing the body round them. This shift keeps the ball's
        // middle in place instead: half way, the middle (0, 0.4, 0.8) turns to (0, -0.4, -0.8), so
        // the hips move by (0, 0.8, 1.6), before low is added.
        var way = middle - Vector3.Transform(middle, turn);
        pose.Turn(hips, turn);
        pose.Shift(hips, 0, way.Y + low, way.Z);
        pose.Turn(chest, 10 + 74 * curl, 0, 0);
        pose.Turn(head, 50 * curl, 0, 0);
        // The unequal strides part the legs, -14 against 12 degrees, once curl is back at 0, so
        // the roll ends in a running step.
        Tuck(pose, HeroSide.Left, curl, -14);
        Tuck(pose, HeroSide.Right, curl, 12);
    }

    static void Tuck(Pose pose, HeroSide side, float curl, float stride)
    {
        pose.Turn(side.Thigh, stride - 112 * curl, 0, 0);
        pose.Turn(side.Shin, 30 + 122 * curl, 0, 0);
        pose.Turn(side.Arm, -36 - 30 * curl, 0, side.X * (10 - 26 * curl));
        pose.Turn(side.Forearm, -40 - 56 * curl, 0, 0);
    }
}
