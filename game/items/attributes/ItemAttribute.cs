/// <summary>The base of what items, artifacts and pickups do beyond their stats.</summary>
public abstract class ItemAttribute : Definition;
