namespace Corvane.Engine;

/// <summary>The mixer and everything that sounds through it.</summary>
public sealed class Sound
{
    internal void Advance(Clock time) { }
}
