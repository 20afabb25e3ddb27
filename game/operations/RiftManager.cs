/// <summary>Runs the operations.</summary>
public sealed class RiftManager : OdinSerializedSingleton<RiftManager>
{
    /// <summary>The floor of the running operation; none outside.</summary>
    public FloorData? CurrentFloorData { get; set; }

    /// <summary>The room that the hero is in can only be crossed on a vehicle.</summary>
    public static bool DoesCurrentRoomRequireVehicle;

    /// <summary>An operation is being played.</summary>
    public bool riftInProgress;

    /// <summary>The level of the running operation, and of the enemies in it.</summary>
    public int currentRiftLevel = 1;
}
