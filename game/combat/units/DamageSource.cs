namespace Corvane;

/// <summary>Where a hit came from, when not from an attack.</summary>
public enum DamageSource { NONE, BURN, POISON }
