namespace Corvane;

/// <summary>Directions by chance.</summary>
public static class Vector3Helper
{
    /// <summary>A push upwards, and a little to some side: for loot that is thrown out.</summary>
    public static Vector3 GetRandomForce(float range) =>
        new(RandomHelper.GetInRange(-range, range), RandomHelper.GetInRange(range / 2, range), RandomHelper.GetInRange(-range, range));
}
