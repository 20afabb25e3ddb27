/// <summary>A cell of an operation's floor, and what became of it in this run.</summary>
public sealed class GridPosition(int x, int y)
{
    public int x = x, y = y;

    /// <summary>There is a room to go to.</summary>
    public bool taken;

    /// <summary>Its room was cleared.</summary>
    public bool completed;

    /// <summary>The room itself, from the moment that the hero enters the cell.</summary>
    public Room? room;

    public RoomKeys roomKey = RoomKeys.NONE;
    public RoomType roomType = RoomType.NONE;

    public override string ToString() => $"{roomKey} at {x}, {y}";
}
