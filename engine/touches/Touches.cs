namespace Corvane.Engine;

/// <summary>The fingers on the screen, sorted by id. Mouse, keys and real touches all arrive here, and the game knows nothing else.</summary>
public sealed class Touches
{
    /// <summary>Gives every finger its phase of this frame and raises the pointer events.</summary>
    internal void Dispatch() { }
}
