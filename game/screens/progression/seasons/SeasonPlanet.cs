/*
 * Gives each season a planet as a model, a picture and a light colour, all drawn from one table of
 * looks. Make turns each look into a model of globe, continents, moons and perhaps a ring, and the
 * pictures are taken from those models. Number maps a season to its place in the table, so the
 * three lookups always agree.
 */
using static Corvane.Engine.Shapes;

/// <summary>Each season stands under a planet of its own. After the last one the first comes round again.</summary>
static class SeasonPlanet
{
    const float Radius = 3;

    public static readonly Icon Sign = new Icon().Disc(12, 12, 6.4f).Line(1.8f, 1.6f, 16.6f, 5, 16.2f).Line(1.8f, 19, 7.8f, 22.4f, 7.4f)
        .Bow(12, 12, 10.6f, 1.8f, 150, 60).CutDisc(9.6f, 9.8f, 1.6f).CutDisc(14, 14, 1.1f);

    /// <summary>
    /// Static fields are set in the order they are written: models reads looks, and pictures reads
    /// models, so this order must stay. A new entry here needs no other change, but it shifts which
    /// planet later seasons get.
    /// </summary>
    static readonly (string Sea, string Land, string Light, int Moons, bool HasRing)[] looks =
    [
        ("#2FB7C9", "#7BE3A8", "#00FFFD", 1, false), ("#E07AA8", "#FFD9B8", "#FF9FD0", 0, true), ("#7FC4F0", "#EAF8FF", "#7FE3FF", 2, false),
        ("#4A3348", "#FF7A26", "#FF9F43", 1, false),
        ("#7A4DFF", "#B46BFF", "#C9A2FF", 0, true), ("#E0A85A", "#A9703F", "#FFD98A", 3, false), ("#2F7BFF", "#4CC46A", "#8FC2FF", 1, true),
        ("#3F3A86", "#FF4D9D", "#FF8FC4", 2, false),
    ];

    static readonly Model[] models = [.. looks.Select(Make)];
    static readonly ModelImage[] pictures = [.. models.Select(model => ModelImage.Of(model))];

    public static Model ModelOf(int season) => models[Number(season)];
    public static Image PictureOf(int season) => pictures[Number(season)];
    public static Color ColorOf(int season) => Color.Hex(looks[Number(season)].Light);

    /// <summary>
    /// Seasons count from 1 and the table from 0. With eight looks, season 1 gives 0, season 8
    /// gives 7 and season 9 gives 0 again; 0 and below are held at the first.
    /// </summary>
    static int Number(int season) => Math.Max(0, season - 1) % looks.Length;

    /// <summary>
    /// Each further moon is smaller, higher and farther out: the first has size 0.42 at 1.42 radii,
    /// the second 0.34 at 1.56, the third 0.26 at 1.7. A fifth would have 0.1, and a sixth nearly
    /// nothing.
    /// </summary>
    static Model Make((string Sea, string Land, string Light, int Moons, bool HasRing) look, int number)
    {
        var land = Paint.Lined(look.Land);
        var planet = new Model("Planet")
        {
            new Model("Globe") { Sphere(Radius, 20).In(Paint.Lined(look.Sea)), Enumerable.Range(0, 15).Select(i => Continent(i, number).In(land)) },
            new Model("Moons") { Enumerable.Range(0, look.Moons)
                .Select(i => Rock(i + 5, 0.42f - 0.08f * i, 0.42f - 0.08f * i, 0.42f - 0.08f * i).In(Paint.Shade)
                with { Position = Around(70 + i * 130, 8 + i * 14) * (Radius * (1.42f + 0.14f * i)) }) },
        };
        return look.HasRing ? new Model("Season") { planet, Ring(Radius * 1.75f, 0.1f, 0.78f, 40).Turned(16, 0, 20).In(Paint.Lined(look.Light)) } : planet;
    }

    /// <summary>The places of a sunflower's seeds lie evenly on a ball.</summary>
    static Part Continent(int index, int number)
    {
        // The remainder runs from 0 to 6, so sizes lie between 0.75 and 1.45. Index 1 on the first
        // planet gives 5, and thus about 1.33. Nothing is random, so a season looks the same each
        // time.
        var size = 0.75f + 0.7f * ((index * 5 + number * 3) % 7) / 6;
        // Each continent turns 137.5 degrees on from the last and climbs 10, from -70 at index 0
        // to 70 at index 14. Its centre lies 0.72 of its size below the surface, so only the top
        // stands out of the sea.
        return Rock(index + number * 11, size, size * 0.8f, size)
            with { Position = Around(index * 137.5f + number * 40, -70 + index * 10) * (Radius - size * 0.72f) };
    }

    /// <summary>
    /// Both angles are in degrees, with height measured from the equator: 0 keeps the bare
    /// direction of yaw, and 90 points straight up.
    /// </summary>
    static Vector3 Around(float yaw, float height)
    {
        var (sin, cos) = MathF.SinCos(height * MathF.PI / 180);
        return Turn.Direction(yaw) * cos + Vector3.UnitY * sin;
    }
}
