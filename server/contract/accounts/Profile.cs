namespace Corvane.Server.Contract;

/// <summary>What others may know of a player. A new player has no display name yet.</summary>
public sealed record Profile(string PlayerId, string? DisplayName);
