/*
 * Builds a floating crystal boss with its movements, its wreck and two particle effects for a
 * charged attack. The model hangs head, arms and a ring of crystals on one body, and the clips
 * move these joints by name. Both cuts and the ground attack start from the arm pose in which the
 * wind-up ends, so those keys belong together. The effects are templates of their own, which don't
 * play until something starts them.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Crystals about a heart of light. Nothing of it touches the ground, and its hands are blades.</summary>
static class ElementalLook
{
    static readonly Color light = Color.Hex("#7FE3FF");
    static readonly Surface ice = Paint.Lined("#8FDCFF") with { Glow = Color.Hex("#123E66") };
    static readonly Surface deep = Paint.Lined("#2F7BFF");
    static readonly Surface snow = Paint.Lined("#F2FBFF");

    /// <summary>
    /// The five spikes of the crown are placed by i - 2, from -2 to 2, so the middle one stands at
    /// 0 and the others lean away on both sides. The crystals of the rotor take turns in height and
    /// surface by i % 2, so their number should stay even.
    /// </summary>
    static readonly Model model = new("Elemental")
    {
        new Model("Body", 0, 4.9f, 0)
        {
            Sphere(1.15f, 10).At(0, 0.4f, 0.2f).In(Paint.CyanLight),
            Both(
                Cone(1.15f, 3.8f, 5).At(1.1f, 0.9f, 0).Turned(180, 0, -14).In(ice), Cone(0.9f, 2.6f, 5).At(2.2f, 2.7f, -0.3f).Turned(-10, 0, -38).In(snow),
                Cone(0.6f, 2.2f, 5).At(1.3f, 3, -0.9f).Turned(-24, 0, -14).In(deep)),
            Cone(0.9f, 2.6f, 5).At(0, -1.5f, 0).Turned(180, 0, 0).In(deep),
            Cone(0.7f, 2.4f, 5).At(0, 2.6f, -1.2f).Turned(-30, 0, 0).In(snow),
            new Model("Head", 0, 2.7f, 0.6f)
            {
                Cone(0.85f, 1.9f, 5).At(0, -0.1f, 0).Turned(180, 0, 0).In(ice),
                Enumerable.Range(0, 5).Select(i => Cone(0.26f, i == 2 ? 1.9f : 1.4f, 4).At((i - 2) * 0.4f, 1.2f - MathF.Abs(i - 2) * 0.16f, 0)
                    .Turned(0, 0, (2 - i) * 14).In(snow)),
                Both(Box(0.36f, 0.2f, 0.24f).At(0.3f, 0.26f, 0.7f).Turned(0, 0, 20).In(Paint.CyanLight)),
            },
            Arm("Left", -1),
            Arm("Right", 1),
            new Model("Rotor", 0, -2.6f, 0)
            {
                Enumerable.Range(0, 6).Select(i => (Cone(0.5f, 1.9f, 4).At(Turn.Direction(i * 60).X * 1.9f, i % 2 * 0.5f, Turn.Direction(i * 60).Z * 1.9f)
                    with { Rotation = Turn.Yaw(i * 60) * Turn.Euler(196, 0, 0) }).In(i % 2 == 0 ? ice : snow)),
            },
        },
    };

    /// <summary>
    /// Grows from a tenth of its size to 1.25 and settles at 1. Meanwhile it spins from -900 to 0,
    /// two and a half turns, so it faces front when the spin ends at 1 second. Only then are the
    /// arms flung out.
    /// </summary>
    static readonly Clip arrive = new Clip(1.7f)
        .Stretch("Body", (0, 0.1f, 0.1f, 0.1f), (0.7f, 0.4f, 0.4f, 0.4f), (1, 1.25f, 1.25f, 1.25f), (1.2f, 1, 1, 1), (1.7f, 1, 1, 1))
        .Turn("Body", (0, 0, -900, 0), (1, 0, 0, 0), (1.7f, 0, 0, 0))
        .Turn("Arm_Left", (0, 0, 0, 60), (1, 0, 0, 60), (1.2f, -40, 0, -60), (1.7f, 0, 0, 0))
        .Turn("Arm_Right", (0, 0, 0, -60), (1, 0, 0, -60), (1.2f, -40, 0, 60), (1.7f, 0, 0, 0));

    /// <summary>
    /// Shrinks to 0.85 and crosses its arms the other way first, which makes the burst to 1.2 at
    /// 0.45 seconds look bigger.
    /// </summary>
    static readonly Clip roar = new Clip(1.2f)
        .Stretch("Body", (0, 1, 1, 1), (0.25f, 0.85f, 0.85f, 0.85f), (0.45f, 1.2f, 1.2f, 1.2f), (1.2f, 1, 1, 1))
        .Turn("Arm_Left", (0, 0, 0, 0), (0.25f, 0, 0, 40), (0.45f, -60, 0, -70), (0.9f, -60, 0, -70), (1.2f, 0, 0, 0))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.25f, 0, 0, -40), (0.45f, -60, 0, 70), (0.9f, -60, 0, 70), (1.2f, 0, 0, 0));

    /// <summary>Both blades go back.</summary>
    static readonly Clip windUp = new Clip(0.6f)
        .Turn("Arm_Left", (0, 0, 0, 0), (0.5f, -110, -50, -30), (0.6f, -112, -54, -30))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.5f, -110, 50, 30), (0.6f, -112, 54, 30))
        .Turn("Body", (0, 0, 0, 0), (0.5f, -16, 0, 0), (0.6f, -18, 0, 0));

    /// <summary>
    /// Cut picks the arm by the sign and mirrors its keys with it. For -1 the first key is (-112,
    /// -54, -30), just what the wind-up leaves on the left arm. The other arm gets no keys, so only
    /// one blade strikes.
    /// </summary>
    static readonly Clip cutLeft = Cut(-1);
    /// <summary>
    /// With 1 the first key is (-112, 54, 30), the end of the right arm's wind-up, and the body
    /// swings the other way.
    /// </summary>
    static readonly Clip cutRight = Cut(1);

    static readonly Clip look = new Clip(1.6f).Turn("Head", (0, 0, 0, 0), (0.4f, 0, 50, 0), (1.1f, 0, -50, 0), (1.6f, 0, 0, 0));

    /// <summary>Rams both blades into the ground.</summary>
    static readonly Clip cast = new Clip(0.9f)
        .Turn("Arm_Left", (0, -112, -54, -30), (0.18f, -40, 0, 10), (0.55f, -38, 0, 10), (0.9f, 0, 0, 0))
        .Turn("Arm_Right", (0, -112, 54, 30), (0.18f, -40, 0, -10), (0.55f, -38, 0, -10), (0.9f, 0, 0, 0))
        .Turn("Body", (0, -18, 0, 0), (0.18f, 40, 0, 0), (0.55f, 36, 0, 0), (0.9f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.18f, 0, -1.2f, 0.8f), (0.55f, 0, -1.2f, 0.8f), (0.9f, 0, 0, 0));

    /// <summary>Floats high with its arms raised, and turns.</summary>
    static readonly Clip channel = new(1.2f, pose =>
    {
        // Stays between 1.2 and 1.6 above its rest of 4.9, so its middle floats about 6.3 high.
        pose.Shift("Body", 0, 1.4f + 0.2f * MathF.Sin(MathF.Tau * pose.Part), 0);
        pose.Turn("Body", -12, 0, 0);
        // Two waves in a loop, and the right arm has the signs reversed, so both arms rise and
        // sink as mirror images.
        pose.Turn("Arm_Left", -150, 0, -24 + 6 * MathF.Sin(MathF.Tau * pose.Part * 2));
        pose.Turn("Arm_Right", -150, 0, 24 - 6 * MathF.Sin(MathF.Tau * pose.Part * 2));
        // Two whole turns, so the ring closes with the loop.
        pose.Turn("Rotor", 0, 720 * pose.Part, 0);
    }) { IsLoop = true };

    /// <summary>
    /// Rises and swells for half a second, then sinks to 2.4 below its rest, tilting and shrinking
    /// to 0.8. The last keys aren't at rest, so the clip ends in the fallen pose.
    /// </summary>
    static readonly Clip die = new Clip(1.9f)
        .Shift("Body", (0, 0, 0, 0), (0.5f, 0, 0.8f, 0), (1.3f, 0, -2, 0), (1.9f, 0, -2.4f, 0))
        .Turn("Body", (0, 0, 0, 0), (0.5f, -24, 60, 0), (1.3f, 20, 120, 24), (1.9f, 40, 130, 30))
        .Stretch("Body", (0, 1, 1, 1), (0.5f, 1.15f, 1.15f, 1.15f), (1.9f, 0.8f, 0.8f, 0.8f))
        .Turn("Arm_Left", (0, 0, 0, 0), (0.5f, -80, 0, -70), (1.9f, 30, 0, -20))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.5f, -80, 0, 70), (1.9f, 30, 0, 20));

    /// <summary>
    /// Hover is the whole idle loop here, so unlike the named clips it isn't defined in this class.
    /// </summary>
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(2, EnemyMoves.Hover) { IsLoop = true }, windUp, die, [("Channeling", channel)],
        [("Arrive", arrive), ("Roar", roar), ("Attack 1", cutLeft), ("Attack 2", cutRight), ("Look Around", look), ("Cast Spell", cast)]);

    public static readonly Template Template = new("Elemental Look", () => new SceneObject("Elemental", new Figure(model), new Animator(moves)));
    /// <summary>
    /// Uses the living model and the colour of its light, and reads both at once, so it has to come
    /// after them.
    /// </summary>
    public static readonly Template Wreck = BossEffects.Wreck("Elemental Wreck", model, light);

    /// <summary>Light that it draws in from all sides, and the ball that it becomes.</summary>
    public static readonly Template Charging = new("Ice Charging", () => new SceneObject("Charging", new Particles(new Emitter
    {
        Rate = 60, Length = 1.2f, Life = (0.35f, 0.5f), From = EmitFrom.Ball, Radius = 9, IsOutward = true, Speed = (-22, -16), Size = (0.4f, 0.8f),
        Streak = 0.1f,
        Colors = [light.WithAlpha(0), light.Times(1.5f)], IsLocal = true,
    }) { PlaysAtOnce = false }));

    /// <summary>
    /// One particle that grows from 0.1 * 7 = 0.7 to the full 7 and fades to nothing at the end. It
    /// lives for 1.3 seconds, just longer than the 1.2 for which Charging sends out light. There, a
    /// negative speed on outward particles is what draws them in to the middle.
    /// </summary>
    public static readonly Template ChargeBall = new("Ice Charge Ball", () => new SceneObject("Charge Ball", new Particles(new Emitter
    {
        Burst = 1, Life = 1.3f, Size = 7, Sizes = [0.1f, 0.6f, 1], Colors = [light.WithAlpha(0.5f), Color.White.WithAlpha(0.8f), light.WithAlpha(0)],
        IsLocal = true, IsLight = true,
    }) { PlaysAtOnce = false }));

    /// <summary>One blade all the way across.</summary>
    static Clip Cut(float x) => new Clip(0.7f)
        .Turn(x < 0 ? "Arm_Left" : "Arm_Right", (0, -112, x * 54, x * 30), (0.12f, -80, x * -80, 0), (0.35f, -70, x * -90, 0), (0.7f, 0, 0, 0))
        .Turn("Body", (0, -18, x * 20, 0), (0.12f, 14, x * -50, 0), (0.35f, 12, x * -56, 0), (0.7f, 0, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.12f, 0, -0.4f, 1.8f), (0.7f, 0, 0, 0));

    /// <summary>
    /// x is -1 or 1 and mirrors the shoulder and the parts. The blade hangs down from the joint, so
    /// a turn of the arm swings its point in a wide arc.
    /// </summary>
    static Model Arm(string side, float x) => new("Arm_" + side, x * 2.6f, 1.5f, 0.2f)
    {
        Cone(0.55f, 2.2f, 5).At(x * 0.2f, -1, 0.1f).Turned(180, 0, 0).In(deep),
        Cone(0.75f, 4.4f, 4).At(x * 0.3f, -3, 0.5f).Turned(166, 0, 0).In(ice),
        Sphere(0.34f, 8).At(x * 0.24f, -1.6f, 0.1f).In(Paint.CyanLight),
    };
}
