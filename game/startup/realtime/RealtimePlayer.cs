using Corvane.Server.Contract;

namespace Corvane;

/// <summary>A player as everybody in the room sees it. Only the player itself writes its properties.</summary>
public sealed class RealtimePlayer
{
    readonly Dictionary<string, object> properties = [];

    internal RealtimePlayer(bool isLocal) => IsLocal = isLocal;

    public bool IsLocal { get; }

    /// <summary>The player's name within the room's notices; another one in every room.</summary>
    public int Number { get; private set; }

    /// <summary>The player id of the account.</summary>
    public string UserId { get; internal set; } = "";

    public string Nickname { get; internal set; } = "";

    /// <summary>Texts, whole numbers and bools by key.</summary>
    public IReadOnlyDictionary<string, object> Properties => properties;

    internal void Take(PlayerState state)
    {
        (Number, UserId, Nickname) = (state.Number, state.UserId, state.Nickname);
        if (!IsLocal)
            properties.Merge(state.Properties);
    }

    internal void Merge(IReadOnlyDictionary<string, object?> changes) => properties.Merge(changes);
}
