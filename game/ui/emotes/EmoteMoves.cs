/*
 * Holds hero gestures as clips of two kinds. Wave, Cheer and Bow are lists of keys per joint, each
 * a time in seconds followed by three values, degrees for Turn and distances for Shift. Dance and
 * Facepalm instead hand the clip a function, Sway or Despair, that works out the pose from its
 * time. The joint names must match those of the hero's skeleton.
 */
namespace Corvane.UI;

/// <summary>The gestures of the emotes, for the joints of the hero.</summary>
static class EmoteMoves
{
    /// <summary>
    /// First and last keys are equal for each joint, so the gesture ends in the pose it began with.
    /// In between the forearm changes sides every 0.25 seconds.
    /// </summary>
    public static readonly Clip Wave = new Clip(1.8f)
        .Turn("Arm_Left", (0, 0, 0, -10), (0.3f, 0, 0, -150), (1.5f, 0, 0, -150), (1.8f, 0, 0, -10))
        .Turn("Forearm_Left", (0, 0, 0, 0), (0.3f, 0, 0, -30), (0.55f, 0, 0, 30), (0.8f, 0, 0, -30), (1.05f, 0, 0, 30), (1.3f, 0, 0, -30), (1.8f, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.4f, -6, -10, 6), (1.4f, -6, -10, 6), (1.8f, 0, 0, 0));

    public static readonly Clip Cheer = new Clip(1.6f)
        .Turn("Arm_Left", (0, 0, 0, -10), (0.2f, 20, 0, -30), (0.4f, 0, 0, -160), (1.3f, 0, 0, -160), (1.6f, 0, 0, -10))
        .Turn("Arm_Right", (0, 0, 0, 10), (0.2f, 20, 0, 30), (0.4f, 0, 0, 160), (1.3f, 0, 0, 160), (1.6f, 0, 0, 10))
        .Shift("Hips", (0, 0, 0, 0), (0.2f, 0, -0.3f, 0), (0.45f, 0, 0.9f, 0), (0.7f, 0, -0.2f, 0), (0.95f, 0, 0.7f, 0), (1.2f, 0, -0.1f, 0), (1.6f, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.4f, -20, 0, 0), (1.3f, -20, 0, 0), (1.6f, 0, 0, 0));

    public static readonly Clip Dance = new Clip(3.2f, Sway);

    public static readonly Clip Bow = new Clip(1.8f)
        .Turn("Chest", (0, 0, 0, 0), (0.6f, 52, 0, 0), (1.1f, 52, 0, 0), (1.8f, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.6f, 20, 0, 0), (1.1f, 20, 0, 0), (1.8f, 0, 0, 0))
        .Turn("Arm_Left", (0, 0, 0, -10), (0.6f, -50, 0, -50), (1.1f, -50, 0, -50), (1.8f, 0, 0, -10))
        .Turn("Arm_Right", (0, 0, 0, 10), (0.6f, -30, 0, -30), (1.1f, -30, 0, -30), (1.8f, 0, 0, 10))
        .Turn("Forearm_Right", (0, 0, 0, 0), (0.6f, -60, 0, -40), (1.1f, -60, 0, -40), (1.8f, 0, 0, 0));

    public static readonly Clip Facepalm = new(2, Despair);

    static void Sway(Pose pose)
    {
        // Four whole sways as Part goes from 0 to 1, so the end meets the start without a jump. At
        // 1/16 side is 1 and bounce 0; at 1/8 side is 0 and bounce 1. Bounce therefore peaks twice
        // in each sway.
        var beat = MathF.Tau * pose.Part * 4;
        var (side, bounce) = (MathF.Sin(beat), MathF.Abs(MathF.Cos(beat)));
        pose.Shift("Hips", side * 0.16f, -0.16f * bounce, 0);
        pose.Turn("Hips", 0, side * 24, side * 6);
        pose.Turn("Chest", 0, side * -34, side * -8);
        pose.Turn("Head", 8 * bounce, side * 12, 0);
        pose.Turn("Arm_Left", -40 + side * 50, 0, -30 - 20 * bounce);
        pose.Turn("Arm_Right", -40 - side * 50, 0, 30 + 20 * bounce);
        pose.Turn("Forearm_Left", -80, 0, 0);
        pose.Turn("Forearm_Right", -80, 0, 0);
        pose.Turn("Thigh_Left", -12 * bounce, 0, -6);
        pose.Turn("Thigh_Right", -12 * bounce, 0, 6);
        pose.Turn("Shin_Left", 22 * bounce, 0, 0);
        pose.Turn("Shin_Right", 22 * bounce, 0, 0);
    }

    /// <summary>The hand finds the face, and the head shakes behind it.</summary>
    static void Despair(Pose pose)
    {
        // Rises to 1 within a third of a second, holds, and falls again over the last third. The 2
        // has to equal the length given to Facepalm.
        var raised = Math.Clamp(MathF.Min(pose.Time, 2 - pose.Time) * 3, 0, 1);
        // Softens both ends of the ramp: 0.25 becomes about 0.16, while 0, 0.5 and 1 stay.
        raised *= raised * (3 - 2 * raised);
        pose.Turn("Chest", 8 * raised, 0, 0);
        pose.Turn("Head", 22 * raised, 10 * raised * MathF.Sin(pose.Time * 9), 0);
        var hand = Vector3.Lerp(pose.PointOn("Chest", -1, -0.4f, 0.2f), pose.PointOn("Head", -0.2f, 0.7f, 1.05f), raised);
        pose.Reach("Arm_Left", "Forearm_Left", "Hand_Left", hand, new Vector3(-1, -0.6f, 0.2f));
    }
}
