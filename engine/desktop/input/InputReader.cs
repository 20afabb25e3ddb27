using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>Hands what the player does with keyboard and mouse to the touches. A touch screen arrives here as the mouse, which is how the window library reports it.</summary>
static class InputReader
{
    static readonly Key[] keys = Enum.GetValues<Key>()[1..];
    static bool hadFocus = true;

    /// <summary>Reads what happened since the last frame.</summary>
    public static void Read()
    {
        var hasFocus = (bool)Raylib.IsWindowFocused();
        if (hadFocus && !hasFocus) App.Touches.LiftAll();
        hadFocus = hasFocus;
        ReadMouse(App.Touches.Keys);
        ReadKeys(App.Touches.Keys);
    }

    static void ReadMouse(Keys input)
    {
        input.MoveMouse(Raylib.GetMousePosition() * new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) / new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) input.PressMouse();
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) input.LiftMouse();
        if (Raylib.GetMouseWheelMove() is var steps and not 0) input.TurnWheel(steps);
    }

    static void ReadKeys(Keys input)
    {
        foreach (var key in keys)
        {
            var code = (KeyboardKey)key;
            if (Raylib.IsKeyPressed(code) || App.Canvas.Focus is not null && Raylib.IsKeyPressedRepeat(code)) input.Press(key);
            if (Raylib.IsKeyReleased(code)) input.Lift(key);
        }
        for (var character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed()) input.Type(char.ConvertFromUtf32(character));
        if (App.Canvas.Focus is not null && Raylib.IsKeyDown(KeyboardKey.LeftControl) && Raylib.IsKeyPressed(KeyboardKey.V)) input.Type(Raylib.GetClipboardText_());
    }
}
