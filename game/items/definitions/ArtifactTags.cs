/// <summary>What an artifact is about. It decides where it may be equipped, and how many of its like. The numbers are stored.</summary>
public enum ArtifactTags { None = 0, UNITS = 1, EXPLOSIVE = 3, STAT = 4, COMBO = 5, FOLLOWER = 7, ABILITY = 10 }
