namespace Corvane.Engine;

/// <summary>Where one can walk: built from floors and obstacles, asked for points, edges and paths.</summary>
public sealed class WalkableGround
{
    internal void Advance(Clock time) { }
}
