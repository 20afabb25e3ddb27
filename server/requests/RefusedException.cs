namespace Corvane.Server;

/// <summary>A request that the server does not carry out, with what the player's game is told. Nothing of it stays done.</summary>
public sealed class RefusedException(int code, string reason) : Exception(reason)
{
    public int Code { get; } = code;
}
