/*
 * Builds the models of breakable props, chests and the trap from simple shapes, once, when the
 * class is first used. Crates come from Case and plants from Plant, while barrel, chest, present
 * and trap are written out part by part. Most have a matching model of pieces, made by Pieces or
 * Leaves from the same surfaces so that the colours carry over. A whole starts at height 0 but its
 * pieces lie around the origin, so the pieces must be put at the middle of the whole, 1.3 up for a
 * crate of 2.6.
 */
using static Corvane.Engine.Shapes;

/// <summary>What can be broken, whole and in pieces. The whole stands on the ground; the pieces lie about the middle, from where they fly apart.</summary>
static class PropLooks
{
    /// <summary>
    /// The barrel's hoops and yellow band sit at fixed heights, 0.46, 1.3 and 2.14, that fit a
    /// height of 2.6. Another BarrelHeight means moving them too.
    /// </summary>
    const float CaseSize = 2.6f, BarrelHeight = 2.6f;

    /// <summary>
    /// Surfaces and the star mesh must stay above the models, which read them while static fields
    /// are set in written order.
    /// </summary>
    static readonly Surface wine = Paint.Lined("#A8324E");
    static readonly Surface iceLight = Paint.Light("#9FEBFF");
    /// <summary>
    /// In pairs, flower and leaf, which a plant and its pieces share.
    /// </summary>
    static readonly Surface ember = Paint.Lined("#E8502E"), emberLeaf = Paint.Lined("#8C2F3A"), ice = Paint.Lined("#BFEFFF"), iceLeaf = Paint.Lined("#4C9FD1"),
        pod = Paint.Lined("#FF5A6E"), podLeaf = Paint.Lined("#5B2F6E");

    static readonly Mesh star = Meshes.Slab(0.06f, Star());

    public static readonly Model Crate = Case("Crate", CaseSize, Paint.Teal, Paint.Faint(Paint.CyanLight),
        Sign(Cylinder(0.72f, 0.12f, sides: 16).In(Paint.Gold), Cylinder(0.34f, 0.18f, sides: 4).In(Paint.Faint(Paint.SunLight))));
    public static readonly Model CratePieces = Pieces(CaseSize, Paint.Teal, Paint.Faint(Paint.CyanLight));

    /// <summary>The cross says that what is in it does one good.</summary>
    public static readonly Model ItemCrate = Case("Item Crate", CaseSize, Paint.Shell, Paint.Faint(Paint.GreenLight),
        Sign(Box(1.3f, 0.12f, 0.42f, 0.2f).In(Paint.Green), Box(0.42f, 0.12f, 1.3f, 0.2f).In(Paint.Green)));

    public static readonly Model ItemCratePieces = Pieces(CaseSize, Paint.Shell, Paint.Faint(Paint.GreenLight));

    /// <summary>
    /// Signs don't grow with the case, only their height does. The star is squeezed to 0.2 along X,
    /// and the quarter turn about Z makes that axis upright, so it lies flat on top.
    /// </summary>
    public static readonly Model BonusCrate =
        Case("Bonus Crate", CaseSize * 1.3f, Paint.Violet, Paint.SunLight, Sign(Of(star, 0.2f, 1, 1).Turned(0, 0, 90).In(Paint.Gold)));
    /// <summary>
    /// Size factor and surfaces repeat those of the whole; change them in both.
    /// </summary>
    public static readonly Model BonusCratePieces = Pieces(CaseSize * 1.3f, Paint.Violet, Paint.SunLight);

    public static readonly Model ExperienceCrate =
        Case("Experience Crate", CaseSize * 1.2f, Paint.Blue, Paint.GreenLight, Sign(Sphere(0.5f, 10).In(Paint.GreenLight)));
    public static readonly Model ExperienceCratePieces = Pieces(CaseSize * 1.2f, Paint.Blue, Paint.GreenLight);

    /// <summary>A present whose "Lid" opens.</summary>
    public static readonly Model DailyCrate = new("Daily Crate")
    {
        Box(3, 2.1f, 3, 0.08f).At(0, 1.05f, 0).In(Paint.Blue),
        Box(0.7f, 2.1f, 3.1f, 0.06f).At(0, 1.05f, 0).In(Paint.Gold),
        Box(3.1f, 2.1f, 0.7f, 0.06f).At(0, 1.05f, 0).In(Paint.Gold),
        Box(2.7f, 0.1f, 2.7f).At(0, 2.08f, 0).In(Paint.SunLight),
        new Model("Lid", 0, 2, -1.65f)
        {
            Box(3.3f, 0.6f, 3.3f, 0.12f).At(0, 0.3f, 1.65f).In(Paint.Blue),
            Box(0.7f, 0.72f, 3.4f, 0.06f).At(0, 0.36f, 1.65f).In(Paint.Gold),
            Box(3.4f, 0.72f, 0.7f, 0.06f).At(0, 0.36f, 1.65f).In(Paint.Gold),
            Ring(0.62f, 0.4f, 0.5f, 10).At(0.56f, 1, 1.65f).Turned(90, 0, -24).In(Paint.Gold),
            Ring(0.62f, 0.4f, 0.5f, 10).At(-0.56f, 1, 1.65f).Turned(90, 0, 24).In(Paint.Gold),
            Sphere(0.3f, 8).At(0, 0.9f, 1.65f).In(Paint.SunLight),
        },
    };

    /// <summary>
    /// Pieces knows only cubes, so the width of the present, 3, stands for its height as well.
    /// </summary>
    public static readonly Model DailyCratePieces = Pieces(3, Paint.Blue, Paint.SunLight);

    /// <summary>A chest whose "Lid" opens.</summary>
    public static readonly Model Chest = new("Loot Box")
    {
        Box(3.2f, 1.5f, 2.2f, 0.1f).At(0, 0.75f, 0).In(wine),
        Box(0.44f, 1.6f, 2.36f, 0.1f).At(-1.1f, 0.78f, 0).In(Paint.Gold),
        Box(0.44f, 1.6f, 2.36f, 0.1f).At(1.1f, 0.78f, 0).In(Paint.Gold),
        Box(2.9f, 0.1f, 1.9f, 0).At(0, 1.5f, 0).In(Paint.SunLight),
        new Model("Lid", 0, 1.56f, -1.05f)
        {
            Cylinder(1.06f, 3.2f, soft: 0.08f, sides: 16).At(0, 0.06f, 1.05f).Turned(0, 0, 90).In(wine),
            Cylinder(1.16f, 0.44f, soft: 0.08f, sides: 16).At(-1.1f, 0.06f, 1.05f).Turned(0, 0, 90).In(Paint.Gold),
            Cylinder(1.16f, 0.44f, soft: 0.08f, sides: 16).At(1.1f, 0.06f, 1.05f).Turned(0, 0, 90).In(Paint.Gold),
            Box(3.3f, 0.24f, 2.36f, 0.1f).At(0, 0.02f, 1.05f).In(Paint.Gold),
            Cylinder(0.44f, 0.3f, sides: 8).At(0, 0.1f, 2.2f).Turned(90, 0, 0).In(Paint.Gold),
            Sphere(0.2f, 8).At(0, 0.1f, 2.38f).In(Paint.SunLight),
        },
    };

    /// <summary>
    /// The six dark marks stand 60 degrees apart at radius 1.02, each turned by its own angle to
    /// face outwards. Mark 1 is at x 0.88, z 0.51.
    /// </summary>
    public static readonly Model Barrel = new("Explosive Barrel")
    {
        Cylinder(1, BarrelHeight, soft: 0.1f).At(0, BarrelHeight / 2, 0).In(Paint.Red),
        Ring(1.1f, 0.24f, 0.8f, 12).At(0, 0.46f, 0).In(Paint.Frame),
        Ring(1.1f, 0.24f, 0.8f, 12).At(0, 2.14f, 0).In(Paint.Frame),
        Ring(1.05f, 0.7f, 0.8f, 12).At(0, 1.3f, 0).In(Paint.Yellow),
        Enumerable.Range(0, 6).Select(i => Box(0.3f, 0.74f, 0.1f, 0.1f).At(MathF.Sin(i * MathF.PI / 3) * 1.02f, 1.3f, MathF.Cos(i * MathF.PI / 3) * 1.02f)
            .Turned(0, i * 60, 0).In(Paint.Dark)),
        Cylinder(0.8f, 0.1f).At(0, BarrelHeight + 0.02f, 0).In(Paint.Dark),
        Cylinder(0.46f, 0.2f, sides: 8).At(0, BarrelHeight + 0.08f, 0).In(Paint.OrangeLight),
    };

    /// <summary>
    /// Even staves are 1.5 tall around -0.3, odd ones 1 tall around 0.4, which gives a ragged edge.
    /// Staves 0, 3 and 6 are yellow.
    /// </summary>
    public static readonly Model BarrelPieces = new("Pieces")
    {
        Enumerable.Range(0, 8).Select(i => Box(0.74f, i % 2 == 0 ? 1.5f : 1, 0.14f, 0.1f)
            .At(MathF.Sin(i * MathF.PI / 4), i % 2 * 0.7f - 0.3f, MathF.Cos(i * MathF.PI / 4)).Turned(0, i * 45, 0).In(i % 3 == 0 ? Paint.Yellow : Paint.Red)),
        Ring(1.1f, 0.24f, 0.8f, 12).At(0, 0.8f, 0).In(Paint.Frame),
        Ring(1.1f, 0.24f, 0.8f, 12).At(0, -0.8f, 0).In(Paint.Frame),
        Cylinder(0.8f, 0.12f).At(0, 1.3f, 0).In(Paint.Dark),
    };

    /// <summary>Swollen pods that are about to burst.</summary>
    public static readonly Model ExplodePlant = Plant("Bursting Plant", podLeaf,
        Sphere(0.95f, 12).At(0, 1.9f, 0).In(pod), Ring(0.98f, 0.16f, 0.84f, 14).At(0, 1.9f, 0).Turned(20, 0, 0).In(Paint.OrangeLight),
        Cone(0.2f, 0.7f, 6).At(0, 3, 0).In(podLeaf), Sphere(0.46f, 10).At(1, 1, 0.5f).In(pod), Sphere(0.4f, 10).At(-0.8f, 0.9f, -0.7f).In(pod));

    /// <summary>Petals like flames around a glowing heart.</summary>
    public static readonly Model FirePlant = Plant("Fire Plant", emberLeaf, Petals(ember, 7, 0.42f, 2, 26), Petals(Paint.Orange, 5, 0.36f, 2.4f, 12),
        [Sphere(0.5f, 10).At(0, 2, 0).In(Paint.OrangeLight)]);

    /// <summary>A flower of ice.</summary>
    public static readonly Model FreezePlant = Plant("Freeze Plant", iceLeaf, Petals(ice, 6, 0.34f, 2.1f, 48), Petals(ice, 5, 0.3f, 2.5f, 18),
        [Sphere(0.44f, 6).At(0, 2, 0).In(iceLight)]);

    public static readonly Model ExplodePlantPieces = Leaves(podLeaf, pod), FirePlantPieces = Leaves(emberLeaf, ember),
        FreezePlantPieces = Leaves(iceLeaf, ice);

    /// <summary>A grate in the ground with something hot below.</summary>
    public static readonly Model Trap = new("Trigger Trap")
    {
        Cylinder(2.4f, 0.24f, 0.94f, sides: 8).At(0, 0.12f, 0).In(Paint.Frame),
        Cylinder(1.9f, 0.1f, sides: 8).At(0, 0.24f, 0).In(Paint.OrangeLight),
        Enumerable.Range(-2, 5).Select(i => Box(0.34f, 0.18f, 3.7f - MathF.Abs(i) * 0.5f, 0.2f).At(i * 0.72f, 0.28f, 0).In(Paint.Steel)),
        Ring(2.2f, 0.3f, 0.86f, 8).At(0, 0.2f, 0).In(Paint.Yellow),
    };

    /// <summary>A box with a frame, three panels that stand out of it, and a band of light all around.</summary>
    static Model Case(string name, float size, Surface panel, Surface light, Part[]? signs = null)
    {
        // Each panel box runs through the whole case and shows on two opposite sides, so three
        // make six panels. The widths must keep their order, or faces coincide or sink in: for
        // size 2.6 the frame is 2.6, panels 2.73, lights 2.808.
        var (middle, wide, out1, out2) = (size / 2, size * 0.74f, size * 1.05f, size * 1.08f);
        // Signs are drawn around the origin and lifted here, as copies, to 1.04 of the size: 2.704
        // for 2.6, just above the top panel at 2.665. Without signs a third band of light runs
        // over the top.
        return new Model(name)
        {
            Box(size, size, size, 0.08f).At(0, middle, 0).In(Paint.Frame),
            Box(out1, wide, wide, 0.04f).At(0, middle, 0).In(panel),
            Box(wide, out1, wide, 0.04f).At(0, middle, 0).In(panel),
            Box(wide, wide, out1, 0.04f).At(0, middle, 0).In(panel),
            Box(out2, size * 0.1f, size * 0.36f, 0.2f).At(0, middle, 0).In(light),
            Box(size * 0.36f, size * 0.1f, out2, 0.2f).At(0, middle, 0).In(light),
            signs?.Select(sign => sign with { Position = sign.Position + new Vector3(0, size * 1.04f, 0) })
                ?? [Box(size * 0.36f, out2, size * 0.1f, 0.2f).At(0, middle, 0).In(light)],
        };
    }

    /// <summary>
    /// Lets a call list its parts bare, which Case can't offer, as its signs are optional.
    /// </summary>
    static Part[] Sign(params Part[] parts) => parts;

    /// <summary>
    /// Makes 24 parts around the origin: two planks for each of six sides, four bits of light and
    /// eight corners.
    /// </summary>
    static Model Pieces(float size, Surface panel, Surface light)
    {
        var model = new Model("Pieces");
        for (var side = 0; side < 6; side++)
        {
            // Every part is laid out as if on the top side, at height half, and then swung to its
            // place. Sides 0 to 3 are the walls, 4 is the top, 5 the bottom.
            var (turn, half) = (side < 4 ? Turn.Euler(90, side * 90, 0) : Turn.Euler(side == 4 ? 0 : 180, 0, 0), size / 2);
            // The two planks sit at 0.19 of the size to either side and are 0.36 wide, which
            // leaves a narrow crack. Their length is 0.5, 0.62 or 0.74 of the size by side, so the
            // break looks uneven.
            for (var part = -1; part <= 1; part += 2)
                model.Add(Place(Box(size * 0.36f, size * 0.09f, size * (0.5f + side % 3 * 0.12f), 0.1f).In(panel), new Vector3(part * size * 0.19f, half, 0),
                    turn));
            // Walls only, because the band of light in Case runs around the walls when there is a
            // sign on top.
            if (side < 4) model.Add(Place(Box(size * 0.3f, size * 0.08f, size * 0.1f, 0.2f).In(light), new Vector3(0, half * 1.05f, 0), turn));
        }
        // The three bits of corner choose the side on X, Y and Z, 0.4 of the size from the middle.
        // Corner 5 is binary 101: with size 2.6 it lies at 1.04, -1.04, 1.04 and is 0.5 of the
        // size, 1.3, long.
        for (var corner = 0; corner < 8; corner++)
            model.Add(Box(size * 0.22f, size * 0.22f, size * (0.22f + corner % 3 * 0.14f)).At((corner & 1) * size * 0.8f - size * 0.4f,
                (corner >> 1 & 1) * size * 0.8f - size * 0.4f, (corner >> 2) * size * 0.8f - size * 0.4f).In(Paint.Frame));
        return model;
    }

    /// <summary>
    /// Turns the position along with the part, which swings it around the origin. A position or
    /// rotation the part already had is overwritten.
    /// </summary>
    static Part Place(Part part, Vector3 position, Quaternion turn) => part with { Position = Vector3.Transform(position, turn), Rotation = turn };

    static Model Plant(string name, Surface leaf, params ReadOnlySpan<Part[]> flower)
    {
        // The stem reaches from the ground to 1.8, so flowers are placed at about that height by
        // the callers.
        var plant = new Model(name) { Rock(5, 0.9f, 0.4f, 0.9f).At(0, 0.12f, 0).In(Paint.Stone), Cylinder(0.16f, 1.8f, 0.6f, 0, 6).At(0, 0.9f, 0).In(leaf) };
        // Steps of 61 degrees instead of 60, and tilts of 52 and 68 in turn, keep the leaves from
        // looking regular.
        for (var i = 0; i < 6; i++) plant.Add(Of(Scenery.Blade, 0.4f, 1.9f, 0.12f).At(0, 0.2f, 0).Turned(52 + i % 2 * 16, i * 61, 0).In(leaf));
        foreach (var parts in flower) plant.Add(parts);
        return plant;
    }

    /// <summary>
    /// For flowers given as single parts. The brackets around flower choose the overload above;
    /// without them this method would call itself without end.
    /// </summary>
    static Model Plant(string name, Surface leaf, params Part[] flower) => Plant(name, leaf, [flower]);

    /// <summary>
    /// A small tilt leaves the petals upright, a large one spreads them. The division is done in
    /// floats so the circle closes: 7 petals stand 51.43 degrees apart, where whole numbers would
    /// give 51 and a wider last gap.
    /// </summary>
    static Part[] Petals(Surface surface, int count, float width, float length, float tilt) =>
        [.. Enumerable.Range(0, count).Select(i => Of(Scenery.Blade, width, length, 0.16f).At(0, 1.5f, 0).Turned(tilt, i * 360f / count, 0).In(surface))];

    /// <summary>
    /// A step of 2.4 radians, about 137.5 degrees, spreads the leaves without lining them up. Leaf
    /// 5 is 1.8 long, lies at height -0.2 and has the flower's surface.
    /// </summary>
    static Model Leaves(Surface leaf, Surface flower) => new("Pieces")
    {
        Enumerable.Range(0, 12).Select(i => Of(Scenery.Blade, 0.34f, 1 + i % 3 * 0.4f, 0.12f)
            .At(MathF.Sin(i * 2.4f) * 0.5f, i % 4 * 0.3f - 0.5f, MathF.Cos(i * 2.4f) * 0.5f).Turned(i * 40, i * 77, 0).In(i % 2 == 0 ? leaf : flower)),
    };

    /// <summary>
    /// Ten points 36 degrees apart, in turn at radius 1 and 0.45, give five tips. Point 0 is (0,
    /// 1), point 1 about (0.26, 0.36).
    /// </summary>
    static (float, float)[] Star() =>
        [.. Enumerable.Range(0, 10)
            .Select(i => (MathF.Sin(i * MathF.PI / 5) * (i % 2 == 0 ? 1 : 0.45f), MathF.Cos(i * MathF.PI / 5) * (i % 2 == 0 ? 1 : 0.45f)))];
}
