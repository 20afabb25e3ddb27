/*
 * Builds the starting armour directly as trees of named joints, without Suit, but with the same
 * joint names that Suit gives its pieces. Left and right come from small helpers: those for single
 * parts take a sign of -1 or 1, those for limbs take the side's name. Limb joints are given no
 * offsets, so their shapes are measured from the joint itself. The names must stay in step with
 * Suit if the armours are to remain interchangeable.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What a hero wears before it has found anything better: white shells with orange marks and a cyan face.</summary>
static class ScoutArmour
{
    /// <summary>
    /// A side view, running back to front. The helmet's shell ends at 1.22, so the crest stands
    /// 0.14 above it at its highest and its lower edge is hidden inside.
    /// </summary>
    static readonly Mesh crest = Meshes.Slab(0.05f, (-0.82f, 0.5f), (-0.8f, 0.98f), (-0.46f, 1.34f), (0.34f, 1.36f), (0.74f, 1.1f), (0.78f, 0.9f), (0, 0.5f));

    public static readonly Model Helmet = new("Helmet")
    {
        new Model("Head")
        {
            // Depth decides what shows in front: the shell ends at Z 0.68, the dark glass at 0.75
            // and the eyes at 0.82. Moving one means checking the others.
            Cylinder(0.34f, 0.24f).At(0, -0.02f, 0).In(Paint.Frame),
            Box(1.5f, 1.12f, 1.36f, 0.3f, 0.86f).At(0, 0.66f, 0).In(Paint.Shell),
            Box(1.2f, 0.62f, 0.3f, 0.36f).At(0, 0.6f, 0.6f).In(Paint.Dark),
            Capsule(0.1f, 0.34f).At(-0.27f, 0.62f, 0.72f).In(Paint.CyanLight),
            Capsule(0.1f, 0.34f).At(0.27f, 0.62f, 0.72f).In(Paint.CyanLight),
            Of(crest, 0.34f).In(Paint.Orange),
            Box(0.7f, 0.2f, 0.3f, 0.3f).At(0, 0.17f, 0.6f).In(Paint.Shade),
            Ear(-1),
            Ear(1),
            Cylinder(0.045f, 0.62f, 0.7f).At(0.8f, 1.16f, -0.12f).Turned(-14, 0, 0).In(Paint.Frame),
            Sphere(0.1f, 8).At(0.8f, 1.5f, -0.2f).In(Paint.OrangeLight),
        },
    };

    public static readonly Model Body = new("Body")
    {
        new Model("Hips")
        {
            Box(0.86f, 0.42f, 0.66f, 0.25f).At(0, 0, 0).In(Paint.Frame),
            Box(0.34f, 0.4f, 0.2f, 0.25f).At(0, -0.04f, 0.32f).In(Paint.Orange),
        },
        new Model("Chest")
        {
            Cylinder(0.36f, 0.36f).At(0, 0.02f, 0).In(Paint.Frame),
            Box(1.02f, 1.02f, 0.84f, 0.22f, 1.3f).At(0, 0.6f, 0).In(Paint.Shell),
            Box(0.84f, 0.42f, 0.2f, 0.3f).At(0, 0.78f, 0.5f).In(Paint.Orange),
            Cylinder(0.17f, 0.16f).At(0, 0.78f, 0.6f).Turned(90, 0, 0).In(Paint.CyanLight),
            Ring(0.44f, 0.18f, 0.75f).At(0, 1.12f, 0).In(Paint.Shade),
        },
    };

    /// <summary>
    /// Pads and bands sit on the chest, not on the arm, so they stay put when the arm swings.
    /// </summary>
    public static readonly Model Arms = new("Arms")
    {
        new Model("Chest") { Pad(-1), Band(-1), Pad(1), Band(1) },
        Arm("Left"),
        Arm("Right"),
    };

    public static readonly Model Legs = new("Legs")
    {
        Leg("Left"),
        Leg("Right"),
    };

    public static readonly Model Backpack = new("Backpack")
    {
        new Model("Back")
        {
            Box(0.96f, 0.92f, 0.46f, 0.25f).At(0, 0, -0.14f).In(Paint.Frame),
            Box(0.5f, 0.34f, 0.16f, 0.25f).At(0, 0.12f, -0.4f).In(Paint.Orange),
            Thruster(-0.4f),
            Thruster(0.4f),
        },
    };

    static Part Ear(float x) => Cylinder(0.3f, 0.22f).At(x * 0.78f, 0.62f, -0.04f).Turned(0, 0, 90).In(Paint.Orange);

    /// <summary>
    /// The sign flips both position and roll: the right pad rolls by -12 and the left by 12, so
    /// both slope down outwards.
    /// </summary>
    static Part Pad(float x) => Box(0.74f, 0.56f, 0.86f, 0.28f, 0.8f).At(x * 0.96f, 1.06f, 0).Turned(0, 0, x * -12).In(Paint.Shell);
    static Part Band(float x) => Box(0.68f, 0.16f, 0.8f, 0.25f).At(x * 0.9f, 0.78f, 0).Turned(0, 0, x * -12).In(Paint.Orange);

    /// <summary>
    /// The shapes are centred on X, so the same ones serve both arms without mirroring. Hand hangs
    /// from forearm and forearm from arm, so each follows the joint above it.
    /// </summary>
    static Model Arm(string side) => new("Arm_" + side)
    {
        Capsule(0.19f, 0.9f).At(0, -0.3f, 0).In(Paint.Frame),
        new Model("Forearm_" + side)
        {
            Sphere(0.2f, 8).In(Paint.Frame),
            Box(0.5f, 0.6f, 0.54f, 0.25f, 0.76f).At(0, -0.36f, 0).In(Paint.Shell),
            Box(0.54f, 0.12f, 0.58f, 0.25f).At(0, -0.58f, 0).In(Paint.Orange),
            new Model("Hand_" + side)
            {
                Box(0.38f, 0.36f, 0.42f, 0.28f).At(0, -0.12f, 0.02f).In(Paint.Frame),
            },
        },
    };

    /// <summary>
    /// Shin and foot are nested like the arm's joints. The orange box at the top of the shin covers
    /// the knee from the front.
    /// </summary>
    static Model Leg(string side) => new("Thigh_" + side)
    {
        Capsule(0.2f, 0.8f).At(0, -0.3f, 0).In(Paint.Frame),
        Box(0.52f, 0.56f, 0.6f, 0.18f, 1.12f).At(0, -0.26f, 0).In(Paint.Shell),
        new Model("Shin_" + side)
        {
            Box(0.34f, 0.26f, 0.24f, 0.3f).At(0, 0, 0.16f).In(Paint.Orange),
            Box(0.66f, 0.64f, 0.7f, 0.15f, 0.84f).At(0, -0.38f, 0).In(Paint.Shell),
            new Model("Foot_" + side)
            {
                Box(0.74f, 0.28f, 1.1f, 0.25f).At(0, -0.13f, 0.14f).In(Paint.Frame),
                Box(0.58f, 0.22f, 0.46f, 0.3f).At(0, 0.05f, 0.36f).In(Paint.Orange),
            },
        },
    };

    static Part Thruster(float x) => Cylinder(0.21f, 0.86f, 0.72f).At(x, -0.1f, -0.3f).In(Paint.Shell);
}
