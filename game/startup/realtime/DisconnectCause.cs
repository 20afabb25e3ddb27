namespace Corvane;

/// <summary>Why there is no real-time connection any more.</summary>
public enum DisconnectCause
{
    /// <summary>The game asked for it.</summary>
    Requested,

    /// <summary>The server could not be reached, or has gone silent.</summary>
    Lost,

    /// <summary>The server does not know the ticket: the player must log in again.</summary>
    Refused,

    /// <summary>The same player has connected from elsewhere. Coming back by itself would throw that one out.</summary>
    Replaced,

    /// <summary>The server no longer has the player's account.</summary>
    Forgotten,
}
