/// <summary>The base of what happens when the hero uses an ability.</summary>
public abstract class OnUsingAbilityItemAttribute : ItemAttribute;
