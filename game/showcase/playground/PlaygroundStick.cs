/*
 * Turns a drag into Push, a shared vector no longer than 1 that PlaygroundRobot reads every frame.
 */
namespace Corvane;

/// <summary>Says where a finger pushes it.</summary>
sealed class PlaygroundStick : Component
{
    public static Vector2 Push { get; private set; }

    protected override void OnDrag(Finger finger)
    {
        var way = (finger.Position - finger.PressedAt) / 60;
        // A drag of (30, 0) gives (0.5, 0), and (90, 120) is cut from length 2.5 to (0.6, 0.8).
        Push = way.Length() > 1 ? Vector2.Normalize(way) : way;
    }

    protected override void OnTouchUp(Finger finger) => Push = default;
}
