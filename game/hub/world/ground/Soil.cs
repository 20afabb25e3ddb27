namespace Corvane;

/// <summary>What land is made of: its top, the edge around it, and the line where it meets the water.</summary>
sealed record Soil(Surface Ground, Surface Edge, Surface Shore)
{
    /// <summary>The plates of the base, with a line of light below their edge.</summary>
    public static readonly Soil Deck = new(
        new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#98C6D4") },
        Paint.Frame, Glimmer("#9CCFDC", 0));

    /// <summary>The darker plates where the booths and machines stand.</summary>
    public static readonly Soil Yard = Deck
        with { Ground = new Surface(Color.Hex("#A3B1D0")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#7C8BB3"), PatternSize = 5 } };

    /// <summary>Lines in the ground: bright enough to follow, too quiet to be looked at.</summary>
    public static readonly Surface Line = Glimmer("#A9DCE0", 0);

    public static readonly Soil Space = new(
        new Surface(Color.Hex("#3F3A86")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#8059C4") },
        new Surface(Color.Hex("#2A2560")), Glimmer("#8E5CE8", 0.1f));

    public static readonly Soil Ice = new(
        new Surface(Color.Hex("#A4C3DC")) { Pattern = SurfacePattern.Ice, Accent = Color.Hex("#7BCDEB"), PatternSize = 14 },
        new Surface(Color.Hex("#A9D3EC")), new Surface(Color.Hex("#EAF8FF")));

    public static readonly Soil Lava = new(
        new Surface(Color.Hex("#3A333C")) { Pattern = SurfacePattern.Lava, Accent = Color.Hex("#7C2A09"), PatternSize = 15 },
        new Surface(Color.Hex("#2A2228")), Glimmer("#D8501C", 0.18f));

    static Surface Glimmer(string color, float light) => new(Color.Hex(color)) { Glow = Color.Hex(color).Times(light), Rim = Color.Clear };
}
