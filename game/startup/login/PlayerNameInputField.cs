namespace Corvane;

/// <summary>Marks the field that the player's name is typed into.</summary>
public sealed class PlayerNameInputField : Component;
