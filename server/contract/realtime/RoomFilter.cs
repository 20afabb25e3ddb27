namespace Corvane.Server.Contract;

/// <summary>
/// Which room a random join accepts: exactly this size, and exactly these lobby properties, so that one kind of room never takes in players who look for
/// another.
/// </summary>
public sealed record RoomFilter(int MaxPlayers, Dictionary<string, object?> Properties);
