/// <summary>A material for crafting.</summary>
public sealed class CraftingObject : ServerObject;
