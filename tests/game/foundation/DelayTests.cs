/*
 * Covers delayed actions, changes of the time scale and the day check. Routines need a component
 * in a scene to run on, so the constructor adds an empty Host before each test.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class DelayTests : HeadlessTest
{
    sealed class Host : Component;

    readonly Host host = new();
    int runs;

    public DelayTests() => App.Scenes.Add(new SceneObject("host", host));

    [Fact]
    public void A_delay_of_0_waits_for_the_next_frame()
    {
        // Even with a delay of 0 the action must not run inside the call. After two frames it has
        // run exactly once.
        host.PerformActionAfterDelay(() => runs++, 0);
        Assert.Equal(0, runs);
        App.RunFrame(0.01f);
        App.RunFrame(0.01f);
        Assert.Equal(1, runs);
    }

    [Fact]
    public void A_slow_motion_ends_by_itself_and_never_ends_a_pause()
    {
        TimeScaler.SlowTime(0.2f, 1);
        TimeScaler.SetTimeScale(0);
        // Long enough for the slow motion to end by itself; the scale of 0 set after it has to
        // survive that.
        App.RunFor(2);
        Assert.Equal(0, App.Time.Scale);
        TimeScaler.ResetTime();
        Assert.Equal(1, App.Time.Scale);
    }

    [Fact]
    public void A_timed_slow_motion_is_over_after_real_seconds()
    {
        host.StartRoutine(TimeControl.ExecuteSlowMo(1));
        // The scale is 0.1 meanwhile. Measured in scaled time, one second would take ten and the
        // last check would fail.
        App.RunFor(0.9f);
        Assert.Equal(0.1f, App.Time.Scale);
        App.RunFor(0.2f);
        Assert.Equal(1, App.Time.Scale);
    }

    [Theory]
    [InlineData(23 * 60 + 59, false)]
    [InlineData(24 * 60, true)]
    public void A_day_has_passed_after_24_hours(int minutes, bool hasPassed)
    {
        var start = new DateTime(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        var reference = new DateTimeOffset(start).ToUnixTimeMilliseconds();
        // True means that the day is over: 1439 minutes give false, 1440 give true. Without a
        // reference the answer is false.
        Assert.Equal(hasPassed, TimeSpanHelper.IsWithinDays(start.AddMinutes(minutes), reference, 1));
        Assert.False(TimeSpanHelper.IsWithinDays(start.AddMinutes(minutes), null, 1));
    }
}
