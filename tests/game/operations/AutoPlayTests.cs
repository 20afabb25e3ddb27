/*
 * Lets the game play its rooms without a player. Each test leaves the first room, puts one of the
 * wanted kind into the same grid cell and enters it. ContinueSimulation is set before
 * SimulateRoom, and the test then waits for the run to move on or to show its results.
 */
namespace Corvane.Tests;

public sealed class AutoPlayTests : OperationTest
{
    /// <summary>
    /// The switch and the time scale are static and outlive the test, so both are put back before
    /// the base class clears up.
    /// </summary>
    public override void Dispose()
    {
        RiftManager.ContinueSimulation = false;
        TimeScaler.ResetTime();
        base.Dispose();
    }

    [Theory]
    [InlineData(RoomKeys.BASIC_ROOM_1)]
    [InlineData(RoomKeys.DEFEND_ROOM_1)]
    [InlineData(RoomKeys.WAVE_ROOM_1_ICE)]
    [InlineData(RoomKeys.OBELISK_ROOM_1_VOLCANO)]
    [InlineData(RoomKeys.DESTROY_TARGETS_ROOM_1)]
    [InlineData(RoomKeys.SHOP_ROOM_1)]
    public void Every_room_plays_itself_and_goes_on(RoomKeys key)
    {
        var cell = Run.current_floor!.GetGridPosition(0, 0)!;
        Room.Exit();
        Run.current_floor.CreateRoom(cell, OperationRooms.Templates[key], key).Enter();
        App.RunFor(1);
        RiftManager.ContinueSimulation = true;
        Room.SimulateRoom();
        // Being in another cell means that the room was won and also left, within 60 seconds.
        Await(() => Room.GridPosition != cell, 60);
        Assert.Equal((true, 2), (cell.completed, Run.currentRiftLevel));
    }

    [Fact]
    public void The_last_room_leaves_the_run()
    {
        Room.Exit();
        Run.current_floor!.CreateRoom(Run.current_floor.GetGridPosition(0, 0)!, OperationRooms.Templates[RoomKeys.MINI_BOSS_ROOM_ICE],
            RoomKeys.MINI_BOSS_ROOM_ICE).Enter();
        RiftManager.ContinueSimulation = true;
        Room.SimulateRoom();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView, 60);
        Assert.True(Run.currentOperationStatistics.Completed);
    }
}
