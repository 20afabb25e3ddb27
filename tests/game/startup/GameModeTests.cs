/*
 * Checks what follows from the game mode, and which events the loading of a scene raises. Both
 * tests gather calls of static events in a list and remove their handlers before the first
 * assertion, so a failure leaves none behind for other tests. The mode outlives a test as well, so
 * Dispose sets it back to FreeRoam.
 */
using Corvane.Controllers;
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public sealed class GameModeTests : HeadlessTest
{
    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        base.Dispose();
    }

    [Theory]
    [InlineData(GameMode.FreeRoam, 3, false)]
    [InlineData(GameMode.Operation, 4, true)]
    [InlineData(GameMode.Pvp, 3, false)]
    [InlineData(GameMode.Arena, 3, true)]
    public void Coins_and_vehicles_follow_the_mode(GameMode mode, int worthOfThree, bool hasVehicle)
    {
        // The multiplier is there in each mode but counts in Operation alone: 3 * 1.5 = 4.5 is cut
        // to 4, and elsewhere 3 coins stay 3.
        App.Scenes.Add(new SceneObject("run", new RiftManager { CurrentOperationData = new FloorData { coinMultiplier = 1.5f } }));
        var raised = new List<GameMode>();
        Game.SE_OnChangedGameMode += raised.Add;
        Game.SetCurrentGameMode(mode);
        // Setting the same mode again must raise the event again, so listeners cannot take it for
        // a real change.
        Game.SetCurrentGameMode(mode);
        Game.SE_OnChangedGameMode -= raised.Add;
        Assert.Equal([mode, mode], raised);
        Assert.Equal(worthOfThree, Game.GetCoinValue(3));
        Assert.Equal((hasVehicle, hasVehicle), (Game.InVehicleMode, Game.InBuffXpMode));
    }

    /// <summary>
    /// Names are compared with their case, so "landingsite" raises nothing. A main scene raises its
    /// own event first and the general one after it; Launcher and Core do not count as main scenes.
    /// </summary>
    [Theory]
    [InlineData("Launcher", "launcher")]
    [InlineData("Core", "core")]
    [InlineData("LandingSite", "site,main")]
    [InlineData("EnemyTesting", "testing,main")]
    [InlineData("landingsite", "")]
    public void Each_scene_raises_its_own_events(string scene, string expected)
    {
        App.Scenes.Add(new SceneObject("events", new SceneEventManager()));
        var raised = new List<string>();
        Action launcher = () => raised.Add("launcher"), core = () => raised.Add("core"), site = () => raised.Add("site"),
            testing = () => raised.Add("testing"), main = () => raised.Add("main");
        SceneEventManager.LauncherSceneLoaded += launcher;
        SceneEventManager.CoreSceneLoaded += core;
        SceneEventManager.LandingSiteSceneLoaded += site;
        SceneEventManager.EnemyTestingSceneLoaded += testing;
        SceneEventManager.AnyMainSceneLoaded += main;
        // LandingSite is loaded beside what is there, the others are not, and the events have to
        // come either way.
        App.Scenes.Load(new SceneTemplate(scene, 9, () => []), beside: scene == "LandingSite");
        App.RunFrame(0.01f);
        SceneEventManager.LauncherSceneLoaded -= launcher;
        SceneEventManager.CoreSceneLoaded -= core;
        SceneEventManager.LandingSiteSceneLoaded -= site;
        SceneEventManager.EnemyTestingSceneLoaded -= testing;
        SceneEventManager.AnyMainSceneLoaded -= main;
        Assert.Equal(expected, string.Join(",", raised));
    }
}
