/*
 * Runs the real-time server in the test process on a loopback port: the constructor returns once
 * the server listens, tests issue tickets through the same `Tickets` instance the server resolves,
 * and disposal blocks until it has stopped.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Corvane.Server.Tests;

/// <summary>A server with nothing but its real-time half, in the process of the test.</summary>
public sealed class RealtimeHost : IDisposable
{
    readonly WebApplication app;

    /// <summary>
    /// Port 0 lets the system pick a free port; `Address` gives the real one after the start.
    /// </summary>
    public RealtimeHost() : this(port: 0)
    {
    }

    internal RealtimeHost(int port)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.WebHost.UseUrls($"http://127.0.0.1:{port}");
        builder.Services.AddSingleton(Tickets);
        Realtime.AddServices(builder.Services);
        app = builder.Build();
        Realtime.Map(app);
        app.Start();
    }

    public Tickets Tickets { get; } = new();

    public string Address => app.Urls.Single();

    public void Dispose()
    {
        app.StopAsync().Wait();
        app.DisposeAsync().AsTask().Wait();
    }
}
