using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Corvane.Server;
using Corvane.Server.Contract;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Corvane.Benchmark;

/// <summary>
/// Plays the game for some minutes without anybody at the keys: operations, the arena, the outskirts and whatever can be tapped, against a server of its own.
/// Or it only watches operations that play themselves, as they do for developers.
/// Time runs as fast as the machine lets it. Every error, and every place out of which the player did not find, is told with what led there.
/// </summary>
static class Play
{
    /// <summary>After so long without anything new the player counts as stuck, and begins anew.</summary>
    const float MostPatience = 150;

    static readonly float[] frames = [1 / 60f, 1 / 30f, 1 / 30f, 1 / 12f];

    sealed class GameTime : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => App.Time?.Utc ?? DateTime.UtcNow;
    }

    public static async Task<int> Run(string[] args, bool onlyWatches)
    {
        var minutes = args.Length > 0 ? double.Parse(args[0], CultureInfo.InvariantCulture) : 1;
        var seed = args.Length > 1 ? int.Parse(args[1], CultureInfo.InvariantCulture) : Environment.TickCount;
        Console.WriteLine(FormattableString.Invariant($"Playing for {minutes} minutes with seed {seed}"));
        var (folder, faults) = (Directory.CreateTempSubdirectory("corvane-play-").FullName, new ConcurrentQueue<string>());
        Log.Written += (line, isError) =>
        {
            if (isError) faults.Enqueue(line);
        };
        App.Start(new AppOptions { DataFolder = folder, Seed = seed });
        await using (var server = GameServer.Build(new ServerSettings { DataFolder = Path.Combine(folder, "server"), Address = "http://127.0.0.1:0",
            Clock = new GameTime(), RequestsPerSecond = 1_000_000 }))
        {
            var player = new Player(new Random(seed), onlyWatches);
            server.Use((http, next) => player.HasBadLine && http.TraceIdentifier.GetHashCode() % 4 == 0 ? Fail(http) : next(http));
            await server.StartAsync();
            PlayfabManager.ServerAddress = server.Urls.First();
            for (var (start, lives) = (Stopwatch.GetTimestamp(), 0); Stopwatch.GetElapsedTime(start).TotalMinutes < minutes; lives++)
                Live(player, folder, seed + lives, start, minutes, faults);
            App.Start(new AppOptions { DataFolder = folder });
            Console.WriteLine(FormattableString.Invariant(
                $"{player.Played / 60:0} minutes of play: {player.Rooms} rooms, {player.Visits} visits to outskirts, {player.Fights} fights in the arena, {player.Taps} taps, {player.Deaths} deaths, {GC.GetTotalMemory(true) / 1_000_000} MB"));
            await server.StopAsync();
        }
        Directory.Delete(folder, recursive: true);
        Console.WriteLine(faults.IsEmpty ? "Nothing went wrong" : $"{faults.Count} faults:");
        foreach (var (fault, count) in faults.CountBy(fault => fault)) Console.WriteLine($"{count} times {fault}");
        return faults.IsEmpty ? 0 : 1;
    }

    static Task Fail(HttpContext http)
    {
        http.Response.StatusCode = StatusCodes.Status500InternalServerError;
        return http.Response.WriteAsJsonAsync(new RequestError(ErrorCode.ServerFault, "Made to fail"), Wire.Json);
    }

    /// <summary>From the start of the game until the time is up, or the game, or the player's patience.</summary>
    static void Live(Player player, string folder, int seed, long start, double minutes, ConcurrentQueue<string> faults)
    {
        App.Start(new AppOptions { DataFolder = folder, Seed = seed, StartsAt = App.Time.Utc, IsDebugBuild = player.OnlyWatches });
        WorldLayers.Define();
        App.Load(typeof(GameBalancer).Assembly);
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        App.Scenes.Load("Launcher");
        player.Begin();
        while (!App.IsQuitting && Stopwatch.GetElapsedTime(start).TotalMinutes < minutes)
        {
            var frame = frames[player.Mood];
            App.RunFrame(frame);
            player.Live(frame);
            // Servers take a moment, however fast the game runs.
            Thread.Sleep(player.IsWaiting ? 1 : 0);
            if (player.Boredom < MostPatience) continue;
            faults.Enqueue($"Stuck after{Environment.NewLine}{player.Describe()}");
            return;
        }
    }
}
