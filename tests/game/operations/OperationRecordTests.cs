/*
 * Tests the record of completed operations and what follows from it: the operation to play next,
 * whether first prizes are still due, and where the endless operation begins. The constructor puts
 * a fresh PlayerManager and OperationManager into the scene, and the tests fill the record and the
 * season history by hand. The last test walks the plans of the floors and needs neither.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class OperationRecordTests : EnemyTest
{
    readonly OperationManager record;
    readonly PlayerManager players;

    public OperationRecordTests() => App.Scenes.Add(new SceneObject("records", players = new PlayerManager(), record = new OperationManager()));

    static FloorData Operation(int id) => new Floor().operationData[id];

    [Theory]
    [InlineData(0, 0, 10)]
    [InlineData(1, 0, 10)]
    [InlineData(10, 0, 20)]
    [InlineData(50, 59, 60)]
    [InlineData(60, 59, 60)]
    [InlineData(61, 0, 61)]
    [InlineData(0, 60, 61)]
    [InlineData(60, 70, 62)]
    [InlineData(60, 119, 66)]
    [InlineData(60, 120, 999)]
    public void What_is_open_follows_the_record_and_later_the_season(int highest, int bestLevel, int expected)
    {
        // Zero stands for an empty record, so no entry is added for it.
        if (highest > 0) record.serverData.OperationDatas.Add(new SingleOperationData(highest, true, true));
        players.LocalPlayer.PlayerSeasonData.seasonHistory.Add(new SeasonHistoryEntry { HighestRiftLevel = bestLevel });
        // From a season level of 60 on, each further ten opens one more: 60 gives 61, 70 gives 62,
        // 119 gives 66. At 120 the endless operation, 999, takes over.
        Assert.Equal(expected, record.FocussedOperationID());
    }

    [Fact]
    public void Records_of_old_are_taken_over_and_their_first_prizes_come_once_more()
    {
        record.ConvertOldDataToNew(new Operations
            { CompletedOperations = [new() { OperationName = RiftType.OPERATION_1 }, new() { OperationName = RiftType.OPERATION_2 }] });
        // The old operations 1 and 2 become 10 and 20, completed but with their prizes not
        // collected. Adding 10 again below marks them as collected.
        Assert.Equal("""{"OperationDatas":[{"i":10,"c":true,"r":false},{"i":20,"c":true,"r":false}]}""", record.SerializeData());
        Assert.Equal((30, false), (record.FocussedOperationID(), record.HasCollectedOperationRewards(10)));
        record.AddOperation(Operation(10), isDebug: false);
        Assert.True(record.HasCollectedOperationRewards(10));
        record.AddOperation(Operation(999), isDebug: false);
        // Operation 10 was updated in its place, and the endless one leaves no entry, so there are
        // still two.
        Assert.Equal(2, record.serverData.OperationDatas.Count);
    }

    [Fact]
    public void A_record_that_cannot_be_read_is_not_written_over()
    {
        record.DeserializeData(new Dictionary<string, UserDataSlot> { [UserDataKeys.OperationData] = new("{ broken") });
        record.AddOperation(Operation(10), isDebug: false);
        // Staying clean means that nothing is due to be saved, so the unreadable text is not
        // replaced by a nearly empty record.
        Assert.False(record.IsDirty);
    }

    [Theory]
    [InlineData(0, 121, 1)]
    [InlineData(121, 122, 2)]
    [InlineData(126, 127, 1)]
    public void The_infinite_operation_begins_above_the_best_of_the_season(int best, int level, int floor)
    {
        var run = new RiftManager();
        App.Scenes.Add(new SceneObject("run", run));
        players.LocalPlayer.PlayerSeasonData.seasonHistory.Add(new SeasonHistoryEntry { HighestRiftLevel = best });
        // The level is one above the best, but at least 121. The floors come round again: 121
        // starts on floor 1, 122 on floor 2, and 127 on floor 1 once more.
        Assert.Equal((level, floor), (run.GetRiftStartingLevel(), run.GetInfintiteStartOperationID()));
        Assert.Equal($"Endless - {level}", Operation(999).Title);
    }

    /// <summary>A run ends only at a boss, so every room has to lead on to one, and regular ones on the level that the boss is known by.</summary>
    [Fact]
    public void Every_way_through_every_floor_ends_at_a_boss()
    {
        var floors = new Floor();
        // The ids have to run from 1 without a gap, since the starting floor is given as such a
        // number.
        Assert.Equal(Enumerable.Range(1, Floor.InfiniteFloors), floors.infiniteOperationData.Keys.Order());
        Assert.All(floors.operationData.Values.Concat(floors.infiniteOperationData.Values), floor =>
        {
            var plan = floor.roomArray;
            Assert.StartsWith("BASIC", plan[0, 0].ToString());
            for (var x = 0; x < plan.GetLength(0); x++)
                for (var y = 0; y < plan.GetLength(1); y++)
                {
                    if (plan[x, y] == RoomKeys.NONE) continue;
                    // A way leads only to higher x or y. If each room but the first has a
                    // neighbour before it, following these back always ends at (0, 0).
                    Assert.True(x + y == 0 || At(plan, x - 1, y) != RoomKeys.NONE || At(plan, x, y - 1) != RoomKeys.NONE, $"{floor} has no way to {x}, {y}");
                    // Each step on raises x + y, and the plan is finite, so a room that is no boss
                    // room but has a way on leads to one in the end. Mini boss rooms count too, as
                    // their keys contain the same word.
                    if (!plan[x, y].ToString().Contains("BOSS"))
                        Assert.True(At(plan, x + 1, y) != RoomKeys.NONE || At(plan, x, y + 1) != RoomKeys.NONE, $"{floor} has no way on from {x}, {y}");
                    else if (floor.operationType == OperationType.REGULAR && floor.id > 1)
                        _ = Models.OperationStatistics.OperationLevelToBoss(floor.enemyStartLevel + x + y);
                }
        });
    }

    /// <summary>
    /// Cells outside the plan count as empty, so rooms on the edge need no checks of their own.
    /// </summary>
    static RoomKeys At(RoomKeys[,] plan, int x, int y) => x >= 0 && y >= 0 && x < plan.GetLength(0) && y < plan.GetLength(1) ? plan[x, y] : RoomKeys.NONE;
}
