namespace Corvane.Engine;

/// <summary>One finger on the screen, or a key or button that acts as one. The position is in pixels from the top left.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);
