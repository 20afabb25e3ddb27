namespace Corvane.Engine;

/// <summary>A point of a ribbon (a beam, a trail, a line on the ground) with its width and colour there.</summary>
public readonly record struct RibbonPoint(Vector3 Position, float Width, Color Color)
{
    /// <summary>From the middle to the right edge, for ribbons that lie where they are. Without it the ribbon turns to the camera.</summary>
    public Vector3 Across { get; init; }
}
