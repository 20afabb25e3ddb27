/// <summary>What the backend keeps for the player under one key: a record as JSON text.</summary>
public sealed record UserDataSlot(string Value);
