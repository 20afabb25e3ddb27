/*
 * Builds the models of artifacts from simple solids, which At moves, Turned turns by degrees about
 * x, y and z, and In colours. The collection initialisers take single parts as well as sequences,
 * such as those from Both and Select. With y up and z to the front, a detail shows only where it
 * reaches further out than the solid behind it, so sizes and positions have to be changed
 * together. The models are made once, and whoever reads a field gets the same object.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Artifacts that somebody comes to, and stays for.</summary>
static class Calls
{
    /// <summary>
    /// The label's front lies at z 0.84, just outside the jar's radius of 0.8; moved further in, it
    /// would vanish in the honey.
    /// </summary>
    public static readonly Model HoneyJar = new("Honey")
    {
        Cylinder(0.8f, 1.3f, 0.94f, 0.24f, 12).At(0, -0.4f, 0).In(Paint.Gold), Cylinder(0.7f, 0.3f, sides: 12).At(0, 0.4f, 0).In(Paint.Paper),
        Box(0.9f, 0.5f, 0.2f, 0.2f).At(0, -0.4f, 0.74f).In(Paint.Paper),
        Cylinder(0.08f, 1.3f, sides: 6).At(0.3f, 0.9f, 0).Turned(0, 0, -24).In(Paint.Wood), Sphere(0.22f, 8).At(0.1f, 0.44f, 0).In(Paint.Wood),
    };

    /// <summary>
    /// The eyes sit about 0.75 from the middle of the sphere, whose radius is 0.74, so they stand
    /// half out of it.
    /// </summary>
    public static readonly Model NightLight = new("Night Light")
    {
        Cylinder(0.5f, 0.3f).At(0, -1, 0).In(Paint.Teal), Cylinder(0.16f, 0.5f).At(0, -0.7f, 0).In(Paint.Steel),
        Sphere(0.74f, 12).At(0, 0.1f, 0).In(Paint.CyanLight),
        Ring(0.8f, 0.14f, 0.9f, 16).At(0, 0.1f, 0).In(Paint.Shell), Dome(0.5f, 0.4f).At(0, 0.66f, 0).In(Paint.Teal),
        Both(Capsule(0.08f, 0.3f).At(0.2f, 0.14f, 0.72f).In(Paint.Dark)),
    };

    /// <summary>
    /// The remainder of i picks the column and the whole division the row: i = 2 gives x -0.25 and
    /// y 0.25.
    /// </summary>
    public static readonly Model ShinyButton = new("Button")
    {
        Cylinder(0.94f, 0.26f, sides: 16).Turned(76, 0, 0).In(Paint.Gold), Ring(0.96f, 0.36f, 0.84f, 16).Turned(76, 0, 0).In(Paint.Gold),
        Enumerable.Range(0, 4).Select(i => Cylinder(0.12f, 0.32f, sides: 8).At(i % 2 * 0.5f - 0.25f, i / 2 * 0.5f - 0.25f, 0.02f).Turned(76, 0, 0)
            .In(Paint.Dark)),
        Cylinder(0.04f, 1.2f, sides: 5).At(0.5f, -0.8f, 0.1f).Turned(0, 0, 40).In(Paint.Violet),
    };

    /// <summary>
    /// The paper core is thinner than the bark but 0.06 longer, so it comes out at both ends as the
    /// cut wood.
    /// </summary>
    public static readonly Model DampLog = new("Log")
    {
        Cylinder(0.5f, 2, sides: 10).At(0, -0.6f, 0).Turned(0, 0, 90).In(Paint.Wood), Cylinder(0.4f, 2.06f, sides: 10).At(0, -0.6f, 0).Turned(0, 0, 90)
            .In(Paint.Paper),
        Cylinder(0.15f, 0.6f, sides: 8).At(-0.3f, 0.1f, 0).In(Paint.Paper), Dome(0.5f, 0.4f).At(-0.3f, 0.3f, 0).In(Paint.Red),
        Cylinder(0.1f, 0.4f, sides: 8).At(0.5f, 0, 0.1f).In(Paint.Paper), Dome(0.3f, 0.26f).At(0.5f, 0.14f, 0.1f).In(Paint.Red),
    };

    /// <summary>
    /// The knobs are placed by hand for a shaft turned by 60: the upper pair has its middle at
    /// (-0.75, 0.43), where the shaft ends. Another angle needs other places.
    /// </summary>
    public static readonly Model SqueakyBone = new("Bone")
    {
        Capsule(0.24f, 1.7f).Turned(0, 0, 60).In(Paint.Paper), Sphere(0.32f, 10).At(-0.6f, 0.66f, 0).In(Paint.Paper),
        Sphere(0.32f, 10).At(-0.9f, 0.2f, 0).In(Paint.Paper), Sphere(0.32f, 10).At(0.9f, -0.2f, 0).In(Paint.Paper),
        Sphere(0.32f, 10).At(0.6f, -0.66f, 0).In(Paint.Paper),
        Ring(0.3f, 0.3f, 0.5f).Turned(0, 0, 60).In(Paint.Blue),
    };

    public static readonly Model CampfireInABox = new("Campfire")
    {
        Box(1.7f, 0.5f, 1.3f, 0.1f).At(0, -0.9f, 0).In(Paint.Frame),
        Enumerable.Range(0, 3).Select(i => Capsule(0.14f, 1.2f).At(0, -0.56f, 0).Turned(90, i * 60, 0).In(Paint.Wood)),
        Cone(0.44f, 1.2f, 7).At(0, 0.1f, 0).In(Paint.OrangeLight),
        Both(Cone(0.26f, 0.7f, 6).At(0.4f, -0.1f, 0.1f).In(Paint.OrangeLight), Sphere(0.07f, 6).At(0.14f, -0.06f, 0.42f).In(Paint.Dark)),
    };

    /// <summary>
    /// Three bars crossing at 0, 60 and 120 degrees make the six points of a flake. The middle
    /// flake is 0.8 higher, and each is turned 14 degrees further than the last.
    /// </summary>
    public static readonly Model ThreeSnowflakes = new("Snowflakes")
    {
        Enumerable.Range(0, 3).SelectMany(i => Enumerable.Range(0, 3)
            .Select(arm => Box(0.12f, 1, 0.12f, 0.2f).At(i * 0.7f - 0.7f, i % 2 * 0.8f - 0.4f, 0).Turned(0, 0, arm * 60 + i * 14).In(Paint.Glass))),
    };

    public static readonly Model ThumbtackOfDoom = new("Thumbtack")
    {
        Dome(0.8f, 0.5f, 14).At(0, 0.1f, 0).In(Paint.Red), Cylinder(0.84f, 0.16f, sides: 14).At(0, 0.06f, 0).In(Paint.Frame),
        Cone(0.14f, 1.1f, 8).At(0, -0.56f, 0).Turned(180, 0, 0).In(Paint.Steel), Sphere(0.15f, 8).At(0, 0.64f, 0).In(Paint.RedLight),
    };
}
