using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>Takes what gives off light out of a picture and lets it shine around, at a quarter of the size.</summary>
sealed class GlowPass(int width, int height) : IDisposable
{
    readonly ShaderProgram bright = new("picture.vert", "bright.frag");
    readonly ShaderProgram blur = new("picture.vert", "blur.frag");
    readonly RenderTarget one = new(Math.Max(width / 4, 1), Math.Max(height / 4, 1), hasDepth: false);
    readonly RenderTarget other = new(Math.Max(width / 4, 1), Math.Max(height / 4, 1), hasDepth: false);

    public Texture2D Draw(Texture2D picture, FullPicture full)
    {
        one.Use();
        bright.Use();
        bright.SetTexture("picture", 0, picture.Id);
        full.Draw();
        for (var width = 1; width <= 2; width++)
        {
            Spread(one, other, new Vector2(width, 0), full);
            Spread(other, one, new Vector2(0, width), full);
        }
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
