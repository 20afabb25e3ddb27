/*
 * Assembles ten gun models in static fields, mostly from GunKit's bodies, stocks and grips with
 * pipes for barrels. Each passes Gun a muzzle point, a magazine that can be taken out and its
 * fixed parts. Pipe and Hoop take the middle of a piece, so a barrel ends at z plus half its
 * length; the muzzle is set by hand at or just past that end. Parts without a given height lie at
 * 0.24, the usual line of the barrel.
 */
using static Corvane.Engine.Shapes;
using static Corvane.GunKit;

namespace Corvane;

/// <summary>Common guns: tin, wood and whatever else was at hand.</summary>
static class PlainGuns
{
    /// <summary>
    /// Keep the surfaces above the models, which read them while the class is being initialized
    /// from top to bottom.
    /// </summary>
    static readonly Surface tin = Paint.Lined("#A8B4C8");
    static readonly Surface iron = Paint.Lined("#5D6780");
    static readonly Surface canvas = Paint.Lined("#D9BC85");
    static readonly Surface moss = Paint.Lined("#7C9A5E");
    static readonly Surface rust = Paint.Lined("#C9663A");
    static readonly Surface lamp = Paint.Light("#8FE9F2");

    /// <summary>What everybody is handed at the gate.</summary>
    public static readonly Model ServicePistol = Gun(new(0, 0.26f, 1.05f), Magazine(-0.42f, -0.08f, [Box(0.24f, 0.16f, 0.34f, 0.2f).In(Paint.Orange)]),
    [
        Grip(Paint.Frame, 0.26f),
        Box(0.36f, 0.4f, 1, 0.22f).At(0, 0.26f, 0.28f).In(Paint.Shell),
        Box(0.4f, 0.12f, 0.5f, 0.2f).At(0, 0.3f, 0.36f).In(Paint.CyanLight),
        Of(Fin, 0.16f, 0.6f, 0.9f).At(0, 0.44f, 0.06f).In(Paint.Orange),
        Pipe(0.13f, 0.3f, 0.88f, 0.26f).In(Paint.Steel),
    ]);

    /// <summary>
    /// The magazine is the foot of the grip: the grip's shape ends at -0.4, and Grip stretches it
    /// by 1.05 to -0.42, the magazine's height. The lamp is sunk into the body, whose top is at
    /// 0.47, and rises to 0.63.
    /// </summary>
    public static readonly Model PocketSpark = Gun(new(0, 0.28f, 0.86f), Magazine(-0.42f, -0.08f, [Box(0.26f, 0.14f, 0.32f).In(rust)]),
    [
        Grip(Paint.Wood),
        Box(0.36f, 0.42f, 0.7f, 0.25f).At(0, 0.26f, 0.16f).In(tin),
        Pipe(0.14f, 0.3f, 0.62f, 0.28f).In(iron),
        Sphere(0.11f, 8).At(0, 0.52f, 0.1f).In(lamp),
        Pipe(0.17f, 0.1f, 0.78f, 0.28f).In(rust),
    ]);

    /// <summary>
    /// One long pipe is both body and barrel. It ends at 0.44 + 0.55 = 0.99, exactly where the
    /// front ring begins, so a shorter pipe would leave that ring floating.
    /// </summary>
    public static readonly Model TinWhistle = Gun(new(0, 0.3f, 1.2f), Magazine(-0.42f, -0.08f, [Box(0.26f, 0.14f, 0.32f).In(moss)]),
    [
        Grip(moss),
        Pipe(0.2f, 1.1f, 0.44f, 0.3f, sides: 10).In(tin),
        Box(0.24f, 0.16f, 0.3f).At(0, 0.48f, 0.5f).In(iron),
        Hoop(0.25f, 0.1f, 1.04f, 0.3f).In(rust),
        Hoop(0.24f, 0.1f, 0.1f, 0.3f).In(rust),
    ]);

    /// <summary>
    /// The drum is turned by 90 degrees around z to lie across the gun; its length of 0.34 then
    /// fits within the body's width of 0.38. The barrel starts at 1.04, inside the body that ends
    /// at 1.1, and the thicker tip ends right at the muzzle, 1.9.
    /// </summary>
    public static readonly Model Dustwalker =
        Gun(new(0, 0.24f, 1.9f), Magazine(-0.02f, 0.44f, [Cylinder(0.26f, 0.34f, sides: 8).At(0, -0.16f, 0).Turned(0, 0, 90).In(rust)]),
    [
        Of(LongBody, 0.38f).In(canvas),
        Of(CurvedStock, 0.24f).In(Paint.Wood),
        Grip(Paint.Wood),
        Pipe(0.1f, 0.8f, 1.44f).In(iron),
        Pipe(0.16f, 0.2f, 1.8f).In(iron),
        Box(0.42f, 0.2f, 0.5f, 0.3f).At(0, 0.22f, 0.76f).Turned(4, 0, 0).In(moss),
    ]);

    /// <summary>
    /// The magazine's box hangs 0.2 below its origin but is 0.6 tall, so its top still reaches up
    /// into the body. The tilt of -14 swings the lower end forward.
    /// </summary>
    public static readonly Model Fieldmark =
        Gun(new(0, 0.24f, 1.76f), Magazine(-0.02f, 0.42f, [Box(0.22f, 0.6f, 0.3f).At(0, -0.2f, 0).Turned(-14, 0, 0).In(iron)]),
    [
        Of(LongBody, 0.38f).In(moss),
        Of(Stock, 0.24f).In(iron),
        Grip(iron),
        Pipe(0.11f, 0.7f, 1.4f).In(tin),
        Box(0.14f, 0.2f, 0.7f).At(0, 0.54f, 0.1f).In(iron),
        Box(0.42f, 0.1f, 0.24f).At(0, 0.3f, -0.3f).In(canvas),
    ]);

    /// <summary>Somebody has carried it in the mouth.</summary>
    public static readonly Model FirstFetch =
        Gun(new(0, 0.26f, 1.7f), Magazine(-0.02f, 0.42f, [Cylinder(0.24f, 0.3f, sides: 8).At(0, -0.14f, 0).Turned(0, 0, 90).In(Paint.Orange)]),
    [
        Of(LongBody, 0.4f).In(canvas),
        Of(CurvedStock, 0.24f).In(Paint.Wood),
        Grip(Paint.Wood),
        Pipe(0.12f, 0.66f, 1.36f).In(iron),
        Hoop(0.3f, 0.14f, 0.9f, 0.26f).In(rust),
        Hoop(0.3f, 0.14f, 0.56f, 0.26f).In(rust),
        Sphere(0.16f, 8).At(0, 0.56f, 0.2f).In(Paint.Orange),
    ]);

    /// <summary>
    /// The barrels lie at x -0.16 and 0.16 with a radius of 0.17, so they just merge in the middle,
    /// where the muzzle is. The magazine doubles as the wooden fore-end, its top touching them from
    /// below.
    /// </summary>
    public static readonly Model BarnKnocker = Gun(new(0, 0.34f, 1.6f), Magazine(0.06f, 0.78f, [Box(0.46f, 0.28f, 0.5f, 0.3f).In(Paint.Wood)]),
    [
        Of(CurvedStock, 0.3f, 1.1f, 1).In(Paint.Wood),
        Grip(Paint.Wood),
        Box(0.48f, 0.5f, 0.9f, 0.2f).At(0, 0.24f, -0.1f).In(iron),
        Pipe(0.17f, 1.3f, 0.92f, 0.34f, -0.16f).In(tin),
        Pipe(0.17f, 1.3f, 0.92f, 0.34f, 0.16f).In(tin),
        Box(0.7f, 0.12f, 0.14f).At(0, 0.34f, 1.2f).In(rust),
    ]);

    /// <summary>
    /// Three barrels of different lengths end at 1.49, 1.29 and 1.56. The muzzle takes its z from
    /// the longest and its height, 0.36, from halfway between the upper one and the lower two.
    /// </summary>
    public static readonly Model ScrapChorus = Gun(new(0, 0.36f, 1.56f), Magazine(0.02f, 0.74f, [Box(0.4f, 0.26f, 0.4f, 0.3f).In(moss)]),
    [
        Of(Stock, 0.26f).In(moss),
        Grip(iron),
        Box(0.56f, 0.5f, 1, 0.2f).At(0, 0.26f, 0).In(rust),
        Pipe(0.13f, 1.1f, 0.94f, 0.46f).In(tin),
        Pipe(0.15f, 0.9f, 0.84f, 0.26f, -0.18f).In(iron),
        Pipe(0.12f, 1.2f, 0.96f, 0.26f, 0.18f).In(tin),
        Cone(0.3f, 0.5f, 8).At(0, 0.7f, -0.1f).Turned(110, 0, 0).In(canvas),
    ]);

    /// <summary>
    /// The scope's pieces each pass y 0.64 to leave the barrel's line. They overlap from back to
    /// front: the tube ends at 0.41, the rust bell spans 0.36 to 0.52, and the lens starts at 0.51
    /// and looks out by 0.05.
    /// </summary>
    public static readonly Model CrowGlass = Gun(new(0, 0.24f, 2.7f), Magazine(-0.02f, 0.36f, [Box(0.2f, 0.42f, 0.34f).At(0, -0.14f, 0).In(rust)]),
    [
        Of(LongBody, 0.32f, 0.9f, 1.05f).In(iron),
        Of(CurvedStock, 0.24f).In(Paint.Wood),
        Grip(Paint.Wood),
        Pipe(0.09f, 1.7f, 1.84f).In(tin),
        Pipe(0.16f, 0.7f, 0.06f, 0.64f).In(iron),
        Pipe(0.21f, 0.16f, 0.44f, 0.64f).In(rust),
        Pipe(0.15f, 0.06f, 0.54f, 0.64f).In(lamp),
    ]);

    /// <summary>
    /// The rings stand at 1.4, 2.0 and 2.6, all on the barrel, which runs from 0.85 to 2.95. A
    /// fourth at this step would stand at 3.2, past the muzzle.
    /// </summary>
    public static readonly Model Reedline = Gun(new(0, 0.24f, 2.96f), Magazine(-0.02f, 0.36f, [Box(0.2f, 0.34f, 0.3f).At(0, -0.1f, 0).In(moss)]),
    [
        Of(SleekBody, 0.28f).In(canvas),
        Of(Stock, 0.2f, 0.9f, 1.1f).In(moss),
        Grip(Paint.Wood),
        Pipe(0.07f, 2.1f, 1.9f).In(tin),
        .. Hoops(3, 0.13f, 0.1f, 1.4f, 0.6f).Select(hoop => hoop.In(moss)),
        Pipe(0.11f, 0.8f, 0.1f, 0.6f).In(iron),
    ]);
}
