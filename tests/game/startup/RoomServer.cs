/*
 * Hosts the realtime services on a local web server; the constructor returns once it has started,
 * and Dispose waits until it has stopped.
 */
using Corvane.Server;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;

namespace Corvane.Tests;

/// <summary>The rooms of a real server, in the process of the test.</summary>
sealed class RoomServer : IDisposable
{
    readonly WebApplication app;

    public RoomServer(int port = 0)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        // Port 0 lets the system pick a free one, which Address then tells.
        builder.WebHost.UseUrls($"http://127.0.0.1:{port}");
        // The server gets the very instance the test issues from, so it knows those tickets.
        builder.Services.AddSingleton(Tickets);
        Realtime.AddServices(builder.Services);
        app = builder.Build();
        Realtime.Map(app);
        app.StartAsync().Wait();
    }

    public Tickets Tickets { get; } = new();
    public string Address => app.Urls.First();

    public void Dispose()
    {
        app.StopAsync().Wait();
        app.DisposeAsync().AsTask().Wait();
    }
}
