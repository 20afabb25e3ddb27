/// <summary>The stats of an enemy for one life.</summary>
public readonly record struct ScaledEnemyBaseStats(int scaledDamage, int scaledHitPoints, int coins);
