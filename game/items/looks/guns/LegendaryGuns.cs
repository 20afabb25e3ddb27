/*
 * Assembles eight gun models in static fields, each from a muzzle point, a removable magazine and
 * a list of fixed parts that Gun joins. Two meshes of its own, a beak and a ray, add to those of
 * GunKit. Rows of parts take place, size and turn from one index, so these factors have to change
 * together: each organ pipe of SunderHymn is 0.13 shorter than the last and its middle 0.065
 * lower, which keeps the feet level before they are tilted, and the shining balls sink by the same
 * 0.13 to stay on the tops.
 */
using static Corvane.Engine.Shapes;
using static Corvane.GunKit;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Legendary guns: one tells them by their shadow.</summary>
static class LegendaryGuns
{
    /// <summary>
    /// Surfaces and meshes stand above the models because static initializers run in written order;
    /// a model above them would be built from fields that are not set yet.
    /// </summary>
    static readonly Surface ivory = Paint.Lined("#FFF6E2");
    static readonly Surface black = Paint.Lined("#2A2440");
    static readonly Surface blood = Paint.Lined("#B8243F");
    static readonly Surface kingfisher = Paint.Lined("#0FA6C9");
    static readonly Surface breast = Paint.Lined("#FF8A2B");
    /// <summary>
    /// GravelSaint's band of stone is 0.9 wide and so reaches x 0.45. That covers both gold
    /// barrels, which end at 0.2 + 0.2 = 0.4. The muzzle lies between them, at x 0.
    /// </summary>
    static readonly Surface stone = Paint.Lined("#9AA1B5");
    static readonly Surface snow = Paint.Lined("#F4FBFF");
    static readonly Surface glacier = Paint.Lined("#6FC9F5");
    /// <summary>
    /// LastHorizon's barrel is two boxes of the same length and middle: this one is tall and 0.2
    /// wide, the gold one flat and 0.5 wide. Gold therefore stands out by 0.15 on either side.
    /// Lengthen both together, and the muzzle with them.
    /// </summary>
    static readonly Surface horizon = Paint.Lined("#3C2F8F");
    static readonly Surface red = Paint.Light("#FF3B55");
    /// <summary>
    /// The lens of LastHorizon's scope starts at 0.52, just inside the tube that ends at 0.53, and
    /// shows for the remaining 0.05.
    /// </summary>
    static readonly Surface sky = Paint.Light("#4FE3FF");
    static readonly Surface frost = Paint.Light("#9FEBFF");

    /// <summary>
    /// The root is at 0 and the tip at 1.5, so At places the root and the beak grows forward from
    /// there. KingfishersDue sets the upper one at 1.4, which brings its tip close to the muzzle at
    /// 2.7.
    /// </summary>
    static readonly Mesh beak = Meshes.Slab(0.05f, (0, -0.12f), (0, 0.2f), (0.5f, 0.12f), (1.5f, 0));
    /// <summary>
    /// Stands on the middle of its foot, so At sets the foot and Turned swings the tip. LastHorizon
    /// puts the feet on a circle of 0.58 and writes the same angle twice: i * 0.66 in radians for
    /// the place, i * 38 in degrees for the turn. The two have to agree, or the rays no longer
    /// point away from the sun. The turn of 90 around y makes them face along the barrel.
    /// </summary>
    static readonly Mesh ray = Meshes.Slab(0.06f, (-0.1f, 0), (0.1f, 0), (0, 0.6f));

    /// <summary>
    /// The magazine is the drum. Its nine red tips stand 0.698 radians apart, which is 40 degrees,
    /// a ninth of a turn. Pipe takes y before x, so the cosine comes first and tip 0 sits on top.
    /// They reach 0.24 + 0.07 = 0.31 from the middle, inside the drum's 0.36, and end at 0.33,
    /// which is 0.05 in front of it. The drum passes y 0 because Pipe would otherwise lift it by
    /// 0.24 from the magazine's origin.
    /// </summary>
    public static readonly Model NineRegrets = Gun(new(0, 0.42f, 1.7f),
        Magazine(0.3f, 0.24f, [Pipe(0.36f, 0.56f, 0, 0, sides: 9).In(Paint.FineGold),
            .. Enumerable.Range(0, 9).Select(i => Pipe(0.07f, 0.08f, 0.29f, MathF.Cos(i * 0.698f) * 0.24f, MathF.Sin(i * 0.698f) * 0.24f).In(red))]),
    [
        Of(GripShape, 0.3f, 1.3f, 1.2f).In(ivory),
        Box(0.3f, 0.2f, 1.1f, 0.2f).At(0, 0.64f, 0.24f).In(black),
        Box(0.3f, 0.46f, 0.2f).At(0, 0.34f, -0.16f).In(black),
        Pipe(0.16f, 1.1f, 1.1f, 0.44f).In(black),
        Box(0.16f, 0.14f, 1).At(0, 0.64f, 1.1f).In(Paint.FineGold),
        Hoop(0.24f, 0.16f, 1.58f, 0.44f).In(Paint.FineGold),
        Pipe(0.1f, 0.06f, 1.66f, 0.44f).In(red),
        Of(Fin, 0.14f, 0.8f, 0.6f).At(0, 0.7f, -0.24f).Turned(-30, 0, 0).In(Paint.FineGold),
    ]);

    /// <summary>An open book, and its pages shine.</summary>
    public static readonly Model TheGoodWord = Gun(new(0, 0.36f, 1.44f), Magazine(-0.44f, -0.08f, [Box(0.3f, 0.2f, 0.4f, 0.3f).In(Paint.FineGold)]),
    [
        Grip(Paint.Brass, 0.3f),
        Of(ShortBody, 0.4f, 1.05f, 1.2f).In(ivory),
        .. Both(Box(0.76f, 0.1f, 1, 0.2f).At(0.38f, 0.78f, 0.3f).Turned(0, 0, 24).In(Paint.Brass), Box(0.64f, 0.12f, 0.86f, 0.2f).At(0.36f, 0.86f, 0.3f)
            .Turned(0, 0, 24).In(Paint.SunLight)),
        Pipe(0.15f, 0.5f, 1.1f, 0.36f).In(Paint.FineGold),
        Hoop(0.42f, 0.08f, 1.28f, 0.36f, 0.84f, 20).In(Paint.SunLight),
    ]);

    /// <summary>The bird itself, diving.</summary>
    public static readonly Model KingfishersDue =
        Gun(new(0, 0.3f, 2.7f), Magazine(-0.02f, 0.42f, [Box(0.3f, 0.56f, 0.36f, 0.3f).At(0, -0.18f, 0).Turned(-14, 0, 0).In(breast)]),
    [
        Of(SleekBody, 0.5f, 1.1f, 0.96f).In(kingfisher),
        Box(0.42f, 0.26f, 1.1f, 0.36f).At(0, 0.06f, 0.7f).In(breast),
        Grip(black),
        Sphere(0.4f, 12).At(0, 0.42f, 1.16f).In(kingfisher),
        Of(beak, 0.2f, 0.9f, 0.86f).At(0, 0.4f, 1.4f).In(black),
        Of(beak, 0.16f, 0.7f, 0.8f).At(0, 0.26f, 1.38f).Turned(4, 0, 0).In(Paint.FineGold),
        .. Both(
            Sphere(0.12f, 8).At(0.32f, 0.52f, 1.3f).In(sky),
            Of(Wing, 0.14f, 1.5f, 1.25f).At(0.24f, 0.42f, 0.6f).Turned(0, 10, -56).In(kingfisher),
            Of(Wing, 0.1f, 1, 0.9f).At(0.32f, 0.5f, 0.5f).Turned(0, 10, -56).In(sky)),
        Of(Stock, 0.3f, 0.9f, 1).In(kingfisher),
        Of(Fin, 0.16f, 1.3f, 0.8f).At(0, 0.7f, 0.9f).In(Paint.FineGold),
    ]);

    /// <summary>A tuning fork with an organ behind it.</summary>
    public static readonly Model SunderHymn =
        Gun(new(0, 0.28f, 2.3f), Magazine(-0.02f, 0.42f, [Box(0.28f, 0.6f, 0.34f).At(0, -0.2f, 0).Turned(-12, 0, 0).In(Paint.SunLight)]),
    [
        Of(LongBody, 0.44f).In(ivory),
        Of(CurvedStock, 0.28f).In(blood),
        Grip(blood),
        .. Both(Box(0.14f, 0.24f, 1.3f, 0.3f).At(0.26f, 0.28f, 1.7f).In(Paint.FineGold), Sphere(0.16f, 8).At(0.26f, 0.28f, 2.34f).In(Paint.FineGold)),
        Box(0.66f, 0.3f, 0.24f, 0.3f).At(0, 0.28f, 1.06f).In(Paint.FineGold),
        Box(0.08f, 0.08f, 1.2f).At(0, 0.28f, 1.6f).In(Paint.SunLight),
        .. Enumerable.Range(0, 5)
            .Select(i => Cylinder(0.1f, 0.9f - i * 0.13f, sides: 8).At(0, 0.82f - i * 0.065f, -0.46f + i * 0.2f).Turned(-20, 0, 0)
            .In(i % 2 == 0 ? Paint.FineGold : Paint.Brass)),
        .. Enumerable.Range(0, 5).Select(i => Sphere(0.08f, 8).At(0, 1.26f - i * 0.13f, -0.62f + i * 0.225f).In(Paint.SunLight)),
    ]);

    /// <summary>A statue that came down from its pedestal.</summary>
    public static readonly Model GravelSaint = Gun(new(0, 0.4f, 1.56f), Magazine(0, 0.7f, [Box(0.6f, 0.26f, 0.5f, 0.3f).In(Paint.FineGold)]),
    [
        Of(Stock, 0.34f, 1.1f, 1).In(stone),
        Grip(Paint.Brass, 0.3f),
        Rock(4, 0.4f, 0.42f, 0.66f).At(0, 0.32f, 0).In(stone),
        Rock(7, 0.5f, 0.46f, 0.44f).At(0, 0.4f, 0.8f).In(stone),
        .. Both(Pipe(0.2f, 0.7f, 1.2f, 0.4f, 0.2f).In(Paint.FineGold), Pipe(0.14f, 0.06f, 1.55f, 0.4f, 0.2f).In(Paint.SunLight)),
        Box(0.9f, 0.5f, 0.2f, 0.25f).At(0, 0.4f, 1.16f).In(stone),
        Ring(0.58f, 0.1f, 0.84f, 20).At(0, 1.08f, 0.5f).Turned(-14, 0, 0).In(Paint.SunLight),
        .. Both(Of(Wing, 0.12f, 0.9f, 0.7f).At(0.4f, 0.5f, 0.5f).Turned(0, 10, -40).In(ivory)),
    ]);

    /// <summary>
    /// Barrel, rim and glowing disc all have eight sides, so change them together. The barrel ends
    /// at 1.55 and the disc begins at 1.57; the rim, from 1.48 to 1.72, spans that seam. The three
    /// rocks get smaller and lower towards the back, and shift in x to 0, 0.1 and -0.12 so that
    /// they don't lie in a row.
    /// </summary>
    public static readonly Model MotherAvalanche = Gun(new(0, 0.42f, 1.8f), Magazine(0, 0.64f, [Box(0.56f, 0.3f, 0.5f, 0.3f).In(Paint.FineGold)]),
    [
        Of(Stock, 0.36f, 1.1f, 1).In(horizon),
        Grip(black),
        Box(0.62f, 0.62f, 1.1f, 0.2f).At(0, 0.32f, 0).In(horizon),
        Pipe(0.5f, 0.9f, 1.1f, 0.42f, sides: 8, front: 1.3f).In(glacier),
        Hoop(0.72f, 0.24f, 1.6f, 0.42f, 0.7f, 8).In(snow),
        Pipe(0.48f, 0.06f, 1.6f, 0.42f, sides: 8).In(frost),
        Rock(2, 0.46f, 0.42f, 0.42f).At(0, 0.92f, 0.9f).In(snow),
        Rock(3, 0.36f, 0.34f, 0.4f).At(0.1f, 0.8f, 0.3f).In(snow),
        Rock(5, 0.28f, 0.26f, 0.3f).At(-0.12f, 0.72f, -0.16f).In(snow),
        .. Both(Cone(0.2f, 0.9f, 5).At(0.5f, 0.86f, 0.9f).Turned(-34, 0, -40).In(frost), Cone(0.15f, 0.66f, 5).At(0.44f, 0.7f, 0.4f).Turned(-34, 0, -44)
            .In(glacier)),
    ]);

    /// <summary>
    /// The eye is three spheres, each smaller but reaching farther forward: ivory to 0.52, red to
    /// 0.60, black to 0.66. Shrink one without moving it and it sinks into the one behind. The
    /// rings pass y 0.3 to follow the barrel, which lies above the usual 0.24. Of the three rays,
    /// the outer two lean by 34 degrees in opposite directions, as the sign of i decides.
    /// </summary>
    public static readonly Model EyeOfMarrow = Gun(new(0, 0.3f, 3.3f), Magazine(-0.02f, 0.36f, [Box(0.26f, 0.46f, 0.4f, 0.3f).At(0, -0.14f, 0).In(blood)]),
    [
        Of(SleekBody, 0.36f, 1, 1).In(blood),
        Of(CurvedStock, 0.3f, 1.05f, 1.1f).In(ivory),
        Grip(black),
        Pipe(0.13f, 2, 2.1f, 0.3f).In(ivory),
        .. Hoops(5, 0.24f, 0.14f, 1.3f, 0.36f, 0.3f).Select(bone => bone.In(ivory)),
        .. Both(Sphere(0.2f, 8).At(0.13f, 0.3f, 3.16f).In(ivory)),
        Sphere(0.42f, 14).At(0, 0.86f, 0.1f).In(ivory),
        Sphere(0.26f, 12).At(0, 0.88f, 0.34f).In(red),
        Sphere(0.12f, 10).At(0, 0.88f, 0.54f).In(black),
        .. Enumerable.Range(-1, 3).Select(i => Of(ray, 0.12f, 0.8f, 0.8f).At(i * 0.26f, 1.16f, -0.1f).Turned(-30, 0, -i * 34).In(ivory)),
    ]);

    /// <summary>A sun that never quite sets at the end of a very long barrel.</summary>
    public static readonly Model LastHorizon =
        Gun(new(0, 0.26f, 3.6f), Magazine(-0.02f, 0.36f, [Box(0.24f, 0.46f, 0.4f, 0.3f).At(0, -0.14f, 0).In(Paint.SunLight)]),
    [
        Of(SleekBody, 0.36f, 1, 1.1f).In(horizon),
        Of(Stock, 0.28f, 1.1f, 1.1f).In(horizon),
        Grip(Paint.FineGold),
        Box(0.5f, 0.08f, 2.4f, 0.3f).At(0, 0.26f, 2.2f).In(Paint.FineGold),
        Box(0.2f, 0.26f, 2.4f, 0.3f).At(0, 0.26f, 2.2f).In(horizon),
        Cylinder(0.5f, 0.14f, 1, 0.1f, 20).At(0, 0.3f, 2.5f).Turned(90, 0, 0).In(Paint.SunLight),
        .. Enumerable.Range(-2, 5)
            .Select(i => Of(ray, 0.1f, 0.66f, 0.8f).At(MathF.Sin(i * 0.66f) * 0.58f, 0.3f + MathF.Cos(i * 0.66f) * 0.58f, 2.5f).Turned(0, 90, -i * 38)
            .In(Paint.FineGold)),
        Pipe(0.18f, 0.94f, 0.06f, 0.68f).In(Paint.FineGold),
        Pipe(0.15f, 0.06f, 0.55f, 0.68f).In(sky),
    ]);
}
