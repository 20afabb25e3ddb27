/// <summary>The base of what happens when the hero has fired the last bullet of a clip.</summary>
public class OnEmptyClipItemAttribute : StatIncreaseItemAttribute;
