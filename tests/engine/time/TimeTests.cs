/*
 * Checks game time against real time, and the routines, physics steps and events that depend on
 * them. A host object carries the routines, and After writes a name into the log when its wait is
 * over. App.RunFor and App.RunFrame push time forward by known amounts, so the log shows what
 * ended and in which order. Time.Request slows or stops game time while real time goes on.
 */
namespace Corvane.Engine.Tests;

public class TimeTests : HeadlessTest
{
    /// <summary>
    /// Empty because it just lends its object to routines and serves as owner of a time request.
    /// </summary>
    sealed class Host : Component;

    readonly Host host = new();
    readonly List<string> log = [];

    public TimeTests() => App.Scenes.Add(new SceneObject("host", host));

    IEnumerator<Wait> After(Wait wait, string name)
    {
        yield return wait;
        log.Add(name);
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(0.5f, 4)]
    public void Game_waits_stretch_with_the_scale(float scale, float realSeconds)
    {
        App.Time.Request(scale);
        host.StartRoutine(After(Wait.Seconds(2), "done"));
        // Two game seconds at scale 0.5 take four real ones. The checks lie 0.05 s before and
        // after that moment.
        App.RunFor(realSeconds - 0.05f);
        Assert.Empty(log);
        App.RunFor(0.1f);
        Assert.Equal(["done"], log);
    }

    [Fact]
    public void At_scale_0_only_real_time_goes_on()
    {
        App.Time.Request(0);
        host.StartRoutine(After(Wait.Seconds(0.1f), "game"));
        host.StartRoutine(After(Wait.AfterStep, "step"));
        host.StartRoutine(After(Wait.RealSeconds(0.1f), "real"));
        host.StartRoutine(After(Wait.EndOfFrame, "end"));
        host.StartRoutine(After(Wait.Until(() => App.Time.Frame > 3), "condition"));
        App.RunFor(1);
        // "game" and "step" are missing because neither game time nor physics steps advance at
        // scale 0. The others come as they fall due: in the first frame, once the frame number
        // passes 3, and after 0.1 real seconds.
        Assert.Equal(["end", "condition", "real"], log);
    }

    [Fact]
    public void The_lowest_wish_counts_and_ends_with_its_time_or_owner()
    {
        App.Time.Request(0.2f, realSeconds: 1);
        // Owned by the host, so it ends when the host's object is destroyed. Until then 0 wins
        // over 0.2.
        var pause = App.Time.Request(0, host);
        Assert.Equal(0, App.Time.Scale);
        App.RunFor(0.5f);
        host.Object.Destroy();
        App.RunFrame(0.02f);
        Assert.Equal(0.2f, App.Time.Scale);
        // 1.12 s have passed in all, so the first wish is over. Its second ran in real time, also
        // while the scale was 0.
        App.RunFor(0.6f);
        Assert.Equal(1, App.Time.Scale);
        // Ending a request that is already over must change nothing.
        pause.End();
        Assert.Equal(1, App.Time.Scale);
    }

    [Theory]
    [InlineData(1 / 30f)]
    [InlineData(1 / 60f)]
    [InlineData(1 / 144f)]
    public void Physics_steps_are_as_many_at_every_frame_rate(float frame)
    {
        var steps = new List<string>();
        App.Scenes.Add(new SceneObject("s", new Recorder("s", steps)));
        App.RunFor(2, frame);
        // About 50 steps a second whatever the frame rate, so 100 in two seconds. One more or less
        // is allowed for where the last frame falls.
        Assert.InRange(steps.Count(s => s == "s step"), 99, 101);
    }

    [Fact]
    public void A_routine_runs_inside_the_call_up_to_its_first_wait_and_never_on_an_inactive_object()
    {
        host.StartRoutine(Steps());
        // Logged before any frame has run, so StartRoutine itself runs the routine as far as its
        // first yield.
        Assert.Equal(["first"], log);
        App.RunFrame(0.02f);
        Assert.Equal(["first", "second"], log);

        host.Object.IsActive = false;
        // On an inactive object the routine comes back already over, and the log does not grow.
        Assert.True(host.StartRoutine(Steps()).IsOver);
        Assert.Equal(2, log.Count);

        IEnumerator<Wait> Steps()
        {
            log.Add("first");
            yield return Wait.NextFrame;
            log.Add("second");
        }
    }

    [Fact]
    public void Deactivating_drops_routines_for_good()
    {
        host.StartRoutine(After(Wait.Seconds(0.1f), "late"));
        host.Object.IsActive = false;
        // Switched on again before a frame has run, so the routine must have been dropped at the
        // moment of switching off.
        host.Object.IsActive = true;
        App.RunFor(1);
        Assert.Empty(log);
    }

    [Fact]
    public void Who_waits_for_a_routine_goes_on_in_the_frame_in_which_it_ends()
    {
        var ends = new List<long>();
        var inner = default(Routine);
        host.StartRoutine(Outer());
        App.RunFor(0.5f);
        // Inner notes its frame first and Outer second. Equal numbers mean that the waiting
        // routine went on without losing a frame.
        Assert.Equal(ends[0], ends[1]);

        IEnumerator<Wait> Outer()
        {
            yield return Wait.NextFrame;
            inner = host.StartRoutine(Inner());
            yield return Wait.For(inner);
            ends.Add(App.Time.Frame);
        }

        IEnumerator<Wait> Inner()
        {
            yield return Wait.Seconds(0.1f);
            ends.Add(App.Time.Frame);
        }
    }

    [Fact]
    public void Listeners_present_at_the_start_hear_an_event_and_a_failing_one_stops_nobody()
    {
        Action? happened = null;
        // Adding to a delegate makes a new one, so "late" joins the variable but not the list that
        // is being raised.
        happened += () => { log.Add("one"); happened += () => log.Add("late"); };
        // A plain call would stop at this exception. Raise goes on to the next listener and
        // reports the error, which ExpectError hands back.
        happened += () => throw new InvalidOperationException("deaf");
        happened += () => log.Add("two");
        happened.Raise();
        Assert.Equal(["one", "two"], log);
        Assert.Contains("deaf", ExpectError());
    }
}
