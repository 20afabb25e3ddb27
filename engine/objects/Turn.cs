namespace Corvane.Engine;

/// <summary>Rotations from degrees and back. One order everywhere: about z first, then x, then y.</summary>
public static class Turn
{
    const float ToRadians = MathF.PI / 180;

    public static Quaternion Euler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * ToRadians, x * ToRadians, z * ToRadians);

    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    public static Quaternion Yaw(float degrees) => Euler(0, degrees, 0);

    /// <summary>The level direction of a yaw: (sin a, 0, cos a).</summary>
    public static Vector3 Direction(float yaw) => new(MathF.Sin(yaw * ToRadians), 0, MathF.Cos(yaw * ToRadians));

    public static float YawOf(Vector3 direction) => MathF.Atan2(direction.X, direction.Z) / ToRadians;

    /// <summary>The rotation that looks along a direction with its head up.</summary>
    public static Quaternion Towards(Vector3 direction)
    {
        var way = Vector3.Normalize(direction);
        return Euler(-MathF.Asin(Math.Clamp(way.Y, -1, 1)) / ToRadians, YawOf(way), 0);
    }

    public static Vector3 ToEuler(Quaternion q)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, q);
        var x = -MathF.Asin(Math.Clamp(forward.Y, -1, 1)) / ToRadians;
        var isUpright = Math.Abs(forward.Y) < 0.99999f;
        var y = isUpright ? YawOf(forward) : YawOf(-Vector3.Transform(Vector3.UnitY, q) * MathF.Sign(forward.Y));
        var rest = Quaternion.Inverse(Euler(x, y, 0)) * q;
        return new Vector3(x, y, 2 * MathF.Atan2(rest.Z, rest.W) / ToRadians);
    }

    /// <summary>The short way from one angle to another, from -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        var way = (to - from) % 360;
        return way > 180 ? way - 360 : way < -180 ? way + 360 : way;
    }
}
