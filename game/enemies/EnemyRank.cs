/// <summary>What an enemy is in its pack. The numbers are stored.</summary>
public enum EnemyRank { Minion = 1, Leader = 2 }
