namespace Corvane.Server.Contract;

/// <summary>How a room is created. Without a name the server gives one.</summary>
public sealed record RoomOptions(int MaxPlayers)
{
    public string? Name { get; init; }
    public bool Open { get; init; } = true;
    public bool Visible { get; init; } = true;

    /// <summary>How long the room is kept after its last player has left.</summary>
    public int KeptEmptyMilliseconds { get; init; }

    public Dictionary<string, object?> Properties { get; init; } = [];

    /// <summary>The properties by which a random join chooses among rooms.</summary>
    public string[] LobbyKeys { get; init; } = [];
}
