using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// What is painted on the deck of the base: the landing pad, a ring around it, and the ways that lead on from there, in teal between lines of light.
/// </summary>
static class Ways
{
    /// <summary>The tops of what lies on one another: far enough apart not to flicker.</summary>
    const float Floor = 0.03f, Paving = 0.08f, Line = 0.12f, Plate = 0.17f, Mark = 0.22f;

    const float Pad = 10, RingInside = 17.6f, RingOutside = 24.6f, WayWidth = 7.4f;

    /// <summary>Up to here the deck is painted all over.</summary>
    public const float Middle = 26;

    static readonly Surface paving = new(Color.Hex("#93BFC4")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#A4CFD2"), PatternSize = 4,
        Rim = Color.Clear };
    static readonly Surface plate = new(Color.Hex("#DCE4F4")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#8FA0C8"), PatternSize = 5,
        Rim = Color.Clear };
    static readonly Surface dark = new(Color.Hex("#39446F")), amber = new(Color.Hex("#FF9A3C")) { Glow = Color.Hex("#FF7A1E").Times(0.15f) },
        rust = new(Color.Hex("#C4505F")), ochre = new(Color.Hex("#D99552"));

    /// <summary>The landing pad is the one place whose ground shines.</summary>
    static readonly Surface beacon = new(Color.Hex("#4FDFE2")) { Glow = Color.Hex("#4FDFE2").Times(0.12f), Rim = Color.Clear };

    static readonly Model look = new Model("Ways")
    {
        Band(Pad + 2, RingInside, Floor).In(Soil.Deck.Ground), Band(RingOutside, Middle, Floor).In(Soil.Deck.Ground),
        Band(RingInside, RingOutside, Paving).In(paving), Band(RingInside - 0.3f, RingInside, Line).In(Soil.Line),
        Band(RingOutside, RingOutside + 0.3f, Line).In(Soil.Line),
        Enumerable.Range(0, 4).SelectMany(i => Way(i * 90, Pad + 2, RingInside - 0.5f)),
        Way(0, RingOutside, 35), Way(45, RingOutside, 49), Way(-45, RingOutside, 49), Way(135, RingOutside, 49), Way(180, RingOutside, 33),
        Way(99, RingOutside, 62),
        Way(-99, RingOutside, 62),

        Band(0, Pad, Plate).In(plate), Band(Pad, Pad + 2, Plate).In(dark), Band(Pad + 0.7f, Pad + 1.3f, Mark).In(beacon),
        Band(5.7f, 6.3f, Mark).In(amber), Band(2.2f, 2.5f, Mark).In(beacon),
        Enumerable.Range(0, 16).Select(i => Flat(0.9f, 0.45f, Mark, i * 22.5f, 8.2f).In(amber)),
        Enumerable.Range(0, 4).SelectMany(i => Corner(i * 90 + 45)),

        Around(Hub.Arena, Band(17, 17.8f, Plate)).In(rust), Around(Hub.Arena, Band(9, 9.6f, Plate)).In(rust),
        Around(Hub.Shipyard, Band(20, 20.8f, Plate)).In(ochre), Around(Hub.Shipyard, Band(15, 15.6f, Plate)).In(ochre),
    }.Merge();

    public static SceneObject Build() => new("Ways", new Figure(look) { CastsShadow = false });

    /// <summary>A flat ring from one radius to another, which shows nothing but its top.</summary>
    static Part Band(float inside, float outside, float top, int sides = 56) => Of(Meshes.Lathe(sides, (outside, top - 0.1f), (outside, top), (inside, top)));

    static Part Around(Vector3 middle, Part band) => band.At(middle.X, middle.Y, middle.Z);

    static Part Flat(float width, float length, float top, float yaw, float distance, float aside = 0) =>
        (Box(width, 0.1f, length, 0)
            with { Position = Turn.Direction(yaw) * distance + Turn.Direction(yaw + 90) * aside + new Vector3(0, top - 0.05f, 0) }).Turned(0, yaw, 0);

    /// <summary>Leads from one distance to another.</summary>
    static Part[] Way(float yaw, float from, float to)
    {
        var (middle, length) = ((from + to) / 2, to - from);
        return [Flat(WayWidth, length, Paving, yaw, middle).In(paving), Flat(0.3f, length, Line, yaw, middle, WayWidth / 2).In(Soil.Line),
            Flat(0.3f, length, Line, yaw, middle, -WayWidth / 2).In(Soil.Line)];
    }

    static Part[] Corner(float yaw) =>
    [
        Flat(0.4f, 1.5f, Mark, yaw, 4.3f, 0.44f).Turned(0, yaw - 40, 0).In(amber), Flat(0.4f, 1.5f, Mark, yaw, 4.3f, -0.44f).Turned(0, yaw + 40, 0).In(amber),
    ];
}
