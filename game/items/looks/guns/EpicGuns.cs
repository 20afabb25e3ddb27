/*
 * Assembles four gun models once, in static fields. Each goes through Gun, which joins a muzzle
 * point, a Magazine with an origin of its own so that it can come out alone, and the fixed parts.
 * Places inside the magazine count from that origin, the others from the right hand. The muzzle is
 * typed in and not derived from the barrel, so whoever changes a barrel's length has to move it
 * too.
 */
using static Corvane.Engine.Shapes;
using static Corvane.GunKit;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Epic guns: dark bodies, and something in them that is awake.</summary>
static class EpicGuns
{
    /// <summary>
    /// The surfaces must stay above the models: static initializers run from top to bottom, and a
    /// model placed higher would read them before they are set.
    /// </summary>
    static readonly Surface velvet = Paint.Lined("#7A2BC9");
    static readonly Surface night = Paint.Lined("#241A52");
    /// <summary>
    /// The scales of QuietVerdict hang together by number: the beam is 1.3 wide and reaches x 0.65,
    /// so the pans and their violet weights, at 0.6, stay under its ends.
    /// </summary>
    static readonly Surface silver = Paint.Lined("#C9CEF2");
    static readonly Surface brass = Paint.Lined("#FFC547");
    static readonly Surface iron = Paint.Lined("#3A3F66");
    /// <summary>
    /// Glows at VelvetFang's mouth by a hair: the silver barrel ends at 1.08 + 0.2 = 1.28, the
    /// thinner violet disc at 1.28 + 0.03 = 1.31. Moved back by 0.03, it would vanish inside.
    /// </summary>
    static readonly Surface violet = Paint.Light("#C05CFF");
    /// <summary>
    /// Longwatch's lamp spans 1.80 to 2.04, between a tower that ends at 1.81 and a brass ring that
    /// starts at 2.03. A shorter lamp leaves a gap.
    /// </summary>
    static readonly Surface beacon = Paint.Light("#FFD84A");
    /// <summary>
    /// In ThunderPot the disc ends at 1.43 and the brass rim at 1.49, so the glow lies inside the
    /// mouth.
    /// </summary>
    static readonly Surface storm = Paint.Light("#5CE1FF");

    public static readonly Model VelvetFang = Gun(new(0, 0.3f, 1.3f), Magazine(-0.44f, -0.08f, [Box(0.3f, 0.18f, 0.38f, 0.3f).In(Paint.Paper)]),
    [
        Grip(velvet, 0.3f),
        Of(ShortBody, 0.44f, 1, 1.2f).In(night),
        Box(0.48f, 0.2f, 0.8f, 0.3f).At(0, 0.42f, 0.3f).In(velvet),
        .. Both(Of(Fang, 0.16f, 0.9f, 0.9f).At(0.16f, 0.26f, 0.9f).Turned(-24, 0, 0).In(Paint.Paper)),
        Of(Fin, 0.14f, 1, 0.9f).At(0, 0.5f, 0.1f).In(violet),
        Pipe(0.14f, 0.4f, 1.08f, 0.32f).In(silver),
        Pipe(0.1f, 0.06f, 1.28f, 0.32f).In(violet),
    ]);

    /// <summary>A lighthouse that was laid on its side.</summary>
    public static readonly Model Longwatch =
        Gun(new(0, 0.26f, 2.3f), Magazine(-0.02f, 0.4f, [Box(0.26f, 0.6f, 0.34f).At(0, -0.2f, 0).Turned(-12, 0, 0).In(violet)]),
    [
        Of(LongBody, 0.42f).In(night),
        Of(Stock, 0.28f).In(velvet),
        Grip(night),
        Pipe(0.3f, 0.9f, 1.36f, 0.26f, sides: 10, front: 0.7f).In(Paint.Paper),
        Hoop(0.32f, 0.16f, 1.2f, 0.26f).In(velvet),
        Hoop(0.28f, 0.16f, 1.6f, 0.26f).In(velvet),
        Pipe(0.2f, 0.24f, 1.92f, 0.26f, sides: 10).In(beacon),
        Hoop(0.28f, 0.1f, 2.08f, 0.26f, 0.6f).In(brass),
        Sphere(0.22f, 10).At(0, 0.68f, -0.1f).In(beacon),
        .. Both(Box(0.08f, 0.3f, 0.4f, 0.3f).At(0.24f, 0.66f, -0.1f).In(brass)),
        Box(0.56f, 0.08f, 0.44f, 0.3f).At(0, 0.92f, -0.1f).In(brass),
    ]);

    /// <summary>A kettle with weather on the boil.</summary>
    public static readonly Model ThunderPot = Gun(new(0, 0.4f, 1.5f), Magazine(0, 0.6f, [Box(0.5f, 0.24f, 0.5f, 0.3f).In(brass)]),
    [
        Of(CurvedStock, 0.3f).In(velvet),
        Grip(iron),
        Box(0.5f, 0.5f, 0.8f, 0.25f).At(0, 0.24f, -0.14f).In(iron),
        Sphere(0.56f, 12).At(0, 0.42f, 0.66f).In(iron),
        Hoop(0.62f, 0.16f, 0.66f, 0.42f, 0.8f).In(brass),
        Pipe(0.4f, 0.5f, 1.16f, 0.42f, sides: 12, front: 1.24f).In(iron),
        Hoop(0.54f, 0.14f, 1.42f, 0.42f, 0.7f).In(brass),
        Pipe(0.38f, 0.06f, 1.4f, 0.42f, sides: 12).In(storm),
        Cylinder(0.24f, 0.14f).At(0, 1, 0.6f).In(brass),
        Sphere(0.12f, 8).At(0, 1.14f, 0.6f).In(storm),
        .. Both(Sphere(0.12f, 8).At(0.54f, 0.46f, 0.5f).In(storm)),
    ]);

    /// <summary>It weighs both sides.</summary>
    public static readonly Model QuietVerdict = Gun(new(0, 0.24f, 3.2f), Magazine(-0.02f, 0.36f, [Box(0.24f, 0.46f, 0.38f).At(0, -0.14f, 0).In(violet)]),
    [
        Of(SleekBody, 0.34f, 1, 1.05f).In(night),
        Of(Stock, 0.26f, 1, 1.1f).In(night),
        Grip(velvet),
        Box(0.14f, 0.2f, 1.9f, 0.3f).At(0, 0.24f, 2.1f).In(night),
        Box(0.06f, 0.06f, 1.8f).At(0, 0.38f, 2.1f).In(violet),
        Box(0.3f, 0.34f, 0.4f, 0.25f).At(0, 0.24f, 3).In(silver),
        Box(1.3f, 0.08f, 0.14f, 0.3f).At(0, 0.62f, 1.3f).In(silver),
        .. Both(Dome(0.24f, 0.16f, 12).At(0.6f, 0.5f, 1.3f).Turned(180, 0, 0).In(silver), Sphere(0.12f, 8).At(0.6f, 0.54f, 1.3f).In(violet)),
        Box(0.12f, 0.3f, 0.14f).At(0, 0.48f, 1.3f).In(silver),
        Pipe(0.17f, 0.8f, 0.06f, 0.66f).In(iron),
        Pipe(0.14f, 0.06f, 0.48f, 0.66f).In(violet),
    ]);
}
