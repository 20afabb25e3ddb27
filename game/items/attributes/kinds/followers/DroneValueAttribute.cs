/// <summary>The base of what makes drones better: all of them, or one kind.</summary>
public abstract class DroneValueAttribute : ItemAttribute
{
    public float percentageChange;
    public bool specificDrone;
    public DroneData? droneData;

    /// <summary>
    /// The text key comes from the class name, so renaming a subclass changes it:
    /// DroneRangeItemAttribute asks for SpecificDroneRangeItemAttribute when specificDrone is set.
    /// </summary>
    public override string GetDescription(float modifier) =>
        Describe((specificDrone ? "Specific" : "") + GetType().Name, ("VALUE", AbilityData.GetPercentageValue(percentageChange * 100, ModifierType.Additive)),
            ("DISPLAY_NAME", AbilityData.GetValue(CVLocalization.GetTranslation(droneData?.displayName ?? ""))));

    public override float GetValue(float modifier) => percentageChange;
    /// <summary>
    /// Compares by reference, so a specific drone must be the very same DroneData object.
    /// </summary>
    public override bool Compare(object data) => data is DroneData && (!specificDrone || data == droneData);
}
