namespace Corvane;

/// <summary>How far a <see cref="RealtimeClient"/> is.</summary>
public enum RealtimeState
{
    Disconnected,
    Connecting,

    /// <summary>Connected, in no room, free to ask for one.</summary>
    Ready,

    Joining,
    InRoom,
    Leaving,
}
