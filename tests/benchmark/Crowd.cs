using System.Diagnostics;

namespace Corvane.Benchmark;

/// <summary>What forty enemies cost that hunt the hero: milliseconds a frame, and garbage.</summary>
static class Crowd
{
    const int Enemies = 40, Seconds = 10, FrameRate = 60;

    public static void Run()
    {
        App.Start(new AppOptions { Seed = 1 });
        WorldLayers.Define();
        App.Load(typeof(GameBalancer).Assembly);
        DataStore.Initialise();
        App.Scenes.Load("Training");
        App.RunFor(1);
        HeroManager.localHero!.isInvunerable = true;
        // The first frames are slower than all others.
        App.RunFor(Seconds);
        var alone = Measure();
        foreach (var species in App.Definitions.All<EnemyData>())
        {
            for (var i = 0; i < Enemies; i++)
                UnitManager.Instance.TrySpawnUnit(1, species.id, EnemyRarity.Basic, EnemyRank.Minion, default, SpawnCaller.worldWaveSpawner, 35);
            App.RunFor(3);
            var crowd = Measure();
            Console.WriteLine(FormattableString.Invariant($"{species.displayName,-16} {crowd.Milliseconds - alone.Milliseconds:0.000} ms, {crowd.Bytes - alone.Bytes} bytes a frame"));
            UnitManager.Instance.DespawnAllEnemies();
        }
    }

    static (double Milliseconds, long Bytes) Measure()
    {
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        App.RunFor(Seconds, 1f / FrameRate);
        return (watch.Elapsed.TotalMilliseconds / (Seconds * FrameRate), (GC.GetAllocatedBytesForCurrentThread() - bytes) / (Seconds * FrameRate));
    }
}
