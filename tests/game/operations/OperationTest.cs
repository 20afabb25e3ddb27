using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>
/// A test that begins in the first room of a run, with everything that a run has but without a server. Its floor is three rooms wide and two high.
/// </summary>
public abstract class OperationTest : HeadlessTest
{
    protected OperationTest(int operation = 10, RoomKeys room = RoomKeys.BASIC_ROOM_1)
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        (RiftStart.Operation, RiftStart.Room, RiftManager.ContinueSimulation) = (operation, room, false);
        // Without artifacts there is nothing to pick, and no pick stops the game.
        foreach (var slot in ArtifactManager.serverData.loadoutDictionary.Keys) ArtifactManager.serverData.loadoutDictionary[slot] = "";
        App.Scenes.Load("Rift");
        Await(() => Run.OrNone() is { current_room: not null });
        Await(() => !Hero.isTeleporting);
        Hero.SetInvunerable(0);
    }

    public override void Dispose()
    {
        PhotonManager.USE_PHOTON = true;
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        base.Dispose();
    }

    protected static RiftManager Run => RiftManager.Instance;
    protected static Room Room => Run.current_room!;
    protected static HeroUnit Hero => HeroManager.localHero!;

    /// <summary>Taps on through all that the results have to show.</summary>
    public static void LeaveResults()
    {
        while (RiftCompletedView.Instance.state != RiftCompletedView.PanelState.showingNone) RiftCompletedView.Instance.ProgressClicked();
    }

    protected static void KillAll() => UnitManager.Instance.KillAllEnemies();

    /// <summary>Runs until something has happened, and tells how long that took. The game's time may stand still meanwhile.</summary>
    protected static float Await(Func<bool> condition, float longest = 15)
    {
        var seconds = 0f;
        for (; !condition(); seconds += 1 / 60f)
        {
            Assert.True(seconds < longest, "It never happened");
            App.RunFrame(1 / 60f);
        }
        return seconds;
    }

    /// <summary>Goes through the portal of a cleared room to another cell.</summary>
    protected static void Travel(int x, int y)
    {
        App.Scenes.FindAll<OperationPortal>().Single().OnChosen();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftMapView && !ViewManager.IS_IN_TRANSITION);
        var module = Map.Instance.roomModules.Single(module => module.gp is { } cell && cell.x == x && cell.y == y);
        Assert.True(module.IsAccessible, $"{x}, {y} cannot be reached");
        var left = Room;
        module.TravelToRoom();
        Await(() => Run.current_room != left && ViewManager.instance.CurrentView?.name == viewName.riftView);
    }
}
