/// <summary>The base of what happens when a hit takes an enemy below one of its thresholds of health.</summary>
public abstract class OnEnemyHealthBreakpointItemAttribute : ItemAttribute;
