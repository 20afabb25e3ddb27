/// <summary>Lets drones see farther.</summary>
public sealed class DroneRangeItemAttribute : DroneValueAttribute;
