/*
 * Runs a small creature's graph of states and checks the order in which its tasks, routines and
 * transitions act. The constructor builds and starts the graph for each test; Play then sets the
 * distance that the conditions read and lets time pass. The tasks and state hooks write to a
 * shared log, which the tests compare.
 */
namespace Corvane.Engine.Tests;

public class BehaviourGraphTests : HeadlessTest
{
    readonly List<string> log = [];
    readonly BehaviourGraph graph = new();
    float distance = 100;

    public BehaviourGraphTests()
    {
        // The lambda is read anew at each use, so Chase sees each distance that Play sets.
        var chase = new Chase { Log = log, Distance = new(() => distance), Reach = 5 };
        var wander = graph.State("wander").OnEnter(() => log.Add("wander")).OnExit(() => log.Add("seen"));
        var run = graph.State("chase").Run(chase);
        // Clearing the flag on exit, and not at the end of Bite, also covers a bite that is broken
        // off.
        var bite = graph.State("bite").Run(Bite).OnExit(() => graph.Board.Set("isAttacking", false));
        var rest = graph.State("rest");

        wander.To(run, () => distance < 50);
        // Failure leads back to wander and success to bite; beyond 60 the chase is given up
        // without a result.
        run.Else(wander).Then(bite).To(wander, () => distance > 60);
        bite.Then(rest);
        rest.After(0.5f, wander);

        App.Scenes.Add(new SceneObject("crab", graph));
        graph.Restart();
    }

    sealed class Chase : GraphTask
    {
        public required List<string> Log { get; init; }
        public required Parameter<float> Distance { get; init; }
        public Parameter<float> Reach { get; init; } = 1;

        protected override void OnStart() => Log.Add("run");
        protected override void OnPause() => Log.Add("halt");
        protected override void OnStop() => Log.Add("stand");

        protected override void OnFrame()
        {
            // Failure is tested first, because a negative distance is also within reach.
            if (Distance.Value < 0) End(hasSucceeded: false);
            else if (Distance.Value <= Reach.Value) End(hasSucceeded: true);
        }
    }

    IEnumerator<Wait> Bite()
    {
        graph.Board.Set("isAttacking", true);
        log.Add("wind up");
        yield return Wait.Seconds(0.3f);
        log.Add("bite");
        yield return Wait.Seconds(0.2f);
    }

    void Play(float newDistance, float seconds = 0.1f)
    {
        distance = newDistance;
        App.RunFor(seconds);
    }

    [Fact]
    public void Goes_from_state_to_state_as_its_conditions_say()
    {
        Play(100);
        Play(40);
        Assert.Equal("chase", graph.StateName);
        Play(70);
        Play(40);
        Play(4);
        Assert.True(graph.Board.Get<bool>("isAttacking"));
        // The bite takes 0.5 seconds, so 0.7 in all ends inside the 0.5 second rest, and the next
        // 0.5 goes past it.
        Play(4, 0.6f);
        Assert.Equal("rest", graph.StateName);
        Assert.False(graph.Board.Get<bool>("isAttacking"));
        Play(100, 0.5f);
        // "stand" comes both when the chase is left by a condition and when it succeeds.
        Assert.Equal(["wander", "seen", "run", "stand", "wander", "seen", "run", "stand", "wind up", "bite", "wander"], log);
    }

    [Fact]
    public void A_failed_task_leads_another_way()
    {
        Play(40);
        log.Clear();
        Play(-1, 1 / 60f);
        Assert.Equal(["stand", "wander"], log);
    }

    [Fact]
    public void A_pause_holds_tasks_and_breaks_off_routines()
    {
        Play(40);
        graph.Pause();
        // A second pause must not log a second "halt".
        graph.Pause();
        Play(4, 1);
        Assert.Equal(["wander", "seen", "run", "halt"], log);
        graph.Play();
        Play(4);
        Assert.Equal("wind up", log[^1]);
        graph.Pause();
        Play(4, 1);
        Assert.Equal("wind up", log[^1]);
        graph.Play();
        Play(4);
        // The bite would need 0.5 seconds if it went on; a routine broken off by the pause counts
        // as finished, so rest follows within 0.1.
        Assert.Equal("rest", graph.StateName);
    }

    [Fact]
    public void Every_life_begins_with_the_first_state_also_after_a_pause()
    {
        Play(40);
        Play(4);
        graph.Pause();
        graph.Object.IsActive = false;
        // Deactivating leaves the state and so runs its exit, even while paused.
        Assert.False(graph.Board.Get<bool>("isAttacking"));
        Assert.Equal("", graph.StateName);
        graph.Board.Set("isAttacking", true);
        graph.Object.IsActive = true;
        Play(100);
        // Activation alone starts nothing after the pause; Restart does, and it also empties the
        // board of the value set above.
        Assert.Equal("", graph.StateName);
        graph.Restart();
        Play(100);
        Assert.Equal("wander", graph.StateName);
        Assert.False(graph.Board.Get<bool>("isAttacking"));
        Assert.DoesNotContain("bite", log);
    }

    [Fact]
    public void Chooses_among_several_and_can_be_called_away_from_anywhere()
    {
        var boss = new BehaviourGraph();
        var (think, slam, beam, roar) = (boss.State("think"), boss.State("slam"), boss.State("beam"), boss.State("roar"));
        var attacks = new List<string>();
        var isHurt = false;
        foreach (var attack in new[] { slam, beam }) attack.OnEnter(() => attacks.Add(attack.Name)).Then(think);
        think.Then(slam, beam);
        boss.FromAnywhere(roar, () => isHurt);
        App.Scenes.Add(new SceneObject("boss", boss));
        boss.Play();
        App.RunFor(0.3f);
        Assert.True(attacks.Count > 5);
        // Of several followers, the one taken last time is not chosen again.
        Assert.All(attacks.Zip(attacks.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        isHurt = true;
        App.RunFor(0.1f);
        Assert.Equal("roar", boss.StateName);
    }
}
