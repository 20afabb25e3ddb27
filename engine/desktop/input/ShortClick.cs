using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Finds the click that begins and ends between two pictures. The window library tells only whether the mouse button is down when it is asked,
/// but every press and lift also ends the gesture that it believes to be under way: so it is made to believe in one that no mouse can make.
/// </summary>
static class ShortClick
{
    const Gesture Sentinel = Gesture.PinchOut;

    /// <summary>The library's number for "a gesture begins" among the events that it can replay.</summary>
    const uint GestureEvent = 17;

    static bool isWatching;

    /// <summary>Whether there was one since the last call. To be asked once after each reading of the input.</summary>
    public static bool Happened()
    {
        var hasClicked = isWatching && Raylib.GetGestureDetected() != Sentinel
            && !Raylib.IsMouseButtonDown(MouseButton.Left) && !Raylib.IsMouseButtonReleased(MouseButton.Left)
            && !Raylib.IsMouseButtonDown(MouseButton.Right) && !Raylib.IsMouseButtonReleased(MouseButton.Right);
        Watch();
        return hasClicked;
    }

    static unsafe void Watch()
    {
        var begins = new AutomationEvent { Type = GestureEvent };
        begins.Params[0] = (int)Sentinel;
        Raylib.PlayAutomationEvent(begins);
        isWatching = Raylib.GetGestureDetected() == Sentinel;
    }
}
