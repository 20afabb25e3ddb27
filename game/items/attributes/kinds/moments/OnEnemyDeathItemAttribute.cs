/// <summary>The base of what happens when an enemy dies.</summary>
public abstract class OnEnemyDeathItemAttribute : ItemAttribute;
