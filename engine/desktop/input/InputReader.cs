using System.Diagnostics;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Hands what the player does with keyboard and mouse to the touches. A touch screen arrives here as the mouse, which is how the window library reports it.
/// </summary>
static class InputReader
{
    static readonly Key[] keys = Enum.GetValues<Key>()[1..];
    static bool hadFocus = true;
    static long actedAt;

    /// <summary>How long the player has neither pressed nor moved anything.</summary>
    public static TimeSpan SinceLast => Stopwatch.GetElapsedTime(actedAt);

    /// <summary>Reads what happened since the last frame.</summary>
    public static void Read()
    {
        var hasFocus = (bool)Raylib.IsWindowFocused();
        if (hadFocus && !hasFocus) App.Touches.LiftAll();
        hadFocus = hasFocus;
        App.Canvas.ScreenSize = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        ReadMouse(App.Touches.Keys);
        ReadKeys(App.Touches.Keys);
        if (Raylib.GetMouseDelta() != default || Raylib.GetMouseWheelMove() != 0 || IsAnyDown()) actedAt = Stopwatch.GetTimestamp();
    }

    static bool IsAnyDown()
    {
        foreach (var key in keys)
            if (App.Touches.Keys.IsHeld(key)) return true;
        return Raylib.IsMouseButtonDown(MouseButton.Left);
    }

    static void ReadMouse(Keys input)
    {
        input.MoveMouse(Raylib.GetMousePosition() * App.Canvas.ScreenSize / new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) input.PressMouse();
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) input.LiftMouse();
        if (ShortClick.Happened())
        {
            input.PressMouse();
            input.LiftMouse();
        }
        if (Raylib.GetMouseWheelMove() is var steps and not 0) input.TurnWheel(steps);
    }

    static void ReadKeys(Keys input)
    {
        // AltGr, which makes characters, counts as Control and Alt on some systems.
        var isCommand = (IsDown(Key.Control) || Raylib.IsKeyDown(KeyboardKey.LeftSuper)) && !Raylib.IsKeyDown(KeyboardKey.RightAlt);
        // A key tapped between two frames is up again by now; only the queue still knows of it.
        for (var code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            // Keys and characters come in two queues. Taken together they are in the order of typing, so that Enter ends a line after its last letter.
            if (code < (int)KeyboardKey.Escape && !isCommand) TypeNext(input);
            var key = KeyOf((KeyboardKey)code);
            isCommand |= key == Key.Control;
            if (isCommand && key == Key.A && App.Canvas.Focus is { } field) field.SelectAll();
            else if (isCommand && key == Key.V) input.Type(Raylib.GetClipboardText_() ?? "");
            else if (code == (int)KeyboardKey.F11) App.Display.IsFullScreen = !App.Display.IsFullScreen;
            else input.Press(key);
        }
        while (TypeNext(input)) { }
        foreach (var key in keys)
        {
            // Held down, a key goes on moving and erasing, but ends one line.
            if (App.Canvas.Focus is not null && key != Key.Enter && Raylib.IsKeyPressedRepeat((KeyboardKey)key)) input.Press(key);
            if (input.IsHeld(key) && !IsDown(key)) input.Lift(key);
        }
    }

    static bool TypeNext(Keys input)
    {
        var character = Raylib.GetCharPressed();
        if (character != 0) input.Type(char.ConvertFromUtf32(character));
        return character != 0;
    }

    static bool IsDown(Key key) =>
        Raylib.IsKeyDown((KeyboardKey)key) || key == Key.Shift && Raylib.IsKeyDown(KeyboardKey.RightShift) || key == Key.Control
            && Raylib.IsKeyDown(KeyboardKey.RightControl);

    static Key KeyOf(KeyboardKey code) => code switch
    {
        KeyboardKey.RightShift => Key.Shift,
        KeyboardKey.RightControl => Key.Control,
        KeyboardKey.KpEnter => Key.Enter,
        _ => (Key)code,
    };
}
