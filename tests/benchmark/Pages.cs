/*
 * Opens the game in a window, fills an account with example data and visits the views one after
 * the other. Each page gets six seconds to settle, then Run compares the processor time and the
 * frame count before and after three more seconds. The rows are collected first and printed at the
 * end, the busiest page on top.
 */
using System.Diagnostics;
using System.Globalization;
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Benchmark;

/// <summary>Lists the pages that cover the world by the work of all processors while nobody touches them, in percent of one core.</summary>
static class Pages
{
    static readonly TimeSpan settling = TimeSpan.FromSeconds(6), watching = TimeSpan.FromSeconds(3);

    public static void Run(string[] beginnings)
    {
        Window.Open(1280, 720, "Benchmark");
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        ExampleServer.StandIn();
        App.Scenes.Load("Training");
        App.Drawing = Window.Draw;
        RunFor(TimeSpan.FromSeconds(1));
        ExampleAccount.Fill();
        var costs = new List<(viewName Page, double Work, long Frames)>();
        foreach (var view in ViewManager.instance.views)
        {
            // Without beginnings every name passes; with some, a name must start with one of them.
            if (view.elements.Count == 0 || (beginnings.Length > 0 && !beginnings.Any(view.name.ToString().StartsWith))) continue;
            ViewManager.instance.ClearViewStack();
            ExampleSubjects.Open(view.name);
            RunFor(settling);
            if (App.Cameras.IsOn) continue;
            var (work, frame) = (Environment.CpuUsage.TotalTime, App.Time.Frame);
            RunFor(watching);
            // Processor time adds up over all threads, so 1.5 seconds of work in 3 seconds are 50
            // %, and several busy cores give more than 100.
            costs.Add((view.name, (Environment.CpuUsage.TotalTime - work) / watching * 100, App.Time.Frame - frame));
        }
        foreach (var (page, work, frames) in costs.OrderByDescending(cost => cost.Work))
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{work,4:0} % {page} at {frames / watching.TotalSeconds:0} frames a second"));
        Window.Close();
    }

    static void RunFor(TimeSpan time)
    {
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < time;) Window.RunFrame();
    }
}
