/// <summary>Brings a drone.</summary>
public sealed class SpawnDroneItemAttribute : ItemAttribute
{
    public required DroneData droneData;

    public override string GetDescription(float modifier) =>
        Describe("SpawnDroneItemAttribute", ("DISPLAY_NAME", AbilityData.GetValue(CVLocalization.GetTranslation(droneData.displayName))));
    public override void ApplyAttribute(HeroUnit hero, float modifier) => DroneManager.Instance.SpawnDrone(droneData);
    /// <summary>
    /// Names the drone by its data alone, as no handle is kept from the spawning; droneData must
    /// therefore be the same object as when it was applied.
    /// </summary>
    public override void ClearAttribute(HeroUnit hero, float modifier) => DroneManager.Instance.RemoveDrone(droneData);
}
