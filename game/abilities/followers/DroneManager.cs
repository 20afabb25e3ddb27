/// <summary>The drones of this device's hero.</summary>
public sealed class DroneManager : SingletonScriptableObject<DroneManager>
{
    public static readonly List<Drone> ActiveDrones = [];

    public void SpawnDrone(DroneData data) => ActiveDrones.Add(data.Spawn());

    /// <summary>Takes away all of a kind, whoever brought them.</summary>
    public void RemoveDrone(DroneData data) => Remove(drone => drone.data == data);

    public void RemoveAll() => Remove(_ => true);

    static void Remove(Predicate<Drone> match)
    {
        foreach (var drone in ActiveDrones.FindAll(match))
        {
            ActiveDrones.Remove(drone);
            drone.Object.Destroy();
        }
    }
}
