namespace Corvane.Engine;

/// <summary>Something that one has to walk around, as an outline about its object.</summary>
public sealed class Obstacle : Component
{
    /// <summary>Corners as x and z against the object.</summary>
    public required Vector2[] Outline { get; init; }

    public static Obstacle Rectangle(float width, float depth) => new() { Outline = Outlines.Rectangle(width, depth) };

    public static Obstacle Round(float radius) => new() { Outline = Outlines.Round(radius) };

    internal override void EnterWorld() => App.Ground.Add(this);
    internal override void LeaveWorld() => App.Ground.Remove(this);
}
