/// <summary>The base of what happens when the hero has fired the last bullet of its clip.</summary>
public abstract class OnEmptyClipItemAttribute : ItemAttribute;
