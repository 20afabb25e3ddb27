/*
 * Measures the Training scene with the hero alone, then again with forty of each species in turn,
 * and prints the difference, which is what the crowd adds to a frame. The hero is invulnerable so
 * that no round ends early, and each crowd is removed before the next comes.
 */
using System.Diagnostics;

namespace Corvane.Benchmark;

/// <summary>What forty enemies cost that hunt the hero: the milliseconds of a usual frame, and garbage.</summary>
static class Crowd
{
    const int Enemies = 40, Frames = 900;

    public static void Run()
    {
        App.Start(new AppOptions { Seed = 1 });
        WorldLayers.Define();
        App.Load(typeof(GameBalancer).Assembly);
        App.Scenes.Load("Training");
        App.RunFor(1);
        HeroManager.localHero!.isInvunerable = true;
        // The first frames are slower than all others.
        Measure();
        var alone = Measure();
        foreach (var species in App.Definitions.All<EnemyData>())
        {
            for (var i = 0; i < Enemies; i++)
                UnitManager.Instance.TrySpawnUnit(1, species.id, EnemyRarity.Basic, EnemyRank.Minion, default, SpawnCaller.worldWaveSpawner, 35);
            // Keeps the cost of spawning out of the figures.
            App.RunFor(5);
            var crowd = Measure();
            Console.WriteLine(FormattableString.Invariant(
                $"{species.displayName,-16} {crowd.Milliseconds - alone.Milliseconds:0.000} ms, {crowd.Bytes - alone.Bytes} bytes a frame"));
            UnitManager.Instance.DespawnAllEnemies();
        }
    }

    /// <summary>
    /// Takes the median time, so a few slow frames hardly count, but the mean of the bytes, which
    /// includes every allocation on this thread.
    /// </summary>
    static (double Milliseconds, long Bytes) Measure()
    {
        var times = new double[Frames];
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            App.RunFrame(1 / 60f);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Array.Sort(times);
        return (times[Frames / 2], bytes / Frames);
    }
}
