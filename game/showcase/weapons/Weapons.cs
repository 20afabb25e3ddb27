using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>The first weapons. The hand holds them at the origin, they point along +z, and shots leave at "Muzzle"; "Magazine" comes out when reloading.</summary>
static class Weapons
{
    static readonly Mesh rifleBody = Meshes.Slab(0.05f, (-0.62f, 0.02f), (-0.62f, 0.3f), (-0.3f, 0.36f), (0.78f, 0.36f), (0.9f, 0.24f), (0.9f, 0.08f), (0.24f, 0.02f), (0.1f, -0.06f), (-0.2f, -0.06f), (-0.34f, 0.06f));
    static readonly Mesh stock = Meshes.Slab(0.04f, (-1.02f, -0.24f), (-1.02f, 0.2f), (-0.5f, 0.26f), (-0.5f, 0.06f), (-0.8f, -0.2f));
    static readonly Mesh grip = Meshes.Slab(0.03f, (-0.12f, 0.06f), (0.12f, 0.06f), (0.05f, -0.34f), (-0.18f, -0.34f));

    public static readonly Model Rifle = new("Rifle")
    {
        Of(rifleBody, 0.34f).In(Paint.Shell),
        Of(stock, 0.22f).In(Paint.Frame),
        Of(grip, 0.18f).In(Paint.Frame),
        Box(0.2f, 0.12f, 0.7f, 0.25f).At(0, 0.42f, 0.1f).In(Paint.Frame),
        Box(0.38f, 0.12f, 0.5f, 0.2f).At(0, 0.2f, 0.36f).In(Paint.CyanLight),
        Cylinder(0.08f, 0.6f, sides: 8).At(0, 0.2f, 1.14f).Turned(90, 0, 0).In(Paint.Steel),
        Cylinder(0.13f, 0.24f, sides: 8).At(0, 0.2f, 1.42f).Turned(90, 0, 0).In(Paint.Orange),
        new Model("Magazine", 0, -0.02f, 0.34f) { Box(0.2f, 0.46f, 0.26f, 0.2f).At(0, -0.16f, 0).Turned(-14, 0, 0).In(Paint.Orange) },
        new Model("Muzzle", 0, 0.2f, 1.58f),
    };

    public static readonly Model Pistol = new("Pistol")
    {
        Of(grip, 0.2f, 1.1f, 1.1f).In(Paint.Frame),
        Box(0.28f, 0.3f, 0.86f, 0.22f).At(0, 0.2f, 0.24f).In(Paint.Shell),
        Box(0.3f, 0.1f, 0.4f, 0.2f).At(0, 0.24f, 0.3f).In(Paint.CyanLight),
        Box(0.14f, 0.1f, 0.5f, 0.25f).At(0, 0.38f, 0.16f).In(Paint.Orange),
        Cylinder(0.09f, 0.24f, sides: 8).At(0, 0.2f, 0.74f).Turned(90, 0, 0).In(Paint.Steel),
        new Model("Magazine", 0, -0.28f, -0.06f) { Box(0.18f, 0.14f, 0.26f, 0.2f).In(Paint.Orange) },
        new Model("Muzzle", 0, 0.2f, 0.88f),
    };

    public static readonly Model Shotgun = new("Shotgun")
    {
        Of(stock, 0.24f).In(Paint.Orange),
        Of(grip, 0.2f).In(Paint.Frame),
        Box(0.42f, 0.42f, 0.92f, 0.2f).At(0, 0.2f, -0.04f).In(Paint.Frame),
        Barrel(-0.13f),
        Barrel(0.13f),
        Box(0.5f, 0.3f, 0.24f, 0.25f).At(0, 0.24f, 1.08f).In(Paint.Shell),
        Box(0.44f, 0.1f, 0.3f, 0.2f).At(0, 0.3f, -0.04f).In(Paint.OrangeLight),
        new Model("Magazine", 0, 0.06f, 0.62f) { Box(0.44f, 0.24f, 0.42f, 0.25f).In(Paint.Orange) },
        new Model("Muzzle", 0, 0.26f, 1.3f),
    };

    public static readonly Model Sniper = new("Sniper")
    {
        Of(rifleBody, 0.3f, 0.9f, 1.1f).In(Paint.Frame),
        Of(stock, 0.22f, 1, 1.15f).In(Paint.Shell),
        Of(grip, 0.18f).In(Paint.Frame),
        Cylinder(0.07f, 1.5f, 0.85f, sides: 8).At(0, 0.2f, 1.6f).Turned(90, 0, 0).In(Paint.Steel),
        Box(0.26f, 0.2f, 0.34f, 0.2f).At(0, 0.2f, 2.3f).In(Paint.Shell),
        Box(0.36f, 0.08f, 0.9f, 0.2f).At(0, 0.2f, 0.4f).In(Paint.VioletLight),
        Cylinder(0.13f, 0.76f, sides: 8).At(0, 0.54f, 0.06f).Turned(90, 0, 0).In(Paint.Shell),
        Cylinder(0.1f, 0.06f, sides: 8).At(0, 0.54f, 0.45f).Turned(90, 0, 0).In(Paint.VioletLight),
        new Model("Magazine", 0, -0.02f, 0.3f) { Box(0.18f, 0.36f, 0.3f, 0.2f).At(0, -0.12f, 0).In(Paint.Violet) },
        new Model("Muzzle", 0, 0.2f, 2.5f),
    };

    static Part Barrel(float x) => Cylinder(0.14f, 0.9f, sides: 8).At(x, 0.3f, 0.8f).Turned(90, 0, 0).In(Paint.Steel);
}
