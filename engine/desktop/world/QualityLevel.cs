namespace Corvane.Engine.Desktop;

/// <summary>
/// What a quality level costs: the width of the shadow picture (0 is none), its softness, smooth edges, glow, and how finely the world is drawn.
/// </summary>
sealed record QualityLevel(int ShadowSize, int ShadowSoftness, bool IsSmooth, bool HasGlow, float Fineness)
{
    static readonly QualityLevel low = new(0, 0, IsSmooth: false, HasGlow: false, Fineness: 0.75f);
    static readonly QualityLevel medium = new(1024, 1, IsSmooth: true, HasGlow: true, Fineness: 1);
    static readonly QualityLevel high = new(2048, 2, IsSmooth: true, HasGlow: true, Fineness: 1.5f);

    public static QualityLevel Of(PictureQuality quality) => quality switch
    {
        PictureQuality.Low => low,
        PictureQuality.High => high,
        _ => medium,
    };
}
