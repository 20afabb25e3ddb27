using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>A picture made for a file: the world as a view shows it, and plain words on top. The window must be open; it may be hidden.</summary>
public sealed class Picture : IDisposable
{
    readonly RenderTexture2D target;

    public Picture(int width, int height)
    {
        target = Raylib.LoadRenderTexture(width, height);
        Raylib.BeginTextureMode(target);
        Raylib.ClearBackground(new Raylib_cs.Color(14, 19, 38, 255));
        Raylib.EndTextureMode();
    }

    int Width => target.Texture.Width;
    int Height => target.Texture.Height;

    /// <summary>Fills the picture with the world.</summary>
    public void Draw(DrawList list, View view, Atmosphere air)
    {
        view.ScreenSize = new Vector2(Width, Height);
        Raylib.BeginTextureMode(target);
        Window.World.Draw(list, view, air);
        Raylib.EndTextureMode();
    }

    /// <summary>Draws the elements of the canvas over what is there.</summary>
    public void DrawCanvas()
    {
        Raylib.BeginTextureMode(target);
        Window.Canvas.Draw(Width, Height, isForFile: true);
        Raylib.EndTextureMode();
    }

    public void Write(string text, int x, int y, int size = 20)
    {
        Raylib.BeginTextureMode(target);
        Raylib.DrawText(text, x, y, size, Raylib_cs.Color.White);
        Raylib.EndTextureMode();
    }

    /// <summary>Writes the file while the next picture is drawn. A picture of a single colour shows nothing, and that is an error.</summary>
    public Task Save(string file)
    {
        var image = Raylib.LoadImageFromTexture(target.Texture);
        Raylib.ImageFlipVertical(ref image);
        return Task.Run(() => Save(image, file));
    }

    internal static unsafe void Save(Raylib_cs.Image image, string file)
    {
        try
        {
            Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8);
            var bytes = new ReadOnlySpan<byte>(image.Data, image.Width * image.Height * 3);
            if (bytes[3..].SequenceEqual(bytes[..^3])) throw new InvalidOperationException($"{file} would be empty");
            PngFile.Write(file, bytes, image.Width, image.Height);
        }
        finally { Raylib.UnloadImage(image); }
    }

    public void Dispose() => Raylib.UnloadRenderTexture(target);
}
