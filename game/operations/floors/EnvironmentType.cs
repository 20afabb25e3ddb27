/// <summary>What a room is made of.</summary>
public enum EnvironmentType { DEFAULT, DEEP_SPACE, ICE, VOLCANO }
