namespace Corvane.Server.Contract;

/// <summary>The numbers in a <see cref="RequestError"/>.</summary>
public static class ErrorCode
{
    /// <summary>Set by the game itself when no answer came. Whether the request was carried out is unknown.</summary>
    public const int NoAnswer = 0;

    /// <summary>Set by the game itself when the server that it has started beside itself ended at once.</summary>
    public const int NotStarted = 1;

    /// <summary>Set by the game itself when the file that says who plays can be neither read nor written.</summary>
    public const int NoIdentity = 2;

    public const int InvalidRequest = 1000;

    /// <summary>The account of who asks is no more. A game in play ends with it.</summary>
    public const int AccountNotFound = 1001;

    public const int AccountBanned = 1002;
    public const int NotLoggedIn = 1003;
    public const int TooManyRequests = 1004;
    public const int ServerFault = 1005;

    /// <summary>The player has gone on in another game since. What this one knows is old.</summary>
    public const int PlayedElsewhere = 1006;

    /// <summary>The server's disk takes nothing more. The same request may succeed later.</summary>
    public const int NothingSaved = 1007;

    /// <summary>The server's data was moved, deleted or damaged. It has done nothing and ends; the next one begins with what is there then.</summary>
    public const int DataLost = 1008;

    /// <summary>Another player, whom the request names, is not there.</summary>
    public const int PlayerNotFound = 1009;

    public const int NameRefused = 1057;
    public const int NameTaken = 1058;
    public const int NotForSale = 1070;
    public const int NotEnoughCurrency = 1071;
    public const int NotOwned = 1072;
}
