using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Draws the lit world into the window, and models under a studio's light into pictures of their own. It follows the quality that the player chose.
/// </summary>
public sealed class WorldRenderer : IDisposable
{
    const float GlowStrength = 0.9f;
    const int WidestPicture = 3840;

    readonly ScenePainter painter = new();
    readonly FullPicture full = new();
    readonly Studio studio;
    QualityLevel level = QualityLevel.Of(PictureQuality.Medium);
    SunShadow? shadow;
    SurfaceShaders surfaces;
    ShaderProgram finish;
    RenderTarget? scene;
    GlowPass? glow;

    public WorldRenderer()
    {
        studio = new Studio(painter, full);
        (surfaces, finish, shadow) = Prepare();
    }

    /// <summary>Draws a list over the whole of the picture in use, which is as large as the view's screen, and no finer than is said.</summary>
    public void Draw(DrawList list, View view, Atmosphere air, float fineness = float.PositiveInfinity)
    {
        var output = PictureInUse.Leave();
        Follow(App.Display, view.ScreenSize, fineness);
        painter.Fill(list, view, air);
        ScenePainter.PrepareSolid();
        shadow?.Draw(painter.Meshes, view, air.Sun);
        scene!.Use();
        painter.Paint(view, air, surfaces, shadow);
        var shine = glow?.Draw(scene.Texture, full);

        output.Return();
        finish.Use();
        finish.SetTexture("picture", 0, scene.Texture.Id);
        if (shine is { } texture) finish.SetTexture("bloom", 1, texture.Id);
        finish.Set("strength", shine is null ? 0 : GlowStrength);
        finish.Set("tint", air.Tint);
        finish.Set("vignette", air.Edge);
        full.Draw();
        ScenePainter.Restore();
    }

    /// <summary>
    /// Draws a list on a transparent ground and returns the picture, which keeps until the next frame. Its colours carry their opacity already
    /// (<see cref="BlendMode.AlphaPremultiply"/>), and like all such pictures it stands on its head. It ends clipping.
    /// </summary>
    public Texture2D DrawStudio(DrawList list, View view, int width, int height) => studio.Draw(list, view, width, height);

    /// <summary>How finely a quality draws the world, against the window.</summary>
    internal static float Finest(PictureQuality quality) => QualityLevel.Of(quality).Fineness;

    internal void BeginFrame() => studio.BeginFrame();

    public void Dispose()
    {
        Release();
        studio.Dispose();
        full.Dispose();
        painter.Dispose();
    }

    void Follow(Display display, Vector2 screen, float fineness)
    {
        var wanted = QualityLevel.Of(display.Quality);
        if (wanted != level)
        {
            Release();
            level = wanted;
            (surfaces, finish, shadow) = Prepare();
        }
        var scale = MathF.Min(MathF.Min(level.Fineness, fineness) * display.RenderScale, MathF.Max(1, WidestPicture / screen.X));
        var (width, height) = (Math.Max((int)(screen.X * scale), 1), Math.Max((int)(screen.Y * scale), 1));
        if (scene is not null && scene.Width == width && scene.Height == height) return;
        scene?.Dispose();
        glow?.Dispose();
        scene = new RenderTarget(width, height, hasDepth: true);
        glow = level.HasGlow ? new GlowPass((int)screen.X, (int)screen.Y) : null;
    }

    (SurfaceShaders Surfaces, ShaderProgram Finish, SunShadow? Shadow) Prepare() => (
        new SurfaceShaders(level, keepsOpacity: false),
        new ShaderProgram("picture.vert", "finish.frag", $"#define SMOOTH {(level.IsSmooth ? 1 : 0)}"),
        level.ShadowSize > 0 ? new SunShadow(level.ShadowSize) : null);

    void Release()
    {
        surfaces.Dispose();
        finish.Dispose();
        shadow?.Dispose();
        scene?.Dispose();
        glow?.Dispose();
        (scene, glow) = (null, null);
    }
}
