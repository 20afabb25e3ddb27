using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Paints a list into whatever picture is in use: solid things, their outlines, what one sees through, sprites and ribbons.
/// The game's world is left-handed and so are its matrices; they are used as they are, and since the picture's own space is left-handed too,
/// all that remains of the difference to the window library is which side of a triangle is culled.
/// </summary>
sealed class ScenePainter : IDisposable
{
    const int CullFront = 0;
    const int CullBack = 1;

    /// <summary>In points of the picture.</summary>
    const float ThinnestLine = 1.5f;

    /// <summary>The figure's outlines stand out before it by no more than this.</summary>
    const float Slack = 0.15f;

    readonly SpriteBatch sprites = new();
    readonly RibbonBatch ribbons = new();

    Color? shownThrough;

    public MeshBatches Meshes { get; } = new();

    public void Fill(DrawList list, View view, Atmosphere air)
    {
        shownThrough = list.ShownThrough;
        Meshes.Fill(list, view, air.Sun);
        sprites.Fill(list.Sprites, view);
        ribbons.Fill(list, view);
    }

    public static void PrepareSolid()
    {
        Rlgl.DisableScissorTest();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(CullFront);
        Rlgl.DisableColorBlend();
    }

    public void Paint(View view, Atmosphere air, SurfaceShaders surfaces, SunShadow? shadow)
    {
        var toClip = view.ToView * view.ToClip;
        // The sky gives off no light, and behind a model there is nothing.
        Clear(air.Sky.WithAlpha(0));
        Prepare(surfaces.Plain, toClip, view, air, shadow);
        Meshes.DrawSolid();
        PaintOutlines(surfaces.Outline, toClip, view, air);
        // Most of the ground lies behind other things by now, which saves its costly look.
        foreach (var shader in surfaces.Patterned) Prepare(shader, toClip, view, air, shadow);
        Meshes.DrawPatterned(surfaces.Patterned);
        surfaces.BeginCovering();
        Rlgl.DisableDepthMask();
        surfaces.Plain.Use();
        Meshes.DrawSeeThrough();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableDepthMask();
        ribbons.DrawAreas(toClip);
        Rlgl.DisableDepthMask();
        sprites.DrawCovering(toClip);
        ribbons.DrawCovering(toClip);
        if (shownThrough is not null) PaintUnveiled(surfaces);
        surfaces.BeginLight();
        sprites.DrawLight(toClip);
        ribbons.DrawLight(toClip);
        Rlgl.EnableDepthMask();
        if (shownThrough is { } color) PaintCovered(surfaces, toClip, view.Position + view.Forward * (Meshes.NearestShown - Slack), color);
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
    }

    /// <summary>Leaves everything as the window library's own drawing expects it.</summary>
    public static void Restore()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableVertexBuffer();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(CullBack);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.ActiveTextureSlot(1);
        Rlgl.DisableTexture();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableTexture();
    }

    public void Dispose()
    {
        Meshes.Dispose();
        sprites.Dispose();
        ribbons.Dispose();
    }

    static void Prepare(ShaderProgram surface, in Matrix4x4 toClip, View view, Atmosphere air, SunShadow? shadow)
    {
        surface.Use();
        surface.Set("toClip", toClip);
        surface.Set("eye", view.Position);
        surface.Set("toSun", -Vector3.Normalize(air.Sun));
        surface.SetLight("sunLight", air.SunLight);
        surface.SetLight("ambient", air.Ambient);
        surface.SetLight("fog", air.Fog);
        surface.Set("fogRange", new Vector2(air.FogStart, air.FogEnd));
        surface.Set("time", (float)(App.Time.Now % 600));
        if (shadow is null) return;
        surface.Set("toShadow", shadow.ToShadow);
        surface.SetTexture("shadowMap", 0, shadow.Texture);
    }

    void PaintOutlines(ShaderProgram outline, in Matrix4x4 toClip, View view, Atmosphere air)
    {
        outline.Use();
        outline.Set("toClip", toClip);
        outline.SetLight("fog", air.Fog);
        outline.Set("fogRange", new Vector2(air.FogStart, air.FogEnd));
        outline.Set("thinnest", ThinnestLine * 2 * MathF.Tan(view.FieldOfView * MathF.PI / 360) / view.ScreenSize.Y);
        Rlgl.SetCullFace(CullBack);
        Meshes.DrawOutlined();
        Rlgl.SetCullFace(CullFront);
    }

    /// <summary>Paints the figure once more, so that no smoke hides it. Only light lies over it.</summary>
    void PaintUnveiled(SurfaceShaders surfaces)
    {
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        surfaces.Plain.Use();
        Meshes.DrawShownThrough(isHull: false);
        surfaces.Outline.Use();
        Rlgl.SetCullFace(CullBack);
        Meshes.DrawShownThrough(isHull: true);
        Rlgl.SetCullFace(CullFront);
        Rlgl.DisableBackfaceCulling();
    }

    /// <summary>Paints the covered part of a figure flat, over whatever lies before its nearest point.</summary>
    void PaintCovered(SurfaceShaders surfaces, in Matrix4x4 toClip, Vector3 nearest, Color color)
    {
        if (!DepthTest.TryBeginCovered()) return;
        var plane = Vector4.Transform(nearest, toClip);
        surfaces.BeginCovering();
        surfaces.Silhouette.Use();
        surfaces.Silhouette.Set("toClip", toClip);
        surfaces.Silhouette.Set("depth", plane.Z / plane.W * 0.5f + 0.5f);
        surfaces.Silhouette.Set("color", color);
        Rlgl.EnableBackfaceCulling();
        Meshes.DrawShownThrough(isHull: true);
        Rlgl.DisableBackfaceCulling();
        DepthTest.EndCovered();
    }

    static void Clear(Color color)
    {
        Rlgl.ClearColor(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));
        Rlgl.ClearScreenBuffers();
    }

    static byte ToByte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
