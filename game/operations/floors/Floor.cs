/// <summary>
/// The floor of a running operation: a grid of cells, each with a room that exists only while the hero is in it.
/// The copy that the run controller keeps knows all operations, and is never part of the scene.
/// </summary>
public sealed class Floor : Component
{
    /// <summary>How many floors take turns in the infinite operation. Their ids count from 1, as their number does.</summary>
    public const int InfiniteFloors = 6;

    /// <summary>Every operation that the player can choose, by its id.</summary>
    public readonly Dictionary<int, FloorData> operationData = Find(isInfiniteFloor: false);

    public readonly Dictionary<int, FloorData> infiniteOperationData = Find(isInfiniteFloor: true);

    /// <summary>The room entered last.</summary>
    public Room? current_room;

    /// <summary>Column by column, each from below.</summary>
    public List<GridPosition> grid_positions = [];

    public readonly List<Room> rooms = [];
    public FloorData floorData = null!;

    /// <summary>For development: played in place of whatever operation is chosen.</summary>
    public FloorData? debugFloor;

    public void Setup(int operationID, bool isInfiniteOperation)
    {
        RiftManager.Instance.current_floor = this;
        floorData = debugFloor ?? (isInfiniteOperation ? infiniteOperationData : operationData)[operationID];
        GenerateGrid();
    }

    /// <summary>A cell whose room has no template is an empty one.</summary>
    public void GenerateGrid()
    {
        var plan = floorData.roomArray;
        grid_positions = [];
        for (var x = 0; x < plan.GetLength(0); x++)
            for (var y = 0; y < plan.GetLength(1); y++)
            {
                var cell = new GridPosition(x, y);
                if (RiftManager.Instance.rooms.TryGetValue(plan[x, y], out var template))
                    (cell.taken, cell.roomKey, cell.roomType) = (true, plan[x, y], template.Get<Room>()!.roomType);
                grid_positions.Add(cell);
            }
    }

    public GridPosition? GetGridPosition(int x, int y) => grid_positions.Find(cell => cell.x == x && cell.y == y);
    public GridPosition? GetGridPosition(Room room) => grid_positions.Find(cell => cell.room == room);

    /// <summary>Takes the hero to a cell. The room that it leaves is gone within the call.</summary>
    public void EnterRoom(GridPosition gp)
    {
        current_room.OrNone()?.Exit();
        if (RiftManager.Instance.rooms.TryGetValue(gp.roomKey, out var template)) CreateRoom(gp, template, gp.roomKey).Enter();
    }

    public Room CreateRoom(GridPosition gp, Template template, RoomKeys key)
    {
        var room = template.Create(Object).Get<Room>()!;
        rooms.Add(room);
        room.Setup(gp, key);
        (gp.room, gp.taken) = (room, true);
        return room;
    }

    /// <summary>A room has been entered: from now on everybody goes by its cell.</summary>
    public void SetDebugInfo(Room room) => current_room = room;

    public void CleanUp()
    {
        foreach (var room in rooms) room.Object.Destroy();
        rooms.Clear();
    }

    public int GetCompletedRooms() => rooms.Count(room => room.GridPosition.completed);

    /// <summary>Lays the rooms that exist side by side, five in a row, so that all can be seen.</summary>
    public void SpreadRooms()
    {
        const int InRow = 5;
        const float Apart = 500;
        for (var i = 0; i < rooms.Count; i++)
            if (rooms[i].Exists()) rooms[i].Place.Position += new Vector3(i % InRow, 0, -(i / InRow)) * Apart;
    }

    /// <summary>The empty cells around one. Filtered, only those that have no empty cell around them in turn.</summary>
    public List<GridPosition> GetFreePositions(GridPosition gp, bool filtered) =>
        [.. FreeAround(gp).Where(cell => !filtered || !FreeAround(cell).Any())];

    IEnumerable<GridPosition> FreeAround(GridPosition gp) =>
        new[] { GetGridPosition(gp.x, gp.y + 1), GetGridPosition(gp.x, gp.y - 1), GetGridPosition(gp.x - 1, gp.y), GetGridPosition(gp.x + 1, gp.y) }
            .OfType<GridPosition>().Where(cell => !cell.taken);

    static Dictionary<int, FloorData> Find(bool isInfiniteFloor) =>
        App.Definitions.All<FloorData>().Where(data => isInfiniteFloor == (data.operationType == OperationType.INFINITE && data.id <= InfiniteFloors))
            .ToDictionary(data => data.id);
}
