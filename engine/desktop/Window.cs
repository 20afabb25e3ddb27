using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>The window: runs the frames of the program until it is closed.</summary>
public static class Window
{
    public static void Run(int width, int height, string title)
    {
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        App.Drawing = Draw;
        while (!Raylib.WindowShouldClose()) App.RunFrame(Raylib.GetFrameTime());
        App.Quit();
        Raylib.CloseWindow();
    }

    static void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.EndDrawing();
    }
}
