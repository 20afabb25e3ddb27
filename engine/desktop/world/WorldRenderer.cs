using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Draws the lit world. The game's world is left-handed and so are its matrices; they are used as they are, and since the picture's
/// own space is left-handed too, all that remains of the difference is which side of a triangle is culled.
/// </summary>
public sealed class WorldRenderer : IDisposable
{
    const int CullFront = 0;
    const int CullBack = 1;

    readonly MeshBatches meshes = new();
    readonly ShaderProgram meshShader = new("mesh.vert", "mesh.frag");

    /// <summary>Draws a list into the whole of the window.</summary>
    public void Draw(DrawList list, View view, Atmosphere air)
    {
        Rlgl.DrawRenderBatchActive();
        meshes.Fill(list, view);
        Clear(air.Sky);
        DrawWorld(view, air);
        Restore();
    }

    public void Dispose()
    {
        meshes.Dispose();
        meshShader.Dispose();
    }

    void DrawWorld(View view, Atmosphere air)
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(CullFront);
        Rlgl.DisableColorBlend();
        meshShader.Use();
        meshShader.Set("toClip", view.ToView * view.ToClip);
        meshShader.Set("eye", view.Position);
        meshShader.Set("toSun", -Vector3.Normalize(air.Sun));
        meshShader.SetLight("sunLight", air.SunLight);
        meshShader.SetLight("ambient", air.Ambient);
        meshShader.SetLight("fog", air.Fog);
        meshShader.Set("fogRange", new Vector2(air.FogStart, air.FogEnd));
        meshes.DrawSolid();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthMask();
        meshes.DrawSeeThrough();
        Rlgl.EnableDepthMask();
    }

    static void Clear(Color color)
    {
        Rlgl.ClearColor(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));
        Rlgl.ClearScreenBuffers();
    }

    static byte ToByte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

    /// <summary>Leaves everything as the window library's own drawing expects it.</summary>
    static void Restore()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.SetCullFace(CullBack);
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableTexture();
    }
}
