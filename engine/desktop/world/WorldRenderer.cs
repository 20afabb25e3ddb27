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
    QualityLevel? level;
    SunShadow? shadow;
    SurfaceShaders surfaces = null!;
    ShaderProgram finish = null!;
    RenderTarget? scene;
    GlowPass? glow;

    public WorldRenderer() => studio = new Studio(painter, full);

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

    /// <summary>Makes everything ready that the player's quality needs. What it draws is to be drawn over.</summary>
    public void Rehearse(View view, Atmosphere air, float fineness)
    {
        Draw(Rehearsal.Fill(view, Enum.GetValues<SurfacePattern>()), view, air, fineness);
        studio.Draw(Rehearsal.Fill(view, [SurfacePattern.None]), new View { Position = view.Position, Rotation = view.Rotation }, 63, 63, staysFine: false);
    }

    /// <summary>
    /// Draws a list on a transparent ground and returns the picture, which keeps until the next frame. Its colours carry their opacity already
    /// (<see cref="BlendMode.AlphaPremultiply"/>), and like all such pictures it stands on its head. It ends clipping.
    /// </summary>
    public Texture2D DrawStudio(DrawList list, View view, int width, int height, bool staysFine) => studio.Draw(list, view, width, height, staysFine);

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
            (surfaces, finish, shadow) = Prepare(level);
        }
        var scale = MathF.Min(MathF.Min(level.Fineness, fineness) * display.RenderScale, MathF.Max(1, WidestPicture / screen.X));
        var (width, height) = (Points(screen.X, scale), Points(screen.Y, scale));
        if (scene is not null && scene.Width == width && scene.Height == height) return;
        scene?.Dispose();
        scene = new RenderTarget(width, height, hasDepth: true);
        // The glow goes by the window's size alone, and its shaders take long to make.
        if (!level.HasGlow || glow?.Window == screen) return;
        glow?.Dispose();
        glow = new GlowPass(screen);
    }

    /// <summary>The software rasteriser makes its shaders anew for pictures whose side is a power of two, so a scaled one never is.</summary>
    static int Points(float length, float scale)
    {
        var points = Math.Max((int)(length * scale), 1);
        return scale != 1 && BitOperations.IsPow2(points) ? points + 1 : points;
    }

    static (SurfaceShaders Surfaces, ShaderProgram Finish, SunShadow? Shadow) Prepare(QualityLevel level) => (
        new SurfaceShaders(level, keepsOpacity: false),
        new ShaderProgram("picture.vert", "finish.frag", $"#define SMOOTH {(level.IsSmooth ? 1 : 0)}"),
        level.ShadowSize > 0 ? new SunShadow(level.ShadowSize) : null);

    void Release()
    {
        if (level is null) return;
        surfaces.Dispose();
        finish.Dispose();
        shadow?.Dispose();
        scene?.Dispose();
        glow?.Dispose();
        (scene, glow) = (null, null);
    }
}
