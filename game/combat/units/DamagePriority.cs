/// <summary>Above the default, the hero's gun prefers the target.</summary>
public enum DamagePriority { DEFAULT, LEVEL_1, LEVEL_2, LEVEL_3 }
