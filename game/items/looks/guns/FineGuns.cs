/*
 * Assembles four gun models in static fields, from GunKit's shared meshes and a few plain solids.
 * The surfaces come first because static initializers run in the order they are written, and the
 * models read them. Each model passes its muzzle, its removable magazine and its fixed parts to
 * Gun. Repeated parts, such as teeth and thread, are computed from an index and spread into the
 * list.
 */
using static Corvane.Engine.Shapes;
using static Corvane.GunKit;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Rare guns: each has one good idea.</summary>
static class FineGuns
{
    static readonly Surface blue = Paint.Lined("#2F7BFF");
    /// <summary>
    /// TwinArgument's white barrels end at 1.23 and 1.10, and each has its own cyan tip there. The
    /// one muzzle lies between them in height, at 0.34 against 0.5 and 0.2.
    /// </summary>
    static readonly Surface white = Paint.Lined("#EDF3FF");
    static readonly Surface copper = Paint.Lined("#E08A4A");
    static readonly Surface bronze = Paint.Lined("#8E4C2C");
    /// <summary>
    /// Mind the case: this is the colour, while Wing is the mesh from GunKit. CopperHornet uses
    /// both in one line.
    /// </summary>
    static readonly Surface wing = Paint.Lined("#BFF3FF");
    /// <summary>
    /// Hoops gives its rings no surface, so NeedleOfOst colours each one in a Select. The thread's
    /// five rings stand at 1.1, 1.26, 1.42, 1.58 and 1.74.
    /// </summary>
    static readonly Surface red = Paint.Lined("#E8434F");
    /// <summary>
    /// Grinbox's teeth. The second number of Range is a count, not an end: (-2, 5) gives -2 to 2,
    /// so the upper teeth run from x -0.36 to 0.36. They are turned by 180 degrees to point down at
    /// the lower three.
    /// </summary>
    static readonly Surface bone = Paint.Lined("#FFF3D6");
    static readonly Surface cyan = Paint.Light("#35D6FF");
    /// <summary>
    /// Takes turns with bronze down the hornet's belly. Its pieces sit 0.24 below one another and a
    /// little farther back each time, at 0, -0.1 and -0.18 from the magazine's origin, which makes
    /// it curl.
    /// </summary>
    static readonly Surface amber = Paint.Light("#FFC12E");

    /// <summary>Two barrels that do not agree.</summary>
    public static readonly Model TwinArgument = Gun(new(0, 0.34f, 1.24f), Magazine(-0.42f, -0.08f, [Box(0.28f, 0.16f, 0.36f).In(white)]),
    [
        Grip(blue, 0.28f),
        Of(ShortBody, 0.46f, 0.9f, 0.9f).In(blue),
        Pipe(0.12f, 0.7f, 0.88f, 0.5f).In(white),
        Pipe(0.12f, 0.56f, 0.82f, 0.2f).In(white),
        Pipe(0.09f, 0.06f, 1.24f, 0.5f).In(cyan),
        Pipe(0.09f, 0.06f, 1.1f, 0.2f).In(cyan),
        Box(0.5f, 0.1f, 0.4f).At(0, 0.34f, 0.2f).In(cyan),
    ]);

    /// <summary>A wasp: wings, a striped belly for the magazine, and a sting.</summary>
    public static readonly Model CopperHornet = Gun(new(0, 0.24f, 2.1f),
        Magazine(0, 0.42f, [Sphere(0.24f, 10).At(0, -0.14f, 0).In(amber), Sphere(0.2f, 10).At(0, -0.38f, -0.1f).In(bronze),
            Cone(0.14f, 0.3f, 8).At(0, -0.62f, -0.18f).Turned(190, 0, 0).In(amber)]),
    [
        Of(SleekBody, 0.42f).In(copper),
        Of(Stock, 0.24f, 0.9f, 0.9f).In(bronze),
        Grip(bronze),
        .. Both(Of(Wing, 0.08f, 1, 0.9f).At(0.24f, 0.42f, 0.3f).Turned(0, 16, -50).In(wing), Sphere(0.15f, 8).At(0.2f, 0.36f, 1.06f).In(amber)),
        Pipe(0.1f, 0.8f, 1.5f, front: 0.6f).In(bronze),
        Cone(0.1f, 0.4f, 8).At(0, 0.24f, 1.92f).Turned(90, 0, 0).In(amber),
    ]);

    /// <summary>A grin from side to side around the barrels.</summary>
    public static readonly Model Grinbox = Gun(new(0, 0.34f, 1.5f), Magazine(0.02f, 0.66f, [Box(0.5f, 0.26f, 0.44f, 0.3f).In(blue)]),
    [
        Of(Stock, 0.3f).In(blue),
        Grip(Paint.Frame),
        Box(0.66f, 0.66f, 1, 0.25f).At(0, 0.3f, 0).In(red),
        Box(1, 0.34f, 0.8f, 0.3f).At(0, 0.52f, 0.98f).Turned(-6, 0, 0).In(red),
        Box(0.9f, 0.24f, 0.7f, 0.3f).At(0, 0.12f, 0.94f).Turned(8, 0, 0).In(red),
        Box(0.74f, 0.2f, 0.5f).At(0, 0.32f, 1.02f).In(Paint.Dark),
        .. Enumerable.Range(-2, 5).Select(i => Cone(0.1f, 0.22f, 4).At(i * 0.18f, 0.34f, 1.38f).Turned(180, 0, 0).In(bone)),
        .. Enumerable.Range(-1, 3).Select(i => Cone(0.09f, 0.2f, 4).At(i * 0.22f, 0.24f, 1.3f).In(bone)),
        .. Both(Sphere(0.14f, 10).At(0.3f, 0.76f, 0.7f).In(cyan)),
    ]);

    /// <summary>An eye at one end, a point at the other, and thread all the way.</summary>
    public static readonly Model NeedleOfOst =
        Gun(new(0, 0.24f, 3.3f), Magazine(0, 0.34f, [Cylinder(0.2f, 0.36f, sides: 10).At(0, -0.12f, 0).Turned(0, 0, 90).In(red)]),
    [
        Of(SleekBody, 0.3f, 0.9f, 1).In(white),
        Grip(blue),
        Hoop(0.36f, 0.16f, -1, 0.14f, 0.6f).Turned(0, 0, 90).In(white),
        Box(0.16f, 0.16f, 0.5f).At(0, 0.18f, -0.66f).In(white),
        Pipe(0.1f, 2.3f, 2, front: 0.5f).In(white),
        Cone(0.06f, 0.4f, 8).At(0, 0.24f, 3.2f).Turned(90, 0, 0).In(cyan),
        .. Hoops(5, 0.14f, 0.08f, 1.1f, 0.16f).Select(hoop => hoop.In(red)),
        Pipe(0.13f, 0.74f, 0.06f, 0.62f).In(blue),
        Pipe(0.11f, 0.06f, 0.46f, 0.62f).In(cyan),
    ]);
}
