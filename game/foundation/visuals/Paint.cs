/*
 * Holds the shared palette as ready-made surfaces, built once from hex colours by three recipes.
 * Lined gives an outline and a rim, Light a dim body with a strong glow, and Plain the bare
 * colour. Models such as those in Scenery take the fields directly, so a change to a recipe
 * reaches each surface made with it.
 */
namespace Corvane;

/// <summary>The surfaces that machines and places are made of: few strong colours, and light where there is life in them.</summary>
static class Paint
{
    /// <summary>
    /// Must stay above the surfaces: static fields are set in the order they are written, and Lined
    /// reads this one. Further down, they would get an outline of the default colour.
    /// </summary>
    static readonly Color ink = Color.Hex("#10152E");

    public static readonly Surface Shell = Lined("#EDF1FC");
    public static readonly Surface Shade = Lined("#9DA9CB");
    public static readonly Surface Frame = Lined("#2B3358");
    public static readonly Surface Dark = Lined("#171C38");
    public static readonly Surface Steel = Lined("#6C7AA6");
    public static readonly Surface Orange = Lined("#FF8A2B");
    public static readonly Surface Red = Lined("#F0405A");
    public static readonly Surface Blue = Lined("#2F7BFF");
    public static readonly Surface Teal = Lined("#13B8B0");
    public static readonly Surface Violet = Lined("#7A4DFF");
    public static readonly Surface Yellow = Lined("#FFC93C");
    public static readonly Surface Green = Lined("#4CC46A");

    /// <summary>
    /// Times 0.25 and 1.15 split one colour in two: a full channel of 1 becomes 0.25 in the body
    /// and 1.15 in the glow. Faint halves only the glow, to 0.575.
    /// </summary>
    public static readonly Surface CyanLight = Light("#00FFFD");
    public static readonly Surface OrangeLight = Light("#FF7A33");
    public static readonly Surface RedLight = Light("#FF3355");
    public static readonly Surface VioletLight = Light("#B46BFF");
    public static readonly Surface GreenLight = Light("#7CFF6B");
    public static readonly Surface SunLight = Light("#FFC64A");

    public static readonly Surface Gold = Lined("#FFC23A");
    /// <summary>
    /// The copy differs from Gold in its rim alone and keeps the outline; Gold itself is not
    /// changed.
    /// </summary>
    public static readonly Surface FineGold = Gold with { Rim = Color.Hex("#FFF6C2").WithAlpha(0.9f) };
    public static readonly Surface Brass = Lined("#C98322");
    public static readonly Surface Wood = Lined("#A9703F");
    public static readonly Surface Paper = Lined("#FFF3DC");
    public static readonly Surface Glass = Lined("#BFE9FF") with { Rim = Color.White.WithAlpha(0.9f) };

    public static readonly Surface Stone = Plain("#8E9BBD");
    public static readonly Surface PaleStone = Plain("#B9C4DE");
    public static readonly Surface Leaf = Plain("#2FBF8F");
    public static readonly Surface YoungLeaf = Plain("#7BE3A8");

    /// <summary>A solid surface with an outline.</summary>
    public static Surface Lined(string color) => new(Color.Hex(color)) { Outline = ink, OutlineWidth = 0.06f, Rim = Color.Hex("#9FE8FF").WithAlpha(0.4f) };

    /// <summary>A lamp, or whatever else shines by itself.</summary>
    public static Surface Light(string color) => new(Color.Hex(color).Times(0.25f)) { Glow = Color.Hex(color).Times(1.15f) };

    /// <summary>The same light where it is only scenery: nothing there may outshine what is dangerous.</summary>
    public static Surface Faint(Surface light) => light with { Glow = light.Glow.Times(0.5f) };

    /// <summary>
    /// Sets neither outline nor rim, which keeps stones and leaves quieter than the lined surfaces.
    /// </summary>
    static Surface Plain(string color) => new(Color.Hex(color));
}
