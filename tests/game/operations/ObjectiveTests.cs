/*
 * Tests how objectives are tracked: a DynamicTrackingObject holds value, target and outcome, and
 * the objective data creates it and feeds it from kills, combos or time. Bonus objectives such as
 * combo and clock hang on a main tracker, whose completion also settles them. The base class
 * supplies Spawn and Kill for real units, so the combo and boss tests run through the same events
 * as a fight.
 */
namespace Corvane.Tests;

public sealed class ObjectiveTests : EnemyTest
{
    static T Objective<T>(string id) where T : OperationObjectiveData => App.Definitions.Find<T>(id)!;

    static DynamicTrackingObject Goal(int enemies = 3) => new(Objective<OperationObjectiveData>("kill_enemies"), enemies);

    [Fact]
    public void A_tracker_ends_once_and_then_only_its_value_moves()
    {
        // The target is 3. Setting 2 reports only the value, 3 reports the value and then the end,
        // 4 only the value again, and the late failure is not reported.
        var tracker = Goal();
        var heard = new List<string>();
        tracker.E_OnComplete += () => heard.Add("met");
        tracker.E_OnFailed += () => heard.Add("failed");
        tracker.E_ValueUpdated += () => heard.Add($"{tracker.Value}");
        tracker.SetValue(2);
        tracker.SetValue(3);
        tracker.SetValue(4);
        tracker.OnFailed();
        Assert.Equal(["2", "3", "met", "4"], heard);
        Assert.Equal((true, false), (tracker.Completed, tracker.Failed));
    }

    [Fact]
    public void A_combo_counts_anew_after_a_lapse_and_fails_with_the_end_of_the_room()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        var combo = new ComboOperationObjectiveData { minCombo = 3, maxCombo = 4 };
        var (main, tracker) = (Goal(9), default(DynamicTrackingObject));
        tracker = combo.TrackObjective(main);
        Beat(2);
        // A pause just over the timeout breaks the combo, so two more kills make 2 and not 4. The
        // next one reaches 3.
        App.RunFor(ComboManager.timeout + 0.2f);
        Beat(2);
        Assert.Equal((true, 2), (tracker.Active, tracker.Value));
        Beat(1);
        Assert.True(tracker.Completed);
        var second = combo.TrackObjective(main);
        // The second tracker is still open when the main objective is met, and therefore fails.
        main.OnComplete();
        Assert.True(second.Failed);
        combo.RemoveObjective(tracker);
        // The tracker has been removed, so this kill must leave its value at 3.
        Beat(1);
        Assert.Equal(3, tracker.Value);
        combo.RemoveObjective(second);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
    }

    [Fact]
    public void No_room_asks_for_a_combo_that_its_enemies_cannot_give()
    {
        var room = new KillOperationObjectiveData().TrackObjective(new KillOperationObjectiveDataPayLoad(4, 5));
        // At least 6 is asked for, but the target is cut to 3 to suit the kill objective that it
        // hangs on.
        Assert.Equal(3, new ComboOperationObjectiveData { minCombo = 6, maxCombo = 7 }.TrackObjective(room).TargetValue);
    }

    [Fact]
    public void The_clock_runs_out_once_or_stops_with_the_room()
    {
        var timed = new TimedOperationObjectiveData { minLimit = 4, maxLimit = 5 };
        // One clock hangs on a goal that nobody meets, the other on main. With a limit of 4
        // seconds, main is met at 2, and at 4.2 the first clock has run out.
        var (main, lost, won) = (Goal(), timed.TrackObjective(Goal()), default(DynamicTrackingObject));
        won = timed.TrackObjective(main);
        Assert.Equal("<color=#FFB770>Bonus</color> Be done in <color=#00FFFD>4</color> s", timed.GetDescription(won));
        App.RunFor(2);
        main.OnComplete();
        App.RunFor(2.2f);
        Assert.Equal((true, true), (won.Completed, lost.Failed));
        // The clock that was won stands still at the moment of winning, although 2.2 seconds have
        // passed since.
        Assert.InRange(won.Value, 1.9f, 2.1f);
        Assert.Contains(">0</color>", timed.GetDescription(lost));
    }

    [Fact]
    public void A_boss_is_beaten_when_nobody_is_left()
    {
        var tracker = Objective<KillBossObjectiveData>("kill_boss").TrackObjective();
        var (boss, help) = (Spawn(Enemies.CRAB, default), Spawn(Enemies.CRAB, new(9, 0, 0)));
        // The first death is not enough: the objective stays open while another enemy lives.
        Kill(boss);
        Assert.True(tracker.Active);
        Kill(help);
        Assert.True(tracker.Completed);
        tracker.Release();
    }

    /// <summary>Every text has the markers that its kind fills in, and none is left over.</summary>
    [Fact]
    public void Every_line_can_be_read()
    {
        Assert.All(App.Definitions.All<OperationObjectiveData>(), objective =>
        {
            // Value and target differ, 5 and 7, so that the pattern below can tell that both are
            // shown and in this order.
            var line = objective.GetDescription(new DynamicTrackingObject(objective, 7) { Value = 5 });
            Assert.DoesNotContain("{[", line);
            Assert.Matches("[a-z]{3}", line);
            if (objective is KillOperationObjectiveData or SurviveWavesObjectiveData or DestroyTargetsOperationObjectiveData) Assert.Matches("5.*7", line);
        });
    }

    static void Beat(int count)
    {
        for (; count > 0; count--) Kill(Spawn(Enemies.CRAB, default));
    }
}
