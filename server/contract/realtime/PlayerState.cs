namespace Corvane.Server.Contract;

/// <summary>A player in a room. The number is the player's name in all notices of that room and is never given twice there.</summary>
public sealed record PlayerState(int Number, string UserId, string Nickname, Dictionary<string, object?> Properties);
