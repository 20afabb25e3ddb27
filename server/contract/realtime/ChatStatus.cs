namespace Corvane.Server.Contract;

/// <summary>The two states of presence that the game tells apart.</summary>
public static class ChatStatus
{
    public const int Offline = 0;
    public const int Online = 2;
}
