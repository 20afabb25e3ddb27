namespace Corvane;

/// <summary>A robot's place in the base: whose it is, what it stands before, and where. All as seen on the screen: x to the right, z up.</summary>
sealed record Vendor(string Name, Template Booth, float X, float Z, float Yaw, float Front = Stalls.Front)
{
    /// <summary>Where the robot stands, in the world.</summary>
    public Vector3 Position => Hub.ToWorld(X, Z) + Turn.Direction(Hub.Yaw + Yaw) * Front;

    /// <summary>Where it looks, in the world.</summary>
    public float Facing => Hub.Yaw + Yaw;
}
