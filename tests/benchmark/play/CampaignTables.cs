/*
 * Turns the records of many runs into three tables on the console: how the operations went, which
 * rooms brought falls, and who did the hurting. Print filters the runs once and hands the same
 * list to each table, which groups it by operation and sorts it by that key. Row and Name keep the
 * columns and the names alike, and nothing is kept between calls.
 */
using System.Globalization;
using RarityKey = Rarity.RarityKey;

namespace Corvane.Benchmark;

/// <summary>Tells how the runs of all players ended. What somebody has won before plays itself, and is left out.</summary>
static class CampaignTables
{
    /// <summary>By this try nearly everybody should have won.</summary>
    const int Tries = 3;

    const int MostHurts = 12;

    public static void Print(List<RunRecord> runs)
    {
        // Operation 0 is the arena. Career sets no try for it, so it is let in by its number.
        var fights = runs.FindAll(run => run.Try > 0 || run.Operation == 0);
        // Without fights not even the headings are printed.
        if (fights.Count == 0) return;
        PrintOperations(fights);
        PrintRooms(fights);
        PrintHurts(fights);
        if (fights.Sum(run => run.RoomsLeft) is > 0 and var left) Console.WriteLine($"\n{left} rooms took so long that they were ended for it.");
    }

    static void PrintOperations(List<RunRecord> fights)
    {
        Console.WriteLine("\nHow each operation began, in the median, and how it went. Wanted: half of the first tries won, nearly all by the third, and nearly all by who dodges.");
        Row("operation", "dodges", "players", "day", "class", "gear", "points", "1st try", $"by the {Tries}rd", "minutes", "boss s", "rooms");
        foreach (var runs in fights.GroupBy(run => (run.Operation, run.Dodges)).OrderBy(runs => runs.Key))
        {
            // A seed stands for one player. Its runs are put in the order of their tries, so that
            // tries[0] is the first one.
            var players = runs.GroupBy(run => run.Seed).Select(tries => tries.OrderBy(run => run.Try).ToArray()).ToArray();
            RunRecord[] first = [.. players.Select(tries => tries[0])];
            // Whoever has not had all tries yet says nothing about them.
            var whole = Array.FindAll(players, tries => tries.Length >= Tries || tries.Any(run => run.HasWon));
            // The conditions come from first tries alone, the minutes and rooms from all runs. A
            // player with two defeats is missing from the share by the third try, one with three
            // defeats counts as not won, and one who won at once counts already. Boss seconds are
            // averaged over runs that have some; DefaultIfEmpty makes it 0 where none has, as
            // Average fails on nothing.
            Row(Name(runs.Key.Operation), runs.Key.Dodges ? "yes" : "no", players.Length, Median(first, run => run.Day),
                $"{Median(first, run => run.ClassLevel)} ({first.Min(run => run.ClassLevel)}-{first.Max(run => run.ClassLevel)})",
                $"{Median(first, run => run.GearLevel):0} {(RarityKey)Math.Round(Median(first, run => run.GearRarity))}", Median(first, run => run.Points),
                $"{first.Count(run => run.HasWon)} of {first.Length}", $"{whole.Count(tries => tries.Take(Tries).Any(run => run.HasWon))} of {whole.Length}",
                runs.Average(run => run.Seconds) / 60, runs.Where(run => run.BossSeconds > 0).Select(run => run.BossSeconds).DefaultIfEmpty().Average(),
                runs.Average(run => run.Rooms.Count));
        }
    }

    static void PrintRooms(List<RunRecord> fights)
    {
        Console.WriteLine("\nFalls by kind of room, and how low the health was in it and how many seconds it took on average.");
        Row("operation", "", "visits", "falls", "health %", "seconds", "room");
        // Each room is paired with the operation of its run, so a visit is one room in one run,
        // and a run with two rooms of a kind counts twice.
        foreach (var visits in fights.SelectMany(run => run.Rooms, (run, room) => (run.Operation, Room: room)).GroupBy(visit => (visit.Operation, visit.Room.Kind))
            .OrderBy(visits => visits.Key))
            Row(Name(visits.Key.Operation), "", visits.Count(), visits.Sum(visit => visit.Room.Falls.Length), visits.Average(visit => visit.Room.Lowest),
                visits.Average(visit => visit.Room.Seconds), visits.Key.Kind);
    }

    static void PrintHurts(List<RunRecord> fights)
    {
        Console.WriteLine("\nWho hurts: percent of the whole health in a run, and with one hit. A star is for packs; \"zone\" is what burns, blows up or comes from afar.");
        foreach (var runs in fights.GroupBy(run => run.Operation).OrderBy(runs => runs.Key))
        {
            // The mean divides by all runs of the operation, also those without this hurt: 60
            // percent in one of three runs gives 20. The other number is the hardest single hit in
            // any of them.
            var hurts = runs.SelectMany(run => run.Hurts).GroupBy(hurt => hurt.Key)
                .Select(hurt => (Name: hurt.Key, Mean: hurt.Sum(run => run.Value.Sum) / runs.Count(), Most: hurt.Max(run => run.Value.Most)))
                .OrderByDescending(hurt => hurt.Mean).Take(MostHurts);
            Console.WriteLine($"{Name(runs.Key),-9} " + string.Join(", ", hurts.Select(hurt => $"{hurt.Name} {hurt.Mean}, {hurt.Most}")));
        }
    }

    /// <summary>
    /// Numbers get at most one decimal, so 2.46 becomes 2.5 and 3 stays 3; texts ignore the format.
    /// A cell longer than 12 is not cut and pushes the rest of its row to the right.
    /// </summary>
    static void Row(params ReadOnlySpan<object> cells)
    {
        foreach (var cell in cells) Console.Write(string.Create(CultureInfo.InvariantCulture, $"{cell:0.#}").PadRight(12));
        Console.WriteLine();
    }

    static string Name(int operation) => operation == 0 ? "arena" : $"{operation}";

    /// <summary>
    /// Takes the upper of the two middle values when the count is even: of 1, 2, 3 and 4 it is 3.
    /// Needs at least one run.
    /// </summary>
    static float Median(RunRecord[] runs, Func<RunRecord, float> value) => runs.Select(value).Order().ElementAt(runs.Length / 2);
}
