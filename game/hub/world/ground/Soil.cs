namespace Corvane;

/// <summary>What land is made of: its top, the edge around it, and the line where it meets the water.</summary>
sealed record Soil(Surface Ground, Surface Edge, Surface Shore)
{
    /// <summary>The plates of the base, with a line of light below their edge.</summary>
    public static readonly Soil Deck = new(
        new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") },
        Paint.Frame, Glimmer("#7FDDF0", 0.25f));

    /// <summary>The darker plates where the booths and machines stand.</summary>
    public static readonly Soil Yard = Deck with { Ground = new Surface(Color.Hex("#A3B1D0")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#7C8BB3"), PatternSize = 5 } };

    /// <summary>Lines of light in the ground: bright enough to follow, too faint to dazzle.</summary>
    public static readonly Surface Line = Glimmer("#4FDFE2", 0.12f);

    public static readonly Soil Space = new(
        new Surface(Color.Hex("#3F3A86")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#B46BFF") },
        new Surface(Color.Hex("#2A2560")), Glimmer("#8E5CE8", 0.2f));

    public static readonly Soil Ice = new(
        new Surface(Color.Hex("#A4C3DC")) { Pattern = SurfacePattern.Ice, Accent = Color.Hex("#7BCDEB"), PatternSize = 14 },
        new Surface(Color.Hex("#A9D3EC")), new Surface(Color.Hex("#EAF8FF")));

    public static readonly Soil Lava = new(
        new Surface(Color.Hex("#3A333C")) { Pattern = SurfacePattern.Lava, Accent = Color.Hex("#A83A0C"), PatternSize = 15 },
        new Surface(Color.Hex("#2A2228")), Glimmer("#D8501C", 0.35f));

    static Surface Glimmer(string color, float light) => new(Color.Hex(color)) { Glow = Color.Hex(color).Times(light), Rim = Color.Clear };
}
