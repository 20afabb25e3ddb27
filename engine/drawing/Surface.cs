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
}
