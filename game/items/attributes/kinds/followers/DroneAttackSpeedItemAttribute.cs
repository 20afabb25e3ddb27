/// <summary>Lets drones fire more often.</summary>
public sealed class DroneAttackSpeedItemAttribute : DroneValueAttribute;
