namespace Corvane;

/// <summary>What land is made of: its top, the edge around it, and the line where it meets the water.</summary>
sealed record Soil(Surface Ground, Surface Edge, Surface Shore)
{
    /// <summary>The plates of the base, with a line of light below their edge.</summary>
    public static readonly Soil Deck = new(
        new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") },
        Paint.Frame, Paint.CyanLight);

    public static readonly Soil Space = new(
        new Surface(Color.Hex("#3F3A86")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#B46BFF") },
        new Surface(Color.Hex("#2A2560")), Paint.VioletLight);

    public static readonly Soil Ice = new(
        new Surface(Color.Hex("#DCEBF7")) { Pattern = SurfacePattern.Ice, Accent = Color.Hex("#7FE3FF"), PatternSize = 14 },
        new Surface(Color.Hex("#A9D3EC")), new Surface(Color.Hex("#EAF8FF")));

    public static readonly Soil Lava = new(
        new Surface(Color.Hex("#3A333C")) { Pattern = SurfacePattern.Lava, Accent = Color.Hex("#FF7A22"), PatternSize = 12 },
        new Surface(Color.Hex("#2A2228")), Paint.OrangeLight);
}
