/// <summary>The base of what happens where a roll of the hero ends.</summary>
public abstract class OnEndRollItemAttribute : ItemAttribute;
