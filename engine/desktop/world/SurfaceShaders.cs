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

    public void BeginBlending()
    {
        Rlgl.EnableColorBlend();
        if (keepsOpacity) Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        else
        {
            // What covers hides the light behind it and gives off none; what covers half, as light does, gives off some.
            Rlgl.SetBlendFactorsSeparate(Rlgl.ONE, Rlgl.ONE_MINUS_SRC_ALPHA, Rlgl.ONE_MINUS_SRC_ALPHA, Rlgl.ONE_MINUS_SRC_ALPHA, Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
            Rlgl.SetBlendMode(BlendMode.CustomSeparate);
        }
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
