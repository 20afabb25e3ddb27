using Microsoft.AspNetCore.Connections;

namespace Corvane.Server;

/// <summary>
/// Counts who is connected and ends the server when nobody has been for a while. A game keeps its connections open
/// as long as it runs, so a player has left when the last of them is closed.
/// </summary>
sealed class Company(TimeSpan patience, TimeProvider clock)
{
    static readonly TimeSpan longestGoodbye = TimeSpan.FromSeconds(5);

    readonly Lock counting = new();
    int connections;
    ITimer? waiting, goodbye;

    /// <summary>Connections that say nothing stay open this long: players may stand still.</summary>
    public static TimeSpan Silence { get; } = TimeSpan.FromHours(12);

    public void Watch(IHostApplicationLifetime lifetime)
    {
        ITimer Ending() => clock.CreateTimer(_ => lifetime.StopApplication(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        (waiting, goodbye) = (Ending(), Ending());
        Count(0);
    }

    /// <summary>The machine goes down, and the games with it: they have something to save before they leave.</summary>
    public void SeeOff()
    {
        patience = TimeSpan.Zero;
        goodbye?.Change(longestGoodbye, Timeout.InfiniteTimeSpan);
        Count(0);
    }

    public ConnectionDelegate Accompany(ConnectionDelegate next) => async connection =>
    {
        Count(1);
        try
        {
            await next(connection);
        }
        finally
        {
            Count(-1);
        }
    };

    void Count(int change)
    {
        lock (counting)
        {
            connections += change;
            waiting?.Change(connections == 0 ? patience : Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        }
    }
}
