using System.Diagnostics;

namespace Corvane.Tests;

/// <summary>
/// Plays on until what other threads and the server do has happened. Its end is one of real time, since a busy machine may let the game run on long before
/// them.
/// </summary>
static class Patience
{
    static readonly TimeSpan Longest = TimeSpan.FromSeconds(60);

    public static void Until(Func<bool> condition, Action play)
    {
        for (var start = Stopwatch.GetTimestamp(); !condition(); Thread.Sleep(1))
        {
            Assert.True(Stopwatch.GetElapsedTime(start) < Longest, "It has not happened for a long time");
            play();
        }
    }
}
