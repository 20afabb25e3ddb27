using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Makes small pictures of models for the interface: even light, no air, a transparent ground. They are drawn at twice the size to make their edges smooth.
/// </summary>
sealed class Studio(ScenePainter painter, FullPicture full) : IDisposable
{
    const int Fineness = 2;

    /// <summary>The way of the light as the camera sees it: over its left shoulder, whichever way it looks.</summary>
    static readonly Vector3 overShoulder = new(0.5f, -0.8f, 0.65f);

    sealed class Frame(int width, int height) : IDisposable
    {
        public readonly RenderTarget Fine = new(width * Fineness, height * Fineness, hasDepth: true);
        public RenderTarget? Result;
        public bool IsTaken = true;

        public int Width => width;
        public int Height => height;

        public void Dispose()
        {
            Fine.Dispose();
            Result?.Dispose();
        }
    }

    readonly SurfaceShaders surfaces = new(QualityLevel.Of(PictureQuality.Low), keepsOpacity: true);
    readonly ShaderProgram finish = new("picture.vert", "finish.frag", "#define SMOOTH 0");
    readonly List<Frame> frames = [];

    readonly Atmosphere light = new()
    {
        SunLight = new Color(0.86f, 0.83f, 0.78f),
        Ambient = Color.Hex("#7F89B5"),
        Sky = Color.Clear,
        FogStart = 9000,
        FogEnd = 10000,
        Vignette = Color.Clear,
    };

    /// <summary>What was lent in the last frame may be drawn over; what was not asked for any more is given back.</summary>
    public void BeginFrame()
    {
        for (var i = frames.Count - 1; i >= 0; i--)
        {
            if (frames[i].IsTaken) frames[i].IsTaken = false;
            else
            {
                frames[i].Dispose();
                frames.RemoveAt(i);
            }
        }
    }

    /// <summary>A picture that is shown once may stay as fine as it was drawn: showing it in its size makes the edges smooth as well.</summary>
    public Texture2D Draw(DrawList list, View view, int width, int height, bool staysFine)
    {
        var output = PictureInUse.Leave();
        var frame = Take(width, height);
        view.ScreenSize = new Vector2(width, height);
        painter.Fill(list, view, light);
        ScenePainter.PrepareSolid();
        frame.Fine.Use();
        light.Sun = Vector3.Transform(overShoulder, Turn.Yaw(Turn.YawOf(view.Forward)));
        painter.Paint(view, light, surfaces, shadow: null);
        if (!staysFine) Shrink(frame);
        ScenePainter.Restore();
        output.Return();
        return staysFine ? frame.Fine.Texture : frame.Result!.Texture;
    }

    public void Dispose()
    {
        foreach (var frame in frames) frame.Dispose();
        surfaces.Dispose();
        finish.Dispose();
    }

    void Shrink(Frame frame)
    {
        frame.Result ??= new RenderTarget(frame.Width, frame.Height, hasDepth: false);
        frame.Result.Use();
        finish.Use();
        finish.SetTexture("picture", 0, frame.Fine.Texture.Id);
        finish.Set("strength", 0f);
        finish.Set("tint", Color.White);
        finish.Set("vignette", Color.Clear);
        full.Draw();
    }

    Frame Take(int width, int height)
    {
        foreach (var frame in frames)
        {
            if (frame.IsTaken || frame.Width != width || frame.Height != height) continue;
            frame.IsTaken = true;
            return frame;
        }
        var made = new Frame(width, height);
        frames.Add(made);
        return made;
    }
}
