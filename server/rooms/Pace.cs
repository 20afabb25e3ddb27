using System.Diagnostics;

namespace Corvane.Server;

/// <summary>Slows down whoever does something too often, without losing anything: so many times at once are free, and so many a second after that.</summary>
public sealed class Pace(int atOnce, int perSecond)
{
    long used;

    /// <summary>Nothing is left of what was done at once.</summary>
    public bool IsIdle => used <= Stopwatch.GetTimestamp();

    /// <summary>Counts one more time, and ends when it may happen.</summary>
    public Task Keep()
    {
        var now = Stopwatch.GetTimestamp();
        used = Math.Max(now, used) + Stopwatch.Frequency / perSecond;
        var ahead = Stopwatch.GetElapsedTime(now, used) - TimeSpan.FromSeconds((double)atOnce / perSecond);
        return ahead > TimeSpan.Zero ? Task.Delay(ahead) : Task.CompletedTask;
    }
}
