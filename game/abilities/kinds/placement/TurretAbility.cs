/// <summary>The gun that abilities put down.</summary>
public class TurretAbility : ProjectileShooter;
