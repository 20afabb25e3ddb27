namespace Corvane.Engine;

/// <summary>All animators of the scene; moves their joints once a frame.</summary>
public sealed class Animators
{
    internal void Advance(Clock time) { }
}
