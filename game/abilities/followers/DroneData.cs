/// <summary>A kind of drone, and how it keeps near its hero.</summary>
public sealed class DroneData : Definition
{
    /// <summary>Its name, as it is.</summary>
    [Wording] public string displayName = "";

    /// <summary>Of a <see cref="Drone"/>.</summary>
    public required Template prefab;

    public float baseSpeed = 5, flyHeight = 2, followRadius = 5;

    /// <summary>Sets one free above the hero.</summary>
    public Drone Spawn()
    {
        var drone = prefab.Create<Drone>(HeroManager.localHero!.Place.Position + new Vector3(0, 5, 0), Quaternion.Identity);
        drone.data = this;
        return drone;
    }
}
