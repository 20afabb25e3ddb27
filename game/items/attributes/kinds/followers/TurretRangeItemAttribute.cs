/// <summary>Lets turrets see farther.</summary>
public sealed class TurretRangeItemAttribute : TurretValueAttribute;
