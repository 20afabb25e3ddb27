namespace Corvane.Server.Contract;

/// <summary>A whole room as a newcomer finds it, players in the order in which they came.</summary>
public sealed record RoomState(
    string Name,
    int MaxPlayers,
    bool Open,
    bool Visible,
    int Master,
    Dictionary<string, object?> Properties,
    PlayerState[] Players,
    ObjectState[] Objects);
