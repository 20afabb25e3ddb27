namespace Corvane.Engine;

/// <summary>The screen's elements: laid out on a reference size, drawn over the world, touched by fingers.</summary>
public sealed class Canvas
{
    internal void Layout() { }
}
