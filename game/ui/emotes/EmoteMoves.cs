namespace Corvane.UI;

/// <summary>The gestures of the emotes, for the joints of the hero.</summary>
static class EmoteMoves
{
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

    public static readonly Clip Facepalm = new Clip(2)
        .Turn("Arm_Left", (0, 0, 0, -10), (0.35f, -100, 30, 0), (1.6f, -100, 30, 0), (2, 0, 0, -10))
        .Turn("Forearm_Left", (0, 0, 0, 0), (0.35f, -100, 0, 0), (1.6f, -100, 0, 0), (2, 0, 0, 0))
        .Turn("Head", (0, 0, 0, 0), (0.4f, 26, 0, 0), (0.7f, 26, -12, 0), (1, 26, 12, 0), (1.3f, 26, -8, 0), (1.6f, 26, 0, 0), (2, 0, 0, 0));

    static void Sway(Pose pose)
    {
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
}
