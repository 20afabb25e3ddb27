namespace Corvane.Engine;

/// <summary>Makes the element on its object something to press. How it shows that is up to whoever derives from it.</summary>
public class Button : Component
{
    /// <summary>Raised when a finger, the mouse or its key went down and up on the button.</summary>
    public Signal Clicked { get; init; } = new();

    public bool IsInteractive { get; set; } = true;

    protected override void OnClick(Finger finger)
    {
        if (IsInteractive) Clicked.Raise();
    }
}
