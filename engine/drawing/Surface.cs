namespace Corvane.Engine;

/// <summary>How a part looks: plain data of its own, so that changing one object never changes another.</summary>
public record struct Surface(Color Color)
{
    /// <summary>Light that the part gives off by itself; above 1 it blooms.</summary>
    public Color Glow { get; set; } = Color.Clear;

    /// <summary>The coloured light along the edge; its opacity is its strength.</summary>
    public Color Rim { get; set; } = Color.White.WithAlpha(0.25f);

    public Color Outline { get; set; } = Color.Black;

    /// <summary>In world units; 0 draws no outline.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>Drawn onto whatever faces up or sideways, in world units, so that neighbours join without a seam.</summary>
    public SurfacePattern Pattern { get; set; }

    /// <summary>The width of one tile of the pattern.</summary>
    public float PatternSize { get; set; } = 8;

    /// <summary>The second colour of the pattern: its lines, its cracks, its light.</summary>
    public Color Accent { get; set; } = Color.Black;
}
