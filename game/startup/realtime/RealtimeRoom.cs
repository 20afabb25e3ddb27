/*
 * Mirrors the server's view of one room. RealtimeClient builds it from the state that comes with
 * joining, applies later notices to it, and drops it when the room or the connection ends. Nothing
 * here sends requests or raises events.
 */
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>The room that the local player is in.</summary>
public sealed class RealtimeRoom
{
    readonly List<RealtimePlayer> players = [];
    readonly Dictionary<string, object> properties = [];

    internal RealtimeRoom(RoomState state, RealtimePlayer local, int self)
    {
        (Name, MaxPlayers, IsOpen, IsVisible) = (state.Name, state.MaxPlayers, state.Open, state.Visible);
        // The entry numbered self reuses the client's lasting player, because IsMaster compares
        // references: with self 2 and players 1 and 2, the second becomes local.
        foreach (var player in state.Players)
            Add(player.Number == self ? local : new RealtimePlayer(isLocal: false), player);
        properties.Merge(RealtimeLimits.Properties(state.Properties));
        // Searches the players added above, so it must follow the loop.
        Master = Find(state.Master)!;
    }

    public string Name { get; }
    public int MaxPlayers { get; }
    public bool IsOpen { get; internal set; }
    public bool IsVisible { get; internal set; }
    public bool IsFull => players.Count >= MaxPlayers;
    public RealtimePlayer Master { get; internal set; }

    /// <summary>Everybody here, in the order in which they came.</summary>
    public IReadOnlyList<RealtimePlayer> Players => players;

    /// <summary>Texts, whole numbers and bools by key, as the server has last announced them.</summary>
    public IReadOnlyDictionary<string, object> Properties => properties;

    internal RealtimePlayer? Find(int number) => players.Find(p => p.Number == number);

    internal RealtimePlayer Add(RealtimePlayer player, PlayerState state)
    {
        // For the local player, Take adopts number and names but skips these properties.
        player.Take(state with { Properties = RealtimeLimits.Properties(state.Properties) });
        players.Add(player);
        return player;
    }

    /// <summary>
    /// Leaves Master as it is; OnMasterSwitched sets that separately.
    /// </summary>
    internal void Remove(RealtimePlayer player) => players.Remove(player);

    internal void Merge(IReadOnlyDictionary<string, object?> changes) => properties.Merge(changes);
}
