/*
 * Builds the guard drone out of simple shapes and gives it its movements. The model and the clips
 * are made once and shared, while the template wraps them in a new Figure and Animator for each
 * drone. Clips find the parts by name, so "Body", "Rotor", "Gun_Left" and "Gun_Right" have to
 * match in both.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>A flying eye between two guns. It leans into its flight and shoots from "Muzzle".</summary>
static class GuardDrone
{
    static readonly Mesh wing = Meshes.Slab(0.05f, (-0.9f, 0.5f), (-0.3f, 0.1f), (0.5f, 0), (0.3f, -0.3f), (-0.5f, -0.24f));

    static readonly Model model = new("Drone")
    {
        new Model("Body", 0, 3.4f, 0)
        {
            Sphere(1.1f).In(Paint.Shell),
            Ring(1.24f, 0.28f, 0.8f).In(Paint.Violet),
            Cylinder(0.74f, 0.34f).At(0, 0, 0.92f).Turned(90, 0, 0).In(Paint.Dark),
            Cylinder(0.5f, 0.16f).At(0, 0, 1.06f).Turned(90, 0, 0).In(Paint.VioletLight),
            Cylinder(0.22f, 0.2f).At(0, 0, 1.16f).Turned(90, 0, 0).In(Paint.Dark),
            Cone(0.34f, 0.7f, 8).At(0, -1.3f, 0).Turned(180, 0, 0).In(Paint.Frame),
            new Model("Rotor", 0, 1.26f, 0)
            {
                Cylinder(0.24f, 0.5f, 0.7f).At(0, -0.06f, 0).In(Paint.Violet),
                Ring(1.2f, 0.16f, 0.88f).At(0, 0.06f, 0).In(Paint.Frame),
                Box(2.2f, 0.06f, 0.34f, 0.2f).At(0, 0.06f, 0).In(Paint.Shade),
                Box(0.34f, 0.06f, 2.2f, 0.2f).At(0, 0.06f, 0).In(Paint.Shade),
            },
            Gun("Left", -1),
            Gun("Right", 1),
            new Model("Muzzle", 0, 0, 1.2f),
        },
    };

    /// <summary>
    /// Each key is a time followed by an offset. The left gun kicks back 0.4 at 0.04 seconds and
    /// the right one at 0.18, so they fire one after the other.
    /// </summary>
    static readonly Clip shot = new Clip(0.5f)
        .Shift("Gun_Left", (0, 0, 0, 0), (0.04f, 0, 0, -0.4f), (0.2f, 0, 0, 0), (0.5f, 0, 0, 0))
        .Shift("Gun_Right", (0, 0, 0, 0), (0.14f, 0, 0, 0), (0.18f, 0, 0, -0.4f), (0.36f, 0, 0, 0), (0.5f, 0, 0, 0));

    static readonly Clip hit = new Clip(0.5f)
        .Turn("Body", (0, 0, 0, 0), (0.08f, -34, 20, 12), (0.26f, 12, -8, -6), (0.5f, 0, 0, 0));

    /// <summary>
    /// Rises by 0.5 first, then drops to 2.5 below its place while it spins one and a half times.
    /// </summary>
    static readonly Clip die = new Clip(0.8f)
        .Turn("Body", (0, 0, 0, 0), (0.8f, 60, 540, 50))
        .Shift("Body", (0, 0, 0, 0), (0.15f, 0, 0.5f, 0), (0.8f, 0, -2.5f, 0));

    /// <summary>
    /// Body, guns and flinch are separate layers, so a drone can shoot or be hit without leaving
    /// its flight.
    /// </summary>
    static readonly ClipGraph moves = new(
        new ClipLayer("Body")
            .State("Fly", new Clip(2, Fly) { IsLoop = true })
            .Until("Revive", "Die", die),
        new ClipLayer("Guns")
            .State("None")
            .Once("Projectile Attack", shot, blend: 0.02f),
        new ClipLayer("Flinch")
            .State("None")
            .Once("Take Damage", hit, blend: 0.02f)
            .Until("Revive", "Die"));

    public static readonly Template Template = new("Guard Drone", () => new SceneObject("Drone", new Figure(model), new Animator(moves)));

    /// <summary>
    /// The factor x is -1 or 1 and mirrors the place of the gun and the tilt of its wing.
    /// </summary>
    static Model Gun(string side, float x) => new("Gun_" + side, x * 1.5f, -0.16f, 0.1f)
    {
        Of(wing, 0.2f).At(x * 0.22f, 0.3f, -0.1f).Turned(0, 0, x * -24).In(Paint.Violet),
        Box(0.42f, 0.46f, 0.9f, 0.25f).In(Paint.Frame),
        Cylinder(0.13f, 0.6f, sides: 8).At(0, 0, 0.66f).Turned(90, 0, 0).In(Paint.Steel),
        Cylinder(0.15f, 0.12f, sides: 8).At(0, 0, 0.96f).Turned(90, 0, 0).In(Paint.VioletLight),
    };

    static void Fly(Pose pose)
    {
        // The sines run through whole periods and the rotor through seven whole turns per loop, so
        // the end of the clip meets its start without a jump.
        var beat = MathF.Tau * pose.Part;
        pose.Shift("Body", 0.08f * MathF.Sin(beat), 0.22f * MathF.Sin(beat * 2), 0);
        // The lean grows with the speed and stops at 24 degrees, which a speed of 15 reaches. The
        // sway of 3 degrees comes on top.
        pose.Turn("Body", Math.Clamp(pose["VelZ"] * 1.6f, -24, 24) + 3 * MathF.Sin(beat), 0, Math.Clamp(pose["VelX"] * -1.6f, -24, 24) + 3 * MathF.Cos(beat));
        pose.Turn("Rotor", 0, 360 * 7 * pose.Part, 0);
    }
}
