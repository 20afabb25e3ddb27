namespace Corvane;

public enum ChatChannelType
{
    /// <summary>Everybody in the same room.</summary>
    ROOM = 0,

    GLOBAL = 1,
    OTHER = 2,
}
