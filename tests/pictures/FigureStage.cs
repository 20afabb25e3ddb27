using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>
/// A plain floor for looking at figures side by side: they stand in rows from x = 0 to the right and from z = 0 to the front, with words at their feet.
/// </summary>
static class FigureStage
{
    const float Slope = 38;
    const int Width = 1600;
    const int Height = 1000;

    public static Picture Draw(float width, float depth, IEnumerable<(string Text, Vector3 Position)> words, float margin = 14)
    {
        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(300), new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#A9B6D3") },
            castsShadow: false);
        var view = new View { Rotation = Turn.Euler(Slope, 0, 0), FieldOfView = 20, Far = 600, ScreenSize = new Vector2(Width, Height) };
        var high = MathF.Max((depth * 0.62f + 9) * 1.1f, (width + margin) * 1.1f * Height / Width);
        view.Position = new Vector3(width / 2, 1.5f, -depth / 2) - view.Forward * high / 2 / MathF.Tan(view.FieldOfView * MathF.PI / 360);
        App.Visuals.Gather(list, view);

        var picture = new Picture(Width, Height);
        picture.Draw(list, view, new Atmosphere { FogStart = 500, FogEnd = 600 });
        foreach (var (text, position) in words)
        {
            var pixel = view.ToScreen(position - new Vector3(0, 0, 2.4f));
            picture.Write(text, (int)pixel.X - text.Length * 5, (int)pixel.Y);
        }
        return picture;
    }

    /// <summary>What stands around the middle of the world on a plain ground, as far away as in the game.</summary>
    public static Picture Look(Color ground, float distance)
    {
        var view = new View { Rotation = Turn.Euler(48, 45, 0) };
        view.Position = new Vector3(0, 2, 0) - view.Forward * distance;
        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(200), new Surface(ground), castsShadow: false);
        App.Visuals.Gather(list, view);
        var picture = new Picture(1280, 720);
        picture.Draw(list, view, new Atmosphere());
        return picture;
    }
}
