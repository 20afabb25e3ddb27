/// <summary>Turns the thumbstick into the local hero's movement.</summary>
public sealed class Controls : Component
{
    /// <summary>No finger holds the stick.</summary>
    public const int NoPointer = 99;

    public static Controls instance = null!;

    public int controlPointerID = NoPointer;
    public bool touchOnThumbstick;
    public float speed;
    public float SpeedMultiplier { get; set; } = 1;

    public bool CheckTerrain(Place ccTransform) => throw new NotImplementedException();

    /// <summary>A walkable point near another, at least so far from the edge of the ground.</summary>
    public static Vector3 GetBestPositionFromEdge(Vector3 startPosition, float minimumDistanceFromEdge) => throw new NotImplementedException();
}
