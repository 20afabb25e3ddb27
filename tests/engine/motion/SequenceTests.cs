/*
 * Tests a Sequence that moves scene objects along timed tracks and calls signals at set times. The
 * constructor builds one sequence of 1 second and puts it in the scene with the bot; the tests
 * then play, seek or pause it. Signals write to a shared list, so its content shows both which ran
 * and in what order.
 */
namespace Corvane.Engine.Tests;

public class SequenceTests : HeadlessTest
{
    static readonly Vector3 high = new(0, 10, 0);

    readonly List<string> calls = [];
    readonly SceneObject bot = new("Bot");
    readonly Sequence sequence;

    public SequenceTests()
    {
        // Signals are added out of order on purpose: they have to be called by their time, not by
        // when they were added.
        sequence = new Sequence(1,
            new Track("Bot").Move(0.2f, high).Move(0.7f, default, Ease.Linear).Turn(0, default).Turn(1, new Vector3(0, 720, 0), Ease.Linear),
            new Track("Light").Active(0.5f, 0.8f))
            .At(1, () => calls.Add("end"))
            .At(0, () => calls.Add("begin"))
            .At(0.5f, () => calls.Add("half"));
        sequence.Ended.Add(() => calls.Add("over"));
        App.Scenes.Add(new SceneObject("scene", sequence).With(bot));
    }

    [Fact]
    public void Plays_its_tracks_and_signals_and_tells_its_end_once()
    {
        sequence.Play();
        App.RunFor(0.45f);
        Assert.Equal(["begin"], calls);
        // The linear move from 10 to 0 runs from 0.2 to 0.7, so 0.45 is halfway: 5.
        Assert.Equal(5, bot.Place.Position.Y, 0.05f);
        App.RunFor(1);
        Assert.Equal(["begin", "half", "end", "over"], calls);
        Assert.Equal(default, bot.Place.Position);
        Assert.True(sequence.IsOver);
        sequence.Play();
        Assert.Equal(high, bot.Place.Position);
    }

    [Fact]
    public void Shows_any_time_without_playing()
    {
        var light = new SceneObject("lamp");
        App.Scenes.Add(light);
        sequence.Bind("Light", light);
        sequence.Bind("Nobody", light);
        sequence.Time = 0.6f;
        // Setting Time alone moves nothing; Show applies it.
        Assert.Equal(default, bot.Place.Position);
        sequence.Show();
        Assert.Equal(2, bot.Place.Position.Y, 0.01f);
        Assert.True(light.IsActive);
        sequence.Time = 0;
        sequence.Stop();
        sequence.Show();
        App.RunFor(2);
        // Time 0 lies before the first key at 0.2, whose value already holds there.
        Assert.Equal(high, bot.Place.Position);
        Assert.False(light.IsActive);
        Assert.Empty(calls);
    }

    [Fact]
    public void Pauses_and_stops_without_an_end()
    {
        sequence.Play();
        App.RunFor(0.3f);
        sequence.Pause();
        App.RunFor(2);
        Assert.Equal(0.3f, sequence.Time, 0.01f);
        sequence.Resume();
        App.RunFor(0.3f);
        sequence.Stop();
        App.RunFor(2);
        Assert.Equal(["begin", "half"], calls);
        Assert.Equal(0.6f, sequence.Time, 0.01f);
    }

    [Fact]
    public void A_signal_may_begin_it_again_and_a_lost_object_is_passed_over()
    {
        var isFirst = true;
        sequence.At(0.9f, () =>
        {
            // Without this guard the sequence would restart itself at 0.9 in each pass and never
            // end.
            if (!isFirst) return;
            isFirst = false;
            sequence.Time = 0;
            sequence.Play();
        });
        sequence.Play();
        App.RunFor(0.1f);
        bot.Destroy();
        App.RunFor(1.85f);
        // The first pass breaks off at 0.9, before "end"; the second is over at about 1.9 of the
        // 1.95 seconds run.
        Assert.Equal(["begin", "half", "begin", "half", "end", "over"], calls);
    }
}
