/// <summary>The base of what happens when the hero has fired its last bullet.</summary>
public abstract class OnEmptyClipItemAttribute : ItemAttribute;
