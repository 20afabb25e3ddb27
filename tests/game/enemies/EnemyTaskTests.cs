/*
 * Runs single movement tasks on one crab and checks where it ends up. The constructor spawns the
 * crab at (40, 0, 40) and stops its own state machine, so that it does not steer against the graph
 * under test. Run puts a task into a new graph on the same object, and the tests advance time
 * until StateName or a distance tells the result.
 */
using Corvane.Tasks;

namespace Corvane.Tests;

/// <summary>The tasks alone, each in a graph of its own.</summary>
public sealed class EnemyTaskTests : EnemyTest
{
    readonly EnemyUnit enemy;
    readonly SceneObject goal = new("goal");

    public EnemyTaskTests()
    {
        App.Scenes.Add(goal);
        enemy = Spawn(Enemies.CRAB, new(40, 0, 40));
        enemy.StateMachine!.Stop();
    }

    BehaviourGraph Run(GraphTask task)
    {
        var graph = enemy.Object.Add(new BehaviourGraph());
        // A failing task ends in "failed", so a test that waits for "done" runs out of time
        // instead of passing.
        graph.State("task").Run(task).Else(graph.State("failed")).Then(graph.State("done"));
        graph.Play();
        return graph;
    }

    [Fact]
    public void An_attack_with_a_movement_that_nobody_knows_is_named_at_once()
    {
        var attack = enemy.data!.attacks.Keys.First();
        // The constructor has to throw by itself: no graph is played and no frame runs.
        var error = Assert.Throws<ArgumentException>(() => new Hunt(enemy.Object.Add(new BehaviourGraph()), enemy,
            new EnemyAttack(attack, () => { }) { Move = "Brust" }));
        Assert.Contains($"\"{attack}\": there is no movement \"Brust\"", error.Message);
    }

    [Fact]
    public void It_arrives_at_what_stands_still_and_at_what_runs_away()
    {
        goal.Place.Position = new(40, 0, 20);
        // The goal is 20 units off and 3 are kept, so 17 have to be covered, a little over a
        // second at speed 14.
        var graph = Run(new EnemyMoveToGameObject { target = goal, speed = 14, keepDistance = 3 });
        Await(() => graph.StateName == "done", 3);
        Assert.InRange(Vector3.Distance(enemy.Place.Position, goal.Place.Position), 2.9f, 3.6f);

        graph = Run(new EnemyMoveToGameObject { target = goal, speed = 20, keepDistance = 3 });
        Await(() =>
        {
            // Await calls this once before each frame, so the goal retreats at 5 units per second
            // against the enemy's 20.
            goal.Place.Position -= new Vector3(0, 0, 5 * App.Time.Delta);
            return graph.StateName == "done";
        }, 3);
    }

    [Fact]
    public void It_flees_until_it_is_far_enough()
    {
        goal.Place.Position = new(42, 0, 40);
        var graph = Run(new EnemyFlee { target = goal, speed = 14 });
        Await(() => graph.StateName == "done", 3);
        // Fleeing starts 2 units from the goal, so at least 8 have to be gained, with no more than
        // 1 too many.
        Assert.InRange(Vector3.Distance(enemy.Place.Position, goal.Place.Position), 10, 11);

        App.RunFor(0.5f);
        var place = enemy.Place.Position;
        graph = Run(new EnemyFlee { target = goal, speed = 14 });
        App.RunFor(0.1f);
        // Far enough already: the task must finish without a single step, hence the exact
        // comparison of places.
        Assert.Equal(("done", place), (graph.StateName, enemy.Place.Position));
    }

    [Fact]
    public void It_strolls_around_the_place_where_it_came_into_the_world()
    {
        Run(new EnemyWander { speed = 20 });
        var farthest = 0f;
        for (var i = 0; i < 60; i++)
        {
            App.RunFor(0.5f);
            farthest = MathF.Max(farthest, Vector3.Distance(enemy.Place.Position, enemy.SpawnPosition));
        }
        // Over 30 seconds, looked at twice a second, the crab must really leave its place but stay
        // around it.
        Assert.InRange(farthest, 8, 21);
    }

    [Fact]
    public void A_range_without_any_point_that_is_far_enough_does_not_hold_the_game_up()
    {
        Run(new EnemyWander { minWanderDistance = 0.9f, maxWanderDistance = 0.9f });
        // A search for a point that does not end would hang in this call.
        App.RunFor(0.5f);
        Assert.InRange(Vector3.Distance(enemy.Place.Position, enemy.SpawnPosition), 0, 1.5f);
    }
}
