using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// The looks of surfaces: plain ones, patterned ones, outlines. A picture either keeps its opacity, to be laid over others,
/// or is solid and tells in the opacity's place how much light each point gives off.
/// </summary>
sealed class SurfaceShaders(int shadowSoftness, bool keepsOpacity) : IDisposable
{
    public ShaderProgram Plain { get; } = Load(shadowSoftness, keepsOpacity, "mesh", "");
    public ShaderProgram Patterned { get; } = Load(shadowSoftness, keepsOpacity, "mesh", "#define PATTERN\n");
    public ShaderProgram Outline { get; } = Load(shadowSoftness, keepsOpacity, "outline", "");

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
        Patterned.Dispose();
        Outline.Dispose();
    }

    static ShaderProgram Load(int shadowSoftness, bool keepsOpacity, string name, string defines) =>
        new($"{name}.vert", $"{name}.frag", $"#define SHADOWS {shadowSoftness}\n{(keepsOpacity ? "#define OPACITY\n" : "")}{defines}");
}
