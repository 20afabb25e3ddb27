/// <summary>The drones of this device's hero.</summary>
public sealed class DroneManager : SingletonScriptableObject<DroneManager>
{
    public static readonly List<Drone> ActiveDrones = [];

    public void SpawnDrone(DroneData data) => ActiveDrones.Add(data.Spawn());

    /// <summary>Takes away all of a kind, whoever brought them.</summary>
    public void RemoveDrone(DroneData data) => ActiveDrones.Dismiss(drone => drone.data == data);

    public void RemoveAll() => ActiveDrones.Dismiss(_ => true);
}
