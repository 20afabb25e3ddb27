using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>The window: runs the frames of the program until it is closed.</summary>
public static class Window
{
    static readonly DrawList list = new();

    public static WorldRenderer World { get; private set; } = null!;
    public static CanvasRenderer Canvas { get; private set; } = null!;

    /// <summary>Opens the window. A hidden one serves to make pictures.</summary>
    public static void Open(int width, int height, string title, bool isHidden = false)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(isHidden ? ConfigFlags.HiddenWindow : ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        World = new WorldRenderer();
        Canvas = new CanvasRenderer(World);
    }

    public static void Run()
    {
        App.Drawing = Draw;
        SoundCard.Open();
        while (!Raylib.WindowShouldClose())
        {
            InputReader.Read();
            App.RunFrame(Raylib.GetFrameTime());
        }
        App.Quit();
        SoundCard.Close();
        Close();
    }

    public static void Close()
    {
        Canvas.Dispose();
        World.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>Shows a list in the window, without the rest of the program.</summary>
    public static void Show(DrawList shown, View view)
    {
        Raylib.BeginDrawing();
        view.ScreenSize = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        World.Draw(shown, view, App.Atmosphere);
        Raylib.EndDrawing();
    }

    static void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        World.BeginFrame();
        if (App.Cameras.IsOn) DrawWorld();
        Canvas.Draw(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Raylib.EndDrawing();
    }

    static void DrawWorld()
    {
        var view = App.Cameras.Main;
        view.ScreenSize = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        list.Clear();
        App.Visuals.Gather(list, view);
        World.Draw(list, view, App.Atmosphere);
    }
}
