namespace Corvane;

/// <summary>The kinds of rooms. The number travels as a property of duel rooms.</summary>
public enum PhotonRoomType
{
    /// <summary>No room is asked for.</summary>
    NONE = 0,

    /// <summary>Private, for an operation or the arena.</summary>
    SOLO = 1,

    /// <summary>A shared hub.</summary>
    MULTIPLAYER = 2,

    /// <summary>A duel with whoever comes.</summary>
    PVP = 3,

    /// <summary>A duel of two friends.</summary>
    PVP_FRIEND = 4,
}
