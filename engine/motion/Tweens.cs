namespace Corvane.Engine;

/// <summary>Everything that glides from one value to another.</summary>
public sealed class Tweens
{
    internal void Advance(Clock time) { }
}
