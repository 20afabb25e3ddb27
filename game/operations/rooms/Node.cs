namespace Corvane;

/// <summary>A point in the layout of a room, on which a <see cref="RoomInfo"/> can put something.</summary>
public sealed class Node : Component
{
    /// <summary>Its name in the layout, not its place in the world.</summary>
    public int xPos, yPos;

    public void SpawnObject(Template obj) => obj.Create(GetPoint(), Quaternion.Identity, GetAbove<Room>()!.Object);

    public Vector2 GetPosition() => new(GetPoint().X, GetPoint().Y);

    public bool Compare(Vector2 point) => point == new Vector2(xPos, yPos);

    Vector3 GetPoint() => Place.Position;
}
