namespace Corvane.Server;

/// <summary>Puts the game's server together. The program runs it as a process of its own; tests run it inside theirs.</summary>
public static class GameServer
{
    public static WebApplication Build(ServerSettings settings)
    {
        Directory.CreateDirectory(settings.DataFolder);
        var builder = WebApplication.CreateSlimBuilder();
        builder.WebHost.UseUrls(settings.Address);
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.Services.AddSingleton(settings);
        builder.Services.AddSingleton(settings.Clock);
        builder.Services.AddSingleton<Tickets>();
        return builder.Build();
    }
}
