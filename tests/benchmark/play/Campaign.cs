using System.Diagnostics;
using System.Globalization;
using System.Text.Json;

namespace Corvane.Benchmark;

/// <summary>
/// Asked before a number of the game changes: how do its fights end for a modest player, who plays them with keys and against a real server?
/// <code>
/// campaign MINUTES SEED             a new player's career, as far as it gets in so many minutes of this machine
/// campaign MINUTES SEED FOLDER      keeps the runs there, and tells the tables of all seeds that did; with 0 minutes it only tells them
/// </code>
/// More may be asked for behind that:
/// <code>
/// dodges                            the player does
/// arena                             a new player in the arena, again and again
/// 20 11 rare 60                     operation 20 again and again, at class level 11, in such gear, with so many season points
/// </code>
/// Each process plays one career. Start several side by side, with other seeds: a handful of runs says little.
/// </summary>
static class Campaign
{
    const string Ending = ".runs";

    public static async Task<int> Run(string[] args)
    {
        if (args.Length < 2)
        {
            Console.Error.WriteLine("Say how long, and by which seed: campaign MINUTES SEED");
            return 2;
        }
        var (minutes, seed) = (double.Parse(args[0], CultureInfo.InvariantCulture), int.Parse(args[1], CultureInfo.InvariantCulture));
        var wishes = args[2..];
        var folder = wishes.FirstOrDefault(wish => wish.Contains(Path.DirectorySeparatorChar));
        if (folder is not null) Directory.CreateDirectory(folder);
        var runs = minutes > 0 ? await Play(minutes, seed, folder, [.. wishes.Where(wish => wish != folder)]) : [];
        CampaignTables.Print(folder is null ? runs : ReadAll(folder));
        return 0;
    }

    static async Task<List<RunRecord>> Play(double minutes, int seed, string? folder, string[] wishes)
    {
        var runs = new List<RunRecord>();
        var outfit = Outfit.Read([.. wishes.Where(wish => wish is not ("dodges" or "arena"))]);
        await using var game = new LocalGame(seed);
        var career = new Career(game, seed, wishes.Contains("dodges"));
        career.Begin();
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalMinutes < minutes;)
        {
            var run = wishes.Contains("arena") ? career.VisitArena() : outfit is null ? career.GoOn() : career.Play(outfit.Operation, outfit);
            runs.Add(run);
            Console.WriteLine(run.Tell());
            if (folder is not null) File.AppendAllLines(Path.Combine(folder, $"{seed}{Ending}"), [JsonSerializer.Serialize(run)]);
        }
        game.Close();
        game.TellFaults();
        return runs;
    }

    static List<RunRecord> ReadAll(string folder) =>
        [.. Directory.GetFiles(folder, "*" + Ending).SelectMany(File.ReadLines).Select(line => JsonSerializer.Deserialize<RunRecord>(line)!)];
}
