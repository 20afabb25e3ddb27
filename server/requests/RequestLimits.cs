/*
 * Gives each caller a token bucket, keyed by player when the ticket names one and otherwise by
 * address. AddRequestLimits registers the limiter, and a request that finds too few tokens is
 * answered through RequestPipeline.Refuse with status 429.
 */
using System.Net;
using System.Threading.RateLimiting;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Keeps one player, or one address that logs in over and over, from taking the server away from the others.</summary>
static class RequestLimits
{
    public const int LargestBody = 512 * 1024;
    /// <summary>
    /// How many seconds' worth of tokens a full bucket holds: at 5 requests per second, 50 may come
    /// at once, then 5 more each second.
    /// </summary>
    const int Burst = 10;

    public static void AddRequestLimits(this IServiceCollection services, ServerSettings settings) => services.AddRateLimiter(options =>
    {
        options.GlobalLimiter = PartitionedRateLimiter.Create<HttpContext, string>(http =>
        {
            var player = RequestPipeline.FindPlayer(http, http.RequestServices.GetRequiredService<Tickets>());
            var address = http.Connection.RemoteIpAddress ?? IPAddress.Loopback;
            // Requests from this machine go unlimited only when no player is found; a player on it
            // still gets a bucket.
            return player is null && IPAddress.IsLoopback(address)
                ? RateLimitPartition.GetNoLimiter("this machine")
                : RateLimitPartition.GetTokenBucketLimiter(player ?? address.ToString(), _ => new TokenBucketRateLimiterOptions
                {
                    TokenLimit = settings.RequestsPerSecond * Burst,
                    TokensPerPeriod = settings.RequestsPerSecond,
                    ReplenishmentPeriod = TimeSpan.FromSeconds(1),
                });
        });
        options.OnRejected = (rejected, _) => new ValueTask(RequestPipeline.Refuse(
            rejected.HttpContext, new RequestError(ErrorCode.TooManyRequests, "Too many requests at once.")));
    });
}
