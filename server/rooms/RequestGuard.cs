using Corvane.Server.Contract;
using Microsoft.AspNetCore.SignalR;

namespace Corvane.Server;

/// <summary>
/// Stands before every real-time request: a player who sends too fast is slowed down without losing anything, one who breaks the limits is disconnected.
/// </summary>
public sealed class RequestGuard(ILogger<RequestGuard> log) : IHubFilter
{
    const int SecondsAtOnce = 3;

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
        var items = request.Context.Items;
        if (!items.TryGetValue(nameof(RequestGuard), out var pace))
            items[nameof(RequestGuard)] = pace = new Pace(SecondsAtOnce * RealtimeLimits.RequestsPerSecond, RealtimeLimits.RequestsPerSecond);
        await ((Pace)pace!).Keep();
        return null;
    }
}
