using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// The looks of surfaces: plain ones, patterned ones, outlines. A picture either keeps its opacity, to be laid over others,
/// or is solid and tells in the opacity's place how much light each point gives off.
/// </summary>
sealed class SurfaceShaders(QualityLevel level, bool keepsOpacity) : IDisposable
{
    /// <summary>How many patterns there are.</summary>
    public const int Patterns = (int)SurfacePattern.Water;

    public ShaderProgram Plain { get; } = Load(level, keepsOpacity, "plain");

    /// <summary>One for each pattern.</summary>
    public ShaderProgram[] Patterned { get; } = Array.ConvertAll(Enum.GetValues<SurfacePattern>()[1..],
        pattern => Load(level, keepsOpacity, "patterned", $"#define {pattern.ToString().ToUpperInvariant()}\n"));

    public ShaderProgram Outline { get; } = Load(level, keepsOpacity, "outline");

    public ShaderProgram Silhouette { get; } = new("silhouette.vert", "silhouette.frag");

    /// <summary>From now on things cover what lies behind them, and the light that it gives off.</summary>
    public void BeginCovering() => Blend(Rlgl.ZERO, Rlgl.ONE_MINUS_SRC_ALPHA);

    /// <summary>From now on things add light.</summary>
    public void BeginLight() => Blend(Rlgl.ONE, Rlgl.ONE);

    void Blend(int added, int kept)
    {
        Rlgl.EnableColorBlend();
        if (keepsOpacity) (added, kept) = (Rlgl.ONE, Rlgl.ONE_MINUS_SRC_ALPHA);
        Rlgl.SetBlendFactorsSeparate(Rlgl.ONE, Rlgl.ONE_MINUS_SRC_ALPHA, added, kept, Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
    }

    public void Dispose()
    {
        Plain.Dispose();
        foreach (var shader in Patterned) shader.Dispose();
        Outline.Dispose();
        Silhouette.Dispose();
    }

    static ShaderProgram Load(QualityLevel level, bool keepsOpacity, string name, string defines = "") =>
        new($"{name}.vert", $"{name}.frag",
            $"#define SHADOWS {level.ShadowSoftness}\n#define SHADOW_SIZE {level.ShadowSize}\n{(keepsOpacity ? "#define OPACITY\n" : "")}{defines}");
}
