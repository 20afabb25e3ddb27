/*
 * Builds four weapon models from shared slab outlines, boxes and pipes. Each model is made once,
 * when the class is initialised, and is then held in a read-only field. All four carry child
 * models named "Magazine" and "Muzzle" at positions of their own, so code that looks for these
 * names can treat every weapon alike; a new weapon needs both.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>The first weapons. The hand holds them at the origin, they point along +z, and shots leave at "Muzzle"; "Magazine" comes out when reloading.</summary>
static class Weapons
{
    /// <summary>
    /// The meshes must stay above the models: static fields are initialised in the order they are
    /// written, and a model placed earlier would be given null. The pairs are outline points, first
    /// along the weapon's length, then its height.
    /// </summary>
    static readonly Mesh rifleBody = Meshes.Slab(0.06f, (-0.7f, 0.04f), (-0.7f, 0.36f), (-0.4f, 0.46f), (0.8f, 0.46f), (1.1f, 0.34f), (1.1f, 0.1f), (0.3f, 0.04f), (0.1f, -0.08f), (-0.24f, -0.08f), (-0.4f, 0.08f));
    static readonly Mesh stock = Meshes.Slab(0.05f, (-1.2f, -0.28f), (-1.2f, 0.28f), (-0.6f, 0.34f), (-0.6f, 0.08f), (-0.94f, -0.24f));
    static readonly Mesh grip = Meshes.Slab(0.03f, (-0.14f, 0.08f), (0.14f, 0.08f), (0.06f, -0.4f), (-0.2f, -0.4f));
    static readonly Mesh fin = Meshes.Slab(0.04f, (-0.3f, 0), (0.1f, 0.26f), (0.5f, 0.26f), (0.7f, 0));

    /// <summary>
    /// The parts overlap so that no gap shows: the body ends at z = 1.1, while the barrel starts at
    /// 1.3 - 0.25 = 1.05. Its orange tip ends at 1.62 + 0.15 = 1.77, just behind the muzzle at 1.8.
    /// </summary>
    public static readonly Model Rifle = new("Rifle")
    {
        Of(rifleBody, 0.4f).In(Paint.Shell),
        Of(stock, 0.26f).In(Paint.Frame),
        Of(grip, 0.22f).In(Paint.Frame),
        Of(fin, 0.16f).At(0, 0.42f, 0).In(Paint.Orange),
        Box(0.44f, 0.12f, 0.6f, 0.2f).At(0, 0.28f, 0.4f).In(Paint.CyanLight),
        Pipe(0.1f, 0.5f).At(0, 0.24f, 1.3f).In(Paint.Steel),
        Pipe(0.17f, 0.3f).At(0, 0.24f, 1.62f).In(Paint.Orange),
        new Model("Magazine", 0, -0.02f, 0.44f) { Box(0.24f, 0.56f, 0.32f, 0.2f).At(0, -0.18f, 0).Turned(-14, 0, 0).In(Paint.Orange) },
        new Model("Muzzle", 0, 0.24f, 1.8f),
    };

    public static readonly Model Pistol = new("Pistol")
    {
        Of(grip, 0.26f, 1.1f, 1.1f).In(Paint.Frame),
        Box(0.36f, 0.4f, 1, 0.22f).At(0, 0.26f, 0.28f).In(Paint.Shell),
        Box(0.4f, 0.12f, 0.5f, 0.2f).At(0, 0.3f, 0.36f).In(Paint.CyanLight),
        Of(fin, 0.16f, 0.6f, 0.9f).At(0, 0.44f, 0.06f).In(Paint.Orange),
        Pipe(0.13f, 0.3f).At(0, 0.26f, 0.88f).In(Paint.Steel),
        new Model("Magazine", 0, -0.42f, -0.08f) { Box(0.24f, 0.16f, 0.34f, 0.2f).In(Paint.Orange) },
        new Model("Muzzle", 0, 0.26f, 1.05f),
    };

    /// <summary>
    /// Two barrels lie at x = -0.17 and 0.17, but there is one muzzle, midway between them at x =
    /// 0.
    /// </summary>
    public static readonly Model Shotgun = new("Shotgun")
    {
        Of(stock, 0.3f).In(Paint.Orange),
        Of(grip, 0.24f).In(Paint.Frame),
        Box(0.54f, 0.54f, 1.1f, 0.2f).At(0, 0.26f, -0.04f).In(Paint.Frame),
        Pipe(0.18f, 1.1f).At(-0.17f, 0.38f, 0.9f).In(Paint.Steel),
        Pipe(0.18f, 1.1f).At(0.17f, 0.38f, 0.9f).In(Paint.Steel),
        Box(0.8f, 0.46f, 0.28f, 0.25f).At(0, 0.36f, 1.3f).In(Paint.Shell),
        Box(0.58f, 0.12f, 0.5f, 0.2f).At(0, 0.36f, -0.1f).In(Paint.OrangeLight),
        new Model("Magazine", 0, 0.1f, 0.76f) { Box(0.56f, 0.3f, 0.54f, 0.25f).In(Paint.Orange) },
        new Model("Muzzle", 0, 0.38f, 1.5f),
    };

    /// <summary>
    /// Reuses the rifle's body and stock with other proportions. The magazine's box is placed
    /// relative to its own node, so its centre is at y = -0.02 - 0.14 = -0.16 in the weapon.
    /// </summary>
    public static readonly Model Sniper = new("Sniper")
    {
        Of(rifleBody, 0.36f, 0.9f, 1.1f).In(Paint.Frame),
        Of(stock, 0.28f, 1.1f, 1.1f).In(Paint.Shell),
        Of(grip, 0.22f).In(Paint.Frame),
        Pipe(0.09f, 1.7f).At(0, 0.24f, 1.9f).In(Paint.Steel),
        Box(0.34f, 0.28f, 0.44f, 0.2f).At(0, 0.24f, 2.8f).In(Paint.Shell),
        Box(0.42f, 0.1f, 1.1f, 0.2f).At(0, 0.24f, 0.5f).In(Paint.VioletLight),
        Pipe(0.17f, 0.9f).At(0, 0.66f, 0.08f).In(Paint.Shell),
        Pipe(0.13f, 0.08f).At(0, 0.66f, 0.54f).In(Paint.VioletLight),
        new Model("Magazine", 0, -0.02f, 0.36f) { Box(0.22f, 0.44f, 0.36f, 0.2f).At(0, -0.14f, 0).In(Paint.Violet) },
        new Model("Muzzle", 0, 0.24f, 3),
    };

    /// <summary>
    /// The quarter turn about x lays the cylinder along z, the way the weapons point, so length
    /// runs down the barrel.
    /// </summary>
    static Part Pipe(float radius, float length) => Cylinder(radius, length, sides: 8).Turned(90, 0, 0);
}
