/*
 * Tests tweens, which lead a value to its goal while the app runs frames. Each test starts tweens
 * on the shared object's Place or on a small Part component, lets time pass with App.RunFor, and
 * then looks at the value and at what the completions did. Time moves only through those calls, so
 * the expected numbers follow from the lengths given. The tests cover how tweens end, how they
 * share a value, which clock they follow and how they are put in a row.
 */
namespace Corvane.Engine.Tests;

public class TweenTests : HeadlessTest
{
    readonly SceneObject thing = new("thing");

    public TweenTests() => App.Scenes.Add(thing);

    Place Place => thing.Place;

    sealed class Part : Component
    {
        public float Fill { get; set; }

        /// <summary>
        /// The lambdas get the part as an argument and capture nothing, so C# can reuse their
        /// delegates. A captured variable would allocate on each call and break the garbage test.
        /// </summary>
        public Tween FillTo(float fill, float seconds) => this.Glide(fill, seconds, p => p.Fill, (p, v) => p.Fill = v);

        /// <summary>
        /// Goes on once the tween is over, whether it arrived or was stopped; the caller tells the
        /// two apart by the tween's own Then.
        /// </summary>
        public IEnumerator<Wait> WaitFor(Tween tween, Action then)
        {
            yield return Wait.For(tween);
            then();
        }
    }

    [Fact]
    public void Arrives_exactly_at_its_time_and_says_so_once()
    {
        var arrivals = 0;
        Place.MoveTo(new Vector3(0.1f, 0.2f, 0.3f), 0.5f).Then(() => arrivals++);
        // Stops one sixtieth of a second early, where the completion must not have been called
        // yet.
        App.RunFor(0.5f - 1 / 60f);
        Assert.Equal(0, arrivals);
        App.RunFor(0.5f);
        Assert.Equal(new Vector3(0.1f, 0.2f, 0.3f), Place.Position);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void Stopping_calls_no_completion_and_frees_who_waits()
    {
        var part = thing.Add(new Part());
        var (hasArrived, hasGoneOn) = (false, false);
        var tween = Place.MoveTo(Vector3.One, 1).Then(() => hasArrived = true);
        part.StartRoutine(part.WaitFor(tween, () => hasGoneOn = true));
        App.RunFor(0.5f);
        Assert.False(hasGoneOn);
        Place.StopTweens();
        App.RunFor(1);
        Assert.True(hasGoneOn);
        Assert.False(hasArrived);
        Assert.NotEqual(Vector3.One, Place.Position);
    }

    [Fact]
    public void Without_length_the_value_is_set_at_once_and_only_once()
    {
        var hasArrived = false;
        Place.MoveTo(Vector3.One, 0).Then(() => hasArrived = true);
        Assert.Equal(Vector3.One, Place.Position);
        Assert.False(hasArrived);
        // Changes the value between the immediate set and the later completion. If the tween wrote
        // its goal again on completing, the position would jump back to One.
        Place.Position = default;
        App.RunFor(0.1f);
        Assert.True(hasArrived);
        Assert.Equal(default, Place.Position);

        // A delay holds back even a tween without length: nothing has changed after 0.1 seconds,
        // and the goal is set by 0.3.
        Place.MoveTo(Vector3.One, 0).Delay(0.2f);
        App.RunFor(0.1f);
        Assert.Equal(default, Place.Position);
        App.RunFor(0.2f);
        Assert.Equal(Vector3.One, Place.Position);
    }

    [Fact]
    public void Ends_silently_when_its_target_is_gone_but_goes_on_while_that_is_inactive()
    {
        var arrivals = 0;
        Place.MoveTo(Vector3.One, 0.2f).Then(() => arrivals++);
        // Inactivity does not halt the tween, so it still arrives within the 0.3 seconds;
        // destroying the object below ends the next one without a completion.
        thing.IsActive = false;
        App.RunFor(0.3f);
        Assert.Equal(1, arrivals);

        var tween = Place.MoveTo(default, 0.2f).Then(() => arrivals++);
        thing.Destroy();
        App.RunFor(0.3f);
        Assert.True(tween.IsOver);
        Assert.Equal(1, arrivals);
        Assert.Equal(Vector3.One, Place.Position);
    }

    [Fact]
    public void Stopping_a_target_leaves_other_targets_alone_and_stopping_an_object_does_not()
    {
        var part = new SceneObject("child").Add(new Part());
        part.Object.SetParent(thing);
        var (fill, move) = (part.FillTo(1, 1), part.Place.MoveTo(Vector3.One, 1));
        // Stops what has this Place as its target. The fill belongs to the Part on the same object
        // and goes on, until stopping the parent object reaches the components of its child too.
        part.Place.StopTweens();
        Assert.True(move.IsOver);
        Assert.False(fill.IsOver);
        thing.StopTweens();
        Assert.True(fill.IsOver);
    }

    [Fact]
    public void The_tween_that_began_last_has_the_value_and_the_other_still_completes()
    {
        var hasArrived = false;
        Place.MoveTo(new Vector3(9, 0, 0), 0.5f).Then(() => hasArrived = true);
        var endless = Place.TurnBy(new Vector3(0, 360, 0), 1).Repeat();
        App.RunFor(0.1f);
        // This move begins at 0.1 and is over at 0.2, while the first lasts until 0.5. The older
        // one must no longer write the position, yet its completion still comes at its own time.
        Place.MoveTo(new Vector3(-1, 0, 0), 0.1f);
        Place.TurnTo(Quaternion.Identity, 0.1f);
        App.RunFor(0.2f);
        // An endless tween would never complete by itself, so losing its value to TurnTo has to
        // end it.
        Assert.True(endless.IsOver);
        Assert.False(hasArrived);
        App.RunFor(0.4f);
        Assert.True(hasArrived);
        Assert.Equal(new Vector3(-1, 0, 0), Place.Position);
        Assert.Equal(Quaternion.Identity, Place.Rotation);
    }

    [Fact]
    public void A_delayed_tween_begins_where_the_one_before_has_led()
    {
        Place.ScaleTo(2, 0.1f);
        // The start value is read when the delay ends, not here. The scale has then reached 2, so
        // at 0.15 seconds, halfway back to 1, it is about 1.5; a start read now would give 1.
        Place.ScaleTo(1, 0.1f).Ease(Ease.Linear).Delay(0.1f);
        App.RunFor(0.15f);
        Assert.InRange(Place.LocalScale.X, 1.4f, 1.6f);
        App.RunFor(0.1f);
        Assert.Equal(Vector3.One, Place.LocalScale);
    }

    [Fact]
    public void Punches_leave_nothing_behind_whatever_else_moves_the_value()
    {
        Place.LocalScale = new Vector3(0.1f);
        Place.ScaleTo(0.7f, 0.3f);
        Place.PunchScale(new Vector3(0.3f), 0.5f);
        App.RunFor(0.1f);
        // Begins a second punch while the first punch and ScaleTo still run. Each punch has to
        // take back just its own offset, or the scale would not end at exactly 0.7.
        Place.PunchScale(new Vector3(0.3f), 0.5f);
        App.RunFor(0.1f);
        Place.PunchPosition(Vector3.UnitX, 0.5f, vibrato: 1);
        Place.PunchRotation(new Vector3(0, 20, 0), 0.5f, vibrato: 4, elasticity: 0.1f);
        App.RunFor(0.25f);
        // With a vibrato of 1 the punch is at its full offset halfway through, 0.25 of 0.5
        // seconds.
        Assert.Equal(1, Place.Position.X, 0.05f);
        App.RunFor(0.5f);
        Assert.Equal(new Vector3(0.7f), Place.LocalScale);
        Assert.Equal(default, Place.Position);
        Assert.Equal(Quaternion.Identity, Place.Rotation);

        Place.PunchScale(new Vector3(0.3f), 0.5f);
        App.RunFor(0.05f);
        Assert.NotEqual(new Vector3(0.7f), Place.LocalScale);
        // Stopping in the middle of a punch must also remove its offset, not freeze it in the
        // scale.
        Place.StopTweens();
        Assert.Equal(new Vector3(0.7f), Place.LocalScale);
    }

    [Fact]
    public void Jumps_in_arcs_and_turns_by_more_than_one_turn()
    {
        // Each of the two jumps takes 0.4 seconds and covers 4 units. At 0.2 the object is at the
        // top of the first arc, X 2 and Y 3, and at 0.4 it lands between the jumps.
        Place.JumpTo(new Vector3(8, 0, 0), height: 3, jumps: 2, seconds: 0.8f);
        // A quarter of 720 degrees is 180, which a turn along the shortest way could not tell from
        // none, as 720 ends where it began.
        Place.TurnBy(new Vector3(0, 720, 0), 0.8f).Ease(Ease.Linear);
        App.RunFor(0.2f);
        Assert.Equal(2, Place.Position.X, 0.01f);
        Assert.Equal(3, Place.Position.Y, 0.01f);
        Assert.Equal(180, MathF.Abs(Place.Yaw), 0.5f);
        App.RunFor(0.2f);
        Assert.Equal(0, Place.Position.Y, 0.01f);
        App.RunFor(0.5f);
        Assert.Equal(new Vector3(8, 0, 0), Place.Position);
    }

    [Theory]
    [InlineData(false, 0.25f, 0.25f)]
    [InlineData(false, 1.25f, 0.25f)]
    [InlineData(true, 1.25f, 0.75f)]
    [InlineData(true, 40.25f, 0.25f)]
    public void Endless_tweens_repeat_or_go_back_and_forth(bool isBackAndForth, float after, float expected)
    {
        var part = thing.Add(new Part());
        var tween = part.FillTo(1, 1).Ease(Ease.Linear);
        if (isBackAndForth) tween.BackAndForth(); else tween.Repeat();
        App.RunFor(after);
        Assert.Equal(expected, part.Fill, 0.01f);
    }

    [Fact]
    public void Each_tween_chooses_its_clock_and_speed()
    {
        var (slow, real, quick) = (thing.Add(new Part()), thing.Add(new Part()), thing.Add(new Part()));
        slow.FillTo(1, 1).Ease(Ease.Linear);
        real.FillTo(1, 1).Ease(Ease.Linear).RealTime();
        quick.FillTo(1, 1).Ease(Ease.Linear).RealTime().Speed(2);
        // Halts the app's clock. The plain tween stays at 0, while the two on real time go on:
        // 0.25 seconds give 0.25, and 0.5 at double speed.
        App.Time.Request(0);
        App.RunFor(0.25f);
        Assert.Equal(0, slow.Fill);
        Assert.Equal(0.25f, real.Fill, 0.01f);
        Assert.Equal(0.5f, quick.Fill, 0.01f);
    }

    [Fact]
    public void Steps_follow_each_other_without_losing_time()
    {
        var part = thing.Add(new Part());
        var steps = new List<string>();
        var isOver = false;
        // A step lasts as long as the longest tween it starts, so a round takes 0.11 + 0.07 + 0.02
        // = 0.2 seconds and ten take 2. After 0.9 seconds four rounds and the fifth "there" have
        // run, which makes 9 entries. Time left over in a frame has to pass to the next step, or
        // the rounding of 30 steps would push the end past 2.05.
        var row = part.InTurn(
            () => { steps.Add("there"); Place.MoveTo(Vector3.UnitX, 0.05f); part.FillTo(1, 0.11f); },
            () => part.Rest(0.07f),
            () => { steps.Add("back"); Place.MoveTo(default, 0.02f); part.FillTo(0, 0); }).Repeat(10).Then(() => isOver = true);
        App.RunFor(0.9f);
        Assert.Equal(9, steps.Count);
        App.RunFor(1.05f);
        Assert.False(isOver);
        App.RunFor(0.1f);
        Assert.True(isOver);
        Assert.Equal(20, steps.Count);
        Assert.Equal(default, Place.Position);

        var endless = part.InTurn(() => Place.MoveTo(Vector3.One, 0.1f), () => { }).Repeat();
        App.RunFor(0.05f);
        // Stopping the row also has to stop the move that its current step began.
        endless.Stop();
        var stoppedAt = Place.Position;
        App.RunFor(0.3f);
        Assert.Equal(stoppedAt, Place.Position);
        // A repeated row whose step takes no time must not loop forever inside one frame; the test
        // passes when RunFor returns.
        part.InTurn(() => { }).Repeat();
        App.RunFor(0.1f);
    }

    [Fact]
    public void An_error_ends_one_tween_and_not_the_others()
    {
        var part = thing.Add(new Part());
        // The setter throws on its first write. The error is reported and taken up by ExpectError,
        // while the fill beside it still arrives.
        part.Glide(1, 1, p => 0f, (_, _) => throw new InvalidOperationException("broken"));
        part.FillTo(1, 0.1f);
        App.RunFor(0.2f);
        Assert.Contains("broken", ExpectError());
        Assert.Equal(1, part.Fill);
    }

    [Fact]
    public void Starting_and_running_makes_no_garbage()
    {
        var part = thing.Add(new Part());
        void Play()
        {
            for (var i = 0; i < 100; i++)
            {
                part.FillTo(0.5f, 0.2f);
                Place.MoveTo(Vector3.One, 0.3f);
                Place.PunchScale(Vector3.One, 0.1f);
                App.RunFrame(1 / 60f);
            }
        }
        // The first run is not measured, so what is allocated just once, such as cached delegates,
        // does not count against the second.
        Play();
        Assert.Equal(0, Garbage.Of(Play));
    }
}
