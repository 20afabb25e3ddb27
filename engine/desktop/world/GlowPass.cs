using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Takes what gives off light out of a picture and lets it shine around. It is an eighth of the window, however finely the picture is drawn, so that light
/// reaches equally far.
/// </summary>
sealed class GlowPass(Vector2 window) : IDisposable
{
    const int Part = 8;

    /// <summary>How far one blur reaches, against the points of its own picture.</summary>
    const float Reach = 1.1f;

    readonly ShaderProgram bright = new("picture.vert", "bright.frag");
    readonly ShaderProgram blur = new("picture.vert", "blur.frag");
    readonly RenderTarget one = new(Math.Max((int)window.X / Part, 1), Math.Max((int)window.Y / Part, 1), hasDepth: false);
    readonly RenderTarget other = new(Math.Max((int)window.X / Part, 1), Math.Max((int)window.Y / Part, 1), hasDepth: false);

    public Vector2 Window => window;

    public Texture2D Draw(Texture2D picture, FullPicture full)
    {
        one.Use();
        bright.Use();
        bright.SetTexture("picture", 0, picture.Id);
        bright.Set("point", Vector2.One / new Vector2(one.Width, one.Height));
        full.Draw();
        Spread(one, other, new Vector2(Reach, 0), full);
        Spread(other, one, new Vector2(0, Reach), full);
        return one.Texture;
    }

    public void Dispose()
    {
        bright.Dispose();
        blur.Dispose();
        one.Dispose();
        other.Dispose();
    }

    void Spread(RenderTarget from, RenderTarget to, Vector2 texels, FullPicture full)
    {
        to.Use();
        blur.Use();
        blur.SetTexture("picture", 0, from.Texture.Id);
        blur.Set("way", texels / new Vector2(from.Width, from.Height));
        full.Draw();
    }
}
