/*
 * Builds the templates for the ice land: spikes, firs, drifts, an arch, a lost probe, and patches
 * and floes. Every model is a list of parts placed by hand, mostly a body of ice with a smaller
 * one of snow over it; only the firs are put together by helpers, Tier for a layer of branches and
 * Fir for the whole tree. The surfaces come first because static fields are set in the order
 * written and the templates read them at once.
 */
using static Corvane.Engine.Shapes;
using static Corvane.WildKit;

namespace Corvane;

/// <summary>What grows and lies in the ice.</summary>
static class FrostreachPieces
{
    /// <summary>
    /// The glacier colour is also that of the edge in Soil.Ice, so blocks of it match the rim of
    /// the land they stand on.
    /// </summary>
    static readonly Surface snow = new(Color.Hex("#F4FAFF")), glacier = new(Color.Hex("#A9D3EC")), deepIce = new(Color.Hex("#6FB4DE")),
        fir = new(Color.Hex("#4C8FA8"));
    static readonly Surface iceGlow = new(Color.Hex("#8FE6FF")) { Glow = Color.Hex("#3FB8F0").Times(0.18f), Rim = Color.White };

    public static readonly Template Snow = Patch("Snow", 3, new(Color.Hex("#D6E6F4")));
    /// <summary>
    /// The last surface has the colour of the Snow patch above, so that the pond goes with the snow
    /// around it. Keep the two the same.
    /// </summary>
    public static readonly Template Pond = Patch("Frozen Pond", 4,
        new(Color.Hex("#7FBFE4")) { Pattern = SurfacePattern.Ice, Accent = Color.Hex("#C8F2FF"), PatternSize = 5 }, new(Color.Hex("#D6E6F4")));
    public static readonly Template SnowStep = Step("Snow Step", new(Color.Hex("#86B9DA")));

    /// <summary>
    /// Each outer shard leans away from the middle: its last angle is roughly the direction in
    /// which it stands. The one at (-1.4, 0.5) lies at 290 degrees and is turned by 290. Move a
    /// shard, and its angle has to follow.
    /// </summary>
    public static readonly Template IceSpikes = Piece.Round("Ice Spikes", 2.4f, new Model("Ice Spikes")
    {
        Rock(31, 2.7f, 0.8f, 2.5f).At(0, 0.2f, 0).In(snow), Shard(0, 0, 7, 1.2f, 6, 30, iceGlow), Shard(1.5f, 0.4f, 4.6f, 0.9f, 22, 80, deepIce),
        Shard(-1.4f, 0.5f, 5, 0.9f, 18, 290, iceGlow), Shard(0, -1.5f, 3.4f, 0.8f, 26, 180, deepIce), Shard(0.6f, 1.7f, 2.4f, 0.5f, 30, 10, iceGlow),
    });

    /// <summary>
    /// Three trees of different height under one template. Within each, the layers get narrower
    /// upwards and are set closer than they are high, 1.9 apart at a height of 3.2 for instance, so
    /// no trunk shows between them.
    /// </summary>
    public static readonly Template SnowFir = Tree("Snow Fir", 1.2f,
        Fir("Tall Fir", Tier(2.3f, 3.2f, 2.6f), Tier(1.9f, 2.8f, 4.4f), Tier(1.4f, 2.6f, 6.1f), Tier(0.9f, 2.2f, 7.8f)),
        Fir("Fir", Tier(2.5f, 3.2f, 2.6f), Tier(1.9f, 2.8f, 4.5f), Tier(1.2f, 2.4f, 6.3f)),
        Fir("Young Fir", Tier(2.1f, 2.6f, 2), Tier(1.3f, 2.2f, 3.5f)));

    public static readonly Template Drift = Piece.Round("Snow Drift", 2.5f, new Model("Snow Drift")
    {
        Rock(33, 2.4f, 1.9f, 2.2f).At(0, 0.8f, 0).In(glacier), Rock(33, 2.1f, 0.9f, 1.9f).At(0.1f, 2, 0).In(snow),
        Rock(34, 1.3f, 0.9f, 1.3f).At(2, 0.4f, 0.8f).In(glacier),
        Rock(34, 1.1f, 0.4f, 1.1f).At(2, 1, 0.8f).In(snow), Rock(35, 1, 0.6f, 1).At(-1.9f, 0.2f, 1.2f).In(snow),
    });

    /// <summary>
    /// The two shards with 180 hang upside down as icicles. Their last number, 5.8 or 5.9, is the
    /// height they hang from, inside the block across the top, whose middle is at 6.4.
    /// </summary>
    public static readonly Template IceArch = Piece.Square("Ice Arch", 9.4f, 3, new Model("Ice Arch")
    {
        Rock(36, 2, 3.4f, 1.7f).At(-3.4f, 2.4f, 0).In(glacier), Rock(37, 1.9f, 3.8f, 1.7f).At(3.4f, 2.6f, 0).In(glacier),
        Rock(38, 4.6f, 1.3f, 1.6f).At(0, 6.4f, 0).In(deepIce),
        Rock(38, 4.3f, 0.7f, 1.5f).At(0, 7.3f, 0).In(snow), Shard(-1.4f, 0, 1.8f, 0.34f, 180, 0, iceGlow, 5.8f),
        Shard(0.8f, 0.2f, 2.6f, 0.4f, 180, 0, iceGlow, 5.9f),
        Rock(39, 2.4f, 0.6f, 1.6f).At(0, 0.1f, 0.4f).In(snow),
    });

    /// <summary>A probe that came down long ago, and still calls.</summary>
    public static readonly Template Probe = Piece.Round("Lost Probe", 2.6f, new Model("Lost Probe")
    {
        Rock(40, 3, 0.8f, 2.8f).At(0, 0.1f, 0).In(snow), Capsule(1.5f, 6, 12).At(0, 2.2f, 0).Turned(38, 20, 0).In(Paint.Shell),
        Ring(1.64f, 0.7f, 0.8f, 12).At(0.15f, 2.6f, 0.4f).Turned(38, 20, 0).In(Paint.Orange),
        Box(4.6f, 0.2f, 1.7f, 0.1f).At(1.6f, 2.4f, -0.5f).Turned(16, 20, 34).In(Paint.Blue), Cylinder(0.1f, 2.6f, sides: 6).At(0.9f, 5, 2.2f).Turned(38, 20, 0)
            .In(Paint.Steel),
        Sphere(0.34f, 8).At(1.2f, 5.9f, 3).In(Paint.Faint(Paint.RedLight)), Rock(41, 1.5f, 0.7f, 1.3f).At(-1, 0.9f, -1).In(snow),
    });

    public static readonly Template FrostGrass = Piece.Free("Frost Grass", Tuft("Frost Grass", glacier, iceGlow), extra: () => new GivesWay());

    public static readonly Template IceCliff = Piece.Free("Ice Cliff", new Model("Ice Cliff")
    {
        Rock(65, 3, 3.6f, 2.6f).At(0, 0.6f, 0).In(deepIce), Rock(65, 2.7f, 1.4f, 2.3f).At(0, 3, 0).In(snow),
        Rock(66, 1.6f, 1.6f, 1.6f).At(2.6f, 0.2f, 0.6f).In(glacier)
    });

    public static readonly Template IceFloe = Piece.Free("Ice Floe", new Model("Ice Floe")
    {
        Cylinder(2.8f, 0.7f, 0.94f, sides: 7).At(0, 0.1f, 0).In(snow), Cylinder(1.3f, 0.6f, 0.94f, sides: 5).At(3.9f, 0.1f, 1).In(snow),
        Cylinder(3, 0.4f, sides: 7).At(0, -0.1f, 0).In(deepIce)
    });

    /// <summary>
    /// The snow cone is smaller but set higher, so its tip rises above the green one by 0.06 of the
    /// height and green is left showing below. For a height of 3.2 at 2.6 the tips are at 4.2 and
    /// 4.39. Turning by 22 degrees, about half of one of the eight sides, puts the edges of the
    /// snow over the faces of the fir.
    /// </summary>
    static Part[] Tier(float radius, float height, float y) =>
    [
        Cone(radius, height, 8).At(0, y, 0).In(fir), Cone(radius * 0.8f, height * 0.72f, 8).At(0, y + height * 0.2f, 0).Turned(0, 22, 0).In(snow)
    ];

    /// <summary>
    /// The trunk is the same for all and ends at 1.7, so the lowest layer must begin below that: y
    /// less half its height, as 2 - 1.3 = 0.7 for the young one. SelectMany makes one row of parts
    /// out of the layers.
    /// </summary>
    static Model Fir(string name, params Part[][] tiers) => new(name)
    {
        Rock(32, 1.7f, 0.5f, 1.7f).At(0, 0.1f, 0).In(snow), Cylinder(0.4f, 1.6f, 0.8f, 0, 6).At(0, 0.9f, 0).In(new Surface(Color.Hex("#6A5A6E"))),
        tiers.SelectMany(tier => tier),
    };
}
