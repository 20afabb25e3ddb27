namespace Corvane;

/// <summary>What a chat message is about. The number travels.</summary>
public enum ChatMessageType
{
    NONE = 0,

    /// <summary>What a player has typed.</summary>
    MESSAGE = 1,

    /// <summary>The receiver's list of friends has changed.</summary>
    FRIEND_EVENT = 2,

    ACCEPT_FRIEND_EVENT = 3,
    PVP_INVITE = 4,

    /// <summary>A player has found a legendary item.</summary>
    LEGENDARY_EVENT = 5,

    PVP_ACCEPT = 6,
    PVP_READY = 7,
    PVP_DECLINED = 8,
}
