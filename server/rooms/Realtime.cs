using System.Security.Claims;
using Corvane.Server.Contract;
using Microsoft.AspNetCore.SignalR;

namespace Corvane.Server;

/// <summary>The real-time half of the server: rooms and chat. The host adds it once, beside its own requests, on the same port.</summary>
public static class Realtime
{
    /// <summary>Adds everything that rooms and chat need. The host registers <see cref="Tickets"/>.</summary>
    public static void AddServices(IServiceCollection services)
    {
        services.AddSingleton<Rooms>();
        services.AddSingleton<Chat>();
        services.AddSignalR(options =>
        {
            options.AddFilter<RequestGuard>();
            options.DisableImplicitFromServicesParameters = true;
            options.MaximumReceiveMessageSize = 32 * 1024;
            options.KeepAliveInterval = RealtimeLimits.KeepAlive;
            options.ClientTimeoutInterval = RealtimeLimits.Timeout;
        }).AddMessagePackProtocol();
    }

    /// <summary>Opens the real-time addresses to everybody who carries a ticket.</summary>
    public static void Map(WebApplication app)
    {
        app.UseWhen(context => context.Request.Path.StartsWithSegments("/realtime"), branch => branch.Use(RequireTicket));
        app.MapHub<RoomHub>(IRoomServer.Path);
        app.MapHub<ChatHub>(IChatServer.Path);
    }

    static Task RequireTicket(HttpContext context, RequestDelegate next)
    {
        if (RequestPipeline.FindPlayer(context, context.RequestServices.GetRequiredService<Tickets>()) is not { } playerId)
        {
            context.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return Task.CompletedTask;
        }
        context.User = new ClaimsPrincipal(new ClaimsIdentity([new Claim(ClaimTypes.NameIdentifier, playerId)], "ticket"));
        return next(context);
    }
}
