// For development: any room at once, from wherever the hero is.
public sealed partial class RiftManager
{
    /// <summary>Entered in place of whichever room is asked for.</summary>
    public RoomKeys debugRoom;

    /// <summary>The room that was entered in this way last.</summary>
    public Room? debugRoomInstance;

    /// <summary>Puts the hero into a room of its own floor. From then on the map leads everywhere.</summary>
    public void EnterDebugRoom(RoomKeys r)
    {
        RiftInProgress = devMode = true;
        current_room.OrNone()?.Exit();
        current_floor.OrNone()?.Object.Destroy();
        CurrentOperationData ??= floorPrefab.operationData.Values.First();
        var (chosen, usual) = (debugRoom == RoomKeys.NONE ? r : debugRoom, floorPrefab.debugFloor);
        floorPrefab.debugFloor = new FloorData { Id = "trial", rows = [[chosen]] };
        GenerateFloor(CurrentOperationData.id, isInfiniteOperation: false);
        floorPrefab.debugFloor = usual;
        current_floor!.EnterRoom(current_floor.GetGridPosition(0, 0)!);
        debugRoomInstance = current_room;
    }
}
