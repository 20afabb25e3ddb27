namespace Corvane.Engine;

/// <summary>A point of view: looks along +z of its rotation, with x to the right and y up. Screen points are in pixels from the top left.</summary>
public sealed class View
{
    const float ToRadians = MathF.PI / 180;

    public Vector3 Position { get; set; }
    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float FieldOfView { get; set; } = 35;

    public float Near { get; set; } = 1;
    public float Far { get; set; } = 300;
    public Vector2 ScreenSize { get; set; } = new(1280, 720);

    /// <summary>The layers that this view shows.</summary>
    public int Mask { get; set; } = Layers.All;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Matrix4x4 ToView => Matrix4x4.CreateLookToLeftHanded(Position, Forward, Up);
    public Matrix4x4 ToClip => Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * ToRadians, Aspect, Near, Far);

    float Aspect => ScreenSize.X / ScreenSize.Y;
    float HalfHeight => MathF.Tan(FieldOfView * ToRadians / 2);

    /// <summary>Looks at a point from a distance, along a yaw and so many degrees down.</summary>
    public View Towards(Vector3 point, float distance, float yaw, float pitch = 0)
    {
        Rotation = Turn.Euler(pitch, yaw, 0);
        Position = point - Forward * distance;
        return this;
    }

    public bool Shows(int layer) => (Mask & 1 << layer) != 0;

    /// <summary>The pixel of a world point, and how far it lies before the camera; a depth of 0 or less is behind it.</summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var local = Vector3.Transform(world - Position, Quaternion.Inverse(Rotation));
        var depth = MathF.Abs(local.Z) < 1e-4f ? 1e-4f : local.Z;
        var x = local.X / (depth * HalfHeight * Aspect);
        var y = local.Y / (depth * HalfHeight);
        return new Vector3((x + 1) / 2 * ScreenSize.X, (1 - y) / 2 * ScreenSize.Y, local.Z);
    }

    /// <summary>The world point at a depth below a pixel.</summary>
    public Vector3 ToWorld(Vector2 pixel, float depth) => Position + ToRay(pixel) * depth;

    /// <summary>The way from the camera through a pixel, one unit deep.</summary>
    public Vector3 ToRay(Vector2 pixel)
    {
        var x = pixel.X / ScreenSize.X * 2 - 1;
        var y = 1 - pixel.Y / ScreenSize.Y * 2;
        return Vector3.Transform(new Vector3(x * HalfHeight * Aspect, y * HalfHeight, 1), Rotation);
    }

    /// <summary>The point at a height of the world below a pixel; looking along the horizon there is none.</summary>
    public Vector3? ToGround(Vector2 pixel, float height = 0)
    {
        var ray = ToRay(pixel);
        var depth = (height - Position.Y) / ray.Y;
        return float.IsFinite(depth) && depth > 0 ? Position + ray * depth : null;
    }

    /// <summary>Whether any of a sphere may lie in the picture.</summary>
    public bool Sees(Vector3 centre, float radius)
    {
        var local = Vector3.Transform(centre - Position, Quaternion.Inverse(Rotation));
        if (local.Z < Near - radius || local.Z > Far + radius) return false;
        return IsInside(local.Y, local.Z, HalfHeight, radius) && IsInside(local.X, local.Z, HalfHeight * Aspect, radius);
    }

    /// <summary>Whether any of a sphere may come into the picture on its way from one point to another.</summary>
    public bool Sees(Vector3 from, Vector3 to, float radius)
    {
        var turn = Quaternion.Inverse(Rotation);
        var (start, end) = (Vector3.Transform(from - Position, turn), Vector3.Transform(to - Position, turn));
        var wide = HalfHeight * Aspect;
        return !(IsBeyond(start.X, end.X, wide) || IsBeyond(-start.X, -end.X, wide) || IsBeyond(start.Y, end.Y, HalfHeight)
            || IsBeyond(-start.Y, -end.Y, HalfHeight));

        bool IsBeyond(float first, float last, float slope) =>
            MathF.Min(first - start.Z * slope, last - end.Z * slope) > radius * MathF.Sqrt(1 + slope * slope);
    }

    static bool IsInside(float side, float depth, float slope, float radius) =>
        MathF.Abs(side) <= depth * slope + radius * MathF.Sqrt(1 + slope * slope);
}
