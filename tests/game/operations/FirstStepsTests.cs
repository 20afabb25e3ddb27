/*
 * Checks what operation 1 puts before a beginner: the enemies of its first rooms, the guide that
 * is shown after winning it, and the point from which machine quests may appear. The tests share
 * the run that the base constructor starts, and change its statistics or its operation data
 * directly where playing on would take too long.
 */
namespace Corvane.Tests;

/// <summary>What somebody meets who has never fought.</summary>
public sealed class FirstStepsTests() : OperationTest(operation: 1, room: RoomKeys.NONE)
{
    [Fact]
    public void First_come_bats_and_then_two_pairs_far_apart_with_a_bat_in_each()
    {
        Assert.Equal(Enumerable.Repeat(Enemies.BAT, 6), Room.SpawnedEnemies.Select(enemy => enemy.data!.id));
        KillAll();
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
        Travel(0, 1);
        // An enemy belongs to a spawner within 12 units. As the spawners are more than 50 apart,
        // none can be counted twice.
        var pairs = Room.spawners.ConvertAll(lair => Room.SpawnedEnemies.Where(enemy => Vector3.Distance(enemy.SpawnPosition, lair.Place.Position) < 12));
        Assert.All(pairs, pair => Assert.Equal([Enemies.BAT, Enemies.SPLISH], pair.Select(enemy => enemy.data!.id).Order()));
        Assert.Equal((2, 4), (pairs.Count, Room.SpawnedEnemies.Count));
        Assert.True(Vector3.Distance(Room.spawners[0].Place.Position, Room.spawners[1].Place.Position) > 50);
    }

    [Theory]
    [InlineData("first_steps", true)]
    [InlineData("endless_1", false)]
    public void Only_who_has_won_them_is_shown_what_they_brought(string operation, bool isShown)
    {
        var guide = new OnboardingManager();
        App.Scenes.Add(new SceneObject("guide", guide));
        Run.CurrentOperationData = App.Definitions.Find<FloorData>(operation);
        Run.DoRiftCompletedJobs();
        Assert.Equal(isShown, guide.CompletedOperation1ThisSession);
    }

    [Fact]
    public void Nobody_asks_for_a_machine_to_be_started_before_the_fourth_room()
    {
        // Zero to three completed rooms stand for the first to the fourth room; only with three is
        // the machine among the candidates.
        Assert.Equal([false, false, false, true], Enumerable.Range(0, 4).Select(rooms =>
        {
            Run.currentOperationStatistics.RoomsCompleted = rooms;
            var spawner = new OperationQuestSpawner { questSpawnChance = 0 };
            App.Scenes.Add(new SceneObject("Quest", spawner));
            return spawner.questPrefabs.Contains(OperationQuestChargeMachine.Template);
        }));
    }
}
