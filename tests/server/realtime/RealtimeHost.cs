using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;

namespace Corvane.Server.Tests;

/// <summary>A server with nothing but its real-time half, on a free port of this machine.</summary>
public sealed class RealtimeHost : IAsyncLifetime
{
    readonly WebApplication app;

    public RealtimeHost()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        builder.Services.AddSingleton(Tickets);
        Realtime.AddServices(builder.Services);
        app = builder.Build();
        Realtime.Map(app);
    }

    public Tickets Tickets { get; } = new();

    public string Address => app.Urls.First();

    public Task InitializeAsync() => app.StartAsync();

    public async Task DisposeAsync()
    {
        await app.StopAsync();
        await app.DisposeAsync();
    }
}
