/*
 * Holds the two surfaces of frozen things and builds a lump from them: nine cones around a rock,
 * sized and turned by their index alone, so the same radius gives the same lump.
 */
using static Corvane.Engine.Shapes;

/// <summary>What frozen things are made of.</summary>
static class Ice
{
    /// <summary>
    /// Has to stand above Crystal and Core: static fields are set in the order of the text, and
    /// both read it for their Glow.
    /// </summary>
    public static readonly Color Light = Color.Hex("#7FE3FF");
    public static readonly Surface Crystal = new(Color.Hex("#BFF1FF")) { Glow = Light.Times(0.35f), Rim = Color.White, Outline = Color.Hex("#2E7FC8"),
        OutlineWidth = 0.05f };
    public static readonly Surface Core = new(Color.Hex("#4FB4F0")) { Glow = Light.Times(0.25f), Rim = Color.White, Outline = Color.Hex("#1F5FA8"),
        OutlineWidth = 0.05f };

    /// <summary>A lump of crystals that points every way.</summary>
    public static IEnumerable<Part> Lump(float radius) =>
        Enumerable.Range(0, 9).Select(i => Cone(radius * 0.42f, radius * (1.5f + i % 3 * 0.25f), 5).Turned(i * 71 % 130 - 65, i * 137, i * 53 % 120 - 60)
            .In(i % 3 == 0 ? Core : Crystal))
            .Prepend(Rock(4, radius * 1.5f, radius * 1.5f, radius * 1.5f).In(Core));
}
