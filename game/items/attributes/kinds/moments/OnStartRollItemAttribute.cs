/// <summary>The base of what happens when the hero begins to roll.</summary>
public abstract class OnStartRollItemAttribute : ItemAttribute;
