/*
 * Gives the server a time that only a test changes. Timers made through CreateTimer wait in a
 * list; setting Now takes out those that are due and runs them on the caller's thread before the
 * setter returns. One lock guards the list and the time while they change.
 */
namespace Corvane.Server.Tests;

/// <summary>A clock that stands still until a test moves it, which also sets off the timers that were due.</summary>
public sealed class TestClock : TimeProvider
{
    readonly Lock gate = new();
    readonly List<Timer> timers = [];
    DateTimeOffset now = new(2026, 3, 10, 12, 0, 0, TimeSpan.Zero);

    public DateTimeOffset Now
    {
        get => now;
        set
        {
            Timer[] due;
            lock (gate)
            {
                now = value;
                due = [.. timers.Where(timer => timer.Due <= now)];
                // A due timer leaves the list before it runs, so it fires once until its callback
                // calls Change again; the period is not used.
                timers.RemoveAll(timer => timer.Due <= now);
            }
            // The callbacks run outside the lock, so one that waits for another thread using the
            // clock's timers does not block it.
            foreach (var timer in due)
                timer.Run();
        }
    }

    public override DateTimeOffset GetUtcNow() => Now;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class Timer(TestClock clock, Action run) : ITimer
    {
        public DateTimeOffset Due { get; private set; }
        public Action Run => run;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (clock.gate)
            {
                clock.timers.Remove(this);
                Due = clock.now + dueTime;
                // An infinite due time leaves the timer out of the list, which is also how Dispose
                // stops it. A due time of zero waits for the next setting of Now.
                if (dueTime != Timeout.InfiniteTimeSpan)
                    clock.timers.Add(this);
            }
            return true;
        }

        public void Dispose() => Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
