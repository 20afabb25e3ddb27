namespace Corvane.Engine;

/// <summary>Shapes, movers and loose bodies: steps them, reports who touches whom, and answers questions about space.</summary>
public sealed class Physics
{
    /// <summary>One step: movement, then contacts.</summary>
    internal void Step(float seconds) { }
}
