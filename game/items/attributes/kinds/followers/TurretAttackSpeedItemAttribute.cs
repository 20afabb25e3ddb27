/// <summary>Lets turrets fire more often.</summary>
public sealed class TurretAttackSpeedItemAttribute : TurretValueAttribute;
