using System.Diagnostics;
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Benchmark;

/// <summary>Measures how long a frame of the open world takes, at its busiest places: all that happens in it, and the drawing.</summary>
static class WorldSpeed
{
    const int Frames = 60;

    static readonly (string Name, Vector3 Place)[] places =
        [("Landing pad", new(120, 0, -28)), ("Booths", new(146, 0, -2)), ("Terrace", new(93, 0, -55)), ("Starfall", new(120, 0, 108)), ("Frostreach", new(256, 0, -28)), ("Cinder Coast", new(120, 0, -164))];

    public static void Run()
    {
        Window.Open(1280, 720, "Benchmark");
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("World");
        App.RunFor(0.5f);
        foreach (var (name, place) in places)
        {
            PhotonManager.localPlayer!.Place.Position = place;
            App.RunFor(1.5f);
            var list = new DrawList();
            var view = App.Cameras.Main;
            App.Visuals.Gather(list, view);
            for (var i = 0; i < 5; i++) Window.Show(list, view);
            var memory = GC.GetAllocatedBytesForCurrentThread();
            App.RunFor(1);
            memory = GC.GetAllocatedBytesForCurrentThread() - memory;
            var frame = BestOf(() => App.RunFrame(1 / 60f));
            var work = Process.GetCurrentProcess().TotalProcessorTime;
            var drawing = BestOf(() => Window.Show(list, view));
            work = Process.GetCurrentProcess().TotalProcessorTime - work;
            Console.WriteLine(FormattableString.Invariant($"{name}: {frame:0.00} ms to run with {memory} bytes of garbage a second, {drawing:0.0} ms ({work.TotalMilliseconds / Frames:0} of all processors) to draw {list.Meshes.Sum(mesh => mesh.Value.Count)} parts of {list.Meshes.Count(mesh => mesh.Value.Count > 0)} meshes"));
        }
        var ground = BestOf(() =>
        {
            App.Ground.Rebuild();
            App.Ground.IsWalkable(default);
        });
        Console.WriteLine(FormattableString.Invariant($"The ground is built in {ground:0.0} ms"));
        Window.Close();
    }

    static double BestOf(Action action)
    {
        var best = double.MaxValue;
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}
