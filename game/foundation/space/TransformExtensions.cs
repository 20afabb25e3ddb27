namespace Corvane;

/// <summary>Objects of the world as a camera sees them.</summary>
public static class TransformExtensions
{
    public static bool IsOffScreen(this Place place, View camera) => place.Position.IsOffScreen(camera);
}
