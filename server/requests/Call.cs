namespace Corvane.Server;

/// <summary>One request of one player: who calls, when, and the records. All that a request reads or changes goes through its caller's account.</summary>
public sealed record Call(Transaction Records, string PlayerId, DateTimeOffset Now)
{
    public long NowMilliseconds => Now.ToUnixTimeMilliseconds();
}
