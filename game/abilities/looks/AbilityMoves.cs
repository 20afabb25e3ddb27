/// <summary>What the hero does when it uses an ability.</summary>
static class AbilityMoves
{
    /// <summary>An arm up, to call something from above.</summary>
    public static readonly AnimationData Call = new()
    {
        clip = new Clip(0.55f)
            .Turn("Chest", (0, 0, 0, 0), (0.14f, -10, 14, 0), (0.4f, -8, 12, 0), (0.55f, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.14f, -20, 0, 0), (0.4f, -18, 0, 0), (0.55f, 0, 0, 0))
            .Turn("Arm_Left", (0, 0, 0, -10), (0.14f, -172, 0, -14), (0.4f, -166, 0, -12), (0.55f, 0, 0, -10))
            .Turn("Forearm_Left", (0, -20, 0, 0), (0.14f, -4, 0, 0), (0.4f, -8, 0, 0), (0.55f, -20, 0, 0)),
    };

    /// <summary>Both fists up, and into the ground at <see cref="SlamTime"/>.</summary>
    public static readonly AnimationData Slam = new()
    {
        clip = new Clip(0.6f)
            .Shift("Hips", (0, 0, 0, 0), (0.16f, 0, 1.1f, 0), (0.28f, 0, -0.55f, 0.2f), (0.42f, 0, -0.5f, 0.2f), (0.6f, 0, 0, 0))
            .Turn("Chest", (0, 0, 0, 0), (0.16f, -24, 0, 0), (0.28f, 52, 0, 0), (0.42f, 46, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.16f, -10, 0, 0), (0.28f, -24, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Arm_Left", (0, 0, 0, -10), (0.16f, -190, 0, -14), (0.28f, -58, 0, -4), (0.42f, -54, 0, -4), (0.6f, 0, 0, -10))
            .Turn("Arm_Right", (0, 0, 0, 10), (0.16f, -190, 0, 14), (0.28f, -58, 0, 4), (0.42f, -54, 0, 4), (0.6f, 0, 0, 10))
            .Turn("Thigh_Left", (0, 0, 0, 0), (0.16f, -36, 0, 0), (0.28f, -62, 0, 0), (0.42f, -58, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Thigh_Right", (0, 0, 0, 0), (0.16f, -12, 0, 0), (0.28f, -40, 0, 0), (0.42f, -38, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Shin_Left", (0, 0, 0, 0), (0.16f, 60, 0, 0), (0.28f, 74, 0, 0), (0.42f, 70, 0, 0), (0.6f, 0, 0, 0))
            .Turn("Shin_Right", (0, 0, 0, 0), (0.16f, 50, 0, 0), (0.28f, 84, 0, 0), (0.42f, 80, 0, 0), (0.6f, 0, 0, 0)),
        allowMovement = false,
    };

    /// <summary>
    /// Seconds from the start of Slam. It lies between the key at 0.16, where the fists are
    /// highest, and the one at 0.28, where the hips are lowest: (0.26 - 0.16) / (0.28 - 0.16) =
    /// 0.83 of the way down. If the keys blend evenly, the arms have then come from -190 to about
    /// -80 degrees and the hips from 1.1 to about -0.27. The number is not read from the clip, so
    /// whoever moves those keys must move it too, or blow and picture part. The remaining 0.34
    /// seconds hold the crouch until 0.42 and then let the hero rise.
    /// </summary>
    public const float SlamTime = 0.26f;

    /// <summary>Chest out and arms to the sides: whatever comes, comes from the hero itself.</summary>
    public static readonly AnimationData Spread = new()
    {
        clip = new Clip(0.5f)
            .Shift("Hips", (0, 0, 0, 0), (0.1f, 0, -0.2f, 0), (0.2f, 0, 0.25f, 0), (0.5f, 0, 0, 0))
            .Turn("Chest", (0, 0, 0, 0), (0.1f, 20, 0, 0), (0.2f, -16, 0, 0), (0.38f, -12, 0, 0), (0.5f, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.1f, 10, 0, 0), (0.2f, -18, 0, 0), (0.5f, 0, 0, 0))
            .Turn("Arm_Left", (0, 0, 0, -10), (0.1f, -40, 0, 20), (0.2f, 0, 0, -96), (0.38f, 4, 0, -90), (0.5f, 0, 0, -10))
            .Turn("Arm_Right", (0, 0, 0, 10), (0.1f, -40, 0, -20), (0.2f, 0, 0, 96), (0.38f, 4, 0, 90), (0.5f, 0, 0, 10)),
    };

    /// <summary>A wide swing from behind one shoulder; it cuts at <see cref="CutTime"/>.</summary>
    public static readonly AnimationData Cut = new()
    {
        clip = new Clip(0.5f)
            .Shift("Hips", (0, 0, 0, 0), (0.12f, 0, 0, -0.3f), (0.22f, 0, -0.3f, 0.6f), (0.5f, 0, 0, 0))
            .Turn("Chest", (0, 0, 0, 0), (0.12f, -10, -70, 0), (0.22f, 24, 60, 0), (0.34f, 20, 54, 0), (0.5f, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.12f, 0, 50, 0), (0.22f, -10, -40, 0), (0.5f, 0, 0, 0))
            .Turn("Arm_Right", (0, 0, 0, 10), (0.12f, -110, 0, 60), (0.22f, -80, 0, -30), (0.34f, -70, 0, -30), (0.5f, 0, 0, 10))
            .Turn("Arm_Left", (0, 0, 0, -10), (0.12f, -60, 0, 20), (0.22f, 30, 0, -50), (0.5f, 0, 0, -10)),
    };

    /// <summary>
    /// Seconds from the start of Cut. The blade arm is drawn back at 0.12 and has swung through at
    /// 0.22, so this is (0.16 - 0.12) / (0.22 - 0.12) = 0.4 of the swing. If the keys blend evenly,
    /// the chest has then turned from -70 to -70 + 130 * 0.4 = -18 degrees, and the hips have just
    /// passed from behind to in front, -0.3 + 0.9 * 0.4 = 0.06. The cut thus falls while the body
    /// is still turning, not at its end. Keep it between those two keys when the clip is retimed,
    /// since nothing here ties them together.
    /// </summary>
    public const float CutTime = 0.16f;

    /// <summary>Head first, with the arms behind.</summary>
    public static readonly AnimationData Dash = new()
    {
        clip = new Clip(0.4f)
            .Shift("Hips", (0, 0, -0.4f, 0.3f), (0.16f, 0, -0.6f, 0.4f), (0.4f, 0, 0, 0))
            .Turn("Chest", (0, 44, 0, 0), (0.16f, 50, 0, 0), (0.4f, 0, 0, 0))
            .Turn("Head", (0, -36, 0, 0), (0.16f, -40, 0, 0), (0.4f, 0, 0, 0))
            .Turn("Arm_Left", (0, 66, 0, -26), (0.16f, 74, 0, -30), (0.4f, 0, 0, -10))
            .Turn("Arm_Right", (0, 66, 0, 26), (0.16f, 74, 0, 30), (0.4f, 0, 0, 10))
            .Turn("Thigh_Left", (0, -50, 0, 0), (0.16f, -54, 0, 0), (0.4f, 0, 0, 0))
            .Turn("Thigh_Right", (0, 40, 0, 0), (0.16f, 44, 0, 0), (0.4f, 0, 0, 0)),
    };

    /// <summary>A pointing arm that counts to three, as fast as the lightning does.</summary>
    public static readonly AnimationData Count = new()
    {
        clip = new Clip(0.7f)
            .Turn("Chest", (0, 0, -20, 0), (0.2f, 6, -26, 0), (0.4f, 6, -26, 0), (0.7f, 0, 0, 0))
            .Turn("Arm_Left", (0, -70, 0, -10), (0.06f, -96, 0, -10), (0.18f, -76, 0, -10), (0.26f, -100, 0, -6), (0.38f, -78, 0, -10), (0.46f, -108, 0, -4),
                (0.58f, -90, 0, -8), (0.7f, 0, 0, -10))
            .Turn("Forearm_Left", (0, -50, 0, 0), (0.06f, -4, 0, 0), (0.18f, -46, 0, 0), (0.26f, -4, 0, 0), (0.38f, -46, 0, 0), (0.46f, 0, 0, 0),
                (0.7f, -20, 0, 0)),
    };
}
