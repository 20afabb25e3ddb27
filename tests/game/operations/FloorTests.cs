/*
 * Tests the plan of a floor without loading a run: which cells around a room are free, and how the
 * list of first-time prizes is merged, sorted and thinned out.
 */
using static RoomKeys;

namespace Corvane.Tests;

public sealed class FloorTests : OperationTest
{
    [Fact]
    public void Free_cells_are_found_around_a_room()
    {
        // The last row is y = 0, so the basic room lies at (0, 0) and the shops at (2, 0) and (2,
        // 1). From (2, 0) only (1, 0) is free.
        var floor = new Floor { debugFloor = new FloorData { Id = "gaps", rows = [[NONE, NONE, SHOP_ROOM_1], [BASIC_ROOM_1, NONE, SHOP_ROOM_1]] } };
        floor.Setup(10, isInfiniteOperation: false);
        Assert.Equal([(0, 1), (1, 0)], Find(0, 0, filtered: false));
        Assert.Empty(Find(0, 0, filtered: true));
        Assert.Equal([(1, 0)], Find(2, 0, filtered: false));

        IEnumerable<(int, int)> Find(int x, int y, bool filtered) =>
            floor.GetFreePositions(floor.GetGridPosition(x, y)!, filtered).Select(cell => (cell.x, cell.y));
    }

    [Fact]
    public void Prizes_are_put_in_order_and_what_no_chest_holds_is_left_out()
    {
        var (artifact, gear, coins) =
            (DataStore.Artifacts.itemDataList[0], DataStore.EquippableLookup.itemDataList[0], App.Definitions.Find<VirtualCurrencyData>("CO")!);
        var floor = new FloorData { firstTimePrizes = [new(coins, 90), new(gear, 1), new(coins, 20), new(App.Definitions.All<PetData>()[0], 1)] };
        // The same artifact is added twice, yet the sorted list shows it once with quantity 2.
        floor.AddPrizeToFirstTime(new(artifact, 2), 1);
        floor.AddPrizeToFirstTime(new(artifact, 2), 5);
        floor.SortFirstPrizeList();
        Assert.Equal([(artifact, 2), (gear, 1), (coins, 20), (coins, 90)], floor.firstTimePrizes.Select(prize => (prize.serverObject!, prize.quantity)));
    }
}
