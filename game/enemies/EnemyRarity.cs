/// <summary>How strong an enemy is, and what it leaves behind. The numbers are stored.</summary>
public enum EnemyRarity { None, Basic, Pack, ElitePack, UltraPack, Special }
