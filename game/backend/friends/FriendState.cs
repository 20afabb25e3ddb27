/// <summary>How another player stands to this one.</summary>
public enum FriendState
{
    NONE = 0,
    CONFIRMED = 1,

    /// <summary>This player has asked the other.</summary>
    REQUESTEE = 2,

    /// <summary>The other has asked this player.</summary>
    REQUESTER = 3,
}
