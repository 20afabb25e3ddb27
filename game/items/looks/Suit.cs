using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// What all armour is built on: the neck, limbs and joints that it covers. Each piece brings its own shapes; those of the limbs are given for the right side,
/// and the left mirrors them.
/// </summary>
static class Suit
{
    public static Model Helmet(Surface frame, Part[] parts) => new("Helmet")
    {
        new Model("Head") { Cylinder(0.34f, 0.24f).At(0, -0.02f, 0).In(frame), parts },
    };

    public static Model Body(Surface frame, Part[] chest, Part[] hips) => new("Body")
    {
        new Model("Hips") { Box(0.86f, 0.42f, 0.66f, 0.25f).In(frame), hips },
        new Model("Chest") { Cylinder(0.36f, 0.36f).At(0, 0.02f, 0).In(frame), chest },
    };

    /// <param name="shoulder">Measured on the chest; the arm begins at 0.82, 0.94, 0.</param>
    public static Model Arms(Surface frame, Part[] shoulder, Part[] forearm, Part[] hand) => new("Arms")
    {
        new Model("Chest") { Both(shoulder) },
        Arm("Left", frame, Mirrored(forearm), Mirrored(hand)),
        Arm("Right", frame, forearm, hand),
    };

    public static Model Legs(Surface frame, Part[] thigh, Part[] shin, Part[] foot) => new("Legs")
    {
        Leg("Left", frame, Mirrored(thigh), Mirrored(shin), Mirrored(foot)),
        Leg("Right", frame, thigh, shin, foot),
    };

    public static Model Backpack(Part[] parts) => new("Backpack") { new Model("Back") { parts } };

    /// <summary>Parts of the right side together with those of the left.</summary>
    public static Part[] Both(params Part[] parts) => [.. parts, .. Mirrored(parts)];

    /// <summary>The dark glass of a helmet with two lights for eyes behind it.</summary>
    public static Part[] Face(Surface eyes, float height = 0.34f, float tilt = 0) =>
    [
        Box(1.2f, 0.62f, 0.3f, 0.36f).At(0, 0.6f, 0.6f).In(Paint.Dark),
        .. Both(Capsule(0.1f, height).At(0.27f, 0.62f, 0.72f).Turned(0, 0, tilt).In(eyes)),
    ];

    static Part[] Mirrored(Part[] parts) => Array.ConvertAll(parts, part => part.Mirrored());

    static Model Arm(string side, Surface frame, Part[] forearm, Part[] hand) => new("Arm_" + side)
    {
        Capsule(0.19f, 0.9f).At(0, -0.3f, 0).In(frame),
        new Model("Forearm_" + side)
        {
            Sphere(0.2f, 8).In(frame),
            forearm,
            new Model("Hand_" + side) { Box(0.38f, 0.36f, 0.42f, 0.28f).At(0, -0.12f, 0.02f).In(frame), hand },
        },
    };

    static Model Leg(string side, Surface frame, Part[] thigh, Part[] shin, Part[] foot) => new("Thigh_" + side)
    {
        Capsule(0.2f, 0.8f).At(0, -0.3f, 0).In(frame),
        thigh,
        new Model("Shin_" + side) { Sphere(0.22f, 8).In(frame), shin, new Model("Foot_" + side) { foot } },
    };
}
