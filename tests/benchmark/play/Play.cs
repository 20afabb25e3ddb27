using System.Diagnostics;
using System.Globalization;
using Corvane.Server.Contract;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Corvane.Benchmark;

/// <summary>
/// Plays the game for some minutes without anybody at the keys: operations, the arena, the outskirts and whatever can be tapped, against a server of its own.
/// Meanwhile the line, the server and the season fail it now and then. Or it only watches operations that play themselves, as they do for developers.
/// Time runs as fast as the machine lets it. Every error, and every place out of which the player did not find, is told with what led there.
/// </summary>
static class Play
{
    /// <summary>After so long without anything new the player counts as stuck, and begins anew.</summary>
    const float MostPatience = 150;

    static readonly float[] frames = [1 / 60f, 1 / 30f, 1 / 30f, 1 / 12f];

    public static async Task<int> Run(string[] args, bool onlyWatches)
    {
        var minutes = args.Length > 0 ? double.Parse(args[0], CultureInfo.InvariantCulture) : 1;
        var seed = args.Length > 1 ? int.Parse(args[1], CultureInfo.InvariantCulture) : Environment.TickCount;
        Console.WriteLine(FormattableString.Invariant($"Playing for {minutes} minutes with seed {seed}"));
        var (player, trouble) = (new Player(new Random(seed), onlyWatches), new Trouble(new Random(seed)));
        await using var game = new LocalGame(seed, server => server.Use(trouble.Meet)
            .Use((http, next) => player.HasBadLine && http.TraceIdentifier.GetHashCode() % 4 == 0 ? Fail(http) : next(http)));
        for (var (start, lives) = (Stopwatch.GetTimestamp(), 0); Stopwatch.GetElapsedTime(start).TotalMinutes < minutes; lives++)
            Live(player, trouble, game, seed + lives, start, minutes);
        game.Close();
        Console.WriteLine(FormattableString.Invariant(
            $"{player.Played / 60:0} minutes of play: {player.Rooms} rooms, {player.Visits} visits to outskirts, {player.Fights} fights in the arena, {player.Taps} taps, {player.Deaths} deaths, {trouble.Count} disturbances, {GC.GetTotalMemory(true) / 1_000_000} MB"));
        return game.TellFaults();
    }

    static Task Fail(HttpContext http)
    {
        http.Response.StatusCode = StatusCodes.Status500InternalServerError;
        return http.Response.WriteAsJsonAsync(new RequestError(ErrorCode.ServerFault, "Made to fail"), Wire.Json);
    }

    /// <summary>From the start of the game until the time is up, or the game, or the player's patience.</summary>
    static void Live(Player player, Trouble trouble, LocalGame game, int seed, long start, double minutes)
    {
        game.Start(seed, App.Time.Utc, isDebugBuild: player.OnlyWatches);
        player.Begin();
        while (!App.IsQuitting && Stopwatch.GetElapsedTime(start).TotalMinutes < minutes)
        {
            var frame = frames[player.Mood];
            App.RunFrame(frame);
            player.Live(frame);
            if (!player.OnlyWatches && trouble.Live(frame, game) is { } what) player.Note(what);
            // Servers take a moment, however fast the game runs.
            Thread.Sleep(Hands.IsWaiting ? 1 : 0);
            if (player.Boredom < MostPatience) continue;
            game.NoteFault($"Stuck after{Environment.NewLine}{player.Describe()}");
            return;
        }
    }
}
