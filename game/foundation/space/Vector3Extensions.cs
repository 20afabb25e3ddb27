namespace Corvane;

/// <summary>Points of the world as a camera sees them.</summary>
public static class Vector3Extensions
{
    /// <summary>Whether a point lies beyond the edges of a camera's picture, or behind it.</summary>
    public static bool IsOffScreen(this Vector3 point, View? camera)
    {
        if (camera is null) return false;
        var pixel = camera.ToScreen(point);
        return pixel.Z < 0 || pixel.X < 0 || pixel.Y < 0 || pixel.X > camera.ScreenSize.X || pixel.Y > camera.ScreenSize.Y;
    }
}
