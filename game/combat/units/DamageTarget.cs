namespace Corvane;

/// <summary>What a target is, and what a hit may touch.</summary>
[Flags]
public enum DamageTarget { NONE = 0, PLAYER = 1, ENEMY = 2, ENVIRONMENT = 4, ALL = -1 }
