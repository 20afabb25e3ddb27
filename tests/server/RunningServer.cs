using Microsoft.AspNetCore.Builder;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Corvane.Server.Tests;

/// <summary>The real server inside the test's process, with a data folder and a clock of its own.</summary>
public sealed class RunningServer : IDisposable
{
    readonly WebApplication app;

    public RunningServer() : this(settings => settings)
    {
    }

    internal RunningServer(Func<ServerSettings, ServerSettings> change)
    {
        var settings = new ServerSettings
        {
            DataFolder = DataFolder,
            Address = "http://127.0.0.1:0",
            Clock = Clock,
            RequestsPerSecond = 100_000,
        };
        app = GameServer.Build(change(settings));
        app.Start();
    }

    public string DataFolder { get; } = Directory.CreateTempSubdirectory("corvane-server-").FullName;

    public TestClock Clock { get; } = new();

    public string Address => app.Urls.Single();

    public Database Database => app.Services.GetRequiredService<Database>();

    public CancellationToken Stopped => app.Lifetime.ApplicationStopping;

    /// <summary>As the system does when the machine goes down.</summary>
    public void SeeOff() => app.Services.GetRequiredService<Company>().SeeOff();

    /// <summary>Somebody who has just logged in for the first time.</summary>
    public Task<Player> NewPlayer() => Player.LogIn(Address, Guid.NewGuid().ToString());

    public void Dispose()
    {
        app.StopAsync().Wait();
        app.DisposeAsync().AsTask().Wait();
        Directory.Delete(DataFolder, true);
    }
}
