namespace Corvane;

/// <summary>A robot's place in the base: who it is, what it stands before, and where. All as seen on the screen: x to the right, z up.</summary>
sealed record Vendor(Template Robot, Template Booth, float X, float Z, float Yaw, float Front = Stalls.Front)
{
    /// <summary>How far before a robot its pad lies.</summary>
    public const float PadAhead = 4.9f;

    /// <summary>Where the robot stands, in the base.</summary>
    public Vector3 Place => new Vector3(X, 0, Z) + Turn.Direction(Yaw) * Front;

    /// <summary>Where one stands to deal with it, in the world.</summary>
    public Vector3 Pad => Hub.ToWorld(X, Z) + Turn.Direction(Hub.Yaw + Yaw) * (Front + PadAhead);
}
