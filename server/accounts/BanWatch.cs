/*
 * Keeps the context of each open hub connection and, on a timer, asks the accounts which of those
 * players are barred, then aborts their connections. The hub calls add and remove entries while
 * the timer's thread reads them, hence the concurrent dictionary.
 */
using System.Collections.Concurrent;
using Microsoft.AspNetCore.SignalR;

namespace Corvane.Server;

/// <summary>Ends the open connections of players whose account is banned or gone. A ban may come from another process, so it is looked for.</summary>
sealed class BanWatch : IHubFilter, IDisposable
{
    public static readonly TimeSpan Interval = TimeSpan.FromSeconds(2);

    readonly ConcurrentDictionary<string, HubCallerContext> connections = [];
    readonly Accounts accounts;
    readonly ILogger<BanWatch> log;
    readonly ITimer timer;

    public BanWatch(Accounts accounts, TimeProvider clock, ILogger<BanWatch> log)
    {
        (this.accounts, this.log) = (accounts, log);
        // Fires only once; Look sets it again when it is done, so two checks never overlap,
        // however long one takes.
        timer = clock.CreateTimer(_ => Look(), null, Interval, Timeout.InfiniteTimeSpan);
    }

    public async Task OnConnectedAsync(HubLifetimeContext context, Func<HubLifetimeContext, Task> next)
    {
        connections[context.Context.ConnectionId] = context.Context;
        await next(context);
    }

    public Task OnDisconnectedAsync(HubLifetimeContext context, Exception? exception, Func<HubLifetimeContext, Exception?, Task> next)
    {
        connections.TryRemove(context.Context.ConnectionId, out _);
        return next(context, exception);
    }

    public void Dispose() => timer.Dispose();

    void Look()
    {
        try
        {
            // A player may hold several connections: grouping asks for each player once, then ends
            // them all.
            var players = connections.Values.ToLookup(connection => connection.UserIdentifier!);
            foreach (var player in accounts.Barred(players.Select(player => player.Key)))
                foreach (var connection in players[player])
                    connection.Abort();
        }
        catch (Exception fault)
        {
            log.LogError(fault, "Looking for bans failed");
        }
        // Stands after the catch, so a check that failed is logged and the next one still follows.
        timer.Change(Interval, Timeout.InfiniteTimeSpan);
    }
}
