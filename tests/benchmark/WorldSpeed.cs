/*
 * Opens the world in a window and times it at six places with frames of a fixed length. At each
 * place Run moves the local player there, counts the garbage, times plain frames and then has Draw
 * time the drawing and the whole frame for every quality. App.Drawing is set only while Draw
 * measures whole frames and is cleared again, so that the next place starts without it. All times
 * come from BestOf.
 */
using System.Diagnostics;
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Benchmark;

/// <summary>
/// Measures the busiest places of the open world: all that happens in a frame, the world's drawing at each quality, and whole frames with the interface.
/// </summary>
static class WorldSpeed
{
    const int Frames = 20;

    static readonly (string Name, Vector3 Place)[] places =
        [("Landing pad", new(120, 0, -28)), ("Booths", new(146, 0, -2)), ("Terrace", new(93, 0, -55)), ("Starfall", new(120, 0, 108)),
            ("Frostreach", new(256, 0, -28)), ("Cinder Coast", new(120, 0, -164))];

    public static void Run(string? beginning = null)
    {
        Window.Open(1280, 720, "Benchmark");
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("World");
        App.RunFor(0.5f);
        Console.WriteLine("Milliseconds a frame, at best, and in brackets the work of all processors");
        // Null becomes the empty beginning, with which every name starts.
        foreach (var (name, place) in places.Where(place => place.Name.StartsWith(beginning ?? "")))
        {
            PhotonManager.localPlayer!.Place.Position = place;
            App.RunFor(1.5f);
            // Counts what this thread allocates, not what others do for it.
            var memory = GC.GetAllocatedBytesForCurrentThread();
            App.RunFor(1);
            memory = GC.GetAllocatedBytesForCurrentThread() - memory;
            Console.WriteLine(FormattableString.Invariant($"{name}: {BestOf(RunFrame).Time:0.00} to run, with {memory} bytes of garbage a second"));
            foreach (var quality in Enum.GetValues<PictureQuality>()) Draw(quality);
        }
        // The question about one spot belongs to the timed action, so that any building put off
        // until it is first needed counts too.
        var ground = BestOf(() =>
        {
            App.Ground.Rebuild();
            App.Ground.IsWalkable(default);
        });
        Console.WriteLine(FormattableString.Invariant($"The ground is built in {ground.Time:0.0}"));
        Window.Close();
    }

    static void Draw(PictureQuality quality)
    {
        App.Display.Quality = quality;
        // Gathered once and shown again and again, so the first number holds the drawing alone and
        // not the gathering.
        var list = new DrawList();
        App.Visuals.Gather(list, App.Cameras.Main);
        var world = BestOf(() => Window.Show(list, App.Cameras.Main));
        App.Drawing = Window.Draw;
        // The picture gets as coarse as the machine demands.
        for (var i = 0; i < Frames * 3; i++) RunFrame();
        var whole = BestOf(RunFrame);
        App.Drawing = null;
        Console.WriteLine(FormattableString.Invariant(
            $"  {quality,-6} {world.Time,5:0.0} ({world.Work:0}) to draw the world, {whole.Time,5:0.0} ({whole.Work:0}) for the whole frame"));
    }

    static void RunFrame() => App.RunFrame(1 / 60f);

    /// <summary>
    /// Runs the action 5 times unmeasured, then 20 times, and keeps the least, as disturbances only
    /// add time. Time and work are kept apart and may come from different runs: 8 ms with 20 ms of
    /// work and 9 ms with 18 ms give 8 and 18.
    /// </summary>
    static (double Time, double Work) BestOf(Action action)
    {
        for (var i = 0; i < 5; i++) action();
        // Starts at the greatest value, so that the first run replaces it.
        var (time, work) = (TimeSpan.MaxValue, TimeSpan.MaxValue);
        for (var i = 0; i < Frames; i++)
        {
            var (start, before) = (Stopwatch.GetTimestamp(), Environment.CpuUsage.TotalTime);
            action();
            (time, work) = (Least(time, Stopwatch.GetElapsedTime(start)), Least(work, Environment.CpuUsage.TotalTime - before));
        }
        return (time.TotalMilliseconds, work.TotalMilliseconds);

        static TimeSpan Least(TimeSpan a, TimeSpan b) => a < b ? a : b;
    }
}
