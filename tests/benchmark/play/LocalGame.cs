using System.Collections.Concurrent;
using Corvane.Server;
using Microsoft.AspNetCore.Builder;
using Microsoft.Extensions.Hosting;

namespace Corvane.Benchmark;

/// <summary>
/// The whole game without a window, with a server and a folder of its own. Both go by the game's time, which runs as fast as the machine lets it.
/// </summary>
sealed class LocalGame : IAsyncDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("corvane-play-").FullName;
    readonly ConcurrentQueue<string> faults = new();
    readonly Action<WebApplication>? prepare;
    WebApplication server;
    bool isRestarting;

    public LocalGame(int seed, Action<WebApplication>? prepare = null)
    {
        this.prepare = prepare;
        Log.Written += NoteFault;
        App.Start(new AppOptions { DataFolder = folder, Seed = seed });
        server = StartServer("http://127.0.0.1:0");
        PlayfabManager.ServerAddress = server.Urls.First();
    }

    sealed class GameTime : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => App.Time?.Utc ?? DateTime.UtcNow;
    }

    public void RestartServer()
    {
        (isRestarting, var old) = (true, server);
        old.StopAsync().Wait();
        old.DisposeAsync().AsTask().Wait();
        (isRestarting, server) = (false, StartServer(PlayfabManager.ServerAddress));
    }

    WebApplication StartServer(string address)
    {
        var started = GameServer.Build(new ServerSettings { DataFolder = Path.Combine(folder, "server"), Address = address, Clock = new GameTime(),
            RequestsPerSecond = 1_000_000 });
        started.Lifetime.ApplicationStopping.Register(End);
        prepare?.Invoke(started);
        started.Start();
        return started;
    }

    /// <summary>Starts the game as a player would, once more if it runs.</summary>
    public void Start(int seed, DateTime at, bool isDebugBuild = false)
    {
        App.Start(new AppOptions { DataFolder = folder, Seed = seed, StartsAt = at, IsDebugBuild = isDebugBuild });
        WorldLayers.Define();
        App.Load(typeof(GameBalancer).Assembly);
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        App.Scenes.Load("Launcher");
    }

    public void NoteFault(string fault) => faults.Enqueue(fault);

    /// <summary>Lets go of all that was played.</summary>
    public void Close() => App.Start(new AppOptions { DataFolder = folder });

    /// <summary>Tells what went wrong. The answer is the exit code.</summary>
    public int TellFaults()
    {
        Console.WriteLine(faults.IsEmpty ? "Nothing went wrong" : $"{faults.Count} faults:");
        foreach (var (fault, count) in faults.CountBy(fault => fault)) Console.WriteLine($"{count} times {fault}");
        return faults.IsEmpty ? 0 : 1;
    }

    public async ValueTask DisposeAsync()
    {
        Close();
        await server.DisposeAsync();
        Log.Written -= NoteFault;
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The server takes the signals that are to end the program, and would end only itself.</summary>
    void End()
    {
        if (isRestarting) return;
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        finally
        {
            Environment.Exit(1);
        }
    }

    void NoteFault(string line, bool isError)
    {
        if (isError) NoteFault(line);
    }
}
