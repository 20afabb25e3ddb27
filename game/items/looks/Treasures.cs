/*
 * Builds the looks of collected things as models put together from simple solids, once per run,
 * and hands them out as shared read-only fields. Surfaces come first, then meshes, then basic
 * models, then the containers and stacks made from those. Static initialisers run from top to
 * bottom, so a field moved above one that it reads would find it still unset. Variants that differ
 * only in colour or number go through factory methods such as Badge, Chest and Filled. Heap and
 * Together place copies of a finished model, and both rely on Flat to turn its nested models into
 * one run of parts.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>What is counted rather than worn: currencies, materials, keys, badges, and the boxes they are sold in.</summary>
static class Treasures
{
    /// <summary>
    /// Badge and Chest take a metal and a darker partner, here silver and oldSilver, so that inlays
    /// and edges stand out within one colour.
    /// </summary>
    static readonly Surface silver = Paint.Lined("#D5DEF2");
    static readonly Surface oldSilver = Paint.Lined("#8A97B8");
    static readonly Surface copper = Paint.Lined("#E08A4A");
    static readonly Surface oldCopper = Paint.Lined("#9C5430");
    /// <summary>
    /// Blue and green themselves come from Paint, so only their darker partners are declared here.
    /// </summary>
    static readonly Surface oldCobalt = Paint.Lined("#1D47A8");
    static readonly Surface oldJade = Paint.Lined("#1F7F4A");
    static readonly Surface cloth = Paint.Lined("#C9A873");
    /// <summary>
    /// The with expression changes a copy, so the nearly opaque white rim belongs to this surface
    /// alone and not to what Paint.Lined gives others.
    /// </summary>
    static readonly Surface gem = Paint.Lined("#C05CFF") with { Rim = Color.White.WithAlpha(0.9f) };
    static readonly Surface moon = Paint.Lined("#BFD0FF") with { Rim = Color.White.WithAlpha(0.9f) };
    static readonly Surface energy = Paint.Light("#35D6FF");

    /// <summary>
    /// Each pair is a distance from the axis and a height. The outline starts and ends at distance
    /// 0, which closes the solid, and its last two points share the height 0.46, which makes the
    /// top flat.
    /// </summary>
    static readonly Mesh cut = Meshes.Lathe(6, (0, -0.7f), (0.62f, 0.16f), (0.42f, 0.46f), (0, 0.46f));
    /// <summary>
    /// The origin lies close to the foot, not in the middle, so a turned crystal leans from where
    /// it grows. Cluster depends on that.
    /// </summary>
    static readonly Mesh crystal = Meshes.Lathe(5, (0, -0.1f), (0.26f, 0), (0.3f, 0.6f), (0, 1));
    static readonly Mesh star = Meshes.Slab(0.06f, Star());
    /// <summary>
    /// Halo joins two arcs with nearly the same ends: the outer one ends at about (-0.42, 0.91),
    /// the inner one at (-0.42, 0.90). The inner arc is reversed to keep the outline running one
    /// way round, and loses its first and last point so that the tips are not doubled. At its
    /// thickest the sickle reaches from 0.82 to 1.
    /// </summary>
    static readonly Mesh halo = Meshes.Slab(0, Halo());

    /// <summary>
    /// The discs get narrower but longer, 0.24, 0.3 and 0.36, so each stands out 0.03 from the one
    /// around it on both faces. The turn of 90 about x points those faces along z.
    /// </summary>
    public static readonly Model Coin = new("Coin")
    {
        Cylinder(0.8f, 0.24f, 1, 0.3f, 16).Turned(90, 0, 0).In(Paint.FineGold),
        Cylinder(0.58f, 0.3f, 1, 0.1f, 16).Turned(90, 0, 0).In(Paint.Brass),
        Cylinder(0.3f, 0.36f, 1, 0.2f, 4).Turned(90, 0, 0).In(Paint.FineGold),
    };

    public static readonly Model Gem = new("Gem") { Of(cut, 1.3f, 1.2f, 1.3f).In(gem) };

    public static readonly Model Energy = new("Energy")
    {
        Cylinder(0.52f, 0.26f, 0.8f, 0.3f).At(0, 0.66f, 0).In(silver),
        Cylinder(0.5f, 1.1f).In(Paint.Frame),
        Cylinder(0.42f, 0.26f, 1.2f, 0.3f).At(0, -0.66f, 0).In(silver),
        Both(Of(ItemShapes.Bolt, 0.2f, 0.9f, 0.9f).At(0, 0, 0.5f).Turned(0, 90, 0).In(energy)),
        Of(ItemShapes.Bolt, 0.2f, 0.9f, 0.9f).At(0, 0, -0.5f).Turned(0, 90, 0).In(energy),
    };

    public static readonly Model Trophy = new("Trophy")
    {
        Cylinder(0.4f, 0.7f, 1.8f, 0.1f).At(0, 0.4f, 0).In(Paint.FineGold),
        Ring(0.76f, 0.14f, 0.8f).At(0, 0.74f, 0).In(Paint.Brass),
        Cylinder(0.12f, 0.4f).At(0, -0.1f, 0).In(Paint.Brass),
        Cylinder(0.5f, 0.26f, 0.7f).At(0, -0.4f, 0).In(Paint.FineGold),
        Box(0.9f, 0.24f, 0.9f).At(0, -0.6f, 0).In(Paint.Frame),
        Both(Ring(0.34f, 0.14f, 0.66f, 10).At(0.74f, 0.44f, 0).Turned(90, 0, 0).In(Paint.FineGold)),
        Of(star, 0.16f, 0.34f, 0.34f).At(0, 0.4f, 0.62f).Turned(0, 90, 0).In(Paint.SunLight),
    };

    /// <summary>
    /// The inner edge of the sickle is 0.82 * 0.94 = 0.77 from the middle at its thickest place,
    /// beyond the ball's radius of 0.66, so a gap stays between them.
    /// </summary>
    public static readonly Model Moonstone = new("Moonstone")
    {
        Sphere(0.66f, 12).In(moon),
        Of(halo, 0.08f, 0.94f, 0.94f).At(0, 0, -0.16f).Turned(0, 90, 0).In(Paint.Light("#DDE8FF")),
    };

    public static readonly Model StarDust = new("Star Dust")
    {
        Cylinder(0.54f, 0.9f, 0.9f, 0.3f).At(0, -0.2f, 0).In(Paint.Light("#FF7AD9")),
        Cylinder(0.3f, 0.3f).At(0, 0.4f, 0).In(moon),
        Cylinder(0.26f, 0.24f, 0.9f).At(0, 0.62f, 0).In(oldCopper),
        Of(star, 0.14f, 0.46f, 0.46f).At(0.5f, 0.56f, 0.2f).Turned(-14, 90, 0).In(Paint.SunLight),
        Of(star, 0.12f, 0.3f, 0.3f).At(-0.6f, 0.3f, 0.3f).Turned(20, 90, 0).In(Paint.SunLight),
    };

    /// <summary>
    /// The shell's front is at z = 0.35. The two bars of the cross are centred at 0.36 and 0.1
    /// deep, so they stand out 0.06 while their backs stay buried.
    /// </summary>
    public static readonly Model MedKit = new("Med Kit")
    {
        Box(1.5f, 1.1f, 0.7f, 0.24f).In(Paint.Shell),
        Box(0.6f, 0.18f, 0.3f, 0.2f).At(0, 0.64f, 0).In(Paint.Frame),
        Box(0.24f, 0.7f, 0.1f, 0.2f).At(0, 0, 0.36f).In(Paint.Light("#4CE0A0")),
        Box(0.7f, 0.24f, 0.1f, 0.2f).At(0, 0, 0.36f).In(Paint.Light("#4CE0A0")),
        Both(Box(0.2f, 1.16f, 0.76f, 0.2f).At(0.56f, 0, 0).In(Paint.Green)),
    };

    public static readonly Model SparkPlug = new("Spark Plug")
    {
        Cylinder(0.26f, 0.7f, 0.8f).At(0, 0.6f, 0).In(Paint.Shell),
        Ring(0.34f, 0.12f, 0.5f).At(0, 0.44f, 0).In(oldSilver),
        Ring(0.32f, 0.12f, 0.5f).At(0, 0.64f, 0).In(oldSilver),
        Cylinder(0.5f, 0.34f, sides: 6).At(0, 0.1f, 0).In(copper),
        Cylinder(0.32f, 0.6f).At(0, -0.34f, 0).In(silver),
        Sphere(0.2f, 8).At(0, -0.8f, 0).In(Paint.Light("#FF9F43")),
        Both(Of(ItemShapes.Bolt, 0.12f, 0.6f, 0.6f).At(0.46f, -0.76f, 0).Turned(30, 90, 0).In(Paint.SunLight)),
    };

    public static readonly Model Metal = new("Metal")
    {
        Box(1.3f, 0.4f, 0.6f, 0.2f, 0.84f).At(0, -0.2f, 0.1f).In(silver),
        Box(1.2f, 0.4f, 0.56f, 0.2f, 0.84f).At(0.1f, 0.2f, -0.06f).Turned(0, 24, 0).In(oldSilver),
        Ring(0.3f, 0.2f, 0.5f, 6).At(0.2f, 0.5f, 0).In(copper),
    };

    public static readonly Model Sapphite = Cluster("#3FA9FF", "#1F6BD9");
    public static readonly Model Amythite = Cluster("#B46BFF", "#7A3BD9");

    /// <summary>
    /// The rocks are centred just under the skin of the glowing ball, the first about 0.54 from the
    /// middle against a radius of 0.62. Moving them inwards would hide them, and larger ones would
    /// cover the glow.
    /// </summary>
    public static readonly Model Volcanite = new("Volcanite")
    {
        Sphere(0.62f, 10).In(Paint.Light("#FF7A26")),
        Rock(3, 0.5f, 0.46f, 0.4f).At(-0.26f, 0.3f, 0.36f).In(Paint.Lined("#4A3348")),
        Rock(5, 0.46f, 0.4f, 0.4f).At(0.36f, -0.16f, 0.4f).In(Paint.Lined("#4A3348")),
        Rock(8, 0.42f, 0.4f, 0.4f).At(-0.3f, -0.4f, 0.26f).In(Paint.Lined("#4A3348")),
        Rock(6, 0.4f, 0.4f, 0.4f).At(0.4f, 0.5f, 0).In(Paint.Lined("#4A3348")),
        Cone(0.14f, 0.5f, 5).At(0.06f, 0.86f, 0.1f).In(Paint.SunLight),
    };

    /// <summary>
    /// The four contacts on a side sit at -0.24, -0.08, 0.08 and 0.24, evenly around the middle.
    /// Both returns a sequence for each of them, hence SelectMany and not Select.
    /// </summary>
    public static readonly Model Circuitry = new("Circuitry")
    {
        Box(1.4f, 1.4f, 0.16f, 0.2f).In(Paint.Lined("#1E9E6A")),
        Box(0.64f, 0.64f, 0.2f).At(0, 0, 0.12f).In(Paint.Frame),
        Box(0.32f, 0.32f, 0.1f).At(0, 0, 0.24f).In(energy),
        Enumerable.Range(0, 4).SelectMany(i => Both(Box(0.26f, 0.08f, 0.06f).At(0.46f, -0.24f + i * 0.16f, 0.1f).In(Paint.FineGold))),
        Both(Cylinder(0.12f, 0.3f).At(0.5f, 0.5f, 0.2f).Turned(90, 0, 0).In(copper)),
        Box(0.8f, 0.1f, 0.08f).At(0, -0.52f, 0.1f).In(Paint.FineGold),
    };

    public static readonly Model StarCore = new("Star Core")
    {
        Sphere(0.5f, 12).In(Paint.SunLight),
        Ring(0.86f, 0.12f, 0.84f, 20).Turned(20, 0, 18).In(Paint.FineGold),
        Ring(1, 0.1f, 0.88f, 20).Turned(80, 0, 30).In(silver),
    };

    /// <summary>
    /// The rift badges carry a bolt and the season badges below a star; the metal pairs are the
    /// same in both rows and again in the chests, so a changed pair should be changed in all three.
    /// </summary>
    public static readonly Model GoldRiftBadge = Badge(Paint.FineGold, Paint.Brass, ItemShapes.Bolt),
        SilverRiftBadge = Badge(silver, oldSilver, ItemShapes.Bolt),
        BronzeRiftBadge = Badge(copper, oldCopper, ItemShapes.Bolt), CobaltRiftBadge = Badge(Paint.Blue, oldCobalt, ItemShapes.Bolt),
        JadeRiftBadge = Badge(Paint.Green, oldJade, ItemShapes.Bolt), SteelRiftBadge = Badge(Paint.Steel, Paint.Frame, ItemShapes.Bolt);
    public static readonly Model GoldSeasonBadge = Badge(Paint.FineGold, Paint.Brass, star), SilverSeasonBadge = Badge(silver, oldSilver, star),
        BronzeSeasonBadge = Badge(copper, oldCopper, star), CobaltSeasonBadge = Badge(Paint.Blue, oldCobalt, star),
        JadeSeasonBadge = Badge(Paint.Green, oldJade, star), SteelSeasonBadge = Badge(Paint.Steel, Paint.Frame, star);

    public static readonly Model GoldChest = Chest(Paint.FineGold, Paint.Brass), SilverChest = Chest(silver, oldSilver), BronzeChest = Chest(copper, oldCopper),
        CobaltChest = Chest(Paint.Blue, oldCobalt), JadeChest = Chest(Paint.Green, oldJade), SteelChest = Chest(Paint.Steel, Paint.Frame);

    /// <summary>
    /// The last argument is the number of teeth. They climb from y = -1.12 in steps of 0.18, so the
    /// sixth is at -0.22; an eighth would already be level with the glowing ring at 0.14. Odd ones
    /// are 0.14 wider and shifted by half of that, which keeps the inner ends in line inside the
    /// stem.
    /// </summary>
    public static readonly Model BrassKey = Key("#D9A23A", "#FFE08A", 1), IronKey = Key("#77819C", "#FF8A5C", 2), SilverKey = Key("#D5DEF2", "#9FEBFF", 3);
    public static readonly Model CobaltKey = Key("#2F5BFF", "#5CE1FF", 4), ObsidianKey = Key("#3A2A5C", "#C05CFF", 5),
        SunsteelKey = Key("#FF9A2B", "#FFE14D", 6),
        KeylessKey = Key("#F4F1FF", "#FF4D9D", 0);

    /// <summary>
    /// Counts of 3, 6 and 9 fill one, two and three whole rows of Heap, so a dearer offer looks
    /// deeper and not just fuller.
    /// </summary>
    public static readonly Model CoinPouch = Pouch(Coin, 1), CoinChest = Filled(Coin, 3), CoinWagon = Filled(Coin, 6), CoinVault = Filled(Coin, 9),
        CoinBank = Bank();
    public static readonly Model GemHandful = Pouch(Gem, 1), GemPurse = Pouch(Gem, 3), GemCasket = Filled(Gem, 3), GemHoard = Filled(Gem, 6),
        DragonsShare = Filled(Gem, 9);
    /// <summary>
    /// SparkCell is the same model as Energy under a second name. The step of 1.1 replaces the
    /// default 2.1 of Together, as a cell is much slimmer than the bots below.
    /// </summary>
    public static readonly Model SparkCell = Energy, StormCell = Together(Energy, 3, 1.1f), StarCell = Together(Energy, 6, 1.1f);
    /// <summary>
    /// These counts leave the second row short: the fourth metal stands alone in the middle, and
    /// crystals four and five stand 0.45 to either side of it.
    /// </summary>
    public static readonly Model ProspectorsCrate = Filled(Metal, 4), GeodeCrate = Filled(Amythite, 5);
    /// <summary>
    /// Three make rows of one and two, ten make rows of one to four. Other counts work too, but
    /// leave the last row open on one side.
    /// </summary>
    public static readonly Model ThreeBluebells = Together(LootBots.Bluebell, 3),
        ThreeMagpies = Together(LootBots.Magpie, 3), ThreeGoldies = Together(LootBots.OldGoldie, 3), TenGoldies = Together(LootBots.OldGoldie, 10);
    public static readonly Model LeftAtHome = Parcel("#2F7BFF", "#EDF1FC"), RiftwalkersTrunk = Parcel("#7A3BD9", "#FFC23A"),
        TheWholeShelf = Parcel("#F0405A", "#FFC23A");

    /// <summary>
    /// The inner card is 0.2 smaller in width and height but 0.04 thicker, so it covers the gold on
    /// both faces and leaves a rim of 0.1.
    /// </summary>
    public static readonly Model SeasonPass = new("Season Pass")
    {
        Box(1.8f, 1.1f, 0.12f, 0.3f).In(Paint.FineGold),
        Box(1.6f, 0.9f, 0.16f, 0.3f).In(Paint.Lined("#5B2BD9")),
        Of(star, 0.2f, 0.4f, 0.4f).At(-0.42f, 0, 0.06f).Turned(0, 90, 0).In(Paint.SunLight),
        Enumerable.Range(0, 3).Select(i => Box(0.5f, 0.08f, 0.2f).At(0.46f, 0.2f - i * 0.2f, 0.02f).In(silver)),
    };

    /// <summary>
    /// All four crystals start at y = -0.5 and differ in lean, size and surface, so they spread
    /// from one root. The first argument colours the upright and the glowing crystal, the second
    /// the other two.
    /// </summary>
    static Model Cluster(string color, string shade) => new("Crystals")
    {
        Of(crystal, 1.1f, 1.3f, 1.1f).At(0, -0.5f, 0).In(Paint.Lined(color) with { Rim = Color.White.WithAlpha(0.9f) }),
        Of(crystal, 0.9f, 1, 0.9f).At(0.26f, -0.5f, 0.1f).Turned(0, 0, -32).In(Paint.Lined(shade)),
        Of(crystal, 0.8f, 0.9f, 0.8f).At(-0.26f, -0.5f, 0.06f).Turned(0, 0, 34).In(Paint.Light(color)),
        Of(crystal, 0.7f, 0.7f, 0.7f).At(0, -0.5f, 0.26f).Turned(36, 0, 0).In(Paint.Lined(shade)),
    };

    /// <summary>
    /// The shade disc is narrower than the metal one but longer, 0.28 against 0.22, so it shows as
    /// an inlay on both faces. A sign is a thin mesh whose first size is its thickness; the turn of
    /// 90 about y makes its flat side face z.
    /// </summary>
    static Model Badge(Surface metal, Surface shade, Mesh sign) => new("Badge")
    {
        Both(Box(0.34f, 0.8f, 0.1f, 0.2f).At(0.24f, 0.86f, -0.06f).Turned(0, 0, -16).In(Paint.Red)),
        Cylinder(0.78f, 0.22f, 1, 0.3f, 8).Turned(90, 0, 0).In(metal),
        Cylinder(0.58f, 0.28f, 1, 0.1f, 8).Turned(90, 0, 0).In(shade),
        Of(sign, 0.4f, 0.7f, 0.7f).At(0, 0, 0.1f).Turned(0, 90, 0).In(metal),
    };

    /// <summary>
    /// The lid is a whole cylinder laid along x at the height of the body's top, with its lower
    /// half hidden in the body. The metal bands are 0.1 taller and deeper than the body, so they
    /// stand out by 0.05.
    /// </summary>
    static Model Chest(Surface metal, Surface shade) => new("Chest")
    {
        Box(1.7f, 0.8f, 1.1f, 0.12f).At(0, 0, 0).In(Paint.Lined("#6B3FA8")),
        Cylinder(0.56f, 1.7f, 1, 0.08f, 12).At(0, 0.42f, 0).Turned(0, 0, 90).In(Paint.Lined("#7E4CC4")),
        Both(Box(0.24f, 0.9f, 1.2f).At(0.6f, 0, 0).In(metal), Ring(0.62f, 0.24f, 0.84f, 12).At(0.6f, 0.42f, 0).Turned(0, 0, 90).In(metal)),
        Box(1.8f, 0.14f, 1.2f).At(0, 0.4f, 0).In(shade),
        Cylinder(0.24f, 0.2f, sides: 8).At(0, 0.36f, 0.6f).Turned(90, 0, 0).In(metal),
        Cylinder(0.1f, 0.24f, sides: 6).At(0, 0.36f, 0.62f).Turned(90, 0, 0).In(Paint.Dark),
    };

    /// <summary>The teeth count the operation that it opens; one without teeth opens them all.</summary>
    static Model Key(string color, string light, int teeth) => new("Key")
    {
        Ring(0.5f, 0.22f, 0.6f, 12).At(0, 0.7f, 0).Turned(90, 0, 0).In(Paint.Lined(color)),
        Sphere(0.24f, 10).At(0, 0.7f, 0).In(Paint.Light(light)),
        Cylinder(0.12f, 1.5f, sides: 8).At(0, -0.46f, 0).In(Paint.Lined(color)),
        Ring(0.2f, 0.12f, 0.5f, 10).At(0, 0.14f, 0).In(Paint.Light(light)),
        Enumerable.Range(0, teeth)
            .Select(i => Box(0.22f + (i % 2) * 0.14f, 0.12f, 0.16f).At(0.18f + (i % 2) * 0.07f, -1.12f + i * 0.18f, 0).In(Paint.Lined(color))),
    };

    /// <summary>
    /// Heap gets a scale of 0.5 and a step of 0.4 to fit the narrow neck. With a count of 3 the
    /// things stand at x = -0.4, 0 and 0.4.
    /// </summary>
    static Model Pouch(Model thing, int count) => new("Pouch")
    {
        Sphere(0.86f, 12).At(0, -0.2f, 0).In(cloth),
        Cylinder(0.5f, 0.5f, 1.3f, 0.2f).At(0, 0.66f, 0).In(cloth),
        Ring(0.56f, 0.16f, 0.7f).At(0, 0.5f, 0).In(Paint.Red),
        Heap(thing, count, 0.9f, 0.5f, 0.4f),
    };

    static Model Filled(Model thing, int count) => new("Crate")
    {
        Box(2.4f, 1, 1.5f, 0.1f).At(0, -0.3f, 0).In(Paint.Lined("#A9703F")),
        Both(Box(0.3f, 1.1f, 1.6f).At(0.9f, -0.3f, 0).In(Paint.Lined("#7A4A2C"))),
        Box(2.5f, 0.16f, 1.6f).At(0, 0.18f, 0).In(Paint.Lined("#7A4A2C")),
        Heap(thing, count, 0.5f, 0.66f, 0.9f),
    };

    /// <summary>Copies of a thing that stand like skittles.</summary>
    static Model Together(Model thing, int count, float step = 2.1f) => new("Several") { Enumerable.Range(0, count).SelectMany(i => Skittle(thing, i, step)) };

    /// <summary>
    /// Places one copy in a triangle that starts with a single one in front and grows by one in
    /// each row behind it.
    /// </summary>
    static IEnumerable<Part> Skittle(Model thing, int index, float step)
    {
        var row = 0;
        // Takes whole rows off the index until the rest fits into the current one. Index 4 becomes
        // 3 after row 0 and 1 after row 1, so it ends as place 1 of row 2, the middle of three.
        for (; index > row; row++) index -= row + 1;
        // Half the row number centres the row, and has to be a float to keep the half steps of odd
        // rows. The factor 0.86 is close to half the root of 3, so neighbours in different rows
        // are about as far apart as those side by side.
        var offset = new Vector3((index - row / 2f) * step, 0, -row * 0.86f * step);
        return Flat(thing, offset);
    }

    /// <summary>A house of columns whose roof no longer closes.</summary>
    static Model Bank() => new("Bank")
    {
        Box(3, 0.3f, 2, 0.1f).At(0, -0.95f, 0).In(silver),
        Box(2.6f, 0.24f, 1.7f, 0.1f).At(0, -0.7f, 0).In(oldSilver),
        Box(1.7f, 1.2f, 1.2f).At(0, 0, -0.1f).In(Paint.Lined("#5B2BD9")),
        Both(Cylinder(0.16f, 1.2f, sides: 10).At(0.4f, 0, 0.66f).In(silver), Cylinder(0.16f, 1.2f, sides: 10).At(1.1f, 0, 0.66f).In(silver),
            Cylinder(0.16f, 1.2f, sides: 10).At(1.1f, 0, -0.5f).In(silver)),
        Box(2.8f, 0.26f, 1.8f, 0.1f).At(0, 0.72f, 0).In(oldSilver),
        Heap(Coin, 9, 1.3f, 0.8f, 0.8f),
        Of(ItemShapes.Crescent, 0.1f, 0.4f, 0.4f).At(0, 0, 0.52f).Turned(0, 90, 0).In(Paint.SunLight),
    };

    /// <summary>
    /// The ribbon is one box through the whole parcel. It is 0.06 deeper than the lid and its top
    /// is at 0.80 against the lid's 0.75, so it shows all around; a larger lid would swallow it.
    /// </summary>
    static Model Parcel(string color, string ribbon) => new("Parcel")
    {
        Box(1.7f, 1.2f, 1.5f, 0.08f).In(Paint.Lined(color)),
        Box(1.84f, 0.3f, 1.64f, 0.1f).At(0, 0.6f, 0).In(Paint.Lined(color)),
        Box(0.36f, 1.56f, 1.7f).At(0, 0.02f, 0).In(Paint.Lined(ribbon)),
        Both(Ring(0.36f, 0.26f, 0.5f, 10).At(0.34f, 0.98f, 0).Turned(90, 0, 0).In(Paint.Lined(ribbon))),
        Of(star, 0.2f, 0.4f, 0.4f).At(0.42f, 0.1f, 0.78f).Turned(0, 90, 0).In(Paint.SunLight),
    };

    /// <summary>Copies of a thing side by side and behind each other.</summary>
    static IEnumerable<Part> Heap(Model thing, int count, float y, float scale, float step)
    {
        for (var i = 0; i < count; i++)
        {
            // Three to a row, so items 0 to 2 are row 0.
            var row = i / 3;
            // The last row may hold fewer than three, and is centred by its own width. For a count
            // of 5, row 1 is 2 wide and its items land at -0.5 and 0.5 steps.
            var wide = Math.Min(3, count - row * 3);
            // Every second item is raised by 0.1 against a too even look. Row 0 is drawn forward
            // to 0.3 steps and the rows behind stand at -0.6 and -1.2.
            var offset = new Vector3((i % 3 - (wide - 1) / 2f) * step, y + (i % 2) * 0.1f, (row == 0 ? 0.3f : -row * 0.6f) * step);
            // Position and size are scaled together, or the parts of a copy would drift apart or
            // sink into each other. The offset is added after that, so y and step are measured in
            // the container and not in the thing.
            foreach (var part in Flat(thing, Vector3.Zero)) yield return part with { Position = part.Position * scale + offset, Size = part.Size * scale };
        }
    }

    /// <summary>
    /// Turns a tree of models into plain parts in the space of the outermost one, as only parts can
    /// be scaled and moved with a simple copy. Of a nested model just its position is carried over.
    /// The result is lazy, and the source stays as it was.
    /// </summary>
    static IEnumerable<Part> Flat(Model model, Vector3 offset)
    {
        // The model's own position joins the offset here, so each level down receives the sum of
        // all positions above it.
        var at = offset + model.Position;
        return model.Parts.Select(part => part with { Position = part.Position + at }).Concat(model.Models.SelectMany(below => Flat(below, at)));
    }

    /// <summary>A thin sickle with sharp ends, for the edge of a ball.</summary>
    static (float, float)[] Halo() => [.. Bow(0, 1, 115), .. Bow(-0.13f, 0.95f, 107.8f).Reverse().Skip(1).SkipLast(1)];

    /// <summary>A part of a circle, so many degrees to both sides.</summary>
    static IEnumerable<(float, float)> Bow(float middle, float radius, float reach) => Enumerable.Range(-12, 25).Select(i =>
    {
        // The 25 steps run from -12 to 12, so i / 12f goes from -1 to 1 and the angle from -reach
        // to reach. With whole numbers the division would give only -1, 0 and 1. Middle shifts the
        // circle along the first coordinate.
        var (sin, cos) = MathF.SinCos(i / 12f * reach * MathF.PI / 180);
        return (middle + cos * radius, sin * radius);
    });

    /// <summary>
    /// Ten corners, 36 degrees apart, alternate between tip and notch, which gives five tips.
    /// </summary>
    static (float, float)[] Star() =>
    [
        .. Enumerable.Range(0, 10).Select(i =>
        {
            // Sine comes first in the pair, so corner 0 is (0, 1) and the star stands with one tip
            // straight up. Corner 1 is a notch at about (0.28, 0.39).
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            var radius = i % 2 == 0 ? 1 : 0.48f;
            return (sin * radius, cos * radius);
        }),
    ];
}
