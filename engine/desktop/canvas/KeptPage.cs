using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>What the window shows while the canvas covers the world: a picture that is kept, and painted again only where something has changed.</summary>
sealed class KeptPage(CanvasRenderer canvas) : IDisposable
{
    readonly CanvasChanges changes = new();
    RenderTarget? picture;
    bool isStale;

    /// <summary>Over how much of the window things were on their way when it was last drawn. A model that moves in its place does not count.</summary>
    public float PartInMotion { get; private set; }

    /// <summary>The window has shown something else since.</summary>
    public void Forget() => isStale = true;

    public void Draw(int width, int height)
    {
        var output = PictureInUse.Leave();
        canvas.Prepare(width, height, isForFile: false);
        changes.Follow(App.Canvas.Painter);
        PartInMotion = changes.Area / (width * height);
        canvas.NoteNewModels(changes);
        if (isStale || picture is null || picture.Width != width || picture.Height != height) Begin(width, height);
        picture!.Use();
        foreach (var part in changes.Parts) Paint(part);
        changes.Clear();
        output.Return();
        Raylib.DrawTextureRec(picture.Texture, new Rectangle(0, 0, width, -height), Vector2.Zero, Raylib_cs.Color.White);
    }

    public void Dispose() => picture?.Dispose();

    void Begin(int width, int height)
    {
        isStale = false;
        picture?.Dispose();
        picture = new RenderTarget(width, height, hasDepth: false);
        changes.Add(new Rect(0, 0, width, height));
    }

    void Paint(Rect part)
    {
        var size = new Vector2(picture!.Width, picture.Height);
        // Smooth edges reach into the next pixel.
        var start = Vector2.Clamp(Floor(part.Start) - Vector2.One, Vector2.Zero, size);
        var end = Vector2.Clamp(Floor(part.End) + 2 * Vector2.One, Vector2.Zero, size);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)start.X, (int)(size.Y - end.Y), (int)(end.X - start.X), (int)(end.Y - start.Y));
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        canvas.Paint();
        Rlgl.DisableScissorTest();
    }

    static Vector2 Floor(Vector2 point) => new(MathF.Floor(point.X), MathF.Floor(point.Y));
}
