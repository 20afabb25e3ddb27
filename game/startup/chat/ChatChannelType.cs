namespace Corvane;

/// <summary>Who hears a message of the chat.</summary>
public enum ChatChannelType
{
    /// <summary>Everybody in the same room.</summary>
    ROOM = 0,

    GLOBAL = 1,
    OTHER = 2,
}
