/*
 * Builds a suit of armour in five models: dark base shapes from the helpers of Suit, red plates
 * over them, and bright parts that look out of the gaps. Flame makes all the fires from one mesh,
 * which like the horn must be declared above the models, since static fields are set in order. The
 * bright bands are only slightly larger than the plates they circle, so resizing a plate alone can
 * hide its band.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Epic armour with a fire inside that was never put out.</summary>
static class Emberwake
{
    static readonly Surface plate = Paint.Lined("#D8324A");
    static readonly Surface soot = Paint.Lined("#3A2036");
    static readonly Surface hot = Paint.Light("#FFC23D");

    /// <summary>
    /// The first number of each point becomes z, the second y: the horn rises from a foot 0.4 wide
    /// and bends backwards to its tip at -0.56.
    /// </summary>
    static readonly Mesh horn = Meshes.Slab(0.06f, (-0.2f, 0), (0.2f, 0), (0.1f, 0.4f), (-0.16f, 0.74f), (-0.56f, 1), (-0.3f, 0.6f), (-0.24f, 0.3f));
    /// <summary>
    /// A profile of radius and height, spun with five sides. It is widest, 0.2, near the foot and
    /// closes to a point at 1.
    /// </summary>
    static readonly Mesh flame = Meshes.Lathe(5, (0, -0.12f), (0.2f, 0.08f), (0.15f, 0.45f), (0, 1));

    /// <summary>
    /// From front to back the three flames are laid down further, by 30, 46 and 70 degrees, as if
    /// the wearer were running.
    /// </summary>
    public static readonly Model Helm = Helmet(soot,
    [
        Box(1.46f, 1.12f, 1.34f, 0.3f, 0.8f).At(0, 0.64f, 0).In(plate),
        .. Face(hot, 0.32f, 34),
        Box(0.86f, 0.36f, 0.5f, 0.36f, 0.7f).At(0, 0.16f, 0.56f).In(soot),
        .. Both(Of(horn, 0.24f, 1.16f, 1.1f).At(0.6f, 0.84f, 0.1f).Turned(-14, 0, -30).In(soot)),
        Flame(0, 1.1f, 0.1f, 0.64f, hot).Turned(-30, 0, 0),
        Flame(0, 1.08f, -0.26f, 0.86f, Paint.OrangeLight).Turned(-46, 0, 0),
        Flame(0, 0.9f, -0.56f, 0.8f, Paint.OrangeLight).Turned(-70, 0, 0),
    ]);

    /// <summary>
    /// Before they are turned, the breastplates end 0.06 from the middle; the bright strip reaches
    /// 0.07 and so fills the gap between them.
    /// </summary>
    public static readonly Model Shell = Body(soot,
    [
        Box(1.04f, 1.04f, 0.84f, 0.22f, 1.34f).At(0, 0.6f, 0).In(soot),
        .. Both(Box(0.6f, 0.74f, 0.3f, 0.3f, 1.2f).At(0.36f, 0.74f, 0.42f).Turned(0, 12, -8).In(plate)),
        Box(0.14f, 0.8f, 0.16f).At(0, 0.68f, 0.54f).In(Paint.OrangeLight),
        Sphere(0.22f, 10).At(0, 0.82f, 0.56f).In(hot),
        Ring(0.54f, 0.26f, 0.72f).At(0, 1.14f, 0).In(plate),
    ],
    [.. Both(Box(0.42f, 0.6f, 0.2f, 0.3f, 1.2f).At(0.3f, -0.16f, 0.32f).Turned(-12, 10, 6).In(plate)),
        Box(0.2f, 0.3f, 0.16f).At(0, 0, 0.36f).In(Paint.OrangeLight)]);

    /// <summary>
    /// The bright band under the shoulder plate has the same tilt of -14 and is moved along it; a
    /// new tilt needs a new place for the band. On the forearm the band is 0.02 wider than the
    /// plate, or it would be hidden.
    /// </summary>
    public static readonly Model Fists = Arms(soot,
    [
        Box(0.84f, 0.5f, 0.94f, 0.28f, 0.72f).At(1.02f, 1.12f, 0).Turned(0, 0, -14).In(plate),
        Box(0.74f, 0.1f, 0.84f).At(0.98f, 0.86f, 0).Turned(0, 0, -14).In(Paint.OrangeLight),
        Flame(1.1f, 1.3f, -0.14f, 0.66f, Paint.OrangeLight).Turned(-24, 0, -14),
    ],
    [Box(0.6f, 0.62f, 0.64f, 0.22f, 0.7f).At(0, -0.36f, 0).In(plate), Box(0.62f, 0.1f, 0.66f).At(0, -0.5f, 0).In(Paint.OrangeLight)],
    [Box(0.66f, 0.56f, 0.66f, 0.26f).At(0, -0.18f, 0.04f).In(soot), .. Both(Box(0.12f, 0.14f, 0.1f).At(0.14f, -0.22f, 0.4f).In(hot))]);

    /// <summary>
    /// The lowest box is 0.04 wider and longer than the boot and reaches 0.02 deeper, which leaves
    /// a glowing rim round the sole.
    /// </summary>
    public static readonly Model Greaves = Legs(soot,
    [Box(0.6f, 0.56f, 0.64f, 0.2f, 1.14f).At(0, -0.26f, 0).In(plate)],
    [
        Box(0.64f, 0.66f, 0.68f, 0.16f, 0.86f).At(0, -0.38f, 0).In(soot),
        Box(0.4f, 0.62f, 0.2f, 0.3f, 1.2f).At(0, -0.3f, 0.34f).In(plate),
        Flame(0, -0.44f, -0.3f, 0.66f, Paint.OrangeLight).Turned(-60, 0, 0),
    ],
    [Box(0.78f, 0.3f, 1.12f, 0.26f).At(0, -0.13f, 0.14f).In(soot), Box(0.6f, 0.14f, 1.16f, 0.3f).At(0, -0.02f, 0.18f).In(plate),
        Box(0.82f, 0.08f, 1.16f).At(0, -0.26f, 0.14f).In(Paint.OrangeLight)]);

    /// <summary>
    /// The flames stand in the mouths of the pipes: a pipe 1.1 long around (0.44, 0.32, -0.26),
    /// turned by -16 and -14, ends near (0.57, 0.83, -0.41). Move or turn both together.
    /// </summary>
    public static readonly Model Bellows = Backpack(
    [
        Box(0.96f, 0.86f, 0.44f, 0.25f).At(0, 0, -0.14f).In(soot),
        Ring(0.42f, 0.18f, 0.6f).At(0, 0.04f, -0.42f).Turned(90, 0, 0).In(plate),
        Sphere(0.27f, 10).At(0, 0.04f, -0.4f).In(hot),
        Cylinder(0.2f, 1.1f, 0.8f).At(0.44f, 0.32f, -0.26f).Turned(-16, 0, -14).In(plate),
        Cylinder(0.2f, 1.1f, 0.8f).At(-0.44f, 0.32f, -0.26f).Turned(-16, 0, 14).In(plate),
        Flame(0.58f, 0.84f, -0.42f, 0.8f, Paint.OrangeLight).Turned(-16, 0, -14),
        Flame(-0.58f, 0.84f, -0.42f, 0.8f, Paint.OrangeLight).Turned(-16, 0, 14),
    ]);

    /// <summary>
    /// One length scales all three directions, so a longer flame is also thicker: at 0.8 its
    /// greatest radius is 0.16.
    /// </summary>
    static Part Flame(float x, float y, float z, float length, Surface surface) => Of(flame, length, length, length).At(x, y, z).In(surface);
}
