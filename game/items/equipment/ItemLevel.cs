/// <summary>The level of an item.</summary>
public readonly record struct ItemLevel(int level);
