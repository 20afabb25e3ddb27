using System.Diagnostics;
using Corvane.Server.Contract;
using Microsoft.AspNetCore.SignalR;

namespace Corvane.Server;

/// <summary>
/// Stands before every real-time request: a player who sends too fast is slowed down without losing anything, one who breaks the limits is disconnected.
/// </summary>
public sealed class RequestGuard(ILogger<RequestGuard> log) : IHubFilter
{
    static readonly TimeSpan Burst = TimeSpan.FromSeconds(3);

    public async ValueTask<object?> InvokeMethodAsync(HubInvocationContext request, Func<HubInvocationContext, ValueTask<object?>> next)
    {
        try
        {
            await next(request);
        }
        catch (ArgumentException broken)
        {
            log.LogWarning("Player {Player} disconnected after {Request}: {Reason}", request.Context.UserIdentifier, request.HubMethodName, broken.Message);
            request.Context.Abort();
        }
        // The next request of this connection is not begun before this one has ended.
        await Pause(request.Context.Items);
        return null;
    }

    /// <summary>Each request takes its share of a second; only what is ahead of the clock by more than a burst waits.</summary>
    static Task Pause(IDictionary<object, object?> items)
    {
        var now = Stopwatch.GetTimestamp();
        var used = Math.Max(now, items.TryGetValue(nameof(RequestGuard), out var value) ? (long)value! : now);
        used += Stopwatch.Frequency / RealtimeLimits.RequestsPerSecond;
        items[nameof(RequestGuard)] = used;
        var ahead = Stopwatch.GetElapsedTime(now, used) - Burst;
        return ahead > TimeSpan.Zero ? Task.Delay(ahead) : Task.CompletedTask;
    }
}
